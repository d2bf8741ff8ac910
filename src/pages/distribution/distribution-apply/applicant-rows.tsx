/*
 * Draws the personal fields of the application form, limited to those that the programme lists.
 * The values live in the form object that the caller passes in and later submits, so this
 * component has no state of its own. Each row is tied to its value by a name that is a key of
 * Applicant, and carries its own messages and checks.
 */
import type { Form } from '@/components/form/use-form';
import { useIntl } from '@/i18n/intl';
import { Picker } from '@/kit/picker/picker';
import type { DistributionRecruitment } from '@/services/types/distribution';
import { DISTRIBUTOR_INFO } from '@/utils/constants/distribution';
import { DISTRIBUTOR_USER_NAME_REG, ID_CARD_REG } from '@/utils/constants/patterns';
import { type Gender, genders } from '@/utils/constants/travellers';
import { normalizeDocumentNumber } from '@/utils/identity';

/**
 * The keys are the names of the rows, and the apply page spreads the values into its request, so
 * renaming one changes what is sent. A value can be absent at run time if the programme doesn't
 * ask for it.
 */
export interface Applicant {
  realName: string;
  gender: Gender;
  idNumber: string;
}

interface ApplicantRowsProps {
  form: Form<Applicant>;
  /** Fields that the programme asks for. */
  fields: NonNullable<DistributionRecruitment['userInfoTypeThreshold']>;
}

/**
 * The caller leaves this component out when fields is empty, which would otherwise show a card
 * without rows.
 */
export function ApplicantRows({ form, fields }: ApplicantRowsProps) {
  const { formatMessage } = useIntl();
  // Used for the row's label and the picker's title, so that both read the same.
  const gender = { id: 'distribution.apply.gender', defaultMessage: '性别' } as const;
  // The picker works with lists, while the form holds a single gender: MALE goes in as a list of
  // one, no choice as an empty list. Confirming without a choice leaves the form as it was.
  return (
    <form.Card>
      {fields.includes(DISTRIBUTOR_INFO.name) ? (
        <form.Text
          name="realName"
          label={{ id: 'distribution.apply.name', defaultMessage: '姓名' }}
          placeholder={{ id: 'distribution.apply.pleaseInputName', defaultMessage: '请输入姓名' }}
          required={{ id: 'distribution.apply.pleaseInputName', defaultMessage: '请输入姓名' }}
          rules={{
            pattern: DISTRIBUTOR_USER_NAME_REG,
            message: { id: 'distribution.apply.pleaseInputRightName', defaultMessage: '请输入正确的姓名' },
          }}
        />
      ) : null}
      {fields.includes(DISTRIBUTOR_INFO.sex) ? (
        <form.Choice
          name="gender"
          label={gender}
          placeholder={{ id: 'distribution.user.pleaseSelectGender', defaultMessage: '请选择性别' }}
          required={{ id: 'distribution.apply.pleaseSelectGender', defaultMessage: '请选择性别' }}
          show={chosen => genders[chosen]?.() ?? ''}
        >
          {(row, { value, onChange }) => (
            <Picker<Gender>
              title={formatMessage(gender)}
              data={(['MALE', 'FEMALE'] as const).map(each => ({ value: each, label: genders[each]() }))}
              value={value ? [value] : []}
              onConfirm={([chosen]) => chosen && onChange(chosen)}
            >
              {row}
            </Picker>
          )}
        </form.Choice>
      ) : null}
      {fields.includes(DISTRIBUTOR_INFO.identity) ? (
        <form.Text
          name="idNumber"
          label={{ id: 'distribution.apply.IDNumber', defaultMessage: '身份证号' }}
          placeholder={{ id: 'distribution.apply.pleaseInputIDNumber', defaultMessage: '请输入身份证号' }}
          required={{ id: 'distribution.apply.pleaseInputIDNumber', defaultMessage: '请输入身份证号' }}
          rules={{
            // Tests the normalized number, which is also what the apply page sends. The field
            // keeps the text as typed, so the page has to normalize it again before sending.
            validator: number => ID_CARD_REG.test(normalizeDocumentNumber(number)),
            message: {
              id: 'distribution.apply.pleaseInputRightIDNumber',
              defaultMessage: '请输入正确的身份证号',
            },
          }}
          fieldProps={{ autoCapitalize: 'characters', autoCorrect: false }}
        />
      ) : null}
    </form.Card>
  );
}
