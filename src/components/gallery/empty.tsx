/*
 * Shows what a screen displays when it has no data or couldn't load it, and a copy control. The
 * examples need no request: the failure is an error object built in place, and the buttons and
 * retries do nothing.
 */
import { Text } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { LoadFailed } from '@/app/shell/load-failed';
import { NoData } from '@/app/shell/no-data';
import { Button } from '@/kit/button/button';
import { Row, Section, useSay } from '@/kit/gallery/parts';
import { RequestError } from '@/services/request-error';
import { PelsaClipboard } from '../clipboard/pelsa-clipboard';

export const title = 'Empty, PelsaClipboard';

/**
 * LoadFailed appears without an error and with one that carries its own message, so the two can be
 * compared. Its onRetry is an empty function, as the story has nothing to load again.
 */
export default function EmptyStory() {
  const say = useSay();
  return (
    <>
      <Section name="Empty">
        <Empty
          imgOpt={{ img: require('@/images/empty/orders.png'), width: 160, height: 160 }}
          emptyLabel={say(
            '您还没有相关订单，去看看特价机票吧',
            'No orders yet. Have a look at our special fares',
          )}
          buttonText={<Button type="primary">{say('去看看', 'Go and see')}</Button>}
        />
      </Section>
      <Section name="NoData">
        <NoData />
      </Section>
      <Section name="LoadFailed">
        <LoadFailed onRetry={() => {}} />
        <LoadFailed
          error={
            new RequestError(
              '',
              '',
              say('该客票正在改期，请先支付改期订单', 'Pay for the change first'),
              'final',
            )
          }
          onRetry={() => {}}
        />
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
