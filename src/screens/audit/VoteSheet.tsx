import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { balances } from '#/api/balances';
import { GQL } from '#/api/gql';
import type { AuditMutationVariables } from '#/api/types';
import { useSend } from '#/api/useSend';
import { MvText } from '#/components/base/MvText';
import { PrimaryButton } from '#/components/base/PrimaryButton';

/** The question for which a sheet was opened, and what follows once the vote on it has arrived. */
export type Voting = { question: Question; nextQuestion: () => unknown };

type Props = Voting & {
  title: string;
  close: () => void;
  /** The rest of the vote, or null after telling what is missing. */
  read: () => Omit<AuditMutationVariables, 'question_id'> | null;
  children: ReactNode;
};

/** Asks for the reasons of a vote and sends it. A vote that doesn't arrive can be sent again. */
export const VoteSheet = observer(function VoteSheet(props: Props) {
  const { question, nextQuestion, title, close, read, children } = props;
  const { send, sending } = useSend({ about: question });
  const submit = () => {
    const vote = read();
    if (!vote) return;
    const goOn = () => {
      close();
      nextQuestion();
    };
    send({
      mutation: GQL.AuditMutation,
      variables: { question_id: question.id, ...vote },
      options: { refetchQueries: balances },
      onCompleted: goOn,
      onArrived: goOn,
    });
  };
  return (
    <KeyboardAvoidingView behavior="padding">
      <View style={[styles.sheet, { backgroundColor: Theme.backgroundColor }]}>
        <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>{title}</MvText>
        {children}
        <PrimaryButton
          text="提交"
          loading={sending}
          loadingText="提交中"
          disabled={sending}
          onPress={submit}
          style={{ backgroundColor: Theme.correctColor }}
          textStyle={styles.submit}
        />
      </View>
    </KeyboardAvoidingView>
  );
});

const styles = StyleSheet.create({
  sheet: {
    padding: pixel(20),
    paddingBottom: pixel(20) + Device.bottomInset,
    borderTopLeftRadius: pixel(15),
    borderTopRightRadius: pixel(15),
  },
  title: { marginBottom: pixel(20), fontSize: font(16), fontWeight: 'bold', textAlign: 'center' },
  submit: { color: '#FFF' },
});
