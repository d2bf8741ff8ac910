/*
 * Lets the user choose a carrier in a sheet with a search field. The row passed as child opens the
 * sheet, and a press on a carrier hands it to `onChoose` and closes the sheet. The choice itself
 * belongs to the caller and comes back as `chosen`; only the open state, the loaded carriers and
 * the search word are kept here.
 */
import { type ReactElement, useState } from 'react';
import { Text } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { NoData } from '@/app/shell/no-data';
import { RecordView } from '@/app/shell/record-view';
import { RadioRow } from '@/components/form/radio-row';
import { ScrollView } from '@/components/layout/scroll-view';
import { SearchBar } from '@/components/search-bar/search-bar';
import { SheetRow } from '@/components/travellers/option-sheet';
import { useIntl } from '@/i18n/intl';
import { postApiFulfillmentCarrierList } from '@/services/fulfillment';
import type { LogisticsCarrier } from '@/services/types/trade/after-sales';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';

interface CarrierSheetProps {
  /**
   * Compared by `code`, so it needn't be the same object as the one in the loaded list.
   */
  chosen?: LogisticsCarrier;
  onChoose: (carrier: LogisticsCarrier) => void;
  /** Row that opens the sheet. */
  children: ReactElement<{ onPress?: () => void }>;
}

/** Sheet to choose a carrier. */
export function CarrierSheet({ chosen, onChoose, children }: CarrierSheetProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  // Loaded by the outer component, whose hooks stay mounted while the sheet opens and closes.
  const carriers = useRecord(postApiFulfillmentCarrierList, {});
  const close = () => setIsOpen(false);
  return (
    <SheetRow row={children} onOpen={() => setIsOpen(true)}>
      {isOpen ? (
        <CommonModal
          visible
          title={formatMessage({
            id: 'trade.afterSales.logisticsSelectTitle',
            defaultMessage: '选择退货物流公司',
          })}
          useScrollView={false}
          onClose={close}
          style={styles.sheet}
        >
          <RecordView record={carriers}>
            {all => (
              <Carriers
                carriers={all}
                chosen={chosen}
                onChoose={carrier => {
                  onChoose(carrier);
                  close();
                }}
              />
            )}
          </RecordView>
        </CommonModal>
      ) : null}
    </SheetRow>
  );
}

interface CarriersProps extends Omit<CarrierSheetProps, 'children'> {
  carriers: LogisticsCarrier[];
}

/**
 * Filters the loaded carriers on the device, so typing sends no request.
 */
function Carriers({ carriers, chosen, onChoose }: CarriersProps) {
  const { formatMessage } = useIntl();
  // Starts empty at each opening, because closing the sheet unmounts this component.
  const [word, setWord] = useState('');
  // Ignores case, so 'abc' finds 'ABC Post'. An empty word matches every carrier. One without a
  // name counts as '' and drops out once a word is typed.
  const found = carriers.filter(({ name = '' }) => name.toLowerCase().includes(word.toLowerCase()));
  return (
    <>
      <SearchBar
        placeholder={formatMessage({ id: 'trade.afterSales.shunfeng', defaultMessage: '顺丰' })}
        onChange={setWord}
        onClear={() => setWord('')}
      />
      <ScrollView contentContainerStyle={styles.rows}>
        {found.length ? (
          found.map(carrier => (
            <RadioRow
              key={carrier.code}
              isChosen={carrier.code === chosen?.code}
              onPress={() => onChoose(carrier)}
            >
              <Text style={styles.name}>{carrier.name}</Text>
            </RadioRow>
          ))
        ) : (
          <NoData />
        )}
      </ScrollView>
    </>
  );
}

/**
 * The sheet takes a fixed share of the height, so it doesn't shrink as the search narrows the
 * list. `flexGrow` lets short content fill the scroll area.
 */
const styles = createStyle({
  sheet: { height: '70%' },
  rows: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 16 },
  name: { text: 'body' },
});
