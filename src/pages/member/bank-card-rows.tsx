/*
 * Renders two form rows, the card number and the card type, for a form that holds BankCardValues.
 * The names bankCard and bankCardType tie the rows to those values, so they must stay in step with
 * the interface. The number row is built once and placed before or after the type row, and the
 * type is chosen in a sheet.
 */
import { Choice } from '@/components/form/choice';
import { FormRowField } from '@/components/form/form-row-field';
import { OptionSheet } from '@/components/travellers/option-sheet';
import { useIntl } from '@/i18n/intl';

/**
 * JavaScript lists integer-like keys in ascending order, so the order written here has no effect
 * on a loop. The sheet spells out '1', '0' to put credit cards first.
 */
export const CARD_TYPES = {
  1: { id: 'member.certification.creditCard', defaultMessage: '信用卡' },
  0: { id: 'member.certification.debitCard', defaultMessage: '借记卡' },
} as const;

export interface BankCardValues {
  /**
   * Text, not a number. It still finds its entry in CARD_TYPES, because property keys are strings.
   */
  bankCardType: '0' | '1';
  bankCard: string;
}

/** Form rows for the bank card of an identity check. */
export function BankCardRows({ numberFirst }: { numberFirst?: boolean }) {
  const { formatMessage } = useIntl();
  const placeholder = { id: 'user.userSetting.placeholderEnter', defaultMessage: '请输入' } as const;
  // The number pad only selects a keyboard and checks nothing, while maxLength stops the input at
  // 19 characters.
  const number = (
    <FormRowField
      name="bankCard"
      label={{ id: 'member.certification.card', defaultMessage: '银行卡号' }}
      placeholder={placeholder}
      required={{ id: 'member.certification.cardMissing', defaultMessage: '请输入银行卡号' }}
      fieldProps={{ keyboardType: 'number-pad', autoComplete: 'cc-number', maxLength: 19 }}
    />
  );
  return (
    <>
      {numberFirst ? number : null}
      <Choice<BankCardValues['bankCardType']>
        name="bankCardType"
        label={{ id: 'member.certification.cardType', defaultMessage: '银行卡类型' }}
        placeholder={{ id: 'member.certification.choose', defaultMessage: '请选择' }}
        required={{ id: 'member.certification.cardTypeMissing', defaultMessage: '请选择银行卡类型' }}
        show={type => formatMessage(CARD_TYPES[type])}
      >
        {(row, { value, onChange }) => (
          <OptionSheet
            title={formatMessage({ id: 'member.certification.cardType', defaultMessage: '银行卡类型' })}
            options={(['1', '0'] as const).map(type => ({
              type,
              text: formatMessage(CARD_TYPES[type]),
            }))}
            value={value}
            onChange={onChange}
          >
            {row}
          </OptionSheet>
        )}
      </Choice>
      {numberFirst ? null : number}
    </>
  );
}
