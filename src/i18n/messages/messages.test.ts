import englishTable from '@/i18n/messages/en-US';
import chineseTable from '@/i18n/messages/zh-CN';

const english: Record<string, string> = englishTable;
const chinese: Record<string, string> = chineseTable;

const placeholders = (text: string) => text.match(/{\w+}/g) ?? [];

test('the languages differ only in the ids that one of them leaves to the callers', () => {
  expect(Object.keys(chinese).filter(id => !(id in english))).toEqual([
    'common.tabbar.title.trip',
    'design.carousel.myTools',
    'design.carousel.myToolsDesc',
    'member.coupon.myTipCoupon',
    'user.member.pointsService',
  ]);
  expect(Object.keys(english).filter(id => !(id in chinese))).toEqual([
    'member.coupon.toCertify',
    'member.coupon.toGetCoupon',
  ]);
});

/** Callers give these for English alone. */
const OF_ENGLISH = ['{day}', '{monthName}', '{number}', '{percent}'];

test('an English text names no value that the callers leave out, as they follow the Chinese text', () => {
  const surplus = Object.entries(english).filter(([id, text]) =>
    placeholders(text).some(
      name => id in chinese && !chinese[id]?.includes(name) && !OF_ENGLISH.includes(name),
    ),
  );
  expect(surplus).toEqual([]);
});

test('amounts are in yuan, in English too', () => {
  expect(Object.entries(english).filter(([, text]) => text.includes('$'))).toEqual([]);
  expect(english['common.activityText.freeGiftFeeSatisfied']).toBe('Full ¥{fee}, get {limit} pieces gifts');
});

test.each([
  ['common.empty.text', '去购物', 'Go shopping'],
  ['common.empty.text.iWantToPublish', '我要发布', 'Post'],
  ['trade.pay.Alipay', '支付宝', 'Alipay'],
  ['trade.pay.alipay', undefined, undefined],
  ['《user.destroyAccount.cancellationAgreement》', '《注销须知》', '《Account Closure Terms》'],
])('"%s" reads %j, in English %j', (id, inChinese, inEnglish) => {
  expect([chinese[id], english[id]]).toEqual([inChinese, inEnglish]);
});
