/*
 * Builds the item page in two parts. toStatic returns what is the same for all users: texts,
 * pictures, attributes, ordinary prices and linked items. toDynamic returns the price, stock,
 * promotions and delivery fee of one variant for one buyer, and has to be called again when the
 * buyer, the province or the sales change. Amounts named cents are divided by 100 only when they
 * enter a record. Texts are written in Chinese, with the English version attached by bilingual.
 */
import type {
  CurrentSku,
  HitPromotion,
  ItemFacts,
  ShopRecord,
  StaticItem,
} from '@/services/types/item-detail';
import { DAY } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import { rewardOf } from '../distribution/rewards';
import { findCategory } from './categories';
import type { MallItem } from './items';
import {
  type Buyer,
  campaignsFor,
  deliveryOf,
  formerPriceOf,
  hasDeliveryFee,
  isRunning,
  memberCents,
  ordinaryCents,
  priceOf,
  promotionCents,
  promotionOf,
  taxOn,
} from './pricing';
import { benefitIdOf, promotionIdOf, settingsOf } from './promotions';
import { type MallShop, SHOPS } from './shops';
import { leftInPromotion, leftOf, type Sold } from './stock';
import { storyOf, tableOf } from './stories';
import { attributeGroupsOf, describeSku, tradeOf, typeOf, type Variant, variantsOf } from './variants';
import { viewOf } from './views';

/** Items that link to each other. */
const SERIES = [[30004, 30201]];

/**
 * Leaves out the delivery settings, which the record for the page doesn't have. The rest is a new
 * object, so the entry in SHOPS stays as it is.
 */
export const toShopRecord = ({ delivery: _, ...shop }: MallShop): ShopRecord => shop;

/** Flights, passes and services only have their main picture. */
const picturesOf = (item: MallItem) => {
  if (['SERVICE', 'VIRTUAL'].includes(typeOf(item))) return [];
  // Items of the city series have a coloured view as their main picture. Removing a suffix turns
  // mug--navy.svg into mug.svg, so that the other views start from the plain drawing. Single
  // hyphens, as in brick-plane, stay.
  const drawing = item.mainImage.replace(/--\w+/, '');
  return [viewOf(drawing, 'close'), viewOf(drawing, 'linen')];
};

/** Rules of services, as the text of their page. */
const SERVICE_RULES = [
  [
    '使用方法',
    '购买后在订单中查看券码，到达机场服务柜台出示即可使用。每张券码限使用一次，不找零，不兑换现金。',
  ],
  ['适用范围', '适用于 Korvana 实际承运的国内航班。共享航班、包机航班与国际及地区航班除外。'],
  ['预约', '节假日高峰时段服务位有限，请至少提前 24 小时致电 400-855-0137 预约，并预留 30 分钟办理时间。'],
  ['退款', '未使用的券码可随时退款，过期后自动原路退回，预计 1–3 个工作日到账。'],
  ['温馨提示', '请妥善保管券码，勿向他人透露。券码一经使用不可撤销，因航班取消未能使用的，有效期自动顺延。'],
].map(([title, text]) => `<h3>${title}</h3><p style="line-height: 30px">${text}</p>`);
/**
 * describe picks one of the two lists as a whole, so a rule has to be added to both to appear in
 * both languages.
 */
const ENGLISH_RULES = [
  [
    'How to use it',
    'You’ll find the code in your order. Show it at the service counter at the airport. Each code can be used once and can’t be exchanged for money.',
  ],
  [
    'Where',
    'On domestic flights operated by Korvana. Codeshare, charter and international flights are excluded.',
  ],
  [
    'Booking',
    'Places are limited on public holidays. Please call 400-855-0137 a day ahead and allow half an hour.',
  ],
  [
    'Refunds',
    'You can get a refund for unused codes at any time. Expired codes are refunded automatically within 3 working days.',
  ],
  ['Please note', 'Keep your code to yourself. If your flight is cancelled, we extend it.'],
].map(([title, text]) => `<h3>${title}</h3><p style="line-height: 30px">${text}</p>`);

/** Items whose description was only written for wide screens. */
const FOR_DESKTOPS = [30403];
/**
 * In pixels. The frame, the table and the pictures share it, so that they line up.
 */
const DESKTOP_WIDTH = 790;

function drawTable(item: MallItem, isEnglish: boolean, width: number | string = '100%') {
  // tableOf holds the Chinese rows first and the English ones second. Items without a table get an
  // empty string, which leaves no trace in the page.
  const rows = tableOf(item)?.[isEnglish ? 1 : 0];
  if (!rows) return '';
  const cells = (row: string[], tag: string) => row.map(cell => `<${tag}>${cell}</${tag}>`).join('');
  // Index 0 is falsy, so the first row becomes the header.
  const lines = rows.map((row, index) => `<tr>${cells(row, index ? 'td' : 'th')}</tr>`);
  return `<table border="1" cellspacing="0" cellpadding="6" width="${width}">${lines.join('')}</table>`;
}

