/*
 * Shows one question with its answer in a layer of kind 'pull'. FaqList calls `show` with plain
 * strings, so the sheet needs no knowledge of sections or of the store.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { layersOf } from '#/overlay/layersOf';

const Answer = observer(function Answer({ title, content }: { title: string; content: string }) {
  const ink = { color: Theme.defaultTextColor };
  return (
    <View style={[styles.sheet, { backgroundColor: Theme.backgroundColor }]} testID="faq-answer">
      <MvText style={[styles.title, ink, { borderBottomColor: Theme.borderColor }]}>{title}</MvText>
      <ScrollView>
        <MvText style={[styles.text, ink]}>{content}</MvText>
      </ScrollView>
    </View>
  );
});

const sheets = layersOf({ kind: 'pull' });

/** The answer to a question, over whatever shows. */
export const FaqSheet = {
  // Takes no `close` from the layer, as Answer has no control of its own that would need it.
  show: (title: string, content: string): void =>
    sheets.show(() => <Answer title={title} content={content} />),
};

/**
 * Keeps the sheet between a third and four fifths of the device's height: 300 to 720 on a height
 * of 900. A longer text scrolls below the title, which stays in place because it lies outside the
 * ScrollView.
 */
const styles = StyleSheet.create({
  sheet: {
    minHeight: Device.height / 3,
    maxHeight: 0.8 * Device.height,
    paddingBottom: Device.bottomInset,
    borderTopLeftRadius: pixel(12),
    borderTopRightRadius: pixel(12),
  },
  title: {
    padding: pixel(15),
    borderBottomWidth: 0.5,
    fontSize: font(16),
    fontWeight: 'bold',
    textAlign: 'center',
  },
  text: { padding: pixel(15), fontSize: font(14), lineHeight: font(20) },
});
