/*
 * Renders the button of an order list that opens a drawer with the filters of one tab. A table
 * gives the tab its chip groups and day ranges, and the drawer builds its sections from that
 * table. What the user picks gathers in a local draft, which reaches the parent through `onChange`
 * on confirming. A reset goes to the parent at once.
 */
import { useState } from 'react';
import { FilterDay } from '@/components/filter-drawer/filter-day';
import { FilterDrawer, FilterForm } from '@/components/filter-drawer/filter-drawer';
import { FilterChips, FilterSection } from '@/components/filter-drawer/filter-section';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { PRODUCT_STATUS_OPTIONS, PRODUCT_TYPE_OPTIONS } from '@/utils/constants/ancillaries';
import { SHOP_PRODUCT_TYPE_OPTIONS, statusMap } from '@/utils/constants/mall-orders';
import { ORDER_FILTER_OPTIONS } from '@/utils/constants/ticket-orders';
import { createStyle } from '@/utils/theme';
import { ALL_ORDERS, type OrderFilters, type OrderTab } from '../order-filters';

/**
 * Ties the table below to the filters, so a field name that `OrderFilters` lacks doesn't compile.
 */
type Field = keyof OrderFilters;
interface Choice {
  field: Field;
  title: MessageDescriptor;
  options: readonly { key: string; title: () => string }[];
}
interface Days {
  from: Field;
  to: Field;
  title: MessageDescriptor;
}

/**
 * A descriptor rather than a text, because the table is built at import, while `formatMessage` is
 * only at hand inside a component.
 */
const STATUS: MessageDescriptor = { id: 'order.filter.status', defaultMessage: '订单状态' };
/**
 * Shared by the flight and extras tabs. The shop tab has a range of its own, for the day of
 * ordering alone.
 */
const TICKET_DAYS: Days[] = [
  {
    from: 'startDepDate',
    to: 'endDepDate',
    title: { id: 'order.filter.departure', defaultMessage: '起飞日期' },
  },
  {
    from: 'startBookDate',
    to: 'endBookDate',
    title: { id: 'order.filter.booked', defaultMessage: '预定日期' },
  },
];

/**
 * Sections appear in the order of these arrays, chips before days. `field` and `from` also serve
 * as React keys, so neither may repeat within its array. A new `OrderTab` needs an entry here to
 * compile.
 */
const FIELDS: Record<OrderTab, { choices: Choice[]; days: Days[] }> = {
  flight: {
    choices: [{ field: 'orderStatus', title: STATUS, options: ORDER_FILTER_OPTIONS }],
    days: TICKET_DAYS,
  },
  extraService: {
    choices: [
      { field: 'orderStatus', title: STATUS, options: PRODUCT_STATUS_OPTIONS },
      {
        field: 'productType',
        title: { id: 'order.filter.orderType', defaultMessage: '订单类型' },
        options: PRODUCT_TYPE_OPTIONS,
      },
    ],
    days: TICKET_DAYS,
  },
  shop: {
    choices: [
      {
        field: 'productType',
        title: { id: 'order.filter.productType', defaultMessage: '产品类型' },
        options: SHOP_PRODUCT_TYPE_OPTIONS,
      },
      { field: 'orderStatus', title: STATUS, options: statusMap },
    ],
    days: [
      {
        from: 'startBookDate',
        to: 'endBookDate',
        title: { id: 'order.filter.ordered', defaultMessage: '下单日期' },
      },
    ],
  },
};

interface OrderFilterProps {
  tab: OrderTab;
  filters: OrderFilters;
  onChange: (filters: OrderFilters) => void;
}

/** Button that opens the filters of an order list. */
export function OrderFilter(props: OrderFilterProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <PressArea onPress={() => setIsOpen(true)} style={styles.button}>
        <Icon type="filter" size={16} color="#A1A1A1" />
        <FormattedMessage id="order.filter.button" defaultMessage="筛选" style={styles.buttonText} />
      </PressArea>
      <FilterDrawer visible={isOpen} onClose={close}>
        <Filters {...props} onClose={close} />
      </FilterDrawer>
    </>
  );
}

/**
 * Holds the draft. It is copied from `filters` on mounting, so later changes of that prop don't
 * reach it while the form stays mounted.
 */
function Filters({ tab, filters, onChange, onClose }: OrderFilterProps & { onClose: () => void }) {
  const { formatMessage } = useIntl();
  // The order type can't be chosen here, so it is removed from the filters.
  const [chosen, setChosen] = useState<OrderFilters>({ ...filters, orderType: undefined });
  // Merges into the latest draft, so two fields set in quick succession both survive. A call
  // without a value stores `undefined`, which clears that field and leaves the others alone.
  const choose = (field: Field) => (value?: string) => setChosen(old => ({ ...old, [field]: value }));
  const { choices, days } = FIELDS[tab];
  return (
    <FilterForm
      title={formatMessage({ id: 'order.filter.title', defaultMessage: '全部筛选' })}
      onClose={onClose}
      onReset={() => {
        // Both calls are needed: the first clears what the form shows, the second changes the
        // list. Unlike confirming, this doesn't call `onClose`.
        setChosen(ALL_ORDERS[tab]);
        onChange(ALL_ORDERS[tab]);
      }}
      onConfirm={() => {
        // Passes a full set of filters, not a patch. Unless a reset replaced them, fields without
        // a control on this tab go back as they came, apart from `orderType`.
        onChange(chosen);
        onClose();
      }}
    >
      {choices.map(({ field, title, options }) => (
        <FilterSection key={field} title={formatMessage(title)}>
          <FilterChips options={options} value={chosen[field]} onChange={choose(field)} />
        </FilterSection>
      ))}
      {days.map(({ from, to, title }) => (
        <FilterSection key={from} title={formatMessage(title)}>
          <FilterDay
            title={formatMessage({ id: 'order.filter.from', defaultMessage: '起始时间' })}
            value={chosen[from]}
            onChange={choose(from)}
          />
          <FilterDay
            title={formatMessage({ id: 'order.filter.to', defaultMessage: '结束时间' })}
            value={chosen[to]}
            onChange={choose(to)}
          />
        </FilterSection>
      ))}
    </FilterForm>
  );
}

const styles = createStyle({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 77,
    paddingHorizontal: 8,
    borderLeftWidth: 1,
    borderColor: '$colorBorder',
  },
  buttonText: { text: 'quiet' },
});
