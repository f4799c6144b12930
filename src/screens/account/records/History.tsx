/*
 * Shows the user's answering record: a header with three figures, above one tab for all answers
 * and one for the wrong ones. The header runs its own query, apart from the paged queries of the
 * tabs. It also holds the choice between the day's figures and the totals, which changes the
 * header alone and leaves the tabs as they are.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { inLight } from '#/base/theme';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { BackButton } from '#/components/layout/BackButton';
import { ScrollTab } from '#/components/list/ScrollTab';
import { ScrollTabView, TabPage } from '#/components/list/ScrollTabView';
import { useStatusBarHeight } from '#/hooks/useStatusBarHeight';
import { useStores } from '#/stores';
import { AnswerHistoryTab } from './AnswerHistoryTab';
import { PeriodSwitch } from './PeriodSwitch';
import { WrongAnswersTab } from './WrongAnswersTab';

/** What the user has answered, and how well. */
export const History = observer(function History() {
  // The tab bar's own props are spread first, so the settings written after them win where both
  // name the same prop.
  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <Header />
      <ScrollTabView
        renderTabBar={(bar) => (
          <ScrollTab
            {...bar}
            underlineWidth={pixel(24)}
            underlineHeight={pixel(3)}
            underLineColor={Theme.primaryColor}
            activeTextStyle={[styles.activeTab, { color: inLight('#000', '#EEE') }]}
            inactiveTextStyle={{ color: Theme.textColor }}
          />
        )}
      >
        <TabPage tabLabel="答题记录">
          <AnswerHistoryTab />
        </TabPage>
        <TabPage tabLabel="错题记录">
          <WrongAnswersTab />
        </TabPage>
      </ScrollTabView>
    </View>
  );
});

/**
 * The query and the period are kept here and not in `History`, so switching the period renders the
 * header again without the tabs.
 */
const Header = observer(function Header() {
  const { isDark } = useStores().deviceStore;
  const top = useStatusBarHeight();
  // False at first, so the header opens on the day's figures.
  const [inTotal, setInTotal] = useState(false);
  // `me` is undefined until the query has data, and the three figures are then undefined too.
  const me = useQueryMiddleware({ query: GQL.AnswerDimensionQuery }).data?.me;
  // Both lists must keep the order time, count, rate, because the next line takes them apart by
  // position. The query brings both sets together, so switching needs no new request.
  const figures = inTotal
    ? [me?.answers_time_count, me?.answer_count, me?.answer_correct_partition]
    : [me?.answer_time_of_day, me?.answer_count_of_day, me?.answer_correct_partition_of_day];
  const [time, count, rate] = figures;

  // The picture comes first and fills the header, so the bar and the figures are drawn on top of
  // it. In dark mode it fades to 0.15 and lets the page's background through.
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <MvImage
        source={require('#/assets/images/recording/bg_recording.png')}
        style={[StyleSheet.absoluteFill, isDark && styles.dimmed]}
      />
      <View style={styles.bar}>
        <BackButton color={inLight('#333', '#EEE')} />
        <MvText style={[styles.title, { color: inLight('#333', '#EEE') }]} accessibilityRole="header">
          答题记录
        </MvText>
        <PeriodSwitch inTotal={inTotal} onChange={setInTotal} />
      </View>
      <View style={styles.figures}>
        <Figure label="答题时长" value={time || 0} unit="秒" />
        <Figure label="答题数" value={count} unit="题" />
        <Figure label="正确率" value={rate} />
      </View>
    </View>
  );
});

/**
 * `value` may be a number or ready text, and is printed as it comes. The rate passes no unit.
 */
type FigureProps = { label: string; value?: number | string | null; unit?: string };

/**
 * The unit is nested in the value's text, so the two share one line and shrink together when they
 * are too wide. `!!unit` turns a missing unit into false, which React does not draw.
 */
const Figure = observer(function Figure({ label, value, unit }: FigureProps) {
  const ink = { color: inLight('#333', '#EEE') };
  return (
    <View style={styles.figure}>
      <MvText style={[styles.label, { color: inLight('#6B7785', '#BDBDBD') }]}>{label}</MvText>
      <MvText style={[styles.value, ink]} numberOfLines={1} adjustsFontSizeToFit>
        {value}
        {!!unit && <MvText style={styles.unit}>{unit}</MvText>}
      </MvText>
    </View>
  );
});

/**
 * The header's height is a share of the screen's width: 390 wide gives about 206. As a minimum it
 * can still grow with the status bar and larger text.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { minHeight: (Device.width * 687) / 1300, justifyContent: 'space-between' },
  dimmed: { opacity: 0.15 },
  bar: { flexDirection: 'row', alignItems: 'center', height: pixel(50), paddingRight: pixel(15) },
  title: { flex: 1, fontSize: font(18), fontWeight: 'bold' },
  figures: { flexDirection: 'row', paddingBottom: pixel(34) },
  figure: { flex: 1, alignItems: 'center', gap: pixel(8), paddingHorizontal: pixel(5) },
  label: { fontSize: font(13) },
  value: { fontSize: font(24), fontWeight: 'bold' },
  unit: { fontSize: font(13), fontWeight: 'normal' },
  activeTab: { fontSize: font(18), fontWeight: 'bold' },
});