function describeForDesktops(item: MallItem, isEnglish: boolean) {
  const [chinese, english] = storyOf(item);
  const pictures = picturesOf(item).map(picture => `<img width="${DESKTOP_WIDTH}" src="${picture}">`);
  return `
    <div style="width: ${DESKTOP_WIDTH}px">
      <p style="font-size: 18px">${isEnglish ? english : chinese}</p>
      ${drawTable(item, isEnglish, DESKTOP_WIDTH)}
      ${pictures.join('')}
    </div>`;
}

function describe(item: MallItem, isEnglish: boolean) {
  const { itemName, advertise = '', english } = item;
  const [chinese, inEnglish] = storyOf(item);
  const [name, says, story] = isEnglish
    ? [english.itemName, english.advertise ?? '', inEnglish]
    : [itemName, advertise, chinese];
  // Services return early: they have no pictures, and their rules take the place of the name,
  // slogan and table.
  if (typeOf(item) === 'SERVICE') {
    return `<p>${story}</p>${(isEnglish ? ENGLISH_RULES : SERVICE_RULES).join('')}`;
  }
  // The order follows picturesOf: the close view, then the scene. Virtual items have neither, and
  // the defaults keep "undefined" out of the page.
  const [close = '', scene = ''] = picturesOf(item).map(picture => `<img src="${picture}">`);
  return `
    <h2>${name}</h2>
    <p style="line-height: 26px">${story}</p>
    ${close}
    <p style="line-height: 26px; text-align: center">${says}</p>
    ${drawTable(item, isEnglish)}
    ${scene}`;
}

function factsOf(item: MallItem): ItemFacts {
  const { id, itemName, english, advertise, mainImage, businessType, frontCategoryId, page } = item;
  // The first two entries are the stories, which describe uses. Material and origin follow, each
  // in Chinese and then in English.
  const [, , madeOf, inEnglish, origin, originInEnglish] = storyOf(item);
  const shop = SHOPS[item.shop];
  const category = findCategory(frontCategoryId);
  const pair = (chinese: [string, string], englishPair: [string, string]) =>
    bilingual(
      { attrKey: chinese[0], attrVal: chinese[1] },
      { attrKey: englishPair[0], attrVal: englishPair[1] },
    );
  // The fields in `page` are spread last, so they replace the defaults: item 30702 sets
  // taxRateBearer to SELLER, and gifts set their own itemType.
  return bilingual<ItemFacts>(
    {
      id,
      itemName,
      advertise,
      mainImage,
      mainImageAttachment: { files: picturesOf(item).map(url => ({ url })) },
      categoryId: item.backCategoryId,
      merchantId: shop.merchantId,
      itemType: typeOf(item),
      businessType,
      skuAttributes: attributeGroupsOf(item),
      commerceType: tradeOf(item),
      productOrigin: origin,
      taxRateBearer: 'BUYER',
      otherAttributes: [
        {
          group: 'BASIC',
          otherAttributes: [
            pair(['商品编号', String(id)], ['Item number', String(id)]),
            pair(['品类', category?.name ?? ''], ['Kind', category?.english.name ?? '']),
          ],
        },
        {
          group: 'GENERAL',
          otherAttributes: [
            pair(['材质/成分', madeOf], ['Made of', inEnglish]),
            pair(['产地', origin], ['From', originInEnglish]),
          ],
        },
      ],
      ...page,
    },
    { itemName: english.itemName, advertise: english.advertise, productOrigin: originInEnglish },
  );
}

/** Returns the part of the item page that is the same for all users. */
export function toStatic(item: MallItem, items: MallItem[]): StaticItem {
  const { id, isFrozen, isItemDelete } = item;
  const { reward, rewardType } = rewardOf(item);
  // Contains the item itself: the page of 30004 lists 30004 and 30201. Items outside a series get
  // an empty list.
  const series = SERIES.find(ids => ids.includes(id)) ?? [];
  const isPlain = id === 30902;
  const isForDesktops = FOR_DESKTOPS.includes(id);
  // Both languages use the same layout. The result goes into pcDetail for the wide one and into
  // wapDetail otherwise.
  const write = isForDesktops ? describeForDesktops : describe;
  const detail = [bilingual({ detail: write(item, false) }, { detail: write(item, true) })];
  return {
    id,
    itemStatus: isFrozen ? 'FROZEN' : 'CREATED',
    statusDict: isItemDelete ? 'OFF_SHELF' : 'ON_SHELF',
    isDistributionItem: !!reward,
    distributionReward: reward,
    distributionRewardType: rewardType,
    distributeRewardInfo: reward ? { 2: rewardOf(item, true) } : undefined,
    itemDetail: isPlain ? {} : isForDesktops ? { pcDetail: detail } : { wapDetail: detail },
    shopSkuList: variantsOf(item).map(variant => ({
      ...describeSku(variant),
      salePrc: ordinaryCents(variant) / 100,
      originalPrc: formerPriceOf(variant),
    })),
    recommendGroupTO: {
      recommendGroupDetailList: series.flatMap(other => {
        const found = items.find(each => each.id === other);
        // A linked item that isn't in the list is left out.
        if (!found) return [];
        const { itemName, english, mainImage, shop } = found;
        return bilingual(
          { shopId: SHOPS[shop].id, shopItemId: other, icon: mainImage, itemName },
          { itemName: english.itemName },
        );
      }),
    },
    shopRenderTO: toShopRecord(SHOPS[item.shop]),
    itemRenderTO: factsOf(item),
  };
}

