/*
 * Draws a banner that slides down from above the screen, waits, slides back up and then reports
 * that it has gone. One animated value drives both ways: `run` moves it, and what comes next hangs
 * on its finished callback, so entrance, timer, `leave` and `onHide` follow one another. The
 * banner doesn't unmount itself; whoever put it up does that in `onHide`.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing, Image, type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { nativeDriver } from '#/platform/nativeDriver';

export type MessageProps = {
  title?: string;
  content?: string;
  /** The icon: an address or a packaged picture. */
  url?: string | ImageSourcePropType;
  handler?: () => void;
  duration?: number;
  onHide?: () => void;
};

const width = Device.width - pixel(40);
const height = 0.22 * width;
const top = 15 + Math.max(Device.topInset, Device.statusBarHeight);
const iconSize = height - pixel(24);

export function MessageBanner(props: MessageProps) {
  // `duration` counts from the end of the entrance: with 3000, `onHide` comes after about 300 +
  // 3000 + 300 = 3600 ms.
  const { title, content, url = cdnUri(`icon-${Config.AppName}.png`), handler, duration = 3000 } = props;
  const slide = useRef(new Animated.Value(0)).current;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The entrance effect runs once, so the `onHide` that gets called is the one from the first
  // render, whatever later props bring.
  const first = useRef(props).current;

  // A new run on the same value stops the one before it, whose callback then gets `finished`
  // false. A tap during the entrance therefore starts the way out, and the entrance never sets its
  // timer.
  const run = (toValue: number, then: () => void) =>
    Animated.timing(slide, {
      toValue,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
      isInteraction: false,
    }).start(({ finished }) => finished && then());
  const leave = () => run(0, () => first.onHide?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: one entrance in a banner's life
  useEffect(() => {
    run(1, () => {
      timer.current = setTimeout(leave, duration);
    });
    return () => clearTimeout(timer.current);
  }, []);

  // Without a handler a tap changes nothing and the banner stays its full time. With one, the
  // waiting timer has to be cleared, or `leave` would run a second time.
  const tap = () => {
    if (!handler) return;
    handler();
    clearTimeout(timer.current);
    leave();
  };

  return (
    <Animated.View
      style={[
        styles.banner,
        {
          transform: [
            { translateY: slide.interpolate({ inputRange: [0, 1], outputRange: [-(top + height), 0] }) },
          ],
        },
      ]}
    >
      <Pressable style={styles.box} onPress={tap} accessibilityRole="button" testID="banner">
        <Image source={typeof url === 'string' ? { uri: url } : url} style={styles.icon} />
        <View style={styles.texts}>
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
          <Text style={styles.content} numberOfLines={2}>
            {content}
          </Text>
        </View>
        <View style={styles.button}>
          <Text style={styles.buttonText}>查 看</Text>
        </View>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: { position: 'absolute', top, left: pixel(20), width, height },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: pixel(12),
    borderRadius: pixel(10),
    backgroundColor: '#FFF',
    boxShadow: '0 2px 12px rgba(0,0,0,0.15)',
  },
  icon: { width: iconSize, height: iconSize, borderRadius: iconSize / 2 },
  texts: { flex: 1, marginHorizontal: pixel(10) },
  title: { color: '#333', fontSize: font(15), fontWeight: 'bold' },
  content: { marginTop: pixel(3), color: '#666', fontSize: font(12) },
  button: {
    paddingHorizontal: pixel(12),
    paddingVertical: pixel(6),
    borderRadius: pixel(20),
    backgroundColor: '#FE1966',
  },
  buttonText: { color: '#FFF', fontSize: font(12) },
});
