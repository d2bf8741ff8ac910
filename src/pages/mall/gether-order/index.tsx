/*
 * Shows the items of a campaign above a footer with the cart total and the progress towards the
 * benefit. The route parameters select the part of the cart to request, and the answer goes to the
 * footer. Adding an item refreshes that answer, so the tip follows the cart. Choosing a sort order
 * replaces this page with the search screen and hands the options on.
 */
import { Text } from 'react-native';
import { useRouteParams } from '@/app/shell/route-params';
import { FootBar, FootSum } from '@/components/page/foot-bar';
import { ActivityText } from '@/components/search/activity-text';
import { SearchProvider } from '@/components/search/search-context';
import { SearchLayout } from '@/components/search/search-layout';
import { type GatherOrder, searchParams } from '@/components/search/search-params';
import { usePlace } from '@/components/search/use-place';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import { getQuietMode, quietly } from '@/services/quietly';
import { postApiTradeCartPartialRender } from '@/services/trade';
import type { PartialCart } from '@/services/types/trade/cart';
import { getCartParams } from '@/utils/cart-params';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle, themes } from '@/utils/theme';
import { getActivityText } from './campaign-tip';

export const params = searchParams;

/** Loads the part of the cart that belongs to the campaign. */
const getPartialCart = async ({
  campaignId,
  campaignGroupType,
  ...scope
}: GatherOrder & { campaignId: number }) => {
  // Read now, because it no longer applies after the `await`.
  const errorDisplay = getQuietMode() ?? 'toast';
  // The campaign id and its group type are kept out of the scope. The id is added below under the
  // key for its group, so a request never carries both keys.
  const cart = await getCartParams(scope);
  // Applies the mode read above to the request, which starts only after the pause.
  return quietly(
    () =>
      postApiTradeCartPartialRender({
        ...cart,
        ...(campaignGroupType === 'SHOP' && { selectShopCampaign: campaignId }),
        ...(campaignGroupType === 'PLATFORM' && { selectPlatformCampaign: campaignId }),
      }),
    errorDisplay,
  );
};

/** Lists the items of a campaign, and shows what is missing to reach its threshold. */
export default function GetherOrder() {
  const { campaignId, optionalParams } = useRouteParams(params);
  // The request needs both parts: the id of the campaign, and the options with the group type that
  // decides its key. The id is spread last, so it wins over a field of the same name.
  const cart = useRecord(
    getPartialCart,
    campaignId && optionalParams ? { ...optionalParams, campaignId } : undefined,
    { hasToast: true },
  );
  return (
    <SearchProvider
      initParams={usePlace()}
      onSort={args => NavigationService.replace('Search', { ...args, optionalParams })}
      onAdded={cart.refresh}
    >
      <SearchLayout
        banner={<ActivityText />}
        foot={<SearchBottom cart={cart.answer} optionalParams={optionalParams} />}
      />
    </SearchProvider>
  );
}

interface SearchBottomProps {
  /**
   * While this is missing, the footer has neither an amount nor a tip.
   */
  cart?: PartialCart;
  /** Lost after a reload. Then only the button to the cart is shown. */
  optionalParams?: GatherOrder;
}

function SearchBottom({ cart, optionalParams }: SearchBottomProps) {
  const { formatMessage } = useIntl();
  // The button leads to the screen named in the options. Without options it opens the cart, with
  // no business type or shop.
  const { prevScreen = 'Cart', businessType, shopId } = optionalParams ?? {};
  // The cart, its group and the matched campaign may each be missing. The tip is then left out,
  // while the sum and the button stay.
  const campaign = cart?.group?.selectHitCampaign;
  const tip = campaign && getActivityText(campaign);
  return (
    <FootBar
      sum={
        optionalParams ? (
          <FootSum
            isAtStart
            label={formatMessage({ id: 'member.search.totalPrice', defaultMessage: '总价：' })}
            amount={cart?.total?.totalAmt}
            unknown=""
            color={themes.$primaryColor}
            note={tip ? <Text style={styles.tip}>{tip}</Text> : null}
          />
        ) : null
      }
    >
      <Button type="primary" onPress={() => NavigationService.navigate(prevScreen, { businessType, shopId })}>
        {formatMessage({ id: 'member.search.cart', defaultMessage: '查看购物车' })}
      </Button>
    </FootBar>
  );
}

const styles = createStyle({ tip: { color: '$primaryColor' } });
