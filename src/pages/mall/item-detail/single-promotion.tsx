/*
 * Shows a coloured bar for a current or upcoming promotion, with its price, a countdown and access
 * to its rules. SinglePromotion gets the promotion from findShownPromotion and its look from
 * PROMOTIONS. When the countdown ends, useReloadAfterCountdown shows a loading toast, waits for
 * CHANGE_DELAY and then reloads the item, which brings the next stage or removes the bar. The
 * article about the rules is requested along with the bar, and RuleDetail displays it in a sheet
 * once the user asks for it.
 */
import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { CommonModal } from '@/app/shell/common-modal';
import { useEnv } from '@/app/shell/contexts';
import { RecordView } from '@/app/shell/record-view';
import { Countdown } from '@/components/countdown/countdown';
import { Icon } from '@/components/icon/icon';
import { IconButton } from '@/components/icon/icon-button';
import { Wrapper } from '@/components/layout/wrapper';
import { FormatFee } from '@/components/price/format-fee';
import { FormerPrice } from '@/components/price/former-price';
import { HtmlContentView } from '@/components/rich-text/html-content-view';
import { formatHtml } from '@/components/rich-text/page-templates';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { useFrontCheck } from '@/platform/navigation';
import { getApiItemContentArticleQuery } from '@/services/item';
import type { Article } from '@/services/types/content';
import type { Id } from '@/services/types/query';
import { PRESALE_TYPE } from '@/utils/constants/promotions';
import { useRecord } from '@/utils/hooks/use-record';
import { formatHtmlString } from '@/utils/rich-text';
import { createStyle, themes, whiteTextShadow } from '@/utils/theme';
import { useItemDetail } from './item-context';
import type { PromotionType } from './item-data';
import { findShownPromotion, PROMOTIONS } from './promotions';

/** Time that the back end needs to start or end a promotion, in milliseconds. */
const CHANGE_DELAY = 4000;

/** Shows the price of a current or upcoming promotion, with a countdown. */
export function SinglePromotion() {
  const { formatMessage } = useIntl();
  const { memberInfo } = useCommonData();
  const env = useEnv();
  const { dynamicData } = useItemDetail();
  // Whether the sheet with the rules is open, not whether there are any rules.
  const [hasRules, setHasRules] = useState(false);
  const promotion = findShownPromotion(dynamicData, memberInfo?.isPaid);
  // The key names one stage of one promotion. For an activity with the id 7 it changes from
  // "7false" to "7true" at the start, so the countdown to the start and the one to the end can
  // each cause a reload.
  const [isOver, end] = useReloadAfterCountdown(promotion && `${promotion.activity.id}${promotion.isStart}`);
  // The type comes from the item itself because promotion may be undefined here, and the hook for
  // the article has to run before the return below.
  const type = dynamicData.singlePromotion?.promotionType;
  // If the environment has no article for this type, there is no query, and the button for the
  // rules is left out.
  const articleId = type && env[PROMOTIONS[type].ruleArticle];
  const rules = useRecord(getArticle, articleId ? { id: articleId } : undefined, { showsCached: true });
  if (!promotion) return null;

  const { promotionType, isStart, startsAt, endsAt, price, activity } = promotion;
  // Counts down to the end of a running promotion, or else to the start of an upcoming one.
  // Without that time, both the countdown and its caption are left out.
  const until = isStart ? endsAt : startsAt;
  const { name, icon, colors } = PROMOTIONS[promotionType];
  const label = formatMessage(name);
  const { originalPrc } = dynamicData.sku;
  // For a pre-sale, price is the presellPay if there is one, so the text below it says whether
  // this is the full amount or a deposit. With a presellPay of 50 and an activityPrice of 200, the
  // bar shows 50. Other promotions show the former price there, if it is set and not zero.
  return (
    <>
      <Wrapper start={colors[0]} end={colors[1]} style={styles.bar}>
        <View style={styles.kind}>
          <Text numberOfLines={2} maxFontSizeMultiplier={1.3} style={styles.name}>
            {label}
          </Text>
          <Icon type={icon} size={18} color={themes.$white} />
        </View>
        <View style={styles.prices}>
          <FormatFee
            needComma
            fee={price}
            size={20}
            sideSize={16}
            color={themes.$white}
            bold
            style={styles.price}
          />
          {promotionType === 'PRESELL' ? (
            activity.preSellPayTypeDict === PRESALE_TYPE.payAll ? (
              <FormattedMessage
                id="trade.itemDetail.promotion.fullPayment"
                defaultMessage="全款"
                style={styles.text}
              />
            ) : (
              <FormattedMessage
                id="trade.itemDetail.promotion.presellPre"
                defaultMessage="订金"
                style={styles.text}
              />
            )
          ) : originalPrc ? (
            <FormerPrice price={originalPrc} style={styles.text} />
          ) : null}
        </View>
        <View style={styles.time}>
          <View style={styles.until}>
            {articleId ? (
              <IconButton
                icon="information"
                size={14}
                label={formatMessage(PROMOTIONS[promotionType].ruleTitle)}
                onPress={() => setHasRules(true)}
                style={styles.rules}
                iconStyle={styles.rulesIcon}
              />
            ) : null}
            {until ? (
              <Text numberOfLines={1} style={styles.text}>
                {isStart
                  ? formatMessage(
                      { id: 'trade.itemDetail.promotion.startLabel', defaultMessage: '距{label}结束' },
                      { label },
                    )
                  : formatMessage(
                      { id: 'trade.itemDetail.promotion.unStartLabel', defaultMessage: '距{label}开始' },
                      { label },
                    )}
              </Text>
            ) : null}
          </View>
          {until ? (
            <Countdown until={until} onEnd={end} boxColor="rgba(0, 0, 0, 0.35)" style={styles.days} />
          ) : null}
        </View>
      </Wrapper>
      <RuleDetail
        promotionType={promotionType}
        article={rules}
        visible={hasRules}
        onHide={() => setHasRules(false)}
      />
      <Loading toast visible={isOver} />
    </>
  );
}

