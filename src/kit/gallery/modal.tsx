import { useState } from 'react';
import { Text, View } from 'react-native';
import { Button } from '../button/button';
import { Modal } from '../modal/modal';
import { Toast } from '../toast/toast';
import { Row, Section, useSay } from './parts';

export const title = 'Modal';

const PLACES = ['bottom', 'top', 'left', 'right'] as const;

export default function ModalStory() {
  const say = useSay();
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  const cancel = { text: say('取消', 'Cancel'), cancel: true, onPress: (shut: () => void) => shut() };
  const confirm = { text: say('去支付', 'Pay'), confirm: true, onPress: (shut: () => void) => shut() };
  const remark = say(
    '您的订单在30分钟内未支付将被取消，请尽快完成支付',
    'The order will be cancelled unless it is paid within 30 minutes.',
  );

  const dialogs: [string, () => void][] = [
    ['alert', () => Modal.alert({ title: say('提示', 'Notice'), remark, actions: [cancel, confirm] })],
    ['alert without texts', () => Modal.alert({ maskClosable: true })],
    [
      'in a column',
      () =>
        Modal.alert({
          title: say('提示', 'Notice'),
          remark: '',
          direction: 'column',
          actions: [confirm, cancel],
        }),
    ],
    [
      'only buttons',
      () =>
        Modal.alert({
          operation: true,
          maskClosable: true,
          actions: [{ ...cancel, text: say('拍照', 'Take a photo'), cancel: false }, cancel],
        }),
    ],
    [
      'long remark',
      () =>
        Modal.alert({
          title: say('购票须知', 'Conditions'),
          remark: `${remark}\n`.repeat(30),
          actions: [confirm],
        }),
    ],
    [
      'prompt',
      () =>
        Modal.prompt({
          title: say('填写信息', 'Your details'),
          remark: '',
          input: ['name', 'phone'],
          placeholder: [say('姓名', 'Name'), say('手机号', 'Phone')],
          actions: [
            cancel,
            {
              text: say('提交', 'Send'),
              confirm: true,
              onPress(shut, values) {
                shut();
                Toast.info(JSON.stringify(values));
              },
            },
          ],
        }),
    ],
    [
      'open: any content',
      () =>
        Modal.open({
          maskClosable: true,
          render: () => <Text style={{ padding: 24, backgroundColor: '#fff' }}>{remark}</Text>,
        }),
    ],
  ];

  return (
    <>
      <Section name="dialogs opened by a call">
        <Row>
          {dialogs.map(([name, show]) => (
            <Button key={name} onPress={show}>
              {name}
            </Button>
          ))}
        </Row>
      </Section>
      <Section name="sheets and dialogs of a page">
        <Row>
          {[...PLACES, 'centre', 'alert'].map(place => (
            <Button key={place} type="primary" onPress={() => setOpen(place)}>
              {place}
            </Button>
          ))}
        </Row>
      </Section>
      {PLACES.map(place => (
        <Modal key={place} popup placement={place} visible={open === place} onClose={close}>
          <View style={{ gap: 16, minHeight: 200, padding: 24 }}>
            <Text style={{ fontSize: 16 }}>{say('选择优惠券', 'Choose a coupon')}</Text>
            <Button onPress={close}>{say('完成', 'Done')}</Button>
          </View>
        </Modal>
      ))}
      <Modal
        closable
        visible={open === 'centre'}
        onClose={close}
        style={{ width: 280, borderRadius: 8, backgroundColor: '#fff' }}
      >
        <Text style={{ padding: 24, paddingTop: 0 }}>{remark}</Text>
      </Modal>
      <Modal alert visible={open === 'alert'} title={say('提示', 'Notice')} remark={remark} onClose={close} />
    </>
  );
}
