/*
 * Draws the three groups of the passenger form: names, document, and personal details with the
 * mobile number. Each group gets the form and the document type, and the type decides which rows
 * exist and which rules apply. Identity cards and type 05 go without country, validity,
 * nationality, gender and birthday. `NameRows` and `OtherRows` read no field values while
 * rendering, so they can be memoized. `DocumentRows` has to render after each change, because the
 * text of its error and its warning about a short validity are worked out from the current values.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import { memo, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { MobileRow } from '@/components/account-form/mobile-row';
import type { Form } from '@/components/form/use-form';
import { Icon } from '@/components/icon/icon';
import { CountrySheet } from '@/components/travellers/country-sheet';
import { DaySheet } from '@/components/travellers/day-sheet';
import { OptionSheet } from '@/components/travellers/option-sheet';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { chinaDate } from '@/platform/china-time';
import { EN_REG, EN_REG_S, ZH_EN_REG } from '@/utils/constants/patterns';
import {
  certificateTypes,
  countryName,
  type Gender,
  genders,
  INTERNATIONAL_DOCUMENTS,
} from '@/utils/constants/travellers';
import { removeSpaces } from '@/utils/remove-spaces';
import { createStyle, themes } from '@/utils/theme';
import { DocumentTypeRow, IssuingCountryRow } from '../document-rows';
import { findNumberFault } from './number-rules';
import { IDENTITY_CARD, PASSPORT, type PassengerValues } from './passenger-values';
import { DocumentRules, NameRules } from './writing-rules';

/** The only document that may have expired. */
const HOME_RETURN_PERMIT = '19';
/** Documents whose number contains birthday and gender, and which only one country issues. */
const DOCUMENTS_WITH_BIRTHDAY = [IDENTITY_CARD, '05'];
/** In days. Some countries refuse entry with less. */
const SHORT_VALIDITY = 180;

// The form renders for each typed letter, so rows that only depend on the document type are memoized.

interface RowsProps {
  /**
   * Has to stay the same object between renders, or `memo` on `NameRows` and `OtherRows` has no
   * effect.
   */
  form: Form<PassengerValues>;
  /** The document type. */
  type: string;
}

/**
 * Passports have an extra rule for each name. A change of type arrives as a new prop, so the rows
 * render again with the rules for that type.
 */
export const NameRows = memo(function NameRows({ form, type }: RowsProps) {
  const isPassport = type === PASSPORT;
  const placeholder = { id: 'user.userSetting.placeholderEnter', defaultMessage: '请输入' } as const;
  const missing = { id: 'flights.passenger.nameMissing', defaultMessage: '请填写姓名' } as const;
  const fieldProps = { autoCorrect: false } as const;
  // Read when a rule runs, not when the rows render. Typing a first name doesn't render this
  // memoized component, so a value taken during rendering would be outdated. An unset name counts
  // as empty.
  const firstName = () => form.getFieldValue('firstName') ?? '';
  return (
    <Section
      title={<FormattedMessage id="flights.passenger.nameSection" defaultMessage="旅客姓名" />}
      foot={<NameRules />}
    >
      <form.Card labelWidth={80}>
        <form.Text
          name="lastName"
          label={{ id: 'flights.passenger.lastName', defaultMessage: '姓' }}
          placeholder={placeholder}
          required={missing}
          // A missing or invalid first name is reported first.
          rules={[
            {
              // With an empty first name this passes whatever the last name holds, which leaves
              // the missing first name as the error to show. Once there is a first name, even a
              // wrong one, the last name has to match.
              validator: name => !firstName() || ZH_EN_REG.test(name),
              message: {
                id: 'flights.passenger.lastNameWrong',
                defaultMessage: '请输入正确的姓，详细请参考姓名填写规范',
              },
            },
            {
              // `EN_REG` is applied only if the document is a passport and the first name already
              // matches `ZH_EN_REG`. Until then this rule passes, so a wrong first name isn't
              // hidden behind a message about the last name.
              validator: name => !isPassport || !ZH_EN_REG.test(firstName()) || EN_REG.test(name),
              message: { id: 'flights.passenger.lastNameNotLatin', defaultMessage: '请输入正确的英文姓' },
            },
          ]}
          fieldProps={fieldProps}
        />
        <form.Text
          name="firstName"
          label={{ id: 'flights.passenger.firstName', defaultMessage: '名' }}
          placeholder={placeholder}
          required={missing}
          rules={[
            {
              pattern: ZH_EN_REG,
              message: {
                id: 'flights.passenger.firstNameWrong',
                defaultMessage: '请输入正确的名，详细请参考姓名填写规范',
              },
            },
            {
              validator: name => !isPassport || EN_REG_S.test(name),
              message: { id: 'flights.passenger.firstNameNotLatin', defaultMessage: '请输入正确的英文名' },
            },
          ]}
          fieldProps={fieldProps}
        />
      </form.Card>
    </Section>
  );
});

