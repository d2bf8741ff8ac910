/*
 * Draws the rows for an invoice title, while the values stay in the `form` that the parent
 * created. The invoice type is a fixed text, but the title type can be changed, and `form.Values`
 * then swaps the rows below it. A person's name is stored in `title` and a company's in `company`,
 * so the two don't overwrite each other. A company also needs a tax number, while its address,
 * phone and bank rows may stay empty. The rows carry their own limits and messages, and the parent
 * provides the submit button.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { Form } from '@/components/form/use-form';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Radio } from '@/kit/radio/radio';
import type { InvoiceTitle } from '@/services/types/basic';
import { INVOICE_TYPE } from '@/utils/constants/invoices';
import { TAX_NUMBER_REG } from '@/utils/constants/patterns';
import { createStyle } from '@/utils/theme';

/**
 * Shared by the exported component and both groups of rows. They get the form object instead of
 * single values, and connect to a value by its `name`.
 */
interface InvoiceElectronicProps {
  /**
   * Has to be the same object between renders for `CompanyRows` to profit from `memo`. With a new
   * object for each render, its six rows would render again for each letter.
   */
  form: Form<InvoiceTitle>;
}

/** Fields of an electronic invoice's title, for a person or a company. */
export const InvoiceElectronic = ({ form }: InvoiceElectronicProps) => (
  <form.Card>
    <form.Control
      required
      name="invoiceType"
      label={{ id: 'user.invoice.invoiceType', defaultMessage: '发票类型' }}
    >
      {() => (
        <FormattedMessage
          id="user.invoice.vatElectronicInvoice"
          defaultMessage="增值税电子普通发票"
          style={styles.kind}
        />
      )}
    </form.Control>
    <form.Control
      required
      name="titleType"
      label={{ id: 'user.invoice.invoiceTitleType', defaultMessage: '抬头类型' }}
    >
      {({ value, onChange }) => <RadioItem value={value} onChange={onChange} />}
    </form.Control>
    <form.Values>
      {({ titleType }) =>
        titleType === INVOICE_TYPE.company ? <CompanyRows form={form} /> : <PersonRow form={form} />
      }
    </form.Values>
  </form.Card>
);

interface RadioItemProps {
  /**
   * If it is undefined, neither radio is checked, because it equals neither type.
   */
  value?: string;
  /**
   * Gets one of the `INVOICE_TYPE` values and not the translated label, so the stored title
   * doesn't depend on the language.
   */
  onChange: (titleType: string) => void;
}

/** Selects a person or a company. */
function RadioItem({ value, onChange }: RadioItemProps) {
  const { formatMessage } = useIntl();
  // Built inside the component, because the labels need `formatMessage`. The order here is the
  // order on the screen.
  const types = [
    {
      type: INVOICE_TYPE.person,
      label: formatMessage({ id: 'user.invoice.individual', defaultMessage: '个人/非企业单位' }),
    },
    {
      type: INVOICE_TYPE.company,
      label: formatMessage({ id: 'user.invoice.company', defaultMessage: '公司' }),
    },
  ];
  // At most one radio is checked, because both compare their own type with the same `value`. A
  // press doesn't change the radio itself: `onChange` stores the type in the form, and the new
  // `value` then moves the mark and swaps the rows. For example, pressing the second radio stores
  // `INVOICE_TYPE.company`, and the tax number row appears.
  return (
    <View role="radiogroup" style={styles.types}>
      {types.map(({ type, label }) => (
        <Radio key={type} position="left" checked={value === type} onChange={() => onChange(type)}>
          {label}
        </Radio>
      ))}
    </View>
  );
}

/**
 * Drawn for each `titleType` other than company, including a missing one. The placeholder and the
 * message for an empty name are the same text. The limit is 100 characters here but 80 for a
 * company's name, so a name of 90 characters passes only as a person's.
 */
