/*
 * Shows a favorite button and a button for more actions beside a question. The second opens a
 * sheet, whose choice comes back to select by name and leads to the poster, the report page, the
 * copied link, the page for contributing, or a share channel. Both sheets are driven through refs,
 * so opening them causes no render here.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { TandorShareSheet } from 'tandor/tandor_components/share-sheet/TandorShareSheet';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { ActionSheet } from '#/components/operateFeedback/ActionSheet';
import { SharePosterSheet } from '#/components/operateFeedback/SharePosterSheet/SharePosterSheet';
import type { SheetHandle } from '#/components/operateFeedback/ShareSheet/ShareSheet';
import { channelOptions, channels } from '#/components/share/channels';
import { copyLink, questionLink } from '#/components/share/links';
import { share } from '#/components/share/share';
import { shareTaskReport } from '#/components/share/shareTaskReport';
import { Favorite } from '#/components/social/Favorite';
import { mayAuthor } from '#/components/social/mayAuthor';
import type { Category } from './category';
import { QuestionPoster } from './QuestionPoster';

type Props = {
  question: Question | null;
  /** Goes along when the user wants to write a question himself. */
  category?: Category;
  /** In place of what the second button opens. */
  showMoreOption?: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The names are labels and keys at once: select compares them with the same strings. A name
 * changed only here would fall through to the last branch and be looked up among the channels.
 */
const options = [
  channelOptions,
  [
    { name: '长图分享', icon: 'poster' as const },
    { name: '举报', icon: 'report' as const },
    { name: '复制链接', icon: 'link' as const },
    { name: '出题', icon: { uri: cdnUri('ic_contribute.png') } },
  ],
];

/** Keeps the shown question as a favorite, and offers whatever else can be done with it. */
export const QuestionShareOptions = observer(function QuestionShareOptions(props: Props) {
  const { question, category, showMoreOption, style } = props;
  const navigation = useNavigation();
  const sheet = useRef<SheetHandle>(null);
  const poster = useRef<SheetHandle>(null);
  // Must stay below the hooks. The question can come and go between renders, and React needs the
  // same hooks to run each time.
  if (!question) return null;

  // Used for sharing to a channel as well as for the poster, so both report the same target. The
  // const assertion keeps type as the literal 'Question' instead of any string.
  const credit = { target: question, type: 'Question' } as const;
  const report = () =>
    navigation.navigate('Report', { reportable_id: question.id, reportable_type: 'QUESTION' });
  // Navigates only if mayAuthor agrees. The category may be undefined here.
  const contribute = () => {
    if (mayAuthor()) navigation.navigate('Contribute', { category });
  };
  // The sheet is told to hide before any branch runs, so it closes whatever was chosen. Names not
  // handled here are taken for channels.
  const select = ({ name }: { name: string }) => {
    sheet.current?.hideModal();
    if (name === '长图分享') poster.current?.showModal();
    else if (name === '举报') report();
    else if (name === '复制链接') copyLink(questionLink(question));
    else if (name === '出题') contribute();
    else share(channels[name], questionLink(question), credit);
  };
  // On iOS the only entry is the report, and its callback skips select. The sheet with all
  // options, and through it the poster, opens on the other platforms. A showMoreOption from the
  // props replaces this on both.
  const showMore = () => {
    if (Device.IOS) ActionSheet.show({ data: [{ name: '举报' }], callback: report });
    else sheet.current?.showModal();
  };

  return (
    <View style={[styles.row, style]}>
      <Favorite
        media={question}
        favoriteType="QUESTION"
        favorited={question.favorite_status}
        favoriteStyle={styles.button}
      />
      <TouchFeedback
        style={styles.button}
        onPress={showMoreOption ?? showMore}
        waitTime={500}
        accessibilityLabel="更多操作"
      >
        <SvgIcon name={SvgPath.moreVertical} size={pixel(18)} color={Theme.defaultTextColor} />
      </TouchFeedback>
      <TandorShareSheet ref={sheet} title="更多操作" options={options} select={select} />
      <SharePosterSheet
        ref={poster}
        poster={() => <QuestionPoster question={question} />}
        onShareCallback={() => shareTaskReport(credit)}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: pixel(6) },
  button: { width: pixel(36), height: pixel(44), alignItems: 'center', justifyContent: 'center' },
});
