/*
 * Offers a question's explanation in a compact form and opens it in full on request. With a video,
 * a cover leads straight to the player's page. Otherwise a single line of the text opens a sheet
 * from the overlay system, which holds the complete explanation and can be scrolled.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { overlays } from '#/overlay/overlays';
import { type Explanation, ExplanationView, VideoCover } from './ExplanationView';
import type { Question } from './question';

/**
 * The sheet is drawn by the overlay system and not inside the entry, so the explanation is handed
 * over here, as is the close function that the sheet's cross needs.
 */
const showExplanation = (explanation: Explanation) =>
  overlays.show({ kind: 'pull', draw: (close) => <Sheet explanation={explanation} close={close} /> });

/** The way to a question's explanation. */
export const ExplanationEntry = observer(function ExplanationEntry(props: { question: Question }) {
  // A video needs a url to be offered here; one without it falls back to the text line. An
  // explanation that has just a picture also gets that line, empty but for its icon, and the sheet
  // then shows the picture.
  const { explanation } = props.question;
  if (!explanation) return null;
  return (
    <View style={styles.entry}>
      <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>本题解析</MvText>
      {explanation.video?.url ? (
        <VideoCover video={explanation.video} width={Device.width - pixel(40)} />
      ) : (
        <TouchFeedback
          style={[styles.line, { backgroundColor: Theme.cardColor }]}
          onPress={() => showExplanation(explanation)}
          waitTime={500}
          accessibilityLabel="查看解析"
        >
          <MvText style={[styles.content, { color: Theme.textColor }]} numberOfLines={1}>
            {explanation.content}
          </MvText>
          <MvImage source={{ uri: cdnUri('ic_answer_view_explain.png') }} size={pixel(20)} />
        </TouchFeedback>
      )}
    </View>
  );
});

/**
 * The heading stands outside the scroll view, so the cross stays within reach however long the
 * text is.
 */
const Sheet = observer(function Sheet({
  explanation,
  close,
}: {
  explanation: Explanation;
  close: () => void;
}) {
  return (
    <View style={[styles.sheet, { backgroundColor: Theme.backgroundColor }]}>
      <View style={styles.head}>
        <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>题目解析</MvText>
        <TouchFeedback style={styles.close} onPress={close} accessibilityLabel="关闭解析">
          <SvgIcon name={SvgPath.close} size={pixel(16)} color={Theme.defaultTextColor} />
        </TouchFeedback>
      </View>
      <ScrollView contentContainerStyle={styles.body}>
        <ExplanationView explanation={explanation} />
      </ScrollView>
    </View>
  );
});

/**
 * The sheet is as high as its content up to half the device's height; beyond that the body
 * scrolls. The bottom inset in the body's padding keeps the last lines clear of the screen's edge.
 * The cross has generous padding to enlarge its touch area, and the negative top makes up for most
 * of it.
 */
const styles = StyleSheet.create({
  entry: { marginTop: pixel(20) },
  title: { marginBottom: pixel(10), fontSize: font(15), fontWeight: 'bold' },
  line: { flexDirection: 'row', alignItems: 'center', padding: pixel(12), borderRadius: pixel(6) },
  content: { flex: 1, marginRight: pixel(10), fontSize: font(14) },
  sheet: {
    maxHeight: 0.5 * Device.height,
    paddingTop: pixel(15),
    borderTopLeftRadius: pixel(12),
    borderTopRightRadius: pixel(12),
  },
  head: { alignItems: 'center' },
  close: { position: 'absolute', top: -pixel(10), right: pixel(5), padding: pixel(12) },
  body: { alignItems: 'center', paddingBottom: Device.bottomInset + pixel(20) },
});
