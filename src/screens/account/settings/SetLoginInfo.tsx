/*
 * Binds a phone number and password to the account. When the route brings a phone number it fills
 * the first field and locks it; otherwise the user types one. After success the new account name
 * and cleared automatic-account flags are written to userStore, so observers need not wait for the
 * refetched queries.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { GQL } from '#/api/gql';
import { useSend } from '#/api/useSend';
import { AccountInput, newPasswordField, phoneField } from '#/components/from/AccountInput';
import { FormPage } from '#/components/from/FormPage';
import { SubmitButton } from '#/components/from/SubmitButton';
import type { ScreenProps } from '#/navigation/routeParams';
import { appStore, userStore } from '#/stores';

/** Gives an account that was made by itself what its owner needs to sign in elsewhere. */
export const SetLoginInfo = observer(function SetLoginInfo({
  route,
  navigation,
}: ScreenProps<'SetLoginInfo'>) {
  const { phone } = route.params ?? {};
  // The route's phone is merely the starting value; from then on this state is what gets sent.
  const [account, setAccount] = useState(phone ?? '');
  const [password, setPassword] = useState('');
  const passwordInput = useRef<TextInput>(null);
  const { send, sending } = useSend();
  const complete = Boolean(account && password);

  // Does nothing while a field is empty, which matters for the keyboard's submit key, as that does
  // not pass through the button.
  const save = () =>
    complete &&
    send({
      mutation: GQL.UUIDBindMutation,
      variables: { account, password },
      showLoading: true,
      options: { refetchQueries: [{ query: GQL.MeAutoLoginInfoQuery }, { query: GQL.MeQuery }] },
      // Asks the server whether the login info is set already. It is when neither automatic flag
      // remains on the user; undefined stands for not set or no user. The query skips the cache,
      // which could still hold the flags from before the mutation.
      async find() {
        const { data } = await appStore.client.query({
          query: GQL.MeAutoLoginInfoQuery,
          fetchPolicy: 'no-cache',
        });
        const isSet = data?.me && !data.me.auto_uuid_user && !data.me.auto_phone_user;
        return isSet ? { uuidBind: null } : undefined;
      },
      onCompleted: ({ data }) => {
        // The result of find carries uuidBind as null, so the account falls back to what was
        // typed.
        userStore.change({
          account: data?.uuidBind?.account ?? account,
          auto_uuid_user: false,
          auto_phone_user: false,
        });
        Toast.show({ content: '设置成功' });
        navigation.goBack();
      },
    });

  return (
    <FormPage title="设置登录信息" lines={[`设置${phone ? '' : '手机及'}密码后,你可以使用该手机号+密码登录`]}>
      <AccountInput
        {...phoneField}
        placeholder="请输入手机号"
        value={account}
        onChangeText={setAccount}
        editable={!phone}
        next={passwordInput}
      />
      <AccountInput
        {...newPasswordField}
        inputRef={passwordInput}
        placeholder="请输入密码"
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={save}
      />
      <SubmitButton text="完成" disabled={!complete || sending} onPress={save} />
    </FormPage>
  );
});
