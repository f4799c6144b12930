/*
 * Checks the stores together with Storage: who may see which cached data, what survives a restart,
 * how junk is read and how ad counts follow the day. The stores are single objects that live
 * through the whole run, so a restart is imitated by writing records back and calling the restore
 * methods. installGlobals is imported first, since stores read globals such as Device while they
 * load.
 */
import '#/base/installGlobals';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { adStore, appStore, Keys, Storage, userStore } from '.';
import { onNextUser } from './userStore';

/**
 * Many writes and reads aren't awaited by their callers; 20 ms lets them finish.
 */
const settle = () => new Promise((done) => setTimeout(done, 20));

afterEach(async () => {
  jest.useRealTimers();
  // Signing out empties the user's caches in memory, which clearAll doesn't touch.
  userStore.signOut();
  await Storage.clearAll();
});

test('who comes back counts as the same user, whoever comes instead as the next', () => {
  const next = jest.fn();
  const stop = onNextUser(next);
  userStore.signIn({ id: 1, token: 'a' });
  userStore.signOut();
  userStore.signIn({ id: 1, token: 'b' });
  expect(next).not.toHaveBeenCalled();
  userStore.signOut();
  userStore.signIn({ id: 2, token: 'c' });
  expect(next).toHaveBeenCalledTimes(1);
  stop();
});

test('the next user finds nothing of the one before, who finds his own', async () => {
  userStore.signIn({ id: 1, token: 'a' });
  appStore.updateTaskCache([{ id: 9 }]);
  appStore.updateWithdrawCache({ id: 1, wallet: { pay_account: 'a@b.cn' } });
  userStore.saveLastWithdrawMount(0.3);
  await settle();

  // The same installation starts again, but somebody else signs in.
  const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  // Signing out deletes the personal records, hence the copy.
  userStore.signOut();
  await settle();
  // With the records back in place, just the user's id in them keeps user 2 from finding them.
  await AsyncStorage.multiSet(stored as [string, string][]);
  userStore.signIn({ id: 2, token: 'b' });
  await settle();
  expect([appStore.taskCache, appStore.withdrawCache, userStore.lastWithdrawMount]).toEqual([
    null,
    null,
    null,
  ]);

  userStore.signOut();
  await settle();
  await AsyncStorage.multiSet(stored as [string, string][]);
  userStore.setMe({ id: 1, token: 'a' });
  await settle();
  expect(appStore.taskCache).toEqual([{ id: 9 }]);
  expect(userStore.lastWithdrawMount).toBe(0.3);
});

test('a session that is renewed keeps the lists of its user, another user finds none of them', async () => {
  await Storage.setItem('tagListCache.10', [{ id: 3, answer_count: 5 }]);
  // Names 1 as owner, so his sign-in is no change of user.
  await appStore.restoreCache(1);
  userStore.signIn({ id: 1, token: 'new' });
  expect(appStore.tagListData[10]).toEqual([{ id: 3, answer_count: 5 }]);

  userStore.signOut();
  await settle();
  // The sign-out has deleted the list, so it is stored anew.
  await Storage.setItem('tagListCache.10', [{ id: 3, answer_count: 5 }]);
  await appStore.restoreCache(1);
  userStore.signIn({ id: 2, token: 'b' });
  // No wait is needed: the reaction empties the lists within signIn.
  expect(appStore.tagListData).toEqual({});
});

test.each([[{ a: 1 }], [[null, 3, 'x']], ['x']])(
  'what another version stored, such as %j, harms nothing',
  async (junk) => {
    appStore.setIndividualizationOpen(true);
    for (const key of [Keys.tagsCache, 'tagListCache.10', Keys.todayShowTTFeedAdCount])
      await Storage.setItem(key, junk);
    // Stored as JSON of a text, this comes back as the text null, which parses to null and counts
    // as 0.
    await Storage.setItem(Keys.todayShowTTRewardVideoAdCount, 'null');
    for (const key of [Keys.taskCache, Keys.withdrawCache])
      await Storage.setItem(key, { user: '1', value: key === Keys.taskCache ? junk : [junk] });
    // Cleared in memory, so that true can come from Storage alone.
    appStore.IndividualizationSwitch = null;
    userStore.setMe({ id: 1, token: 'a' });
    await appStore.restoreCache(1);
    await settle();
    expect(appStore.IndividualizationSwitch).toBe(true);
    const lists = [appStore.taskCache, appStore.tagsCache, appStore.tagListData[10]];
    expect(lists.flatMap((list) => list ?? [])).toEqual([]);
    expect(appStore.withdrawCache).toBeNull();
  },
);

test('the user record never stands in the open, and one from an earlier version moves', async () => {
  await AsyncStorage.setItem(Keys.me, JSON.stringify({ id: 1, token: 'old' }));
  // This read also moves the record, so the old token is gone from the open storage below.
  expect(await Storage.getItem(Keys.me)).toEqual({ id: 1, token: 'old' });
  const long = { id: 1, token: 'hidden', name: '名'.repeat(3000) };
  await Storage.setItem(Keys.me, long);
  expect(await Storage.getItem(Keys.me)).toEqual(long);
  const open = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(JSON.stringify(open)).not.toMatch(/old|hidden/);
});

test('ad counts are for one day, in this run and the next', async () => {
  // setTimeout stays real, or settle would never end.
  jest.useFakeTimers({ now: new Date('2026-03-05T23:00'), doNotFake: ['setTimeout', 'nextTick'] });
  adStore.addShowAdCount();
  adStore.addShowAdCount();
  expect(adStore.uuidTodayShowTTRewardVideoAdCount).toBe(2);
  jest.setSystemTime(new Date('2026-04-05T10:00'));
  expect(adStore.uuidTodayShowTTRewardVideoAdCount).toBe(0);
  await settle();
  await adStore.restoreCounts();
  expect(adStore.uuidTodayShowTTRewardVideoAdCount).toBe(0);
  jest.setSystemTime(new Date('2026-03-05T23:30'));
  await adStore.restoreCounts();
  // Restoring takes the larger of stored and current count, 2 and 2, and doesn't add them.
  expect(adStore.uuidTodayShowTTRewardVideoAdCount).toBe(2);

  // Earlier versions kept no more than the day of the month.
  jest.setSystemTime(new Date('2026-03-06T08:00'));
  // The 5th goes first: once 7 is taken for the 6th, a refused record would leave it standing.
  for (const date of ['5', '6']) {
    await Storage.setItem(Keys.todayShowTTFullVideoAdCount, JSON.stringify({ count: 7, date }));
    await adStore.restoreCounts();
    expect(adStore.uuidTodayShowTTFullVideoAdCount).toBe(date === '6' ? 7 : 0);
  }
});

test('the server switches what it names, the last one counts, and settings keep what it leaves out', () => {
  appStore.setAppModuleManage([
    { name: 'ad', enable_status: 1 },
    { name: 'ad', enable_status: 0 },
    { name: 'unknown', enable_status: 1 },
  ]);
  // The name unknown matches no switch; task wasn't named and keeps its start value.
  expect([appStore.adEnable, appStore.taskEnable]).toEqual([false, true]);
  appStore.saveSystemConfig({ data: { SystemConfig: { modules: { game: { gold_loss: 80 } } } } });
  expect(appStore.gameConfig).toEqual({ status: 0, ticket_loss: 3, gold_loss: 80, match_time_ms: 7000 });
});
