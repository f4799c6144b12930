/*
 * Draws an explanation in full, stacking those of its text, picture and video that exist. The
 * picture opens in a large preview, while the video is represented by a cover that navigates to
 * its own page. That cover is exported as well, so a compact entry can show it without the rest.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { ImagePreview } from '#/components/operateFeedback/ImagePreview';
import type { Question } from './question';

/**
 * Null and undefined are stripped from the type, so a caller has to check that the question has an
 * explanation before passing it on.
 */
export type Explanation = NonNullable<Question['explanation']>;

/** Stands for an explanation's video and leads to it. */
export const VideoCover = ({ video, width }: { video: Explanation['video']; width: number }) => (
  <Pressable
    onPress={() => Helper.rootNavigate('VideoExplanation', { video })}
    accessibilityRole="button"
    accessibilityLabel="播放解析视频"
  >
    <MvImage
      source={{ uri: cdnUri('bg_video_explain_cover.jpg') }}
      width={width}
      height={0.6 * width}
      radius={pixel(6)}
    />
    <View style={styles.play}>
      <SvgIcon name={SvgPath.play} size={pixel(40)} color="rgba(255,255,255,0.85)" />
    </View>
  </Pressable>
);

/** Why the answer is right: a text, a picture, a video. `audit` draws it for a narrower place. */
export const ExplanationView = observer(function ExplanationView(props: {
  explanation: Explanation;
  audit?: boolean;
}) {
  const { content, images, video } = props.explanation;
  // The margin is for both sides together: 24 leaves 12 on each side when centred, and audit
  // doubles that. Picture and cover take their height from this width, so 300 gives 180.
  const width = Device.width - pixel(props.audit ? 48 : 24);
  // Further images are not drawn. A missing or empty list gives undefined, and the picture is left
  // out.
  const picture = images?.[0]?.path;
  return (
    <View style={[styles.view, { width }]}>
      {!!content && (
        <MvText style={[styles.text, { color: Theme.defaultTextColor, backgroundColor: Theme.cardColor }]}>
          解析：{content}
        </MvText>
      )}
      {!!picture && (
        <Pressable
          onPress={() => ImagePreview.show({ imageUrls: [{ url: picture }] })}
          accessibilityRole="imagebutton"
          accessibilityLabel="查看大图"
        >
          <MvImage source={{ uri: picture }} width={width} height={0.6 * width} radius={pixel(6)} onPaper />
        </Pressable>
      )}
      {video && <VideoCover video={video} width={width} />}
    </View>
  );
});

const styles = StyleSheet.create({
  view: { gap: pixel(12) },
  text: { padding: pixel(12), borderRadius: pixel(6), fontSize: font(14), lineHeight: font(22) },
  play: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
