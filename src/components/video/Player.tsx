import { useNavigation } from '@react-navigation/native';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useInFront } from '#/hooks/useInFront';
import { deviceStore } from '#/stores';
import { FullScreen } from './FullScreen';
import { Surface, useVideo } from './Surface';
import { VideoControl } from './VideoControl';
import { VideoStatus } from './VideoStatus';
import { VideoStore } from './VideoStore';

type Props = {
  video: { url?: string | null; width?: number | null; height?: number | null };
  /** The size of its box outside of the full screen. */
  size?: { width: number; height: number };
  style?: StyleProp<ViewStyle>;
  /** It is the whole content of its screen: it begins in the full screen, and leaving that closes the screen. */
  inScreen?: boolean;
  /** It stands in a list and doesn't begin by itself. */
  isVideoList?: boolean;
  /** Whether it stands in the part of its list that one sees. */
  isIntoView?: boolean;
  /** Other apps hand over their navigation and a question's store; it needs neither. */
  navigation?: object;
  store?: object;
};

const defaultSize = { width: Device.width, height: 0.65 * Device.width };

/** A video in the middle of a page, with its controls. Load it lazily: it is large. */
export const Player = observer(function Player(props: Props) {
  const { video, size = defaultSize, style, inScreen, isVideoList, isIntoView } = props;
  const navigation = useNavigation();
  const [store] = useState(
    () => new VideoStore({ video, inScreen, isVideoList, onLeave: inScreen ? navigation.goBack : undefined }),
  );
  const inFront = useInFront();
  const inView = inFront && isIntoView !== false;
  const [seen, setSeen] = useState(inView);
  if (inView && !seen) setSeen(true);
  const { status, isFullScreen } = store;

  const playing = useVideo(seen && status !== 'notWifi' ? (video.url ?? null) : null, {
    paused: store.paused || !seen,
    onLoading: store.loadStart,
    onReady: store.onLoaded,
    onProgress: store.onProgressChanged,
    onEnd: store.onPlayEnd,
    onError: store.onPlayError,
  });
  store.seek = playing.seek;
  store.reload = playing.reload;

  // What was left for another screen stays paused; in a list it goes on when it comes back.
  useEffect(() => {
    if (!inFront && seen) store.pause();
  }, [inFront, seen, store]);
  useEffect(() => {
    if (isIntoView !== undefined) store.setIntoView(isIntoView);
  }, [isIntoView, store]);
  useEffect(() => {
    if (!inView) return;
    return reaction(
      () => deviceStore.netInfoStateType === 'wifi' && store.status === 'notWifi',
      (free) => free && store.continueToPlay(),
      { fireImmediately: true },
    );
  }, [inView, store]);

  useEffect(() => store.end, [store]);

  const content = (
    <Pressable style={styles.fill} onPress={store.controlSwitch} testID="video-player" accessible={false}>
      {status !== 'notWifi' && <Surface video={playing} />}
      <VideoControl videoStore={store} />
      <VideoStatus videoStore={store} />
    </Pressable>
  );
  return (
    <View style={[styles.box, style, size]}>
      <FullScreen on={isFullScreen} onLeave={() => store.isFullScreen && store.onFullScreen()}>
        {content}
      </FullScreen>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: '#000' },
  fill: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
});
