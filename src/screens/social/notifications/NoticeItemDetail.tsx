/*
 * Shows one announcement as a scrollable page, taken whole from the route params without a query
 * of its own. A notice about a draw is broken at its commas, so "a,b,c" takes three lines; other
 * notices keep their content as it came.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { PageContainer } from '#/components/layout/PageContainer';
import type { ScreenProps } from '#/navigation/routeParams';
import { isLottery, resultLines } from './notice';

/** An official notice in full. */
export const NoticeItemDetail = observer(function NoticeItemDetail({
  route,
}: ScreenProps<'NoticeItemDetail'>) {
  const { notice } = route.params;
  return (
    <PageContainer title="官方公告" white>
      <ScrollView contentContainerStyle={styles.content}>
        <MvText style={[styles.text, { color: Theme.defaultTextColor }]}>
          {isLottery(notice) ? resultLines(notice).join('\n') : notice.content}
        </MvText>
      </ScrollView>
    </PageContainer>
  );
});

/**
 * The inset is added below so the last line can scroll clear of the screen's bottom edge.
 */
const styles = StyleSheet.create({
  content: {
    paddingTop: pixel(10),
    paddingHorizontal: pixel(15),
    paddingBottom: Device.bottomInset + pixel(15),
  },
  text: { fontSize: font(14), lineHeight: font(22) },
});
