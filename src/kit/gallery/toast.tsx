import { Button } from '../button/button';
import { Toast } from '../toast/toast';
import { Row, Section, useSay } from './parts';

export const title = 'Toast';

export default function ToastStory() {
  const say = useSay();
  const long = say(
    '当前网络访问频率较高，建议稍等片刻或切换网络后重试；如仍有问题，请联系在线客服',
    'The network is busy. Please wait a moment or change the network and try again, or ask our customer service',
  );
  const toasts: [string, () => void][] = [
    ['info', () => Toast.info(say('已复制', 'Copied'))],
    ['info, long', () => Toast.info(long)],
    ['success', () => Toast.success(say('提交成功', 'Submitted'))],
    ['fail', () => Toast.fail(say('支付失败', 'The payment failed'))],
    ['loading', () => Toast.loading(say('加载中', 'Loading'))],
    ['with a mask', () => Toast.info(say('请稍候', 'One moment'), 3, undefined, true)],
    ['until hide()', () => Toast.info(say('直到关闭', 'Until it is closed'), 0)],
    ['hide()', () => Toast.hide()],
  ];
  return (
    <Section name="shown by a call, over everything">
      <Row>
        {toasts.map(([name, show]) => (
          <Button key={name} onPress={show}>
            {name}
          </Button>
        ))}
      </Row>
    </Section>
  );
}
