/** The consent form for closing an account. Paragraphs that begin with a digit belong to the section above. */
const CHINESE = [
  '在您申请注销Korvana会员账户（以下称“账户”）之前，请您审慎阅读并充分理解本同意书。注销账户，是指您主动申请永久停止使用该账户，并由我们删除或匿名化处理账户内的个人信息。',
  '账户一经注销即无法恢复。您提交注销申请，即视为您已阅读、理解并签署本同意书，自愿承担由此产生的后果。如您不同意其中任何内容，请停止注销操作。',
  '一、注销账户的影响',
  '1. 您将无法继续使用该账户的任何功能，包括机票预订、值机选座、行程管理、会员服务及商城购物等。',
  '2. 您将无法再以该账户登录Korvana的应用、网站和小程序，也无法登录以该账户授权的合作网站及应用。',
  '3. 账户内的个人资料、常用乘机人、地址、发票抬头、浏览及收藏记录等数据将被删除且无法找回。法律法规要求保存的订单、支付及客票信息除外，我们将在规定期限内保存。',
  '4. 账户内的会员等级、付费权益、消费积分、乘机积分、优惠券及礼品卡等将全部作废，包括已兑换未使用以及尚未到账的部分。我们不予补偿、折现或转移。',
  '5. 您将无法自助查询该账户的历史订单，也无法自助办理退票、改期、行程单及发票等售后服务。',
  '6. 已注销的账户无法恢复。您以后可以使用同一手机号重新注册，但新注册的账户是全新账户，不继承原账户的任何信息和权益。',
  '二、注销账户的条件',
  '1. 您只能申请注销本人的账户，且账户处于正常状态，未被冻结或限制使用，也没有被盗风险。',
  '2. 账户内没有未完成的订单、未使用的客票和未结清的款项，没有未处理的投诉或纠纷，也没有透支的积分或其他欠款。',
  '3. 您已按照页面提示完成身份核验。我们将审核您的身份和账户状态，不符合条件的申请将被退回。',
  '三、办理时限：自您提交申请之日起，我们将在7个工作日内完成处理。处理期间，请勿登录或使用该账户。',
  '四、获取帮助：如您在注销过程中遇到问题，可以关注Korvana微信公众号，联系在线客服。',
  '五、其他事宜：本同意书未尽事宜，适用会员章程和隐私政策。本同意书适用中华人民共和国法律。因本同意书产生的争议，双方应友好协商；协商不成的，可以向Korvana住所地有管辖权的人民法院提起诉讼。',
];

/**
 * The entries match CHINESE one by one, so a change of terms concerns both lists. LetterCard shows
 * them in this order and decides the weight by the first character: 'I. What closing…' is strong
 * because it starts with a letter, '1. You can…' is not. A section title that began with '1.'
 * would therefore look like one of the items below it, which is why the titles carry Roman
 * numerals here and Chinese numerals above. Each entry must also differ from the others in its
 * list, because the card uses the text as a key.
 */
const ENGLISH = [
  'Please read this letter with care before you close your Korvana membership account. To close an account means that you give it up for good, and that we delete the personal data in it or make it anonymous.',
  'A closed account cannot be restored. By applying you confirm that you have read, understood and signed this letter, and that you accept what follows from it. If you disagree with any part of it, please do not go on.',
  'I. What closing your account means',
  '1. You can no longer use anything that the account offers: bookings, check-in, trips, member services and the mall.',
  '2. You can no longer log in with it to our app, website and mini program, nor to the partner sites and apps that you have linked to it.',
  '3. Your profile, saved passengers, addresses, invoice details, history and favourites are deleted for good. We keep only the orders, payments and tickets that the law makes us keep, and only as long as it says.',
  '4. Your level, paid benefits, points from purchases and flights, coupons and gift cards are lost, also those that you have redeemed but not used and those still to come. They are neither refunded nor transferred.',
  '5. You can no longer look up your orders, request refunds or changes, or get receipts and invoices by yourself.',
  '6. A closed account does not come back. You may register again with the same phone number, but that is a new account, without anything of the old one.',
  'II. What must be settled before',
  '1. You may close only your own account, and only while it is in good order: not frozen, restricted or at risk of theft.',
  '2. There are no open orders, unused tickets or unsettled payments, no open complaints or disputes, and no overdrawn points or other debts.',
  '3. You have confirmed who you are as the app asked you to. We check this and the state of the account, and return applications that do not qualify.',
  'III. Time: we deal with your application within 7 working days. Please do not log in or use the account meanwhile.',
  'IV. Help: if you have any trouble, please follow our official account on WeChat and talk to our online customer service.',
  'V. Other matters: our membership terms and privacy policy apply to everything else. This letter is governed by the law of the People’s Republic of China. Disputes that cannot be settled amicably go to the competent court at the seat of Korvana. The Chinese text prevails.',
];

/**
 * Only the exact locale 'en-US' selects the English letter. Other values, for example 'en-GB' or
 * 'zh-CN', get the Chinese one, so the caller has a list to map over in each case. The result is
 * the module's own array and not a copy: sorting or changing it would alter the letter for later
 * calls too. The version and date below the letter are not part of it. LetterCard takes them from
 * the translated messages, so new wording here doesn't change them.
 */
export const getLetter = (locale: string) => (locale === 'en-US' ? ENGLISH : CHINESE);
