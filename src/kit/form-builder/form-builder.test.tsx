import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import { Text } from 'react-native';
import { Checkbox } from '../checkbox/checkbox';
import { DatePicker } from '../date-picker/date-picker';
import { Modal } from '../modal/modal';
import { Picker } from '../picker/picker';
import { Portal } from '../portal/portal';
import type { FormFieldConfig } from './field-config';
import { FieldForm } from './field-form';
import { FormBuilder } from './form-builder';
import type { FormStore } from './form-store';

const name = { name: 'name', label: '姓名', rules: [{ required: true, message: '请输入姓名' }] };
const mobile = { name: 'mobile', label: '手机号', rules: [{ pattern: /^1\d{10}$/, message: '手机号有误' }] };

const form = createRef<FormStore>();
type Props = Partial<ComponentProps<typeof FormBuilder>> & { fields: FormFieldConfig[] };
const element = ({ fields, ...props }: Props) => (
  <Portal.Host>
    <FormBuilder ref={form} {...props}>
      <FormBuilder.Fields fields={fields} />
    </FormBuilder>
  </Portal.Host>
);
const store = () => form.current as FormStore;
const submit = (names?: string[]) => act(() => store().submitFields(names));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const settle = () => act(() => jest.advanceTimersByTime(1000));

beforeEach(() => jest.useFakeTimers());
// Closes toasts, which would stay open for the next test.
afterEach(() => act(() => jest.advanceTimersByTime(5000)));

test('an invalid form shows its first error and returns no values', async () => {
  render(element({ fields: [name, mobile] }));
  type('手机号', '138');
  const { values, error } = await submit();
  expect(values).toBeUndefined();
  expect(error).toMatchObject({
    errorFields: [
      { name: ['name'], errors: ['请输入姓名'] },
      { name: ['mobile'], errors: ['手机号有误'] },
    ],
  });
  screen.getByText('请输入姓名');
  expect(screen.queryByText('手机号有误')).toBeNull();
});

test('returns the filled fields, or only the named ones', async () => {
  const fields = [name, mobile, { name: 'age' }, { name: ['stops', 0, 'city'], label: '城市' }];
  render(element({ fields, initialValues: { age: 0, mobile: '13800138000' } }));
  expect(await submit(['mobile'])).toEqual({ values: { mobile: '13800138000' } });
  type('姓名', '王小明');
  type('手机号', '');
  type('城市', '海口');
  expect(await submit()).toEqual({ values: { name: '王小明', age: 0, stops: [{ city: '海口' }] } });
});

test('errors below the rows stay until the next submission', async () => {
  const document = {
    name: 'document',
    label: '证件',
    required: true,
    element: Picker,
    fieldProps: { data: ['护照'] },
  };
  render(element({ fields: [name, document], errorNoticeType: 'inline-text' }));
  await submit();
  screen.getByText('请填写证件');
  type('姓名', '王小明');
  screen.getByText('请输入姓名');
  await submit();
  settle();
  expect(screen.queryByText('请输入姓名')).toBeNull();
  screen.getByText('请填写证件');
});

test('pickers and other controls hold values of the form', async () => {
  jest.setSystemTime(new Date(2026, 4, 3));
  render(
    element({
      fields: [
        { name: 'document', label: '证件', element: Picker, fieldProps: { data: ['身份证', '护照'] } },
        {
          name: 'birthday',
          label: '生日',
          element: DatePicker,
          fieldProps: { mode: 'date', format: 'YYYY-MM-DD' },
        },
        { name: 'keep', label: '常用', element: Checkbox, initialValue: true },
      ],
    }),
  );
  for (const label of ['证件', '生日']) {
    fireEvent.press(screen.getByText(label));
    settle();
    fireEvent.press(screen.getByText('确定'));
    settle();
  }
  fireEvent.press(screen.getByRole('checkbox'));
  screen.getByText('身份证');
  screen.getByText('2026-05-03');
  expect(await submit()).toEqual({
    values: { document: ['身份证'], birthday: new Date(2026, 4, 3), keep: false },
  });
  act(() => store().resetFields());
  expect(screen.queryByText('身份证')).toBeNull();
  expect(screen.getByRole('checkbox')).toBeChecked();
});

test('a reset restores the initial values', () => {
  render(element({ fields: [name, { ...mobile, initialValue: '138' }] }));
  type('姓名', '王小明');
  type('手机号', '139');
  act(() => store().resetFields());
  expect(screen.getByLabelText('姓名').props.value).toBe('');
  expect(screen.getByLabelText('手机号').props.value).toBe('138');
  type('姓名', '王小明');
  act(() => store().setFieldsValue({ name: undefined }));
  expect(screen.getByLabelText('姓名').props.value).toBe('');
});

test('keeps a value that is set before its field is mounted, and the values of hidden fields', async () => {
  const place = { name: 'place', initialValue: 120.1, hide: true };
  render(element({ fields: [place] }));
  act(() => store().setFieldsValue({ name: '王小明' }));
  expect(store().getFieldsValue()).toEqual({ place: 120.1 });
  screen.rerender(element({ fields: [place, name] }));
  screen.getByDisplayValue('王小明');
  expect(await submit()).toEqual({ values: { place: 120.1, name: '王小明' } });
});

test('fields in a sheet belong to the form, and errors never show a field’s technical name', async () => {
  render(
    <Portal.Host>
      <FormBuilder ref={form}>
        <FormBuilder.Field required name="idCardNo" />
        <Modal popup visible>
          <FormBuilder.Field name="seat" label="座位" />
        </Modal>
      </FormBuilder>
    </Portal.Host>,
  );
  type('座位', '12A');
  expect(store().getFieldsValue()).toEqual({ idCardNo: undefined, seat: '12A' });
  await submit();
  screen.getByText('请填写此项');
});

test('reports changes, and whether the form is valid', () => {
  const [onFieldsChange, passesVerifyFun] = [jest.fn(), jest.fn()];
  render(element({ fields: [name, mobile], onFieldsChange, passesVerifyFun }));
  type('姓名', '王');
  type('手机号', '1');
  expect(onFieldsChange.mock.calls[0]).toEqual([[{ name: ['name'], value: '王' }]]);
  expect(passesVerifyFun.mock.calls).toEqual([[true], [false]]);
});

test('a form without rows, with content that depends on its values', () => {
  function Filter() {
    const [filter] = FieldForm.useForm();
    return (
      <FieldForm form={filter}>
        <FieldForm.InputField name="lowest" text="最低价" />
        <FieldForm.Field name={['attributes', 'new']}>
          <Checkbox>新品</Checkbox>
        </FieldForm.Field>
        <FieldForm.Values>{values => <Text>{JSON.stringify(values)}</Text>}</FieldForm.Values>
        <Text onPress={() => filter.resetFields()}>重置</Text>
      </FieldForm>
    );
  }
  render(<Filter />);
  fireEvent.changeText(screen.getByPlaceholderText('最低价'), '100');
  fireEvent.press(screen.getByText('新品'));
  screen.getByText('{"lowest":"100","attributes":{"new":true}}');
  fireEvent.press(screen.getByText('重置'));
  screen.getByText('{}');
  expect(screen.getByPlaceholderText('最低价').props.value).toBe('');
});
