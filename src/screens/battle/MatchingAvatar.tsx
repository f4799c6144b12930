/*
 * Puts a player's avatar on a coloured plate and moves it between its place and a spot one screen
 * width off to its side. A single animated value, `shown`, drives both slide and opacity, and
 * `fadeIn` picks the end it runs to. It starts at 0, so a plate mounted with `fadeIn` already true
 * still comes in from outside.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { nativeDriver } from '#/platform/nativeDriver';
import { Avatar } from './Avatar';
import type { Player } from './CompetitionStore';

const width = Device.width / 2 + pixel(60);
const height = (width * 150) / 492;

type Props = { user: Player; fadeIn: boolean; theLeft?: boolean };

/** A player's plate. It slides in from its side once there are two. */
export function MatchingAvatar({ user, fadeIn, theLeft = false }: Props) {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slide = Animated.timing(shown, {
      toValue: fadeIn ? 1 : 0,
      duration: 500,
      useNativeDriver: nativeDriver,
    });
    slide.start();
    // When `fadeIn` flips midway, the old slide stops first and the next one goes on from the
    // value reached.
    return () => slide.stop();
  }, [shown, fadeIn]);
  // With a screen 400 wide and `shown` at 0.5, the left plate stands at -200 and the right one at
  // 200, both half transparent.
  const away = theLeft ? -Device.width : Device.width;
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [away, 0] });
  return (
    <Animated.View
      style={[styles.plate, !theLeft && styles.right, { opacity: shown, transform: [{ translateX }] }]}
      aria-hidden={!fadeIn}
    >
      <MvImage
        source={{ uri: cdnUri(theLeft ? 'bg_blue_matching.png' : 'bg_yellow_matching.png') }}
        style={StyleSheet.absoluteFill}
        resizeMode="stretch"
      />
      <Avatar user={user} size={height * 0.76} style={styles.avatar} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  plate: { width, height, alignItems: 'center', justifyContent: 'center' },
  right: { alignSelf: 'flex-end' },
  avatar: { borderWidth: 2, borderColor: '#FFF' },
});
