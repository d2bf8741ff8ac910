import { isValidElement, type ReactNode } from 'react';
import { Text, useWindowDimensions } from 'react-native';
import { Icon } from '../icon/icon';
import { useWords } from '../locale/use-words';
import { Popover } from '../popover/popover';

/** An info icon that opens the input's message in a popover. */
export function MessagePopover({ message }: { message: ReactNode }) {
  const { width } = useWindowDimensions();
  const word = useWords();
  if (!message) return null;
  return (
    <Popover
      placement="top-left"
      overlayStyle={{ width: width * 0.75 }}
      overlay={
        isValidElement(message) ? message : <Text style={{ padding: 12, lineHeight: 20 }}>{message}</Text>
      }
    >
      <Icon name="info" size={12} style={{ marginLeft: 4 }} accessibilityLabel={word('note')} />
    </Popover>
  );
}
