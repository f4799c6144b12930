/*
 * Shows the answering component with everything it needs passed in as props, inside SignedIn. The
 * query skips Apollo's cache, so each round asks the server for a new question, and optionChain is
 * the path to that question within the result.
 */
import { StyleSheet, View } from 'react-native';
import { AnswerQuestions } from 'tandor/tandor_components/answer/AnswerQuestions';
import { GQL } from '#/api/gql';
import { Text } from '#/base/Text';
import { appStore } from '#/stores';
import { SignedIn } from './SignedIn';

/** The questions of an app with shares, a site and ads of its own. Each answer is a round. */
export const Answering = () => (
  <SignedIn>
    <AnswerQuestions
      fetchQuestions={() =>
        appStore.client.query({ query: GQL.RandomQuestionQuery, fetchPolicy: 'no-cache' })
      }
      optionChain="data.randomQuestion"
      showShare
      shareWecahtMetaData={{
        shareQuestionUrl: 'https://sibling.example/question/',
        thumbImageUrl: 'https://sibling.example/thumb.png',
      }}
      enableAd
      adInterval={1}
      renderFeedAd={(setShown) => (
        <View style={styles.ad} onLayout={() => setShown(true)}>
          <Text>另一个应用的广告</Text>
        </View>
      )}
    />
  </SignedIn>
);

const styles = StyleSheet.create({
  ad: {
    width: '100%',
    height: 180,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#CFE8D5',
  },
});
