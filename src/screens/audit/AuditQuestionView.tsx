import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QuestionBody } from 'tandor/tandor_components/answer/QuestionBody';
import type { Question } from 'tandor/tandor_components/answer/question';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { AuditAnswerInfo } from './AuditAnswerInfo';
import { AuditFooter } from './AuditFooter';
import type { Vote } from './vote';

type Props = {
  question: Question;
  /** Stands above the question. */
  header?: ReactNode;
  onVote: (vote: Vote) => void;
  onSkip?: () => void;
};

/** The page on which one votes on a question. */
export const AuditQuestionView = observer(function AuditQuestionView(props: Props) {
  const { question, header, onVote, onSkip } = props;
  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} bounces={false} contentContainerStyle={styles.content}>
        <MvImage
          source={{ uri: cdnUri('audit/bg_audit_title.png') }}
          width={Device.width}
          height={(Device.width * 742) / 1127}
        />
        <View style={[styles.card, { backgroundColor: Theme.backgroundColor }]}>
          {header}
          <QuestionBody question={question} onlyRead showUser />
          <AuditAnswerInfo question={question} />
        </View>
      </ScrollView>
      <View style={styles.prompt}>
        <MvImage source={{ uri: cdnUri('audit/ic_audit_recommend.png') }} size={pixel(36)} />
        <MvText style={[styles.bubble, { color: Theme.defaultTextColor, backgroundColor: Theme.cardColor }]}>
          你觉得这道题目质量如何？请投票
        </MvText>
      </View>
      <AuditFooter question={question} onVote={onVote} onSkip={onSkip} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: Device.width / 3 },
  card: { marginTop: -pixel(150), padding: pixel(20), borderRadius: pixel(15) },
  prompt: {
    position: 'absolute',
    left: pixel(25),
    bottom: pixel(115) + Device.bottomInset,
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(8),
    pointerEvents: 'none',
  },
  bubble: {
    paddingVertical: pixel(8),
    paddingHorizontal: pixel(12),
    overflow: 'hidden',
    borderRadius: pixel(16),
    fontSize: font(12),
  },
});
