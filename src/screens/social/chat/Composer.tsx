/*
 * Draws the bar under the messages: a field that grows with its content and a send button. The
 * text lives in the store, not here, so the store can empty the field on sending and put a refused
 * text back into it. Only the measured height is local state.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { inLight } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { MvTextInput } from '#/components/from/MvTextInput';
import type { ChatStore } from './ChatStore';

const LINE = pixel(20);

/** Where one writes. It grows with the text, up to five lines. */
export const Composer = observer(function Composer({ store }: { store: ChatStore }) {
  // Taking the methods off the store works because it binds them.
  const { textMessage, changText, sendMessage } = store;
  // The last measured content height, clamped where it is used. If a line is 20, content of 60
  // gives 60 and content of 140 gives 100. An empty field ignores it, so the bar shrinks at once
  // after sending, even if the old measurement is still here.
  const [height, setHeight] = useState(LINE);
  // Spaces and line breaks alone count as blank, but text that is sent keeps them.
  const blank = !textMessage.trim();
  return (
    <View style={[styles.bar, { borderColor: Theme.borderColor }]}>
      <View style={[styles.field, { backgroundColor: inLight(Theme.lightBorder, '#2A2A35') }]}>
        <MvTextInput
          style={[styles.text, { height: textMessage ? Math.min(5 * LINE, Math.max(LINE, height)) : LINE }]}
          multiline
          value={textMessage}
          onChangeText={changText}
          onContentSizeChange={({ nativeEvent }) => setHeight(nativeEvent.contentSize.height)}
          placeholder="发私信..."
        />
      </View>
      <TouchFeedback
        style={[styles.send, { backgroundColor: Theme.primaryColor }, blank && styles.faded]}
        disabled={blank}
        waitTime={400}
        onPress={sendMessage}
        authenticated
      >
        <MvText style={styles.label}>发送</MvText>
      </TouchFeedback>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: pixel(10),
    padding: pixel(10),
    paddingBottom: pixel(10) + Device.bottomInset,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  field: { flex: 1, paddingHorizontal: pixel(14), paddingVertical: pixel(8), borderRadius: pixel(18) },
  text: { fontSize: font(15), lineHeight: font(20) },
  send: {
    height: pixel(36),
    justifyContent: 'center',
    paddingHorizontal: pixel(16),
    borderRadius: pixel(18),
  },
  faded: { opacity: 0.5 },
  label: { color: '#FFF', fontSize: font(14) },
});
