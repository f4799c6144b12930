/*
 * Builds the home page: a header with search, a tab for each home tag with its list of question
 * banks, and a task bar for new users. preloadHome asks for the tags and the first list ahead of
 * the component. Until tags are known, from the hook or the app store, the page shows a
 * placeholder in place of the tabs. The header's right side offers either the hourly reward or the
 * entry for writing questions.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { useGuidance } from '#/components/guidance/useGuidance';
import { askForTags, useTagsCache } from '#/components/guidance/useTagsCache';
import { NewUserGuidance } from '#/components/guidance/views';
import { ScrollTabView, TabPage } from '#/components/list/ScrollTabView';
import { mayAuthor } from '#/components/social/mayAuthor';
import { lazy } from '#/helpers/lazy';
import { useDetainment } from '#/hooks/useDetainment';
import { useStatusBarHeight } from '#/hooks/useStatusBarHeight';
import { Optional } from '#/overlay/Optional';
import { track } from '#/services/tracking';
import { useStores } from '#/stores';
import { homeTags } from '#/stores/homeTags';
import { HomePlaceholder } from './HomePlaceholder';
import { HourlyRewardButton } from './HourlyRewardButton';
import { margin } from './sizes';
import { preloadTag, TagCategoryList } from './TagCategoryList';
import { UnderlineTabBar } from './UnderlineTabBar';

/**
 * The module exports the component by name, so it is mapped to the `default` key that lazy loading
 * expects.
 */
const NewUserTaskBar = lazy(() => import('./NewUserTaskBar').then((m) => ({ default: m.NewUserTaskBar })));

/** Asks for what Home shows first, before anything is drawn. */
export function preloadHome(): void {
  askForTags();
  // Fetches just the first tab's list. It reads the id without a check, so homeTags must have at
  // least one entry.
  preloadTag(homeTags[0].id);
}

/** The first tab: everything that one can answer. */
export const Home = observer(function Home() {
  const { appStore, userStore } = useStores();
  useDetainment(useNavigation());
  // The account may be made late, when its owner is on another page.
  useGuidance(userStore.justMade, { guidanceKey: 'NewUser', GuidanceView: NewUserGuidance });
  // The store's tags stand in while the hook gives null or undefined. The value serves only as a
  // gate: the tabs themselves are drawn from homeTags. An empty list would still count as known,
  // since an array is truthy.
  const known = useTagsCache() ?? appStore.tagsCache;
  return (
    <View style={[styles.page, { backgroundColor: Theme.cardColor }]} testID="home">
      <FocusAwareStatusBar barStyle="dark-content" />
      <Header />
      {known ? (
        <ScrollTabView renderTabBar={(bar) => <UnderlineTabBar {...bar} />}>
          {homeTags.map((tag) => (
            <TabPage key={tag.id} tabLabel={tag.name}>
              <TagCategoryList tag={tag} />
            </TabPage>
          ))}
        </ScrollTabView>
      ) : (
        <HomePlaceholder contentStyle={styles.list} />
      )}
      {appStore.homeStands && (
        <Optional>
          <NewUserTaskBar />
        </Optional>
      )}
    </View>
  );
});

/**
 * The reward button needs both a logged-in user and withdrawals enabled. If either is missing, the
 * entry for writing questions takes its place, so the two never stand side by side.
 */
const Header = observer(function Header() {
  const { appStore, userStore } = useStores();
  const navigation = useNavigation();
  // The header draws its own background under the status bar, so the bar's height is added to the
  // padding to keep the search field below it.
  const paddingTop = useStatusBarHeight() + pixel(8);
  const search = () => {
    navigation.navigate('Search');
    track({ category: '题库', action: '点击', name: '搜索题库按钮' });
  };
  return (
    <View style={[styles.header, { paddingTop, backgroundColor: Theme.backgroundColor }]}>
      <TouchFeedback
        style={[styles.search, { borderColor: Theme.borderColor }]}
        onPress={search}
        testID="search"
      >
        <MvImage source={{ uri: cdnUri('ic_search_category.png') }} size={pixel(16)} />
        <MvText style={[styles.hint, { color: Theme.textColor }]}>搜索你感兴趣的题库</MvText>
      </TouchFeedback>
      {userStore.login && appStore.withdrawEnable ? <HourlyRewardButton /> : <ContributeEntry />}
    </View>
  );
});

/**
 * mayAuthor runs at each press, not when drawing, and a falsy answer stops the navigation. The
 * picture's width follows from its height by the ratio 209 to 86: a height of 28 gives a width of
 * about 68.
 */
const ContributeEntry = () => (
  <TouchFeedback
    onPress={() => mayAuthor() && Helper.rootNavigate('Contribute')}
    accessibilityLabel="出题"
    testID="contribute"
  >
    <MvImage
      source={{ uri: cdnUri('bt_contribute.png') }}
      width={(pixel(28) * 209) / 86}
      height={pixel(28)}
    />
  </TouchFeedback>
);

/**
 * The search field's radius is half its height, which makes its ends round. The list style is
 * handed to the placeholder, not to the real lists.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: margin,
    paddingBottom: pixel(5),
  },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(6),
    width: 0.7 * Device.width,
    height: pixel(34),
    paddingHorizontal: pixel(12),
    borderWidth: 1,
    borderRadius: pixel(17),
  },
  hint: { fontSize: font(13) },
  list: { paddingHorizontal: margin, paddingBottom: pixel(56) },
});
