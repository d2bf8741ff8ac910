import { differenceInDays } from 'date-fns/differenceInDays';
import { parseISO } from 'date-fns/parseISO';
import { startOfToday } from 'date-fns/startOfToday';
import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { CommonModal } from '@/app/shell/common-modal';
import { type Form, useForm } from '@/components/form/use-form';
import { Icon } from '@/components/icon/icon';
import { HtmlContentView } from '@/components/rich-text/html-content-view';
import { CountrySheet } from '@/components/travellers/country-sheet';
import { DaySheet } from '@/components/travellers/day-sheet';
import { OptionSheet } from '@/components/travellers/option-sheet';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { useLeave } from '@/platform/navigation';
import { addPassenger, modifyPassenger } from '@/services/travellers';
import type { Country, MemberPassenger } from '@/services/types/traveller';
import { EN_REG, EN_REG_S, MOBILE_NUMBER_REG, ZH_EN_REG } from '@/utils/constants/patterns';
import {
  certificateTypes,
  countryName,
  DEFAULT_ISSUING_COUNTRY,
  documentName,
  type Gender,
  genders,
  INTERNATIONAL_DOCUMENTS,
} from '@/utils/constants/travellers';
import { useSubmit } from '@/utils/hooks/use-submit';
import { imageCdn } from '@/utils/image-cdn';
import { createStyle } from '@/utils/theme';
import { findNumberFault } from './number-rules';
import { RulesLink } from './writing-rules';

interface PassengerValues {
  lastName: string;
  firstName: string;
  certificateType: string;
  certificateNo: string;
  mobile: string;
  /** The rest is on show for documents that don't tell it. */
  country?: Country;
  certificateValidDate?: string;
  nationality?: Country;
  gender?: Gender;
  birthday?: string;
}

const IDENTITY_CARD = '01';
const PASSPORT = '03';
/** Its holders may name a validity that has passed. */
const HOME_RETURN_PERMIT = '19';
/** Their numbers tell birthday and gender, and they belong to one country. */
const TELLING_DOCUMENTS = [IDENTITY_CARD, '05'];
/** Days of validity below which some countries let nobody in. */
const SHORT_VALIDITY = 180;

const toValues = (passenger: MemberPassenger): Partial<PassengerValues> => ({
  lastName: passenger.lastName,
  firstName: passenger.firstName,
  certificateType: passenger.certificateType,
  certificateNo: passenger.certificateNo,
  mobile: passenger.mobile,
  country: passenger.country ?? undefined,
  certificateValidDate: passenger.certificateValidDate,
  nationality: passenger.nationality ?? undefined,
  gender: passenger.gender as Gender,
  birthday: passenger.birthday,
});

const toCode = (country?: Country) => country && { id: country.id, countryCode: country.countryCode };

/** The record that the airline keeps: names in passports are written in capitals. */
function toRecord({ country, nationality, ...values }: PassengerValues): MemberPassenger {
  const { certificateType, lastName, firstName } = values;
  return {
    ...values,
    ...(country && { country: toCode(country) }),
    ...(nationality && { nationality: toCode(nationality) }),
    ...(certificateType === IDENTITY_CARD && { country: DEFAULT_ISSUING_COUNTRY }),
    ...(certificateType === PASSPORT && {
      lastName: lastName.toUpperCase(),
      firstName: firstName.toUpperCase(),
    }),
  };
}

interface PassengerFormProps {
  /** Whom to change. Without one a new passenger is kept. */
  passenger?: MemberPassenger;
  isInter?: boolean;
}

