/*
 * Draws the page on which a user applies to become a reviewer: a banner, the rights and rewards,
 * three conditions with their marks, and the button. It keeps no state and works nothing out
 * itself, since done and needed come from the caller. The button is active whatever the marks say,
 * so it is for onApply to decide what happens while a condition is unmet.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { Heading } from './Heading';

/**
 * The three flags belong to the three conditions in the order in which they are drawn. Only needed
 * is filled into a text. The level of 2 and the exam's 20 questions with 70%, which makes 14 right
 * answers, are fixed words on the page and have to be changed by hand if the rules change.
 */
type Props = {
  /** Which of the conditions the user meets. */
  done: { level: boolean; answers: boolean; exam: boolean };
  /** Right answers that a reviewer has given. */
  needed: number;
  onApply: () => void;
};

/**
 * Pairs of a title and its text. The title is also the React key, so no two may be the same.
 */
const texts = [
  [
    '审题官权利',
    '审题官可以通过投票来判断题目质量，决定着题目是否通过审核，过滤掉不符合标准的题目内容，是答题社区的内容守护者',
  ],
  [
    '审题官福利',
    '审题官可以获得智慧贡献奖励以及身份象征，解锁高段位等级的优秀审题官，还能额外获得专属勋章、头像挂件、单日答题免广告权限和无门槛高额提现机会。',
  ],
];

/** What reviewers do, and how one becomes one. */
export const AuditorGuide = observer(function AuditorGuide({ done, needed, onApply }: Props) {
  // The banner keeps the proportions of its picture: a width of 375 gives a height of 375 * 579 /
  // 1125 = 193. The card's negative top margin then pulls it up over the lower edge of the banner.
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <MvImage
        source={{ uri: cdnUri('audit/bg_audit_exam_guide.png') }}
        width={Device.width}
        height={(Device.width * 579) / 1125}
      />
      <View style={[styles.card, { backgroundColor: Theme.backgroundColor }]}>
        {texts.map(([title, text]) => (
          <View key={title} style={styles.section}>
            <Heading text={title} />
            <MvText style={[styles.text, { color: Theme.textColor }]}>{text}</MvText>
          </View>
        ))}
        <Heading text="如何解锁审题资格" />
        <Condition icon="answer_count" text="用户等级≥2级" done={done.level} />
        <Condition icon="exam" text={`当前题库答对${needed}题`} done={done.answers} />
        <Condition
          icon="user_level"
          text="通过审题官答题考试"
          note="共20题，答对率达70%即通过考核"
          done={done.exam}
        />
        <PrimaryButton
          text="立即申请"
          onPress={onApply}
          style={{ ...styles.apply, backgroundColor: Theme.correctColor }}
          textStyle={styles.applyText}
        />
      </View>
    </ScrollView>
  );
});

/**
 * The icon is the last part of a picture's name, so 'exam' loads ic_auditer_requirement_exam.png.
 * It is typed as a plain string, so a misspelt name isn't noticed until the picture fails to load.
 */
type ConditionProps = { icon: string; text: string; note?: string; done: boolean };

/**
 * The row counts as one element for a screen reader. Its label puts the state into words, because
 * on the screen only the mark at the end shows it.
 */
const Condition = observer(function Condition({ icon, text, note, done }: ConditionProps) {
  const mark = done ? 'completion' : 'incomplete';
  return (
    <View style={styles.condition} accessible accessibilityLabel={`${text}${done ? '，已完成' : '，未完成'}`}>
      <MvImage source={{ uri: cdnUri(`audit/ic_auditer_requirement_${icon}.png`) }} size={pixel(28)} />
      <View style={styles.words}>
        <MvText style={[styles.label, { color: Theme.defaultTextColor }]}>{text}</MvText>
        {!!note && <MvText style={[styles.note, { color: Theme.textColor }]}>{note}</MvText>}
      </View>
      <MvImage source={{ uri: cdnUri(`audit/ic_auditer_${mark}_requirement.png`) }} size={pixel(20)} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingBottom: Device.bottomInset + pixel(30) },
  card: {
    width: Device.width - pixel(40),
    marginTop: -pixel(65),
    padding: pixel(18),
    borderRadius: pixel(12),
    boxShadow: '0 2px 12px rgba(0,0,0,0.08)',
  },
  section: { marginBottom: pixel(22) },
  text: { marginTop: pixel(10), fontSize: font(13), lineHeight: font(21) },
  condition: { flexDirection: 'row', alignItems: 'center', marginTop: pixel(16) },
  words: { flex: 1, marginHorizontal: pixel(10) },
  label: { fontSize: font(14) },
  note: { marginTop: pixel(3), fontSize: font(11) },
  apply: { alignSelf: 'center', width: 0.7 * Device.width, marginTop: pixel(28) },
  applyText: { color: '#FFF', fontSize: font(16) },
});
