import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { QuestionStore } from 'tandor/tandor_components/answer/QuestionStore';
import type { Question } from 'tandor/tandor_components/answer/question';
import { balances } from '#/api/balances';
import { GQL } from '#/api/gql';
import { useSend } from '#/api/useSend';
import { events } from '#/base/events';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { useInFront } from '#/hooks/useInFront';
import { useLinearAnimation } from '#/hooks/useLinearAnimation';
import { AuditRewardOverlay } from './AuditRewardOverlay';

const pictures = {
  pending: 'bg_auditing.png',
  reject: 'bg_audit_reject.png',
  resolve: 'bg_audited.png',
};

type Props = { question: Question; store: QuestionStore };

/** Votes on a question under review, and leads on once the vote has arrived. */
export const Audit = observer(function Audit({ question, store }: Props) {
  const [chosen, choose] = useState<keyof typeof pictures>('pending');
  const { send, sending } = useSend({ about: question });
  const inView = useRef(true);
  inView.current = useInFront();
  const [shown, enter] = useLinearAnimation({ initValue: 0 });
  useEffect(() => enter(), [enter]);
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-side, 0] });

  const vote = (choice: 'reject' | 'resolve') => {
    const goOn = () => {
      store.auditQuestion();
      AuditRewardOverlay.show();
      if (inView.current) events.emit('nextQuestion');
    };
    choose(choice);
    send({
      mutation: GQL.AuditMutation,
      variables: { question_id: question.id, status: choice === 'resolve' },
      options: { refetchQueries: balances },
      onCompleted: goOn,
      onArrived: goOn,
    });
  };
  const disabled = sending || store.isAudited;

  return (
    <Animated.View style={[styles.bar, { opacity: shown, transform: [{ translateY }] }]} testID="vote-bar">
      <TouchFeedback
        style={[styles.button, styles.left, { backgroundColor: Theme.errorColor }]}
        onPress={() => vote('reject')}
        waitTime={400}
        disabled={disabled}
      >
        <MvText style={styles.text}>反对</MvText>
        <MvImage source={{ uri: cdnUri('ic_audit_oppose.png') }} size={pixel(18)} />
      </TouchFeedback>
      <MvImage source={{ uri: cdnUri(pictures[disabled ? chosen : 'pending']) }} size={side} />
      <TouchFeedback
        style={[styles.button, styles.right, { backgroundColor: Theme.correctColor }]}
        onPress={() => vote('resolve')}
        waitTime={400}
        disabled={disabled}
      >
        <MvImage source={{ uri: cdnUri('ic_audit_approve.png') }} size={pixel(18)} />
        <MvText style={styles.text}>赞成</MvText>
      </TouchFeedback>
    </Animated.View>
  );
});

const side = Device.width / 3;
const round = pixel(20);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: Device.bottomInset,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pixel(6),
    width: pixel(96),
    height: 2 * round,
  },
  left: { borderTopRightRadius: round, borderBottomRightRadius: round },
  right: { borderTopLeftRadius: round, borderBottomLeftRadius: round },
  text: { color: '#FFF', fontSize: font(15) },
});
