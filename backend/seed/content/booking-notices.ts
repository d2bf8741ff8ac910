/*
 * Turns a table of bilingual passenger texts into seed articles and into a lookup from setting
 * name to article id. Both results are computed from the same NOTICES array when the module loads,
 * and the only link between them is a row's position. The Chinese text fills the article itself,
 * and the English text goes into its `english` part. No article gets a category or a status here,
 * unlike the pages of the handbook. Figures such as closing times and limits are plain words
 * inside the texts, so no constant keeps them in step.
 */
import type { EditedArticle } from './edited-article';

/**
 * The labels only document the order: the compiler reports a missing element, but not two swapped
 * ones, as all five are strings. Titles may repeat, and two rows do share “Lithium batteries and
 * dangerous goods”, but a setting has to be unique. Some rules are told in several rows and have
 * to change together: the 45 and 15 minutes for domestic flights are in lkxzId and gtdjkgbId, the
 * 30 minutes for a payment in wsgpxzId and dqwsgpxzId. The English uses the curly ’ because an
 * unescaped straight apostrophe would end the single-quoted literal.
 */
type Notice = [setting: string, title: string, content: string, englishTitle: string, english: string];

/** Notices before bookings and applications. The app's settings refer to their ids. */
const NOTICES: Notice[] = [
  [
    'lkxzId',
    '国内旅客须知',
    '<p>请在起飞前 45 分钟办完值机手续，起飞前 15 分钟关闭登机口。</p><p>乘机人须持购票时使用的有效证件原件。婴儿须由成人陪同，出生不满 14 天的婴儿不能乘机。</p><p>孕期满 32 周不足 36 周的旅客，请携带 72 小时内的医生证明。</p>',
    'Notice for domestic passengers',
    '<p>Check-in closes 45 minutes, the gate 15 minutes before departure.</p><p>Bring the document you booked with. Infants fly with an adult; babies under 14 days can’t fly.</p><p>Between the 32nd and the 36th week of a pregnancy, please bring a doctor’s letter that is at most 72 hours old.</p>',
  ],
  [
    'gjlkxzId',
    '国际旅客须知',
    '<p>值机柜台在起飞前 60 分钟关闭。护照有效期应在 6 个月以上，并已办妥目的地及中转地签证。</p><p>因证件或签证不符被拒绝入境的，返程费用由旅客承担。</p>',
    'Notice for international passengers',
    '<p>Our counters close 60 minutes before departure. Your passport has to be valid for 6 more months, with visas for your destination and for every transit that needs one.</p><p>If you are refused entry, you pay for the journey back.</p>',
  ],
  [
    'ysztjId',
    '运输总条件',
    '<p>客票只限票面所列旅客本人使用，有效期自第一段旅行之日起一年。</p><p>航段须按顺序使用。未按顺序使用的，后续航段可能被取消。</p><p>托运行李每公斤赔偿限额为 100 元。贵重物品请随身携带。</p>',
    'Conditions of carriage',
    '<p>Only the person named on a ticket can use it, within a year of the first flight.</p><p>Flights have to be used in their order; otherwise the later ones may be cancelled.</p><p>For checked baggage we are liable up to ¥100 for each kilogram. Keep valuables with you.</p>',
  ],
  [
    'lybjsgtptgId',
    '旅客因病/身故退票规定',
    '<p>旅客因病不能乘机的，凭县级以上医院在起飞前出具的诊断证明，可免费退票。同行家属适用同样规定。</p><p>旅客身故的，凭死亡证明全额退款。</p>',
    'Refunds in case of illness or death',
    '<p>If you can’t fly because of illness, you get a full refund with a hospital certificate dated before departure. So do relatives on the same booking.</p><p>If a passenger has died, we give a full refund when we see the death certificate.</p>',
  ],
  [
    'ldcwxpxzId',
    '锂电池及危险品安全须知',
    '<p>充电宝只能随身携带，额定能量不超过 100Wh，且标识清晰。飞行中请勿使用充电宝为设备充电。</p><p>打火机、火柴、烟花爆竹、压缩气体和腐蚀性物品不能带上飞机。</p>',
    'Lithium batteries and dangerous goods',
    '<p>Power banks belong in cabin baggage: at most 100 Wh, with a readable label. Don’t charge anything with them during the flight.</p><p>Lighters, matches, fireworks, compressed gas and corrosives can’t be taken on board.</p>',
  ],
  [
    'wsgpxzId',
    '网上购票须知',
    '<p>订单须在 30 分钟内完成支付，逾时自动取消。支付后出票，电子客票信息将发送至联系人手机。</p><p>请核对姓名与证件。出票后更改姓名须按退票办理。</p>',
    'Buying tickets online',
    '<p>An order has to be paid within 30 minutes, or it is cancelled. The ticket is issued after the payment and sent to the contact’s phone.</p><p>Please check names and documents: a ticket can’t be moved to another name.</p>',
  ],
  [
    'bxtkId',
    '保险条款',
    '<p>保险由合作保险公司承保，自航班起飞起生效。理赔请在事故发生后 48 小时内联系保险公司。</p>',
    'Terms of insurance',
    '<p>Our insurance partner covers you from take-off on. Please report a claim to the insurer within 48 hours.</p>',
  ],
  [
    'jfsygzId',
    '积分使用规则',
    '<p>100 积分可抵 1 元。积分与优惠券不能同时使用。每单可用积分以确认订单页面显示为准。</p><p>退票时，已使用的积分原路退回，有效期不变。</p>',
    'Using points',
    '<p>100 points are worth ¥1. Points and coupons can’t be used together. You’ll see how many points you can use when you confirm the order.</p><p>After a refund your points come back with the same expiry date.</p>',
  ],
  [
    'krvgnyjId',
    'Korvana（国内）运价使用规则',
    '<p>退票与变更手续费按票价、舱位和距起飞时间计算，详见所选票价的“退改规则”。</p><p>特价票不得签转。变更时如有差价，需补足差额。</p>',
    'Korvana’s domestic fares',
    '<p>What a refund or a change costs depends on the fare, the cabin and the time until departure. See the rules of your fare.</p><p>Special fares can’t be endorsed. If the new flight costs more, you pay the difference.</p>',
  ],
  [
    'krvgjyjId',
    'Korvana（国际）运价使用规则',
    '<p>票价已含税费。未使用的航段按规则退票，机场税费全额退还。</p><p>误机后客票按未按时乘机处理，另收手续费。</p>',
    'Korvana’s international fares',
    '<p>Fares include taxes. Unused flights are refunded by their rules, airport taxes in full.</p><p>If you miss a flight, there’s an extra fee for a refund or a change.</p>',
  ],
  [
    'csczgdId',
    '超售处置规定',
    '<p>航班超售时，我们首先寻找自愿改乘的旅客，并与其协商补偿。</p><p>未能登机的旅客可选择全额退票或改乘最早的后续航班，并获得票价 30% 以上的补偿。</p>',
    'Overbooked flights',
    '<p>When a flight is overbooked we first look for volunteers and agree on compensation.</p><p>If you can’t board, you choose between a full refund and our next flight, and get at least 30% of the fare in compensation.</p>',
  ],
  [
    'jsywyjyaId',
    '机上延误应急预案',
    '<p>机上延误超过 2 小时，我们提供饮用水和食品。超过 3 小时且无明确起飞时间的，在安全允许时安排旅客下机等待。</p>',
    'Delays on board',
    '<p>After 2 hours of waiting on board we serve water and food. After 3 hours without a departure time you can leave the aircraft as soon as that is safe.</p>',
  ],
  [
    'lylkxzId',
    '中转联运产品须知',
    '<p>联运产品包含两个航段，须一并使用。首段延误导致错过后续航班的，我们免费安排最早的后续航班及食宿。</p><p>本产品不支持自愿改期和签转。</p>',
    'Connecting fares',
    '<p>A connecting fare covers two flights that belong together. If the first one is late and you miss the second, you get a seat on our next one, with a free meal and hotel room.</p><p>These fares can’t be changed voluntarily or endorsed.</p>',
  ],
  [
    'dqlkxzId',
    'Dastrel旅客须知',
    '<p>请至 Dastrel 柜台办理值机，柜台在起飞前 45 分钟关闭。行李、餐食及特殊服务以 Dastrel 的规定为准。</p>',
    'Dastrel: notice for passengers',
    '<p>Please check in at Dastrel’s counters, which close 45 minutes before departure. For baggage, meals and special services Dastrel’s rules apply.</p>',
  ],
  [
    'dqysztjId',
    'Dastrel运输总条件',
    '<p>本航班由 Dastrel 承运，客票有效期、行李责任与赔偿限额适用 Dastrel 的运输总条件。</p>',
    'Dastrel: conditions of carriage',
    '<p>Dastrel operates this flight. Its conditions govern the validity of tickets and its liability for baggage.</p>',
  ],
  [
    'dqwsgpxzId',
    'Dastrel网上购票须知',
    '<p>订单须在 30 分钟内完成支付。退票通过本应用申请，由 Dastrel 审核。如需变更，请拨打 400-855-0137。</p>',
    'Dastrel: buying tickets online',
    '<p>An order has to be paid within 30 minutes. Ask for refunds in this app; Dastrel decides on them. To change a flight, please call 400-855-0137.</p>',
  ],
  [
    'dqtywxpsmId',
    'Dastrel托运危险品说明',
    '<p>托运行李中不得放置锂电池、充电宝、打火机及易燃液体。违规物品将在安检时取出，不予退还。</p>',
    'Dastrel: dangerous goods in checked baggage',
    '<p>No lithium batteries, power banks, lighters or flammable liquids in checked baggage. Security removes them, and they aren’t returned.</p>',
  ],
  [
    'passengerArticle',
    '乘机人填写提示',
    '<p>姓名和证件号须与乘机时出示的证件完全一致，出票后不能更改。</p>',
    'Adding passengers',
    '<p>Names and numbers must match your travel document. The name on a ticket can’t be changed.</p>',
  ],
  [
    'topContactArticle',
    '联系人填写提示',
    '<p>航班变动、登机口调整会以短信通知联系人，请填写起飞当天能接通的手机号。</p>',
    'Adding contacts',
    '<p>We text your contact when a flight changes. Use a number that’s switched on that day.</p>',
  ],
  [
    'retiredArticle',
    '退役军人或三属优待政策',
    '<p>持有退役军人优待证，或烈士、因公牺牲军人、病故军人遗属优待证的会员，通过认证后可购买优待票价。</p><h3>您可以享受</h3><ul><li>国内航班经济舱优待票价</li><li>优先值机、优先登机</li><li>每段航班免费多托运 10 公斤行李</li></ul><h3>如何认证</h3><p>先完成会员实名认证，再用本人手机号提交申请。我们会在 48 小时内完成审核，乘机时请携带优待证原件。</p>',
    'Benefits for veterans and families of fallen soldiers',
    '<p>These benefits are for members with a veteran’s card, or with a card for the families of fallen soldiers.</p><h3>What you get</h3><ul><li>reduced fares in economy on domestic flights</li><li>priority at check-in and boarding</li><li>10 kg more baggage on each flight</li></ul><h3>How to apply</h3><p>Verify your identity as a member, then apply with your own mobile number. We answer within 48 hours. Please bring your card when you fly.</p>',
  ],
  [
    'recommendArticleId',
    'Korvana好物推荐官报名须知',
    '<p>好物推荐官（即分销员）把喜欢的商品分享给朋友，朋友下单后，您会得到奖励。</p><ul><li>年满 16 周岁并已完成实名认证的会员可以报名，不收取任何费用。</li><li>朋友确认收货后奖励到账；退款的订单不计奖励。</li><li>请如实介绍商品，不要打扰他人。</li></ul><p>您可以随时退出，已到账的奖励不受影响。</p>',
    'About the affiliate programme',
    '<p>Share items you like. When friends buy them, you earn a reward.</p><ul><li>Every verified member aged 16 or over can join. It costs nothing.</li><li>The reward is yours once your friends have received their order. Refunded orders don’t count.</li><li>Please be truthful, and don’t send spam.</li></ul><p>You can leave at any time and keep your rewards.</p>',
  ],
  [
    'gjysztjId',
    'Korvana（国际）运输总条件',
    '<p>国际运输适用《蒙特利尔公约》。客票只限票面所列旅客本人使用，航段须按顺序使用。</p><p>第十条：锂电池、充电宝、打火机、易燃液体及目的地国家禁止入境的物品不得放入托运行李。</p>',
    'Korvana’s international conditions of carriage',
    '<p>The Montreal Convention applies to international flights. Only the person named on a ticket can use it, and its flights have to be used in their order.</p><p>Article 10: lithium batteries, power banks, lighters, flammable liquids and what your destination forbids don’t belong in checked baggage.</p>',
  ],
  [
    'gnxlysgzId',
    'Korvana（国内）行李运输规则',
    '<p>免费托运行李额以所购票价为准。每位旅客可随身携带一件不超过8公斤、20×40×55厘米的行李。</p><p>单件托运行李不超过32公斤。超出免费额的部分，提前在应用内购买更优惠。</p><p>行李迟到或破损，请在离开行李提取区前到行李查询柜台登记。</p>',
    'Baggage on domestic flights',
    '<p>Your fare says how much checked baggage is free. In the cabin you can take one piece of up to 8 kg and 20 × 40 × 55 cm.</p><p>No checked piece may weigh more than 32 kg. More baggage costs less when you buy it in the app.</p><p>Please report late or damaged baggage at the baggage desk before you leave the hall.</p>',
  ],
  [
    'gjxlysgzId',
    'Korvana（国际）行李运输方案（试行）',
    '<p>免费托运行李额以所购票价为准，超出部分按公斤购买。单件不超过32公斤，三边之和不超过158厘米。</p><p>经第三国中转的，请确认当地对液体、食品的限制。</p>',
    'Baggage on international flights',
    '<p>Your fare says how much checked baggage is free. More is sold by the kilogram. Each piece can weigh up to 32 kg and measure up to 158 cm (length, width and height together).</p><p>If you change in a third country, please check its rules for liquids and food.</p>',
  ],
  [
    'gtdjkgbId',
    '柜台/登机口关闭时间',
    '<p>国内航班：值机柜台在起飞前45分钟关闭，登机口在起飞前15分钟关闭。</p><p>国际航班：值机柜台在起飞前60分钟关闭，登机口在起飞前20分钟关闭。</p><p>节假日客流较大，请至少提前2小时到达机场。</p>',
    'When check-in and gates close',
    '<p>Domestic flights: our counters close 45 minutes, the gate 15 minutes before departure.</p><p>International flights: 60 and 20 minutes.</p><p>On holidays please be at the airport 2 hours ahead.</p>',
  ],
  [
    'aqcjgzId',
    '安全乘机告知',
    '<p>请全程系好安全带，并听从机组人员的指挥。</p><p>紧急撤离时请勿携带行李。</p><p>飞机上禁止吸烟，包括电子烟。起飞和降落时请收起小桌板、调直座椅靠背、打开遮光板。</p>',
    'Safety on board',
    '<p>Keep your seat belt fastened and follow the crew’s instructions.</p><p>In an evacuation leave everything behind.</p><p>Smoking is forbidden, e-cigarettes too. For take-off and landing fold the table, put your seat upright and open the blind.</p>',
  ],
  [
    'ldcwxpxzId2',
    '旅客携带锂电池及危险品安全须知',
    '<p>充电宝须有清晰的3C标识，额定能量不超过100Wh，只能随身携带。100Wh至160Wh的须经航空公司同意，最多2个。</p><p>打火机、火柴、烟花爆竹、易燃液体不能带上飞机，也不能托运。</p>',
    'Lithium batteries and dangerous goods',
    '<p>Power banks need a readable 3C mark, hold at most 100 Wh and belong in cabin baggage. With our approval you can bring two of up to 160 Wh.</p><p>Lighters, matches, fireworks and flammable liquids can go neither into the cabin nor into the hold.</p>',
  ],
  [
    'dxcxId',
    '【出行提示】北京大兴机场始发的Korvana航班',
    '<p>Korvana在北京大兴国际机场航站楼四层F区办理值机。</p><p>乘大兴机场线从草桥站出发，约20分钟到达航站楼。在草桥城市航站楼可提前办理值机和行李托运。</p>',
    'Flying from Beijing Daxing',
    '<p>Our check-in is in zone F on the fourth floor.</p><p>The airport line takes 20 minutes from Caoqiao, where you can also check in and drop your baggage.</p>',
  ],
];