/**
 * The calendar for the validity starts today, but for type 19 it starts at the beginning of 2020,
 * so that an expired document can still be entered.
 */
export function DocumentRows({ form, type, isInter }: RowsProps & { isInter: boolean }) {
  const { formatMessage } = useIntl();
  // Without `isInter` the whole table is offered. Only the options are filtered: a saved type that
  // isn't among the international ones stays in the field until the user chooses another.
  const offered = certificateTypes.filter(
    document => !isInter || INTERNATIONAL_DOCUMENTS.includes(document.type),
  );
  // Spaces don't count, so a number can be typed in groups: "1234 5678" is checked as 8
  // characters, not 9. `toRecord` removes them with the same function before the number is sent.
  const wrongNumber = (number: string) => findNumberFault(type, removeSpaces(number));
  // The rule below takes a finished message instead of a function, so the fault of the current
  // number is looked up on each render. If this component were memoized like the others, the
  // message could describe an earlier number.
  const fault = wrongNumber(form.getFieldValue('certificateNo') ?? '');
  return (
    <Section
      title={<FormattedMessage id="flights.passenger.documentSection" defaultMessage="证件信息" />}
      foot={<ValidityWarning form={form} type={type} />}
    >
      <form.Card labelWidth={80}>
        <DocumentTypeRow documents={offered} />
        {DOCUMENTS_WITH_BIRTHDAY.includes(type) ? null : (
          <IssuingCountryRow
            sheetTitle={formatMessage({ id: 'flights.document.countries', defaultMessage: '选择签发国' })}
          />
        )}
        <form.Text
          name="certificateNo"
          label={{ id: 'flights.document.number', defaultMessage: '证件号码' }}
          placeholder={{ id: 'flights.document.asPrinted', defaultMessage: '请与证件保持一致' }}
          required={{ id: 'flights.document.numberMissing', defaultMessage: '请输入证件号码' }}
          rules={{
            // Has to use the same check as `fault`. A number that failed here without having a
            // `fault` would show an empty message.
            validator: number => !wrongNumber(number),
            message: fault ? formatMessage(fault.words, fault.values) : '',
          }}
          fieldProps={{
            clear: false,
            autoCapitalize: 'characters',
            autoCorrect: false,
            extra: <DocumentRules />,
          }}
        />
        {DOCUMENTS_WITH_BIRTHDAY.includes(type) ? null : (
          <form.Choice
            name="certificateValidDate"
            label={{ id: 'user.userSetting.certificateValidity', defaultMessage: '证件有效期' }}
            placeholder={{ id: 'flights.document.asPrinted', defaultMessage: '请与证件保持一致' }}
            required={{ id: 'flights.document.chooseValidity', defaultMessage: '请选择证件有效期' }}
            show={day => day}
          >
            {(row, { value, onChange }) => (
              <DaySheet
                value={value}
                minDate={type === HOME_RETURN_PERMIT ? new Date(2020, 0, 1) : chinaDate()}
                onChange={onChange}
              >
                {row}
              </DaySheet>
            )}
          </form.Choice>
        )}
      </form.Card>
    </Section>
  );
}

function ValidityWarning({ form, type }: RowsProps) {
  const day = form.getFieldValue('certificateValidDate');
  // Counts calendar days, whatever the time of day. A document valid for 180 more days still gets
  // the warning and one with 181 doesn't. An expired one gives a negative number and gets it too.
  // Without a date there is no warning.
  const isShort = !!day && differenceInCalendarDays(parseISO(day), chinaDate()) <= SHORT_VALIDITY;
  // The type is checked as well, because a saved identity card may bring a date into the form
  // although it has no row for it.
  if (!isShort || DOCUMENTS_WITH_BIRTHDAY.includes(type)) return null;
  return (
    <View style={styles.warning}>
      <Icon type="information" size={14} color={themes.$statusBasic} />
      <FormattedMessage
        id="flights.document.shortValidity"
        defaultMessage="该证件有效期已不足6个月，请关注乘机时间"
        style={styles.warningText}
      />
    </View>
  );
}

