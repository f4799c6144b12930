/*
 * Brings together data, store and layout for the withdrawal page. The query result, or the cached
 * one until it arrives, is copied into a store of this panel, and the children read and change the
 * choice there. Coming back online and a finished withdrawal both ask the server again. An
 * animated value shared with the platform picker moves the options down while its arrow turns.
 */
import { observer } from 'mobx-react-lite';
import { AppUtil } from 'norvo-app-utils/AppUtil';
import { useCallback, useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { events } from '#/base/events';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { ListFooter } from '#/components/layout/ListFooter';
import { requireSignIn } from '#/helpers/requireSignIn';
import { useAppState } from '#/hooks/useAppState';
import { useBackOnline } from '#/hooks/useBackOnline';
import { useCache, useUpdateCache } from '#/hooks/useCache';
import { nativeDriver } from '#/platform/nativeDriver';
import { adStore, useStores } from '#/stores';
import { onWithdrawPress } from './onWithdrawPress';
import { siblingApp } from './SiblingAppWithdrawGuide';
import { useKnownWallet } from './useKnownWallet';
import { platformsOf, tilesInRow, usePlatformTiles } from './usePlatformTiles';
import { WalletHeader } from './WalletHeader';
import { WithdrawOptions } from './WithdrawOptions';
import { WithdrawPlatformPicker } from './WithdrawPlatformPicker';
import { WithdrawRules } from './WithdrawRules';
import { WithdrawStore, type WithdrawUser } from './WithdrawStore';

/** Everything about one user's withdrawal. */
export const WithdrawPanel = observer(function WithdrawPanel() {
  const { appStore, userStore } = useStores();
  // The initializer function makes one store per mounted panel; a plain new WithdrawStore() would
  // build another on each render just to drop it.
  const [store] = useState(() => new WithdrawStore());
  const query = useQueryMiddleware({ query: GQL.WithdrawInfoQuery, options: { skip: !userStore.login } });
  const fresh = query.data?.me;
  const user = useCache(fresh, appStore.withdrawCache as WithdrawUser | null);
  useUpdateCache({ data: fresh, name: 'withdraw' });
  const figures = useKnownWallet(user);

  const { refetch: ask } = query;
  // Without a token nothing is asked, as the query is meant for signed-in users. A failed request
  // is swallowed here because the callers don't handle a rejected promise; the retry footer relies
  // on query.error instead.
  const refetch = useCallback(() => {
    if (TOKEN) ask().catch(() => null);
  }, [ask]);
  useBackOnline(refetch);
  useEffect(() => events.listen('withdrawalDone', refetch), [refetch]);

  // This runs for the cached user and again when fresh data replaces it, so platforms, offers and
  // the ad limit follow the newest answer. Missing lists become empty ones.
  useEffect(() => {
    if (!user) return;
    store.setPlatforms(platformsOf(user));
    store.setOffers(user.withdrawInfo ?? [], user.inviteWithdrawInfo ?? []);
    adStore.setLimitShowAdCount(user);
  }, [user, store]);

  // Reports to the store only when the app is found. The check is repeated when the app state
  // changes, since the user may have left to install Kelvo.
  const lookForSibling = () =>
    AppUtil.isInstalled(siblingApp.appId, (installed) => installed && store.setInstallKV());
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, and then whenever the user comes back.
  useEffect(lookForSibling, []);
  useAppState(lookForSibling);

  const tiles = usePlatformTiles(user);

  const [unfolded] = useState(() => new Animated.Value(0));
  const [isUnfolded, setUnfolded] = useState(false);
  const showMore = () => {
    setUnfolded(!isUnfolded);
    Animated.timing(unfolded, {
      toValue: isUnfolded ? 0 : 1,
      duration: 400,
      useNativeDriver: nativeDriver,
    }).start();
  };
  // Folding needs more than one row both in the user's own options and in the tiles, so defaults
  // shown before the user is known don't bring up the button.
  const isLong = (user?.withdrawToOptions?.length ?? 0) > tilesInRow && tiles.length > tilesInRow;
  // While folded, the options lie over the second row of platforms, unless the chosen one is there.
  const folded = isLong && tiles.findIndex(({ type }) => type === store.withdrawType) < tilesInRow ? -50 : 10;
  // The way from -50 to 10 is 60, exactly one row of the picker: a tile 50 high plus a gap of 10.
  // Change them together. If the chosen tile is beyond the first row, both ends are 10 and
  // unfolding moves nothing. A choice missing from the tiles gives index -1 and counts as the
  // first row.
  const translateY = unfolded.interpolate({ inputRange: [0, 1], outputRange: [pixel(folded), pixel(10)] });

  const withdraw = () => {
    // The separately known figures override those of the user record, so the press is judged by
    // the same numbers the header shows. Without a record the value stays null, even if some
    // figures are known.
    const asKnown = user && { ...user, ...figures };
    if (requireSignIn()) onWithdrawPress(store, asKnown, () => Helper.rootReplace('SetLoginInfo'));
  };
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} style={{ backgroundColor: Theme.backgroundColor }}>
        <WalletHeader user={figures} />
        <WithdrawPlatformPicker
          store={store}
          tiles={tiles}
          showMore={isLong ? showMore : undefined}
          unfolded={unfolded}
        />
        <Animated.View style={{ transform: [{ translateY }] }}>
          <WithdrawOptions store={store} user={user} wallet={figures.wallet} refetch={refetch} />
          <WithdrawRules />
        </Animated.View>
      </ScrollView>
      <View style={[styles.foot, { backgroundColor: Theme.backgroundColor }]}>
        {query.error && !user && <ListFooter onRetry={refetch} />}
        <PrimaryButton text="立即提现" animate onPress={withdraw} style={{ width: 0.78 * Device.width }} />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  foot: { alignItems: 'center', paddingVertical: pixel(10), paddingBottom: pixel(10) + Device.bottomInset },
});
