/*
 * Builds the articles of the handbook from pairs of pages, each pair holding the Chinese page and
 * then its English counterpart. The position in the array sets both the reading order and the id,
 * counted from 20001: “How to use points” is the third pair, so it becomes 20003. Moving a pair
 * therefore changes the ids of others, while a pair added at the end leaves them alone. All pages
 * share one category, status and creation time, so the time can't tell their order; month 3 in
 * Date.UTC is April, as months count from zero.
 */
import type { EditedArticle } from './edited-article';

/**
 * The content is HTML in a template literal, so line breaks and indentation become part of the
 * string; HTML collapses them when it is displayed. A backtick or a dollar sign with a brace would
 * need escaping. Both halves of a pair have this same type, so the compiler can't notice Chinese
 * and English in the wrong order. Figures are repeated in both languages and partly in other seed
 * texts: the 6,000 for Silver is also in a letter of letters.ts, and 100 points for ¥1 also in the
 * notice jfsygzId. The service number is written twice per language, in the link and in the
 * visible text.
 */
type Page = [title: string, content: string];

/** The members' handbook, in reading order. */
export const HANDBOOK = (
  [
    [
      [
        '会员等级与保级',
        `<p>注册即成为普卡会员。等级按成长值计算，有效期两年。</p>
        <table>
          <tr><th>等级</th><th>升级与保级所需成长值</th></tr>
          <tr><td>银卡会员</td><td>6,000</td></tr>
          <tr><td>金卡会员</td><td>20,000</td></tr>
          <tr><td>白金卡会员</td><td>50,000</td></tr>
        </table>
        <p>达到条件后，系统会在次日自动升级。期满未达到保级条件的，下调一级。</p>`,
      ],
      [
        'Levels, and how to keep them',
        `<p>Everyone starts at Classic. Your growth value decides when you move up. Each level lasts two years.</p>
        <table>
          <tr><th>Level</th><th>Growth value to reach and keep it</th></tr>
          <tr><td>Silver</td><td>6,000</td></tr>
          <tr><td>Gold</td><td>20,000</td></tr>
          <tr><td>Platinum</td><td>50,000</td></tr>
        </table>
        <p>You move up the day after you qualify. If you don’t qualify again in time, you move down one level.</p>`,
      ],
    ],
    [
      [
        '如何累积积分',
        `<p>乘坐 Korvana 实际承运的航班，每 1 元票价在经济舱累积 1 积分，超级经济舱 1.5 积分，公务舱 2 积分，乘机后 3 个工作日内自动入账。预订时请使用与会员资料一致的姓名和证件。</p>
        <p>生日当月积分翻倍。邀请好友、写下精选笔记，也能获得积分。</p>
        <p>航班积分未到账？乘机后第 7 天至 180 天内，可在“积分补登”中提交客票号。</p>`,
      ],
      [
        'How to earn points',
        `<p>On flights that Korvana operates, each ¥1 of the fare earns 1 point in economy, 1.5 in premium economy and 2 in business, within 3 working days of the flight. Book with the name and the document of your member profile.</p>
        <p>You earn double points in your birthday month. Inviting friends and featured posts earn points, too.</p>
        <p>Points missing? Enter your ticket number under “Claim points” from 7 to 180 days after the flight.</p>`,
      ],
    ],
    [
      [
        '如何使用积分',
        `<p>100 积分可抵 1 元，可用于机票、行李、餐食、选座和商城商品。确认订单时选择“积分抵扣”即可。</p>
        <p>积分自入账起二十四个月内有效，先到期的先使用。退款时，已使用的积分原路退回，有效期不变。</p>`,
      ],
      [
        'How to use points',
        `<p>100 points are worth ¥1 on flights, baggage, meals, seats and in the mall. Choose “Points discount” when you confirm the order.</p>
        <p>Points last 24 months, and the oldest go first. If you get a refund, they’re returned with the same expiry date.</p>`,
      ],
    ],
    [
      [
        '各等级可享的礼遇',
        `<ul>
          <li>普卡会员：积分累积、生日礼遇</li>
          <li>银卡会员：额外免费托运一件 10 公斤行李，免费优选座位</li>
          <li>金卡会员：优先值机与登机，行李优先交付</li>
          <li>白金卡会员：可携一位同伴使用贵宾休息室</li>
        </ul>
        <p>高等级会员同时享有以下各级礼遇。值机时请出示电子会员卡。</p>`,
      ],
      [
        'What each level gives you',
        `<ul>
          <li>Classic: points, doubled in your birthday month</li>
          <li>Silver: one extra 10 kg bag and free preferred seats</li>
          <li>Gold: priority check-in, boarding and baggage delivery</li>
          <li>Platinum: the lounge, with one guest</li>
        </ul>
        <p>Each level includes the benefits of the levels below it. Show your member card at check-in.</p>`,
      ],
    ],
    [
      [
        '实名认证与资料修改',
        `<p>完成实名认证后，您才能使用积分、领取会员优惠券并办理补登。请准备好身份证，在“我的”中选择“会员认证”。</p>
        <p>姓名或证件号码有变更的，请携带新旧证件到 Korvana 柜台办理，或联系客服。</p>`,
      ],
      [
        'Identity check, and changes to your profile',
        `<p>Verified members can use points, get members’ coupons and claim missing points. Have your Chinese ID card ready and choose “Identity check” under “Account”.</p>
        <p>Has your name or document changed? Bring the old and the new document to a Korvana desk, or contact customer service.</p>`,
      ],
    ],
    [
      [
        '账户安全',
        `<p>Korvana 的工作人员不会向您索要密码或短信验证码。请勿将其告诉任何人。</p>
        <p>电脑端登录二维码只应由您本人扫描。如果不是您在登录，请在手机上选择“取消登录”。</p>
        <p>发现积分异常变动时，请立即修改密码，并拨打 <a href="tel:4008550137">400-855-0137</a>。</p>`,
      ],
      [
        'Keep your account safe',
        `<p>Korvana staff never ask for your password or for a code we sent you. Never share them.</p>
        <p>Scan the code for a login on a computer only when the computer is yours. Otherwise choose “Cancel” on your phone.</p>
        <p>Are points missing that you didn’t use? Change your password at once and call <a href="tel:4008550137">400-855-0137</a>.</p>`,
      ],
    ],
  ] as [Page, Page][]
).map(
  ([[title, content], [englishTitle, englishContent]], index): EditedArticle => ({
    id: 20_001 + index,
    categoryId: 2,
    status: 'PUBLISHED',
    createdAt: Date.UTC(2026, 3, 8, 2),
    title,
    content,
    english: { title: englishTitle, content: englishContent },
  }),
);
