/*
 * Places one promotion on a full page and writes down what it reports. Showing, clicking and
 * failing all go to the same handler, whose texts pile up in the notes laid over the feed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MvDrawFeed } from 'tandor/tandor_components/mvk-ad/mvkAdIndex';
import { Text } from '#/base/Text';
import { MvButton } from '#/components/base/MvButton';

/** A promotion as an item of a feed, which hears what becomes of it. */
export function Promotions() {
  const [heard, setHeard] = useState<string[]>([]);
  // The button flips this, as if the user swiped away from the item and back.
  const [isFocus, setFocus] = useState(true);
  // Appends by way of the updater, so events that come before the next render don't overwrite one
  // another.
  const hear = ({ content }: { content: string }) => setHeard((before) => [...before, content]);
  return (
    <View style={styles.page}>
      <MvDrawFeed isFocus={isFocus} onShow={hear} onClick={hear} onError={hear} />
      <View style={styles.notes}>
        <MvButton text="下一个" onPress={() => setFocus(!isFocus)} />
        <Text style={styles.text}>{heard.join(' / ')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  notes: { position: 'absolute', top: 20, left: 15, right: 15, gap: 8, alignItems: 'flex-start' },
  text: { color: '#FFF' },
});
