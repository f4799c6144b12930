/*
 * Stacks the entrances above the question banks: a banner for the tests, if the app store enables
 * it, and a card that leads to the random questions. The card is an image with two lines of text
 * laid over it.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { useStores } from '#/stores';
import { PsychologicalTestBanner } from './PsychologicalTestBanner';
import { randomCardSize } from './sizes';

/** What stands above the question banks of the first tab: the tests and the random questions. */
export const HomeEntrances = observer(function HomeEntrances() {
  // Gates just the banner. The random card is drawn either way and moves up when the banner is
  // absent.
  const { forkQuestionEnable } = useStores().appStore;
  const navigation = useNavigation();
  return (
    <View style={styles.entrances}>
      {forkQuestionEnable && <PsychologicalTestBanner />}
      <TouchFeedback
        style={styles.card}
        activeOpacity={1}
        authenticated
        onPress={() => navigation.navigate('RandomAnswer')}
        testID="random-questions"
      >
        <MvImage
          source={{ uri: cdnUri('velquo/bg_random_questions.png') }}
          {...randomCardSize}
          radius={pixel(10)}
        />
        <View style={styles.texts}>
          <MvText style={[styles.title, { color: Theme.TouchTextColor }]}>随便答答</MvText>
          <MvText style={[styles.line, { color: Theme.TouchTextColor }]}>选择困难就点这</MvText>
        </View>
      </TouchFeedback>
    </View>
  );
});

/**
 * The card and its image spread the same randomCardSize, so the absolutely placed texts keep their
 * position on the picture. HomePlaceholder uses that size and the same top spacing too, so change
 * them together or the page will jump when it loads.
 */
const styles = StyleSheet.create({
  entrances: { paddingTop: pixel(10) },
  card: { ...randomCardSize, alignSelf: 'center', marginVertical: pixel(15) },
  texts: { position: 'absolute', top: pixel(20), left: pixel(15), gap: pixel(4) },
  title: { fontSize: font(15), fontWeight: 'bold' },
  line: { fontSize: font(10) },
});
