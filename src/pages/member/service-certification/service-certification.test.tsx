import { press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

test('members apply as who they were certified as, also by the mobile number', async () => {
  const userMobile = '13912340000';
  const { sms } = await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => Object.assign(lin?.member.memberVerifyDO ?? {}, { userMobile }),
  });
  await open('ServiceCertification');
  await press('获取验证码');
  await waitFor(() => expect(sms).toMatchObject([{ mobile: userMobile }]));
  fireEvent.changeText(screen.getAllByPlaceholderText('请输入').at(-1) as never, sms[0]?.code);
  await press('认证');
  await screen.findByText(/^信息已提交/);
});
