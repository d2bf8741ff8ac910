import { type ReactElement, useState } from 'react';
import { CommonModal } from '@/app/shell/common-modal';
import { RecordView } from '@/app/shell/record-view';
import { useIntl } from '@/i18n/intl';
import { getQueryCountry } from '@/services/travellers';
import type { Country } from '@/services/types/traveller';
import { createCachedRequest, useCachedRequest } from '@/utils/hooks/use-cached-request';
import { createStyle } from '@/utils/theme';
import { CountryRow } from '../index-list/country-row';
import { IndexList } from '../index-list/index-list';
import { getDefaultIndex, pinyinSort } from '../index-list/letter-sections';
import { SheetRow } from './option-sheet';

const countries = createCachedRequest(async () => {
  const sections = pinyinSort(await getQueryCountry(), 'countryNamePin');
  return sections.length ? sections : undefined;
});

interface CountrySheetProps {
  title?: string;
  value?: Country | null;
  onChange: (country: Country) => void;
  /** Row that opens the sheet when pressed. */
  children: ReactElement<{ onPress?: () => void }>;
}

/** Form row with a sheet to select a country or region. */
export function CountrySheet({ title, value, onChange, children }: CountrySheetProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const [wasOpened, setWasOpened] = useState(false);
  const sections = useCachedRequest(countries, wasOpened);
  return (
    <SheetRow
      row={children}
      onOpen={() => {
        setIsOpen(true);
        setWasOpened(true);
        if (sections.error) sections.refresh();
      }}
    >
      <CommonModal
        visible={isOpen}
        title={
          title ??
          formatMessage({ id: 'user.updatePhone.selectCountryRegion', defaultMessage: '选择国家或地区' })
        }
        onClose={() => setIsOpen(false)}
        useScrollView={false}
        style={styles.sheet}
      >
        <RecordView record={sections}>
          {answer => (
            <IndexList
              sections={answer}
              defaultIndex={value?.countryCode ? getDefaultIndex(answer, value.countryCode) : 0}
              itemHeight={44}
              extraData={[value?.countryCode]}
              renderItem={country => (
                <CountryRow
                  name={country.countryNameCn}
                  code={country.phoneCode}
                  letter={country.letter}
                  isChosen={country.countryCode === value?.countryCode}
                  onPress={() => {
                    onChange(country);
                    setIsOpen(false);
                  }}
                />
              )}
            />
          )}
        </RecordView>
      </CommonModal>
    </SheetRow>
  );
}

const styles = createStyle({
  sheet: { height: '80%' },
});
