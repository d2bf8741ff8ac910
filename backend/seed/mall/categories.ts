/*
 * Defines the category tree of the mall and the helpers to search it. leaf and branch build the
 * nested tree, which is then flattened once into a list for lookups by id. Membership is tested
 * differently: isInCategory compares only digits and never looks at the tree, so an id has to
 * agree with the place where its category is nested. It drops the trailing zeros of the parent and
 * compares the beginning: 6110 becomes 611, which 6111 starts with and 6121 doesn't.
 */
import type { FrontCategory } from '@/services/types/item';

/**
 * Adds the English name to each category. It is kept as a nested object beside the Chinese name,
 * and both leaf and branch must set it.
 */
interface MallCategory extends FrontCategory {
  english: { name: string };
  /**
   * Typed as MallCategory again, so the English names are available on every level and
   * withAllBelow can descend without a cast. Leaves don't have this field at all.
   */
  child?: MallCategory[];
}

/** A category of the lowest level. */
const leaf = (id: number, name: string, english: string, picture: string): MallCategory => ({
  id,
  name,
  english: { name: english },
  logo: `/pictures/items/${picture}.svg`,
});

/**
 * Takes the children as further arguments, in the order in which they are stored. Without any,
 * child is an empty array, as for 6830, and not undefined as on a leaf. A branch has no logo. Each
 * level uses one digit of the id, so a parent has room for nine children, 1 to 9: a child ending
 * in one more zero than its level allows would be cut down to its parent's digits and match all
 * its siblings.
 */
const branch = (id: number, name: string, english: string, ...child: MallCategory[]): MallCategory => ({
  id,
  name,
  english: { name: english },
  child,
});

/** Ids start like their parent's: 6111 is in 6110, which is in 6100. */
export const isInCategory = (id: number, category: number) =>
  String(id).startsWith(String(category).replace(/0+$/, ''));

