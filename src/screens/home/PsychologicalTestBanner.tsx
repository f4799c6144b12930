/*
 * Loads the psychological test categories and shows them as a carousel of banner-sized pictures.
 * The state of the query picks what is drawn: a grey block while the first answer is awaited,
 * nothing when there are no tests, otherwise one slide per test. Pressing a slide opens the test
 * screen with that slide's whole category record, then reports the press to both trackers.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import type { CategoriesTypeQuery } from '#/api/types';
import { inLight } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { Carousel } from '#/components/list/Carousel';
import { useBackOnline } from '#/hooks/useBackOnline';
import { morvaneTrack, track } from '#/services/tracking';
import { bannerSize } from './sizes';

type Test = NonNullable<CategoriesTypeQuery['categoriesType']>['data'][number];

/** The psychological tests, one after another. */
export const PsychologicalTestBanner = observer(function PsychologicalTestBanner() {
  const { data, loading, refetch } = useQueryMiddleware({
    query: GQL.CategoriesTypeQuery,
    options: { fetchPolicy: 'cache-first' },
  });
  // With data in hand, coming back online asks for nothing. The catch turns a failed retry into
  // null, so that it doesn't end as an unhandled rejection.
  useBackOnline(() => !data && refetch().catch(() => null));

  const tests = data?.categoriesType?.data ?? [];
  // The block has the banner's own size, so the content below doesn't jump when the pictures come.
  // A refetch with data present keeps the carousel, and a first load that fails ends at the empty
  // list below and draws nothing.
  if (loading && !data)
    return <View style={[styles.block, { backgroundColor: inLight('#E9E9E9', Theme.borderColor) }]} />;
  if (tests.length === 0) return null;
  return <Carousel {...bannerSize} items={tests} stay={4000} renderItem={(test) => <Slide test={test} />} />;
});

const Slide = observer(function Slide({ test }: { test: Test }) {
  const navigation = useNavigation();
  const open = () => {
    navigation.navigate('PsychologicalTests', { category: test });
    track({ category: '心理测试', action: '点击进入测试题库', name: '点击进入测试题库' });
    morvaneTrack('心理测试', '点击', '进入测试题库', 1);
  };
  return (
    <TouchFeedback activeOpacity={1} authenticated onPress={open} testID={`test-${test.id}`}>
      <MvImage source={{ uri: test.icon }} {...bannerSize} />
      <LinearGradient colors={['rgba(0,0,0,0.16)', 'transparent']} style={styles.shade} />
      <MvText style={[styles.name, { color: Theme.white }]}>{test.name}</MvText>
    </TouchFeedback>
  );
});

const styles = StyleSheet.create({
  block: { ...bannerSize, borderRadius: pixel(10) },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: pixel(50) },
  name: { position: 'absolute', top: pixel(10), left: pixel(12), fontSize: font(16) },
});
