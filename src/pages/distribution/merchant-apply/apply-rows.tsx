/*
 * Renders the input rows of the merchant application, section by section, from the field list in
 * MERCHANT_SECTIONS and the platform's settings. ApplyRows decides which fields are visible and
 * which must be filled in, then hands each one to Row, which picks the input by field name. The
 * values live in the form that the caller passes in, so nothing here keeps state. Picker rows turn
 * their result into the stored value before they call onChange, and a show function turns the
 * stored value back into text.
 */
import { AddressCommonPicker } from '@/components/address/address-common-picker';
import type { Form } from '@/components/form/use-form';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { DatePicker } from '@/kit/date-picker/date-picker';
import { Picker } from '@/kit/picker/picker';
import { chinaDate, midnightOf, storedDay } from '@/platform/china-time';
import type { BackCategory } from '@/services/types/item';
import type { ApplyConfig } from '@/services/types/merchant';
import { TAXPAYER } from '@/utils/constants/merchant';
import { configuredFields, type MerchantValues } from '../merchant-application';
import { MERCHANT_SECTIONS, type MerchantField } from '../merchant-fields';
import { formatCategories, formatRegion, formatTaxpayer } from '../merchant-texts';
import { CategoryType } from './category-type';
import { Licence } from './licence';

/**
 * The form, the categories and the upload callback pass through to each row untouched. Only config
 * is used up here, to choose the rows.
 */
interface ApplyRowsProps {
  form: Form<MerchantValues>;
  config: ApplyConfig;
  categories: BackCategory[];
  onUploading: (isUploading: boolean) => void;
}

/** Shows the fields that the platform asks for, by section. */
export function ApplyRows({ config, ...row }: ApplyRowsProps) {
  const { formatMessage } = useIntl();
  // For a configured field, has() is true and get() tells whether it's required. A field can thus
  // be configured and still be optional.
  const configured = configuredFields(config);
  return MERCHANT_SECTIONS.map(({ title, isAlwaysShown, fields }) => {
    // The hiding flag is tested first and overrides isAlwaysShown. If the settings list bizScope
    // and companyWebsite as optional, get() is false for both: bizScope has the flag and
    // disappears, while companyWebsite passes through has() and stays as an optional row.
    const shown = fields.filter(({ name, isHiddenIfOptional }) =>
      isHiddenIfOptional ? configured.get(name) : isAlwaysShown || configured.has(name),
    );
    // A section without visible fields renders nothing, so no heading stands above an empty card.
    return shown.length ? (
      <Section key={title.id} isFull title={formatMessage(title)}>
        <row.form.Card>
          {shown.map(field => (
            <Row
              key={field.name}
              {...row}
              field={field}
              isNeeded={field.isAlwaysRequired || configured.get(field.name)}
            />
          ))}
        </row.form.Card>
      </Section>
    ) : null;
  });
}

interface RowProps extends Omit<ApplyRowsProps, 'config'> {
  field: MerchantField;
  isNeeded?: boolean;
}

function Row({ form, field, isNeeded, categories, onUploading }: RowProps) {
  const { formatMessage } = useIntl();
  const { name, label, missing, rule, input } = field;
  // The error message doubles as the switch: passing undefined makes the field optional.
  const required = isNeeded ? missing : undefined;
  const pleaseSelect = { id: 'common.activityText.placeSelect', defaultMessage: '请选择' } as const;
  // Switching on the name narrows it to a literal in each case, so value and onChange can be typed
  // for that one field.
  switch (name) {
    // The picker works with arrays, so the single stored type is wrapped on the way in and
    // unpacked on the way out. An empty selection gives an undefined type, and the check before
    // onChange keeps that out of the form.
    case 'taxpayersType':
      return (
        <form.Choice
          name={name}
          label={label}
          required={required}
          placeholder={pleaseSelect}
          show={formatTaxpayer}
        >
          {(row, { value, onChange }) => (
            <Picker<string>
              data={Object.entries(TAXPAYER).map(([type, text]) => ({
                value: type,
                label: formatMessage(text),
              }))}
              value={value ? [value] : []}
              onConfirm={([type]) => type && onChange(type)}
            >
              {row}
            </Picker>
          )}
        </form.Choice>
      );
    case 'categoryList':
      return (
        <form.Choice
          name={name}
          label={label}
          required={missing}
          placeholder={pleaseSelect}
          show={formatCategories}
        >
          {(row, { value, onChange }) => (
            <CategoryType value={value} onChange={onChange} categories={categories}>
              {row}
            </CategoryType>
          )}
        </form.Choice>
      );
    case 'address':
      return (
        <form.Choice
          name={name}
          label={label}
          required={required}
          placeholder={pleaseSelect}
          show={formatRegion}
        >
          {(row, { onChange }) => (
            <AddressCommonPicker
              title={formatMessage({
                id: 'merchant.apply.info.pleaseSelectTheDistrict',
                defaultMessage: '请选择所在地区',
              })}
              handleOk={onChange}
            >
              {row}
            </AddressCommonPicker>
          )}
        </form.Choice>
      );
    // The picker returns a day, midnightOf converts it for storage, and storedDay formats the
    // stored value for the row. The two must agree on the format if either changes.
    case 'foundDate':
    case 'openDate':
    case 'closeDate':
      return (
        <form.Choice
          name={name}
          label={label}
          required={required}
          placeholder={pleaseSelect}
          show={storedDay}
        >
          {(row, { onChange }) => (
            <DatePicker mode="date" value={chinaDate()} onConfirm={day => onChange(midnightOf(day))}>
              {row}
            </DatePicker>
          )}
        </form.Choice>
      );
    case 'companyAttachment':
      return (
        <form.Control name={name} required={required}>
          {control => <Licence {...control} label={label} isNeeded={!!isNeeded} onUploading={onUploading} />}
        </form.Control>
      );
    default:
      // The remaining names are plain text, and the only ones that use rule and input. The
      // placeholder of companyFunding gives its unit, ten thousand yuan, so 12.5 stands for
      // 125,000 yuan.
      return (
        <form.Text
          name={name}
          label={label}
          required={required}
          rules={rule}
          placeholder={
            name === 'companyFunding'
              ? { id: 'merchant.apply.info.companyFundingMoney', defaultMessage: '万元' }
              : undefined
          }
          fieldProps={input}
        />
      );
  }
}
