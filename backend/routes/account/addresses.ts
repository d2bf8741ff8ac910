import type { ListedAddress, SavedAddress } from '@/services/types/basic';
import { type Backend, pageOf } from '../../answers';
import { Refusal } from '../../refusal';
import { findWithParents, listDistricts } from '../../seed/account/districts';
import { userOf } from '../../sessions';
import { nextId } from '../../world';

/** Addresses for same-day delivery have other field names. */
const toListed = ({ receiverName, receiverPhone, poi, ...address }: SavedAddress): ListedAddress =>
  address.type === 'o2o'
    ? { ...address, personName: receiverName, personPhone: receiverPhone, poiName: poi }
    : { ...address, receiverName, receiverPhone, poi };

export function addressRoutes({ answer, answerUser, world }: Backend) {
  // The mall also requests the list for visitors, to get the delivery region. Only the address screens send a type or
  // an id.
  answer('GET /api/basic/address/list', ({ payload: { type, id }, account, c }) => {
    const { addresses } = type || id ? userOf(c, world) : (account ?? { addresses: [] });
    return addresses
      .filter(address => (!type || address.type === type) && (!id || address.id === Number(id)))
      .map(toListed);
  });

  answerUser('POST /api/basic/address/save', ({ account: { addresses }, payload }) => {
    const { id, location, ...fields } = payload;
    let address = addresses.find(each => each.id === Number(id));
    if (!address) {
      // Only the form sends a whole address. Others name one that may have been deleted on another phone.
      if (!fields.receiverName)
        throw new Refusal('404', '该地址不存在或已删除', 'This address no longer exists');
      address = { id: nextId(world) };
      addresses.push(address);
    }
    Object.assign(address, fields);
    if (location) {
      Object.assign(address, { addressLatitude: location.lat, addressLongitude: location.lon });
    }
    if (fields.isDefault) for (const each of addresses) each.isDefault = each === address;
    return address.id;
  });

  answerUser('DELETE /api/basic/address/delete/:id', ({ account, payload }) => {
    account.addresses = account.addresses.filter(({ id }) => id !== Number(payload.id));
    return true;
  });

  answer('GET /api/basic/district/page', ({ payload }) =>
    pageOf(listDistricts(payload.parentId ? Number(payload.parentId) : undefined), payload),
  );
  answer('GET /api/basic/district/find-with-parent', ({ payload: { ids, id } }) =>
    findWithParents(Number(ids ?? id)),
  );
}