/**
 * The sheets get their value from the function passed to `form.Choice`, not from a read in this
 * component, so memoizing it doesn't keep a new choice from its row. Identity cards and type 05
 * leave only the mobile number.
 */
export const OtherRows = memo(function OtherRows({ form, type }: RowsProps) {
  const { formatMessage } = useIntl();
  return (
    <Section title={<FormattedMessage id="flights.passenger.otherSection" defaultMessage="其他信息" />}>
      <form.Card labelWidth={80}>
        {DOCUMENTS_WITH_BIRTHDAY.includes(type) ? null : (
          <>
            <form.Choice
              name="nationality"
              label={{ id: 'flights.passenger.nationality', defaultMessage: '国籍' }}
              placeholder={{ id: 'flights.passenger.chooseNationality', defaultMessage: '请选择国籍' }}
              required={{ id: 'flights.passenger.chooseNationality', defaultMessage: '请选择国籍' }}
              show={countryName}
            >
              {(row, { value, onChange }) => (
                <CountrySheet
                  title={formatMessage({
                    id: 'flights.passenger.nationalities',
                    defaultMessage: '选择国籍',
                  })}
                  value={value}
                  onChange={onChange}
                >
                  {row}
                </CountrySheet>
              )}
            </form.Choice>
            <form.Choice
              name="gender"
              label={{ id: 'flights.passenger.gender', defaultMessage: '性别' }}
              placeholder={{ id: 'flights.passenger.chooseGender', defaultMessage: '请选择性别' }}
              required={{ id: 'flights.passenger.chooseGender', defaultMessage: '请选择性别' }}
              show={gender => genders[gender]?.() ?? ''}
            >
              {(row, { value, onChange }) => (
                <OptionSheet
                  title={formatMessage({ id: 'flights.passenger.genders', defaultMessage: '选择性别' })}
                  options={(Object.keys(genders) as Gender[]).map(gender => ({
                    type: gender,
                    text: genders[gender](),
                  }))}
                  value={value}
                  onChange={onChange}
                >
                  {row}
                </OptionSheet>
              )}
            </form.Choice>
            <form.Choice
              name="birthday"
              label={{ id: 'flights.passenger.birthday', defaultMessage: '出生日期' }}
              placeholder={{ id: 'flights.passenger.chooseBirthday', defaultMessage: '请选择生日' }}
              required={{ id: 'flights.passenger.birthdayMissing', defaultMessage: '请选择出生日期' }}
              show={day => day}
            >
              {(row, { value, onChange }) => (
                <DaySheet value={value} maxDate={chinaDate()} onChange={onChange}>
                  {row}
                </DaySheet>
              )}
            </form.Choice>
          </>
        )}
        <MobileRow
          name="mobile"
          label={{ id: 'flights.passenger.mobile', defaultMessage: '手机号码' }}
          placeholder={{ id: 'flights.contact.mobileMissing', defaultMessage: '请输入手机号' }}
          required={{ id: 'flights.passenger.mobileWrong', defaultMessage: '请输入正确的手机号' }}
          wrong={{ id: 'flights.passenger.mobileWrong', defaultMessage: '请输入正确的手机号' }}
          fieldProps={{ clear: false }}
        />
      </form.Card>
    </Section>
  );
});

interface SectionProps {
  title: ReactNode;
  foot?: ReactNode;
  children: ReactNode;
}

/**
 * Puts the title above the card and an optional hint or warning below it. A `foot` whose component
 * returns null, as `ValidityWarning` often does, takes no space.
 */
const Section = ({ title, foot, children }: SectionProps) => (
  <View style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    {children}
    {foot}
  </View>
);

const styles = createStyle({
  section: { marginBottom: 16 },
  title: { text: 'title', marginBottom: 8 },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8 },
  warningText: { text: 'small', flex: 1, color: '$noticeText' },
});
