/*
 * Changes the password of the signed-in user. Three fields feed local state, save checks them and
 * hands the mutation to useSend together with find, a second request that can tell whether the new
 * password is already in force. Success shows a toast and leaves the screen.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { serverErrors } from '#/api/errors';
import { GQL } from '#/api/gql';
import { useSend } from '#/api/useSend';
import { MvText } from '#/components/base/MvText';
import { AccountInput, newPasswordField, passwordField } from '#/components/from/AccountInput';
import { FormPage } from '#/components/from/FormPage';
import { SubmitButton } from '#/components/from/SubmitButton';
import type { ScreenProps } from '#/navigation/routeParams';
import { appStore } from '#/stores';

/**
 * Lower limit for the new password and its repetition; the old one merely has to be non-empty.
 */
const shortest = 6;

export const ModifyPassword = observer(function ModifyPassword({
  navigation,
}: ScreenProps<'ModifyPassword'>) {
  const [oldPassword, setOldPassword] = useState('');
  const [newPassword, setNewPassword] = useState('');
  const [repeat, setRepeat] = useState('');
  const newInput = useRef<TextInput>(null);
  const repeatInput = useRef<TextInput>(null);
  const { send, sending } = useSend();
  // Decides whether the button is enabled. "abc12" has 5 characters and keeps it disabled,
  // "abc123" is long enough.
  const complete = Boolean(oldPassword) && newPassword.length >= shortest && repeat.length >= shortest;

  const save = () => {
    // The keyboard's submit key on the last field calls save directly and bypasses the disabled
    // button, so the check is needed here too.
    if (!complete) return;
    // Testing one of the two entries is enough, as the next line demands that they be equal.
    if (newPassword.includes(' ')) return Toast.show({ content: '请勿输入空格' });
    if (newPassword !== repeat) return Toast.show({ content: '两次输入的密码不一致' });
    const mutation = GQL.UpdateUserPasswordMutation;
    send({
      mutation,
      variables: { old_password: oldPassword, new_password: newPassword },
      // Only a password that is in force can be changed into itself.
      async find() {
        // The new password is sent as both old and new, so the request succeeds without altering
        // anything if the change has already gone through.
        const variables = { old_password: newPassword, new_password: newPassword };
        const { data, error } = await appStore.mutationClient.mutate({
          mutation,
          variables,
          errorPolicy: 'all',
        });
        // With errorPolicy 'all' a refusal by the server comes back beside the data. That is an
        // answer and is returned; an error without server errors in it, such as a lost connection,
        // answers nothing and is thrown.
        if (error && !serverErrors(error).length) throw error;
        return data;
      },
      showLoading: true,
      onCompleted: () => {
        Toast.show({ content: '新密码设置成功' });
        navigation.goBack();
      },
    });
  };

  return (
    <FormPage title="修改密码">
      <MvText style={[styles.heading, { color: Theme.defaultTextColor }]}>提交新密码</MvText>
      <AccountInput
        {...passwordField}
        maxLength={32}
        placeholder="请输入原始密码"
        value={oldPassword}
        onChangeText={setOldPassword}
        next={newInput}
      />
      <AccountInput
        {...newPasswordField}
        maxLength={16}
        inputRef={newInput}
        placeholder="请输入新密码,不少于6位"
        value={newPassword}
        onChangeText={setNewPassword}
        next={repeatInput}
      />
      <AccountInput
        {...newPasswordField}
        maxLength={16}
        inputRef={repeatInput}
        placeholder="请再次输入新密码,不少于6位"
        value={repeat}
        onChangeText={setRepeat}
        onSubmitEditing={save}
      />
      <SubmitButton text="完成" disabled={!complete || sending} onPress={save} />
    </FormPage>
  );
});

const styles = StyleSheet.create({
  heading: { marginBottom: pixel(10), fontSize: font(24), fontWeight: 'bold' },
});
