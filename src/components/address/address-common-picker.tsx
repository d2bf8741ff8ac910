import { type ReactNode, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { LoadFailed } from '@/app/shell/load-failed';
import { Loading } from '@/kit/loading/loading';
import { useComponentLocale } from '@/kit/locale/use-component-locale';
import { PressArea } from '@/kit/press-area';
import { getApiBasicDistrictPage } from '@/services/basic';
import { quietly } from '@/services/quietly';
import type { District, DistrictEntry } from '@/services/types/basic';
import type { Id, PageQuery } from '@/services/types/query';
import {
  getChosenRegion,
  getReceiveAddress,
  getReceiveLocation,
  type ReceiveAddress,
  saveRegion,
} from '@/utils/delivery-region';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { createStyle } from '@/utils/theme';
import { pinyinSort } from '../index-list/letter-sections';
import { DistrictList } from './district-list';
import { RegionSteps } from './region-steps';

interface AddressCommonPickerProps {
  title?: ReactNode;
  /** By default the sheet opens with the last selection. */
  initAddress?: ReceiveAddress;
  /** Number of levels to select: 3 ends with the county, 4 with the street. */
  level?: number;
  /** Called with the selected levels when the sheet closes, if the region has changed. */
  handleOk?: (region: ReceiveAddress) => void;
  /** Starts with the stored delivery region of the mall, if there is one, and updates it. */
  remembered?: boolean;
  /** Ignores a region without all levels. */
  mustComplete?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Pressable content that opens the sheet. */
  children: ReactNode;
}

/** Fetches the districts of a level. Quiet, because the sheet shows errors itself. */
async function getDistricts(query: PageQuery & { level: number; parentId?: Id }) {
  const { data = [] } = await quietly(() => getApiBasicDistrictPage(query));
  return data.map(district => ({ ...district, level: query.level }));
}

const idsOf = (districts: DistrictEntry[]) => districts.map(({ id }) => id).join();

/** Converts districts to a flat record, without the levels that aren't selected. */
const toRegion = (districts: DistrictEntry[]): ReceiveAddress =>
  Object.fromEntries(Object.entries(getReceiveAddress(districts)).filter(([, value]) => value));

/**
 * Selects a region of China level by level, in a sheet that its child opens:
 * `<AddressCommonPicker initAddress={region} handleOk={setRegion}><Text>所在地区</Text></AddressCommonPicker>`.
 */
export function AddressCommonPicker({
  title,
  initAddress,
  level = 4,
  handleOk,
  remembered = false,
  mustComplete = false,
  style,
  children,
}: AddressCommonPickerProps) {
  const texts = useComponentLocale('AddressPicker');
  const prompts = [
    texts.defaultProvinceTitle,
    texts.defaultCityTitle,
    texts.defaultRegionTitle,
    texts.defaultStreetTitle,
  ];
  const [isOpen, setIsOpen] = useState(false);
  /** Selected districts, starting with the province. */
  const [chosen, setChosen] = useState<DistrictEntry[]>([]);
  /** Index of the level whose districts are listed. */
  const [step, setStep] = useState(0);
  const { answer, loading, error, ask } = useLatestAnswer(getDistricts);
  // Ignores a double tap while the sheet closes or the next list loads.
  const lastTapped = useRef<DistrictEntry['id']>(undefined);

  async function list(next: number, districts: DistrictEntry[], isOpening = false) {
    setStep(next);
    const parentId = districts[next - 1]?.id;
    const found = await ask({ pageNo: 1, pageSize: 999, level: next + 1, ...(parentId && { parentId }) });
    if (found?.length !== 0) return;
    // A region without lower levels opens with its last one. Otherwise the sheet would close at once.
    if (isOpening && next > 0) list(next - 1, districts, true);
    else finish(districts);
  }

  async function open() {
    lastTapped.current = undefined;
    const isUnfinished = mustComplete && chosen.length > 0 && chosen.length < level;
    const region = (remembered && (await getChosenRegion())) || initAddress;
    const start = isUnfinished || !region ? chosen : getReceiveLocation(region, level).districtList;
    setChosen(start);
    setIsOpen(true);
    list(Math.min(start.length, level - 1), start, true);
  }

  function select(district: District) {
    // The previous list stays visible while the next one loads.
    if (district.id === lastTapped.current || district.level !== step + 1) return;
    lastTapped.current = district.id;
    const districts = [...chosen.slice(0, step), district];
    setChosen(districts);
    if (districts.length === level) finish(districts);
    else list(districts.length, districts);
  }

  async function finish(districts: DistrictEntry[]) {
    setIsOpen(false);
    if (!districts.length || (mustComplete && districts.length < level)) return;
    const region = toRegion(districts);
    // Before `handleOk`, because the caller may read it there.
    if (remembered) await saveRegion(region);
    if (idsOf(districts) !== idsOf(getReceiveLocation(initAddress, level).districtList)) handleOk?.(region);
  }

  return (
    <>
      <PressArea onPress={open} style={style}>
        {children}
      </PressArea>
      <CommonModal
        visible={isOpen}
        onClose={() => finish(chosen)}
        title={title ?? texts.title}
        useScrollView={false}
        style={styles.sheet}
      >
        <RegionSteps
          steps={prompts.slice(0, Math.min(chosen.length + 1, level)).map((prompt, index) => ({
            title: chosen[index]?.name ?? prompt,
            isChosen: index < chosen.length,
          }))}
          active={step}
          hint={prompts[step]}
          onPress={index => list(index, chosen)}
        />
        {error ? (
          <LoadFailed error={error} onRetry={() => list(step, chosen)} />
        ) : (
          <DistrictList
            districts={pinyinSort(answer ?? [], 'alias').flatMap(({ data }) => data)}
            selectedId={chosen[step]?.id}
            onSelect={select}
          />
        )}
      </CommonModal>
      <Loading toast visible={isOpen && loading} />
    </>
  );
}

const styles = createStyle({
  sheet: { height: '80%' },
});
