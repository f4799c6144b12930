/*
 * Draws a tick box with a sentence that links to two documents. It keeps no state: the parent
 * holds `ticked`, changes it in onToggle and opens the chosen document in onRead.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '#/base/Text';
import { inLight } from '#/base/theme';
import { TickBox } from './TickBox';

type Document = 'UserProtocol' | 'PrivacyPolicy';

type Props = {
  ticked: boolean;
  onToggle: () => void;
  onRead: (document: Document) => void;
  /** Of the box while it is ticked. */
  color?: string;
};

/** The tick without which nobody may go on, with links to what he agrees to. */
export const AgreementRow = observer(function AgreementRow({ ticked, onToggle, onRead, color }: Props) {
  // Each link has its own press handler inside the pressable row. The innermost handler takes the
  // touch, so reading a document doesn't change the tick.
  const link = (text: string, document: Document) => (
    <Text style={{ color: Theme.primaryColor }} onPress={() => onRead(document)} accessibilityRole="link">
      {text}
    </Text>
  );
  // The whole row toggles, not just the box, and hitSlop widens it by 12 above and below, since
  // the text is small.
  return (
    <Pressable
      style={styles.row}
      hitSlop={{ top: 12, bottom: 12 }}
      onPress={onToggle}
      accessibilityRole="checkbox"
      aria-checked={ticked}
      accessibilityLabel="我已阅读并同意"
    >
      <TickBox ticked={ticked} color={color} />
      <Text style={[styles.text, { color: inLight('#797979') }]}>
        我已阅读并同意{link('《用户协议》', 'UserProtocol')}和{link('《隐私政策》', 'PrivacyPolicy')}
      </Text>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { marginLeft: pixel(5), fontSize: font(12) },
});
