import { mobileSites } from '@/app/env/web-sites';
import { useAppConfig } from '@/app/shell/contexts';
import { imageCdn } from '@/utils/image-cdn';

const MAIN = {
  baseBgUrl: 'base-bg.png',
  myBgUrl: 'my-bg.png',
  marketBgUrl: 'market-bg.png',
  memberBgUrl: 'member-bg.png',
  myOrderIcon: 'my-order-icon.png',
  myToolIcon: 'my-tool-icon.png',
  orderFlightIcon: 'order-flight.png',
  orderAnclIcon: 'order-anlc.png',
  orderMarketIcon: 'order-market.png',
};

const DISTRIBUTION = {
  distributionBgUrl: 'base-bg.png',
  distributionOrderUrl: 'distribution-order.png',
  distributionPromoteUrl: 'promote.png',
  distributionMyShopUrl: 'my-shop.png',
  distributionInviteScanUrl: 'invite-scan.png',
  distributionInviteRecordUrl: 'invite-record.png',
};

/** Self-service for passengers of delayed and cancelled flights. */
const IRREGULAR_FLIGHT_LINK = `login:${mobileSites[0]}/h5/selfService/irregularflight/toGetTicketPage.html`;

/** Icons by tab and link. The keys must match the links in the designs exactly. */
const TOOLS: Record<string, string> = {
  'Home/flight-search': 'flight-search.png',
  'Home/flight-status-search': 'flight-status.png',
  'Home/check-seat-selection': 'check-seat.png',
  'Home/ticket-refunds-home': 'ticket-refund.png',
  [`Home${IRREGULAR_FLIGHT_LINK}`]: 'buzhengchang.png',
  'Home/junjingzhuanqu': 'junjingcan.png',
  'Home/article?articleId=11506&title=行李购买须知&toXL=true': 'xingli.png',
  'Home/canshi/canshigoumaixin': 'canshi.png',
  'Home/member-center/plus-member-center': 'plus-card.png',
  'Home/service-center': 'service-center.png',
  'Home/shengcang': 'shengcang.png',
  'MemberCenter/mine/copy-3': 'zhanghaoguanli.png',
  'MemberCenter/member-center/points-record': 'point-recard.png',
  'MemberCenter/member-center/point-retro': 'point-retro.png',
  'MemberCenter/service-center': 'service-center-member.png',
  'UserCenter/my-certificates': 'my-certificates.png',
  'UserCenter/passenger': 'passenger.png',
  'UserCenter/top-contacts': 'top-contacts.png',
  'UserCenter/user/certification': 'certification.png',
  'UserCenter/servicemen-certification': 'servicemen-certification.png',
  'UserCenter/handbook?id=2&title=会员手册': 'handbook.png',
  'UserCenter/member-center/card': 'card-bag.png',
  'UserCenter/joint-member/card-list': 'joint-member.png',
};

const addresses = (folder: string, files: Record<string, string>) =>
  Object.entries(files).map(([name, file]) => [name, `${imageCdn}/_themes/${folder}/${file}`]);

type ThemePictures = Record<keyof typeof MAIN | keyof typeof DISTRIBUTION, string>;
const pictures = new Map<string, ThemePictures & Record<string, string | undefined>>();

/** URLs of the seasonal pictures by name, and of the tool icons: `useThemes().baseBgUrl`. */
export function useThemes() {
  const { theme = 'default' } = useAppConfig();
  const cached = pictures.get(theme);
  if (cached) return cached;
  const made = Object.fromEntries([
    ...addresses(`main/${theme}`, { ...MAIN, ...TOOLS }),
    ...addresses(`distribution/${theme}`, DISTRIBUTION),
  ]);
  pictures.set(theme, made);
  return made as ThemePictures & Record<string, string | undefined>;
}
