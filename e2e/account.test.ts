import { expect, test } from './harness';

test('a visitor signs in with his password', async ({ open }) => {
  const page = await open();
  const signIn = async (password: string) => {
    await page.getByPlaceholder('请输入登录密码').fill(password);
    await page.getByRole('button', { name: '登录', exact: true }).tap();
  };
  await page.getByText('知识答题').first().tap();
  await page.getByText('密码登录').tap();
  await page.getByPlaceholder('请输入手机号码').fill('13800000003');
  await signIn('wrong password');
  await expect(page.getByText('账号或密码错误')).toBeVisible();
  await signIn('123456');
  await expect(page.getByText('登录成功')).toBeVisible();
  // The day's sign-in is his.
  await expect(page.getByText('已签到1天')).toBeVisible();
});

test('a forgotten password is set anew with a code', async ({ open, server }) => {
  const page = await open();
  await page.getByText('知识答题').first().tap();
  await page.getByText('密码登录').tap();
  await page.getByPlaceholder('请输入手机号码').fill('13800000004');
  await page.getByText('忘记密码?').tap();
  await page.getByText('获取验证码').tap();
  await expect(page.getByText(/s后重新发送/)).toBeVisible();
  const [{ code }] = await (await fetch(`${server.url}/dev/codes`)).json();
  await page.getByPlaceholder('请输入验证码').fill(code);
  await page.getByPlaceholder('请输入新密码').fill('another-one');
  await page.getByText('保存新密码').tap();
  await expect(page.getByText('新密码设置成功')).toBeVisible();
  // Back on the page that asked for the sign-in.
  await expect(page.getByTestId('tab-Home')).toBeVisible();
});

test('one tap signs the device in, once the agreement is ticked', async ({ open }) => {
  const page = await open();
  await page.getByText('知识答题').first().tap();
  await page.getByText('一键登录', { exact: true }).tap();
  await expect(page.getByText(/请先勾选同意/)).toBeVisible();
  await page.getByRole('checkbox').tap({ position: { x: 8, y: 8 } });
  await page.getByText('一键登录', { exact: true }).tap();
  await expect(page.getByText('登录成功')).toBeVisible();
  await expect(page.getByTestId('tab-Home')).toBeVisible();
});

test('the privacy policy is read from the consent dialog, which waits for the reader', async ({ open }) => {
  const page = await open({ first: true });
  await page.getByRole('link', { name: '《隐私政策》' }).tap();
  await expect(page.frameLocator('iframe').getByRole('heading').first()).toBeVisible();
  await page.getByTestId('back').tap();
  await expect(page.getByText('用户协议与隐私政策')).toBeVisible();
});
