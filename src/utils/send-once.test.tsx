import type { World } from '@backend/world';
import { ordersOf } from '@test/ordered';
import { expectScreen, press, pressNth, pressUntil, type } from '@test/person';
import { buy } from '@test/purchase';
import { open, renderApp } from '@test/render-app';
import { loseRequests } from '@test/watch';
import { screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { NavigationService } from '@/platform/navigation';
import { REQUEST_TIMEOUT, requestFailure } from '@/services/request-error';
import { sendOnce } from './send-once';

const TICKET = { orderNo: 'KV7022', itemId: '702201' };

interface Form {
  fillIn: (world: World) => Promise<unknown>;
  address: string;
  submit: string;
  /** Confirms the question after the submit button. */
  confirm?: string;
  success: string | RegExp;
}

const forms: [string, Form][] = [
  [
    'a purchase',
    {
      async fillIn() {
        await open('PreOrder', { purchase: buy({ shopSkuId: 3_010_201 }) });
        await type('选填，请详细说明您的需求', '放门口');
      },
      address: 'order/create',
      submit: '提交订单',
      success: /^确定支付/,
    },
  ],
  [
    'a meal for an issued ticket',
    {
      async fillIn() {
        await open('OrderFlightDetail', { orderNo: 'KV7014', itemId: '701401' });
        await press('餐食购买');
        await pressNth('增加', 0);
      },
      address: 'ancl/book',
      submit: '确定',
      success: '确认订单',
    },
  ],
  [
    'a refund',
    {
      async fillIn({ accounts: [lin] }) {
        const order = lin?.ticketOrders.find(({ orderNo }) => orderNo === TICKET.orderNo);
        const [passenger] = order?.passengers ?? [];
        const [ticket] = passenger?.tickets ?? [];
        // The ticket from before a change of date belongs to another part of the order.
        if (ticket) {
          const former = { status: 'CHANGED', ticketStatus: 'EXCHANGED', itemId: '702200' } as const;
          passenger?.tickets.unshift({ ...ticket, ...former });
        }
        await open('RequestRefund', TICKET);
        for (const name of ['林晓航', '请选择退票原因', '自愿退票', '确定', /我已阅读/, '下一步'])
          await press(name);
        await screen.findByText(/预计退还合计/);
      },
      address: 'refund/submit',
      submit: '提交确认申请',
      confirm: '确定',
      success: '我已了解',
    },
  ],
  [
    'a change of flight',
    {
      async fillIn() {
        await open('RequestReschedule', TICKET);
        const day = new RegExp(format(addDays(new Date(), 5), '^yyyy年MM月d日'));
        for (const name of ['林晓航', '请选择改期日期', day, '提交']) await press(name);
        await pressNth(/QZ\d{4} . 机型/, 0);
        await pressNth('选择', 0);
      },
      address: 'change/submit',
      submit: '确认变更',
      success: /^确定支付/,
    },
  ],
  [
    'an exchange for a flight',
    {
      async fillIn() {
        const chosen = { randomType: 'AIR_ROUTE', pushNoticeId: 1 };
        await open('OrderRandomExchange', { orderId: 74_053, chosen });
        await press('确认兑换');
        await screen.findByText('请核对您的航班信息，一经确认不得修改!');
        await pressNth('确认兑换', -1);
        await press(/^我已阅读/);
      },
      address: 'create-ticket-order',
      submit: '去支付',
      success: /^确定支付/,
    },
  ],
  [
    'the shipment of returned goods',
    {
      async fillIn() {
        await open('ReturnDelivery', { roid: '73020' });
        for (const name of [/^物流公司/, '京东快递']) await press(name);
        await type('请输入', 'JD1234567890');
      },
      address: 'buyer/return',
      submit: '提交',
      success: '待商家验货',
    },
  ],
  [
    'a claim for points',
    {
      async fillIn({ accounts: [lin], sms }) {
        await open('PointRetro');
        await press('获取验证码');
        await waitFor(() => expect(sms).toHaveLength(1));
        await type('短信验证码', `${sms[0]?.code}`);
        await type('请输入客票号', `${lin?.trips.past[2]?.ticketNo}`);
      },
      address: 'retro/apply',
      submit: '提交补登',
      success: '积分补登成功',
    },
  ],
];

test.each(forms)('%s that never arrived can be sent again from the same page', async (_, form) => {
  const { fillIn, address, submit, confirm, success } = form;
  await fillIn(await renderApp({ loggedIn: true }));
  const arrive = loseRequests(address);
  await press(submit);
  if (confirm) await press(confirm);
  const page = NavigationService.getCurrentNav()?.name;
  await press(/^(查看订单|查看兑换详情|查看售后单|补登记录)$/);
  await screen.findByText('未提交成功，请重新提交');
  await expectScreen(`${page}`);
  arrive();
  if (confirm) await press(submit);
  await pressUntil(confirm ?? submit, () => screen.getAllByText(success));
});

test('a request that arrives only after the check isn’t sent again', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('PreOrder', { purchase: buy({ shopSkuId: 3_010_201 }) });
  const send = global.fetch;
  let arrive = async () => {};
  global.fetch = async (...request) => {
    if (!String(request[0]).includes('order/create')) return send(...request);
    arrive = async () => void (await send(...request));
    throw new TypeError('offline');
  };
  await press('提交订单');
  await press('查看订单');
  await screen.findByText('未提交成功，请重新提交');
  global.fetch = send;
  await arrive();
  await press('提交订单');
  await press('查看订单');
  await expectScreen('Orders');
  expect(ordersOf(world)).toHaveLength(1);
});

test('if a form is changed after its request never arrived, the new request is looked for, too', async () => {
  await renderApp();
  const show = jest.fn();
  async function loseResponse(hasArrived: boolean) {
    const send = () => Promise.reject(requestFailure('超时', REQUEST_TIMEOUT));
    const resultScreen = { text: '查看订单', show, hasArrived: async () => hasArrived };
    await expect(sendOnce(send, resultScreen)).rejects.toThrow('超时');
    await press('查看订单');
  }
  await loseResponse(false);
  await screen.findByText('未提交成功，请重新提交');
  await loseResponse(true);
  await waitFor(() => expect(show).toHaveBeenCalled());
});
