/*
 * Generates the mall's review records in Chinese and English. `createReviews` puts a few
 * hand-written records first and then runs `reviewsOf` for every item, which picks text, buyer,
 * date and pictures from the review's index and from draws keyed by its id. Follow-ups and shop
 * replies are separate records that point back to their review through `topId`. Dates count back
 * from the time of the call, so the records have the same age whenever the data is created.
 */
import { DAY } from '@/utils/constants/durations';
import { bilingual } from '../../bilingual';
import type { StoredComment } from '../content/comments';
import { seededRandom } from '../flights/network';
import type { MallItem } from './items';
import { variantsOf } from './variants';
import { viewOf } from './views';

/**
 * Follow-ups and replies carry 0 stars because they have no rating: `answer` reads only the texts,
 * and `linsReviews` turns 0 into undefined.
 */
type ReviewText = [stars: number, chinese: string, english: string];

/** Reviews by the first digits of the category. Longer prefixes come first. */
const REVIEWS: [shelf: string, ...ReviewText[]][] = [
  [
    '61',
    [
      5,
      '带着飞了三趟长途，比想象中还好用，同行的朋友当场下单了一个。',
      'Three long flights in, it is better than I hoped. My friend ordered one on the spot.',
    ],
    [
      5,
      '做工扎实，拉链顺滑，没有一点味道。收到第二天就带它出差了。',
      'Solidly made, smooth zips and no smell at all. It came along on a trip the next day.',
    ],
    [
      4,
      '尺寸刚好，就是颜色比图片深一点点，整体很满意。',
      'Just the right size. The colour is a little darker than in the picture, but I like it.',
    ],
    [
      5,
      '在机场被问了两次哪里买的。\n装得下我三天的衣服、一台相机和给爸妈带的两盒点心，放行李架上也不费劲。\n轮子真的很安静，半夜两点回家，楼道里的灯都没亮。\n唯一的小遗憾是没有早点买。',
      'Two people at the airport asked where I got it.\nIt takes clothes for three days, a camera and two boxes of cakes for my parents, and goes up into the rack with ease.\nIt is so quiet that the lights in the stairwell stayed off at two in the morning.\nMy only regret is that I didn’t buy it sooner.',
    ],
    [3, '用着还行，包装盒压坏了一个角。', 'It does its job. One corner of the box was crushed.'],
  ],
  [
    '62',
    [
      5,
      '细节太还原了，我爸是老机务，拿着看了半个小时。',
      'My father was an aircraft engineer. He held it for half an hour.',
    ],
    [5, '送给第一次坐飞机的小外甥，他抱着睡了。', 'For my nephew after his first flight. He took it to bed.'],
    [4, '好看，快递也快，希望多出几款。', 'Lovely and quickly here. Please make more of them.'],
  ],
  [
    '63',
    [
      5,
      '打开就是云南的味道，办公室十分钟分完了。',
      'It smells of Yunnan. The office finished it in ten minutes.',
    ],
    [
      5,
      '日期很新鲜，包装严实，一点没碎。回购第三次了。',
      'Fresh, well packed, nothing broken. My third order.',
    ],
    [4, '味道正宗，就是分量再多点就好了。', 'The real taste. There could be more of it.'],
    [2, '口味偏甜，家里老人不太习惯。', 'Too sweet for my parents.'],
  ],
  [
    '64',
    [
      5,
      '实物比照片有温度，附的小卡片是手写的，很用心。',
      'Warmer than the photo, and the card was written by hand.',
    ],
    [5, '送妈妈的生日礼物，她发了朋友圈。', 'For my mother’s birthday. She showed it to everybody.'],
    [4, '每一件都有点不一样，这才是手工的样子。', 'No two are alike. That is how handmade things are.'],
  ],
  [
    '65',
    [5, '气味很淡，真的有走进客舱的感觉。', 'A faint scent, and you are back in the cabin.'],
    [5, '用了两周来评价：舒服，耐看，值。', 'After two weeks: comfortable, good to look at, worth it.'],
    [4, '质感不错，发货也快。', 'Well made and quickly sent.'],
  ],
  [
    '66',
    [5, '孩子不哭不闹飞了四个小时，感谢它。', 'Four hours in the air without a tear. Thank you.'],
    [5, '边角都磨圆了，没有味道，放心。', 'Rounded edges and no smell. I don’t worry.'],
    [4, '女儿很喜欢，给它取了名字。', 'My daughter gave it a name.'],
  ],
  [
    '67',
    [
      5,
      '保税仓三天就到，扫码能查到批次，比代购省心。',
      'Three days from the bonded warehouse, and the code shows the batch.',
    ],
    [4, '和在当地买的一样，价格还便宜些。', 'The same as over there, and a little cheaper.'],
    [3, '清关多等了一天，其他都好。', 'Customs took a day longer. All else was fine.'],
  ],
  [
    '68',
    [5, '周五下班看到，周六已经在海边了。', 'I saw it on Friday after work. On Saturday I was at the sea.'],
    [4, '规则看明白了再买，确实划算。', 'Read the rules first. Then it is a bargain.'],
  ],
];

