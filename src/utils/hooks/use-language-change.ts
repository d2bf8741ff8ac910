import { useEffect, useRef } from 'react';
import { useIntl } from '@/i18n/intl';
import { usePersistFn } from '@/platform/use-persist-fn';

/** Runs the callback when the app's language has changed. */
export function useLanguageChange(callback: () => void) {
  const { locale } = useIntl();
  const shown = useRef(locale);
  const onChange = usePersistFn(callback);
  useEffect(() => {
    if (locale === shown.current) return;
    shown.current = locale;
    onChange();
  }, [locale]);
}