/** Reloads the price some time after a countdown has ended, unless the user is on another screen. */
function useReloadAfterCountdown(stage?: string) {
  const { reload } = useItemDetail();
  const isInFront = useFrontCheck();
  const [isOver, setIsOver] = useState(false);
  // Reloads only once for each promotion. Otherwise it would never stop if the back end is late.
  const ended = useRef<string>(undefined);
  // Holds the latest reload, so the timer can call it without having it as a dependency. Otherwise
  // a new function after a render would restart the wait.
  const ask = useRef(reload);
  // Without a dependency list this runs after every render, which keeps the ref current.
  useEffect(() => {
    ask.current = reload;
  });
  useEffect(() => {
    if (!isOver) return;
    // The toast is hidden before the reload begins, and resetting isOver lets a later stage start
    // the timer again.
    const timer = setTimeout(() => {
      setIsOver(false);
      ask.current();
    }, CHANGE_DELAY);
    // Leaving the page during the wait cancels the reload.
    return () => clearTimeout(timer);
  }, [isOver]);
  function end() {
    // If the user is elsewhere, the stage isn't recorded, so a later call for it can still reload.
    // Once recorded, it is ignored: if the data still says "7false" after the reload, a countdown
    // that ends again does nothing.
    if (!isInFront() || ended.current === stage) return;
    ended.current = stage;
    setIsOver(true);
  }
  // The assertion keeps this a pair, so that callers get a boolean and a function and not an array
  // of either.
  return [isOver, end] as const;
}

/**
 * Unwraps the article from the response. As it is defined outside the component, useRecord gets
 * the same function on every render.
 */
const getArticle = async (query: { id: Id }) => (await getApiItemContentArticleQuery(query)).article;

interface RuleDetailProps {
  promotionType: PromotionType;
  /**
   * Taken from RecordView's own props, so the type follows what that component accepts.
   */
  article: ComponentProps<typeof RecordView<Article>>['record'];
  visible: boolean;
  onHide: () => void;
}

function RuleDetail({ promotionType, article, visible, onHide }: RuleDetailProps) {
  const { formatMessage } = useIntl();
  // The modal's own scrolling is off and the sheet has a fixed share of the height, which gives
  // the article view a definite space to fill. The footer button and the close action both call
  // onHide.
  return (
    <CommonModal
      visible={visible}
      title={formatMessage(PROMOTIONS[promotionType].ruleTitle)}
      onClose={onHide}
      useScrollView={false}
      footerProps={{
        btnText: formatMessage({ id: 'trade.itemDetail.promotionDesc.btn', defaultMessage: '知道了' }),
        onPress: onHide,
      }}
      style={styles.sheet}
    >
      <RecordView record={article}>
        {({ content }) => (
          <HtmlContentView
            fill
            source={{ html: formatHtmlString(content) }}
            formatHtml={formatHtml}
            style={styles.article}
          />
        )}
      </RecordView>
    </CommonModal>
  );
}

const styles = createStyle({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 64, paddingHorizontal: 12 },
  kind: {
    maxWidth: 72,
    alignItems: 'center',
    gap: 2,
    paddingRight: 10,
    paddingVertical: 2,
    borderRightWidth: 1,
    borderColor: '$whiteLine',
  },
  name: { text: 'title', color: '$white', textAlign: 'center', ...whiteTextShadow },
  prices: { flex: 1 },
  text: { text: 'small', color: '$white', ...whiteTextShadow },
  price: whiteTextShadow,
  time: { alignItems: 'flex-end', gap: 4 },
  until: { flexDirection: 'row', alignItems: 'center' },
  rules: { width: 24, height: 18 },
  rulesIcon: { color: '$white' },
  days: { color: '$white', ...whiteTextShadow },
  sheet: { height: '60%' },
  article: { paddingHorizontal: 16 },
});