export function PassengerForm({ passenger, isInter = false }: PassengerFormProps) {
  const { formatMessage } = useIntl();
  const { refresh } = useCommonData();
  const leave = useLeave();
  const form = useForm<PassengerValues>(
    passenger ? toValues(passenger) : { certificateType: isInter ? PASSPORT : IDENTITY_CARD },
  );
  /** What was filled in rightly, while its owner reads the notice. */
  const [ready, setReady] = useState<PassengerValues>();

  const [save, isSaving] = useSubmit(async (values: PassengerValues) => {
    setReady(undefined);
    const record = toRecord(values);
    if (passenger?.id) {
      await refresh('needSelectedPassengersRefresh', true);
      await modifyPassenger({ ...record, id: passenger.id });
    } else {
      await addPassenger(record);
    }
    Toast.success(
      passenger
        ? formatMessage({ id: 'flights.saved.changed', defaultMessage: '编辑成功' })
        : formatMessage({ id: 'flights.passenger.created', defaultMessage: '新增成功' }),
      2,
    );
    leave();
  });

  return (
    <>
      <form.Values>
        {({ certificateType = '' }) => (
          <>
            <NameRows form={form} type={certificateType} />
            <DocumentRows form={form} type={certificateType} isInter={isInter} />
            <OtherRows form={form} type={certificateType} />
          </>
        )}
      </form.Values>
      <View style={styles.consent}>
        <Icon type="information" size={14} color="#999" style={styles.consentIcon} />
        <Text style={styles.consentText}>
          <FormattedMessage
            id="flights.passenger.consent"
            defaultMessage="点击确定表示您已阅读并同意以下内容/承运人。"
          />
          {'\n'}
          <FormattedMessage
            id="flights.passenger.privacy"
            defaultMessage="根据实名制要求，购买机票需提交乘客的身份证件信息，并需在乘机时出具对应身份证件用于验证，请确保录入信息真实有效。我们将通过加密等方式保护您录入的身份证件信息，目前仅在具体订票过程中提供给与您进行交易的商户/承运人。"
          />
        </Text>
      </View>
      <form.Submit onSubmit={async values => setReady(values as PassengerValues)}>
        {formatMessage({ id: 'common.action.confirm', defaultMessage: '确定' })}
      </form.Submit>
      <CommonModal
        visible={!!ready}
        title={formatMessage({ id: 'flights.passenger.notice', defaultMessage: '注意事项' })}
        onClose={() => setReady(undefined)}
        footerProps={{
          capsule: true,
          btnText: formatMessage({ id: 'flights.passenger.noticeRead', defaultMessage: '我已知晓' }),
          onPress: () => ready && save(ready),
        }}
      >
        <HtmlContentView
          source={{ html: `<img src="${imageCdn}/images/notice/add-passenger-notice.png" alt="">` }}
          style={styles.notice}
        />
      </CommonModal>
      <Loading toast visible={isSaving} />
    </>
  );
}

interface RowsProps {
  form: Form<PassengerValues>;
  /** The document's. */
  type: string;
}

