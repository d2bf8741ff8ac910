/*
 * Shows a sample of the baggage delivery page, made of fixed names, places and amounts. The only
 * state is the list of ticked names, which goes into the cards and comes back through their
 * onChange. Tabs, cards and foot otherwise receive constants or translated texts, and the page
 * sends no request of its own.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { ExtrasFoot } from '@/components/extras/extras-foot';
import { ScrollView } from '@/components/layout/scroll-view';
import { NoticeBox } from '@/components/page/notice-box';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { Tabs } from '@/kit/tabs/tabs';
import { createStyle } from '@/utils/theme';
import { DeliveryCard } from '../delivery-card';

/**
 * Shown on both cards, and not used to work out the total.
 */
const PRICE = 100;
/**
 * Fixed, like the count of 1 in the sum text, so ticking cards changes neither.
 */
const TOTAL = 105;

/** Explains baggage delivery with an example. Nothing is sold here. */
export default function BaggageDelivery() {
  const { formatMessage } = useIntl();
  // Holds names rather than positions. Ticking both cards gives a list of two, and unticking the
  // first filters it down to the second.
  const [ticked, setTicked] = useState<string[]>([]);
  // The outbound title uses these as they are, and the return title swaps them: 广州-长沙 becomes
  // 长沙-广州.
  const places = {
    from: formatMessage({ id: 'tickets.delivery.sampleFrom', defaultMessage: '广州' }),
    to: formatMessage({ id: 'tickets.delivery.sampleTo', defaultMessage: '长沙' }),
  };
  // Each name is also the React key and the entry in the ticked list, so translations must keep
  // the two different.
  const names = [
    formatMessage({ id: 'tickets.delivery.sampleFirst', defaultMessage: '孙悟空' }),
    formatMessage({ id: 'tickets.delivery.sampleSecond', defaultMessage: '猪八戒' }),
  ];
  // The agreement and the foot stand outside the ScrollView, so they stay in view while the cards
  // scroll. The checkbox is given no value or handler, so this page doesn't learn whether it is
  // ticked.
  return (
    <PageContainer title={formatMessage({ id: 'flights.price.delivery', defaultMessage: '行李寄送' })}>
      <NoticeBox>
        <FormattedMessage id="app.page.sample" defaultMessage="以下为示例，仅供参考" />
      </NoticeBox>
      <Tabs
        tabs={[
          {
            title: formatMessage(
              { id: 'flights.extras.outbound', defaultMessage: '去程（{from}-{to}）' },
              places,
            ),
          },
          {
            title: formatMessage(
              { id: 'flights.extras.return', defaultMessage: '返程（{from}-{to}）' },
              { from: places.to, to: places.from },
            ),
          },
        ]}
      />
      <ScrollView contentContainerStyle={styles.content}>
        {names.map(name => (
          <DeliveryCard
            key={name}
            title={name}
            price={PRICE}
            pieces={1}
            checked={ticked.includes(name)}
            onChange={isTicked =>
              setTicked(isTicked ? [...ticked, name] : ticked.filter(other => other !== name))
            }
            min={0}
            max={100}
          />
        ))}
      </ScrollView>
      <View style={styles.agreement}>
        <Checkbox>
          <FormattedMessage id="tickets.delivery.read" defaultMessage="我已阅读 " style={styles.words} />
        </Checkbox>
        <FormattedMessage id="tickets.delivery.terms" defaultMessage="《 须知 》" style={styles.terms} />
      </View>
      <ExtrasFoot
        total={TOTAL}
        sumText={formatMessage(
          { id: 'tickets.purchase.mealSum', defaultMessage: '共{count}人选择 合计： ' },
          { count: 1 },
        )}
      />
    </PageContainer>
  );
}

const styles = createStyle({
  content: { gap: 12, padding: 12 },
  agreement: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingTop: 10,
    backgroundColor: '$white',
  },
  words: { text: 'note' },
  terms: { text: 'small', color: '$primaryColor' },
});
