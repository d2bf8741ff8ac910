import { flightProducts, offers } from './coupons';
import { distributorsHome, recruiting } from './distribution';
import { galleryPages } from './gallery';
import { home } from './home';
import { category, market } from './market';
import { accountTools, inviterRules, memberCenter, mine } from './member';
import { meals, overbooking, screenBlocks, uniformed, upgrades } from './services';
import { shopPages } from './shops';

/** All designed pages. The first is the index page. */
export const DESIGNED_PAGES = [
  home,
  market,
  category,
  memberCenter,
  mine,
  accountTools,
  inviterRules,
  offers,
  flightProducts,
  uniformed,
  meals,
  upgrades,
  overbooking,
  recruiting,
  distributorsHome,
  ...screenBlocks,
  ...galleryPages,
];

/** Not in the list of pages: the app requests them by shop. */
export const SHOP_PAGES = shopPages;
