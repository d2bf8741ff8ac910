/*
 * Draws the top of a shop's page: logo, name, a badge for open or closed, and the description. For
 * the owner it adds a button that runs the function from useShare. That fetches a code for the
 * mini program, then opens the share sheet, and the loading toast is visible in the meantime.
 */
import { Text, View } from 'react-native';
import { useEnv } from '@/app/shell/contexts';
import { Icon } from '@/components/icon/icon';
import { Wrapper } from '@/components/layout/wrapper';
import { useOpenShareModal } from '@/components/share/use-open-share-modal';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { getApiBasicGetSunCode } from '@/services/basic';
import type { DistributorShop } from '@/services/types/distribution';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle, themes } from '@/utils/theme';
import { isClosed } from '../get-shop';
import { ShopLogo } from '../shop-logo';

/**
 * Stands in for a missing logo, both in the header and in the shared picture. Expo writes
 * EXPO_PUBLIC_ variables into the bundle at build time, so the name must be spelled out in full
 * here, and a new value needs a new build.
 */
const DEFAULT_LOGO = process.env.EXPO_PUBLIC_LOGO_PICTURE;

interface ShopHeaderProps {
  shop: DistributorShop;
  isOwn: boolean;
}

/** Shows a shop's logo, name and description. Its owner can share it. */
export function ShopHeader({ shop, isOwn }: ShopHeaderProps) {
  // The two badges are tested separately, so a shop whose status fits neither shows none.
  const { logo, name, desc, status } = shop;
  const [share, isPreparing] = useShare(shop);
  return (
    <View style={styles.header}>
      <ShopLogo logo={logo || DEFAULT_LOGO} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text role="heading" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {status === 'ENABLED' ? (
            <FormattedMessage id="distribution.shop.open" defaultMessage="开店中" style={styles.badge} />
          ) : null}
          {isClosed(shop) ? (
            <FormattedMessage
              id="distribution.shop.notOpen"
              defaultMessage="闭店中"
              style={[styles.badge, styles.closed]}
            />
          ) : null}
        </View>
        {desc ? (
          <Text numberOfLines={2} style={styles.desc}>
            {desc}
          </Text>
        ) : null}
      </View>
      {isOwn ? (
        <PressArea hitSlop={8} onPress={share}>
          <Wrapper start={themes.$redStart} end={themes.$primaryColorRed} style={styles.share}>
            <Icon type="money" size={19} color={themes.$white} />
            <FormattedMessage
              id="distribution.shop.shareButton"
              defaultMessage="分享赚收益"
              maxFontSizeMultiplier={1.2}
              style={styles.shareText}
            />
          </Wrapper>
        </PressArea>
      ) : null}
      <Loading toast visible={isPreparing} />
    </View>
  );
}

/**
 * Used for the code and for the shared path, so that both lead to the same page.
 */
const PAGE = 'package/pages/distribution-shop/index';

/** Opens the share sheet with the shop's poster, even if the mini program's code can't be loaded. */
function useShare({ id, name, logo, desc = '' }: DistributorShop) {
  const { formatMessage } = useIntl();
  const { url } = useEnv();
  const { openShareModal } = useOpenShareModal();
  // Returns the function to call and whether it is still running.
  return useSubmit(async () => {
    // Shop 42 gives "shopId=42". The same text is the scene of the code and the query of both
    // addresses, so the shop screen can find the id in either parameter.
    const scene = `shopId=${id}`;
    // Only this request's failure is caught. Without that, the rejection would skip
    // openShareModal.
    const sunCode = await getApiBasicGetSunCode({ path: PAGE, scene }).catch(() => undefined);
    // A shop without a name is shared under a substitute title, and one without a logo with the
    // default picture.
    openShareModal({
      type: 'shop',
      shareInfo: {
        title: name || formatMessage({ id: 'distribution.shop.emptyTitle', defaultMessage: '暂未设置' }),
        image: logo || DEFAULT_LOGO,
        content: desc,
        desc,
        path: `${PAGE}?${scene}`,
        qrUrl: `${url}/distribution/shop/index?${scene}`,
        sunCode,
      },
    });
  });
}

/**
 * The header has no padding on the right and the share button is round on the left only, so the
 * button sits against the screen's edge. In the line with the name, the badge doesn't shrink: a
 * long name is cut instead.
 */
const styles = createStyle({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 64,
    paddingLeft: 12,
    paddingVertical: 12,
    backgroundColor: '$white',
  },
  words: { flex: 1, gap: 2, paddingRight: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { text: 'title', flexShrink: 1 },
  badge: {
    text: 'small',
    lineHeight: 16,
    flexShrink: 0,
    paddingHorizontal: 6,
    borderRadius: '$radius_sm',
    color: '$white',
    backgroundColor: '$successColor',
    overflow: 'hidden',
  },
  closed: { backgroundColor: '$warningColor' },
  desc: { text: 'hint', lineHeight: 17 },
  share: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 32,
    paddingLeft: 10,
    paddingRight: 12,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
  },
  shareText: { text: 'small', color: '$white' },
});
