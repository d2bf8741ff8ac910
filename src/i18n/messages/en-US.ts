import address from './en-US/address';
import app from './en-US/app';
import article from './en-US/article';
import box from './en-US/box';
import common from './en-US/common';
import content from './en-US/content';
import contentArea from './en-US/content-area';
import coupons from './en-US/coupons';
import design from './en-US/design';
import distribution from './en-US/distribution';
import exchange from './en-US/exchange';
import flights from './en-US/flights';
import home from './en-US/home';
import item from './en-US/item';
import itemDetail from './en-US/item-detail';
import member from './en-US/member';
import merchant from './en-US/merchant';
import order from './en-US/order';
import orders from './en-US/orders';
import payment from './en-US/payment';
import shop from './en-US/shop';
import tickets from './en-US/tickets';
import trade from './en-US/trade';
import trips from './en-US/trips';
import ugc from './en-US/ugc';
import user from './en-US/user';

const messages = {
  ...address,
  ...app,
  ...article,
  ...box,
  ...common,
  ...content,
  ...contentArea,
  ...coupons,
  ...design,
  ...distribution,
  ...exchange,
  ...flights,
  ...home,
  ...item,
  ...itemDetail,
  ...member,
  ...merchant,
  ...order,
  ...orders,
  ...payment,
  ...tickets,
  ...shop,
  ...trade,
  ...trips,
  ...ugc,
  ...user,
};

export default messages;
