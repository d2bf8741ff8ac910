/*
 * Shows the lower part of the item page as tabs for description, specifications and after-sale
 * policy. Detail owns the active tab and the policy request, and DetailTabBar reports presses back
 * to it. The description and specifications come from the item context, whereas the policy is
 * requested when its tab is first opened. DetailContent stays mounted but hidden, so the folding
 * state of its parts survives a change of tab; the other two tabs are mounted anew.
 */
import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { RecordView } from '@/app/shell/record-view';
import { Icon } from '@/components/icon/icon';
import { RichTextBlock } from '@/components/rich-text/html-content-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { getApiItemCategorySalePolicyQueryByCategory } from '@/services/item';
import type { SkuAttribute } from '@/services/types/item-detail';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { useRecord } from '@/utils/hooks/use-record';
import { formatContet, formatHtmlString, hasContent } from '@/utils/rich-text';
import { createStyle } from '@/utils/theme';
import { useItemDetail } from './item-context';

/**
 * The key order is the order of the tabs, and TabKey is derived from the keys, so a new tab also
 * needs its content in Detail.
 */
const TABS = {
  detail: { id: 'trade.itemDetail.detailTabDetail', defaultMessage: '图文详情' },
  args: { id: 'trade.itemDetail.detailTabArg', defaultMessage: '规格参数' },
  policy: { id: 'trade.itemDetail.detailTabPolicy', defaultMessage: '售后服务' },
} as const;
type TabKey = keyof typeof TABS;

/** Tabs with the description, the specifications and the return policy. */
export function Detail() {
  const { businessType, categoryId } = useItemDetail().staticData.itemInfo;
  const [activeTab, setActiveTab] = useState<TabKey>('detail');
  // Turns true on the first visit to the policy tab and never back, so the query for useRecord
  // stays the same when the user leaves the tab.
  const [needsPolicy, setNeedsPolicy] = useState(false);
  // Not in the tab, which would request the policy each time it opens.
  const policy = useRecord(getPolicy, needsPolicy && categoryId ? { categoryId } : undefined);

  // Handles the presses on the tabs. The first press on policy starts the request through
  // needsPolicy, not through refetch.
  function open(tab: TabKey) {
    setActiveTab(tab);
    if (tab !== 'policy') return;
    setNeedsPolicy(true);
    // A failed request is repeated when the tab is pressed again, even if it is already the active
    // one.
    if (policy.error) policy.refetch();
  }
  return (
    <View style={styles.card}>
      <DetailTabBar activeTab={activeTab} setActiveTab={open} businessType={businessType} />
      <View style={styles.content}>
        {/* Stays mounted behind the other tabs, because it is slow to render. */}
        <View style={activeTab === 'detail' ? null : styles.hidden}>
          <DetailContent />
        </View>
        {activeTab === 'args' ? <DetailArgs /> : null}
        {activeTab === 'policy' ? <DetailPolicy policy={policy} /> : null}
      </View>
    </View>
  );
}

interface DetailTabBarProps {
  activeTab: TabKey;
  /**
   * Gets the open function of Detail rather than the plain state setter, because choosing policy
   * must also start its request.
   */
  setActiveTab: (tab: TabKey) => void;
  businessType?: string;
}

function DetailTabBar({ activeTab, setActiveTab, businessType }: DetailTabBarProps) {
  // Items of the business type random get no tab for specifications, so two tabs share the width
  // instead of three.
  const { formatMessage } = useIntl();
  return (
    <View role="tablist" style={styles.tabs}>
      {(Object.keys(TABS) as TabKey[])
        .filter(key => key !== 'args' || businessType !== ITEM_BUSINESS_TYPE_DICT.random)
        .map(key => {
          const isActive = key === activeTab;
          return (
            <PressArea
              key={key}
              role="tab"
              aria-selected={isActive}
              onPress={() => setActiveTab(key)}
              style={[styles.tab, isActive && styles.activeTab]}
            >
              <Text
                numberOfLines={1}
                adjustsFontSizeToFit
                style={[styles.tabText, isActive && styles.activeText]}
              >
                {formatMessage(TABS[key])}
              </Text>
            </PressArea>
          );
        })}
    </View>
  );
}

function DetailContent() {
  // The defaults cover undefined lists only; a null would fail at some or flatMap.
  const { pcDetail = [], wapDetail = [] } = useItemDetail().staticData.itemDetail;
  // One phone part with content is enough to choose the phone version for the whole description.
  // The two versions are never mixed.
  const isForPhones = wapDetail.some(({ detail }) => hasContent(detail));
  // Parts without content are dropped, because flatMap adds nothing for an empty array. With
  // wapDetail holding a blank part and "A", and pcDetail holding "B", the result is ["A"].
  const parts = (isForPhones ? wapDetail : pcDetail).flatMap(({ detail = '' }) =>
    hasContent(detail) ? detail : [],
  );
  if (!parts.length) {
    return (
      <FormattedMessage
        id="trade.itemDetail.detailEmpty"
        defaultMessage="该商品没有商品详情"
        style={styles.nothing}
      />
    );
  }
  // Each part gets its own ContentWrap and so folds separately. The index serves as key because
  // the parts have no id here.
  return parts.map((part, index) => <ContentWrap key={index} content={part} />);
}

/** Texts above this height are collapsed. Content with pictures isn't. */
const FOLD_HEIGHT = 550;

/**
 * Renders one part at full height first, then clips it if the measured height turns out too large.
 * The button to expand or collapse appears only after that.
 */
