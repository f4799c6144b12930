/*
 * Draws a top bar with a status bar setting, a centre and a slot on each side. One inner component
 * does the work, and two exported wrappers give it their fixed height, back arrow and right
 * button. The wrappers set these after spreading the caller's props, so a caller can't override
 * them. For each of the three places, an element from the caller replaces the built-in content,
 * and the props that style or handle the built-in content then have no effect there.
 */
import { NavigationContext } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { isValidElement, type ReactNode, useContext } from 'react';
import {
  type StatusBarProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/base/Text';
import { inLight } from '#/base/theme';
import { FocusStatusBar } from '#/components/base/FocusAwareStatusBar';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { type Glyph, SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { SvgPath as SecondPath } from '#/components/icons/secondIconSet';

type BarProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  centerStyle?: StyleProp<ViewStyle>;
  centerComponent?: ReactNode;
  /**
   * Must be a React element. A plain string or an array fails the isValidElement test, and the
   * back button is drawn as if nothing had been given.
   */
  leftComponent?: ReactNode;
  hasGoBackButton?: boolean;
  /** In place of going back. */
  backHandler?: () => void;
  rightComponent?: ReactNode;
  /**
   * Called by the built-in right button only; a rightComponent has to handle its own presses.
   */
  onPressRight?: () => void;
  isTransparent?: boolean;
  navBarStyle?: StyleProp<ViewStyle>;
  /**
   * NavBar puts these over its own default of dark-content, while TitleNavBar passes them on as
   * they are.
   */
  StatusBarProps?: StatusBarProps;
};

/**
 * What the wrappers decide. right is a function because the colour is known only inside Bar, and
 * the text or icon should match the arrow.
 */
type Look = { height: number; back: Glyph; backSize: number; right?: (color: string) => ReactNode };

const Bar = observer(function Bar(props: BarProps & Look) {
  const { title, titleStyle, centerStyle, centerComponent, leftComponent, hasGoBackButton = true } = props;
  const { backHandler, rightComponent, onPressRight, isTransparent, navBarStyle, StatusBarProps } = props;
  const { height, back, backSize, right } = props;
  // Read from the context instead of useNavigation, which throws outside a navigator. Here
  // navigation is then undefined, and the back button does nothing unless a backHandler is given.
  const navigation = useContext(NavigationContext);
  // On a transparent bar the arrow, title and right button turn white, and the background and
  // bottom line vanish together.
  const color = isTransparent ? '#fff' : inLight('#202020');
  const ground = isTransparent
    ? { backgroundColor: 'transparent', borderBottomColor: 'transparent' }
    : { backgroundColor: Theme.backgroundColor, borderBottomColor: inLight('#f0f0f0', Theme.borderColor) };

  // With hasGoBackButton false this becomes false, which React draws as nothing.
  const left = isValidElement(leftComponent)
    ? leftComponent
    : hasGoBackButton && (
        <TouchFeedback
          style={[styles.button, styles.back]}
          activeOpacity={1}
          onPress={() => (backHandler ? backHandler() : navigation?.goBack())}
          accessibilityLabel="返回"
          testID="back"
        >
          <SvgIcon name={back} size={backSize} color={color} />
        </TouchFeedback>
      );
  // Without a right function, as when NavBar gets no rightText, no button is made and the slot
  // stays empty.
  const end = isValidElement(rightComponent)
    ? rightComponent
    : right && (
        <TouchFeedback
          style={[styles.button, styles.right]}
          activeOpacity={1}
          onPress={() => onPressRight?.()}
        >
          {right(color)}
        </TouchFeedback>
      );

  // navBarStyle comes after ground and titleStyle after the colour, so the caller's styles win.
  // The side slots lie over the row instead of taking part in it, so the title stays centred
  // however wide the buttons are. They get the row's height explicitly because the buttons in them
  // are 100% high.
  return (
    <View style={[styles.bar, ground, navBarStyle]}>
      <FocusStatusBar {...StatusBarProps} />
      <View style={[styles.row, { height }]}>
        {isValidElement(centerComponent)
          ? centerComponent
          : !!title && (
              <View style={[styles.center, centerStyle]}>
                <Text
                  style={[styles.title, { color }, titleStyle]}
                  numberOfLines={1}
                  accessibilityRole="header"
                >
                  {title}
                </Text>
              </View>
            )}
        <View style={[styles.slot, { left: 0, height }]}>{left}</View>
        <View style={[styles.slot, { right: 0, height }]}>{end}</View>
      </View>
    </View>
  );
});

/** A top bar for pages without a frame of their own. */
export const NavBar = ({ rightText, StatusBarProps, ...props }: BarProps & { rightText?: ReactNode }) => (
  <Bar
    {...props}
    StatusBarProps={{ barStyle: 'dark-content', ...StatusBarProps }}
    height={Device.navBarHeight}
    back={SvgPath.left}
    backSize={16}
    right={rightText ? (color) => <Text style={{ color }}>{rightText}</Text> : undefined}
  />
);

/** The same with a higher row, and an icon as its right button. */
export const TitleNavBar = ({ rightIcon, ...props }: BarProps & { rightIcon?: Glyph }) => (
  <Bar
    {...props}
    height={Device.navBarHeight + Device.topInset}
    back={SecondPath.back}
    backSize={17}
    right={rightIcon && ((color) => <SvgIcon name={rightIcon} size={16} color={color} />)}
  />
);

/**
 * These values are worked out once, when the module loads, so Device, pixel and font must be ready
 * by then, and a later change of statusBarHeight doesn't reach the padding. The wrappers read the
 * row height at each render instead. The centre's margin of 65 keeps a long title clear of the
 * buttons, which are at least 40 wide.
 */
const styles = StyleSheet.create({
  bar: { paddingTop: Device.statusBarHeight, borderBottomWidth: StyleSheet.hairlineWidth },
  row: { flexDirection: 'row', alignItems: 'center' },
  center: { flex: 1, alignItems: 'center', marginHorizontal: pixel(65) },
  title: { fontSize: font(18) },
  slot: { position: 'absolute', bottom: 0, justifyContent: 'center' },
  button: { minWidth: pixel(40), height: '100%', justifyContent: 'center' },
  back: { paddingLeft: pixel(12) },
  right: { alignItems: 'flex-end', paddingRight: pixel(12) },
});
