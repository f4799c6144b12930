/*
 * Fills the centre of the navigation bar with a pill of tabs whose thumb follows the scroll
 * position, and puts the share options of the current question at the right while the first page
 * is active. Page changes go out through goToPage, on the press of a tab or on a
 * 'changeQuestionPage' event. The result comes back through activeTab and scrollValue, so the bar
 * keeps no state of its own.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { events } from '#/base/events';
import { MvText } from '#/components/base/MvText';
import { TitleNavBar } from '#/components/layout/NavBar';
import type { TabBarProps } from '#/components/list/ScrollTabView';
import type { Category } from './category';
import { QuestionShareOptions } from './QuestionShareOptions';

type Props = TabBarProps & { question: Question | null; category: Category };

/** A title bar with a switch between answering and reviewing. */
export const AnswerTabBar = observer(function AnswerTabBar(props: Props) {
  const { question, category, tabs, activeTab, scrollValue, goToPage } = props;
  // Without a dependency list the effect runs again after every render, so the listener is the
  // goToPage of the latest props. What listen returns is handed to React as the cleanup.
  useEffect(() => events.listen('changeQuestionPage', goToPage));
  // One page of scrolling moves the thumb by 58: the 56 of a tab and the gap of 2 that is left in
  // the pill, 120 - 2 * 3 - 2 * 56. Halfway, at 0.5, it stands at 29. The range fits two tabs, so
  // change it together with the widths in the styles.
  const translateX = scrollValue.interpolate({ inputRange: [0, 1], outputRange: [0, pixel(58)] });

  return (
    <TitleNavBar
      navBarStyle={{ borderBottomColor: Theme.backgroundColor }}
      rightComponent={
        activeTab === 0 ? <QuestionShareOptions question={question} category={category} /> : undefined
      }
      centerComponent={
        <View style={styles.center}>
          <View style={[styles.pill, { backgroundColor: Theme.borderColor }]} accessibilityRole="tablist">
            <Animated.View
              style={[styles.thumb, { backgroundColor: Theme.backgroundColor, transform: [{ translateX }] }]}
            />
            {tabs.map((label, page) => (
              <Pressable
                key={label}
                style={styles.tab}
                hitSlop={{ top: pixel(11), bottom: pixel(11) }}
                onPress={() => goToPage(page)}
                accessibilityRole="tab"
                aria-selected={page === activeTab}
              >
                <MvText style={[styles.label, { color: Theme.defaultTextColor }]}>{label}</MvText>
              </Pressable>
            ))}
          </View>
        </View>
      }
    />
  );
});

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: pixel(120),
    height: pixel(28),
    paddingHorizontal: pixel(3),
    borderRadius: pixel(14),
  },
  thumb: {
    position: 'absolute',
    left: pixel(3),
    width: pixel(56),
    height: pixel(22),
    borderRadius: pixel(11),
  },
  tab: { width: pixel(56), height: pixel(22), alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: font(13) },
});