/**
 * An item's reviews step through this list by 3. As 3 and 10 share no factor, ten reviews in a row
 * have ten different names. With nine names, an item would only ever show three of them.
 */
const BUYERS = [
  '阿梨的行李箱',
  '靠窗37A',
  '老周',
  '云上小满',
  'Nora',
  '带娃看世界',
  '山风',
  '米线多加菌',
  '一路向西去',
  '小鹿',
];
/**
 * File names of the avatars. The lookup divides by 7, one more than there are faces, so a
 * remainder of 6 finds nothing and leaves the buyer without an avatar.
 */
const FACES = ['panda', 'seagulls', 'beach-sunset', 'snow-mountain', 'window-coffee', 'kid-window'];
/**
 * Reviews take these from the front: a single picture is on `wood`, and two are on `wood` and
 * `linen`.
 */
const GROUNDS = ['wood', 'linen', 'stone'] as const;

/** A follow-up review and the shop's reply. */
const LATER: ReviewText = [
  0,
  '用了一个月回来追评：还是很喜欢，已经推荐给家人。',
  'A month later I still like it, and so does my family.',
];
const ANSWER: ReviewText = [
  0,
  '谢谢您的喜欢，祝您旅途愉快！有任何问题随时联系我们。',
  'Thank you, and have a good journey! We are here if you need us.',
];

/** Number of reviews: a few for most items, many for some, none for some new ones. */
function countOf({ id }: MallItem) {
  // These two have enough reviews to reach index 9, which `reviewsOf` marks as deleted. Other
  // items have at most 8.
  if (id === 30005 || id === 30901) return 23;
  // Ids below 31000 get 2 to 8 reviews: 30108 % 7 is 1, which makes 3. Higher ids get 0 to 2, so
  // 31002 would have none.
  return id < 31_000 ? 2 + (id % 7) : id % 3;
}

/** Creates the reviews of an item. */
function reviewsOf(item: MallItem): StoredComment[] {
  // `find` stops at the first match, so the order of `REVIEWS` matters. Without a match `said` is
  // empty, the index into it becomes NaN, and the text falls back to `LATER`.
  const [, ...said] = REVIEWS.find(([shelf]) => `${item.frontCategoryId}`.startsWith(shelf)) ?? [''];
  // Reviews refer only to variants that are made. If there are none, `assistTargetId` stays
  // undefined.
  const variants = variantsOf(item).filter(({ isMade }) => isMade);
  return Array.from({ length: countOf(item) }, (_, index) => {
    // Index 3 of item 30005 gets 53,000,503. An item has room for 100 reviews before its ids run
    // into those of the next one. Follow-ups add 10 million and replies 20 million, which keeps
    // the three kinds apart.
    const id = item.id * 100 + index + 50_000_000;
    // The purpose is part of the key, so that each trait of a review has a draw of its own.
    const lucky = (what: string) => seededRandom(`${what} ${id}`);
    // Adding the item id makes neighbouring items start at different texts. With five texts, item
    // 30005 starts at 0 and item 30006 at 1, and five reviews later the texts repeat.
    const [stars, chinese, english] = said[(index + item.id) % said.length] ?? LATER;
    // Index 0 is the newest, and each further review is about six days older. The initial two days
    // leave room for the reply, which is dated one day after its review.
    const createdAt = Date.now() - (2 + index * 6 + lucky('hours')) * DAY;
    const picture = item.mainImage.replace(/--\w+/, '');
    // A first draw above 0.5 gives the review pictures, and the second sets their number: 0.4
    // makes 1 + floor(1.2) = 2.
    const files = GROUNDS.slice(0, lucky('pictures') > 0.5 ? 1 + Math.floor(lucky('many') * 3) : 0);
    // Some buyers have no picture.
    const face = FACES[(index + item.id) % (FACES.length + 1)];
    const commentator = {
      nickname: BUYERS[(index * 3 + item.id) % BUYERS.length],
      avatar: face && `/pictures/posts/${face}.webp`,
    };
    // `more` is spread last and overrides the defaults. A follow-up changes only `id` and
    // `parentId`, so `targetId` and `topId` still hold the review's id and tie the two together.
    const say = ([, words, inEnglish]: ReviewText, days: number, more: Partial<StoredComment>) =>
      bilingual<StoredComment>(
        {
          id,
          targetId: id,
          targetType: 'ORDER_LINE',
          topId: id,
          statusDict: 'PUBLISHED',
          content: words,
          createdAt: createdAt + days * DAY,
          commentator,
          commentatorTypeDict: 'BUYER',
          ...more,
        },
        { content: inEnglish },
      );
    // A `topId` of -1 marks the review itself, as opposed to records that belong to one.
    const review = say([stars, chinese, english], 0, {
      topId: -1,
      // One review was deleted.
      statusDict: index === 9 ? 'DELETED' : 'PUBLISHED',
      rateDict: stars,
      updatedAt: createdAt,
      isFeature: stars === 5 && lucky('feature') > 0.7,
      images: { files: files.map(ground => ({ url: viewOf(picture, ground) })) },
      assistTargetId: variants[index % variants.length]?.id,
    });
    // A follow-up is dated 30 days after its review, so the review must be older than that or the
    // follow-up would lie in the future. From index 6 on, reviews are at least 38 days old.
    const isOld = createdAt < Date.now() - 35 * DAY;
    return [
      ...(isOld && lucky('later') > 0.5 ? [say(LATER, 30, { id: id + 10_000_000, parentId: -1 })] : []),
      ...(lucky('answer') > 0.6 ? [answer(review, 1)] : []),
      review,
    ];
  }).flat();
}

