import { BOOKING_NOTICES } from './booking-notices';
import type { EditedArticle } from './edited-article';
import { HANDBOOK } from './handbook';
import { MERCHANT_RULES } from './merchant-rules';
import { STORIES } from './stories';

/** Agreements and rules. The app's settings refer to their ids. */
const AGREEMENTS: EditedArticle[] = [
  {
    id: 4009,
    createdAt: Date.UTC(2026, 2, 1, 2),
    title: '隐私政策',
    content: `
      <p>Korvana 重视您的个人信息。本政策说明我们收集哪些信息、如何使用，以及您有哪些权利。</p>
      <h3>一、我们收集的信息</h3>
      <p>预订机票时，我们需要乘机人的姓名、证件类型与号码、出生日期和联系电话，这是法律对航空承运人的要求。加入会员后，我们还会记录您的里程、积分与偏好。</p>
      <h3>二、我们如何使用</h3>
      <p>您的信息用于出票、值机、航班变动通知、售后服务与积分累计。未经您的同意，我们不会将其用于其他目的，也不会出售给任何人。</p>
      <h3>三、我们与谁共享</h3>
      <p>为完成您的行程，我们会向机场、联程承运人和支付机构提供必要的信息，并要求其同等保护。</p>
      <h3>四、您的权利</h3>
      <p>您可以随时在“我的”中查看、更正您的信息，撤回授权，或申请注销账户。注销后，除法律要求保存的订单记录外，其余信息将被删除。</p>
      <h3>五、联系我们</h3>
      <p>如有疑问，请致电 <a href="tel:4008550137">400-855-0137</a>，我们将在 15 个工作日内答复。</p>`,
    english: {
      title: 'Privacy policy',
      content: `
        <p>Korvana takes care of your personal data. This policy says what we collect, what we use it for, and what rights you have.</p>
        <h3>1. What we collect</h3>
        <p>To book a flight we need each passenger’s name, travel document, date of birth and phone number, as the law asks of airlines. For members we also keep miles, points and preferences.</p>
        <h3>2. What we use it for</h3>
        <p>We use your data for tickets, check-in, news about your flight, after-sales service and points. We use it for nothing else without your consent, and we never sell it.</p>
        <h3>3. Who else gets it</h3>
        <p>Airports, partner airlines and payment services get what they need for your journey, and must protect it as we do.</p>
        <h3>4. Your rights</h3>
        <p>Under “Account” you can see and correct your data, withdraw your consent or close your account. We then delete everything but the orders that the law makes us keep.</p>
        <h3>5. Contact</h3>
        <p>Call <a href="tel:4008550137">400-855-0137</a>. We answer within 15 working days.</p>`,
    },
  },
  {
    id: 6010,
    createdAt: Date.UTC(2026, 2, 1, 2),
    title: 'Cookie政策',
    content: `
      <p>Cookie 是保存在您设备上的少量数据。它帮助我们记住您的登录状态与语言选择，让您下次使用时更加方便。</p>
      <table>
        <tr><th>用途与保存时间</th></tr>
        <tr><td>保持登录</td><td>30 天</td></tr>
        <tr><td>语言与地区</td><td>1 年</td></tr>
        <tr><td>访问统计</td><td>90 天</td></tr>
      </table>
      <p>您可以在系统设置中清除应用数据以删除 Cookie。删除后，您需要重新登录。</p>`,
    english: {
      title: 'Cookie policy',
      content: `
        <p>Cookies are small pieces of data on your device. They remember your login and your language, so that the next visit is easier.</p>
        <table>
          <tr><th>What they are kept for, and how long</th></tr>
          <tr><td>Staying logged in</td><td>30 days</td></tr>
          <tr><td>Language and region</td><td>1 year</td></tr>
          <tr><td>Statistics</td><td>90 days</td></tr>
        </table>
        <p>Clear the app’s data in your phone’s settings to delete them. You then need to log in again.</p>`,
    },
  },
  {
    id: 6011,
    createdAt: Date.UTC(2026, 2, 1, 2),
    title: '用户注册协议',
    content: `
      <p>欢迎加入 Korvana。使用手机号登录即表示您同意本协议。</p>
      <h3>一、账户</h3>
      <p>每个手机号对应一个账户。请妥善保管验证码与密码，不要将账户借给他人使用。</p>
      <h3>二、会员积分</h3>
      <p>实名认证后，您乘坐 Korvana 航班即可累积积分。积分自入账之日起 24 个月内有效。</p>
      <h3>三、商城</h3>
      <p>商城商品由 Korvana 及入驻商家提供，退换货以商品页面的说明为准。</p>
      <h3>四、终止</h3>
      <p>您可以随时注销账户。如账户用于倒卖机票或恶意占座，我们有权停止服务。</p>`,
    english: {
      title: 'User agreement',
      content: `
        <p>Welcome to Korvana. By logging in with your mobile number you accept this agreement.</p>
        <h3>1. Your account</h3>
        <p>Each mobile number has one account. Keep codes and passwords to yourself, and don’t share your account.</p>
        <h3>2. Points</h3>
        <p>Once your identity is verified, you earn points on Korvana flights. They are valid for 24 months.</p>
        <h3>3. The mall</h3>
        <p>Korvana and its partners sell the items in the mall. Each item’s page says how to return it.</p>
        <h3>4. Leaving</h3>
        <p>You may close your account at any time. We can close accounts that resell tickets or block seats.</p>`,
    },
  },
  {
    id: 6012,
    createdAt: Date.UTC(2026, 2, 1, 2),
    title: '注销须知',
    content: `
      <p>注销账户后，以下内容将被清除且无法恢复：</p>
      <ul>
        <li>会员等级、积分与优惠券</li>
        <li>常用乘机人、收货地址与发票抬头</li>
        <li>收藏、浏览记录与发布的内容</li>
      </ul>
      <p>申请前请确认：没有未出行的机票、没有进行中的商城订单与售后、账户内没有未提现的金额。</p>`,
    english: {
      title: 'Before you close your account',
      content: `
        <p>With your account these are gone for good:</p>
        <ul>
          <li>your member level, points and coupons</li>
          <li>saved passengers, addresses and invoice details</li>
          <li>favourites, history and posts</li>
        </ul>
        <p>First make sure that there are no flights ahead, no open orders or returns, and no money left to withdraw.</p>`,
    },
  },
  {
    id: 11506,
    createdAt: Date.UTC(2026, 3, 8, 2),
    title: '行李购买须知',
    content: `
      <p style="width: 750px">免费托运行李额以所购票价为准。需要更多时，提前购买不到机场价格的一半。</p>
      <table>
        <tr><th>额度</th><th>提前购买</th><th>机场办理</th></tr>
        <tr><td>5公斤</td><td>¥50</td><td>¥120</td></tr>
        <tr><td>10公斤</td><td>¥88</td><td>¥240</td></tr>
        <tr><td>20公斤</td><td>¥160</td><td>¥480</td></tr>
      </table>
      <p>以上为国内航班价格。国际航班按公斤购买，每公斤¥45。</p>
      <h3>如何购买</h3>
      <p>购票后至起飞前2小时，可在“行程”里为每位旅客添加。单件不超过32公斤，三边之和不超过158厘米。</p>
      <h3>退改</h3>
      <p>起飞前4小时停止单独退订，此前可全额退款。航班取消或机票退票时，费用原路退回。</p>`,
    english: {
      title: 'Before you buy baggage',
      content: `
        <p style="width: 750px">Your fare says how much checked baggage is free. More costs less than half as much if you buy it in advance.</p>
        <table>
          <tr><th>Allowance</th><th>In advance</th><th>At the airport</th></tr>
          <tr><td>5 kg</td><td>¥50</td><td>¥120</td></tr>
          <tr><td>10 kg</td><td>¥88</td><td>¥240</td></tr>
          <tr><td>20 kg</td><td>¥160</td><td>¥480</td></tr>
        </table>
        <p>These are prices of domestic flights. On international ones each kilogram costs ¥45.</p>
        <h3>How to buy</h3>
        <p>Add it for each passenger under “Trips”, until 2 hours before departure. Each piece can weigh up to 32 kg and measure up to 158 cm (length, width and height together).</p>
        <h3>Refunds</h3>
        <p>Baggage is fully refundable until 4 hours before departure, and always if your flight is cancelled or you return the ticket.</p>`,
    },
  },
  {
    id: 11507,
    createdAt: Date.UTC(2026, 3, 8, 3),
    title: '贵宾休息室须知',
    content: `
      <p>凭券码可在出发机场使用一次 Korvana 贵宾休息室，供应热餐、饮品与淋浴。</p>
      <p>券码在起飞前一天生成，起飞前3小时起可入场，仅限购票旅客本人使用。</p>
      <p>未使用的券码随机票退款，核销后不可退订。</p>`,
    english: {
      title: 'Using the lounge',
      content: `
        <p>Your code opens the Korvana lounge at your departure airport once: hot meals, drinks and showers.</p>
        <p>The code appears the day before your flight, works from 3 hours before departure, and is for you alone.</p>
        <p>An unused code is refunded with your ticket. A used one can’t be returned.</p>`,
    },
  },
  {
    id: 11508,
    createdAt: Date.UTC(2026, 3, 8, 4),
    title: '产品须知',
    content: `
      <p>福袋、盲盒等创新产品须在有效期内兑换机票，每个产品可兑换一次。</p>
      <p>福袋兑换的机票可付费改期，其他产品兑换成功后不支持改期和签转。退票仅退还民航基金与燃油附加费。</p>`,
    english: {
      title: 'About this product',
      content: `
        <p>Redeem your lucky bag or mystery box for a ticket before it expires. Each one can be redeemed once.</p>
        <p>You can pay to change a ticket from a lucky bag. Others can’t be changed or endorsed. If you refund a ticket, you only get the airport fee and the fuel surcharge back.</p>`,
    },
  },
  {
    id: 11509,
    createdAt: Date.UTC(2026, 3, 8, 5),
    title: 'PLUS会员产品手册',
    content: `
      <p>PLUS 年卡有效期 365 天，月卡 31 天，自购买成功起计算。有效期内可购买会员专享价机票，并享优先登机与优选座位；年卡另含额外 10 公斤行李额。</p>
      <p>权益仅限本人在 Korvana 自有渠道购票时使用。</p>`,
    english: {
      title: 'PLUS membership handbook',
      content: `
        <p>A yearly PLUS card is valid for 365 days from the payment, a monthly one for 31. Both bring fares for members, priority boarding and preferred seats, and the yearly one 10 kg of extra baggage.</p>
        <p>The benefits are for you alone, on tickets you buy directly from Korvana.</p>`,
    },
  },
  {
    id: 11510,
    createdAt: Date.UTC(2026, 3, 8, 6),
    title: 'PLUS会员购买协议',
    content: `
      <p>PLUS 会员为虚拟服务，一经开通不可取消、不可转让。</p>
      <p>会员到期前 7 天我们会提醒您续费，不会自动扣款。</p>`,
    english: {
      title: 'PLUS purchase agreement',
      content: `
        <p>PLUS starts as soon as you pay. It can’t be cancelled or transferred.</p>
        <p>We’ll remind you 7 days before it ends. It doesn’t renew automatically.</p>`,
    },
  },
  {
    id: 30003,
    createdAt: Date.UTC(2026, 4, 18, 6),
    headImageUrl: '/pictures/city/lijiang.png',
    title: '活动商品购买规则',
    content: `
      <p><img src="/pictures/city/lijiang.png"></p>
      <p>预售、直降、秒杀与拼团商品数量有限，先付先得。</p>
      <table>
        <tr><th>活动</th><th>付款时限</th><th>退款</th></tr>
        <tr><td>预售</td><td>尾款开始后 48 小时</td><td>订金不退</td></tr>
        <tr><td>直降</td><td>30 分钟</td><td rowspan="2">7 天无理由</td></tr>
        <tr><td>秒杀</td><td>10 分钟</td></tr>
        <tr><td>拼团</td><td>30 分钟</td><td>未成团自动退款</td></tr>
      </table>
      <p>活动期间，同一账户、同一收货地址限购数量以商品页面为准。</p>`,
    english: {
      title: 'Buying items on offer',
      content: `
        <p><img src="/pictures/city/lijiang.png"></p>
        <p>Items on offer are limited. First paid, first served.</p>
        <table>
          <tr><th>Offer</th><th>Time to pay</th><th>Refunds</th></tr>
          <tr><td>Pre-sale</td><td>48 hours for the balance</td><td>Not for the deposit</td></tr>
          <tr><td>Price drop</td><td>30 minutes</td><td rowspan="2">Within 7 days</td></tr>
          <tr><td>Flash sale</td><td>10 minutes</td></tr>
          <tr><td>Group buy</td><td>30 minutes</td><td>If the group fails</td></tr>
        </table>
        <p>Each item’s page says how many you can buy.</p>`,
    },
  },
  {
    id: 6020,
    createdAt: Date.UTC(2026, 2, 1, 2),
    title: '积分累积说明',
    content: `
      <p>乘坐航班后，积分将在 3 个工作日内存入乘机人本人的会员账户。</p>
      <table>
        <tr><th>舱位</th><th>每消费 1 元</th></tr>
        <tr><td>经济舱</td><td>1 积分</td></tr>
        <tr><td>超级经济舱</td><td>1.5 积分</td></tr>
        <tr><td>公务舱</td><td>2 积分</td></tr>
      </table>
      <p>积分按票面价格计算，不含民航基金与燃油附加费。页面显示的积分为预估值，以实际到账为准。</p>`,
    english: {
      title: 'How fares earn points',
      content: `
        <p>Points are added to the passenger’s own account within 3 working days of the flight.</p>
        <table>
          <tr><th>Cabin</th><th>Per ¥1 spent</th></tr>
          <tr><td>Economy</td><td>1 point</td></tr>
          <tr><td>Premium economy</td><td>1.5 points</td></tr>
          <tr><td>Business</td><td>2 points</td></tr>
        </table>
        <p>Only the fare itself earns points, not taxes and surcharges. The figure beside a fare is an estimate.</p>`,
    },
  },
  {
    id: 6021,
    createdAt: Date.UTC(2026, 2, 1, 2),
    title: '免费餐食活动须知',
    content: `
      <p>带有活动标识的票价包含一份机上热餐，每位旅客每航段一份。</p>
      <p>餐食随客票赠送，不可转让，不单独退款。改期后，新航班仍有供应时继续有效。如有特殊饮食需要，请在起飞前 24 小时联系客服。</p>`,
    english: {
      title: 'Free meal terms',
      content: `
        <p>Fares marked with the campaign include one hot meal per passenger and flight.</p>
        <p>The meal comes with the ticket and can’t be transferred or refunded separately. You keep it if you change to another flight that serves meals. For special diets, please call us 24 hours before departure.</p>`,
    },
  },
  {
    id: 6030,
    createdAt: Date.UTC(2026, 5, 1, 2),
    title: '分销员服务协议',
    content: `
      <p>成为分销员后，您可以向好友推荐商城商品。好友通过您的链接下单并付款，您即可获得推荐奖励。</p>
      <h3>一、奖励如何计算</h3>
      <p>商品页显示的是每件商品的奖励，好友使用优惠券、积分或礼品卡不影响奖励。好友确认收货后奖励到账；订单关闭或退款的，奖励随之取消。</p>
      <h3>二、如何提现</h3>
      <p>已结算的现金奖励可随时申请提现，单次不低于 10 元、不超过 5000 元，审核通过后转入您的支付宝或银行卡。</p>
      <h3>三、请如实推荐</h3>
      <p>请勿夸大商品功效、冒充 Korvana 员工或发送骚扰信息。违反约定的，我们将冻结您的分销员权限。</p>
      <h3>四、您的信息</h3>
      <p>姓名与身份证号仅用于核实身份及代扣代缴税款，不会提供给其他用户。</p>`,
    english: {
      title: 'Affiliate agreement',
      content: `
        <p>As an affiliate you recommend items of the mall to your friends. When they buy through your link, you earn a reward.</p>
        <h3>1. How much you earn</h3>
        <p>Each item shows what you earn for one piece, however your friend pays. The reward is yours once your friend has received the item. If the order is closed or refunded, the reward is cancelled.</p>
        <h3>2. Withdrawals</h3>
        <p>You can withdraw settled rewards at any time, from ¥10 to ¥5,000 at a time, to your Alipay or bank account.</p>
        <h3>3. Honest recommendations</h3>
        <p>Please don’t exaggerate, pose as Korvana staff or send spam. If you do, we’ll freeze your affiliate account.</p>
        <h3>4. Your data</h3>
        <p>We only use your name and ID number to verify your identity and pay taxes. Other users never see them.</p>`,
    },
  },
];

/** All articles of the airline. */
export const ARTICLES = [...AGREEMENTS, ...MERCHANT_RULES, ...BOOKING_NOTICES, ...HANDBOOK, ...STORIES];
