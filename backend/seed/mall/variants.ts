/*
 * Turns the mall's items into variants that can be bought, and variants into the records for
 * lists, carts and orders. The tables are keyed by item id. From them variantsOf builds an item's
 * variants anew at each call: one for each route if the item has routes, otherwise one for each
 * combination of its options. An id consists of the item's id and the variant's position, which
 * lets findVariant go back from an id to the item and its variant. Order therefore matters: moving
 * an option changes ids and shifts what the stock tables refer to.
 */
import type { ShopSku, SkuAttributeGroup } from '@/services/types/item-detail';
import { bilingual } from '../../bilingual';
import type { MallItem } from './items';
import { SHOPS } from './shops';
import { COLOURS, type Colour, viewOf } from './views';

/**
 * An option of a choice. Only options built by `colour` have a colour, which later selects the
 * recoloured picture.
 */
interface Value {
  chinese: string;
  english: string;
  /** Surcharge in yuan. */
  more?: number;
  colour?: Colour;
}

/** An attribute with its options, such as the size. */
interface Choice {
  chinese: string;
  english: string;
  values: Value[];
}

/**
 * The spread also brings the hsl of each colour along at run time, although Value doesn't declare
 * it.
 */
const colour = (...colours: Colour[]): Choice => ({
  chinese: '颜色',
  english: 'Colour',
  values: colours.map(name => ({ ...COLOURS[name], colour: name })),
});

const choice = (
  chinese: string,
  english: string,
  ...values: [chinese: string, english: string, more?: number][]
): Choice => ({
  chinese,
  english,
  values: values.map(([inChinese, inEnglish, more]) => ({ chinese: inChinese, english: inEnglish, more })),
});

const SIZES = choice('尺码', 'Size', ['M', 'M'], ['L', 'L'], ['XL', 'XL', 20]);
/**
 * Surcharges are relative to the item's own price, not to the previous size: 26″ costs 140 more
 * than 20″, not 220.
 */
const LUGGAGE = choice('尺寸', 'Size', ['20英寸', '20″'], ['24英寸', '24″', 80], ['26英寸', '26″', 140]);
const FROM = choice('始发地', 'From', ['昆明', 'Kunming'], ['北京', 'Beijing', 60], ['上海', 'Shanghai', 40]);

/** Attributes of items. All others have a single variant. */
// biome-ignore format: a table reads best with a line for each item
const CHOICES: Record<number, Choice[]> = {
  30005: [colour('teal', 'navy', 'red', 'grey'), LUGGAGE],
  30101: [colour('navy', 'grey', 'black'), choice('尺寸', 'Size', ['28英寸', '28″'], ['30英寸', '30″', 100])],
  30102: [colour('grey', 'navy', 'olive')],
  30006: [colour('violet', 'grey', 'navy', 'pink')],
  30104: [colour('sky', 'grey')],
  30105: [colour('olive', 'grey'), choice('尺码', 'Size', ['36–39', '36–39'], ['40–43', '40–43'])],
  30009: [choice('容量', 'Capacity', ['10000mAh', '10,000 mAh'], ['20000mAh', '20,000 mAh', 50])],
  30107: [colour('navy', 'black', 'pink')],
  30109: [colour('teal', 'navy', 'pink', 'grey')],
  30110: [colour('orange', 'navy')],
  30008: [colour('sky', 'black', 'red'), choice('容量', 'Capacity', ['350ml', '350 ml'], ['500ml', '500 ml', 20])],
  30004: [choice('涂装', 'Livery', ['标准涂装', 'Standard'], ['孔雀涂装', 'Peacock', 30])],
  30204: [colour('olive', 'navy', 'black'), SIZES],
  30202: [choice('套装', 'Set', ['客机', 'Airliner'], ['客机+登机桥', 'Airliner and gate', 60])],
  30211: [colour('sky', 'pink')],
  30001: [choice('烘焙', 'Roast', ['中度烘焙', 'Medium'], ['深度烘焙', 'Dark']), choice('规格', 'Pack', ['10包', '10 bags'], ['30包', '30 bags', 90])],
  30002: [choice('年份', 'Year', ['2020年', '2020'], ['2016年', '2016', 130])],
  30003: [choice('口味', 'Flavour', ['玫瑰原味', 'Rose'], ['玫瑰茉莉双拼', 'Rose and jasmine', 5])],
  30311: [choice('规格', 'Pack', ['6盒', 'Six boxes'], ['12盒', 'Twelve boxes', 60])],
  30404: [choice('花色', 'Colour', ['红玫瑰', 'Red'], ['香槟玫瑰', 'Champagne', 10], ['混搭', 'Mixed', 10])],
  30401: [choice('圈口', 'Size', ['54mm', '54 mm'], ['56mm', '56 mm'], ['58mm', '58 mm'])],
  30501: [choice('尺寸', 'Size', ['150×200cm 单人春秋被（蚕丝净重1.5斤，适合1.2米床）', '150 × 200 cm, single, 750 g of silk, for a 120 cm bed'], ['200×230cm 双人春秋被（蚕丝净重3斤，适合1.5–1.8米床）', '200 × 230 cm, double, 1.5 kg of silk, for a 150–180 cm bed', 300])],
  30502: [colour('sky', 'pink', 'grey')],
  30605: [colour('orange', 'sky')],
  30011: [choice('尺寸', 'Size', ['25cm', '25 cm'], ['40cm', '40 cm', 40])],
  30703: [choice('净含量', 'Size', ['50ml', '50 ml'], ['100ml', '100 ml', 260])],
  30707: [choice('规格', 'Pack', ['单瓶', 'One'], ['两瓶装', 'Two', 95])],
  30802: [FROM],
  30803: [choice('版本', 'Pass', ['全国版', 'Everywhere'], ['西南版', 'Southwest', -1000], ['亲子版', 'Parent and child', 1500])],
  30804: [choice('学段', 'For', ['大学生', 'University students'], ['中小学生', 'Pupils', -200])],
  30815: [FROM, choice('行程', 'Trip', ['单程', 'One way'], ['往返', 'Round trip', 150])],
  30813: [choice('始发地', 'From', ['昆明', 'Kunming'], ['成都', 'Chengdu'], ['西安', 'Xi’an', 20], ['北京', 'Beijing', 60], ['上海', 'Shanghai', 60])],
};

