/*
 * Defines posters and the kinds they are grouped by, both with Chinese and English texts. A poster
 * refers to its kind by number, and nothing checks that number, so a new poster needs a `kindId`
 * that exists in `POSTER_KINDS`.
 */
import { bilingual } from '../../bilingual';

/**
 * The id is given once, with the Chinese name, because it doesn't depend on the language.
 */
const kind = (id: number, posterTypeName: string, english: string) =>
  bilingual({ id, posterTypeName }, { posterTypeName: english });

export const POSTER_KINDS = [
  kind(1, '旅途好物', 'For the journey'),
  kind(2, '云南味道', 'Tastes of Yunnan'),
  kind(3, '邀请好友', 'Invite friends'),
];

/**
 * `picture` and `path` are plain strings next to each other, so a swap would still compile. The
 * picture is a name without an extension.
 */
const poster = (
  id: number,
  kindId: number,
  /** File in `backend/pictures/posters` and target of its QR code. */
  [picture, path]: [string, string],
  shareContent: string,
  english: string,
) => ({ id, kindId, picture, path, ...bilingual({ shareContent }, { shareContent: english }) });

/**
 * The second argument picks the kind: 2 puts the coffee under 'Tastes of Yunnan'.
 */
export const POSTERS = [
  poster(
    88_001,
    2,
    ['coffee', '/items/5002/30001'],
    '云南的山，装进一杯咖啡里。挂耳即冲，落地第一口清醒。',
    'The hills of Yunnan in a cup. Drip bags for the first minute after landing.',
  ),
  poster(
    88_002,
    1,
    ['suitcase', '/items/5001/30005'],
    '20英寸登机箱，静音万向轮，拎上就走。',
    'A 20-inch case on silent wheels. Pack it and go.',
  ),
  poster(
    88_003,
    3,
    ['invitation', '/login'],
    '和我一起加入 Korvana 会员，飞行攒积分，好礼换不停。',
    'Join Korvana with me: fly, collect points and choose your rewards.',
  ),
  poster(
    88_004,
    1,
    ['pillow', '/items/5001/30006'],
    '长途飞行的脖子救星，收纳后只有一个水杯大。',
    'It saves your neck on long flights, and folds to the size of a cup.',
  ),
  poster(
    88_005,
    2,
    ['flower-cake', '/items/5002/30003'],
    '把昆明的春天带回家：现烤鲜花饼。',
    'Take the spring of Kunming home: flower cakes, freshly baked.',
  ),
  poster(
    88_006,
    1,
    ['eye-mask', '/items/5001/30007'],
    '戴上它，红眼航班也能睡个好觉。',
    'Put it on, and sleep well even on the red-eye.',
  ),
  poster(
    88_007,
    2,
    ['tea', '/items/5002/30002'],
    '古树普洱，越陈越香，送长辈正合适。',
    'Pu’er from old trees. It gets better with the years.',
  ),
];
