import { translate } from '@/i18n/intl';
import { Toast } from '@/kit/toast/toast';

export const remindToAgree = () =>
  Toast.info(translate('member.recruit.agree', '您还未同意注册须知、隐私政策及Cookies政策！'));
