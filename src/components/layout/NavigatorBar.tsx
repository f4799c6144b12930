import { NavigationContext } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext, useState } from 'react';
import {
  type StatusBarStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/base/Text';
import { inLight } from '#/base/theme';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';

export type NavigatorBarProps = ViewProps & {
  /** A text is drawn on one line, a view unchanged. */
  title?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  titleViewStyle?: StyleProp<ViewStyle>;
  /** The bar of a page that nothing lies below: a bold title on the left, no back arrow. */
  isTopNavigator?: boolean;
  leftView?: ReactNode;
  /** In place of going back. */
  backButtonPress?: () => void;
  /** Colour of the back arrow, for bars that lie on a picture. */
  backColor?: string;
  rightView?: ReactNode;
  sideViewStyle?: StyleProp<ViewStyle>;
  /** Read once: the title and both sides stay invisible. */
  hidden?: boolean;
  statusBarStyle?: StatusBarStyle;
};

/** The top bar of a page: back arrow, title and what the page puts on the right. */
export const NavigatorBar = observer(function NavigatorBar(props: NavigatorBarProps) {
  const {
    title,
    titleStyle,
    titleViewStyle,
    isTopNavigator,
    leftView,
    backButtonPress,
    backColor = Theme.defaultTextColor,
    rightView,
    sideViewStyle,
    hidden,
    statusBarStyle = 'dark-content',
    style,
    ...rest
  } = props;
  const navigation = useContext(NavigationContext);
  const [opacity] = useState(hidden ? 0 : 1);

  return (
    <View {...rest} style={[styles.bar, { borderBottomColor: Theme.navBarSeparatorColor }, style]}>
      <FocusAwareStatusBar barStyle={statusBarStyle} />
      <View style={[styles.title, { opacity }, titleViewStyle]}>
        {typeof title === 'string' ? (
          <Text
            style={[
              styles.titleText,
              { color: inLight('#000') },
              isTopNavigator && styles.topTitle,
              titleStyle,
            ]}
            numberOfLines={1}
            accessibilityRole="header"
          >
            {title}
          </Text>
        ) : (
          title
        )}
      </View>
      <View style={[styles.side, { opacity }, sideViewStyle]}>
        {leftView ??
          (!isTopNavigator && (
            <TouchFeedback
              style={styles.back}
              activeOpacity={1}
              onPress={() => (backButtonPress ? backButtonPress() : navigation?.goBack())}
              accessibilityLabel="返回"
              testID="back"
            >
              <SvgIcon name={SvgPath.left} size={font(18)} color={backColor} />
            </TouchFeedback>
          ))}
      </View>
      <View style={[styles.side, { opacity }, sideViewStyle]}>{rightView}</View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: Device.navBarHeight + Device.topInset + Device.statusBarHeight,
    paddingTop: pixel(Device.statusBarHeight),
    paddingHorizontal: pixel(15),
    borderBottomWidth: pixel(0.2),
  },
  title: {
    position: 'absolute',
    top: pixel(Device.statusBarHeight),
    bottom: 0,
    left: pixel(15),
    right: pixel(15),
    alignItems: 'center',
    justifyContent: 'center',
  },
  titleText: { width: 0.6 * Device.width, fontSize: font(18), textAlign: 'center' },
  topTitle: { width: '100%', fontWeight: 'bold', textAlign: 'left' },
  side: { height: '100%', justifyContent: 'center' },
  back: { width: Math.max(44, Device.statusBarHeight), height: '100%', justifyContent: 'center' },
});
