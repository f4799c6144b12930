/*
 * Gives the shared scrolling tab bar the look of the home page, with colours read from the theme
 * at render, and leaves its behaviour to the props of the caller.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { inLight } from '#/base/theme';
import { ScrollTab } from '#/components/list/ScrollTab';

/** The home page's tabs; a stroke like a highlighter's lies behind the chosen one. */
export const UnderlineTabBar = observer(function UnderlineTabBar(props: ComponentProps<typeof ScrollTab>) {
  const color = { color: Theme.defaultTextColor };
  // The caller's props come last and win. A style passed in replaces the bar's height and ground
  // as a whole instead of adding to them.
  return (
    <ScrollTab
      style={[styles.bar, { backgroundColor: Theme.backgroundColor }]}
      tabStyle={styles.tab}
      activeTextStyle={[styles.active, { color: inLight(Theme.defaultTextColor, Theme.white) }]}
      inactiveTextStyle={[styles.inactive, color]}
      underlineHeight={pixel(8)}
      underLineColor={Theme.primaryColor}
      scrollUnderlineStyle={styles.underline}
      {...props}
    />
  );
});

/**
 * The stroke is lifted by 8, its own height, which brings it up behind the text.
 */
const styles = StyleSheet.create({
  bar: { height: pixel(36) },
  tab: { height: pixel(25), marginTop: pixel(5), paddingHorizontal: pixel(2) },
  active: { fontSize: font(20), fontWeight: 'bold' },
  inactive: { fontSize: font(16) },
  underline: { bottom: pixel(8) },
});
