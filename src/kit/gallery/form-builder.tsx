import { useRef, useState } from 'react';
import { Text } from 'react-native';
import { Button } from '../button/button';
import { Checkbox } from '../checkbox/checkbox';
import { DatePicker } from '../date-picker/date-picker';
import type { FormFieldConfig } from '../form-builder/field-config';
import { FieldForm } from '../form-builder/field-form';
import { FormBuilder } from '../form-builder/form-builder';
import type { FormStore } from '../form-builder/form-store';
import { Picker } from '../picker/picker';
import { Section, useSay } from './parts';

export const title = 'Form builder';

export default function FormBuilderStory() {
  return (
    <>
      <Sample name="toast" />
      <Sample name="inline-text" />
      <Sample name="top" />
      <Filter />
    </>
  );
}

function Filter() {
  const say = useSay();
  return (
    <Section name="fields without rows">
      <FieldForm>
        <FieldForm.InputField
          name="lowest"
          text={say('最低价', 'Lowest price')}
          keyboardType="number-pad"
          style={{ padding: 12, borderRadius: 8, backgroundColor: '#fff' }}
        />
        <FieldForm.Field name="direct">
          <Checkbox>{say('只看直飞', 'Only direct flights')}</Checkbox>
        </FieldForm.Field>
        <FieldForm.Values>{values => <Text>{JSON.stringify(values)}</Text>}</FieldForm.Values>
      </FieldForm>
    </Section>
  );
}

function Sample({ name }: { name: 'toast' | 'inline-text' | 'top' }) {
  const say = useSay();
  const form = useRef<FormStore>(null);
  const [sent, setSent] = useState('');
  const fields: FormFieldConfig[] = [
    {
      name: 'name',
      label: say('姓名', 'Name'),
      rules: [{ required: true, message: say('请输入旅客姓名', 'Enter the name of the traveller') }],
    },
    {
      name: 'mobile',
      label: say('手机号', 'Phone'),
      rules: [{ pattern: /^1\d{10}$/, message: say('请输入正确的手机号', 'Enter a valid phone number') }],
      fieldProps: { keyboardType: 'number-pad', maxLength: 11 },
    },
    {
      name: 'document',
      label: say('证件类型', 'Document'),
      required: true,
      element: Picker,
      fieldProps: {
        data: [say('身份证', 'Identity card'), say('护照', 'Passport')],
        placeholder: say('请选择', 'Please select'),
      },
      listItemProps: { arrow: 'horizontal' },
    },
    {
      name: 'birthday',
      label: say('出生日期', 'Date of birth'),
      element: DatePicker,
      fieldProps: { mode: 'date', format: 'YYYY-MM-DD', maxDate: new Date() },
      listItemProps: { arrow: 'horizontal' },
    },
    { name: 'keep', label: say('设为常用旅客', 'Remember'), element: Checkbox, initialValue: true },
  ];
  return (
    <Section name={name}>
      <FormBuilder
        ref={form}
        borderRadius={8}
        labelAlign={name === 'top' ? 'top' : undefined}
        errorNoticeType={name === 'inline-text' ? name : 'toast'}
        listBodyStyle={{ paddingHorizontal: 12 }}
      >
        <FormBuilder.Fields fields={fields} />
      </FormBuilder>
      <Button
        type="primary"
        onPress={async () => {
          const { values } = (await form.current?.submitFields()) ?? {};
          if (values) setSent(JSON.stringify(values));
        }}
      >
        {say('提交', 'Submit')}
      </Button>
      <Button onPress={() => form.current?.resetFields()}>{say('清空', 'Reset')}</Button>
      {sent ? <Text>{sent}</Text> : null}
    </Section>
  );
}
