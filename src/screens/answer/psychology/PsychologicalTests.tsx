/*
 * Runs a psychological test as a web page inside the app and turns what the page says into
 * navigation. Messages arrive in `hear`: one asks to leave, another brings the finished answers,
 * which are kept in state and handed to unlockTestResult at once. The kept answers also bring up a
 * button over the page that starts the unlocking again without the dialog. The addresses that the
 * page reports decide who handles the back action.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { type PageMessage, WebScreen } from '#/components/web/WebScreen';
import { isRecord, listOf } from '#/helpers/record';
import { useHandleBack } from '#/hooks/useHandleBack';
import type { ScreenProps } from '#/navigation/routeParams';
import type { WebPageHandle } from '#/platform/webPage.types';
import { userStore } from '#/stores';
import { type TestCompletion, unlockTestResult } from './unlockTestResult';

/** What an address says about its page; the first of them that it names counts. */
const pageKinds = ['stackTest', 'treeTest', 'psychologicalTests'];

/** A test is a page of the site, which tells what the answers have led to. */
export function PsychologicalTests({ navigation, route }: ScreenProps<'PsychologicalTests'>) {
  const { id, name } = route.params.category;
  const page = useRef<WebPageHandle>(null);
  // A ref and not state, since only the back handler reads it and nothing drawn depends on it. It
  // starts as the kind that `path` opens.
  const pageKind = useRef('treeTest');
  const [completion, setCompletion] = useState<TestCompletion>();

  useHandleBack({
    callback: () => {
      // Declines while another screen has the focus or the page is of the first kind; otherwise
      // the page is told to go back itself.
      if (!navigation.isFocused() || pageKind.current === 'treeTest') return false;
      page.current?.post('goBack');
      return true;
    },
  });

  const hear = ({ name, data }: PageMessage) => {
    // A page that was left may still have something to say.
    if (!navigation.isFocused()) return;
    if (name === 'goBack') navigation.goBack();
    if (name !== 'answerComplete' || !data?.question) return;
    // Pages change without the app.
    const { select, answers } = data;
    // Only `question` has been checked so far. A missing `select` becomes an empty object because
    // TestResult reads `select.Value`; the cast checks nothing at run time.
    const completed = { ...data, select: select ?? {}, answers: listOf(answers, isRecord) } as TestCompletion;
    setCompletion(completed);
    unlockTestResult(completed, navigation, true);
  };

  return (
    <WebScreen
      ref={page}
      title={name ?? ''}
      path={`answer/treeTest/${id}`}
      greeting={() => userStore.me}
      onMessage={hear}
      onAddress={(address) => {
        // An address that names none of the kinds leaves the last one in place. If it names both
        // stackTest and treeTest, it counts as stackTest, which comes first in the list.
        pageKind.current = pageKinds.find((kind) => address.includes(kind)) ?? pageKind.current;
      }}
    >
      {completion && (
        <View style={styles.place}>
          <TouchFeedback
            style={styles.button}
            onPress={() => unlockTestResult(completion, navigation, false)}
          >
            <MvImage source={{ uri: cdnUri('question/ic_test_look_ad.png') }} size={pixel(20)} />
            <MvText style={styles.text}>立即解锁结果</MvText>
          </TouchFeedback>
        </View>
      )}
    </WebScreen>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: 0,
    bottom: Device.bottomInset + pixel(20),
    left: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pixel(8),
    width: 0.7 * Device.width,
    height: pixel(46),
    borderRadius: pixel(23),
    backgroundColor: '#FE6767',
  },
  text: { color: '#FFF', fontSize: font(16), fontWeight: 'bold' },
});
