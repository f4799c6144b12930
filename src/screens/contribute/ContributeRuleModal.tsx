/*
 * Shows the rules for writing questions in a card over the app, with a button that unlocks after a
 * countdown. `Contribute` opens and hides the card through the exported object; the card closes
 * itself when the user agrees.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { dialogGround } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { useCountDown } from '#/hooks/useCountDown';
import { layersOf } from '#/overlay/layersOf';
import { appStore } from '#/stores';

/**
 * One set of layers serves the whole module, so `show` and `hide` work from anywhere without a
 * component holding the state.
 */
const layers = layersOf({ kind: 'pop', bounces: true, modal: true, backdrop: 'rgba(0,0,0,0.3)' });

/** The rules that everybody agrees to before his first question. */
export const ContributeRuleModal = {
  show: () => layers.showOne((close) => <Card close={close} />),
  hide: layers.hide,
};

/**
 * Titles and lines double as React keys, so a title must be unique in the list and a line within
 * its section.
 */
const sections = [
  {
    title: '出题规范',
    lines: ['为了让大家在积极友好的氛围里分享知识，请您在出题时遵守以下规范。'],
  },
  {
    title: '出题须知',
    lines: [
      '1. 格式整洁，分类正确，表述清楚，解析详细。',
      '2. 题目由自己编写，内容值得分享。',
      '3. 最好有三个错误选项，也可以少一些。选项前不用写字母，系统会自动编号。',
      '4. 选项不能有歧义，也不要出现与正确答案意思相同的选项。',
      '5. 图片题和视频题不能带水印，也不能透露答案。',
    ],
  },
  {
    title: '以下不当内容不予通过',
    lines: [
      '1. 答案错误或带有主观看法，题干透露答案，分类错误。',
      '2. 排版混乱，没有实际意义，内容空洞，大量重复。',
      '3. 图片带有水印或二维码，模糊不清，与文字不符，或者透露答案。',
      '4. 广告、不良政治倾向、低俗以及法律禁止的内容。',
      '违反规范的题目会被处理，并通知作者。发现可能违规的内容，也欢迎您举报。',
    ],
  },
];

const Card = observer(function Card({ close }: { close: () => void }) {
  // Until `isEnd`, the button is disabled, greyed and shows the seconds left.
  const { seconds, isEnd } = useCountDown({ expirationTime: 3000 });
  // Of the two ways the card goes away, only this one reports the rules as read. Leaving the
  // screen just hides it, without recording any consent.
  const agree = () => {
    close();
    appStore.updateContributeRuleRead(true);
  };
  // The button stands outside the `ScrollView`, so it stays in view while the text scrolls. The
  // card takes at most three quarters of the height: 600 on a screen of 800.
  return (
    <View style={[styles.card, dialogGround()]} testID="contribute-rules">
      <ScrollView>
        {sections.map(({ title, lines }) => (
          <View key={title} style={styles.section}>
            <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>{title}</MvText>
            {lines.map((line) => (
              <MvText key={line} style={[styles.line, { color: Theme.textColor }]}>
                {line}
              </MvText>
            ))}
          </View>
        ))}
      </ScrollView>
      <PrimaryButton
        text={isEnd ? '同意并继续' : `请先阅读规范(${seconds})`}
        disabled={!isEnd}
        onPress={agree}
        style={isEnd ? undefined : { backgroundColor: Theme.borderColor }}
        textStyle={isEnd ? undefined : { color: Theme.defaultTextColor }}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    width: Device.width - pixel(60),
    maxHeight: 0.75 * Device.height,
    padding: pixel(20),
    gap: pixel(15),
    borderRadius: pixel(12),
  },
  section: { marginBottom: pixel(14) },
  title: { marginBottom: pixel(6), fontSize: font(16), fontWeight: 'bold' },
  line: { marginTop: pixel(4), fontSize: font(13), lineHeight: font(20) },
});
