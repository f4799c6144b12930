/*
 * Lays two choices for a post over the screen: not being interested in its user, and reporting it.
 * The layer's own `close` goes to the component as `onPressIn`, so a press on the backdrop and one
 * on an option end it the same way. An option closes the layer before it acts.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { useReport } from '#/components/operateFeedback/useReport';
import { notInterested } from '#/components/social/notInterested';
import type { Post } from '#/components/video/post';
import { layersOf } from '#/overlay/layersOf';

type Props = { target: Post };

const layers = layersOf({ backdrop: 'rgba(0,0,0,0.6)' });

/** What a long press on a video offers. */
export const showVideoMoreOptions = (props: Props): void =>
  layers.showOne((close) => <VideoMoreOptions {...props} onPressIn={close} />);

function VideoMoreOptions({ target, onPressIn }: Props & { onPressIn: () => void }) {
  const report = useReport({ target, type: 'POST' });
  const options = [
    {
      name: '不感兴趣',
      icon: 'ic_video_more_dislike.png',
      // It is the user's id that goes out, not the post's. Without a user the press only closes
      // the layer.
      act: () => target.user && notInterested(target.user.id),
    },
    { name: '举报', icon: 'ic_more_report.png', act: report },
  ];
  // It opens under a finger that is still down: lifting that chooses nothing.
  const touched = useRef(false);
  return (
    <Pressable
      style={styles.layer}
      onPress={() => touched.current && onPressIn()}
      onStartShouldSetResponderCapture={() => {
        // The capture phase reaches the layer before its options, so a touch that starts anywhere
        // in it sets this. The long press that opened the layer began elsewhere and leaves it
        // false.
        touched.current = true;
        // True would keep the touch here, and no option could be pressed.
        return false;
      }}
      accessibilityLabel="关闭"
    >
      <MvText style={styles.title}>请选择你要进行的操作</MvText>
      <View style={styles.row}>
        {options.map(({ name, icon, act }) => (
          <TouchFeedback
            key={name}
            style={styles.option}
            onPress={() => {
              if (!touched.current) return;
              onPressIn();
              act();
            }}
          >
            <MvImage source={{ uri: cdnUri(icon) }} size={pixel(50)} />
            <MvText style={styles.name}>{name}</MvText>
          </TouchFeedback>
        ))}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: Device.height / 2 },
  title: { color: '#FFF', fontSize: font(20) },
  row: { flexDirection: 'row', marginVertical: pixel(30) },
  option: { alignItems: 'center', marginHorizontal: pixel(25) },
  name: { marginTop: pixel(10), color: '#FFF', fontSize: font(13) },
});