/** Indexes of variants that don't exist or are sold out. */
const NOT_MADE: Record<number, number[]> = { 30005: [5, 11], 30204: [8], 30008: [5] };
/**
 * Positions count from 0 in the order of combine, where the last choice changes fastest. For
 * 30005, position 4 is the second colour in the second size: navy, 24″, with the id 3000505.
 */
const SOLD_OUT: Record<number, number[]> = { 30005: [4], 30204: [4], 30001: [3] };

export interface Variant {
  id: number;
  item: MallItem;
  /**
   * One value for each choice of the item, in the same order. Empty for routes and for items
   * without choices.
   */
  values: Value[];
  /** Surcharge in yuan. */
  more: number;
  /**
   * False for a combination that isn't offered. It stays in the list so that the ids after it
   * don't shift.
   */
  isMade: boolean;
  /** Initial stock. */
  stock: number;
}

/**
 * Starts with one empty combination and extends each one by every option of the next choice. Four
 * colours and three sizes give 12. Without choices the empty one remains, so a plain item still
 * has one variant.
 */
const combine = (choices: Choice[]): Value[][] =>
  choices.reduce<Value[][]>(
    (all, { values }) => all.flatMap(some => values.map(value => [...some, value])),
    [[]],
  );

export function variantsOf(item: MallItem): Variant[] {
  // Routes have no values; their surcharge is looked up by index below. ROUTES is declared further
  // down, so this function can't be called until the module has loaded.
  const combinations = ROUTES[item.id]?.map(() => []) ?? combine(CHOICES[item.id] ?? []);
  // Ids count from 1 in a block of 100 for each item, so a hundredth variant would run into the
  // next item's block. Stock is divided evenly and rounded up: 10 pieces over 12 variants give 1
  // each, so the total can exceed the item's.
  return combinations.map((values: Value[], index) => ({
    id: item.id * 100 + index + 1,
    item,
    values,
    more: values.reduce((sum, { more = 0 }) => sum + more, 0) + (ROUTES[item.id]?.[index]?.more ?? 0),
    isMade: !NOT_MADE[item.id]?.includes(index),
    stock: SOLD_OUT[item.id]?.includes(index) ? 0 : Math.ceil(item.inStock / combinations.length),
  }));
}

/**
 * Ids may be text. A missing id becomes NaN, which equals nothing, so the result is undefined.
 */
