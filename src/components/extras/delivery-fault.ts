import { translate } from '@/i18n/intl';
import { MOBILE_NUMBER_REG } from '@/utils/constants/patterns';

/** Why nobody can be asked at this mobile where the baggage goes. */
export function findDeliveryFault(mobile?: string) {
  if (!mobile) return translate('flights.book.noDeliveryMobile', '请填写行李寄送联系人手机号');
  if (MOBILE_NUMBER_REG.test(mobile)) return undefined;
  return translate('flights.book.wrongDeliveryMobile', '请填写正确的行李寄送联系人手机号');
}
