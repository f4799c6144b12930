/*
 * Collects a legal name and an Alipay authorisation and saves them in two steps. The authorisation
 * row fetches an auth code into local state, and the button becomes usable once both parts are
 * there. Saving first stores the name through the mutation and binds Alipay with the code when
 * that has completed. If the binding fails the code is dropped, and the user has to authorise
 * again before another attempt.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GQL } from '#/api/gql';
import { useSend } from '#/api/useSend';
import { Text } from '#/base/Text';
import { MvImage } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { AccountInput } from '#/components/from/AccountInput';
import { FormHeading } from '#/components/from/FormHeading';
import { SubmitButton } from '#/components/from/SubmitButton';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { PageContainer } from '#/components/layout/PageContainer';
import { bindAlipay, getAlipayAuthCode } from '#/services/accountBinding';

/** Where Alipay becomes an account to withdraw to: the payee's legal name, and Alipay's own word on who he is. */
export const SettingWithdrawInfo = observer(function SettingWithdrawInfo() {
  const [name, setName] = useState('');
  // The empty string means not authorised. A code disables the row and changes its label, so no
  // second authorisation can be started while one is held.
  const [authCode, setAuthCode] = useState('');
  const { send, sending } = useSend();
  // A name of nothing but spaces counts as missing. The same trim is applied to the value sent, so
  // the check and the request agree.
  const complete = Boolean(name.trim() && authCode);

  const save = () =>
    send({
      mutation: GQL.SetWalletInfoMutation,
      variables: { input: { real_name: name.trim() } },
      showLoading: true,
      // Runs after the name has been stored. A failed binding therefore leaves the name saved on
      // the server and in the field; clearing the code re-enables the authorisation row and
      // disables the button.
      onCompleted: () => bindAlipay({ authCode, onFaild: () => setAuthCode('') }),
    });

  return (
    <PageContainer>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled" bounces={false}>
        <FormHeading title="支付宝绑定" tip="提现到支付宝需要完善真实姓名" />
        <AccountInput
          placeholder="请输入支付宝真实姓名"
          maxLength={undefined}
          value={name}
          onChangeText={setName}
        />
        <TouchFeedback
          style={[styles.row, { borderBottomColor: Theme.borderColor }]}
          disabled={authCode !== ''}
          onPress={() => getAlipayAuthCode({ callback: setAuthCode })}
        >
          <MvImage source={{ uri: cdnUri('ic_alipay.png') }} size={pixel(24)} />
          <Text style={[styles.label, { color: Theme.defaultTextColor }]}>支付宝授权</Text>
          <Text style={[styles.state, { color: Theme.textColor }]}>{authCode ? '已授权' : '去授权'}</Text>
          <SvgIcon name={SvgPath.right} size={font(14)} color={Theme.textColor} />
        </TouchFeedback>
        <SubmitButton text="安全保存" disabled={!complete || sending} onPress={save} />
      </ScrollView>
    </PageContainer>
  );
});

const styles = StyleSheet.create({
  page: { padding: pixel(25), paddingTop: pixel(15) },
  row: { flexDirection: 'row', alignItems: 'center', height: pixel(54), borderBottomWidth: 1 },
  label: { flex: 1, marginLeft: pixel(10), fontSize: font(16) },
  state: { marginRight: pixel(5), fontSize: font(14) },
});
