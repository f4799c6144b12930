/*
 * Shows the title and the text of a tip on a card with a single button, which closes the layer and
 * runs onConfirm. AuditExam opens it after a wrong vote and passes its step to the next question
 * as onConfirm, so there the exam waits for this button.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { dialogGround } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { DialogButton } from '#/components/operateFeedback/DialogButtons';
import { layersOf } from '#/overlay/layersOf';

/**
 * The tip and both of its texts may be missing. The card is drawn all the same, with empty texts,
 * so the button that carries onConfirm is there in every case.
 */
type Tip = { title?: string | null; body?: string | null } | null | undefined;
type Props = { auditTip: Tip; onConfirm?: () => void };

const layers = layersOf({ kind: 'pop', bounces: true, modal: true });

/** Explains why a vote was wrong. */
export const AuditTipModal = {
  show: (props: Props) => layers.showOne((close) => <Card {...props} close={close} />),
  hide: layers.hide,
};

/**
 * Worked out once, when the module loads. The card, its head and the line below the head share it
 * and so stay equally wide.
 */
const width = Device.width - pixel(80);

const Card = observer(function Card({ auditTip, onConfirm, close }: Props & { close: () => void }) {
  return (
    <View style={[styles.card, dialogGround()]} testID="audit-tip">
      <PictureGround source={{ uri: cdnUri('audit/bg_audit_exam_error_modal.png') }} style={styles.head}>
        <MvText style={styles.title}>{auditTip?.title}</MvText>
      </PictureGround>
      <MvImage
        source={{ uri: cdnUri('audit/bg_audit_exam_error_modal_line.png') }}
        width={width}
        height={pixel(12)}
        resizeMode="contain"
      />
      <MvText style={[styles.body, { color: Theme.defaultTextColor }]}>{auditTip?.body}</MvText>
      <DialogButton text="本官知道了，退下吧" close={close} onPress={onConfirm} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    width,
    alignItems: 'center',
    paddingBottom: pixel(22),
    overflow: 'hidden',
    borderRadius: pixel(12),
  },
  head: { width, height: pixel(90), alignItems: 'center', justifyContent: 'center' },
  title: { color: '#FFF', fontSize: font(18), fontWeight: 'bold' },
  body: { padding: pixel(20), fontSize: font(14), lineHeight: font(23) },
});
