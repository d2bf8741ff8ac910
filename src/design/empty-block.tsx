import { useState } from 'react';
import { Text, View } from 'react-native';
import { loadFailureText, remedyFor } from '@/app/shell/load-failed';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import type { RequestError } from '@/services/request-error';
import { createStyle } from '@/utils/theme';

interface EmptyBlockProps {
  /** Result of `useRecord`. */
  record: { loading: boolean; error?: RequestError; refresh: () => void };
  /** Height to reserve during the first request, so that the content below doesn't jump. */
  loadingHeight?: number;
}

/** Replaces a block without content. If its request failed, it offers a retry. */
export function EmptyBlock({ record: { loading, error, refresh }, loadingHeight }: EmptyBlockProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (error && !hasFailed) setHasFailed(true);
  if (loading && hasFailed) return <Loading size="normal" styles={styles.block} />;
  if (!error) return loading && loadingHeight ? <View style={{ height: loadingHeight }} /> : null;
  const remedy = remedyFor(error, refresh);
  return (
    <PressArea onPress={remedy.onPress} style={styles.block}>
      <Text style={styles.text}>{loadFailureText(error)}</Text>
      <Text style={styles.retry}>{remedy.text}</Text>
    </PressArea>
  );
}

const styles = createStyle({
  block: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 80,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  text: { text: 'hint', textAlign: 'center' },
  retry: { text: 'title', color: '$primaryColor' },
});
