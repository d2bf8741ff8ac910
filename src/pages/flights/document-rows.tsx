/*
 * Provides the form rows for a document's type and issuing country, and the helpers that tidy a
 * country when it is loaded or sent. The rows name their fields instead of being given a form, so
 * they have to stand inside a form that has `certificateType` and `country`. The link between them
 * goes one way: choosing a type resets the country, while choosing a country leaves the type
 * alone.
 */
import { Choice } from '@/components/form/choice';
import { CountrySheet } from '@/components/travellers/country-sheet';
import { OptionSheet } from '@/components/travellers/option-sheet';
import { useIntl } from '@/i18n/intl';
import { useFormStore } from '@/kit/form-builder/field-form';
import type { Country } from '@/services/types/traveller';
import {
  certificateTypes,
  countryName,
  DEFAULT_ISSUING_COUNTRY,
  documentName,
} from '@/utils/constants/travellers';

/** Returns the saved country, or undefined if its record is empty. */
export const savedCountry = (country?: Country | null) => (country?.countryCode ? country : undefined);

/** The fields of an issuing country that the back end stores. */
export const toIssuer = ({ id, countryCode, countryNameCn }: Country): Country => ({
  id,
  countryCode,
  countryNameCn,
});

/** The form row `certificateType`. Choosing another type resets the country to the default. */
export function DocumentTypeRow({ documents = certificateTypes }) {
  const { formatMessage } = useIntl();
  const form = useFormStore();
  return (
    <Choice<string>
      name="certificateType"
      label={{ id: 'user.userSetting.certificatesType', defaultMessage: '证件类型' }}
      placeholder={{ id: 'flights.document.chooseType', defaultMessage: '请选择类型' }}
      required={{ id: 'flights.document.typeMissing', defaultMessage: '请选择证件类型' }}
      show={documentName}
    >
      {(row, { value, onChange }) => (
        <OptionSheet
          title={formatMessage({ id: 'flights.document.types', defaultMessage: '选择证件类型' })}
          options={documents.map(({ type, text }) => ({ type, text: text() }))}
          value={value}
          onChange={type => {
            onChange(type);
            // Keeps the country of the previous document from staying behind. Type 05 depends on
            // this: the passenger form shows no country row for it, and `toRecord` fills in the
            // country only for type 01.
            form.setFieldsValue({ country: DEFAULT_ISSUING_COUNTRY });
          }}
        >
          {row}
        </OptionSheet>
      )}
    </Choice>
  );
}

/** The form row `country`. */
export function IssuingCountryRow({ sheetTitle }: { sheetTitle?: string }) {
  // The field holds a whole `Country`, which `toIssuer` cuts down to three fields for saving.
  return (
    <Choice<Country>
      name="country"
      label={{ id: 'user.userSetting.issuingCountry', defaultMessage: '证件签发国' }}
      placeholder={{ id: 'flights.document.chooseCountry', defaultMessage: '请选择签发国家' }}
      required={{ id: 'flights.document.countryMissing', defaultMessage: '请选择证件签发国' }}
      show={countryName}
    >
      {(row, { value, onChange }) => (
        <CountrySheet title={sheetTitle} value={value} onChange={onChange}>
          {row}
        </CountrySheet>
      )}
    </Choice>
  );
}
