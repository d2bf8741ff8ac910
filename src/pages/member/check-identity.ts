import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';
import { documentNumber, validateIDCard } from '@/utils/identity';

/** Whether a typed number is one of an identity card. People read that it isn't once everything else is right. */
export function checkIdentity(typed: string) {
  const isRight = validateIDCard(documentNumber(typed));
  if (!isRight) Toast.info(translate('user.certification.pleaseInputRightIDNumber', '请输入正确的身份证号'));
  return isRight;
}