/**
 * A row's id is this number plus its index: ysztjId is the third row, so it gets 6101 + 2 = 6103,
 * and dxcxId, the last of 28, gets 6128. Both exports repeat this sum, so they agree only while
 * both walk the whole of NOTICES in the same order; a filter or sort in one of them would attach
 * settings to the wrong articles. Inserting, moving or removing a row shifts the ids after it. The
 * lookup follows by itself, but an id copied elsewhere as a number would then mean a neighbouring
 * notice. Append new rows to keep the existing ids.
 */
const FIRST_ID = 6101;

/**
 * The gap at the start of the destructuring skips the setting, so an article doesn't know which
 * setting points to it; only BOOKING_NOTICE_IDS does. If a setting occurred twice, both articles
 * would be listed here, but Object.fromEntries keeps the last value of a key, so the earlier one
 * couldn't be found by its setting. Date.UTC counts months from zero: 2 is March, and 2 o'clock
 * UTC is 10:00 in China. All notices share this moment, so only the id or the position can order
 * them. The return type makes the compiler reject a misspelt property in the literal.
 */
export const BOOKING_NOTICES = NOTICES.map(
  ([, title, content, englishTitle, english], index): EditedArticle => ({
    id: FIRST_ID + index,
    createdAt: Date.UTC(2026, 2, 1, 2),
    title,
    content,
    english: { title: englishTitle, content: english },
  }),
);

/** Ids by setting. */
export const BOOKING_NOTICE_IDS = Object.fromEntries(
  NOTICES.map(([setting], index) => [setting, FIRST_ID + index]),
);