const PersonRow = ({ form }: InvoiceElectronicProps) => (
  <form.Text
    name="title"
    label={{ id: 'user.invoice.invoiceHeader', defaultMessage: '抬头名称' }}
    placeholder={{ id: 'user.invoice.pleaseInputIndividual', defaultMessage: '请填写个人抬头' }}
    required={{ id: 'user.invoice.pleaseInputIndividual', defaultMessage: '请填写个人抬头' }}
    rules={{
      max: 100,
      message: {
        id: 'user.invoice.fillIndividualTitleTip',
        defaultMessage: '请输入正确的个人抬头(不超100个字符)',
      },
    }}
  />
);

/** Memoized, because the form renders for each typed letter. */
const CompanyRows = memo(({ form }: InvoiceElectronicProps) => (
  <>
    <form.Text
      name="company"
      label={{ id: 'user.invoice.companyName', defaultMessage: '公司名称' }}
      placeholder={{ id: 'user.invoice.fillCompanyName', defaultMessage: '请输入公司名称' }}
      required={{ id: 'user.invoice.fillCompanyName', defaultMessage: '请输入公司名称' }}
      rules={{
        max: 80,
        message: {
          id: 'user.invoice.companyNameTip',
          defaultMessage: '请输入正确的公司名称(不超80个字符)',
        },
      }}
    />
    <form.Text
      name="taxpayerCode"
      label={{ id: 'user.invoice.companyIdentificationCode', defaultMessage: '公司税号' }}
      placeholder={{
        id: 'user.invoice.FillCompanyIdentificationCode',
        defaultMessage: '请输入纳税人识别号',
      }}
      required={{ id: 'user.invoice.FillTaxpayerIdentificationCode', defaultMessage: '请输入纳税人识别码' }}
      rules={{
        pattern: TAX_NUMBER_REG,
        message: {
          id: 'user.invoice.FillTaxpayerIdentificationCodeCharacters',
          defaultMessage: '请输入15或者18或者20位大写字母、数字组成的纳税人识别码',
        },
      }}
      fieldProps={{ autoCapitalize: 'characters', autoCorrect: false }}
    />
    <form.Text
      name="regAddress"
      label={{ id: 'user.invoice.registeredAddress', defaultMessage: '注册地址' }}
      placeholder={{ id: 'user.invoice.inputRegisteredAddress', defaultMessage: '请输入注册地址' }}
      rules={{
        max: 100,
        message: {
          id: 'user.invoice.fillRegisteredAddressCharacters',
          defaultMessage: '注册地址不能超过100个字符',
        },
      }}
    />
    <form.Text
      name="regPhone"
      label={{ id: 'user.invoice.registeredPhone', defaultMessage: '注册电话' }}
      placeholder={{ id: 'user.invoice.inputRegisteredPhone', defaultMessage: '请输入注册电话' }}
      rules={{
        max: 100,
        message: {
          id: 'user.login.pleaseInputTheRightNewPhoneNumber',
          defaultMessage: '请输入正确的注册电话',
        },
      }}
      fieldProps={{ keyboardType: 'phone-pad' }}
    />
    <form.Text
      name="regBankName"
      label={{ id: 'user.invoice.bankOfDeposit', defaultMessage: '开户银行' }}
      placeholder={{ id: 'user.invoice.inputBankOfDeposit', defaultMessage: '请输入开户银行' }}
      rules={{
        max: 100,
        message: { id: 'user.invoice.fillBankOfDepositTips', defaultMessage: '开户银行不能超过100个字符' },
      }}
    />
    <form.Text
      name="regBankAccount"
      label={{ id: 'user.invoice.bankAccountNumber', defaultMessage: '银行账号' }}
      placeholder={{ id: 'user.invoice.inputBankAccountNumber', defaultMessage: '请输入银行账号' }}
      rules={{
        max: 100,
        message: { id: 'user.invoice.BankAccountNumberTips', defaultMessage: '请输入正确的银行账号' },
      }}
      fieldProps={{ keyboardType: 'number-pad' }}
    />
  </>
));

/**
 * The radios sit at the end of the row. `flexWrap` moves the second one to another line if both
 * labels don't fit next to each other, which depends on the language and the screen's width.
 */
const styles = createStyle({
  kind: { text: 'body' },
  types: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    marginRight: -4,
  },
});
