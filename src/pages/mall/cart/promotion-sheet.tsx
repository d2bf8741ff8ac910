/*
 * Lets the user pick one shop promotion and one platform promotion for a cart line. The outer
 * component renders the modal and mounts the form only while `line` is set, so the choice starts
 * afresh from the line's selected promotions at each opening. Taps on the radio rows change only
 * the form's local state. The button turns that state into a request entry with `toChoice`, passes
 * the request to the cart through `run` and `cart.change`, and closes the sheet. Closing it in
 * another way drops the local choice.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { RadioRow } from '@/components/form/radio-row';
import { FootBar } from '@/components/page/foot-bar';
import { Section } from '@/components/page/section';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { postApiTradeCartUpdateCampaign } from '@/services/trade';
import type { CartLine } from '@/services/types/trade/cart';
import { createStyle } from '@/utils/theme';
import { useCart } from './cart-context';
import {
  getPromotionInfo,
  NO_PROMOTION,
  type PromotionOption,
  type Promotions,
  toChoice,
} from './line-promotions';
import { PromotionTag } from './promotion-tag';

interface PromotionSheetProps {
  /** The sheet is open while this is set. */
  line?: CartLine;
  onClose: () => void;
}

/** Sheet to choose one promotion of the shop and one of the mall. */
export function PromotionSheet({ line, onClose }: PromotionSheetProps) {
  const { formatMessage } = useIntl();
  return (
    <CommonModal
      visible={!!line}
      title={formatMessage({ id: 'trade.cart.promotionModal.title', defaultMessage: '请选择促销' })}
      onClose={onClose}
      useScrollView={false}
    >
      {line ? <Choice line={line} onClose={onClose} /> : null}
    </CommonModal>
  );
}

/**
 * `Required` makes `line` mandatory here, so the form has no branch for a missing line. The parent
 * keeps to this by mounting it only when a line is set.
 */
function Choice({ line, onClose }: Required<PromotionSheetProps>) {
  const { formatMessage } = useIntl();
  const { cart, run } = useCart();
  // The rest object `info` holds the promotions selected so far. It only seeds the state below.
  const { shopPromotionList, platformPromotionList, ...info } = getPromotionInfo(line);
  // The seed is read on mount only. If the form stays mounted and gets new line data, the user's
  // unsaved choice is kept.
  const [chosen, setChosen] = useState<Promotions>({
    shop: info.selectedShopPromo,
    platform: info.selectedPlatformPromo,
  });

  // Both levels are sent together, even if the user changed only one of them. The sheet closes
  // without waiting for the request, so the outcome has to be handled by `run`.
  function confirm() {
    const cartLines = [toChoice(line.id, chosen)];
    // `params` comes from `cart.change` when it calls back, so the request is built from what the
    // cart supplies then, not from values captured at render.
    run(() => cart.change(params => postApiTradeCartUpdateCampaign({ ...params, cartLines })));
    onClose();
  }

  return (
    <>
      <ScrollView contentContainerStyle={styles.content} style={styles.ground}>
        <FormattedMessage
          id="trade.cart.promotionModal.tip"
          defaultMessage="店铺活动可与平台活动叠加参与，最终的优惠金额以下单页为准。"
          style={styles.tip}
        />
        <Options
          title={formatMessage({
            id: 'trade.cart.promotionModal.shopPromoTitle',
            defaultMessage: '店铺活动',
          })}
          options={shopPromotionList}
          chosen={chosen.shop}
          onChoose={shop => setChosen({ ...chosen, shop })}
          level="SHOP"
        />
        <Options
          title={formatMessage({
            id: 'trade.cart.promotionModal.platformPromoTitle',
            defaultMessage: '平台活动',
          })}
          options={platformPromotionList}
          chosen={chosen.platform}
          onChoose={platform => setChosen({ ...chosen, platform })}
          level="PLATFORM"
        />
      </ScrollView>
      <FootBar>
        <Button type="primary" size="large" capsule onPress={confirm}>
          {formatMessage({ id: 'common.action.complete', defaultMessage: '完成' })}
        </Button>
      </FootBar>
    </>
  );
}

interface OptionsProps {
  title: string;
  /**
   * An empty list hides the whole section, including its title.
   */
  options: PromotionOption[];
  chosen?: PromotionOption;
  onChoose: (option: PromotionOption) => void;
  /**
   * Decides the tag's colours: `SHOP` is styled inside `PromotionTag`, `PLATFORM` by the style
   * passed from here.
   */
  level: 'SHOP' | 'PLATFORM';
}

/**
 * Keeps no state of its own. The chosen row is found by `id`, so it is marked even if `chosen` is
 * a different object from the one in `options`. The row for no promotion is found by identity
 * instead: the list must contain the `NO_PROMOTION` constant itself, since a copy would be drawn
 * as a tagged promotion.
 */
const Options = ({ title, options, chosen, onChoose, level }: OptionsProps) =>
  options.length ? (
    <Section title={title} isList>
      <View role="radiogroup" aria-label={title}>
        {options.map((option, index) => (
          <RadioRow
            key={option.id}
            isChosen={option.id === chosen?.id}
            onPress={() => onChoose(option)}
            style={[styles.row, index === options.length - 1 && styles.last]}
          >
            <View style={styles.words}>
              {option === NO_PROMOTION ? (
                <FormattedMessage
                  id="trade.cart.productNoUsePromoDesc"
                  defaultMessage="不使用优惠"
                  style={styles.text}
                />
              ) : (
                <>
                  <PromotionTag level={level} style={level === 'PLATFORM' && styles.ofPlatform}>
                    {option.playTags}
                  </PromotionTag>
                  <Text style={styles.text}>{option.playDescription}</Text>
                </>
              )}
            </View>
          </RadioRow>
        ))}
      </View>
    </Section>
  ) : null;

/**
 * `ofPlatform` can replace the tag's base colours because `PromotionTag` applies the passed style
 * last. `last` removes the bottom border of the final row, which is index 2 in a list of three.
 */
const styles = createStyle({
  ground: { flex: 1, backgroundColor: '$colorBackground' },
  content: { gap: 8, padding: 12 },
  tip: {
    text: 'small',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: '$radius_common',
    color: '$noticeText',
    backgroundColor: '$noticeBackground',
    overflow: 'hidden',
  },
  row: { paddingVertical: 10 },
  last: { borderBottomWidth: 0 },
  words: { flex: 1, alignItems: 'flex-start', gap: 4 },
  ofPlatform: { color: '$primaryColor', backgroundColor: '$badgeBackgroundLighter' },
  text: { text: 'body' },
});
