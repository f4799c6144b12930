/*
 * Verifies a phone number with the code sent to it and signs in, sending along the password chosen
 * here. `finish` sends both, completeSignIn stores the user, and then `goOn` links the WeChat
 * account, if the route brought one, and leaves for toHome. The order matters, since the link has
 * to be made as the user who has just signed in.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { Text } from '#/base/Text';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { AccountInput, codeField, newPasswordField } from '#/components/from/AccountInput';
import { FormPage } from '#/components/from/FormPage';
import { SubmitButton } from '#/components/from/SubmitButton';
import { useResend } from '#/components/from/useResend';
import type { ScreenProps } from '#/navigation/routeParams';
import { completeSignIn, toHome } from './completeSignIn';

export const VerificationPhone = observer(function VerificationPhone({
  route,
}: ScreenProps<'VerificationPhone'>) {
  // `wechat` is undefined when the page was opened without such data, and `goOn` then skips the
  // link.
  const { phone, time, data: wechat } = route.params;
  const [code, setCode] = useState('');
  const [password, setPassword] = useState('');
  const passwordInput = useRef<TextInput>(null);
  // The same action with which PhoneBind asks for the first code, so a code sent again serves the
  // same purpose.
  const { resend, waits, label } = useResend(phone, 'USER_LOGIN', time);

  const goOn = () => {
    // The clients follow the new user by now, so the link is his.
    if (wechat)
      mutateMiddleware({
        mutation: GQL.WechatBindWithToken,
        variables: { access_token: wechat.access_token, open_id: wechat.unionid },
        // This answer arrives on its own time, usually after the toast that completeSignIn shows.
        onCompleted: () => Toast.show({ content: '登录成功' }),
      });
    // Does not wait for the link: the sign-in stands whether or not that succeeds.
    toHome();
  };
  // Needs both fields filled. It locks the button, and `finish` tests it again because the
  // keyboard's submit key calls `finish` without passing the button.
  const complete = Boolean(code && password);
  const finish = () =>
    complete &&
    mutateMiddleware({
      mutation: GQL.SignInMutation,
      variables: { account: phone, password, code },
      showLoading: true,
      // A refused code never reaches `goOn`, so no link is attempted without a signed-in user.
      onCompleted: ({ data }) => completeSignIn(data?.signIn, '设置成功', goOn),
    });

  return (
    <FormPage
      title="验证手机号"
      lines={[`验证码已发送至${phone}`, '设置密码后，你可以使用该手机号+密码登录']}
    >
      <AccountInput
        {...codeField}
        maxLength={6}
        placeholder="请输入收到的验证码"
        value={code}
        onChangeText={setCode}
        next={passwordInput}
        autoFocus
      />
      <AccountInput
        {...newPasswordField}
        inputRef={passwordInput}
        placeholder="请输入密码"
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={finish}
      />
      <SubmitButton text="完成" disabled={!complete} onPress={finish} />
      <TouchFeedback style={styles.resend} onPress={resend} disabled={waits}>
        <Text style={{ color: waits ? Theme.grey : Theme.primaryColor, fontSize: font(13) }}>{label}</Text>
      </TouchFeedback>
    </FormPage>
  );
});

const styles = StyleSheet.create({ resend: { alignSelf: 'center', padding: pixel(14) } });
