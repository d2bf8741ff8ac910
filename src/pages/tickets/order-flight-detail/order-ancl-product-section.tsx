/*
 * Groups the extras of an order by product type and shows each group as an accordion panel, with
 * the group's total in the header and one box per extra inside. The boxes decide through the
 * helpers of `ordered-extras` which buttons they offer, and report presses upwards. The section
 * itself owns the shared state: which panels are open, which voucher code is on display, and the
 * refund dialog with its loading toast. After a refund the order is refetched through `refresh`,
 * and the new `ancls` flow down again.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Accordion, Panel } from '@/components/accordion/accordion';
import { RNBarcode } from '@/components/barcode/barcode';
import { PelsaCommonModal } from '@/components/flight/pelsa-common-modal';
import { SmallButton } from '@/components/order/small-button';
import { Section } from '@/components/page/section';
import { StateText } from '@/components/page/state';
import { FormatFee } from '@/components/price/format-fee';
import { EXTRA_STATES } from '@/components/ticket-order/ticket-states';
import { useAnclRefundModal } from '@/components/ticket-order/use-ancl-refund-modal';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { NavigationService } from '@/platform/navigation';
import { ORDER_ANCL_PRODUCT_MAP } from '@/utils/constants/ancillaries';
import { sumYuan } from '@/utils/numbers';
import { createStyle } from '@/utils/theme';
import { hasVoucher, isGift, isReturnable, type OrderedExtra, priceOf, quantityOf } from './ordered-extras';

interface OrderAnclProductSectionProps {
  ancls: OrderedExtra[];
  orderNo: string;
  /** Refetches the order. */
  refresh: () => void;
}

/** The extras of an order, by type. */
export function OrderAnclProductSection({ ancls, orderNo, refresh }: OrderAnclProductSectionProps) {
  const { formatMessage } = useIntl();
  const { openModal, isRefunding } = useAnclRefundModal();
  // The code and the visibility are kept apart. Closing the dialog flips only the flag, so the
  // barcode keeps its value until another voucher is opened.
  const [voucher, setVoucher] = useState('');
  const [showsVoucher, setShowsVoucher] = useState(false);
  // The lounge starts expanded, because travellers need its code.
  const [openKinds, setOpenKinds] = useState(['XXS']);

  // Walking the map's keys fixes the order of the panels, whatever the order of the extras. A
  // product type without an entry in the map gets no panel, and a type that the order lacks is
  // dropped.
  const kinds = Object.keys(ORDER_ANCL_PRODUCT_MAP).filter(kind =>
    ancls.some(({ productType }) => productType === kind),
  );
  // Must stay below the hooks: the extras can appear or disappear with a refetch, and React needs
  // the same hooks on each render.
  if (!kinds.length) return null;

  function showVoucher({ verificationCode }: OrderedExtra) {
    // An extra can have the button before its code exists. The traveller then gets a hint to look
    // again the day before departure, and the dialog stays shut.
    if (!verificationCode) {
      Toast.info(
        formatMessage({
          id: 'tickets.extras.noCode',
          defaultMessage: '核销码暂未生成，请出行前一天查看',
        }),
      );
      return;
    }
    setVoucher(verificationCode);
    setShowsVoucher(true);
  }

  // The accordion speaks in positions, the state in product types, so both directions are
  // translated. If `kinds` is ['BX', 'XXS'] and 'XXS' is open, the accordion gets [1]; when it
  // reports [0, 1], the state becomes ['BX', 'XXS']. Keeping types means that a panel stays open
  // when a refetch shifts its position. An open type that the order lacks yields no position and
  // does no harm.
  return (
    <Section title={formatMessage({ id: 'tickets.extras.title', defaultMessage: '附加服务' })}>
      <View style={styles.kinds}>
        <Accordion
          activeSections={kinds.flatMap((kind, place) => (openKinds.includes(kind) ? place : []))}
          onChange={places => setOpenKinds(places.flatMap(place => kinds[place] ?? []))}
        >
          {kinds.map((kind, place) => {
            // Never empty, because `kinds` holds only types that at least one extra has. The
            // position serves as key for lines without a `subOrderId`.
            const lines = ancls.filter(({ productType }) => productType === kind);
            return (
              <Panel
                key={kind}
                header={<KindHeader kind={kind} lines={lines} />}
                style={place > 0 && styles.later}
              >
                {lines.map((line, index) => (
                  <Line
                    key={line.subOrderId ?? index}
                    line={line}
                    onRefund={() => openModal({ item: line, orderNo, refresh })}
                    onShowVoucher={() => showVoucher(line)}
                  />
                ))}
              </Panel>
            );
          })}
        </Accordion>
      </View>
      <PelsaCommonModal
        visible={showsVoucher}
        title={formatMessage({ id: 'tickets.extras.voucher', defaultMessage: '贵宾室核销' })}
        closeable
        onClose={() => setShowsVoucher(false)}
      >
        <View style={styles.voucher}>
          <RNBarcode value={voucher} size={200} />
          <Text selectable style={styles.code}>
            {voucher}
          </Text>
        </View>
      </PelsaCommonModal>
      <Loading toast visible={isRefunding} />
    </Section>
  );
}

