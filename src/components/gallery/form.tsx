/*
 * Shows complete forms made with useForm: the same traveller form with and without a label column,
 * and a password row without a label. Rows read and write their values through the form, which
 * each component creates for itself, so the two traveller forms don't affect each other.
 * Submitting a valid traveller form prints its values below the button.
 */
import { format } from 'date-fns/format';
import { useState } from 'react';
import { Text } from 'react-native';
import { DatePicker } from '@/kit/date-picker/date-picker';
import { Section, useSay } from '@/kit/gallery/parts';
import { Picker } from '@/kit/picker/picker';
import { Radio } from '@/kit/radio/radio';
import { chinaDate } from '@/platform/china-time';
import { FORMAT } from '@/utils/constants/formats';
import { useForm } from '../form/use-form';

export const title = 'Form of a screen';

export default function FormStory() {
  return (
    <>
      <Traveller name="values aligned to the right" />
      <Traveller name="with a column of labels" labelWidth={88} />
      <Password />
    </>
  );
}

/**
 * Decides which rows need `required`: name and document must have it, while the values with "?"
 * may leave it out.
 */
interface TravellerValues {
  name: string;
  document: 'ID' | 'PASSPORT';
  birthday?: Date;
  gender?: 'MALE' | 'FEMALE';
  remark?: string;
}

/**
 * Without labelWidth the values stand at the right end of their rows; with 88 they start in a
 * column after the labels.
 */
function Traveller({ name, labelWidth }: { name: string; labelWidth?: number }) {
  const say = useSay();
  // Gender starts with a value, so one of its radios is checked at once. The initial values are
  // read on the first render only.
  const form = useForm<TravellerValues>({ gender: 'FEMALE' });
  // JSON leaves out values that are undefined and writes the birthday as an ISO text in UTC, so
  // its day can differ from the one shown in the row.
  const [sent, setSent] = useState('');
  // `as const` keeps the values as the literals ID and PASSPORT. As plain strings they wouldn't
  // fit the type of the picker. The `show` of the row searches the same list, so a selected value
  // and its label stay in step.
  const documents = [
    { value: 'ID', label: say('身份证', 'Identity card') },
    { value: 'PASSPORT', label: say('护照', 'Passport') },
  ] as const;
  return (
    <Section name={name}>
      <form.Card labelWidth={labelWidth}>
        <form.Text
          name="name"
          label={say('姓名', 'Name')}
          placeholder={say('与证件保持一致', 'As in the document')}
          required={say('请输入姓名', 'Enter the name')}
        />
        <form.Choice
          name="document"
          label={say('证件类型', 'Document')}
          placeholder={say('请选择', 'Please select')}
          required={say('请选择证件类型', 'Select a document')}
          show={document => documents.find(({ value }) => value === document)?.label ?? ''}
        >
          {(row, { value, onChange }) => (
            <Picker<TravellerValues['document']>
              data={documents}
              value={value && [value]}
              onConfirm={([document]) => document && onChange(document)}
            >
              {row}
            </Picker>
          )}
        </form.Choice>
        <form.Choice
          name="birthday"
          label={say('出生日期', 'Date of birth')}
          placeholder={say('请选择', 'Please select')}
          show={birthday => format(birthday, FORMAT.dDate)}
        >
          {(row, { value, onChange }) => (
            <DatePicker mode="date" maxDate={chinaDate()} value={value} onConfirm={onChange}>
              {row}
            </DatePicker>
          )}
        </form.Choice>
        <form.Control name="gender" label={say('性别', 'Gender')}>
          {({ value, onChange }) => (
            <>
              <Radio checked={value === 'FEMALE'} onChange={() => onChange('FEMALE')}>
                {say('女', 'Female')}
              </Radio>
              <Radio checked={value === 'MALE'} onChange={() => onChange('MALE')}>
                {say('男', 'Male')}
              </Radio>
            </>
          )}
        </form.Control>
        <form.Text name="remark" label={say('备注', 'Remark')} />
      </form.Card>
      <form.Submit onSubmit={async values => setSent(JSON.stringify(values))}>
        {say('提交', 'Submit')}
      </form.Submit>
      <Text>{sent}</Text>
    </Section>
  );
}

/**
 * `required` without a text means true, which leaves the error message to the default of the form
 * kit.
 */
function Password() {
  const say = useSay();
  const form = useForm<{ password: string }>();
  return (
    <Section name="without labels">
      <form.Card>
        <form.Text passwdField required name="password" placeholder={say('密码', 'Password')} />
      </form.Card>
    </Section>
  );
}
