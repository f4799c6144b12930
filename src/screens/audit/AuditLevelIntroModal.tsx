import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { dialogGround } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { DialogButton } from '#/components/operateFeedback/DialogButtons';
import { layersOf } from '#/overlay/layersOf';
import { Heading } from './Heading';

const layers = layersOf({ kind: 'pop', bounces: true, modal: true });

/** Presents the ranks of reviewers. */
export const AuditLevelIntroModal = {
  show: (onConfirm?: () => void) => layers.showOne((close) => <Card close={close} onConfirm={onConfirm} />),
  hide: layers.hide,
};

const Card = observer(function Card({ close, onConfirm }: { close: () => void; onConfirm?: () => void }) {
  return (
    <View style={[styles.card, dialogGround()]}>
      <MvImage source={{ uri: levelPicture('bronze') }} size={pixel(90)} style={styles.rank} />
      <PictureGround source={{ uri: cdnUri('audit/bg_audit_exam_error_modal.png') }} style={styles.head}>
        <MvText style={styles.title}>青铜审题官</MvText>
        <MvText style={styles.line}>守护答题社区、审核题目</MvText>
      </PictureGround>
      <Heading text="解锁段位" />
      <MvText style={[styles.text, { color: Theme.textColor }]}>审核题目积累守护分，解锁新段位</MvText>
      <AuditLevelRow width={Device.width - pixel(100)} />
      <DialogButton text="守护答题社区、开始审核" close={close} onPress={onConfirm} />
      <MvText style={[styles.text, { color: Theme.correctColor }]}>完成每周任务既可获得段位奖励</MvText>
    </View>
  );
});

const levelPicture = (level: string) => cdnUri(`audit/ic_audit_${level}_level.png`);

const levels = [
  ['青铜', '专属勋章', 'bronze'],
  ['白银', '头像挂件', 'silver'],
  ['黄金', '单日免广告', 'gold'],
  ['铂金', '高额提现', 'platinum'],
];

/** The ranks with what each brings. */
export const AuditLevelRow = observer(function AuditLevelRow(props: { width?: number }) {
  const { width = Device.width - pixel(80) } = props;
  return (
    <View style={[styles.levels, { width }]}>
      {levels.map(([name, reward, level]) => (
        <View key={name} style={styles.level}>
          <MvImage source={{ uri: levelPicture(level) }} size={pixel(44)} />
          <MvText style={{ color: Theme.defaultTextColor }}>{name}</MvText>
          <MvText style={[styles.reward, { color: Theme.textColor }]}>{reward}</MvText>
        </View>
      ))}
    </View>
  );
});

const width = Device.width - pixel(60);

const styles = StyleSheet.create({
  card: { width, alignItems: 'center', gap: pixel(12), paddingBottom: pixel(20), borderRadius: pixel(12) },
  rank: { marginTop: -pixel(45), marginBottom: -pixel(30), zIndex: 1 },
  head: {
    width,
    height: pixel(96),
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: pixel(14),
  },
  title: { color: '#FFF', fontSize: font(18), fontWeight: 'bold' },
  line: { marginTop: pixel(4), color: '#FFF', fontSize: font(12) },
  text: { fontSize: font(12) },
  levels: { flexDirection: 'row', justifyContent: 'space-between' },
  level: { alignItems: 'center', gap: pixel(4) },
  reward: { fontSize: font(11) },
});
