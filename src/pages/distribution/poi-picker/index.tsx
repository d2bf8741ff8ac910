/*
 * Lets the user pick the position from which nearby shops are searched. It can come from the
 * search field, a saved address or a place near the phone, and all three end in the same choose
 * function, which stores it in the common data and closes the page. Locating again is the fourth
 * way out and closes the page only if it succeeds. The strip at the top shows the position in use,
 * while the nearby places depend on the phone's own position.
 */
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { HeaderButton } from '@/app/shell/header-button';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useCommonPosition } from '@/app/shell/use-common-position';
import { useWithLogin } from '@/app/shell/use-with-login';
import { Icon } from '@/components/icon/icon';
import { ScrollView } from '@/components/layout/scroll-view';
import { Section } from '@/components/page/section';
import { PoiAutocomplete } from '@/components/poi/poi-autocomplete';
import { PoiItem } from '@/components/poi/poi-item';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import { ADDRESS_TYPE_OPTIONS } from '@/utils/constants/addresses';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { amapPoiService, type LocationRecord } from '@/utils/location';
import { createStyle, themes } from '@/utils/theme';
import { SavedAddresses } from './saved-addresses';

/** Selects the delivery address for nearby shops. */
export default function PoiPicker() {
  const { formatMessage } = useIntl();
  const { refresh: setItem } = useCommonData();
  // The first value is the position in use, which may be one the user chose. The second is where
  // the phone was located and isn't affected by such a choice.
  const { location, autoPosition, loading: isLocating, refresh: locate } = useCommonPosition();
  const leave = useLeave();
  const withLogin = useWithLogin();

  const choose = (position: LocationRecord) =>
    leave(() => {
      // Stored before the page closes, so that the page below already finds the new position when
      // it reappears.
      setItem('changedPosition', position);
      NavigationService.pop();
    });
  // Without a result the page stays open and explains why in a toast, so the user can still choose
  // an address by hand. The flag next to it drives the loading toast at the end of the page.
  const [locateAgain, isLocatingAgain] = useSubmit(async () => {
    if (await locate()) leave();
    else Toast.info(formatMessage({ id: 'app.map.notLocated', defaultMessage: '无法获取您的位置' }));
  });

  return (
    <PageContainer
      title={formatMessage({ id: 'address.poiPicker.title', defaultMessage: '选择收货地址' })}
      rightContent={
        <HeaderButton
          onPress={withLogin(() =>
            NavigationService.navigate('CreateAddress', { addressType: ADDRESS_TYPE_OPTIONS.O2O }),
          )}
        >
          {formatMessage({ id: 'address.poiPicker.createAddress', defaultMessage: '新建地址' })}
        </HeaderButton>
      }
    >
      <PoiAutocomplete handleChoose={choose}>
        <View style={styles.strip}>
          <Icon type="address" size={18} color={themes.$primaryColor} />
          <Text numberOfLines={1} style={styles.place}>
            {location?.poi.name}
          </Text>
          <PressArea hitSlop={12} onPress={locateAgain} style={styles.locate}>
            <Icon type="positioning" size={16} color={themes.$primaryColor} />
            <FormattedMessage
              id="address.poiPicker.RetryPosition"
              defaultMessage="重新定位"
              style={styles.locateText}
            />
          </PressArea>
        </View>
        <ScrollView contentContainerStyle={styles.content}>
          <SavedAddresses onChoose={choose} />
          <Nearby position={autoPosition} isLocating={isLocating} onChoose={choose} />
        </ScrollView>
      </PoiAutocomplete>
      <Loading toast visible={isLocatingAgain} />
    </PageContainer>
  );
}

interface NearbyProps {
  /** Position of the phone. */
  position?: LocationRecord | null;
  /**
   * Keeps the waiting state on the screen while there is no position yet, instead of claiming that
   * the phone can't be located.
   */
  isLocating: boolean;
  onChoose: (position: LocationRecord) => void;
}

/**
 * Lists the places around the phone. The section shows the places or their loading state while
 * there is a position or one is being determined, and otherwise a note that the phone can't be
 * located.
 */
function Nearby({ position, isLocating, onChoose }: NearbyProps) {
  const { formatMessage } = useIntl();
  const { latitude, longitude } = position ?? {};
  // There is nothing to ask for until both coordinates are known. The comparison with undefined
  // matters, because a coordinate of 0 is a valid place on the equator or the prime meridian.
  const places = useRecord(
    amapPoiService.getNearBy,
    latitude !== undefined && longitude !== undefined ? { latitude, longitude } : undefined,
  );
  // Hides the section only after an answer without places. While there is no answer, the length is
  // undefined rather than 0, so the loading state and the note remain visible.
  if (places.answer?.pois.length === 0) return null;
  return (
    <Section
      isFull
      title={formatMessage({ id: 'address.poiPicker.nearByAddress', defaultMessage: '附近地址' })}
    >
      {position || isLocating ? (
        <RecordView
          record={{ ...places, loading: places.loading || isLocating }}
          inline
          style={styles.waiting}
        >
          {({ pois }) =>
            pois.map((poi, index) => (
              <PoiItem
                key={`${poi.id}_${poi.adcode}_${poi.uid}`}
                item={poi}
                index={index}
                showNearestLabel
                handleClick={onChoose}
              />
            ))
          }
        </RecordView>
      ) : (
        <FormattedMessage
          id="app.map.notLocated"
          defaultMessage="无法获取您的位置"
          style={[styles.waiting, styles.note]}
        />
      )}
    </Section>
  );
}

const styles = createStyle({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 16,
    backgroundColor: '$white',
  },
  place: { text: 'title', flex: 1 },
  locate: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  locateText: { text: 'body', color: '$primaryColor' },
  content: { gap: 12, padding: 12 },
  waiting: { padding: 24 },
  note: { text: 'note', textAlign: 'center' },
});