function ContentWrap({ content }: { content: string }) {
  const [isLong, setIsLong] = useState(false);
  // Starts folded, but has no effect until isLong is true, so short texts are never clipped.
  const [isFolded, setIsFolded] = useState(true);
  // Looks for an img tag in the raw HTML, in upper or lower case, before formatHtmlString changes
  // it.
  const hasPictures = /<img\s/i.test(content);
  return (
    <>
      <View style={isLong && isFolded ? styles.folded : null}>
        <View
          onLayout={({ nativeEvent }) => {
            // The measured view is inside the clipped one and keeps its full height, so folding
            // doesn't alter the result. A height of 550 stays open, 551 folds. isLong is never
            // reset: the height of 0 reported while the tab is hidden leaves it as it is.
            if (!hasPictures && nativeEvent.layout.height > FOLD_HEIGHT) setIsLong(true);
          }}
        >
          <RichTextBlock content={formatHtmlString(content)} />
        </View>
      </View>
      {isLong ? (
        <PressArea aria-expanded={!isFolded} onPress={() => setIsFolded(!isFolded)} style={styles.fold}>
          {isFolded ? (
            <FormattedMessage
              id="trade.itemDetail.ClickExpand"
              defaultMessage="点击展开"
              style={styles.link}
            />
          ) : (
            <FormattedMessage
              id="trade.itemDetail.ClickPackUp"
              defaultMessage="点击收起"
              style={styles.link}
            />
          )}
          <Icon type={isFolded ? 'down' : 'up'} size={12} style={styles.link} />
        </PressArea>
      ) : null}
    </>
  );
}

function DetailArgs() {
  // The first table takes the rows of the last BASIC group, the second joins the rows of all
  // groups that aren't BASIC. For BASIC with a, X with b and Y with c, the tables hold a and then
  // b, c.
  const { otherAttributes: groups = [] } = useItemDetail().staticData.itemInfo;
  const isBasic = ({ group }: { group?: string }) => group === 'BASIC';
  return (
    <View style={styles.tables}>
      <Table
        title={<FormattedMessage id="trade.itemDetail.BasicInformation" defaultMessage="基础信息" />}
        rows={groups.findLast(isBasic)?.otherAttributes}
      />
      <Table
        title={<FormattedMessage id="trade.itemDetail.GeneralInformation" defaultMessage="基础信息" />}
        rows={groups.filter(group => !isBasic(group)).flatMap(({ otherAttributes = [] }) => otherAttributes)}
      />
    </View>
  );
}

function Table({ title, rows = [] }: { title: ReactNode; rows?: SkuAttribute[] }) {
  // Drops the title along with the rows, so an item without such attributes shows no empty frame.
  if (!rows.length) return null;
  return (
    <View style={styles.table}>
      <Text role="heading" style={styles.tableTitle}>
        {title}
      </Text>
      {rows.map(({ attrKey, attrVal }, index) => (
        <View key={index} style={styles.row}>
          <Text style={styles.name}>{attrKey}</Text>
          <Text style={styles.value}>{attrVal}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Unpacks the policy text from the answer. Declared outside the component, so useRecord gets the
 * same function on each render.
 */
async function getPolicy(query: { categoryId: number }) {
  const policy = (await getApiItemCategorySalePolicyQueryByCategory(query))?.afterSalePolicyInfo;
  // A policy without real content becomes undefined, which lets the tab show its text for a
  // missing policy instead of a blank area.
  return hasContent(policy) ? policy : undefined;
}

/**
 * Receives the record from Detail instead of requesting it, since this component is unmounted with
 * each change of tab.
 */
const DetailPolicy = ({ policy }: { policy: ReturnType<typeof useRecord<unknown, string>> }) => (
  <RecordView
    inline
    record={policy}
    style={styles.waiting}
    empty={
      <FormattedMessage
        id="trade.itemDetail.noAfterSalesPolicy"
        defaultMessage="该商品没有售后政策"
        style={styles.nothing}
      />
    }
  >
    {text => <RichTextBlock content={formatContet(text)} />}
  </RecordView>
);

/**
 * The style folded uses the FOLD_HEIGHT that ContentWrap measures against. With two different
 * values, a text could be marked as long without being clipped, or lose more than intended.
 */
const styles = createStyle({
  card: { marginTop: 8, padding: 12, backgroundColor: '$white' },
  tabs: { flexDirection: 'row', padding: 3, borderRadius: 8, backgroundColor: '$colorBackground' },
  tab: { flex: 1, minHeight: 34, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  activeTab: { backgroundColor: '$white' },
  tabText: { text: 'quiet' },
  activeText: { color: '$colorText', fontWeight: '500' },
  // Tall enough to scroll the tabs to the top of the page, and to keep them there on a shorter tab.
  content: { minHeight: 900, paddingTop: 12 },
  hidden: { display: 'none' },
  nothing: { text: 'hint', paddingVertical: 48, textAlign: 'center' },
  waiting: { paddingVertical: 48 },
  folded: { height: FOLD_HEIGHT, overflow: 'hidden' },
  fold: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 44 },
  link: { text: 'link' },
  tables: { gap: 16 },
  table: { borderWidth: 0.5, borderColor: '$colorBorder', borderRadius: 6, overflow: 'hidden' },
  tableTitle: { text: 'title', padding: 10, backgroundColor: '$panelBackground', textAlign: 'center' },
  row: { flexDirection: 'row', borderTopWidth: 0.5, borderColor: '$colorBorder' },
  name: { text: 'quiet', flex: 1, padding: 10, textAlign: 'center' },
  value: {
    text: 'body',
    flex: 2,
    padding: 10,
    paddingLeft: 16,
    borderLeftWidth: 0.5,
    borderColor: '$colorBorder',
  },
});
