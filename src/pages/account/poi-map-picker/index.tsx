/*
 * Lets the user pick a place near the centre of a map or from a search, and hands it to the
 * address form. The start position comes from the route or from the device, and a moved map
 * reports its new centre. Both lead to findNearBy, whose latest answer fills the list below the
 * map. A tap in the list and a search result both end in choose, which either answers the screen
 * that asked or opens the address form.
 */
import { useEffect } from 'react';
import { FlatList, View } from 'react-native';
import { choiceOf, useAnswer } from '@/app/shell/choice';
import { PageContainer } from '@/app/shell/page-container';
import { flag, number, text, useRouteParams } from '@/app/shell/route-params';
import { useCommonPosition } from '@/app/shell/use-common-position';
import { Icon } from '@/components/icon/icon';
import { PoiAutocomplete } from '@/components/poi/poi-autocomplete';
import { PoiItem } from '@/components/poi/poi-item';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { MapView } from '@/platform/map-view';
import { NavigationService, useLeave } from '@/platform/navigation';
import { ADDRESS_TYPE_OPTIONS } from '@/utils/constants/addresses';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { amapPoiService, type LocationRecord } from '@/utils/location';
import { createStyle } from '@/utils/theme';

/** Parses "longitude,latitude", such as "102.7,25.05". */
function readCenter(center: string) {
  // Both parts are compared with undefined, so that a coordinate of 0 still counts. “102.7,25.05”
  // gives longitude 102.7 and latitude 25.05, while “102.7” alone gives no position at all.
  const [longitude, latitude] = center.split(',').map(part => number(part));
  return longitude !== undefined && latitude !== undefined ? { longitude, latitude } : undefined;
}

export const params = { center: text, auto: flag, addressId: number, choice: choiceOf<LocationRecord>() };

/** Selects the place of an address: on a map that moves under a pin, or by search. */
export default function PoiMapPicker() {
  const { formatMessage } = useIntl();
  const { center, auto, addressId, choice } = useRouteParams(params);
  const returnChoice = useAnswer(choice);
  const leave = useLeave();
  function choose(place: LocationRecord) {
    // With a choice, the screen that asked is still waiting for the place, so no new form is
    // opened.
    if (choice) return returnChoice(place);
    // After a reload the address form is gone, so this opens it again.
    const address = { addressId, addressType: ADDRESS_TYPE_OPTIONS.O2O, place };
    // Replaces the map, so going back from the form doesn't lead here again.
    leave(() => NavigationService.replace('CreateAddress', address));
  }
  const { autoPosition, loading: isLocating } = useCommonPosition();
  const { answer, loading, ask: findNearBy } = useLatestAnswer(amapPoiService.getNearBy, 500);

  // A center in the route takes precedence over the device's position, which is used only with
  // auto. If center can't be read, start stays undefined even with auto. It is also undefined
  // until the device's position is known.
  const start = center ? readCenter(center) : auto && autoPosition ? autoPosition : undefined;
  const { longitude, latitude } = start ?? {};
  // Depends on the two numbers instead of start, because readCenter builds a new object at each
  // render. With the object as a dependency, each answer would render the screen, start another
  // search and so go on without end.
  useEffect(() => {
    if (longitude !== undefined && latitude !== undefined) findNearBy({ longitude, latitude });
  }, [longitude, latitude, findNearBy]);

  // While a search runs, data is undefined, so the list shows its empty component, a spinner.
  // Without places the same component shows the hint. The centring style is applied only in these
  // cases, or it would also affect the rows.
  return (
    <PageContainer trackTitle="选择POI">
      <PoiAutocomplete isHeader handleChoose={choose}>
        <View>
          <MapView
            coordinate={start}
            controls={{
              zoomIn: formatMessage({ id: 'app.map.zoomIn', defaultMessage: '放大' }),
              zoomOut: formatMessage({ id: 'app.map.zoomOut', defaultMessage: '缩小' }),
              locate: formatMessage({ id: 'app.map.locate', defaultMessage: '我的位置' }),
            }}
            onStatusChangeComplete={findNearBy}
            onLocateFailed={() =>
              Toast.info(formatMessage({ id: 'app.map.notLocated', defaultMessage: '无法获取您的位置' }))
            }
            style={styles.map}
          />
          <View style={styles.pin}>
            <Icon type="address" size={42} color="#1296fb" />
          </View>
        </View>
        <FlatList
          keyboardShouldPersistTaps="handled"
          // The last places are no longer near the pin.
          data={loading ? undefined : answer?.pois}
          keyExtractor={({ id, adcode, uid }) => `${id}_${adcode}_${uid}`}
          renderItem={({ item, index }) => (
            <PoiItem item={item} index={index} showNearestLabel handleClick={choose} />
          )}
          ListEmptyComponent={
            loading || isLocating ? (
              <Loading />
            ) : (
              <FormattedMessage
                id="app.map.hint"
                defaultMessage="移动地图或搜索地址，查找附近的地点"
                style={styles.hint}
              />
            )
          }
          contentContainerStyle={!loading && answer?.pois.length ? undefined : styles.empty}
          style={styles.places}
        />
      </PoiAutocomplete>
    </PageContainer>
  );
}

/**
 * The height of 340 is repeated in the pin's position, so both must change together. The pin's top
 * is 170 - 38 = 132, which puts the map's centre 38 below the top of the 42 high icon. The pin
 * takes no touches, so the map can be dragged through it.
 */
const styles = createStyle({
  map: { height: 340 },
  // The tip of the pin is at the centre of the map.
  pin: { position: 'absolute', top: 340 / 2 - 38, alignSelf: 'center', pointerEvents: 'none' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  hint: { text: 'body', color: '$colorTextNote', textAlign: 'center' },
  places: { flex: 1, backgroundColor: '$white' },
});
