import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Row, Section } from '@/components/page/section';
import { Switch } from '@/components/switch/switch';
import { useIntl } from '@/i18n/intl';
import { InputItem } from '@/kit/input-item/input-item';
import { removeSpaces } from '@/utils/remove-spaces';
import { createStyle } from '@/utils/theme';
import type { Rendering } from '../preorder/use-rendering';

/** Lets the user pay with a partner's code. `accepted` is the code included in the shown price. */
export function usePartnerCode({ ask }: Rendering, accepted = '') {
  const typed = useRef('');
  const asked = useRef('');
  /** Requests the price with the typed code. Returns false if that was already done. */
  function applyCode() {
    const code = typed.current;
    // A refused code is requested again.
    if (code === asked.current && code === accepted) return false;
    asked.current = code;
    ask({ jdCardCode: code || undefined });
    return true;
  }
  const codeRow = (
    <JdSelectCode
      onChange={(code, isFinal) => {
        typed.current = code;
        if (isFinal) applyCode();
      }}
    />
  );
  return { codeRow, applyCode };
}

interface JdSelectCodeProps {
  /**
   * Called with the code on each key press, and with an empty code when it is switched off. The code is final
   * once the field loses the focus.
   */
  onChange: (code: string, isFinal: boolean) => void;
}

function JdSelectCode({ onChange }: JdSelectCodeProps) {
  const { formatMessage } = useIntl();
  const [isOn, setIsOn] = useState(false);
  const [code, setCode] = useState('');
  const label = formatMessage({ id: 'payment.code.use', defaultMessage: '是否使用京东兑换码支付' });
  return (
    <Section isList>
      <Row
        label={label}
        value={
          <Switch
            label={label}
            value={isOn}
            onChange={next => {
              setIsOn(next);
              onChange(next ? removeSpaces(code) : '', true);
            }}
          />
        }
      >
        {isOn ? (
          <InputItem
            alignment="left"
            style={styles.code}
            value={code}
            onChange={next => {
              setCode(next);
              onChange(removeSpaces(next), false);
            }}
            onBlur={() => onChange(removeSpaces(code), true)}
            placeholder={formatMessage({
              id: 'payment.code.placeholder',
              defaultMessage: '请输入京东兑换码',
            })}
          />
        ) : null}
      </Row>
    </Section>
  );
}

const styles = createStyle({
  code: { paddingHorizontal: 0, borderTopWidth: StyleSheet.hairlineWidth, borderColor: '$colorBorder' },
});