function KindHeader({ kind, lines }: { kind: string; lines: OrderedExtra[] }) {
  const { formatMessage } = useIntl();
  // The first line speaks for the group: its product name and article stand for the lines after
  // it. The default keeps the destructuring from failing on an empty list.
  const [{ productName = '', h5Id } = {}] = lines;
  // Serves twice: as the title of the article screen and, set in book title marks by a second
  // message, as the text of the link.
  const title = formatMessage(
    { id: 'tickets.extras.notice', defaultMessage: '{product}须知' },
    { product: productName },
  );
  // The notice link needs both one of the two listed types and an article id. The total adds price
  // times count over the lines, so two at 40 and one at 30 give 110.
  return (
    <View style={styles.kind}>
      <Text style={styles.name}>{ORDER_ANCL_PRODUCT_MAP[kind]?.()}</Text>
      {['MP', 'XXS'].includes(kind) && h5Id ? (
        <PressArea
          hitSlop={8}
          onPress={() => NavigationService.navigate('Article', { title, articleId: h5Id })}
          style={styles.notice}
        >
          <Text style={styles.link}>
            {formatMessage({ id: 'tickets.extras.noticeLink', defaultMessage: '《{title}》' }, { title })}
          </Text>
        </PressArea>
      ) : null}
      <FormatFee fee={sumYuan(...lines.map(priceOf))} bold padFloat={false} style={styles.total} />
    </View>
  );
}

interface LineProps {
  line: OrderedExtra;
  onRefund: () => void;
  onShowVoucher: () => void;
}

function Line({ line, onRefund, onShowVoucher }: LineProps) {
  const { formatMessage } = useIntl();
  const { name, flight, productType, productName, status, statusDesc, salePrice } = line;
  // A printed itinerary never shows a ticket state in its foot row. Neither does a line without a
  // sale price, so free extras are left with the gift label or a zero price.
  const isMail = productType === 'XCDJS';
  // The lounge's own status text appears beside the name in addition to the state below. The two
  // buttons are decided independently: a lounge that can be refunded may show both, and a line
  // with neither keeps an empty foot row.
  return (
    <View style={styles.line}>
      <View style={styles.head}>
        <Text numberOfLines={2} style={styles.product}>
          {[name, productName].filter(Boolean).join(' ')}
          <Text style={styles.quantity}> {quantityOf(line)}</Text>
        </Text>
        {productType === 'XXS' && statusDesc ? (
          <Text style={[styles.quantity, styles.status]}>{statusDesc}</Text>
        ) : null}
        {isGift(line) ? (
          <Text style={styles.name}>
            {formatMessage({ id: 'tickets.extras.gift', defaultMessage: '赠送' })}
          </Text>
        ) : (
          <FormatFee fee={priceOf(line)} size={14} />
        )}
      </View>
      {flight ? <Text style={styles.note}>{flight}</Text> : null}
      <LineNote line={line} />
      <View style={styles.foot}>
        {status && !isMail && salePrice ? <StateText isSmall state={EXTRA_STATES[status]} /> : null}
        <View style={styles.buttons}>
          {isReturnable(line) ? (
            <SmallButton
              label={formatMessage({ id: 'tickets.action.refundExtras', defaultMessage: '单独退订' })}
              onPress={onRefund}
            />
          ) : null}
          {hasVoucher(line) ? (
            <SmallButton
              label={formatMessage({ id: 'tickets.extras.showCode', defaultMessage: '查看券码' })}
              onPress={onShowVoucher}
            />
          ) : null}
        </View>
      </View>
    </View>
  );
}

/** The policy number of an insurance, or the address of a printed itinerary. */
function LineNote({ line }: { line: OrderedExtra }) {
  const { formatMessage } = useIntl();
  const { productType, insurancePolicyNo, contact, address = [] } = line;
  // Insurance without a policy number falls through to the next check and shows nothing.
  if (productType === 'BX' && insurancePolicyNo) {
    return (
      <Text style={styles.note}>
        {formatMessage(
          { id: 'tickets.extras.policy', defaultMessage: '保单号：{number}' },
          { number: insurancePolicyNo },
        )}
      </Text>
    );
  }
  if (productType !== 'XCDJS') return null;
  // Only the first address is used. Its inner `address` field is renamed to avoid a clash with the
  // list, and the empty defaults keep the word "undefined" out of the joined text when a part is
  // missing.
  const [{ prov = '', city = '', address: street = '' } = {}] = address;
  return (
    <>
      <Text style={styles.note}>
        {formatMessage(
          { id: 'tickets.extras.phone', defaultMessage: '电话：{number}' },
          { number: contact?.mobile ?? '' },
        )}
      </Text>
      <Text style={styles.note}>
        {formatMessage(
          { id: 'tickets.extras.address', defaultMessage: '地址：{address}' },
          { address: prov + city + street },
        )}
      </Text>
    </>
  );
}

/**
 * In the head row the product text may shrink and has an automatic right margin, which lets a long
 * name wrap while the price stays at the right edge. The status must not shrink, so it keeps its
 * full width.
 */
const styles = createStyle({
  kinds: { marginVertical: -12 },
  later: { borderTopWidth: 0.5, borderColor: '$colorBorder' },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { text: 'body' },
  notice: { flexShrink: 1 },
  link: { text: 'small', color: '$primaryColor', lineHeight: 20 },
  total: { marginLeft: 'auto' },
  line: {
    gap: 4,
    marginBottom: 8,
    padding: 12,
    borderRadius: '$radius_common',
    backgroundColor: '$panelBackground',
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  product: { text: 'body', flexShrink: 1, marginRight: 'auto' },
  quantity: { text: 'hint', lineHeight: 20 },
  status: { flexShrink: 0 },
  note: { text: 'hint' },
  foot: { flexDirection: 'row', alignItems: 'center' },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    flexShrink: 1,
    gap: 8,
    marginLeft: 'auto',
  },
  voucher: { alignItems: 'center', gap: 12, paddingTop: 16, paddingBottom: 32 },
  code: { text: 'large', letterSpacing: 1 },
});
