/*
 * Registers the routes that list and edit an account's saved passengers, contacts and documents.
 * The handlers work on the account's live arrays: find returns the stored row itself, so changing
 * that row changes the account, and drop removes it in place. New rows take their id from the
 * shared world. Passenger changes go through refuseKnown before anything is stored, and document
 * changes also update the trips that belong to the document's number.
 */
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import type { Id } from '@/services/types/query';
import type { MemberPassenger } from '@/services/types/traveller';
import type { Backend } from '../../answers';
import { bilingual } from '../../bilingual';
import { Refusal } from '../../refusal';
import {
  ageOnTrip,
  completePassenger,
  listCountries,
  type TravellersAccount,
} from '../../seed/flights/travellers';
import { dropTrips, findTrips } from '../../seed/tickets/trips';
import { nextId } from '../../world';

/**
 * The least a row needs for find and drop, which lets both work on passengers, contacts and
 * documents alike.
 */
interface Kept {
  id?: Id;
}

/**
 * Compares ids as text, so 12 and "12" are the same entry. A missing row ends the request with a
 * refusal, so callers can use the result without a check.
 */
function find<Row extends Kept>(rows: Row[], id?: Id): Row {
  const row = rows.find(each => String(each.id) === String(id));
  if (!row) throw new Refusal('404', '该信息不存在或已删除', 'This entry no longer exists');
  return row;
}

/** Refuses a passenger whose document another saved passenger has. */
function refuseKnown(
  { passengers }: TravellersAccount,
  { id, certificateType, certificateNo }: MemberPassenger,
) {
  // A new passenger has no id yet, so it is compared with each saved one. On a change, the
  // passenger's own row is skipped. Type and number must both match, so the same number under
  // another type is accepted.
  const isKnown = passengers.some(
    other =>
      String(other.id) !== String(id) &&
      other.certificateType === certificateType &&
      other.certificateNo === certificateNo,
  );
  if (isKnown) {
    throw new Refusal(
      '400',
      '该证件号已在常用乘机人中，无需重复添加',
      'You’ve already saved this document, so you don’t need to add it again',
    );
  }
}

