import address from './zh-CN/address';
import app from './zh-CN/app';
import article from './zh-CN/article';
import common from './zh-CN/common';
import content from './zh-CN/content';
import contentArea from './zh-CN/content-area';
import design from './zh-CN/design';
import distribution from './zh-CN/distribution';
import flights from './zh-CN/flights';
import home from './zh-CN/home';
import item from './zh-CN/item';
import itemDetail from './zh-CN/item-detail';
import live from './zh-CN/live';
import member from './zh-CN/member';
import merchant from './zh-CN/merchant';
import order from './zh-CN/order';
import payment from './zh-CN/payment';
import shop from './zh-CN/shop';
import tickets from './zh-CN/tickets';
import trade from './zh-CN/trade';
import trips from './zh-CN/trips';
import ugc from './zh-CN/ugc';
import user from './zh-CN/user';

const messages = {
  ...address,
  ...app,
  ...article,
  ...common,
  ...content,
  ...contentArea,
  ...design,
  ...distribution,
  ...flights,
  ...home,
  ...item,
  ...itemDetail,
  ...live,
  ...member,
  ...merchant,
  ...order,
  ...payment,
  ...tickets,
  ...shop,
  ...trade,
  ...trips,
  ...ugc,
  ...user,
};

export default messages;