function promotionsOf(variant: Variant): HitPromotion[] {
  const { item } = variant;
  // Listed with its start and end without a test of isRunning. toDynamic makes that test before it
  // sets matchedBenefit.
  const running = promotionOf(item);
  // The settings cover all variants of the item, while payAmount is the price of this variant
  // alone.
  const single = running && {
    id: promotionIdOf(item.id),
    playType: running.playType,
    playStartTime: running.startAt,
    playEndTime: running.endAt,
    payAmount: promotionCents(variant) / 100,
    discount: { id: benefitIdOf(item.id) },
    playConfig: JSON.stringify(
      settingsOf(
        item.id,
        variantsOf(item).map(({ id }) => id),
        running,
      ),
    ),
  };
  const others = campaignsFor(item).map(campaign => {
    // The dates below are relative to the call, so a campaign has always started 10 days ago and
    // ends in 20. The id of its discount is 1000 higher than its own.
    const { id, playType, playTags, playDescription, groupType: group } = campaign;
    const { english = {} } = campaign as { english?: object };
    return bilingual(
      {
        id,
        playType,
        playTags,
        playDescription,
        playStartTime: Date.now() - 10 * DAY,
        playEndTime: Date.now() + 20 * DAY,
        discount: { id: id + 1000 },
        playConfig: JSON.stringify({ group }),
      },
      english,
    );
  });
  return [...(single ? [single] : []), ...others];
}

/** Fresh fruit can't be delivered to the far west. */
const [FRUIT, FAR] = [
  [6321, 6331, 6332],
  [540000, 650000],
];
/**
 * Both conditions have to hold to rule out delivery: blueberries in 6331 can't go to "650000", but
 * a suitcase can. Without a province, Number gives NaN, which isn't in the list, so the item
 * counts as deliverable.
 */
export const canReach = ({ frontCategoryId }: MallItem, provinceId?: number | string) =>
  !FRUIT.includes(frontCategoryId) || !FAR.includes(Number(provinceId));

interface Circumstances {
  sold: Sold;
  buyer: Buyer;
  provinceId?: number | string;
  /** Quantity that the user already bought. */
  bought: number;
}

/** Returns the current price and stock of a variant for this user. */
export function toDynamic(variant: Variant, { sold, buyer, provinceId, bought }: Circumstances): CurrentSku {
  const { item } = variant;
  const shop = SHOPS[item.shop];
  const promotion = promotionOf(item);
  // Delivery and tax are based on the price for this buyer, not on the ordinary price.
  const unit = priceOf(variant, buyer, true);
  // An address out of reach sets the normal and the promotion stock to 0, so the variant looks
  // sold out there.
  const thereOf = (left: number) => (canReach(item, provinceId) ? left : 0);
  const ordinary = ordinaryCents(variant) / 100;
  const member = memberCents(variant);
  const { id, image, attributes, priceType } = describeSku(variant);
  const { fee, byShop, byMembership } = deliveryOf(item.shop, unit.cents, buyer);
  // What the shop and the membership bear is taken off: a fee of 1000 cents with 600 and 400 borne
  // leaves 0, and isFree becomes true. Items without a delivery fee skip this.
  const shipping = hasDeliveryFee(item) ? fee - byShop - byMembership : 0;
  // The limit per buyer shrinks with what was bought: with `most` at 2, one bought leaves 1, and
  // three bought leave 0 rather than -1. The minimum doesn't depend on earlier purchases.
  return {
    id,
    image,
    attributes,
    priceType,
    salePrc: ordinary,
    cashPrc: item.pointPrc ? ordinary : undefined,
    memberPrc: member && member / 100,
    purchaseLimit: thereOf(leftOf(sold, variant)),
    campaignPurchaseLimit: promotion && thereOf(leftInPromotion(sold, variant)),
    currentTime: Date.now(),
    hitPromotions: promotionsOf(variant),
    matchedBenefit:
      promotion && isRunning(promotion)
        ? { benefitCampaignLink: { playType: promotion.playType } }
        : undefined,
    taxRateFee: taxOn(item, unit.cents) / 100,
    purchaseAvailabilityTO: {
      limitPurchaseType: item.most ? 'QUANTITY' : 'NOT_LIMITED',
      limitPurchaseValue: item.most && Math.max(0, item.most - bought),
      initPurchaseType: item.least ? 'QUANTITY' : 'NOT_LIMITED',
      initPurchaseValue: item.least,
    },
    isFree: !shipping,
    shipAmt: shipping / 100,
    shopRenderTO: toShopRecord(shop),
  };
}
