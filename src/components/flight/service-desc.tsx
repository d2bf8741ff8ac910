/*
 * Shows the rules of a fare in a sheet with four tabs. Refund, baggage and meal rules come from
 * the props, while the point rules are an article that is requested when its tab is first
 * selected. `ServiceDesc` owns that request and outlives each opening. `Rules` holds the selected
 * tab and is created anew for each opening, so it starts on the refund tab.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useAppConfig } from '@/app/shell/contexts';
import { RecordView } from '@/app/shell/record-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import { getApiItemContentArticleQuery } from '@/services/item';
import type { RefundFeeItem } from '@/services/types/flight/search';
import { useRecord } from '@/utils/hooks/use-record';
import { formatContet } from '@/utils/rich-text';
import { ScrollView } from '../layout/scroll-view';
import { HtmlContentView } from '../rich-text/html-content-view';
import { formatHtml } from '../rich-text/page-templates';
import { BaggageRules, type BaggageRulesProps } from './baggage-rules';
import { PelsaCommonModal } from './pelsa-common-modal';
import { RefundTable, toFeeRows } from './refund-table';
import { serviceStyles as styles } from './service-styles';

/** Rules for one passenger type. */
export interface RefundRuleSection {
  /**
   * Also the React key of the section, so it must be unique within `refundData`.
   */
  title: string;
  desc?: string;
  tab?: RefundFeeItem[];
}

interface ServiceDescProps extends BaggageRulesProps {
  visible: boolean;
  onClose: () => void;
  refundData?: RefundRuleSection[];
  /** By default "无餐食". */
  mealDesc?: string;
  isInter?: boolean;
}

const getPointRules = async (query: { id: number }) => {
  const { article } = await getApiItemContentArticleQuery(query);
  return formatContet(article?.content);
};

/** Sheet with the refund, baggage, meal and point rules of a fare. */
export function ServiceDesc({ visible, onClose, ...rules }: ServiceDescProps) {
  const { formatMessage } = useIntl();
  const { jfffsmId } = useAppConfig();
  // Set by the first visit to the points tab and never reset, so the query stays the same when the
  // sheet closes.
  const [needsPointRules, setNeedsPointRules] = useState(false);
  // Fetched outside the sheet, to keep the response when the sheet closes.
  const pointRules = useRecord(getPointRules, needsPointRules && jfffsmId ? { id: jfffsmId } : undefined);

  // Counts the openings, to reset the sheet even if it opens again during the closing animation.
  const [sheet, setSheet] = useState({ visible, turn: 0 });
  // Set while rendering, so React renders again before it shows a sheet with the old key. Only an
  // opening counts: `turn` goes from 0 to 1 on opening, stays 1 on closing, and becomes 2 on the
  // next opening. The content therefore doesn't jump to the first tab while the sheet closes.
  if (sheet.visible !== visible) setSheet({ visible, turn: sheet.turn + Number(visible) });

  // The first call starts the request by giving `useRecord` a query. Later calls only repeat a
  // request that failed, so selecting the tab again is a retry.
  function loadPointRules() {
    setNeedsPointRules(true);
    if (pointRules.error) pointRules.refresh();
  }

  return (
    <PelsaCommonModal
      visible={visible}
      closeable
      title={formatMessage({ id: 'flights.service.title', defaultMessage: '服务说明' })}
      onClose={onClose}
      isScrollView={false}
      wrapperStyle={styles.sheet}
    >
      <Rules
        key={sheet.turn}
        {...rules}
        pointRules={jfffsmId ? pointRules : undefined}
        onPoints={loadPointRules}
      />
    </PelsaCommonModal>
  );
}

interface RulesProps extends Omit<ServiceDescProps, 'visible' | 'onClose'> {
  /**
   * Undefined if the configuration has no article id. The points tab is then empty.
   */
  pointRules?: ReturnType<typeof useRecord<{ id: number }, string>>;
  onPoints: () => void;
}

