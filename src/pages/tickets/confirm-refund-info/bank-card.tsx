/*
 * Lets the user enter a bank card number in a dialog and shows it in a row of the page. The number
 * is held in the state here, and both the row and the dialog's input read it. Once it isn't empty,
 * a second section appears with the phone number and a field for the code.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { SERVICE_PHONE } from '@/app/shell/contact-sheet';
import { Fact, Row, Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { InputItem } from '@/kit/input-item/input-item';
import { createStyle } from '@/utils/theme';

/** The phone number shown for refunds to a bank card. */
const BANK_CARD_PHONE = process.env.EXPO_PUBLIC_BANK_CARD_PHONE || SERVICE_PHONE;

/** The bank card for the refund of a ticket that was found by a document. */
export function BankCard() {
  const { formatMessage } = useIntl();
  // Stays a string, because a card number can have 19 digits, more than a JavaScript number holds
  // exactly, and could start with a zero. The empty string means that nothing was entered.
  const [number, setNumber] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  // Both ways of closing, by `onClose` and by the footer button, share this function. The input
  // writes to `number` on every change, so there is no draft to save or discard, and closing keeps
  // what was typed.
  const close = () => setIsOpen(false);
  // The placeholder text and its style depend on the same test as the second section. Deleting the
  // last digit therefore restores the placeholder and hides that section again.
  return (
    <>
      <Section isList>
        <Row
          label={formatMessage({ id: 'tickets.card.title', defaultMessage: '退款银行卡' })}
          value={
            <Text style={number ? styles.number : styles.empty}>
              {number || formatMessage({ id: 'tickets.card.enter', defaultMessage: '请输入' })}
            </Text>
          }
          onPress={() => setIsOpen(true)}
        />
      </Section>
      {number ? (
        <Section title={formatMessage({ id: 'tickets.card.check', defaultMessage: '验证银行卡信息' })}>
          <Fact label={formatMessage({ id: 'tickets.card.phone', defaultMessage: '手机号' })}>
            {BANK_CARD_PHONE}
          </Fact>
          <InputItem
            alignment="left"
            inputMode="numeric"
            extra={
              <Button type="secondary" size="small" capsule>
                <FormattedMessage id="tickets.card.getCode" defaultMessage="获取验证码" />
              </Button>
            }
            style={styles.code}
          >
            {formatMessage({ id: 'tickets.card.code', defaultMessage: '手机验证码' })}
          </InputItem>
        </Section>
      ) : null}
      <CommonModal
        visible={isOpen}
        title={formatMessage({ id: 'tickets.card.sheet', defaultMessage: '输入银行卡号' })}
        onClose={close}
        style={styles.sheet}
        bodyStyle={styles.body}
        footerProps={{ onPress: close }}
      >
        <FormattedMessage
          id="tickets.card.why"
          defaultMessage="请输入您的银行卡号，以便接收退款"
          style={styles.why}
        />
        <InputItem
          alignment="left"
          inputMode="numeric"
          value={number}
          onChange={setNumber}
          placeholder={formatMessage({ id: 'tickets.card.number', defaultMessage: '请输入银行卡号' })}
        />
      </CommonModal>
    </>
  );
}

/**
 * `flexShrink` lets a long number give way to the label in the row.
 */
const styles = createStyle({
  number: { text: 'body', flexShrink: 1 },
  empty: { text: 'body', color: '$colorTextPlaceholder' },
  code: { paddingHorizontal: 0 },
  sheet: { height: 'auto' },
  body: { paddingHorizontal: 16 },
  why: { text: 'body', color: '$colorTextNote', textAlign: 'center' },
});
