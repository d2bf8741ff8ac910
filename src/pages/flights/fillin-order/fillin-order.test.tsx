import { SALE_RULES } from '@backend/seed/flights/notices';
import { expectScreen, press, pressUntil } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { screen } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import '../flight-detail';
import '../flight-list';
import '../flight-search';
import './';

/** Holds the answers of an address back until they are let go. */
function holdBack(address: string) {
  const ask = global.fetch;
  let letGo = () => {};
  const held = new Promise<void>(resolve => {
    letGo = resolve;
  });
  global.fetch = async (input, init) => {
    if (String(input instanceof Request ? input.url : input).includes(address)) await held;
    return ask(input, init);
  };
  return letGo;
}

/** Chooses business class on tomorrow's flight from Beijing to Shanghai. */
async function openForm() {
  await open('FlightSearch', { ticketType: 'NORMAL' });
  await press(/^去程/);
  await press(new RegExp(`^${format(addDays(new Date(), 1), 'yyyy年MM月d日')}( |$)`));
  await press('查询航班');
  await press(/QZ5105/);
  await screen.findByText('轻享经济舱');
  await press('公务舱');
  await screen.findByText('C舱');
  await press('订票');
  await expectScreen('FillinOrder');
}

test('who books before the rules of the fare have come is held to them', async () => {
  SALE_RULES.KVC = { saleUserRule: { peopleLimit: 'Y', minPeople: 2, maxPeople: 2 } };
  const world = await renderApp({ loggedIn: true });
  const orders = world.accounts[0]?.ticketOrders.length;
  const letGo = holdBack('getSaleRule');
  await openForm();
  await press('林晓航');
  await press('预订');
  letGo();
  await screen.findByText('乘机人数量必须为2人');
  await press('确定');

  await press('周屿');
  await pressUntil('预订', () => screen.getByText('机票预订购票须知'));
  expect(world.accounts[0]?.ticketOrders).toHaveLength(orders ?? 0);
});
