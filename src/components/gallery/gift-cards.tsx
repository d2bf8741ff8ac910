/*
 * Shows gift cards that can be selected, viewed or no longer used, and the input to exchange a
 * code. One sample card feeds all three items; only the first follows the state of the story.
 */
import { useState } from 'react';
import { Section, useSay } from '@/kit/gallery/parts';
import { now } from '@/platform/china-time';
import type { GiftCard } from '@/services/types/trade/checkout';
import { DAY } from '@/utils/constants/durations';
import { CardItem } from '../gift-card/card-item';
import { ExchangeInput } from '../gift-card/exchange-input';

export const title = 'Gift cards';

export default function GiftCardsStory() {
  const say = useSay();
  // Goes into card.activity.checked, and handleCheck sets it, so a press comes back to the card
  // with the next render.
  const [checked, setChecked] = useState(true);
  // Started a day ago and expires in 365 days, so the sample stays current whenever the story
  // opens.
  const card: GiftCard = {
    id: 1,
    resourceId: '8866 0005 7001',
    available: 436,
    currentUse: 100,
    display: { details: { discount: 500 } },
    activity: {
      id: 1,
      checked,
      startAt: now() - DAY,
      expiredAt: now() + 365 * DAY,
      extra: { useRemark: say('商城全部商品', 'Everything in the mall') },
    },
  };
  // Copies the activity too, so that checked: false doesn't alter the selectable card. The invalid
  // example also sets the available amount to 0.
  const idle = { ...card, activity: { ...card.activity, id: 1, checked: false } };
  return (
    <>
      <Section name="selectable in an order">
        <CardItem item={card} hasCheck handleCheck={setChecked} />
      </Section>
      <Section name="with details, invalid">
        <CardItem item={idle} hasViewDetail />
        <CardItem item={{ ...idle, available: 0 }} type="invalid" />
      </Section>
      <Section name="ExchangeInput: gift card, coupon">
        <ExchangeInput type="card" onExchange={() => {}} />
        <ExchangeInput onExchange={() => {}} />
      </Section>
    </>
  );
}
