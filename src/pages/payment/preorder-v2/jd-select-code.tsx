import { useState } from 'react';
import { Row, Section } from '@/components/page/section';
import { Switch } from '@/components/switch/switch';
import { useIntl } from '@/i18n/intl';
import { InputItem } from '@/kit/input-item/input-item';
import { createStyle } from '@/utils/theme';
import { withoutBlanks } from '@/utils/without-blanks';

interface JdSelectCodeProps {
  /** Gets the code with each key, and none while it is switched off. It counts once it is `final`. */
  onChange: (code: string, final: boolean) => void;
}

/** Pays with a code that a partner has sold. */
export function JdSelectCode({ onChange }: JdSelectCodeProps) {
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
              onChange(next ? withoutBlanks(code) : '', true);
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
              onChange(withoutBlanks(next), false);
            }}
            onBlur={() => onChange(withoutBlanks(code), true)}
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

const styles = createStyle({ code: { paddingHorizontal: 0 } });