/** Categories of the mall. */
export const CATEGORIES = [
  branch(
    6100,
    '旅行装备',
    'Travel',
    branch(
      6110,
      '箱包',
      'Luggage',
      leaf(6111, '登机箱', 'Carry-ons', 'suitcase'),
      leaf(6112, '托运箱', 'Suitcases', 'suitcase-large'),
      leaf(6113, '双肩包', 'Backpacks', 'backpack'),
      leaf(6114, '旅行袋', 'Weekenders', 'duffel'),
    ),
    branch(
      6120,
      '舒适飞行',
      'Comfort',
      leaf(6121, '颈枕', 'Neck pillows', 'pillow'),
      leaf(6122, '眼罩耳塞', 'Eye masks', 'eye-mask'),
      leaf(6123, '旅行毯', 'Blankets', 'blanket'),
      leaf(6124, '拖鞋', 'Slippers', 'slippers'),
    ),
    branch(
      6130,
      '数码随行',
      'Electronics',
      leaf(6131, '充电宝', 'Power banks', 'power-bank'),
      leaf(6132, '转换插头', 'Adapters', 'adapter'),
      leaf(6133, '耳机', 'Headphones', 'headphones'),
      leaf(6134, '行李秤', 'Scales', 'luggage-scale'),
    ),
    branch(
      6140,
      '收纳随身',
      'Organisers',
      leaf(6141, '收纳袋', 'Packing cubes', 'packing-cubes'),
      leaf(6142, '洗漱包', 'Toiletries', 'toiletry-bag'),
      leaf(6143, '证件夹', 'Wallets', 'passport-wallet'),
      leaf(6144, '雨伞', 'Umbrellas', 'umbrella'),
      leaf(6145, '保温杯', 'Flasks', 'bottle'),
      leaf(6146, '墨镜', 'Sunglasses', 'sunglasses'),
    ),
  ),
  branch(
    6200,
    '航空文创',
    'Aviation',
    branch(
      6210,
      '飞机模型',
      'Models',
      leaf(6211, '合金模型', 'Die-cast', 'plane'),
      leaf(6212, '积木拼装', 'Bricks', 'brick-plane'),
      leaf(6213, '八音盒', 'Music boxes', 'music-box'),
    ),
    branch(
      6220,
      '机组同款',
      'Crew style',
      leaf(6221, '飞行夹克', 'Jackets', 'flight-jacket'),
      leaf(6222, '腕表', 'Watches', 'watch'),
      leaf(6223, '徽章', 'Pins', 'badges'),
    ),
    branch(
      6230,
      '随身小物',
      'Little things',
      leaf(6231, '行李牌', 'Luggage tags', 'luggage-tag'),
      leaf(6232, '钥匙扣', 'Key rings', 'key-ring'),
      leaf(6233, '冰箱贴', 'Magnets', 'magnets'),
      leaf(6234, '帆布袋', 'Totes', 'tote'),
      leaf(6235, '马克杯', 'Mugs', 'mug'),
      leaf(6236, '手账', 'Notebooks', 'notebook'),
    ),
  ),
  branch(
    6300,
    '航线风味',
    'Tastes',
    branch(
      6310,
      '云南味道',
      'From Yunnan',
      leaf(6311, '咖啡', 'Coffee', 'coffee'),
      leaf(6312, '茶叶', 'Tea', 'tea'),
      leaf(6313, '鲜花饼', 'Pastries', 'flower-cake'),
      leaf(6314, '菌菇米线', 'Noodles', 'rice-noodles'),
      leaf(6315, '蘸水', 'Dips', 'chilli-sauce'),
      leaf(6316, '坚果', 'Nuts', 'walnuts'),
    ),
    branch(
      6320,
      '目的地特产',
      'From our destinations',
      leaf(6321, '海南椰青', 'Coconuts', 'coconut'),
      leaf(6322, '川渝火锅', 'Hotpot', 'hotpot'),
      leaf(6323, '京式点心', 'Beijing cakes', 'pastry-box'),
      leaf(6324, '宁夏枸杞', 'Wolfberries', 'wolfberry'),
    ),
    branch(
      6330,
      '当季鲜果',
      'Fresh fruit',
      leaf(6331, '蓝莓', 'Blueberries', 'blueberries'),
      leaf(6332, '芒果', 'Mangoes', 'mango'),
    ),
  ),
  branch(
    6400,
    '心意好礼',
    'Gifts',
    branch(
      6410,
      '手艺人',
      'Handmade',
      leaf(6411, '银饰', 'Silver', 'bracelet'),
      leaf(6412, '丝巾', 'Scarves', 'scarf'),
      leaf(6413, '团扇', 'Fans', 'fan'),
      leaf(6414, '茶具', 'Tea sets', 'tea-set'),
    ),
    branch(
      6420,
      '送礼首选',
      'Gift ideas',
      leaf(6421, '鲜花', 'Flowers', 'roses'),
      leaf(6422, '礼品卡', 'Gift cards', 'gift-card'),
      leaf(6423, '美酒', 'Wine', 'wine'),
    ),
  ),
  branch(
    6500,
    '居家生活',
    'Home',
    branch(
      6510,
      '卧室',
      'Bedroom',
      leaf(6511, '蚕丝被', 'Quilts', 'quilt'),
      leaf(6512, '毛巾', 'Towels', 'towel'),
      leaf(6513, '抱枕', 'Cushions', 'cushion'),
    ),
    branch(
      6520,
      '客厅',
      'Living room',
      leaf(6521, '香薰', 'Candles', 'candle'),
      leaf(6522, '咖啡器具', 'Coffee makers', 'dripper'),
      leaf(6523, '陶器', 'Ceramics', 'vase'),
      leaf(6524, '灯具', 'Lamps', 'night-lamp'),
      leaf(6525, '绿植', 'Plants', 'succulent'),
    ),
  ),
  branch(
    6600,
    '亲子时光',
    'Children',
    branch(
      6610,
      '玩具',
      'Toys',
      leaf(6611, '毛绒公仔', 'Soft toys', 'bear'),
      leaf(6612, '拼图', 'Puzzles', 'puzzle'),
      leaf(6613, '户外玩具', 'Outdoors', 'kite'),
    ),
    branch(
      6620,
      '出行与学习',
      'On the way',
      leaf(6621, '儿童箱', 'Suitcases', 'kids-suitcase'),
      leaf(6622, '水杯', 'Bottles', 'kids-bottle'),
      leaf(6623, '绘本', 'Books', 'picture-book'),
      leaf(6624, '画笔', 'Crayons', 'crayons'),
    ),
  ),
  branch(
    6700,
    '海外直购',
    'Overseas',
    branch(
      6710,
      '美妆个护',
      'Beauty',
      leaf(6711, '面膜', 'Face masks', 'face-mask'),
      leaf(6712, '防晒', 'Sunscreen', 'sunscreen'),
      leaf(6713, '香水', 'Perfume', 'perfume'),
    ),
    branch(
      6720,
      '食品保健',
      'Food and health',
      leaf(6721, '蜂蜜', 'Honey', 'honey-overseas'),
      leaf(6722, '巧克力曲奇', 'Sweets', 'chocolate'),
      leaf(6723, '橄榄油', 'Olive oil', 'olive-oil'),
      leaf(6724, '果干', 'Dried fruit', 'dried-mango'),
      leaf(6725, '营养补充', 'Supplements', 'vitamins'),
    ),
    branch(6730, '睡眠好物', 'Sleep', leaf(6731, '乳胶枕', 'Latex pillows', 'latex-pillow')),
  ),
  branch(
    6800,
    '飞行产品',
    'Flights',
    branch(
      6810,
      '说走就走',
      'Pack and go',
      leaf(6811, '盲盒机票', 'Mystery flights', 'blind-box'),
      leaf(6812, '随心飞', 'Flight passes', 'fly-pass'),
    ),
    branch(
      6820,
      '出行服务',
      'Services',
      leaf(6821, '贵宾室', 'Lounges', 'lounge'),
      leaf(6822, '行李额', 'Baggage', 'extra-baggage'),
      leaf(6823, '升舱', 'Upgrades', 'upgrade'),
      leaf(6824, '选座', 'Seats', 'seat-front'),
      leaf(6825, '餐食', 'Meals', 'meal-voucher'),
    ),
    branch(6830, '福袋', 'Lucky bags'),
  ),
];

/**
 * Lists a category before everything below it, depth first: 6730 gives 6730 and then 6731. The
 * fallback to an empty array ends the recursion at a leaf, which returns just itself.
 */
const withAllBelow = (category: MallCategory): MallCategory[] => [
  category,
  ...(category.child ?? []).flatMap(withAllBelow),
];
/**
 * Calculated once when the module loads, so it must come after both CATEGORIES and withAllBelow.
 * It holds the same objects as the tree, not copies, but categories added to the tree later would
 * be missing here.
 */
const ALL_CATEGORIES = CATEGORIES.flatMap(withAllBelow);

/**
 * Finds categories of any level, and a branch comes with its children. The comparison is strict,
 * so an id that arrives as text has to be converted to a number first. An unknown id gives
 * undefined, and if an id were used twice, the one that comes first in the tree would win.
 */
export const findCategory = (id: number) => ALL_CATEGORIES.find(category => category.id === id);
