import { press, pressUntil, type } from '@test/person';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Picker } from '@/kit/picker/picker';
import { Portal } from '@/kit/portal/portal';
import { requestFailure } from '@/services/request-error';
import { useForm } from './use-form';

/**
 * Covers three kinds of value: any string, a union of literals, and an optional one, whose row may
 * leave out `required`.
 */
interface Claim {
  ticketNumber: string;
  cabin: 'Y' | 'F';
  remark?: string;
}

const names = { Y: '经济舱', F: '头等舱' };

function ClaimForm({ onSubmit }: { onSubmit: (claim: Claim) => Promise<unknown> }) {
  const form = useForm<Claim>();
  return (
    <Portal.Host>
      <form.Card>
        <form.Text
          name="ticketNumber"
          placeholder="客票号"
          required="请输入客票号"
          rules={{ pattern: /^\d{13}$/, message: '请输入正确的客票号' }}
        />
        <form.Choice
          name="cabin"
          label="舱位"
          placeholder="请选择"
          required="请选择舱位"
          show={cabin => names[cabin]}
        >
          {(row, { value, onChange }) => (
            <Picker<'Y' | 'F'>
              data={['F', 'Y']}
              value={value && [value]}
              onConfirm={([cabin]) => cabin && onChange(cabin)}
            >
              {row}
            </Picker>
          )}
        </form.Choice>
        <form.Text name="remark" placeholder="备注" />
      </form.Card>
      <form.Submit onSubmit={onSubmit}>提交</form.Submit>
    </Portal.Host>
  );
}

// The steps build on each other, so their order matters. The remark is typed one character at a
// time on top of the displayed value: if the input showed a trimmed value meanwhile, the space
// after 靠窗 would be lost and the result would be 靠窗谢谢.
test('each row shows its error, and the values are kept after a failure', async () => {
  // Only the first call rejects, so the same claim has to be sent twice.
  const send = jest.fn().mockRejectedValueOnce(requestFailure('系统繁忙')).mockResolvedValue(true);
  render(<ClaimForm onSubmit={send} />);
  const ticket = () => screen.getByPlaceholderText('客票号');
  const remark = screen.getByPlaceholderText('备注');
  for (const key of ' 靠窗 谢谢 ') fireEvent.changeText(remark, remark.props.value + key);
  // A single space must count as empty and give the error for a required row.
  await type('客票号', ' ');
  await pressUntil('提交', () => screen.getByText('请输入客票号'));
  expect(ticket().props['aria-invalid']).toBe(true);
  expect(screen.getByText('请选择')).toHaveStyle({ color: '#DF3409' });
  // The pattern has no m flag, so its $ doesn't accept the final line break. The row has to remove
  // it for the number to pass.
  await type('客票号', '7812345678901\n');
  expect(ticket().props['aria-invalid']).toBeUndefined();
  // Confirmed without choosing an entry, which gives the first one, F.
  await press(/舱位/);
  await press('确定');
  screen.getByText('头等舱');
  expect(send).not.toHaveBeenCalled();

  // The outer spaces of the remark are gone, the inner one stays.
  const claim = { ticketNumber: '7812345678901', cabin: 'F', remark: '靠窗 谢谢' };
  await pressUntil('提交', () => expect(send).toHaveBeenCalledTimes(1));
  await pressUntil('提交', () => expect(send).toHaveBeenCalledTimes(2));
  expect(send.mock.calls).toEqual([[claim], [claim]]);
});

// names[''] is undefined, so trim would throw if the row called show for the empty string.
test('an empty string counts as no selection', () => {
  function Cabin() {
    const form = useForm<{ cabin: string }>({ cabin: '' });
    const show = (cabin: string) => names[cabin as Claim['cabin']].trim();
    return (
      <form.Card>
        <form.Choice name="cabin" placeholder="请选择" required show={show} />
      </form.Card>
    );
  }
  render(<Cabin />);
  screen.getByText('请选择');
});

// Checked again after the press, because the input is then an ordinary one and secureTextEntry no
// longer rules out corrections.
test('a visible password has no autocorrection either', async () => {
  function Password() {
    const form = useForm<{ password: string }>();
    return (
      <form.Card>
        <form.Text passwdField required name="password" placeholder="密码" />
      </form.Card>
    );
  }
  render(<Password />);
  expect(screen.getByPlaceholderText('密码').props).toMatchObject({ secureTextEntry: true });
  await press('显示密码');
  expect(screen.getByPlaceholderText('密码').props).toMatchObject({
    secureTextEntry: false,
    autoCorrect: false,
  });
});

test('the compiler checks the names and types of the values', () => {
  function Misspelt() {
    const form = useForm<Claim>({ cabin: 'Y' });
    // @ts-expect-error: unknown name
    form.setFieldsValue({ ticket: '7812345678901' });
    return (
      <form.Card>
        {/* @ts-expect-error: unknown name */}
        <form.Text name="ticket" required />
        {/* @ts-expect-error: a required value needs `required` */}
        <form.Text name="ticketNumber" />
        {/* @ts-expect-error: the value isn't any string */}
        <form.Text name="cabin" required />
        <form.Control name="cabin" required>
          {({ onChange }) => {
            // @ts-expect-error: unknown cabin
            return <Picker data={[]} onConfirm={() => onChange('Z')} />;
          }}
        </form.Control>
      </form.Card>
    );
  }
  // Has no assertion: at run time the form only needs to render without throwing.
  render(<Misspelt />);
});
