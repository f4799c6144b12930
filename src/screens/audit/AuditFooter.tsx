import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { useReport } from '#/components/operateFeedback/useReport';
import { isRecent } from '#/helpers/clock';
import { useThrottle } from '#/hooks/useThrottle';
import { SkipGuide } from './SkipGuide';
import type { Vote } from './vote';

type Props = {
  question: Question;
  onVote: (vote: Vote) => void;
  /** Leaves the question for another. Without it there is neither a skip nor a report. */
  onSkip?: () => void;
};

/** So long, in ms, a vote was meant for the question before. */
const firstGlance = 500;

/** Where a reviewer votes. */
export const AuditFooter = observer(function AuditFooter({ question, onVote, onSkip }: Props) {
  const [shownAt] = useState(Date.now);
  const report = useReport({ target: question, type: 'QUESTION' });
  // One for both buttons: of two quick taps the first counts.
  const pass = useThrottle((accepts: boolean) => onVote({ question, accepts }), 600);
  const vote = (accepts: boolean) => isRecent(shownAt, firstGlance) || pass(accepts);
  const grey = { color: Theme.textColor };

  return (
    <View style={[styles.bar, { backgroundColor: Theme.backgroundColor }]}>
      {onSkip && (
        <TouchFeedback style={styles.side} onPress={report}>
          <MvText style={[styles.text, grey]}>举报</MvText>
        </TouchFeedback>
      )}
      <View style={styles.votes}>
        <VoteButton text="太水了" ground="reject" icon="oppose" onPress={() => vote(false)} />
        <VoteButton text="题不错" ground="resolve" icon="approve" onPress={() => vote(true)} />
      </View>
      {onSkip && (
        <View style={styles.side}>
          <SkipGuide />
          <TouchableOpacity style={styles.side} onPress={onSkip} accessibilityRole="button">
            <MvText style={[styles.text, grey]}>跳过</MvText>
          </TouchableOpacity>
        </View>
      )}
    </View>
  );
});

type ButtonProps = { text: string; ground: string; icon: string; onPress: () => void };

const VoteButton = ({ text, ground, icon, onPress }: ButtonProps) => (
  <TouchableOpacity onPress={onPress} accessibilityRole="button">
    <PictureGround source={{ uri: cdnUri(`audit/bg_audit_${ground}.png`) }} style={styles.vote}>
      <MvImage source={{ uri: cdnUri(`ic_audit_${icon}.png`) }} size={pixel(24)} />
      <MvText style={styles.voteText}>{text}</MvText>
    </PictureGround>
  </TouchableOpacity>
);

const side = Device.width / 4;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: pixel(100) + Device.bottomInset,
    paddingBottom: Device.bottomInset,
    boxShadow: '0 -2px 10px rgba(0,0,0,0.06)',
  },
  side: { width: side, height: pixel(60), alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: font(14) },
  votes: { width: 2 * side, flexDirection: 'row', justifyContent: 'space-around' },
  vote: {
    width: pixel(73),
    height: pixel(73),
    alignItems: 'center',
    justifyContent: 'center',
    gap: pixel(3),
  },
  voteText: { color: '#FFF', fontSize: font(12) },
});
