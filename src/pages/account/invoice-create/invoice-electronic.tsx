import { StyleSheet, View } from 'react-native';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Field } from '@/kit/form-builder/field';
import { FormBuilder } from '@/kit/form-builder/form-builder';
import type { FormStore } from '@/kit/form-builder/form-store';
import { Radio } from '@/kit/radio/radio';
import type { InvoiceTitle } from '@/services/types/basic';
import { INVOICE_KIND, INVOICE_TYPE } from '@/utils/constants/invoices';
import { TAX_NUMBER_REG } from '@/utils/constants/patterns';
import { createStyle, themes } from '@/utils/theme';

interface TextRow {
  name: keyof InvoiceTitle;
  label: MessageDescriptor;
  placeholder: MessageDescriptor;
  /** What people read who left the row empty. Without it they may. */
  required?: MessageDescriptor;
  /** Characters. */
  max?: number;
  pattern?: RegExp;
  /** What people read whose text breaks the rule. */
  invalid: MessageDescriptor;
  keyboardType?: 'phone-pad' | 'number-pad';
}

const PERSONAL_ROWS: TextRow[] = [
  {
    name: 'title',
    label: { id: 'user.invoice.invoiceHeader', defaultMessage: '抬头名称' },
    placeholder: { id: 'user.invoice.pleaseInputIndividual', defaultMessage: '请填写个人抬头' },
    required: { id: 'user.invoice.pleaseInputIndividual', defaultMessage: '请填写个人抬头' },
    max: 100,
    invalid: {
      id: 'user.invoice.fillIndividualTitleTip',
      defaultMessage: '请输入正确的个人抬头(不超100个字符)',
    },
  },
];

const COMPANY_ROWS: TextRow[] = [
  {
    name: 'company',
    label: { id: 'user.invoice.companyName', defaultMessage: '公司名称' },
    placeholder: { id: 'user.invoice.fillCompanyName', defaultMessage: '请输入公司名称' },
    required: { id: 'user.invoice.fillCompanyName', defaultMessage: '请输入公司名称' },
    max: 80,
    invalid: { id: 'user.invoice.companyNameTip', defaultMessage: '请输入正确的公司名称(不超80个字符)' },
  },
  {
    name: 'taxpayerCode',
    label: { id: 'user.invoice.companyIdentificationCode', defaultMessage: '公司税号' },
    placeholder: {
      id: 'user.invoice.FillCompanyIdentificationCode',
      defaultMessage: '请输入纳税人识别号',
    },
    required: { id: 'user.invoice.FillTaxpayerIdentificationCode', defaultMessage: '请输入纳税人识别码' },
    pattern: TAX_NUMBER_REG,
    invalid: {
      id: 'user.invoice.FillTaxpayerIdentificationCodeCharacters',
      defaultMessage: '请输入15或者18或者20位大写字母、数字组成的纳税人识别码',
    },
  },
  {
    name: 'regAddress',
    label: { id: 'user.invoice.registeredAddress', defaultMessage: '注册地址' },
    placeholder: { id: 'user.invoice.inputRegisteredAddress', defaultMessage: '请输入注册地址' },
    max: 100,
    invalid: {
      id: 'user.invoice.fillRegisteredAddressCharacters',
      defaultMessage: '注册地址不能超过100个字符',
    },
  },
  {
    name: 'regPhone',
    label: { id: 'user.invoice.registeredPhone', defaultMessage: '注册电话' },
    placeholder: { id: 'user.invoice.inputRegisteredPhone', defaultMessage: '请输入注册电话' },
    max: 100,
    invalid: {
      id: 'user.login.pleaseInputTheRightNewPhoneNumber',
      defaultMessage: '请输入正确的注册电话',
    },
    keyboardType: 'phone-pad',
  },
  {
    name: 'regBankName',
    label: { id: 'user.invoice.bankOfDeposit', defaultMessage: '开户银行' },
    placeholder: { id: 'user.invoice.inputBankOfDeposit', defaultMessage: '请输入开户银行' },
    max: 100,
    invalid: { id: 'user.invoice.fillBankOfDepositTips', defaultMessage: '开户银行不能超过100个字符' },
  },
  {
    name: 'regBankAccount',
    label: { id: 'user.invoice.bankAccountNumber', defaultMessage: '银行账号' },
    placeholder: { id: 'user.invoice.inputBankAccountNumber', defaultMessage: '请输入银行账号' },
    max: 100,
    invalid: { id: 'user.invoice.BankAccountNumberTips', defaultMessage: '请输入正确的银行账号' },
    keyboardType: 'number-pad',
  },
];

interface InvoiceElectronicProps {
  form: FormStore<InvoiceTitle>;
  /** What the form starts with. */
  invoice?: InvoiceTitle;
}

/** The form of an electronic invoice's title: a person's name, or a company with its tax data. */
export function InvoiceElectronic({ form, invoice }: InvoiceElectronicProps) {
  const { formatMessage } = useIntl();
  return (
    <FormBuilder
      form={form}
      initialValues={{
        titleType: INVOICE_TYPE.person,
        ...invoice,
        invoiceType: INVOICE_KIND.electronic,
      }}
      borderRadius={themes.$radius_common}
      listBodyStyle={styles.rows}
    >
      <Field
        required
        name="invoiceType"
        label={formatMessage({ id: 'user.invoice.invoiceType', defaultMessage: '发票类型' })}
        element={InvoiceKind}
      />
      <Field
        required
        name="titleType"
        label={formatMessage({ id: 'user.invoice.invoiceTitleType', defaultMessage: '抬头类型' })}
        element={RadioItem}
        listItemStyle={styles.divided}
      />
      <FormBuilder.Values>
        {({ titleType }) =>
          (titleType === INVOICE_TYPE.company ? COMPANY_ROWS : PERSONAL_ROWS).map(row => (
            <TextField key={row.name} {...row} />
          ))
        }
      </FormBuilder.Values>
    </FormBuilder>
  );
}

const InvoiceKind = () => (
  <FormattedMessage
    id="user.invoice.vatElectronicInvoice"
    defaultMessage="增值税电子普通发票"
    style={styles.kind}
  />
);

interface RadioItemProps {
  value: string;
  onChange: (titleType: string) => void;
}

/** Whose title it is. */
function RadioItem({ value, onChange }: RadioItemProps) {
  const { formatMessage } = useIntl();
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

function TextField({ name, label, placeholder, required, max, pattern, invalid, keyboardType }: TextRow) {
  const { formatMessage } = useIntl();
  return (
    <Field
      name={name}
      label={formatMessage(label)}
      rules={[
        ...(required ? [{ required: true, message: formatMessage(required) }] : []),
        { max, pattern, message: formatMessage(invalid) },
      ]}
      fieldProps={{ placeholder: formatMessage(placeholder), keyboardType, style: styles.divided }}
    />
  );
}

const styles = createStyle({
  rows: { paddingHorizontal: 12 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '$colorBorder' },
  kind: { color: '$colorTextBase', fontSize: 14 },
  types: {
    maxWidth: '70%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    marginRight: -4,
  },
});
