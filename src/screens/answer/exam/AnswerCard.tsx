/*
 * Puts a layer over the exam with a numbered grid of its questions, coloured by whether each is
 * done. A tap on a number or on the button calls back into the screen that showed the card, and
 * then closes it. The card holds no state: questions and callbacks come in with each show.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { inLight } from '#/base/theme';
import { MvButton } from '#/components/base/MvButton';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { layersOf } from '#/overlay/layersOf';
import type { Category } from '../category';
import { isDone } from './figures';
import { Numbers } from './Numbers';

type Props = {
  questions: Question[];
  category: Category;
  /** Leads to a question. */
  scrollTo: (index: number) => void;
  /**
   * What handing in means is up to the caller: the exam screen sends the answers, or just goes
   * back if they were handed in before.
   */
  submit: () => void;
};

/**
 * Shared by show and hide, so the card can be hidden from anywhere without a reference to it.
 */
const layers = layersOf({ kind: 'pull' });

/** Shows which questions of an exam are done. From here one goes to any of them, or hands the exam in. */
export const AnswerCard = {
  // The close function belongs to the layer being drawn; the card needs it for its cross and after
  // an action.
  show: (props: Props): void => layers.showOne((close) => <Card {...props} close={close} />),
  hide: layers.hide,
};

const Card = observer(function Card(props: Props & { close: () => void }) {
  const { questions, category, scrollTo, submit, close } = props;
  // Worked out during the render and not at module load, so that it can fit the theme of the
  // moment.
  const open = inLight('#C9CFD6', Theme.borderColor);
  return (
    <View style={[styles.card, { backgroundColor: Theme.backgroundColor }]} testID="answer-card">
      <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>答题卡</MvText>
      <TouchFeedback style={styles.close} onPress={close} accessibilityLabel="关闭答题卡">
        <SvgIcon name={SvgPath.close} size={pixel(16)} color={Theme.defaultTextColor} />
      </TouchFeedback>
      <MvText style={[styles.category, { color: Theme.textColor }]}>{category.name}</MvText>
      <ScrollView contentContainerStyle={styles.numbers}>
        <Numbers
          questions={questions}
          colorOf={(question) => (isDone(question) ? '#45B7FF' : open)}
          onPress={(index) => {
            // The index counts from 0. The exam jumps there without gliding, so the page is
            // already in place when the card goes.
            scrollTo(index);
            close();
          }}
        />
      </ScrollView>
      <MvButton
        text="提交答案"
        onPress={() => {
          submit();
          close();
        }}
        style={styles.submit}
        textStyle={styles.submitText}
      />
    </View>
  );
});

/**
 * The bottom inset is added to the height and taken off again as padding. With a screen height of
 * 800 and an inset of 34 the card is 434 high and keeps 400 above the inset.
 */
const styles = StyleSheet.create({
  card: {
    height: 0.5 * Device.height + Device.bottomInset,
    paddingTop: pixel(15),
    paddingBottom: Device.bottomInset,
    borderTopLeftRadius: pixel(15),
    borderTopRightRadius: pixel(15),
  },
  title: { fontSize: font(16), fontWeight: 'bold', textAlign: 'center' },
  close: { position: 'absolute', top: pixel(5), right: pixel(5), padding: pixel(12) },
  category: { marginTop: pixel(12), marginLeft: pixel(20), fontSize: font(13) },
  numbers: { paddingHorizontal: pixel(15), paddingVertical: pixel(5) },
  submit: { height: pixel(50), borderRadius: 0, backgroundColor: '#45B7FF' },
  submitText: { color: '#FFF', fontSize: font(16) },
});
