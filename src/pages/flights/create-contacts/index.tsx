/*
 * Creates a contact, or edits the one whose id is in the route, under a notice taken from an
 * article. An existing contact is loaded before its form is mounted, and a new one starts with an
 * empty form. save() picks the request by whether the contact has an id, then shows a toast that
 * gets the callback for leaving the page.
 */
import { useAppConfig } from '@/app/shell/contexts';
import { RecordView } from '@/app/shell/record-view';
import { text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { MobileRow } from '@/components/account-form/mobile-row';
import { FormPage } from '@/components/form/form-page';
import { useForm } from '@/components/form/use-form';
import { Notice } from '@/components/notice/notice';
import { useIntl } from '@/i18n/intl';
import { useLeave } from '@/platform/navigation';
import { addContact, detailContact, modifyContact } from '@/services/travellers';
import type { MemberContact } from '@/services/types/traveller';
import { EMAIL_REG } from '@/utils/constants/patterns';
import { showSavedToast } from '@/utils/dialogs';
import { useRecord } from '@/utils/hooks/use-record';
import { useArticleNotice } from '../use-article-notice';

/**
 * All are optional because a new form starts without values. The submit button makes sure that
 * name and mobile are filled in before save() runs, so the e-mail alone may be missing there.
 */
interface ContactValues {
  contactName?: string;
  contactMobile?: string;
  email?: string;
}

export const params = { id: text };

/** Form for a new contact, or for an existing one. */
export default function CreateContacts() {
  const { formatMessage } = useIntl();
  const { id } = useRouteParams(params);
  useLoginOnly();
  // The app's configuration names the article, so the notice can change without a change to this
  // page.
  const notice = useArticleNotice(useAppConfig().topContactArticle);
  const record = useRecord(detailContact, id ? { id } : undefined);
  // An id in the record wins over the route's, which fills in when the record has none. Either way
  // the form has an id, and saving changes the contact instead of adding a second one.
  return (
    <FormPage
      title={
        id
          ? formatMessage({ id: 'flights.contact.edit', defaultMessage: '编辑联系人' })
          : formatMessage({ id: 'flights.contact.create', defaultMessage: '新建联系人' })
      }
      top={<Notice content={notice} />}
    >
      {id ? (
        <RecordView record={record}>
          {contact => <CreateTopContacts key={contact.id} contact={{ id, ...contact }} />}
        </RecordView>
      ) : (
        <CreateTopContacts />
      )}
    </FormPage>
  );
}

function CreateTopContacts({ contact }: { contact?: MemberContact }) {
  const { formatMessage } = useIntl();
  const leave = useLeave();
  // The contact's fields go in unconverted, so their names must stay the same as those of
  // ContactValues and of the form's rows.
  const form = useForm<ContactValues>(contact);

  async function save(values: ContactValues) {
    // An empty text clears the e-mail in the back end.
    const changes = { ...values, email: values.email ?? '' };
    // The id is added last, so nothing among the form's values can replace it. A failed request
    // skips the toast and leaves the form open.
    await (contact?.id ? modifyContact({ ...changes, id: contact.id }) : addContact(changes));
    showSavedToast(
      contact
        ? formatMessage({ id: 'flights.saved.changed', defaultMessage: '编辑成功' })
        : formatMessage({ id: 'flights.contact.created', defaultMessage: '创建成功' }),
      1.5,
      leave,
    );
  }
  const placeholder = { id: 'user.userSetting.placeholderEnter', defaultMessage: '请输入' } as const;
  // The button sits inside form.Values to follow the name and mobile as they are typed. It checks
  // just that they aren't empty; the format of the mobile and of the e-mail is left to the rules
  // of their rows.
  return (
    <>
      {/* Name and mobile have no required mark, because the button stays disabled without them. */}
      <form.Card labelWidth={80} errorSeconds={1}>
        <form.Text
          keepsSpaces
          name="contactName"
          label={{ id: 'flights.contact.name', defaultMessage: '联系人' }}
          placeholder={placeholder}
          fieldProps={{ clear: false, autoComplete: 'name' }}
        />
        <MobileRow
          name="contactMobile"
          label={{ id: 'flights.contact.mobile', defaultMessage: '手机号' }}
          required={undefined}
          wrong={{ id: 'order.changeMobile.phoneNumberFormatWrong', defaultMessage: '手机号格式不正确' }}
          fieldProps={{ clear: false }}
        />
        <form.Text
          name="email"
          label={{ id: 'flights.contact.email', defaultMessage: '邮箱地址' }}
          placeholder={{ id: 'flights.contact.optional', defaultMessage: '请输入（选填）' }}
          rules={{
            pattern: EMAIL_REG,
            message: { id: 'flights.contact.emailWrong', defaultMessage: '邮箱格式不正确' },
          }}
          fieldProps={{ clear: false, keyboardType: 'email-address', autoCapitalize: 'none' }}
        />
      </form.Card>
      <form.Values>
        {({ contactName, contactMobile }) => (
          <form.Submit disabled={!contactName || !contactMobile} onSubmit={save}>
            {formatMessage({ id: 'common.action.confirm', defaultMessage: '确定' })}
          </form.Submit>
        )}
      </form.Values>
    </>
  );
}
