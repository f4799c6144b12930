/*
 * Covers the video with a darker layer whenever the store's status is something other than 'hide',
 * and offers the way on that fits it. The store sets the status from the player's events and the
 * network. A press here calls continueToPlay or replay, both of which set 'hide' again, and that
 * removes the layer.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { type Glyph, SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { LeaveFullScreen } from './VideoControl';
import type { VideoStore } from './VideoStore';

/** Lies over a video that doesn't play, and says why. */
export const VideoStatus = observer(function VideoStatus({ videoStore }: { videoStore: VideoStore }) {
  // An error and a finished video share replay: the store reloads after an error and otherwise
  // seeks to 0.
  const { status, continueToPlay, replay } = videoStore;
  // Besides drawing nothing, this return narrows the type of status. The record below then needs
  // exactly the four other states, and a new one added to the store won't compile until it has its
  // content here.
  if (status === 'hide') return null;
  // The elements for all four states are created on each render, but just the one picked by status
  // is mounted.
  const content: Record<typeof status, ReactNode> = {
    loading: <ActivityIndicator size="large" color="#FFF" />,
    notWifi: (
      <>
        <Button icon={SvgPath.play} text="继续播放" style={styles.grey} onPress={continueToPlay} />
        <MvText style={styles.text}>您正在使用非WiFi网络，播放将产生流量费用</MvText>
      </>
    ),
    error: (
      <Pressable style={styles.error} onPress={replay} accessibilityRole="button">
        <SvgIcon name={SvgPath.refresh} size={pixel(25)} color="#FFF" />
        <MvText style={styles.text}>好像迷路啦，请检查网络或者重试</MvText>
      </Pressable>
    ),
    finished: <Button icon={SvgPath.refresh} text="重播" style={styles.pill} onPress={replay} />,
  };
  // Taps beside its buttons go nowhere.
  return (
    <Pressable style={styles.cover} accessible={false}>
      {content[status]}
      <LeaveFullScreen videoStore={videoStore} />
    </Pressable>
  );
});

type ButtonProps = { icon: Glyph; text: string; style: ViewStyle; onPress: () => void };
/**
 * The caller's style comes last in the array, so it wins over the shared one where both set the
 * same property.
 */
const Button = ({ icon, text, style, onPress }: ButtonProps) => (
  <Pressable style={[styles.button, style]} onPress={onPress} accessibilityRole="button">
    <View style={styles.icon}>
      <SvgIcon name={icon} size={pixel(20)} color="#FFF" />
    </View>
    <MvText style={styles.buttonText}>{text}</MvText>
  </Pressable>
);

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  text: { marginTop: pixel(10), color: '#FFF', fontSize: font(14) },
  error: { alignItems: 'center', padding: pixel(20) },
  button: { flexDirection: 'row', alignItems: 'center', height: pixel(40), paddingHorizontal: pixel(15) },
  grey: { borderRadius: pixel(5), backgroundColor: '#666' },
  pill: { borderWidth: 1, borderColor: '#FFF', borderRadius: pixel(20) },
  icon: { marginRight: pixel(10) },
  buttonText: { color: '#FFF', fontSize: font(14) },
});
