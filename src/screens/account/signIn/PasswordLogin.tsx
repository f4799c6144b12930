import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Text } from 'react-native';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import type { ScreenProps } from '#/navigation/routeParams';
import { AccountInput, passwordField, phoneField } from './AccountInput';
import { completeSignIn, toHome } from './completeSignIn';
import { SignInPage } from './SignInPage';
import { SubmitButton } from './SubmitButton';

export const PasswordLogin = observer(function PasswordLogin({ navigation }: ScreenProps<'PasswordLogin'>) {
  const [account, setAccount] = useState('');
  const [password, setPassword] = useState('');

  const signIn = () => {
    if (!account || !password) return Toast.show({ content: '请输入完整的账号密码' });
    mutateMiddleware({
      mutation: GQL.SignInMutation,
      variables: { account, password },
      showLoading: true,
      onCompleted: ({ data }) => completeSignIn(data?.signIn, '登录成功', toHome),
    });
  };
  const forgotten = (
    <TouchFeedback onPress={() => navigation.navigate('ForgetPassword', { account })}>
      <Text style={{ color: Theme.defaultTextColor, fontSize: font(14) }}>忘记密码?</Text>
    </TouchFeedback>
  );

  return (
    <SignInPage title="登录账号" picture rightView={forgotten}>
      <AccountInput
        {...phoneField}
        placeholder="请输入手机号码"
        value={account}
        onChangeText={setAccount}
        autoFocus
      />
      <AccountInput
        {...passwordField}
        placeholder="请输入登录密码"
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={signIn}
      />
      <SubmitButton text="登录" onPress={signIn} />
    </SignInPage>
  );
});
