import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { normalizeDocumentNumber, validateIDCard } from '@/utils/identity';

/** Validates an identity card number, and shows a toast if it is wrong. */
export function checkIdentity(typed: string) {
  const isRight = validateIDCard(normalizeDocumentNumber(typed));
  if (!isRight) Toast.info(translate('user.certification.pleaseInputRightIDNumber', '请输入正确的身份证号'));
  return isRight;
}
