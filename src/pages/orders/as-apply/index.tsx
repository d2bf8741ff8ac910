/*
 * Reads the order, its lines and the type from the route and opens the matching form, or says that
 * nothing can be applied for if the ids are missing. With a type in the route, the form opens
 * directly. Otherwise the order is loaded first to find the types that it allows, and the user
 * chooses among them. The form values and the state of sending are held above the typed form, so
 * they outlive a change of type, while the rest of that form starts anew.
 */
import { useRef, useState } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { useForm } from '@/components/form/use-form';
import { ScrollView } from '@/components/layout/scroll-view';
import { APPLY_TYPES, applyTypesIn, TypeSheet } from '@/components/order/type-sheet';
import { Row, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { postApiTradeOrderDetail } from '@/services/trade';
import type { ApplyType } from '@/services/types/trade/after-sales';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { NoAfterSales } from '../no-after-sales';
import { Application, type ApplicationProps } from './application';
import type { Values } from './to-application';
import { useApply } from './use-apply';
import type { ApplicationTarget } from './use-preview';

/**
 * The ids are read as text. An `asType` outside this list isn't accepted as a type.
 */
export const params = {
  tradeOrderId: needed(text),
  /** One id, or several separated by commas. */
  tradeOrderLineId: needed(text),
  asType: oneOf('SALE_REFUND', 'SALE_RETURN', 'SALE_EXCHANGE', 'SALE_CANCEL_BEFORE_SHIP'),
  reverseReason: text,
};

/** Form to apply for a refund, a return, an exchange or a cancellation. */
export default function AsApply() {
  const { formatMessage } = useIntl();
  useLoginOnly();
  const { tradeOrderId, tradeOrderLineId = '', asType, reverseReason } = useRouteParams(params);
  // Drops parts that are empty, zero or not a number: "70404,,x" leaves just "70404". If nothing
  // remains, the page shows that there is nothing to apply for.
  const lineIds = tradeOrderLineId.split(',').filter(id => Number(id));
  return (
    <PageContainer title={formatMessage({ id: 'trade.asApply.appleAfterSales', defaultMessage: '申请售后' })}>
      {tradeOrderId && lineIds.length ? (
        <ItemsApplication key={tradeOrderLineId} {...{ tradeOrderId, lineIds, asType, reverseReason }} />
      ) : (
        <NoAfterSales />
      )}
    </PageContainer>
  );
}

/** The props of `Application` that don't depend on its type. */
type CommonProps = Omit<ApplicationProps, 'asType' | 'top'>;

/**
 * `useApply` and `useForm` are called here and not in the form, because the form is mounted anew
 * for each type. Moving them down would lose the description on a change of type.
 */
function ItemsApplication({ asType, ...target }: Omit<ApplicationTarget, 'asType'> & { asType?: ApplyType }) {
  const common = { ...target, ...useApply(), form: useForm<Values>() };
  return asType ? (
    <Application key={asType} {...common} asType={asType} />
  ) : (
    <ApplicationWithTypeChoice {...common} />
  );
}

/** Lets the user choose a type of application that the order allows, if the route doesn't contain one. */
function ApplicationWithTypeChoice(common: CommonProps) {
  const { tradeOrderId, lineIds, isApplying } = common;
  const order = useRecord(postApiTradeOrderDetail, { tradeOrderId });
  // The types that were last allowed while nothing was being sent. A ref is enough, as it is
  // written and read in the same rendering.
  const offered = useRef<ApplyType[]>([]);
  return (
    <RecordView record={order} notFound={reason => <NoAfterSales reason={reason} />}>
      {({ availableReverseTypes, tradeOrderLineList = [] }) => {
        // The first of the chosen lines that the order contains decides for the others too. Its
        // own types go before those of the order. An empty list on the line counts as an answer
        // and doesn't fall back to the order.
        const line = tradeOrderLineList.find(({ id }) => lineIds.includes(String(id)));
        // An order that lists no types allows all of them.
        const types = applyTypesIn(
          line?.availableReverseTypes ?? availableReverseTypes ?? Object.keys(APPLY_TYPES),
        );
        // An application that is being sent may leave nothing else to apply for. Its form stays open.
        if (!isApplying) offered.current = types;
        // During sending, the earlier types keep `TypeChoice` mounted, and with it the form, even
        // if the reloaded order allows nothing more.
        return offered.current.length ? <TypeChoice {...common} types={offered.current} /> : <NoAfterSales />;
      }}
    </RecordView>
  );
}

function TypeChoice({ types, ...common }: CommonProps & { types: ApplyType[] }) {
  const { formatMessage } = useIntl();
  // May name a type that is no longer offered, so the code below works with `chosen` instead.
  const [wanted, setWanted] = useState<ApplyType>();
  // An item that could be cancelled may have been sent in the meantime.
  const chosen = types.find(type => types.length === 1 || type === wanted);
  const [isChoosing, setIsChoosing] = useState(false);
  const row = (
    <Section isList>
      <Row
        label={formatMessage({ id: 'orders.apply.kind', defaultMessage: '售后类型' })}
        value={
          chosen
            ? APPLY_TYPES[chosen]()
            : formatMessage({ id: 'trade.asApply.pleaseSelect', defaultMessage: '请选择' })
        }
        onPress={types.length > 1 ? () => setIsChoosing(true) : undefined}
      />
    </Section>
  );
  // The row is shown in either case: inside the form as its `top`, or alone until there is a type.
  return (
    <>
      {chosen ? (
        <Application key={chosen} {...common} asType={chosen} top={row} />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>{row}</ScrollView>
      )}
      {isChoosing ? (
        <TypeSheet
          types={types}
          chosen={chosen}
          onChoose={type => {
            // A different type changes the key of `Application`, which discards the quantities and
            // replacements of the former one.
            setWanted(type);
            setIsChoosing(false);
          }}
          onClose={() => setIsChoosing(false)}
        />
      ) : null}
    </>
  );
}

const styles = createStyle({ content: { paddingHorizontal: 12, paddingTop: 8 } });
