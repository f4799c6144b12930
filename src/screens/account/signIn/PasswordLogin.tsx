/*
 * Signs a user in with an account and a password. Both live in local state, and the button as well
 * as the keyboard's submit key runs `signIn`, which sends the mutation and hands the returned user
 * to completeSignIn. That stores the user first and only then calls `goOn`: at stack index 3, two
 * pages are popped and index 1 shows, while at index 2 or lower toHome takes over.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { Text } from '#/base/Text';
import { lightColor } from '#/base/theme';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { AccountInput, passwordField, userField } from '#/components/from/AccountInput';
import { FormPage } from '#/components/from/FormPage';
import { SubmitButton } from '#/components/from/SubmitButton';
import type { ScreenProps } from '#/navigation/routeParams';
import { completeSignIn, toHome } from './completeSignIn';

export const PasswordLogin = observer(function PasswordLogin({ navigation }: ScreenProps<'PasswordLogin'>) {
  const [account, setAccount] = useState('');
  const [password, setPassword] = useState('');
  // The first field gets this ref as `next` and the second as `inputRef`, which ties the two
  // together.
  const passwordInput = useRef<TextInput>(null);

  /** To the open page that asked for the sign-in, where a reward may wait. Another user's pages have gone by now. */
  const goOn = () => (navigation.getState().index > 2 ? navigation.pop(2) : toHome());
  const signIn = () => {
    // One empty field is enough to stop here, before a request goes out.
    if (!account || !password) return Toast.show({ content: '请输入完整的账号密码' });
    mutateMiddleware({
      mutation: GQL.SignInMutation,
      variables: { account, password },
      showLoading: true,
      // An answer without a user or token makes completeSignIn show its failure text, and `goOn`
      // is not called.
      onCompleted: ({ data }) => completeSignIn(data?.signIn, '登录成功', goOn),
    });
  };
  // Takes along the account typed so far, which may still be empty.
  const forgotten = (
    <TouchFeedback hitSlop={12} onPress={() => navigation.navigate('ForgetPassword', { account })}>
      <Text style={{ color: lightColor.defaultTextColor, fontSize: font(14) }}>忘记密码?</Text>
    </TouchFeedback>
  );

  return (
    <FormPage title="登录账号" picture rightView={forgotten}>
      <AccountInput
        {...userField}
        placeholder="请输入手机号码"
        value={account}
        onChangeText={setAccount}
        next={passwordInput}
        autoFocus
      />
      <AccountInput
        {...passwordField}
        inputRef={passwordInput}
        placeholder="请输入登录密码"
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={signIn}
      />
      <SubmitButton text="登录" onPress={signIn} />
    </FormPage>
  );
});
