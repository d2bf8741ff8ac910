import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { BackHandler, DeviceEventEmitter, Text, TextInput } from 'react-native';
import { List } from '../list/list';
import { Loading } from '../loading/loading';
import { Modal } from '../modal/modal';
import { Picker } from '../picker/picker';
import { Portal } from '../portal/portal';
import { Toast } from '../toast/toast';
import { Overlay, type OverlayProps } from './overlay';

beforeEach(() => jest.useFakeTimers());

const show = (props: OverlayProps) => (
  <Portal.Host>
    <Overlay testID="layer" {...props}>
      {props.visible ? <Text>内容</Text> : null}
    </Overlay>
  </Portal.Host>
);
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const content = () => screen.queryByText('内容');

test('stays mounted during its exit, and stays open if it is reopened meanwhile', () => {
  render(show({ visible: false }));
  expect(content()).toBeNull();
  screen.rerender(show({ visible: true }));
  expect(content()).toBeTruthy();

  screen.rerender(show({ visible: false }));
  wait(200);
  expect(content()).toBeTruthy();
  screen.rerender(show({ visible: true }));
  wait(1000);
  expect(content()).toBeTruthy();

  screen.rerender(show({ visible: false }));
  wait(250);
  expect(content()).toBeNull();
});

test('reopening during the exit resets the content’s state', () => {
  function Words() {
    const [text, setText] = useState('');
    return <TextInput aria-label="备注" value={text} onChangeText={setText} />;
  }
  const sheet = (visible: boolean) => (
    <Portal.Host>
      <Overlay visible={visible}>
        <Words />
      </Overlay>
    </Portal.Host>
  );
  render(sheet(true));
  fireEvent.changeText(screen.getByLabelText('备注'), '靠窗');
  screen.rerender(sheet(false));
  expect(screen.getByLabelText('备注', { includeHiddenElements: true })).toHaveDisplayValue('靠窗');
  screen.rerender(sheet(true));
  expect(screen.getByLabelText('备注')).toHaveDisplayValue('');
});

test('closes at once without an animation', () => {
  render(show({ visible: true, animation: false }));
  screen.rerender(show({ visible: false, animation: false }));
  expect(content()).toBeNull();
});

describe('Back', () => {
  const emit = () => void DeviceEventEmitter.emit('hardwareBackPress');
  const press = () => act(emit);
  const pressTwice = () =>
    act(() => {
      emit();
      emit();
    });
  const leave = jest.fn(() => true);
  beforeEach(() => {
    leave.mockClear();
    const screens = BackHandler.addEventListener('hardwareBackPress', leave);
    return () => screens.remove();
  });

  test.each<[string, ReactElement | (() => void), { isHeld: boolean }]>([
    ['a toast', () => Toast.info('已保存'), { isHeld: false }],
    ['a loading layer', <Loading key="" toast visible />, { isHeld: false }],
    ['a loading layer that holds it', <Loading key="" toast visible allowGoBack={false} />, { isHeld: true }],
    ['a hidden one', <Loading key="" toast allowGoBack={false} />, { isHeld: false }],
  ])('and %s', (_, layer, { isHeld }) => {
    render(<Portal.Host>{typeof layer === 'function' ? null : layer}</Portal.Host>);
    if (typeof layer === 'function') act(layer);
    press();
    expect(leave).toHaveBeenCalledTimes(isHeld ? 0 : 1);
  });

  test('closes the layers from top to bottom, then the screen', () => {
    const onClose = jest.fn();
    const onCancel = jest.fn();
    const answer = jest.fn();
    function Page() {
      const [open, setOpen] = useState(true);
      const close = () => {
        onClose();
        setOpen(false);
      };
      return (
        <Portal.Host>
          <Modal popup maskClosable={false} visible={open} onClose={close}>
            <Picker data={['护照']} onCancel={onCancel}>
              <List.Item>证件</List.Item>
            </Picker>
          </Modal>
        </Portal.Host>
      );
    }
    render(<Page />);
    fireEvent.press(screen.getByText('证件'));
    Modal.alert({
      title: '已有一笔支付',
      onClose: () => answer('no answer'),
      actions: [
        { text: '查看', onPress: answer },
        { text: '仍要支付', onPress: answer },
      ],
    });
    wait(0);

    pressTwice();
    expect(answer.mock.calls).toEqual([['no answer']]);
    expect(onCancel).not.toHaveBeenCalled();
    wait(300);
    expect(screen.queryByText('已有一笔支付')).toBeNull();
    press();
    expect([onCancel, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
    press();
    expect(onClose).toHaveBeenCalledTimes(1);
    press();
    expect(leave).not.toHaveBeenCalled();
    wait(300);
    press();
    expect(leave).toHaveBeenCalledTimes(1);
  });

  test('presses the only button of a dialog, once', () => {
    render(<Portal.Host />);
    const onPress = jest.fn(close => close());
    Modal.alert({ title: '订单已过期', actions: [{ text: '知道了', onPress }] });
    wait(0);
    pressTwice();
    wait(300);
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('订单已过期')).toBeNull();
  });
});
