import { IntlMessageFormat } from 'intl-messageformat';
import {
  cloneElement,
  createContext,
  isValidElement,
  memo,
  type ReactNode,
  type Ref,
  useContext,
  useMemo,
} from 'react';
import { Text, type TextProps } from 'react-native';
import { formatPrice, type PriceRequest } from './price';

export interface MessageDescriptor {
  id: string;
  /** The Chinese text, shown when the table lacks the id. */
  defaultMessage?: string;
  description?: string;
}
export type MessageValues = Record<string, ReactNode>;

interface IntlConfig {
  locale: string;
  messages: Record<string, string>;
  currency: string;
}

interface SignedPriceRequest extends PriceRequest {
  /** The currency sign before the amount, true when absent. */
  isPrefix?: boolean | null;
}

export interface Intl {
  locale: string;
  formatMessage(descriptor: MessageDescriptor, values?: Record<string, string | number | undefined>): string;
  /** A message with elements among its values: pieces of text and elements in order. */
  formatMessage(descriptor: MessageDescriptor, values?: MessageValues): ReactNode;
  formatNumber(value: number, format?: 'formatPrice'): string;
  formatNumberToParts(value: number, format?: 'formatPrice'): Intl.NumberFormatPart[];
  getCurrency(isPoint?: boolean): string;
  formatPriceNumber(options: SignedPriceRequest, isPoint?: boolean): string;
}

const parsed = new Map<string, IntlMessageFormat>();

function parse(message: string, locale: string) {
  const key = `${locale} ${message}`;
  const known = parsed.get(key) ?? new IntlMessageFormat(message, locale, undefined, { ignoreTag: true });
  parsed.set(key, known);
  return known;
}

function format(message: string, locale: string, values: MessageValues = {}): ReactNode {
  if (!message.includes('{')) return message;
  try {
    // Numbers stand in a message as they are, without separators.
    const texts = Object.entries(values).map(([name, value]) => [
      name,
      typeof value === 'number' ? String(value) : (value ?? ''),
    ]);
    const pieces = parse(message, locale).format<ReactNode>(Object.fromEntries(texts));
    return Array.isArray(pieces)
      ? pieces.map((piece, index) => (isValidElement(piece) ? cloneElement(piece, { key: index }) : piece))
      : pieces;
  } catch (error) {
    console.warn('A message lacks a value', message, error);
    return message;
  }
}

function createIntl({ locale, messages, currency }: IntlConfig): Intl {
  const numberFormat = (name?: 'formatPrice') =>
    new Intl.NumberFormat(locale, name && { style: 'currency', currency, currencyDisplay: 'narrowSymbol' });
  const sign = () => numberFormat('formatPrice').formatToParts(0)[0]?.value ?? '￥';

  return {
    locale,
    formatMessage: ({ id, defaultMessage = id }: MessageDescriptor, values?: MessageValues) =>
      // Only a message with elements among its values gives anything but a text.
      format(messages[id] ?? defaultMessage, locale, values) as string,
    formatNumber: (value, name) => numberFormat(name).format(value),
    formatNumberToParts: (value, name) => numberFormat(name).formatToParts(value),
    getCurrency: isPoint => (isPoint ? '积分' : sign()),
    formatPriceNumber: ({ isPrefix = true, ...price }, isPoint) =>
      `${isPrefix && !isPoint ? sign() : ''}${formatPrice(price)}${isPoint ? '积分' : ''}`,
  };
}

let inForce = createIntl({ locale: 'zh-CN', messages: {}, currency: 'CNY' });
const IntlContext = createContext(inForce);

/** A text in the language in force, for code that no component calls. */
export const translate = (id: string, defaultMessage: string) =>
  inForce.formatMessage({ id, defaultMessage });

export function IntlProvider({
  locale,
  messages,
  currency,
  children,
}: IntlConfig & { children?: ReactNode }) {
  const intl = useMemo(() => createIntl({ locale, messages, currency }), [locale, messages, currency]);
  inForce = intl;
  return <IntlContext value={intl}>{children}</IntlContext>;
}

/** Formats messages and prices in the language in force. */
export const useIntl = () => useContext(IntlContext);

interface FormattedMessageProps extends MessageDescriptor, Omit<TextProps, 'id' | 'children'> {
  values?: MessageValues;
  /** Puts ": " behind the text. */
  hasColon?: boolean;
  /** Draws the text itself. */
  children?: (text: ReactNode) => ReactNode;
  ref?: Ref<Text>;
}

/** A text that follows the language: `<FormattedMessage id="common.action.edit" defaultMessage="编辑" />`. */
export const FormattedMessage = memo(function FormattedMessage({
  id,
  defaultMessage,
  description: _description,
  values,
  hasColon,
  children,
  ...textProps
}: FormattedMessageProps) {
  const text = useIntl().formatMessage({ id, defaultMessage }, values);
  if (typeof children === 'function') return children(text);
  return (
    <Text {...textProps}>
      {text}
      {hasColon ? ': ' : null}
    </Text>
  );
});
