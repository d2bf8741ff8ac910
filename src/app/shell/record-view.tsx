import { Activity, type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import type { RequestError } from '@/services/request-error';
import { createStyle } from '@/utils/theme';
import { LoadFailed, RetryLine } from './load-failed';
import { NoData } from './no-data';
import { OfferRetry } from './start-over';

/** The result of `useRecord`. */
interface ShownRecord<Answer> {
  answer?: Answer;
  isRemoved?: boolean;
  loading: boolean;
  error?: RequestError;
  refresh(): void;
}

interface RecordViewProps<Answer> {
  record: ShownRecord<Answer>;
  /** Shown for a missing record or an empty list. `null` shows nothing. */
  empty?: ReactNode;
  /** Renders a replacement for a record that doesn't exist. Gets the back end's reason, if any. */
  notFound?: (reason?: string) => ReactNode;
  /** Text while loading, by default "加载中...". */
  loadingText?: MessageDescriptor;
  /** Style of the loading, empty and error states. */
  style?: StyleProp<ViewStyle>;
  /** For a part of a page: loading and error states take one line. `color` sets the text colour on a dark background. */
  inline?: boolean | { color: string };
  children: (answer: NonNullable<Answer>) => ReactNode;
}

const LOADING: MessageDescriptor = { id: 'common.record.loading', defaultMessage: '加载中...' };

interface RecordLoadingProps {
  text?: MessageDescriptor;
  style?: StyleProp<ViewStyle>;
}

/** Loading state of a record or a list. */
export const RecordLoading = ({ text = LOADING, style }: RecordLoadingProps) => (
  <Loading text={<FormattedMessage {...text} />} styles={style} />
);

const isMissing = (answer: unknown) =>
  answer === undefined || answer === null || (Array.isArray(answer) && !answer.length);

/** Renders a record, or its loading, error or empty state. */
export function RecordView<Answer>({ record, children, ...states }: RecordViewProps<Answer>) {
  const { answer, isRemoved } = record;
  const [last, setLast] = useState(answer);
  if (answer !== undefined && answer !== last) setLast(answer);
  const content = answer ?? (isRemoved ? last : undefined);
  return (
    <>
      {content === undefined || content === null || isMissing(content) ? null : (
        // Hidden content keeps its state, such as the input of a form, until a retry succeeds.
        <Activity mode={isMissing(answer) ? 'hidden' : 'visible'}>{children(content)}</Activity>
      )}
      {isMissing(answer) ? <MissingRecord record={record} {...states} /> : null}
    </>
  );
}

/** Shows why there is no record. */
function MissingRecord<Answer>({
  record: { answer, loading, error, refresh },
  notFound,
  loadingText,
  style,
  empty = <NoData style={style} />,
  inline,
}: Omit<RecordViewProps<Answer>, 'children'>) {
  if (answer) return empty;
  if (inline) {
    const color = inline === true ? undefined : inline.color;
    if (loading) return <Loading size="normal" styles={style} />;
    if (error) return <RetryLine error={error} onRetry={refresh} color={color} style={style} />;
  }
  if (loading) return <RecordLoading text={loadingText} style={[styles.middle, style]} />;
  if (notFound && error?.refusal === 'final')
    return <OfferRetry value={refresh}>{notFound(error.message)}</OfferRetry>;
  if (error) return <LoadFailed error={error} onRetry={refresh} style={style} />;
  return notFound?.() ?? empty;
}

const styles = createStyle({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