export const findItem = (items: MallItem[], id?: number | string) =>
  items.find(item => item.id === Number(id));

export function findVariant(items: MallItem[], skuId?: number | string): Variant | undefined {
  const item = findItem(items, Math.floor(Number(skuId) / 100));
  // A variant that isn't made is found too; only isMade tells it apart.
  return item && variantsOf(item).find(({ id }) => id === Number(skuId));
}

interface Route {
  from: string;
  to: string;
  /**
   * Surcharge in yuan, negative for a cheaper route.
   */
  more: number;
}
const route = (from: string, to: string, more = 0): Route => ({ from, to, more });

/** Flight products that are sold by route. Each route is a variant. */
const ROUTES: Record<number, Route[] | undefined> = {
  30801: [
    route('KMG', 'SYX'),
    route('KMG', 'CTU', -20),
    route('KMG', 'XIY'),
    route('PEK', 'KMG', 60),
    route('PEK', 'SYX', 80),
    route('SHA', 'KMG', 60),
    route('SHA', 'LJG', 40),
  ],
};
export const routesOf = (item: MallItem) => ROUTES[item.id];

const attributesOf = ({ item, values }: Variant) =>
  values.map(({ chinese, english }, index) => {
    // combine adds one value for each choice, so a value and its choice share the same index.
    const choice = CHOICES[item.id]?.[index];
    return bilingual(
      { attrKey: choice?.chinese ?? '', attrVal: chinese },
      { attrKey: choice?.english, attrVal: english },
    );
  });

/**
 * Gives all options, even if some of their combinations aren't made or are sold out. Only colours
 * get a picture of their own. Items that are sold by route or have no choices give an empty list.
 */
export const attributeGroupsOf = (item: MallItem): SkuAttributeGroup[] =>
  (CHOICES[item.id] ?? []).map(({ chinese, english, values }) =>
    bilingual(
      {
        attrKey: chinese,
        attributes: values.map(value =>
          bilingual(
            {
              attrKey: chinese,
              attrVal: value.chinese,
              image: value.colour && viewOf(item.mainImage, value.colour),
              showImage: !!value.colour,
            },
            { attrKey: english, attrVal: value.english },
          ),
        ),
      },
      { attrKey: english },
    ),
  );

function pictureOf({ item, values }: Variant) {
  const colour = values.find(value => value.colour)?.colour;
  return colour ? viewOf(item.mainImage, colour) : item.mainImage;
}

/** Returns the item's type: goods, service or virtual. */
export function typeOf({ businessType, page }: MallItem) {
  // A type set on the item's page takes precedence over the one that follows from its business
  // type.
  if (page.itemType) return page.itemType;
  if (businessType === 'SERVICE') return 'SERVICE';
  return businessType === 'NORMAL' || businessType === 'WEIGH' ? 'COMMON' : 'VIRTUAL';
}

export const isForeign = ({ shop }: MallItem) => SHOPS[shop].tradeType === 'CROSS-BORDER';
export const tradeOf = (item: MallItem) =>
  isForeign(item) ? 'CROSS_BORDER_COMMERCE_BONDED' : 'GENERAL_COMMERCE';

/** Converts a variant for lists, carts and orders, without its price. */
export const describeSku = (variant: Variant): ShopSku => {
  const { id, item, isMade } = variant;
  // Where kilos is set, it is the step by which the amount changes, and the unit is kg. Otherwise
  // the step is 1 and there is no unit.
  const { itemName, english, mainImage, kilos, businessType } = item;
  return bilingual(
    {
      id,
      skuName: itemName,
      attributes: attributesOf(variant),
      skuStatusDict: isMade ? 'ENABLED' : 'DISABLED',
      priceType: item.pointPrc ? 'POINT' : 'CASH',
      pointPrc: item.pointPrc,
      image: pictureOf(variant),
      adjustStep: kilos ?? 1,
      unitName: kilos ? 'kg' : undefined,
      marketingUnit: kilos ? 'kg' : undefined,
      businessType,
      businessSubType: item.page.businessSubType,
      itemType: typeOf(item),
      shopItemId: item.id,
      shopItem: bilingual(
        { itemName, mainImage, businessType, commerceType: tradeOf(item) },
        { itemName: english.itemName },
      ),
    },
    { skuName: english.itemName },
  );
};
