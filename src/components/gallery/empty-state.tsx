/*
 * Shows the empty state with a picture, two texts and a button, then a copy control beside the
 * text that it copies. Nothing here has state, and the button has no action.
 */
import { Text } from 'react-native';
import { Button } from '@/kit/button/button';
import { Row, Section, useSay } from '@/kit/gallery/parts';
import { PelsaClipboard } from '../clipboard/pelsa-clipboard';
import { EmptyState } from '../empty-state/empty-state';

export const title = 'EmptyState, PelsaClipboard';

/**
 * The order number stands twice, once to be seen and once as the text to copy; change both
 * together.
 */
export default function EmptyStateStory() {
  const say = useSay();
  return (
    <>
      <Section name="EmptyState">
        <EmptyState
          imgUrl={require('@/images/empty/orders.png')}
          title={say('暂无订单', 'No orders yet')}
          assistText={say('您还没有相关订单，去看看特价机票吧', 'Have a look at our special fares')}
        >
          <Button type="primary">{say('去看看', 'Go and see')}</Button>
        </EmptyState>
      </Section>
      <Section name="PelsaClipboard">
        <Row>
          <Text>KV20261222001</Text>
          <PelsaClipboard text="KV20261222001">
            <Text style={{ color: '#0F2063' }}>{say('复制', 'Copy')}</Text>
          </PelsaClipboard>
        </Row>
      </Section>
    </>
  );
}