/** Creates the shop's reply. */
const answer = ({ id, targetId, createdAt = 0 }: StoredComment, days: number): StoredComment =>
  bilingual<StoredComment>(
    {
      id: id + 20_000_000,
      targetId,
      targetType: 'ORDER_LINE',
      topId: id,
      parentId: id,
      statusDict: 'PUBLISHED',
      content: ANSWER[1],
      createdAt: createdAt + days * DAY,
      commentatorTypeDict: 'SELLER',
    },
    { content: ANSWER[2] },
  );

/** Lin's reviews of an old order. */
function linsReviews(): StoredComment[] {
  // Unlike the helper in `reviewsOf`, this one takes real target and variant ids, and its buyer
  // has a user id.
  const say = (
    id: number,
    targetId: number,
    skuId: number,
    [stars, chinese, english]: ReviewText,
    more = {},
  ) =>
    bilingual<StoredComment>(
      {
        id,
        targetId,
        targetType: 'ORDER_LINE',
        topId: -1,
        assistTargetId: skuId,
        statusDict: 'PUBLISHED',
        content: chinese,
        rateDict: stars || undefined,
        createdAt: Date.now() - 38 * DAY,
        updatedAt: Date.now() - 38 * DAY,
        commentator: { id: 1001, nickname: '晓航' },
        commentatorTypeDict: 'BUYER',
        ...more,
      },
      { content: english },
    );
  const cubes = say(
    49_000_001,
    72_154,
    3_010_901,
    [
      5,
      '七天的衣服按天分好，早上抓一袋就走。防水层试过了，真的不漏。',
      'A cube for each day, and off I go in the morning. They do keep water out: I tried.',
    ],
    { images: { files: [{ url: '/pictures/posts/packed-suitcase.webp' }] } },
  );
  const pillow = say(49_000_002, 72_155, 3_000_601, [
    4,
    '脖子终于不酸了，就是收起来要用点力气。',
    'My neck is grateful. It takes some strength to fold it away.',
  ]);
  // Eight days ago is 30 days after the first review, the same gap as for generated follow-ups.
  const later = { id: 49_000_003, topId: cubes.id, parentId: -1, createdAt: Date.now() - 8 * DAY };
  // Follow-up and reply come before the review they belong to, in the same order as in
  // `reviewsOf`.
  return [say(later.id, 72_154, 3_010_901, LATER, later), answer(cubes, 1), cubes, pillow];
}

/** Creates all reviews. */
export const createReviews = (items: MallItem[]) => [...linsReviews(), ...items.flatMap(reviewsOf)];
