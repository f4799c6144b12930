/*
 * Drives new WithdrawStore objects through their setters and checks that the chosen amount and the
 * platform stay in step. Offers come from the default options, with single fields changed by
 * spreading, so a case differs from its neighbour only in what it is about.
 */
import '#/base/installGlobals';
import { defaultWithdrawOptions } from './defaultWithdrawOptions';
import { type WithdrawInfo, type WithdrawPlatform, WithdrawStore } from './WithdrawStore';

const [first, second, third] = defaultWithdrawOptions;

test('new offers choose the first one, but nothing that JD Finance hides', () => {
  const store = new WithdrawStore();
  // The initial choice has amount 0 and matches neither offer, so the first one is taken.
  store.setOffers([first, { ...second, platform: 'kelvo' }]);
  store.setSelectWithdraw({ ...second, platform: 'kelvo' });
  expect(store.withdrawType).toBe('kelvo');

  store.setWithdrawType('jdjr');
  // Under jdjr only the fallback changes, here to second; it is chosen as soon as another platform
  // is picked.
  store.setOffers([second, first]);
  expect(store.selectWithdraw).toMatchObject({ amount: 0.3, needContributes: 0 });
  store.setWithdrawType('wechat');
  expect(store.selectWithdraw).toMatchObject({ amount: second.amount });
});

/**
 * Has the amount of first, 0.3, but another type: isChosen compares both, so they stay two
 * different choices.
 */
const random: WithdrawInfo = { ...first, type: 'RANDOM_AMOUNT' };

test.each<[string, WithdrawInfo[], WithdrawInfo[], WithdrawInfo]>([
  ['another one has opened', [first, second], [third], third],
  ['it asks for more now', [first, { ...third, needContributes: 900 }], [], third],
  ['one of the same amount is there', [first, random], [], random],
  ['it has closed', [first, { ...third, leftTime: 9000 }], [], third],
  ['it is gone', [first, second], [], first],
])('new offers and the choice: %s', (_, daily, activities, expected) => {
  const store = new WithdrawStore();
  store.setOffers([first, { ...second, leftTime: 9000 }], [third, random]);
  store.setSelectWithdraw(expected === random ? random : third);
  store.setOffers(daily, activities);
  const { amount, type } = expected;
  expect(store.selectWithdraw).toMatchObject({ amount, type });
  // The method is passed without its store, which works only because the store binds its methods.
  const marked = [...daily, ...activities].filter(store.isChosen);
  expect(marked).toHaveLength(1);
});

test('an amount that stands there twice stays the one that was chosen', () => {
  const store = new WithdrawStore();
  const invited = { ...first, rule: '邀请1位好友' };
  store.setOffers([first], [invited]);
  store.setSelectWithdraw(invited);
  // Copies are offered, so the choice can't be recognised by identity; amount and type fit both,
  // and the rule decides.
  store.setOffers([{ ...first }], [{ ...invited }]);
  expect(store.selectWithdraw.rule).toBe(invited.rule);
  store.setOffers([first, second]);
  expect(store.selectWithdraw).toMatchObject({ amount: first.amount, rule: first.rule });
});

test('a platform to which nobody pays makes way for the first one that is offered', () => {
  const store = new WithdrawStore();
  const after = (...offered: WithdrawPlatform[]) => {
    store.setPlatforms(offered);
    store.setOffers([first]);
    return store.withdrawType;
  };
  // The store starts with alipay here. An empty list changes nothing, a list with alipay keeps it,
  // and one without it gives way to its first entry, wechat.
  expect([after(), after('wechat', 'alipay'), after('wechat', 'qq')]).toEqual(['alipay', 'alipay', 'wechat']);
  store.setWithdrawType('qq');
  expect(after('wechat', 'qq')).toBe('qq');
  store.setWithdrawType('jdjr');
  expect(after('alipay')).toBe('jdjr');
});

test('the money goes where the user wants it, but for amounts that go elsewhere', () => {
  const store = new WithdrawStore();
  const choose = (platform: string) => {
    store.setSelectWithdraw({ ...second, platform });
    return store.withdrawType;
  };
  store.setWithdrawType('qq');
  const offers = ['alipay', 'all', 'kelvo', 'newer than this app'];
  // The last one yields qq and not kelvo, since an amount's own platform never replaces the one
  // the user prefers.
  expect(offers.map(choose)).toEqual(['alipay', 'qq', 'kelvo', 'qq']);

  store.setOffers([{ ...first, platform: 'jdjr' }]);
  expect(store.withdrawType).toBe('jdjr');
  store.setWithdrawType('wechat');
  expect(store.withdrawType).toBe('wechat');
});
