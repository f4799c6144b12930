/*
 * Second step of binding an Alipay account: it takes the code, the owner's real name and the
 * account, and saves them in one mutation. A reported failure is checked against the server before
 * it counts, because the save may have gone through although its answer was lost. Success and a
 * confirmed save end in the same closing step.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { useSend } from '#/api/useSend';
import { Text } from '#/base/Text';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { AccountInput, codeField } from '#/components/from/AccountInput';
import { FormHeading } from '#/components/from/FormHeading';
import { FormPage } from '#/components/from/FormPage';
import { SubmitButton } from '#/components/from/SubmitButton';
import { useResend } from '#/components/from/useResend';
import { accountRegular, plainNumber } from '#/helpers/account';
import type { ScreenProps } from '#/navigation/routeParams';
import { updateBindPlatformInfo } from '#/services/accountBinding';

/** The Alipay account that withdrawals go to, with the name of its owner. */
export const BindAlipay = observer(function BindAlipay({ navigation, route }: ScreenProps<'BindAlipay'>) {
  const { account, time } = route.params;
  const [code, setCode] = useState('');
  const [name, setName] = useState('');
  const [alipay, setAlipay] = useState('');
  const nameInput = useRef<TextInput>(null);
  const alipayInput = useRef<TextInput>(null);
  // The action matches the one used on the screen before, and the seconds handed over from there
  // set how the resend button begins.
  const { resend, waits, label } = useResend(account, 'USER_INFO_CHANGE', time);
  const { send, sending } = useSend();

  const save = () => {
    // The number is normalised before the check, and this same form is sent and later compared,
    // not the text as typed.
    const pay_account = plainNumber(alipay.trim());
    if (!accountRegular(pay_account)) return Toast.show({ content: '支付宝格式错误' });
    const real_name = name.trim();
    // One query description serves twice: it is refetched after a successful save, and asked again
    // after a failure. Within this function the name hides the account from the route.
    const account = { query: GQL.MeQuery, variables: { refetch: 1 } };
    const done = () => {
      // Two screens are popped, this one and the verification before it, so the user lands where
      // the binding began.
      navigation.pop(2);
      Toast.show({ content: '提交成功' });
      updateBindPlatformInfo({ bindInfo: { alipay: '乐观更新' } });
    };
    send({
      mutation: GQL.SetUserPaymentInfoMutation,
      variables: { pay_account, real_name, code },
      options: { refetchQueries: [account] },
      showLoading: true,
      onCompleted: done,
      async onFailure() {
        // It stands there already when only the answer was lost, of this try or of the one before.
        const { data } = await queryMiddleware(account);
        // Both account and name must match what was just sent, otherwise an older binding would
        // pass for a success. The focus check matters because the user may have left during the
        // query, and popping two screens would then close the wrong ones.
        const wallet = data?.me?.wallet;
        if (wallet?.pay_account === pay_account && wallet.real_name === real_name && navigation.isFocused())
          done();
      },
    });
  };

  // The keyboard moves from code to name to account. Saving stays disabled until all three are
  // filled, where a name or account of mere spaces counts as empty, and also while a request is
  // running.
  return (
    <FormPage title="绑定支付宝">
      <FormHeading
        title="支付宝信息"
        tip="支付宝账号以及真实姓名为提现有效证据,请输入已经通过实名认证的支付宝账号,否则提现将失败."
      />
      <AccountInput
        {...codeField}
        maxLength={6}
        placeholder="请输入收到的验证码"
        value={code}
        onChangeText={setCode}
        next={nameInput}
        autoFocus
      />
      <AccountInput
        inputRef={nameInput}
        maxLength={8}
        placeholder="请输入真实姓名"
        value={name}
        onChangeText={setName}
        next={alipayInput}
      />
      <AccountInput
        inputRef={alipayInput}
        placeholder="请输入支付宝账号"
        value={alipay}
        onChangeText={setAlipay}
      />
      <SubmitButton
        text="保存"
        disabled={!(code && name.trim() && alipay.trim()) || sending}
        onPress={save}
      />
      <TouchFeedback style={styles.resend} onPress={resend} disabled={waits}>
        <Text style={{ color: waits ? Theme.grey : Theme.primaryColor, fontSize: font(13) }}>{label}</Text>
      </TouchFeedback>
    </FormPage>
  );
});

const styles = StyleSheet.create({ resend: { alignSelf: 'center', padding: pixel(14) } });
