/*
 * Lays out a question in one row: up to three lines of its description take the space that the
 * picture and the video cover leave. Either square is dropped when the question has none, and the
 * text grows into its room.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { VideoMark } from '#/components/layout/VideoMark';

type Props = {
  question: {
    description?: string | null;
    image?: { path?: string | null } | null;
    video?: { cover?: string | null } | null;
  };
};

/** What a question asks, with its picture and its video as small squares beside it. */
export const QuestionSummary = observer(function QuestionSummary({ question }: Props) {
  const { description, image, video } = question;
  return (
    <View style={styles.row}>
      <MvText style={[styles.text, { color: Theme.defaultTextColor }]} numberOfLines={3}>
        {description}
      </MvText>
      {image && <MvImage source={{ uri: image.path }} size={side} radius={radius} onPaper />}
      {video && (
        <View style={styles.video}>
          <MvImage source={{ uri: video.cover }} size={side} radius={radius} />
          <VideoMark size={pixel(22)} />
        </View>
      )}
    </View>
  );
});

/**
 * Shared by both pictures and by the box behind the cover. The box must stay as large as the
 * cover, or its dark ground would show around it.
 */
const side = pixel(60);
const radius = pixel(5);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: pixel(8) },
  text: { flex: 1, fontSize: font(15), lineHeight: font(21) },
  video: { width: side, height: side, borderRadius: radius, backgroundColor: '#201e33' },
});
