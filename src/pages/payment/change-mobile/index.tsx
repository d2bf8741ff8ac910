/*
 * Shows a form with one mobile number and gives the entered number back through the `choice` route
 * parameter. The form checks the number against its rules; this screen sends no request of its
 * own, so whoever passed `choice` decides what happens with it.
 */
import { choiceOf, useAnswer } from '@/app/shell/choice';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { MOBILE_NUMBER_REG } from '@/utils/constants/patterns';
import { removeSpaces } from '@/utils/remove-spaces';

/**
 * `presaleMobile` may be missing, and the field then has no initial number. `choice` is needed:
 * without it nobody would receive the number, and `StartOver` takes the place of the form.
 */
export const params = { presaleMobile: text, choice: needed(choiceOf<string>()) };

/** Changes the mobile number that is notified when the balance of a pre-sale can be paid. */
export default function ChangeMobile() {
  const { formatMessage } = useIntl();
  const { presaleMobile, choice } = useRouteParams(params);
  const choose = useAnswer(choice);
  // Spaces would count towards the field's `maxLength` of 11: a number grouped as 3, 4 and 4
  // digits has 13 characters, and 11 without the spaces.
  const form = useForm<{ mobile: string }>({ mobile: presaleMobile && removeSpaces(presaleMobile) });
  return (
    <FormPage title={formatMessage({ id: 'order.preorder.modifyPhoneNumber', defaultMessage: '修改手机号' })}>
      {choice ? (
        <>
          <form.Card errorSeconds={1}>
            <form.Text
              name="mobile"
              placeholder={{ id: 'order.preorder.pleaseEnterPhoneNumber', defaultMessage: '请输入手机号' }}
              required={{ id: 'order.preorder.pleaseEnterPhoneNumber', defaultMessage: '请输入手机号' }}
              rules={{
                pattern: MOBILE_NUMBER_REG,
                message: {
                  id: 'order.changeMobile.phoneNumberFormatWrong',
                  defaultMessage: '手机号格式不正确',
                },
              }}
              fieldProps={{ keyboardType: 'phone-pad', maxLength: 11 }}
            />
          </form.Card>
          <form.Submit onSubmit={async ({ mobile }) => choose(mobile)}>
            {formatMessage({ id: 'order.preorder.ok', defaultMessage: '确定' })}
          </form.Submit>
        </>
      ) : (
        <StartOver />
      )}
    </FormPage>
  );
}
