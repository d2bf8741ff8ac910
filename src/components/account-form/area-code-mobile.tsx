/*
 * Shows the current dialling code as a pressable label and opens a sheet to pick another country
 * or region. On mount the stored choice, or the default if there is none, goes through `choose` to
 * the local state and to the parent. Picking a row stores the choice, sends it down the same path
 * and closes the sheet. The list comes from a request created at module level, so the instances of
 * the component share it.
 */
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { RecordView } from '@/app/shell/record-view';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { appStorage, readRecord } from '@/platform/storage';
import { parseBackendJson } from '@/services/parse-backend-json';
import type { MobilePrefix } from '@/services/types/user';
import { getApiUserWebMobileGetMobileprefixlist } from '@/services/user';
import { DEFAULT_AREA_CODE_MOBILE } from '@/utils/constants/addresses';
import { createCachedRequest, useCachedRequest } from '@/utils/hooks/use-cached-request';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { CountryRow } from '../index-list/country-row';
import { IndexList } from '../index-list/index-list';
import { getDefaultIndex, pinyinSort } from '../index-list/letter-sections';

/** Country or region and its dialling code. */
interface Area {
  /**
   * Compared with `countryCode` of the rows to mark the chosen one and to find the index where the
   * list starts.
   */
  key: string;
  /**
   * Has no plus sign. The label adds it, so 86 is shown as +86.
   */
  value: string | number;
}

const allAreas = createCachedRequest(async () => {
  const areas: MobilePrefix[] = parseBackendJson(await getApiUserWebMobileGetMobileprefixlist());
  // An empty list becomes undefined, so `getDefaultIndex` and `IndexList` don't get an empty array
  // from here.
  const sections = pinyinSort(areas, 'countryPinyin');
  return sections.length ? sections : undefined;
});

interface AreaCodeMobileProps {
  /** Called with the stored dialling code on mount, and after each change. */
  setMobilePre: (code: string | number) => void;
}

/** Selects the dialling code of a mobile number. */
export function AreaCodeMobile({ setMobilePre }: AreaCodeMobileProps) {
  const { formatMessage } = useIntl();
  const [area, setArea] = useState<Area>(DEFAULT_AREA_CODE_MOBILE);
  const [isOpen, setIsOpen] = useState(false);
  // Turns true at the first press and stays true after the sheet closes, unlike `isOpen`.
  const [wasOpened, setWasOpened] = useState(false);
  const areas = useCachedRequest(allAreas, wasOpened);

  // Keeps the label and the parent in step: changing `area` alone would show one code while the
  // form submits another.
  function choose(chosen: Area) {
    setArea(chosen);
    setMobilePre(chosen.value);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: reads the stored code only once
  useEffect(() => {
    readRecord<Area>('countryCode').then(stored => {
      const { key, value } = stored ?? {};
      // Takes the stored pair only as a whole. A record with a key but no value gives the complete
      // default, not a mix of both.
      choose(key && value ? { key, value } : DEFAULT_AREA_CODE_MOBILE);
    });
  }, []);

  const title = formatMessage({
    id: 'user.updatePhone.selectCountryRegion',
    defaultMessage: '选择国家或地区',
  });
  return (
    <>
      <PressArea
        aria-label={`${title} +${area.value}`}
        hitSlop={8}
        onPress={() => {
          setIsOpen(true);
          setWasOpened(true);
          // Without this, a request that failed once would not be repeated when the user opens the
          // sheet again.
          if (areas.error) areas.refresh();
        }}
        style={styles.code}
      >
        <Text style={styles.codeText}>+{area.value}</Text>
        <Icon type={isOpen ? 'up-fills' : 'down-fills'} size={12} color={themes.$colorIconAssist} />
        <View style={styles.line} />
      </PressArea>
      <CommonModal
        visible={isOpen}
        title={title}
        onClose={() => setIsOpen(false)}
        useScrollView={false}
        style={styles.sheet}
      >
        <RecordView record={areas}>
          {answer => (
            <IndexList
              sections={answer}
              defaultIndex={getDefaultIndex(answer, area.key)}
              itemHeight={44}
              extraData={[area.key]}
              renderItem={row => (
                <CountryRow
                  name={row.countryName}
                  code={row.phoneCode}
                  letter={row.letter}
                  isChosen={row.countryCode === area.key}
                  onPress={() => {
                    const chosen = { key: row.countryCode, value: row.phoneCode };
                    // Not awaited, and a failed write is ignored: the choice still applies to the
                    // current form and is only missing at the next mount.
                    appStorage.set('countryCode', JSON.stringify(chosen)).catch(() => {});
                    choose(chosen);
                    setIsOpen(false);
                  }}
                />
              )}
            />
          )}
        </RecordView>
      </CommonModal>
    </>
  );
}

const styles = createStyle({
  // Reduces the row's gap after the label.
  code: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 32, marginRight: -12 },
  codeText: { text: 'large' },
  line: { width: 1, height: 16, marginLeft: 8, backgroundColor: '$colorBorder' },
  sheet: { height: '80%' },
});
