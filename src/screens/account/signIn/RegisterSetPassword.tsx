/*
 * Takes a password for the phone number in the route params, creates the account with it and the
 * device's id, and hands the returned user to completeSignIn. `welcome` is passed along as the
 * step that follows a successful sign-up.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { AccountInput, newPasswordField } from '#/components/from/AccountInput';
import { FormPage } from '#/components/from/FormPage';
import { SubmitButton } from '#/components/from/SubmitButton';
import type { ScreenProps } from '#/navigation/routeParams';
import { deviceIdentified } from '#/stores/deviceId';
import { userStore } from '#/stores/userStore';
import { completeSignIn, toHome } from './completeSignIn';

/**
 * Relies on completeSignIn having called userStore.signIn before it: run any earlier, the flag
 * would land on whatever `me` was until then.
 */
const welcome = () => {
  // For this run only: tomorrow the day's sign-in comes by itself as for everybody.
  runInAction(() => {
    userStore.me.isNewUser = true;
  });
  // Comes after the flag, so that whatever shows next can already read it.
  toHome();
};

export function RegisterSetPassword({ route }: ScreenProps<'RegisterSetPassword'>) {
  const [password, setPassword] = useState('');

  const signUp = async () => {
    if (!password) return Toast.show({ content: '请设置密码' });
    // The variables below read Device.UUID, so the request is held back until the device has been
    // identified.
    await deviceIdentified;
    mutateMiddleware({
      mutation: GQL.SignUpMutation,
      variables: { account: route.params.phone, password, uuid: Device.UUID },
      showLoading: true,
      onCompleted: ({ data }) => completeSignIn(data?.signUp, '注册成功', welcome),
    });
  };

  return (
    <FormPage title="设置密码" lines={['设置密码后，你可以使用该手机号+密码登录']}>
      <AccountInput
        {...newPasswordField}
        placeholder="请输入密码"
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={signUp}
        autoFocus
      />
      <SubmitButton text="完成" onPress={signUp} />
    </FormPage>
  );
}
