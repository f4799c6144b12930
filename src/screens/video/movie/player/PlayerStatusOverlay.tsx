/*
 * Picks the cover for the picture from the store's state: no address, an error, or still loading.
 * The order of the checks counts, since these states overlap.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { LoadingAnimation } from '#/components/layout/LoadingAnimation';
import { PlayerStore } from './PlayerStore';

const grey = '#778089';

/** Covers the picture while there is none, and says why. */
export const PlayerStatusOverlay = observer(function PlayerStatusOverlay() {
  const { sourceException, loaded, error, currentEpisodeIndex, setCurrentEpisode } = PlayerStore;
  // Comes first because such an episode never loads and would otherwise seem to be loading for
  // ever. There is nothing to try again, so it has no button.
  if (sourceException)
    return (
      <Cover>
        <Line text="o(╥﹏╥)o" />
        <Line text="视频资源出错，请观看其它视频" />
      </Cover>
    );
  // An error leaves `loaded` as it was, so it must be asked before that. Choosing the same index
  // after an error reloads the episode and keeps its place, such as 30.5 seconds.
  if (error)
    return (
      <Cover>
        <Pressable
          style={styles.again}
          onPress={() => setCurrentEpisode(currentEpisodeIndex)}
          accessibilityRole="button"
        >
          <SvgIcon name={SvgPath.refresh} size={pixel(24)} color={grey} />
          <Line text="播放出错" />
        </Pressable>
      </Cover>
    );
  if (loaded) return null;
  return (
    <Cover>
      <Line text="即将播放" />
      <LoadingAnimation size={0.3 * Device.width} />
    </Cover>
  );
});

const Cover = ({ children }: { children: ReactNode }) => <View style={styles.cover}>{children}</View>;
const Line = observer(function Line({ text }: { text: string }) {
  return <MvText style={{ color: grey, fontSize: font(PlayerStore.fullscreen ? 15 : 13) }}>{text}</MvText>;
});

/**
 * With `box-none` the cover lets touches through to the gesture view, while its button still takes
 * taps.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: pixel(10),
    backgroundColor: '#0B1724',
    pointerEvents: 'box-none',
  },
  again: { alignItems: 'center', gap: pixel(10), padding: pixel(10) },
});
