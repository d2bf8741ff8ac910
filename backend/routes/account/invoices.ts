import type { Backend } from '../../answers';
import { nextId } from '../../world';

/** Invoice titles. */
export function invoiceRoutes({ answerUser, world }: Backend) {
  answerUser('GET /api/basic/invoice/list', ({ account }) => account.invoices);

  answerUser('POST /api/basic/invoice/save', ({ account: { invoices }, payload: draft }) => {
    const index = invoices.findIndex(({ id }) => id === draft.id);
    // The form omits emptied fields and doesn't know `isDefault`.
    const title = { isDefault: invoices[index]?.isDefault ?? false, ...draft, id: draft.id ?? nextId(world) };
    if (index < 0) invoices.push(title);
    else invoices[index] = title;
    if (title.isDefault) for (const each of invoices) each.isDefault = each === title;
    return title.id;
  });

  answerUser('DELETE /api/basic/invoice/delete/:id', ({ account, payload }) => {
    account.invoices = account.invoices.filter(({ id }) => id !== Number(payload.id));
    return true;
  });
}
