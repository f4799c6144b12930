/*
 * Takes a phone number, asks the server whether an account has it already, and only for a free one
 * requests a code and opens VerificationPhone. Any `data` in the route params is handed on
 * unchanged, so that page can finish the link after the sign-in.
 */
import { useRef, useState } from 'react';
import { GQL } from '#/api/gql';
import { mutateMiddleware, queryMiddleware } from '#/api/middleware';
import { AccountInput, phoneField } from '#/components/from/AccountInput';
import { FormPage } from '#/components/from/FormPage';
import { SubmitButton } from '#/components/from/SubmitButton';
import { refusalText } from '#/helpers/errors';
import type { ScreenProps } from '#/navigation/routeParams';

export function PhoneBind({ navigation, route }: ScreenProps<'PhoneBind'>) {
  const [phone, setPhone] = useState('');
  // A ref rather than state: it changes at once, without waiting for a render, so a second tap
  // during the query is already turned away.
  const asking = useRef(false);

  const goOn = async () => {
    if (asking.current) return;
    if (!phone) return Toast.show({ content: '请输入手机号' });
    asking.current = true;
    // Under errorPolicy 'none' Apollo drops the data when there are GraphQL errors, so a partial
    // answer is not taken for a verdict.
    const { data, error } = await queryMiddleware({
      query: GQL.AccountHasExisted,
      variables: { account: phone },
      options: { errorPolicy: 'none' },
    });
    // Released before the checks below, since each of them may return early and the button has to
    // work again afterwards.
    asking.current = false;
    // Whoever has gone back meanwhile wants no code.
    if (!navigation.isFocused()) return;
    // Has to precede the next check, which reads a field of `data`.
    if (!data) return Toast.show({ content: refusalText(error, '操作失败，请稍后再试') });
    if (data.accountHasExisted) return Toast.show({ content: '账号已存在,请登录后绑定' });
    mutateMiddleware({
      mutation: GQL.SendVerificationCodeMutation,
      variables: { account: phone, action: 'USER_LOGIN' },
      showLoading: true,
      // `time` is undefined when the answer carries no remaining seconds.
      onCompleted: (answer) =>
        navigation.navigate('VerificationPhone', {
          phone,
          time: answer.data?.sendVerificationCode?.surplus_second,
          data: route.params?.data,
        }),
    });
  };

  return (
    <FormPage title="手机号绑定" lines={['绑定手机号，让你的账号更安全']}>
      <AccountInput
        {...phoneField}
        maxLength={undefined}
        placeholder="请输入手机号"
        value={phone}
        onChangeText={setPhone}
        onSubmitEditing={goOn}
      />
      <SubmitButton text="下一步" onPress={goOn} />
    </FormPage>
  );
}
