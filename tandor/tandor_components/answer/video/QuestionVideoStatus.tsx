/*
 * Shows one layer for each reason why a question's video isn't playing, chosen by the store's
 * status. Its buttons call the store, which sets the status back to "hide", and the observer then
 * removes the layer.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { type Glyph, SvgIcon } from '#/components/icons/iconSet';
import { SvgPath } from '#/components/icons/secondIconSet';
import type { QuestionVideoStore } from './QuestionVideoStore';

type Props = { videoStore: QuestionVideoStore };

/** Lies over a video that doesn't play, and says why. */
export const QuestionVideoStatus = observer(function QuestionVideoStatus({ videoStore }: Props) {
  const { status, continueToPlay, replay } = videoStore;
  // With nothing rendered here, touches reach the controls underneath. The return also narrows the
  // type of `status` for the table below.
  if (status === 'hide') return null;
  // The keys are the statuses left after "hide", so a status added to the store without an entry
  // here fails to compile. Agreeing to mobile data only continues, while the error and finished
  // entries both replay from second 0.
  const content: Record<typeof status, ReactNode> = {
    loading: <ActivityIndicator size="large" color="#FFF" />,
    notWifi: (
      <>
        <Button icon={SvgPath.play} text="继续播放" onPress={continueToPlay} />
        <MvText style={styles.text}>您正在使用非WiFi网络，播放将产生流量费用</MvText>
      </>
    ),
    error: (
      <Pressable style={styles.error} onPress={replay} accessibilityRole="button">
        <SvgIcon name={SvgPath.refresh} size={pixel(28)} color="#FFF" />
        <MvText style={styles.text}>好像迷路啦，请检查网络或者重试</MvText>
      </Pressable>
    ),
    finished: <Button icon={SvgPath.refresh} text="重播" onPress={replay} />,
  };
  // The cover blocks the controls beneath it, but a tap beside its button still goes up to the
  // player's own `Pressable`.
  return <View style={styles.cover}>{content[status]}</View>;
});

const Button = (props: { icon: Glyph; text: string; onPress: () => void }) => (
  <Pressable style={styles.button} onPress={props.onPress} accessibilityRole="button">
    <SvgIcon name={props.icon} size={pixel(16)} color="#FFF" />
    <MvText style={styles.buttonText}>{props.text}</MvText>
  </Pressable>
);

/**
 * The corner radius is half the button's height, 18 of 36, which gives round ends.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  text: { marginTop: pixel(12), color: '#FFF', fontSize: font(12) },
  error: { alignItems: 'center', padding: pixel(20) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(6),
    height: pixel(36),
    paddingHorizontal: pixel(18),
    borderWidth: 1,
    borderColor: '#FFF',
    borderRadius: pixel(18),
  },
  buttonText: { color: '#FFF', fontSize: font(14) },
});
