import { cloneElement, type ReactElement, type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';
import { PelsaCommonModal } from '../flight/pelsa-common-modal';

interface OptionSheetProps<Type extends string> {
  title: string;
  options: readonly { type: Type; text: string }[];
  value?: Type;
  onChange: (type: Type) => void;
  /** Shows a close button at the top instead of a cancel button. */
  closeable?: boolean;
  /** Row that opens the sheet when pressed. */
  children: ReactElement<{ onPress?: () => void }>;
}

/** Form row with a sheet to select one of a few options. */
export function OptionSheet<Type extends string>({
  title,
  options,
  value,
  onChange,
  closeable,
  children,
}: OptionSheetProps<Type>) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <SheetRow row={children} onOpen={() => setIsOpen(true)}>
      <PelsaCommonModal
        visible={isOpen}
        title={title}
        onClose={close}
        closeable={closeable}
        options={
          closeable
            ? undefined
            : [{ text: formatMessage({ id: 'common.helper.cancel', defaultMessage: '取消' }) }]
        }
      >
        {options.map(({ type, text }) => (
          <PressArea
            key={type}
            role="radio"
            aria-checked={type === value}
            onPress={() => {
              onChange(type);
              close();
            }}
            style={styles.option}
          >
            <Text style={[styles.text, type === value && styles.chosen]}>{text}</Text>
          </PressArea>
        ))}
      </PelsaCommonModal>
    </SheetRow>
  );
}

interface SheetRowProps {
  row: ReactElement<{ onPress?: () => void }>;
  onOpen: () => void;
  children: ReactNode;
}

/** A form row and the sheet that it opens. */
export const SheetRow = ({ row, onOpen, children }: SheetRowProps) => (
  <>
    {cloneElement(row, { onPress: onOpen })}
    {children}
  </>
);

const styles = createStyle({
  option: { minHeight: 48, alignItems: 'center', justifyContent: 'center', paddingVertical: 8 },
  text: { text: 'body', textAlign: 'center' },
  chosen: { color: '$primaryColor', fontWeight: '600' },
});
