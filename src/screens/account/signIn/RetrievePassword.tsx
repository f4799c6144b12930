/*
 * Sets a new password by means of a code sent to the account, and signs in with the same answer.
 * The account and the remaining `time` come from the route. useResend supplies the link inside the
 * code field: its action, its label and whether it is locked. `save` sends account, password and
 * code in one mutation, and completeSignIn stores the user before the pages are popped.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { Text } from '#/base/Text';
import { faintInDark, inLight } from '#/base/theme';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { AccountInput, codeField, newPasswordField } from '#/components/from/AccountInput';
import { FormPage } from '#/components/from/FormPage';
import { SubmitButton } from '#/components/from/SubmitButton';
import { useResend } from '#/components/from/useResend';
import type { ScreenProps } from '#/navigation/routeParams';
import { completeSignIn } from './completeSignIn';

export const RetrievePassword = observer(function RetrievePassword({
  navigation,
  route,
}: ScreenProps<'RetrievePassword'>) {
  const { account, time } = route.params;
  const [code, setCode] = useState('');
  const [password, setPassword] = useState('');
  const passwordInput = useRef<TextInput>(null);
  // The action says what the code is for: 'RESET_PASSWORD' here, 'USER_LOGIN' where a phone number
  // is verified. `waits` both disables the link and greys it.
  const { resend, waits, label } = useResend(account, 'RESET_PASSWORD', time);

  // An answer without a user or token leaves this page open with what was typed, because
  // completeSignIn then skips the pop. `pop(4)` removes this page and the three beneath it, so the
  // number depends on how many steps lead here and has to change if one is added or dropped.
  const save = () =>
    mutateMiddleware({
      mutation: GQL.ResetPasswordMutation,
      variables: { account, password, code },
      showLoading: true,
      // Back to the page that asked for the sign-in.
      onCompleted: ({ data }) =>
        completeSignIn(data?.resetPassword, '新密码设置成功', () => navigation.pop(4)),
    });

  return (
    <FormPage title="重置密码" picture>
      <AccountInput
        {...codeField}
        placeholder="请输入验证码"
        value={code}
        onChangeText={setCode}
        next={passwordInput}
        autoFocus
      >
        <TouchFeedback style={{ opacity: 1 }} onPress={resend} disabled={waits}>
          <Text
            style={{
              color: waits ? inLight('#DDDDDD', faintInDark) : Theme.defaultTextColor,
              fontSize: font(13),
            }}
          >
            {label}
          </Text>
        </TouchFeedback>
      </AccountInput>
      <AccountInput
        {...newPasswordField}
        inputRef={passwordInput}
        placeholder="请输入新密码"
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={save}
      />
      <SubmitButton text="保存新密码" onPress={save} />
    </FormPage>
  );
});
