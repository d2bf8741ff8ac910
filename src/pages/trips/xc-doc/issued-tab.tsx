import { View } from 'react-native';
import { PagedList } from '@/components/list/paged-list';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import { getTicketsListPage } from '@/services/flight/documents';
import type { InvoiceInfo } from '@/services/types/flight/documents';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';
import { DocumentFacts } from '../document-facts';

/** The issued documents, including voided ones. */
export function IssuedTab() {
  const documents = usePagination({
    getData: getTicketsListPage,
    dataPath: 'resultData.invoiceInfos',
    totalPath: 'pageInfo.totalCount',
  });
  return (
    <PagedList
      pages={documents}
      empty={false}
      keyExtractor={({ ticketNo }, index) => `${ticketNo}${index}`}
      renderItem={({ item }) => <IssuedDocument document={item} />}
      contentContainerStyle={styles.list}
    />
  );
}

function IssuedDocument({ document }: { document: InvoiceInfo }) {
  const { formatMessage } = useIntl();
  const { ticketNo, invoiceNo, canReSend, canRedPush } = document;
  const actions = [
    {
      label: formatMessage({ id: 'trips.receipt.resend', defaultMessage: '再次发送' }),
      screen: 'WriteEmail',
      can: canReSend,
    },
    {
      label: formatMessage({ id: 'trips.receipt.change', defaultMessage: '红冲/重开' }),
      screen: 'RedFlushRe',
      can: canRedPush,
    },
  ] as const;
  const offered = actions.filter(({ can }) => can !== undefined);
  return (
    <DocumentFacts document={document} style={styles.document}>
      {offered.length ? (
        <View style={styles.actions}>
          {offered.map(({ label, screen, can }) => (
            <Button
              key={screen}
              size="small"
              capsule
              disabled={!can}
              onPress={() => NavigationService.navigate(screen, { ticketNo, invoiceNo })}
            >
              {label}
            </Button>
          ))}
        </View>
      ) : null}
    </DocumentFacts>
  );
}

const styles = createStyle({
  list: { paddingHorizontal: 12, paddingTop: 12 },
  document: { marginBottom: 12 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
});
