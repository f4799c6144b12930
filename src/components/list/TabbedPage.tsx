/*
 * Lays a tab bar and its pages below the status bar, or a loading view in their place, and sets a
 * back button and `rightView` over the two upper corners. ScrollTabView hands its bar state to
 * `renderTabBar`, where ScrollTab takes it together with the common look and then `tabBar`, whose
 * values win. The corners stand outside the loading branch, so the way back is there while the
 * page loads.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { BackButton } from '#/components/layout/BackButton';
import { LoadingView } from '#/components/layout/LoadingView';
import { useStatusBarHeight } from '#/hooks/useStatusBarHeight';
import { ScrollTab } from './ScrollTab';
import { ScrollTabView, type TabBarProps } from './ScrollTabView';

type Props = {
  /**
   * Taken when the tabs mount, so not while `loading`; a later change doesn't move the open page.
   */
  initialPage?: number;
  rightView?: ReactNode;
  /**
   * Turning true again unmounts the tabs, so afterwards they begin anew at `initialPage`.
   */
  loading?: boolean;
  /** How the tabs look, where it isn't as everywhere. */
  tabBar?: Omit<ComponentProps<typeof ScrollTab>, keyof TabBarProps>;
  /** All tabs load at once. */
  eager?: boolean;
  /** `TabPage`s. */
  children: ReactNode;
};

/** A page whose top bar holds its tabs, between the way back and what the page puts on the right. */
export const TabbedPage = observer(function TabbedPage(props: Props) {
  const { initialPage, rightView, loading, tabBar, eager, children } = props;
  // Used twice: as padding for the content, and as `top` of the corners, which are positioned
  // absolutely and so don't follow the padding.
  const top = useStatusBarHeight();
  return (
    <View style={[styles.page, { paddingTop: top, backgroundColor: Theme.backgroundColor }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      {loading ? (
        <LoadingView />
      ) : (
        <ScrollTabView
          initialPage={initialPage}
          prerenderingSiblingsNumber={eager ? Infinity : undefined}
          renderTabBar={(bar) => (
            <View style={styles.bar}>
              <ScrollTab
                {...bar}
                style={styles.tabs}
                tabWidth={tabWidth}
                underlineWidth={Device.width / 12}
                underlineHeight={pixel(3)}
                underLineColor={Theme.primaryColor}
                activeTextStyle={styles.active}
                inactiveTextStyle={{ color: Theme.textColor }}
                {...tabBar}
              />
            </View>
          )}
        >
          {children}
        </ScrollTabView>
      )}
      <View style={[styles.corner, { top, left: 0 }]}>
        <BackButton color={Theme.defaultTextColor} />
      </View>
      <View style={[styles.corner, { top, right: 0 }]}>{rightView}</View>
    </View>
  );
});

const tabWidth = pixel(80);

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { alignItems: 'center' },
  tabs: { height: pixel(48) },
  active: { fontWeight: 'bold' },
  corner: { position: 'absolute' },
});
