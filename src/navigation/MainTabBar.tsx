/*
 * Draws the bottom tab bar and turns a press on an unfocused tab into a navigation. The navigator
 * passes in the routes, the focused index and the labels, while a keyboard listener decides
 * whether the bar takes touches. The bar lies over the bottom of the screens instead of taking
 * room from them, and it writes the bottom inset to the shared `Device.bottomInset`.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '#/base/Text';
import { Theme as FixedTheme } from '#/base/theme';
import type { TabName } from '#/helpers/openRoutes';
import { useStores } from '#/stores';
import { TabIcon } from './TabIcon';

const inactiveTint = '#939393';
/**
 * Android doesn't reliably send the "will" events, so there the bar reacts once the keyboard has
 * moved.
 */
const [showEvent, hideEvent] = Device.IOS
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** False while the keyboard is up and until its leaving has settled. */
function useTakesTouches(): boolean {
  const [takes, setTakes] = useState(true);
  useEffect(() => {
    let settle: ReturnType<typeof setTimeout>;
    const subscriptions = [
      Keyboard.addListener(showEvent, () => {
        // A keyboard that returns within 250 ms would otherwise meet the old timer, which would
        // let the bar take touches while the keyboard is up.
        clearTimeout(settle);
        setTakes(false);
      }),
      Keyboard.addListener(hideEvent, () => {
        settle = setTimeout(() => setTakes(true), 250);
      }),
    ];
    return () => {
      clearTimeout(settle);
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return takes;
}

export const MainTabBar = observer(function MainTabBar({
  state,
  descriptors,
  navigation,
}: BottomTabBarProps) {
  const { modalIsShow } = useStores().appStore;
  const insets = useSafeAreaInsets();
  const takesTouches = useTakesTouches();
  // Compared by name because tabs can be left out: without Video, index 1 is Task.
  const overVideo = state.routes[state.index].name === 'Video';

  useEffect(() => {
    Device.bottomInset = insets.bottom;
  }, [insets.bottom]);

  // The inset is added to the height and taken off again as padding, so the icons keep
  // `pixel(56)`. The larger side inset pads both sides: 44 and 0 give 44 each, which keeps the
  // tabs centred.
  return (
    <View
      style={[
        styles.bar,
        {
          height: pixel(56) + insets.bottom,
          paddingBottom: insets.bottom,
          paddingHorizontal: Math.max(insets.left, insets.right),
          backgroundColor: overVideo ? 'transparent' : Theme.backgroundColor,
          zIndex: modalIsShow ? -1 : 0,
          pointerEvents: takesTouches ? 'auto' : 'none',
        },
      ]}
      accessibilityRole="tablist"
    >
      {state.routes.map((route, i) => {
        const focused = i === state.index;
        const label = String(descriptors[route.key].options.tabBarLabel ?? route.name);
        return (
          <Pressable
            key={route.key}
            style={styles.item}
            onPress={() => !focused && navigation.navigate(route.name)}
            accessibilityRole="tab"
            aria-selected={focused}
            accessibilityLabel={label}
            testID={`tab-${route.name}`}
          >
            <TabIcon name={route.name as TabName} focused={focused} />
            <Text style={[styles.label, { color: focused ? FixedTheme.primaryColor : inactiveTint }]}>
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, flexDirection: 'row' },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: font(2), fontSize: font(10) },
});
