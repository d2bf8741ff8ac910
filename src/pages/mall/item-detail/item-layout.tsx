import type { ReactNode } from 'react';
import { Header } from '@/app/shell/header';
import { ScrollView } from '@/components/layout/scroll-view';
import { useIntl } from '@/i18n/intl';

/** The ordinary page of an item. */
export function ItemLayout({ children }: { children: ReactNode }) {
  const { formatMessage } = useIntl();
  return (
    <>
      <Header title={formatMessage({ id: 'itemDetail.title', defaultMessage: '商品详情' })} />
      <ScrollView>{children}</ScrollView>
    </>
  );
}
