import { ask } from '@test/backend';
import { expectScreen, press, pressUntil, type, wait } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { holdBack, watch } from '@test/watch';
import { screen } from '@testing-library/react-native';

const idNumber = '11010519491231002X';

test.each([
  ['a small x', '11010519491231002x'],
  ['a space', `${idNumber} `],
])(
  'a verified member claims a compensation once, not with %s in the number nor by a link',
  async (_, other) => {
    const world = await renderApp({
      loggedIn: true,
      prepare: ({ accounts: [lin] }) =>
        Object.assign(lin?.member.memberVerifyDO ?? {}, {
          idNumber,
          userName: '林小航',
          userMobile: '13900001002',
        }),
    });
    const [lin] = world.accounts;
    const vouchers = () =>
      lin?.flightCoupons.filter(({ couponName }) => couponName === '100元机票补偿券').length;
    await open('FingerCoupon', {
      ticketInfoList: JSON.stringify({ uniqueNo: 'BC731906', compTypeCode: 'COUPON' }),
    });
    await screen.findByText('重新开始');

    await open('FingerUserCertification');
    await type('请输入验证码', '731906');
    await type('输入乘机人身份证号', other);
    await pressUntil('验证', () => screen.getByText('领取人与会员认证身份不一致，请使用对应的会员账号登录'));
    await type('输入乘机人身份证号', idNumber);
    await pressUntil('验证', () => screen.getByText('100元机票补偿券'));
    const sent = watch('receive-comp');
    const answer = holdBack('receive-comp');
    await press('领取');
    await wait(100);
    expect(screen.queryByText('领取成功')).toBeNull();
    await answer();
    await screen.findByText('领取成功');
    expect(sent).toEqual([
      {
        uniqueNo: 'BC731906',
        receiveCompType: 'COUPON',
        targetName: '林小航',
        targetPhone: '13900001002',
        targetCardNo: idNumber,
      },
    ]);
    await pressUntil('领取', () => screen.getByText('该补偿已领取'));
    // Another spelling of the code doesn't grant it again, either.
    await ask('/zjdf/zjdf-server/zjdf/wec/p/receive-comp', { uniqueNo: '731906', targetCardNo: idNumber });
    expect(vouchers()).toBe(1);
  },
);

test('a member who isn’t verified is sent to the identity check first', async () => {
  await renderApp({
    loggedIn: true,
    prepare: ({ accounts: [lin] }) => {
      if (lin) Object.assign(lin.member, { verifyStatus: 'UNVERIFIED', memberVerifyDO: undefined });
    },
  });
  await open('FingerUserCertification');
  await screen.findByText('会员认证');

  const sent = watch('receive-comp');
  await open('FingerCoupon', { ticketInfoList: { uniqueNo: 'BC731906', compTypeCode: 'COUPON' } });
  await press('领取');
  await expectScreen('CreateCertification');
  expect(sent).toEqual([]);
});
