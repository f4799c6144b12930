import '#/base/installGlobals';
import { defaultWithdrawOptions } from './defaultWithdrawOptions';
import { WithdrawStore } from './WithdrawStore';

test('new offers choose the first one, but nothing that JD Finance hides', () => {
  const store = new WithdrawStore();
  const [first, second] = defaultWithdrawOptions;
  store.setOffers([first, { ...second, platform: 'kelvo' }]);
  store.setSelectWithdraw({ ...second, platform: 'kelvo' });
  expect(store.withdrawType).toBe('kelvo');

  store.setWithdrawType('jdjr');
  store.setOffers([second, first]);
  expect(store.selectWithdraw).toMatchObject({ amount: 0.3, needContributes: 0 });
  store.setWithdrawType('wechat');
  expect(store.selectWithdraw).toMatchObject({ amount: second.amount });
});

test('a choice outlasts the same offers, read again, but not another offer’s opening or end', () => {
  const store = new WithdrawStore();
  const [first, second, third] = defaultWithdrawOptions;
  const read = (leftTime: number, activities = [third]) =>
    store.setOffers([first, { ...second, leftTime }], activities);
  read(9000);
  store.setSelectWithdraw(third);
  read(4000);
  expect(store.selectWithdraw.amount).toBe(third.amount);
  read(0);
  expect(store.selectWithdraw.amount).toBe(first.amount);
  store.setSelectWithdraw(third);
  read(0, []);
  expect(store.selectWithdraw.amount).toBe(first.amount);
});
