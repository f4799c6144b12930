/*
 * Lists questions by section and opens the answer to a tapped one in FaqSheet. The sections are
 * made once per mount, then passed through shownSections at each render together with the store's
 * withdrawEnable. The effect that opens an answer by itself reads the full list instead, so its
 * index does not shift when a section is left out of view.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { useStores } from '#/stores';
import { FaqSheet } from './FaqSheet';
import { faqSections, shownSections } from './faq';

/**
 * A zero-based index into `sections`, so 1 is the second section. It has to follow if the sections
 * change places.
 */
const contributionPoints = 1;

/** Frequent questions; `activeIndex` 1 opens what contribution points are. */
export const FaqList = observer(function FaqList({ activeIndex }: { activeIndex?: number }) {
  const { appStore } = useStores();
  // Passes the function itself, not its result: React calls it for the first render and keeps that
  // array, so the effect below does not run again on its account.
  const [sections] = useState(faqSections);
  useEffect(() => {
    // Other values, undefined included, open nothing.
    if (activeIndex !== contributionPoints) return;
    const [first] = sections[contributionPoints].childItems;
    // Shows the section's first answer 100 ms after the effect runs. If the page is left sooner,
    // the cleanup stops the timer, and no sheet appears over another page.
    const timer = setTimeout(() => FaqSheet.show(first.title, first.content), 100);
    return () => clearTimeout(timer);
  }, [activeIndex, sections]);

  const ink = { color: Theme.defaultTextColor };
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      {shownSections(sections, appStore.withdrawEnable).map(({ title, childItems }) => (
        <View key={title}>
          <MvText style={[styles.heading, ink]}>{title}</MvText>
          {childItems.map((item) => (
            <TouchFeedback
              key={item.title}
              style={[styles.row, { backgroundColor: Theme.lightBorder }]}
              onPress={() => FaqSheet.show(item.title, item.content)}
            >
              <MvText style={[styles.question, ink]}>{item.title}</MvText>
              <SvgIcon name={SvgPath.right} size={pixel(13)} color={Theme.grey} />
            </TouchFeedback>
          ))}
        </View>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  list: { paddingHorizontal: pixel(15), paddingBottom: pixel(20) + Device.bottomInset },
  heading: { marginTop: pixel(16), fontSize: font(15), fontWeight: 'bold' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: pixel(44),
    marginTop: pixel(8),
    paddingHorizontal: pixel(12),
    borderRadius: pixel(6),
  },
  question: { flex: 1, fontSize: font(14) },
});