/**
 * Index of the points in `tabs`. It has to change with their order, as do the numbers 0 to 2 in
 * the conditions below.
 */
const POINTS = 3;

/**
 * The props that aren't named here go to `BaggageRules`. Of these, `isDQ` also matters for the
 * meals.
 */
function Rules({ refundData = [], mealDesc, isInter = false, pointRules, onPoints, ...baggage }: RulesProps) {
  const { formatMessage } = useIntl();
  const [tab, setTab] = useState(0);
  const tabs = [
    formatMessage({ id: 'flights.service.tab.modification', defaultMessage: '退改' }),
    formatMessage({ id: 'flights.service.tab.luggage', defaultMessage: '行李' }),
    formatMessage({ id: 'flights.service.tab.food', defaultMessage: '餐食' }),
    formatMessage({ id: 'flights.service.tab.points', defaultMessage: '积分' }),
  ];

  function show(index: number) {
    setTab(index);
    if (index === POINTS) onPoints();
  }

  // The key gives each tab a new scroll view, so a tab starts at the top even if the previous one
  // was scrolled down.
  return (
    <>
      <Tabs tabs={tabs.map(title => ({ title }))} onChange={show} />
      <ScrollView key={tab} style={styles.page} contentContainerStyle={styles.content}>
        {/* Otherwise the sheet handles the touches, and the content doesn't scroll. */}
        <View onStartShouldSetResponder={() => true}>
          {tab === 0 ? <RefundRules sections={refundData} /> : null}
          {tab === 1 ? <BaggageRules {...baggage} /> : null}
          {tab === 2 ? <MealRules mealDesc={mealDesc} isSold={!baggage.isDQ && !isInter} /> : null}
          {tab === POINTS && pointRules ? (
            <RecordView record={pointRules} style={styles.waiting}>
              {html => <HtmlContentView source={{ html }} formatHtml={formatHtml} />}
            </RecordView>
          ) : null}
        </View>
      </ScrollView>
    </>
  );
}

function RefundRules({ sections }: { sections: RefundRuleSection[] }) {
  // Covers missing refund data too, because `Rules` replaces it by an empty list.
  if (sections.length === 0) {
    return (
      <FormattedMessage
        id="flights.service.seeNotice"
        defaultMessage="退改规则以产品须知为准"
        style={styles.text}
      />
    );
  }
  // A section without fee rows shows only its title and description.
  return sections.map(({ title, desc, tab }) => {
    const rows = toFeeRows(tab);
    return (
      <View key={title}>
        <Text role="heading" style={styles.heading}>
          {title}
        </Text>
        {rows.length > 0 ? <RefundTable data={rows} /> : null}
        <Text style={[styles.text, styles.refundText]}>{desc}</Text>
      </View>
    );
  });
}

/**
 * The item numbers are part of the messages: the first has 1, and the one about sales has 2 and 3.
 * Only a null or undefined `mealDesc` gets the default text. The sales items are left out for
 * `isDQ` and for `isInter`.
 */
function MealRules({ mealDesc, isSold }: { mealDesc?: string; isSold: boolean }) {
  const { formatMessage } = useIntl();
  return (
    <>
      <FormattedMessage
        id="flights.service.meals"
        defaultMessage="机上餐食"
        role="heading"
        style={styles.heading}
      />
      <FormattedMessage
        id="flights.service.meal"
        defaultMessage="1.{meal}"
        values={{
          meal: mealDesc ?? formatMessage({ id: 'flights.service.noMeal', defaultMessage: '无餐食' }),
        }}
        style={styles.text}
      />
      {isSold ? (
        <FormattedMessage
          id="flights.service.mealsOnSale"
          defaultMessage={
            '2.为了让您在空中尽享舌尖上的温暖，我们为您精心准备了美味餐食，您可在乘坐航班时购买，部分航线支持网上预订，享受价格优惠。\n3.餐食特惠产品，不得单独退订餐食。'
          }
          style={styles.text}
        />
      ) : null}
    </>
  );
}
