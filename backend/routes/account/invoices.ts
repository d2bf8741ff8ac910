import { Hono } from 'hono';
import type { InvoiceTitle } from '@/services/types/basic';
import { loginOnly, ok } from '../../answers';
import { nextId, type World } from '../../world';

export function invoiceRoutes(world: World) {
  const routes = new Hono();
  const user = loginOnly(world);
  routes.get('/list', user, c => ok(c, c.get('account').invoices));
  routes.post('/save', user, async c => {
    const draft = await c.req.json<InvoiceTitle>();
    const { invoices } = c.get('account');
    const index = invoices.findIndex(({ id }) => id === draft.id);
    // The form leaves out what was emptied, and says nothing of the default.
    const title = { isDefault: invoices[index]?.isDefault ?? false, ...draft, id: draft.id ?? nextId(world) };
    if (index < 0) invoices.push(title);
    else invoices[index] = title;
    if (title.isDefault) for (const each of invoices) each.isDefault = each === title;
    return ok(c, title.id);
  });
  routes.delete('/delete/:id', user, c => {
    const account = c.get('account');
    account.invoices = account.invoices.filter(({ id }) => id !== Number(c.req.param('id')));
    return ok(c, true);
  });
  return routes;
}
