import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { Loading } from '../loading/loading';
import { Portal } from '../portal/portal';
import { Toast } from '../toast/toast';
import { Modal } from './modal';

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const pressMask = () => fireEvent.press(screen.getByTestId('overlay-mask'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => act(() => jest.runOnlyPendingTimers()));

describe('dialogs that are opened by a call', () => {
  beforeEach(() => void render(<Portal.Host />));

  test('a button only closes the dialog by calling the function that it gets', () => {
    Modal.alert({
      title: '提示',
      remark: '',
      actions: [{ text: '再想想' }, { text: '确定', onPress: close => close() }],
    });
    wait(0);
    fireEvent.press(screen.getByText('再想想'));
    wait(1000);
    fireEvent.press(screen.getByRole('button', { name: '确定' }));
    wait(250);
    expect(screen.queryByText('提示')).toBeNull();
  });

  test('the mask only closes an alert with `maskClosable`', () => {
    const onClose = jest.fn();
    Modal.alert({ title: '要回答', onClose });
    wait(0);
    pressMask();
    wait(250);
    expect(screen.getByText('要回答')).toBeTruthy();
    fireEvent.press(screen.getByText('取消'));
    wait(250);

    Modal.alert({ title: '可以不看', maskClosable: true, onClose });
    wait(0);
    fireEvent.press(screen.getByText('可以不看'));
    expect(onClose).not.toHaveBeenCalled();
    pressMask();
    wait(250);
    expect(screen.queryByText('可以不看')).toBeNull();
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  test('a dialog that is closed before it shows never shows', () => {
    Modal.alert({ title: '提示' })();
    wait(1000);
    expect(screen.queryByText('提示')).toBeNull();
  });

  test('a question is answered once, even if more taps follow during the exit', () => {
    const answers: string[] = [];
    const button = (text: string) => ({
      text,
      onPress(close: () => void) {
        answers.push(text);
        close();
      },
    });
    Modal.alert({ actions: [button('保留'), button('删除')] });
    wait(0);
    const taps = ['删除', '删除', '保留'].map(text => screen.getByText(text));
    act(() => taps.forEach(tap => void fireEvent.press(tap)));
    expect(answers).toEqual(['删除']);
  });

  test('two prompts keep their texts apart', () => {
    const onConfirm = jest.fn();
    for (const name of ['one', 'two']) {
      Modal.prompt({
        title: name,
        input: ['phone'],
        placeholder: [`${name} phone`],
        actions: [
          {
            text: `send ${name}`,
            confirm: true,
            onPress: (close, values) => {
              onConfirm(values);
              close();
            },
          },
        ],
      });
    }
    wait(0);
    fireEvent.changeText(screen.getByPlaceholderText('two phone'), '138');
    fireEvent.press(screen.getByText('send one'));
    expect(onConfirm).toHaveBeenLastCalledWith({});
    fireEvent.press(screen.getByText('send two'));
    expect(onConfirm).toHaveBeenLastCalledWith({ phone: '138' });
  });
});

describe('a modal of a page', () => {
  const show = (props: ComponentProps<typeof Modal>) =>
    render(
      <Portal.Host>
        <Modal visible {...props}>
          <Text>内容</Text>
        </Modal>
      </Portal.Host>,
    );

  test.each([
    ['a sheet', { popup: true }],
    ['a centred dialog', {}],
    ['an alert', { alert: true }],
  ])('%s calls `onClose` for a press on its mask and stays open', (_, form) => {
    const onClose = jest.fn();
    show({ ...form, onClose });
    fireEvent.press(screen.getByText('内容'));
    expect(onClose).not.toHaveBeenCalled();
    pressMask();
    wait(1000);
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(screen.getByText('内容')).toBeTruthy();

    screen.unmount();
    show({ ...form, onClose, maskClosable: false });
    pressMask();
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  test('an alert has default texts, but not for an empty string', () => {
    show({ alert: true, title: '' });
    expect(screen.getAllByText(/.+/).map(text => text.props.children)).toEqual([
      '辅助文本',
      '内容',
      '取消',
      '确定',
    ]);
  });
});

test('layers are in the order of opening, with toasts on top', () => {
  const page = (loading: boolean) => (
    <Portal.Host>
      <Loading toast visible={loading} text="加载中" />
      <Modal popup visible>
        <Text>选择优惠券</Text>
      </Modal>
    </Portal.Host>
  );
  render(page(false));
  act(() => void Toast.info('已复制'));
  screen.rerender(page(true));
  Modal.alert({ title: '网络异常', remark: null, actions: [] });
  wait(0);
  const texts = screen.getAllByText(/.+/, { includeHiddenElements: true }).map(text => text.props.children);
  expect(texts).toEqual(['选择优惠券', '加载中', '网络异常', '已复制']);
});
