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