function NameRows({ form, type }: RowsProps) {
  const isPassport = type === PASSPORT;
  const placeholder = { id: 'user.userSetting.placeholderEnter', defaultMessage: '请输入' } as const;
  const missing = { id: 'flights.passenger.nameMissing', defaultMessage: '请填写姓名' } as const;
  const fieldProps = { clear: false, autoCorrect: false } as const;
  return (
    <Section
      title={<FormattedMessage id="flights.passenger.nameSection" defaultMessage="旅客姓名" />}
      foot={<RulesLink kind="name" />}
    >
      <form.Card labelWidth={80}>
        <form.Text
          name="lastName"
          label={{ id: 'flights.passenger.lastName', defaultMessage: '姓' }}
          placeholder={placeholder}
          required={missing}
          rules={[
            {
              pattern: ZH_EN_REG,
              message: {
                id: 'flights.passenger.lastNameWrong',
                defaultMessage: '请输入正确的姓，详细请参考姓名填写规范',
              },
            },
            {
              validator: name => !isPassport || EN_REG.test(name),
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
}

function DocumentRows({ form, type, isInter }: RowsProps & { isInter: boolean }) {
  const { formatMessage } = useIntl();
  const offered = certificateTypes.filter(
    document => !isInter || INTERNATIONAL_DOCUMENTS.includes(document.type),
  );
  const wrongNumber = (number: string) => findNumberFault(type, number);
  const fault = wrongNumber(form.getFieldValue('certificateNo') ?? '');
  return (
    <Section
      title={<FormattedMessage id="flights.passenger.documentSection" defaultMessage="证件信息" />}
      foot={
        <>
          <ValidityWarning form={form} type={type} />
          <RulesLink kind="document" />
        </>
      }
    >
      <form.Card labelWidth={80}>
        <form.Choice
          name="certificateType"
          label={{ id: 'user.userSetting.certificatesType', defaultMessage: '证件类型' }}
          placeholder={{ id: 'flights.document.chooseType', defaultMessage: '请选择类型' }}
          required={{ id: 'flights.document.typeMissing', defaultMessage: '请选择证件类型' }}
          show={documentName}
        >
          {(row, { value, onChange }) => (
            <OptionSheet
              title={formatMessage({ id: 'flights.document.types', defaultMessage: '选择证件类型' })}
              options={offered.map(document => ({ type: document.type, text: document.text() }))}
              value={value}
              onChange={chosen => {
                onChange(chosen);
                form.setFieldsValue({ country: DEFAULT_ISSUING_COUNTRY });
              }}
            >
              {row}
            </OptionSheet>
          )}
        </form.Choice>
        {TELLING_DOCUMENTS.includes(type) ? null : (
          <form.Choice
            name="country"
            label={{ id: 'user.userSetting.issuingCountry', defaultMessage: '证件签发国' }}
            placeholder={{ id: 'flights.document.chooseCountry', defaultMessage: '请选择签发国家' }}
            required={{ id: 'flights.document.countryMissing', defaultMessage: '请选择证件签发国' }}
            show={countryName}
          >
            {(row, { value, onChange }) => (
              <CountrySheet
                title={formatMessage({ id: 'flights.document.countries', defaultMessage: '选择签发国' })}
                value={value}
                onChange={onChange}
              >
                {row}
              </CountrySheet>
            )}
          </form.Choice>
        )}
        <form.Text
          name="certificateNo"
          label={{ id: 'flights.document.number', defaultMessage: '证件号码' }}
          placeholder={{ id: 'flights.document.asPrinted', defaultMessage: '请与证件保持一致' }}
          required={{ id: 'flights.document.numberMissing', defaultMessage: '请输入证件号码' }}
          rules={{
            validator: number => !wrongNumber(number),
            message: fault ? formatMessage(fault.words, fault.values) : '',
          }}
          fieldProps={{ clear: false, autoCapitalize: 'characters', autoCorrect: false }}
        />
        {TELLING_DOCUMENTS.includes(type) ? null : (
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
                minDate={type === HOME_RETURN_PERMIT ? new Date(2020, 0, 1) : startOfToday()}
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
  const isShort = !!day && differenceInDays(parseISO(day), startOfToday()) <= SHORT_VALIDITY;
  if (!isShort || TELLING_DOCUMENTS.includes(type)) return null;
  return (
    <View style={styles.warning}>
      <Icon type="information" size={14} color="#FEAB00" />
      <FormattedMessage
        id="flights.document.shortValidity"
        defaultMessage="该证件有效期已不足6个月，请关注乘机时间"
        style={styles.warningText}
      />
    </View>
  );
}

function OtherRows({ form, type }: RowsProps) {
  const { formatMessage } = useIntl();
  return (
    <Section title={<FormattedMessage id="flights.passenger.otherSection" defaultMessage="其他信息" />}>
      <form.Card labelWidth={80}>
        {TELLING_DOCUMENTS.includes(type) ? null : (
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
                <DaySheet value={value} maxDate={startOfToday()} onChange={onChange}>
                  {row}
                </DaySheet>
              )}
            </form.Choice>
          </>
        )}
        <form.Text
          name="mobile"
          label={{ id: 'flights.passenger.mobile', defaultMessage: '手机号码' }}
          placeholder={{ id: 'flights.contact.mobileMissing', defaultMessage: '请输入手机号' }}
          required={{ id: 'flights.passenger.mobileWrong', defaultMessage: '请输入正确的手机号' }}
          rules={{
            pattern: MOBILE_NUMBER_REG,
            message: { id: 'flights.passenger.mobileWrong', defaultMessage: '请输入正确的手机号' },
          }}
          fieldProps={{ clear: false, keyboardType: 'phone-pad', autoComplete: 'tel', maxLength: 11 }}
        />
      </form.Card>
    </Section>
  );
}

interface SectionProps {
  title: ReactNode;
  foot?: ReactNode;
  children: ReactNode;
}

const Section = ({ title, foot, children }: SectionProps) => (
  <View style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    {children}
    {foot}
  </View>
);

const styles = createStyle({
  section: { marginBottom: 16 },
  title: { marginBottom: 8, color: '$colorText', fontSize: 14, fontWeight: '500', lineHeight: 20 },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8 },
  warningText: { flex: 1, color: '#B07A1E', fontSize: 12, lineHeight: 18 },
  notice: { marginHorizontal: 16 },
  consent: { flexDirection: 'row', gap: 6 },
  consentIcon: { marginTop: 2 },
  consentText: { flex: 1, color: '#999', fontSize: 12, lineHeight: 18 },
});
