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
import type english from './messages/en-US';
import { formatPrice, type PriceRequest } from './price';

/** Ids of all texts. The English texts are in the tables, the Chinese ones are the `defaultMessage` of each call. */
export type MessageId = keyof typeof english;

export interface MessageDescriptor {
  id: MessageId;
  /** The Chinese text. Also used for languages that lack this text. */
  defaultMessage: string;
  description?: string;
}
export type MessageValues = Record<string, ReactNode>;
type TextValues = Record<string, string | number | undefined>;

/** Not from `Intl`: that takes 60 ms on a slow phone, and Android returns "CN¥" in English. */
const SIGNS = { CNY: '¥' };
export type Currency = keyof typeof SIGNS;

interface IntlConfig {
  locale: string;
  messages: Record<string, string>;
  currency: Currency;
}

interface SignedPriceRequest extends PriceRequest {
  /** Whether to show the currency sign, true by default. */
  isPrefix?: boolean | null;
}

export interface IntlShape {
  locale: string;
  formatMessage(descriptor: MessageDescriptor, values?: TextValues): string;
  /** With elements as values, returns an array of texts and elements. */
  formatMessage(descriptor: MessageDescriptor, values?: MessageValues): ReactNode;
  formatNumber(value: number, format?: 'formatPrice'): string;
  formatNumberToParts(value: number, format?: 'formatPrice'): Intl.NumberFormatPart[];
  getCurrency(isPoint?: boolean): string;
  formatPriceNumber(options: SignedPriceRequest, isPoint?: boolean): string;
}

const PLACEHOLDER = /\{(\w+)\}/;
/** "{count|bag|bags}": singular and plural form. */
const PLURAL = /\{(\w+)\|([^|{}]*)\|([^|{}]*)\}/g;

/**
 * Inserts the values into a message. Supports only placeholders and plurals: a formatter for the whole ICU syntax would
 * make up a tenth of the startup bundle.
 */
function format(message: string, values: MessageValues = {}): ReactNode {
  // Every second part is the name of a placeholder.
  const pieces = message
    .replace(PLURAL, (_, name, one, other) => (Number(values[name]) === 1 ? one : other))
    .split(PLACEHOLDER)
    .map((piece, index) => (index % 2 ? (values[piece] ?? '') : piece));
  if (!pieces.some(isValidElement)) return pieces.join('');
  return pieces.map((piece, index) => (isValidElement(piece) ? cloneElement(piece, { key: index }) : piece));
}

function createIntl({ locale, messages, currency }: IntlConfig): IntlShape {
  const numberFormat = (name?: 'formatPrice') =>
    new Intl.NumberFormat(locale, name && { style: 'currency', currency, currencyDisplay: 'narrowSymbol' });
  const sign = SIGNS[currency];

  const formatMessage = ({ id, defaultMessage }: MessageDescriptor, values?: MessageValues) =>
    // Only returns something other than a string if the values contain elements.
    format(messages[id] ?? defaultMessage, values) as string;

  return {
    locale,
    formatMessage,
    formatNumber: (value, name) => numberFormat(name).format(value),
    formatNumberToParts: (value, name) => numberFormat(name).formatToParts(value),
    getCurrency: isPoint =>
      isPoint ? formatMessage({ id: 'user.userCenter.points', defaultMessage: '积分' }) : sign,
    formatPriceNumber: ({ isPrefix = true, ...price }, isPoint) =>
      isPoint
        ? formatMessage({ id: 'app.points', defaultMessage: '{count}积分' }, { count: formatPrice(price) })
        : `${isPrefix ? sign : ''}${formatPrice(price)}`,
  };
}

let currentIntl = createIntl({ locale: 'zh-CN', messages: {}, currency: 'CNY' });
const IntlContext = createContext(currentIntl);

/** Returns a text in the current language, for code outside of components. */
export const translate = (id: MessageId, defaultMessage: string, values?: TextValues) =>
  currentIntl.formatMessage({ id, defaultMessage }, values);

export function IntlProvider({
  locale,
  messages,
  currency,
  children,
}: IntlConfig & { children?: ReactNode }) {
  const intl = useMemo(() => createIntl({ locale, messages, currency }), [locale, messages, currency]);
  currentIntl = intl;
  return <IntlContext value={intl}>{children}</IntlContext>;
}

/** Formats messages and prices in the current language. */
export const useIntl = () => useContext(IntlContext);

interface FormattedMessageProps extends MessageDescriptor, Omit<TextProps, 'id' | 'children'> {
  values?: MessageValues;
  /** Adds ": " at the end. */
  hasColon?: boolean;
  /** Renders the text in another way. */
  children?: (text: ReactNode) => ReactNode;
  ref?: Ref<Text>;
}

/** A text in the current language: `<FormattedMessage id="common.action.edit" defaultMessage="编辑" />`. */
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
