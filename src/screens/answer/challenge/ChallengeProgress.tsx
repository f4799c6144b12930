/*
 * Draws a frame with a filled part and a picture at its end, which the caller names. The filled
 * part has a fixed length, so the bar does not depend on any count.
 */
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { PictureGround } from '#/components/base/PictureGround';

/** A bar that leads to a prize. */
export const ChallengeProgress = ({ end }: { end: string }) => (
  <View style={styles.row}>
    <PictureGround source={{ uri: cdnUri('ic_answer_challenge_progress_bg.png') }} style={styles.frame}>
      <MvImage source={{ uri: cdnUri('ic_answer_challenge_progress.png') }} {...fill} resizeMode="stretch" />
    </PictureGround>
    <MvImage source={{ uri: cdnUri(end) }} size={pixel(42)} resizeMode="contain" style={styles.end} />
  </View>
);

const width = pixel(260);
/**
 * Scaled like the frame, by width / 780: for a width of 260 the fill is 150 by 16, inside a frame
 * 22 high.
 */
const fill = { width: (width * 450) / 780, height: (width * 48) / 780 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', marginTop: pixel(12) },
  frame: { width, height: (width * 66) / 780, justifyContent: 'center', paddingLeft: pixel(3) },
  end: { marginLeft: -pixel(18) },
});
