import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Loading } from '@/kit/loading/loading';
import type { RequestError } from '@/services/request-error';
import { createStyle } from '@/utils/theme';
import { LoadFailed, RetryLine } from './load-failed';
import { NoData } from './no-data';

/** What `useRecord` gives. */
interface ShownRecord<Answer> {
  answer?: Answer;
  loading: boolean;
  error?: RequestError;
  refresh(): void;
}

interface RecordViewProps<Answer> {
  record: ShownRecord<Answer>;
  /** In place of the content when the back end found nothing, or an empty list. `null` shows nothing. */
  empty?: ReactNode;
  /** In place of a record that doesn't exist: leads people on. Gets the back end's reason if there is one. */
  notFound?: (reason?: string) => ReactNode;
  /** Of what stands in place of the content. */
  style?: StyleProp<ViewStyle>;
  /** The record is but a part of the page: it waits and fails in a line. On a dark ground it names the words' colour. */
  inline?: boolean | { color: string };
  children: (answer: NonNullable<Answer>) => ReactNode;
}

/** Draws a record, or what to see while it loads, why it didn't load, and that there is none. */
export function RecordView<Answer>({
  record,
  notFound,
  style,
  empty = <NoData style={style} />,
  inline,
  children,
}: RecordViewProps<Answer>) {
  const { answer, loading, error, refresh } = record;
  if (Array.isArray(answer) && !answer.length) return empty;
  if (answer !== undefined && answer !== null) return children(answer);
  if (inline) {
    const color = inline === true ? undefined : inline.color;
    if (loading) return <Loading size="normal" styles={style} />;
    if (error) return <RetryLine error={error} onRetry={refresh} color={color} style={style} />;
  }
  if (loading) return <Loading styles={[styles.middle, style]} />;
  if (notFound && error?.refusal === 'final') return notFound(error.message);
  if (error) return <LoadFailed error={error} onRetry={refresh} style={style} />;
  return notFound?.() ?? empty;
}

const styles = createStyle({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
