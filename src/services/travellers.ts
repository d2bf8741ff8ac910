// biome-ignore-all format: a table reads best with a line for each address
import { post } from './endpoint';
import type { ById, Id } from './types/query';
import type { BeneficiaryCheck, Country, MemberCertificate, MemberContact, MemberPassenger } from './types/traveller';

/** `handleDate` contains the departure dates of the booking. */
export const passengerList = post('/api/member/web/passenger/list', 'readOnly').body<{ handleDate?: string[] }, MemberPassenger[]>();
export const detailPassenger = post('/api/member/web/passenger/detail', 'readOnly').body<ById, MemberPassenger>();
/**
 * With a single type argument, `body` types only the request. The calls that change data also
 * leave out 'readOnly'.
 */
export const addPassenger = post('/api/member/web/passenger/add').body<MemberPassenger>();
/**
 * The intersection demands the fields of `ById` on top of the passenger's own.
 */
export const modifyPassenger = post('/api/member/web/passenger/modify').body<MemberPassenger & ById>();
export const removePassenger = post('/api/member/web/passenger/remove').body<ById>();
export const checkBeneficiary = post('/api/member/web/passenger/validateBeneficiary', 'readOnly').body<ById, BeneficiaryCheck>();
/**
 * Takes the answer type of `checkBeneficiary` plus the flag, so a check's result can be spread
 * into this request. The flag's type admits only 'Y'; the way back is `removeBeneficiary`.
 */
export const setBeneficiary = post('/api/member/web/passenger/addBeneficiary').body<BeneficiaryCheck & { isBeneficiary: 'Y' }>();
export const removeBeneficiary = post('/api/member/web/passenger/deleteBeneficiary').body<ById>();

/**
 * Unlike with `body`, the single type argument of `none` is the answer.
 */
export const contactList = post('/api/member/web/contact/list', 'readOnly').none<MemberContact[]>();
export const detailContact = post('/api/member/web/contact/detail', 'readOnly').body<ById, MemberContact>();
export const addContact = post('/api/member/web/contact/add').body<MemberContact>();
/**
 * Intersecting with `{ id: Id }` makes `id` mandatory even where `MemberContact` has it optional.
 */
export const modifyContact = post('/api/member/web/contact/modify').body<MemberContact & { id: Id }>();
export const removeContact = post('/api/member/web/contact/remove').body<ById>();

export const getCertificateList = post('/api/member/web/certificate/list', 'readOnly').none<MemberCertificate[]>();
export const certificateDetail = post('/api/member/web/certificate/detail', 'readOnly').body<ById, MemberCertificate>();
/**
 * `Omit` rejects an `id` in an object literal, but a variable that holds a whole certificate still
 * compiles and keeps its `id`.
 */
export const addCertificate = post('/api/member/web/certificate/add').body<Omit<MemberCertificate, 'id'>>();
/**
 * Nothing is intersected here, so `id` is only as mandatory as `MemberCertificate` declares it.
 */
export const modifyCertificate = post('/api/member/web/certificate/modify').body<MemberCertificate>();
export const removeCertificate = post('/api/member/web/certificate/remove').body<ById>();

export const getQueryCountry = post('/api/ug/web/base/queryCountry', 'readOnly').none<Country[]>();
