/*
 * Draws a row of tabs and, beneath them, one underline whose place and stretch both follow
 * `scrollValue`. That value counts pages, so the underline moves along with a swipe without a new
 * render, while the active title changes only with `activeTab`. A press merely calls `goToPage`;
 * the bar keeps no state of its own. All positions rest on `step`, the width of one tab, so tabs
 * must really be that wide for the underline to meet them.
 */
import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/base/Text';
import type { TabBarProps } from './ScrollTabView';

type Props = TabBarProps & {
  /** Without it the tabs share the bar's width. */
  tabWidth?: number;
  /**
   * By default 0.6 of a tab's width.
   */
  underlineWidth?: number;
  underlineHeight?: number;
  underLineColor?: string;
  /** How far the underline stretches half-way between two pages. */
  underlineScaleX?: number;
  hiddenUnderLine?: boolean;
  underlineStyle?: StyleProp<ViewStyle>;
  scrollUnderlineStyle?: StyleProp<ViewStyle>;
  renderTabItem?: (tab: { name: string; page: number; isActive: boolean }) => ReactElement;
  tabStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  inactiveTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Other apps hand over these two, which change nothing. */
  tabUnderlineWidth?: number;
  tintTextStyle?: StyleProp<TextStyle>;
};

/** The tab bar of a `ScrollTabView`: titles over an underline that slides with the pages. */
export const ScrollTab = observer(function ScrollTab(props: Props) {
  const { tabs, activeTab, goToPage, scrollValue, containerWidth, tabWidth, renderTabItem } = props;
  const { tabStyle, textStyle, activeTextStyle, inactiveTextStyle, style } = props;
  // `underLineColor` has no default: without it the underline is invisible unless `underlineStyle`
  // brings a colour.
  const { underlineHeight = pixel(1), underLineColor, underlineScaleX = 2, hiddenUnderLine } = props;
  const { underlineStyle, scrollUnderlineStyle } = props;

  // Three tabs in a bar 360 wide give a step of 120, hence an underline of 72 with margins of 24
  // that centre it.
  const step = tabWidth ?? containerWidth / tabs.length;
  const { underlineWidth = 0.6 * step } = props;
  // Two points are enough, as an interpolation goes on in a straight line beyond its range: page 2
  // lies at 2 * `step`.
  const translateX = scrollValue.interpolate({ inputRange: [0, 1], outputRange: [0, step] });
  // Three tabs give 0, 0.5, 1, 1.5, 2, 2.5, with scales 1, 2, 1, 2, 1, 2. The point after the last
  // page also means that a single tab still has the two points an interpolation needs.
  const halves = Array.from({ length: 2 * tabs.length }, (_, i) => i / 2);
  const scaleX = scrollValue.interpolate({
    inputRange: halves,
    outputRange: halves.map((half) => (half % 1 ? underlineScaleX : 1)),
  });

  return (
    <View style={[styles.bar, style, { borderColor: Theme.borderColor }]} accessibilityRole="tablist">
      {!hiddenUnderLine && (
        <View style={[styles.track, scrollUnderlineStyle]}>
          <Animated.View
            style={[
              {
                width: underlineWidth,
                height: underlineHeight,
                marginHorizontal: (step - underlineWidth) / 2,
                borderRadius: underlineHeight,
                backgroundColor: underLineColor,
                transform: [{ translateX }, { scaleX }],
              },
              underlineStyle,
            ]}
          />
        </View>
      )}
      {tabs.map((name, page) => {
        const isActive = page === activeTab;
        // The title is the key, so two tabs must not share a name. If `renderTabItem` gives null,
        // the plain title is drawn instead.
        return (
          <TouchableOpacity
            key={name}
            style={[styles.tab, tabWidth === undefined ? styles.share : { width: tabWidth }, tabStyle]}
            activeOpacity={0.6}
            hitSlop={{ top: 10, bottom: 10 }}
            onPress={() => goToPage(page)}
            accessibilityRole="tab"
            aria-selected={isActive}
          >
            {renderTabItem?.({ name, page, isActive }) ?? (
              <Text
                style={[
                  styles.title,
                  { color: Theme.defaultTextColor },
                  textStyle,
                  isActive ? activeTextStyle : inactiveTextStyle,
                ]}
              >
                {name}
              </Text>
            )}
          </TouchableOpacity>
        );
      })}
    </View>
  );
});

/**
 * The bar's height is worked out once, when the module loads, and is at least 44. The track lets
 * touches through, so it can't take a press meant for a tab.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'stretch',
    height: Math.max(44, pixel(Device.topInset) + Device.statusBarHeight),
  },
  tab: { alignItems: 'center', justifyContent: 'center' },
  share: { flex: 1 },
  title: { fontSize: pixel(16) },
  track: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
});
