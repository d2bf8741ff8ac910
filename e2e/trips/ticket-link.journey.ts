import assert from 'node:assert/strict';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import type { Journey } from '../journey';

export const journeys: Record<string, Journey> = {
  'a visitor opens the link of a ticket, buys baggage for it and looks for flights back': async ({
    page,
    world,
    open,
  }) => {
    const ticket = world.accounts[0]?.ticketOrders
      .find(({ orderNo }) => orderNo === 'KV7004')
      ?.passengers.find(({ tickets }) => tickets[0]?.flightNo === 'QZ5802');
    const document = ticket?.passengerInfo.documentInfo?.docId;
    assert(document);
    const field = page.getByRole('textbox').last();
    const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();

    await open('/ticket-info?link=bW7Qx2');
    await field.fill('123456');
    await press('下一步');
    await press('我已了解');
    await page.getByText('证件号后六位不正确，请核对后重试').last().waitFor();
    await page.goBack();
    assert.equal(await field.inputValue(), '123456');
    await field.fill(document.slice(-6));
    await press('下一步');
    await press('我已了解');
    await page.getByText('QZ5802').waitFor();
    assert.doesNotMatch(page.url(), /link|\d{6}/);

    await press('行李');
    await page.getByText('托运行李（昆明 - 北京）').waitFor();
    await page.goBack();

    // Nothing of an earlier search may show, not even when this one finds nothing.
    await press('购买返程客票');
    await page.getByText('北京大兴 - 昆明长水').waitFor();
    await page.getByText('QZ5203').waitFor();
    const day = format(addDays(new Date(), 2), 'MM-dd');
    await page.getByRole('radio', { name: day, checked: true }).or(page.getByText(day)).first().waitFor();
  },
};
