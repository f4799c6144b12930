import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ExplanationEntry } from 'tandor/tandor_components/answer/ExplanationEntry';
import { QuestionBody } from 'tandor/tandor_components/answer/QuestionBody';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { TitleNavBar } from '#/components/layout/NavBar';
import { PageContainer } from '#/components/layout/PageContainer';
import type { ScreenProps } from '#/navigation/routeParams';
import { AuditAnswerInfo } from './AuditAnswerInfo';
import { AuditVotePanel } from './AuditVotePanel';

/** One question with the votes on it. */
export const AuditLogDetail = observer(function AuditLogDetail({ route }: ScreenProps<'AuditLogDetail'>) {
  const { data, loading, error, refetch } = useQueryMiddleware({
    query: GQL.AuditQuestionQuery,
    variables: { id: route.params.question.id },
  });
  const question = data?.question;
  return (
    <PageContainer
      navBar={<TitleNavBar title="投票详情" />}
      loading={loading}
      error={error}
      errorDescription={error?.message}
      refetch={refetch}
      empty={!question}
    >
      <FocusAwareStatusBar barStyle="dark-content" />
      {question && (
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <View>
            <QuestionBody question={question} onlyRead showUser />
            <AuditAnswerInfo question={question} />
            <ExplanationEntry question={question} />
          </View>
          <AuditVotePanel question={question} />
        </ScrollView>
      )}
    </PageContainer>
  );
});

const styles = StyleSheet.create({
  content: { gap: pixel(20), padding: pixel(20), paddingBottom: Device.bottomInset + pixel(20) },
});
