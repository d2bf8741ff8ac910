/*
 * Loads what can be wished for with an order, lets the user select destinations, a day or both,
 * and sends the wish. The outer component owns the modal and the request, and the inner one owns
 * the selection. After sending, the order is refreshed through one callback and the sheet closed
 * through the other.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { RecordView } from '@/app/shell/record-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Toast } from '@/kit/toast/toast';
import { momentOf } from '@/platform/china-time';
import { getWishItem, wish } from '@/services/exchange';
import type { WishItem } from '@/services/types/exchange';
import { monthDayText } from '@/utils/date-texts';
import { formatDate } from '@/utils/dates';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { IconButton } from '../icon/icon-button';
import { FootBar } from '../page/foot-bar';
import { Chips } from './chips';

interface WishSheetProps {
  tradeOrderId: number;
  /** Maximum number of destinations. */
  maxCities: number;
  /**
   * Called when the user closes the sheet, and also after a wish was sent.
   */
  onClose: () => void;
  /**
   * Called after the request has returned and before onClose, so that the caller can reload the
   * order.
   */
  onWished: () => void;
}

/** Sheet to wish for destinations or a day in the next draw. */
export function WishSheet({ tradeOrderId, maxCities, onClose, onWished }: WishSheetProps) {
  const { formatMessage } = useIntl();
  // Requested when the sheet is mounted. The form appears only once there is an answer.
  const item = useRecord(getWishItem, { tradeOrderId });
  return (
    <CommonModal
      visible
      transparent
      title={formatMessage({ id: 'box.wish', defaultMessage: '许愿' })}
      onClose={onClose}
      useScrollView={false}
      needSafeBottom={false}
      style={styles.sheet}
    >
      <RecordView record={item}>
        {answer => (
          <Wishes
            item={answer}
            tradeOrderId={tradeOrderId}
            maxCities={maxCities}
            onClose={onClose}
            onWished={onWished}
          />
        )}
      </RecordView>
    </CommonModal>
  );
}

/**
 * Separate from the sheet so that its state begins with a loaded item and needs no handling for a
 * missing one. Either list may be absent, and its section is then left out.
 */
function Wishes({ item, tradeOrderId, maxCities, onClose, onWished }: WishSheetProps & { item: WishItem }) {
  const { formatMessage } = useIntl();
  const { destinationList: places = [], randomDateList: days = [], randomType, randomDate } = item;
  // Codes in the order in which they were pressed, which is also the order in which they are shown
  // and sent.
  const [wished, setWished] = useState<string[]>([]);
  // Unlike destinations, just one day can be selected. Pressing it again clears it.
  const [day, setDay] = useState<string>();
  // Looks up the full places for the codes. A code without a place drops out, because flatMap
  // flattens the empty array away.
  const chosen = wished.flatMap(code => places.find(({ cityCode3 }) => cityCode3 === code) ?? []);

  // Serves both the chips and the delete buttons. With a maximum of 3, a fourth code returns the
  // old array and so changes nothing, while a selected code can still be removed. Working from the
  // old value keeps quick presses from overwriting each other.
  const toggle = (code: string) =>
    setWished(old =>
      old.includes(code) ? old.filter(each => each !== code) : old.length < maxCities ? [...old, code] : old,
    );
  const [send, isSending] = useSubmit(async () => {
    // One of the two is enough. Returning here sends nothing and leaves the sheet open for a
    // selection.
    if (!chosen.length && !day) {
      Toast.info(formatMessage({ id: 'box.choose', defaultMessage: '请选择目的地或时间' }));
      return;
    }
    // Without a selected day, the item's own date is used. If that gives no text either, the field
    // becomes undefined rather than an empty date. A day selected in the list is sent with a time
    // of midnight.
    const isSent = await wish({
      tradeOrderId,
      randomType,
      randomDestination: chosen,
      randomDate: formatDate(momentOf(day ?? randomDate)) || undefined,
    });
    if (isSent) Toast.info(formatMessage({ id: 'box.wished', defaultMessage: '已许愿' }));
    // Not reached if the request throws, so the sheet then stays open with its selection for
    // another attempt.
    onWished();
    onClose();
  });

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        {places.length ? (
          <View style={styles.part}>
            <FormattedMessage
              id="box.wishPlaces"
              defaultMessage="请选择{count}个许愿目的地"
              values={{ count: maxCities }}
              style={styles.title}
            />
            <Chips
              isMultiple
              options={places.map(({ cityCode3, cityNameCn }) => ({ key: cityCode3, name: cityNameCn }))}
              chosen={wished}
              onPress={toggle}
            />
            <View style={styles.wished}>
              <FormattedMessage id="box.wishChosen" defaultMessage="已选：" style={styles.note} />
              {chosen.map(({ cityCode3, cityNameCn = cityCode3 }) => (
                <View key={cityCode3} style={styles.place}>
                  <IconButton
                    icon="shut"
                    size={20}
                    label={`${formatMessage({ id: 'common.action.delete', defaultMessage: '删除' })} ${cityNameCn}`}
                    onPress={() => toggle(cityCode3)}
                    style={styles.remove}
                  />
                  <Text style={styles.note}>{cityNameCn}</Text>
                </View>
              ))}
            </View>
          </View>
        ) : null}
        {days.length ? (
          <View style={styles.part}>
            <FormattedMessage id="box.days" defaultMessage="请选择出发时间" style={styles.title} />
            <Chips
              options={days.map(date => ({ key: date, name: monthDayText(date) }))}
              chosen={day ? [day] : []}
              onPress={date => setDay(old => (old === date ? undefined : date))}
            />
          </View>
        ) : null}
      </ScrollView>
      <FootBar>
        <Button type="primary" disabled={isSending} onPress={send}>
          {formatMessage({ id: 'box.wish', defaultMessage: '许愿' })}
        </Button>
      </FootBar>
    </>
  );
}

/**
 * The row of chosen places is at least 30 high, the height of one place: a button of 28 plus two
 * borders of 1. The first selection therefore doesn't push the content below it down. The radius
 * of 15 is half of that, which rounds the ends fully.
 */
const styles = createStyle({
  // As high as the sheet below, to cover it.
  sheet: {
    height: 'auto',
    minHeight: 400,
    maxHeight: '80%',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  part: { gap: 10 },
  title: { text: 'title' },
  note: { text: 'note' },
  wished: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, minHeight: 30 },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingRight: 10,
    borderWidth: 1,
    borderColor: '$colorBtnBorder',
    borderRadius: 15,
  },
  remove: { width: 28, height: 28 },
});