/** Saved passengers, contacts and documents. */
export function travellerRoutes({ answer, answerUser, world }: Backend) {
  // find throws for an unknown id before splice runs. Otherwise indexOf could give -1, and splice
  // would remove the last row.
  const drop = (account: TravellersAccount, name: keyof TravellersAccount, id: Id) => {
    const rows: Kept[] = account[name];
    rows.splice(rows.indexOf(find(rows, id)), 1);
    return true;
  };

  answerUser('POST /api/member/web/passenger/list', ({ account, payload }) => {
    // A single date is a one-way trip and counts as both departure and return. Without dates, the
    // passengers go out as they are stored.
    const [departure, back = departure] = payload.handleDate ?? [];
    if (!departure || !back) return account.passengers;
    // The fields that depend on the dates go into copies, so one trip's passenger type isn't saved
    // for the next.
    return account.passengers.map(passenger => ({ ...passenger, ...ageOnTrip(departure, back, passenger) }));
  });
  answerUser('POST /api/member/web/passenger/detail', ({ account, payload }) =>
    find(account.passengers, payload.id),
  );
  // The new id comes after the payload in the spread, so an id sent by the client is overwritten.
  answerUser('POST /api/member/web/passenger/add', ({ account, payload }) => {
    refuseKnown(account, payload);
    account.passengers.push(completePassenger({ ...payload, id: nextId(world) }));
    return true;
  });
  answerUser('POST /api/member/web/passenger/modify', ({ account, payload }) => {
    const passenger = find(account.passengers, payload.id);
    refuseKnown(account, payload);
    // These two come from the stored row and override the payload. A plain edit therefore can't
    // change who is a beneficiary; that is left to the beneficiary routes below.
    const { id, isBeneficiary } = passenger;
    account.passengers[account.passengers.indexOf(passenger)] = completePassenger({
      ...payload,
      id,
      isBeneficiary,
    });
    return true;
  });
  answerUser('POST /api/member/web/passenger/remove', ({ account, payload }) =>
    drop(account, 'passengers', payload.id),
  );

  // Days until a former beneficiary can be one again.
  const WAIT = 30;
  answerUser('POST /api/member/web/passenger/validateBeneficiary', ({ account, payload }) => {
    const { id, certificateNo, name, isBeneficiary } = find(account.passengers, payload.id);
    // Only 'N', which deleteBeneficiary sets, means a former beneficiary. A passenger who never
    // was one has no such mark and can start at once, with 0 days added instead of 30.
    const isBack = isBeneficiary === 'N';
    const beneficiaryStartTime = format(addDays(Date.now(), isBack ? WAIT : 0), 'yyyy-MM-dd HH:mm:ss');
    return {
      id,
      certificateNo,
      beneficiaryStatus: isBack ? 'WAIT' : 'EFFECTIVE',
      beneficiaryStartTime,
      setBeneficiarySuccessTime: format(Date.now(), 'yyyy-MM-dd HH:mm:ss'),
      beneficiaryResDO: isBack
        ? bilingual(
            { message: `${name}曾是您的受益人，重新添加后将于${WAIT}天后生效，是否继续？` },
            { message: `${name} was your beneficiary before, and will be again in ${WAIT} days.` },
          )
        : bilingual(
            { message: `设置后，${name}将立即享受受益人权益，是否继续？` },
            { message: `${name} will be your beneficiary from now on.` },
          ),
    };
  });
  answerUser('POST /api/member/web/passenger/addBeneficiary', ({ account, payload }) => {
    find(account.passengers, payload.id).isBeneficiary = 'Y';
    return true;
  });
  // Stores 'N' rather than clearing the field, because validateBeneficiary needs it to tell a
  // former beneficiary from a new one.
  answerUser('POST /api/member/web/passenger/deleteBeneficiary', ({ account, payload }) => {
    find(account.passengers, payload.id).isBeneficiary = 'N';
    return true;
  });

  answerUser('POST /api/member/web/contact/list', ({ account }) => account.contacts);
  answerUser('POST /api/member/web/contact/detail', ({ account, payload }) =>
    find(account.contacts, payload.id),
  );
  answerUser('POST /api/member/web/contact/add', ({ account, payload }) => {
    account.contacts.push({ ...payload, id: nextId(world) });
    return true;
  });
  // Fields that the payload leaves out keep their stored values, unlike a passenger edit, which
  // builds a new row.
  answerUser('POST /api/member/web/contact/modify', ({ account, payload }) => {
    Object.assign(find(account.contacts, payload.id), payload);
    return true;
  });
  answerUser('POST /api/member/web/contact/remove', ({ account, payload }) =>
    drop(account, 'contacts', payload.id),
  );

  answerUser('POST /api/member/web/certificate/list', ({ account }) => account.certificates);
  answerUser('POST /api/member/web/certificate/detail', ({ account, payload }) =>
    find(account.certificates, payload.id),
  );
  answerUser('POST /api/member/web/certificate/add', ({ account, payload }) => {
    account.certificates.push({ ...payload, id: nextId(world) });
    // Looks for bookings made with this document, so that they join the account's trips.
    findTrips(account, payload);
    return true;
  });
  answerUser('POST /api/member/web/certificate/modify', ({ account, payload }) => {
    const certificate = find(account.certificates, payload.id);
    if (certificate.isAuth)
      throw new Refusal('400', '已认证的证件不可修改', 'A verified document can’t be changed');
    // The old number has to be read before Object.assign overwrites it, since dropTrips needs it
    // to find the trips of the former document. The search for the new number follows.
    const { certificateNo } = certificate;
    Object.assign(certificate, payload);
    dropTrips(account, certificateNo);
    findTrips(account, certificate);
    return true;
  });
  answerUser('POST /api/member/web/certificate/remove', ({ account, payload }) => {
    // The number is read while the row still exists. The row is gone before dropTrips runs, so the
    // removed document no longer counts as one of the account's documents.
    const { certificateNo } = find(account.certificates, payload.id);
    drop(account, 'certificates', payload.id);
    dropTrips(account, certificateNo);
    return true;
  });

  answer('POST /api/ug/web/base/queryCountry', listCountries);
}
