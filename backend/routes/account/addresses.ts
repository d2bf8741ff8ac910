import { Hono } from 'hono';
import type { AddressDraft, SavedAddress } from '@/services/types/basic';
import { accountOf, askForLogin, loginOnly, ok, okPage } from '../../answers';
import { findWithParents, listDistricts } from '../../seed/account/districts';
import { nextId, type World } from '../../world';

/** Screens know some fields by two names. `detail` has one only: the address card would print both. */
const withSecondNames = (address: SavedAddress) => ({
  ...address,
  personName: address.receiverName,
  personPhone: address.receiverPhone,
  poiName: address.poi,
  districtList: address.districtList?.map(district => ({ ...district, districtName: district.name })),
});

/** The address book and the districts that its addresses lie in. */
export function addressRoutes(world: World) {
  const routes = new Hono();
  // The mall asks a visitor's book for the region to deliver to. Only the book's own screens name a type or an id.
  routes.get('/address/list', c => {
    const { type, id } = c.req.query();
    const account = accountOf(c, world);
    if (!account && (type || id)) return askForLogin(c);
    const addresses = account?.addresses ?? [];
    return ok(
      c,
      addresses
        .filter(address => (!type || address.type === type) && (!id || address.id === Number(id)))
        .map(withSecondNames),
    );
  });
  routes.post('/address/save', loginOnly(world), async c => {
    const { id, location, ...fields } = await c.req.json<AddressDraft>();
    const { addresses } = c.get('account');
    let address = addresses.find(each => each.id === Number(id));
    if (!address) {
      address = { id: nextId(world) };
      addresses.push(address);
    }
    Object.assign(address, fields);
    if (location) {
      Object.assign(address, { addressLatitude: location.lat, addressLongitude: location.lon });
    }
    if (fields.isDefault) for (const each of addresses) each.isDefault = each === address;
    return ok(c, address.id);
  });
  routes.delete('/address/delete/:id', loginOnly(world), c => {
    const account = c.get('account');
    account.addresses = account.addresses.filter(({ id }) => id !== Number(c.req.param('id')));
    return ok(c, true);
  });

  routes.get('/district/page', c => {
    const { parentId, pageNo, pageSize } = c.req.query();
    return okPage(c, listDistricts(parentId ? Number(parentId) : undefined), pageNo, pageSize);
  });
  routes.get('/district/find-with-parent', c =>
    ok(c, findWithParents(Number(c.req.query('ids') ?? c.req.query('id')))),
  );
  return routes;
}
