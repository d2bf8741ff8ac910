/*
 * Draws the conditions for closing an account as checkboxes and tells the parent whether all of
 * them are ticked. The ticks are kept here as a list of title ids; the parent receives just the
 * combined result through `setIsAllCheck`, after every change.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { Row, Section } from '@/components/page/section';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { createStyle } from '@/utils/theme';

/**
 * The title's id serves as the row key and as the record of a tick, so it must be unique. A new
 * entry becomes required without further changes, because completeness is measured against this
 * list's length. `desc` may be empty, as it is for the mobile number.
 */
const ITEMS: { title: MessageDescriptor; desc: MessageDescriptor[] }[] = [
  {
    title: { id: 'app.cancellation.orders', defaultMessage: '账户内订单均已完成' },
    desc: [
      {
        id: 'app.cancellation.orders.service',
        defaultMessage:
          '1）所有订单均完成服务且无售后问题；包括：机票订单、行李订单、接送机订单及其他附加服务等所有订单。',
      },
      {
        id: 'app.cancellation.orders.invoices',
        defaultMessage: '2）所有需开发票的现金交易均已完成开票服务。',
      },
    ],
  },
  {
    title: { id: 'app.cancellation.benefits', defaultMessage: '账户内权益、积分、卡券 均已使用' },
    desc: [
      {
        id: 'app.cancellation.benefits.desc',
        defaultMessage:
          '账户内会员免费权益、付费权益、消费积分、乘机积分、优惠券等权益均已使用完毕。账户注销后未使用的权益视为自愿放弃。',
      },
    ],
  },
  {
    title: { id: 'app.cancellation.money', defaultMessage: '账户内财产已结清' },
    desc: [
      {
        id: 'app.cancellation.money.desc',
        defaultMessage: '账户内所有资产（包括：花呗支付等业务）均已结清。',
      },
    ],
  },
  {
    title: {
      id: 'app.cancellation.cards',
      defaultMessage: 'Korvana联名信用卡、联名PLUS产品均已注销或已与本账户解绑',
    },
    desc: [
      {
        id: 'app.cancellation.cards.desc',
        defaultMessage:
          '与账户关联的Korvana联名信用卡、联名PLUS产品已解除绑定关系或已销户。账户注销后联名卡权益（包括已兑换未使用以及未到账的权益）将视为自动放弃。',
      },
    ],
  },
  { title: { id: 'app.cancellation.mobile', defaultMessage: '手机号确认为会员本人' }, desc: [] },
];

/** Checklist of everything to settle before the account is closed. */
export function AccountBenefit({ setIsAllCheck }: { setIsAllCheck: (isAllCheck: boolean) => void }) {
  const { formatMessage } = useIntl();
  // Starts empty without telling the parent, so the parent's own flag has to start as false.
  const [confirmed, setConfirmed] = useState<string[]>([]);

  // Handles ticking and unticking: one adds the id at the end, the other filters it out. The order
  // of the ids has no effect.
  function confirm(id: string, isConfirmed: boolean) {
    // Kept in a variable because `confirmed` still holds the old list after `setConfirmed`, and
    // the count below needs the new one.
    const next = isConfirmed ? [...confirmed, id] : confirmed.filter(other => other !== id);
    setConfirmed(next);
    // With the five entries above, the fourth tick reports false and the fifth true; removing one
    // brings it back to 4 and false. The count works because an id is added when its box goes from
    // unticked to ticked, so it isn't in the list twice.
    setIsAllCheck(next.length === ITEMS.length);
  }

  return (
    <Section isList style={styles.card}>
      {ITEMS.map(({ title, desc }) => (
        <Row
          key={title.id}
          label={
            <Checkbox
              type="square"
              checked={confirmed.includes(title.id)}
              onChange={checked => confirm(title.id, checked)}
              style={styles.box}
            >
              <Text numberOfLines={2} style={styles.title}>
                {formatMessage(title)}
              </Text>
            </Checkbox>
          }
          note={desc.map(line => (
            <Text key={line.id} style={styles.desc}>
              {formatMessage(line)}
            </Text>
          ))}
        />
      ))}
    </Section>
  );
}

const styles = createStyle({
  card: { marginBottom: 8 },
  box: { flex: 1, alignItems: 'flex-start' },
  title: { text: 'body', flex: 1 },
  desc: { text: 'hint', marginLeft: 28 },
});
