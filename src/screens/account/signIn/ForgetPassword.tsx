/*
 * Starts the password reset: it takes a phone number, requests a verification code and moves on to
 * RetrievePassword. The number may be prefilled from the route, and both the keyboard's submit key
 * and the button lead to sendCode.
 */
import { useState } from 'react';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { AccountInput, phoneField } from '#/components/from/AccountInput';
import { FormPage } from '#/components/from/FormPage';
import { SubmitButton } from '#/components/from/SubmitButton';
import { accountRegular } from '#/helpers/account';
import type { ScreenProps } from '#/navigation/routeParams';

export function ForgetPassword({ navigation, route }: ScreenProps<'ForgetPassword'>) {
  const [account, setAccount] = useState(route.params?.account ?? '');

  const sendCode = () => {
    // Checked before the request, so a malformed number costs no code and no waiting.
    if (!accountRegular(account)) return Toast.show({ content: '请输入正确的手机号' });
    mutateMiddleware({
      mutation: GQL.SendVerificationCodeMutation,
      variables: { account, action: 'RESET_PASSWORD' },
      showLoading: true,
      // The next screen gets the number the code was sent for and the remaining seconds from the
      // reply; time is undefined if the reply lacks them.
      onCompleted: ({ data }) =>
        navigation.navigate('RetrievePassword', {
          account,
          time: data?.sendVerificationCode?.surplus_second,
        }),
    });
  };

  return (
    <FormPage title="找回密码" picture>
      <AccountInput
        {...phoneField}
        placeholder="请输入手机号码"
        value={account}
        onChangeText={setAccount}
        onSubmitEditing={sendCode}
        autoFocus
      />
      <SubmitButton text="获取验证码" onPress={sendCode} />
    </FormPage>
  );
}
