/*
 * First step of binding an Alipay account: it loads the user's own account, has a code sent there,
 * and moves on to the form that takes the code. That form opens only after the sending has
 * succeeded, and receives the account and the remaining seconds along with it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { useSend } from '#/api/useSend';
import { Text } from '#/base/Text';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { AccountInput } from '#/components/from/AccountInput';
import { FormHeading } from '#/components/from/FormHeading';
import { FormPage } from '#/components/from/FormPage';
import { SubmitButton } from '#/components/from/SubmitButton';
import { PageContainer } from '#/components/layout/PageContainer';
import type { ScreenProps } from '#/navigation/routeParams';

/** Before an Alipay account is entered, a code proves that it is the user who does. */
export const AlipayVerification = observer(function AlipayVerification({
  navigation,
}: ScreenProps<'AlipayVerification'>) {
  const { data, loading, refetch } = useQueryMiddleware({ query: GQL.MeAccountInfoQuery });
  const { send, sending } = useSend();
  const title = '账户绑定';
  // An answer without a user is treated like a failed request: once loading is over, the page
  // shows an error and offers to fetch again.
  if (!data?.me)
    return <PageContainer title={title} white loading={loading} error={!loading} refetch={() => refetch()} />;

  const { account, verified_at } = data.me;
  const missing = '账号获取失败，请重新登录';
  const sendCode = () => {
    // Without an account there is nowhere to send a code, so no request goes out.
    if (!account) return Toast.show({ content: missing });
    send({
      mutation: GQL.SendVerificationCodeMutation,
      variables: { account, action: 'USER_INFO_CHANGE' },
      // The seconds go on to the next screen, whose resend button starts from them.
      onCompleted: ({ data }) =>
        navigation.navigate('BindAlipay', { account, time: data?.sendVerificationCode?.surplus_second }),
    });
  };
  // A user already verified gets only a notice, the others are taken to the feedback screen.
  const correct = () =>
    verified_at ? Toast.show({ content: '已经修改或绑定了哦' }) : navigation.navigate('Feedback');

  // The input cannot be edited. It only shows, as its placeholder, where the code will go.
  return (
    <FormPage title={title}>
      <FormHeading title="验证账号" tip="绑定支付宝信息需要验证账号的安全性" />
      <AccountInput placeholder={account ? `验证码将发送至账号 ${account}` : missing} editable={false} />
      <SubmitButton text="确认发送验证码" disabled={sending} onPress={sendCode} />
      <TouchFeedback style={styles.link} onPress={correct}>
        <Text style={{ color: Theme.linkColor, fontSize: font(13) }}>账号有误?</Text>
      </TouchFeedback>
    </FormPage>
  );
});

const styles = StyleSheet.create({ link: { alignSelf: 'center', padding: pixel(14) } });
