/*
 * Shows how the account is identified and offers the steps open to it: setting or changing a
 * password, binding other accounts and cancelling. One query brings the sign-in details, the other
 * the profile and wallet, and the content waits until both have a user. A successful binding
 * refetches the second query, and the new wallet then updates the binding rows.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import type { MeQuery } from '#/api/types';
import { Cell } from '#/components/base/Cell';
import { Divider } from '#/components/layout/Divider';
import { PageContainer } from '#/components/layout/PageContainer';
import { bindQQ, bindWechat } from '#/services/accountBinding';
import { appStore } from '#/stores';
import { AccountUserPanel } from './AccountUserPanel';

/** Enough to tell one's account by; the whole of it would sign in without a password. */
const partOf = (uuid?: string | null) => uuid && `****${uuid.slice(-6)}`;

export const AccountSecurity = observer(function AccountSecurity() {
  const { navigate } = useNavigation();
  const account = useQueryMiddleware({ query: GQL.MeAutoLoginInfoQuery });
  // With cache-and-network, cached data shows at once and the server is still asked, so bindings
  // changed elsewhere come through.
  const user = useQueryMiddleware({ query: GQL.MeQuery, options: { fetchPolicy: 'cache-and-network' } });
  const me = account.data?.me;
  const shown = user.data?.me;
  // Loading and error count just while one of the two users is missing. If both are there, a
  // refetch that fails leaves the page standing. If one is missing and its query has ended while
  // the other still runs, the page shows loading, not an error.
  const missing = !me || !shown;
  // Each refetch catches its own rejection, so one failing does not hold up the other. What the
  // page shows follows from the query results, not from these promises.
  const again = () => {
    account.refetch().catch(() => null);
    user.refetch().catch(() => null);
  };

  // The auto flags choose the password rows: `auto_uuid_user` offers setting phone and password,
  // `auto_phone_user` a password for the known phone, and changing the password needs both to be
  // unset.
  return (
    <PageContainer
      title="账号与安全"
      white
      loading={missing && (account.loading || user.loading)}
      error={missing && !account.loading && !user.loading}
      refetch={again}
    >
      {me && shown && (
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <AccountUserPanel user={shown} />
          <Divider />
          <Line title="身份标识" value={partOf(me.uuid)} disabled />
          <Line
            title={me.auto_uuid_user ? '访客' : '账号'}
            value={me.auto_uuid_user ? '未设置手机号' : me.account}
            disabled
          />
          {me.auto_uuid_user && (
            <Line title="设置手机/密码" showRightIcon onPress={() => navigate('SetLoginInfo')} />
          )}
          {me.auto_phone_user && (
            <Line
              title="设置密码"
              showRightIcon
              onPress={() => navigate('SetLoginInfo', { phone: me.account })}
            />
          )}
          {!me.auto_uuid_user && !me.auto_phone_user && (
            <Line title="修改密码" showRightIcon onPress={() => navigate('ModifyPassword')} />
          )}
          <Divider />
          {appStore.withdrawEnable && <Bindings wallet={shown.wallet} refetch={user.refetch} />}
          <Line
            title="注销账号"
            value="注销后无法恢复，请谨慎操作"
            valueStyle={{ color: Theme.textColor }}
            onPress={() => navigate('CancellationAccount')}
          />
        </ScrollView>
      )}
    </PageContainer>
  );
});

type Wallet = NonNullable<MeQuery['me']>['wallet'];

/** The accounts elsewhere to which money can go. */
const Bindings = observer(function Bindings({ wallet, refetch }: { wallet: Wallet; refetch: () => unknown }) {
  // The fallback lets an account without a wallet pass: all three bindings are then undefined.
  const { wechat, qq, alipay } = wallet?.bind_platforms ?? {};
  const onSuccess = () => void refetch();
  const changeAlipay = () => {
    // A change count of -1 means that no changes are left. Other values, and a missing wallet,
    // open the form.
    if (wallet?.pay_info_change_count === -1) Toast.show({ content: '支付宝信息更改次数已达上限' });
    else Helper.rootNavigate('SettingWithdrawInfo');
  };
  // `bound` serves as text and as flag: when it is falsy, the row shows 去绑定 in the link colour.
  const rows = [
    {
      title: '微信账号',
      bound: wechat && '已绑定',
      act: () => (wechat ? Toast.show({ content: '已绑定微信' }) : bindWechat({ onSuccess })),
    },
    {
      title: '支付宝账号',
      bound: (alipay || wallet?.platforms?.alipay) && `已绑定（${wallet?.real_name ?? ''}）`,
      act: changeAlipay,
      hiddenIn: ['ios'],
    },
    {
      title: 'QQ账号',
      bound: qq && '已绑定',
      act: () => (qq ? Toast.show({ content: '已绑定QQ' }) : bindQQ({ onSuccess })),
      hiddenIn: ['huawei', 'ios'],
    },
  ];
  // A row without `hiddenIn` stays in each store. On 'huawei' the QQ row drops out; on 'ios' just
  // the WeChat row is left.
  return rows
    .filter(({ hiddenIn }) => !hiddenIn?.includes(Config.AppStore))
    .map(({ title, bound, act }) => (
      <Line
        key={title}
        title={title}
        value={bound || '去绑定'}
        valueStyle={{ color: bound ? Theme.grey : Theme.linkColor }}
        showRightIcon
        onPress={act}
      />
    ));
});

/**
 * A `Cell` with a hairline below it, passing its props on unchanged.
 */
const Line = observer(function Line(props: ComponentProps<typeof Cell>) {
  return (
    <>
      <Cell {...props} />
      <View style={{ height: StyleSheet.hairlineWidth, backgroundColor: Theme.borderColor }} />
    </>
  );
});

const styles = StyleSheet.create({ content: { paddingBottom: Device.bottomInset } });
