/*
 * Turns short texts in Chinese and English into the HTML articles that travellers read as news,
 * guides and member offers. Each list of tuples goes through a mapper that story makes for its
 * category, and toHtml builds the paragraphs for both languages. Ids and dates follow from the
 * position in the list, so the order of the entries is data too. All this happens once, while the
 * module loads: the dates count back from that moment, and toHtml and story have to stand above
 * the lists that use them.
 */
import type { EditedArticle } from './edited-article';

/** Categories of articles. The app's settings refer to the one with the news. */
export const ARTICLE_CATEGORIES = [
  { id: 8101, name: '航空公告', english: { name: 'News' } },
  { id: 8102, name: '旅行攻略', english: { name: 'Guides' } },
  { id: 8103, name: '会员动态', english: { name: 'Members' } },
  { id: 2, name: '会员手册', english: { name: 'Handbook' } },
];

/**
 * Holds one language's version of an article before it becomes HTML. A story has two of these, and
 * they needn't run in parallel: toHtml splits each by itself, so the first guide has three
 * paragraphs in Chinese and two in English. The text may begin on a new line and be indented to
 * suit the source, because the space around the whole text and around each line is cut off. A line
 * break within a sentence would tear it into two paragraphs, which is why long paragraphs stay on
 * one line.
 */
interface Text {
  /**
   * Passed on as it is, like the description: toHtml neither trims nor wraps these two, and it
   * doesn't repeat them in the content. They should therefore be written without indentation or
   * line breaks. The text is different, as it is placed between tags without escaping. Inline
   * markup works there, and a literal less-than sign or ampersand has to be written as an HTML
   * entity.
   */
  title: string;
  /** Summary in one line. */
  description: string;
  /** One paragraph per line. */
  text: string;
}

/**
 * Picture and lines go into one array, so the picture gets a paragraph of its own at the top.
 * Without a picture the first entry is an empty string; the check on line leaves it unwrapped, and
 * after join nothing of it remains. The same check drops lines that are completely empty, but a
 * line of spaces between two others counts as text and leaves an empty paragraph. Two indented
 * lines and no picture thus give exactly two paragraphs, and an empty text without a picture gives
 * empty content.
 */
const toHtml = ({ title, description, text }: Text, picture = '') => ({
  title,
  description,
  content: [picture && `<img src="${picture}">`, ...text.trim().split('\n')]
    .map(line => line && `<p>${line.trim()}</p>`)
    .join(''),
});

/** Lists need another, small picture if the first is a banner with text. */
type Story = [picture: string, chinese: Text, english: Text, small?: string];

/**
 * Takes what a whole list has in common and returns the callback for map, which adds the tuple and
 * its index. The lists start their ids a thousand apart, at 81_001, 82_001 and 83_001, so none may
 * grow beyond a thousand entries. An entry added at the top shifts all those below it: the present
 * first news article would change from 81_001 to 81_002, and its age from 5 hours to 101. Add new
 * ones at the end if existing ids must keep their meaning.
 */
const story =
  (categoryId: number, firstId: number, everyDays: number) =>
  ([picture, chinese, english, small = picture]: Story, index: number) => {
    // News articles have no picture at the top.
    const shown = categoryId === 8101 ? '' : `/pictures/${picture}`;
    // The age is index × everyDays × 24 + 5 hours, so the third news article is 2 × 4 × 24 + 5 =
    // 197 hours old, and no article is newer than 5 hours. News articles keep their head image,
    // although their content has none. The replacement affects only webp files in a banners
    // folder: '/pictures/banners/member-day.webp' becomes '/pictures/banners/member-day-en.webp',
    // while other paths and the empty string stay as they are. satisfies reports a missing or
    // wrong field here and still keeps the more exact inferred type.
    return {
      id: firstId + index,
      categoryId,
      status: 'PUBLISHED',
      createdAt: Date.now() - (index * everyDays * 24 + 5) * 3600_000,
      headImageUrl: `/pictures/${small}`,
      ...toHtml(chinese, shown),
      english: toHtml(english, shown.replace(/^(.*\/banners\/.*)\.webp$/, '$1-en.webp')),
    } satisfies EditedArticle;
  };

/**
 * News appears every four days: the eleven articles get the ids 81_001 to 81_011, and the oldest
 * is 965 hours, or about 40 days, old. The notice about fog speaks of today, so it belongs at the
 * top, where its age is 5 hours; one place further down it would be more than four days old. The
 * picture of each entry serves only as the head image, since story leaves it out of the content
 * for this category. The cast makes the entries tuples; inferred as plain arrays, they wouldn't
 * fit the callback.
 */
const NEWS = (
  [
    [
      'posts/wing-morning.webp',
      {
        title: '关于部分航线受低能见度影响的提示',
        description: '大雾天气，成渝方向部分航班可能延误',
        text: `
          受西南地区大雾天气影响，今日成都、重庆方向的部分航班可能延误或调整。
          出发前请在“航班动态”中确认最新起飞时间。如航班取消或延误超过四小时，您可以免费改期或全额退票。
          感谢您的理解，我们会尽快把您送达。`,
      },
      {
        title: 'Fog on some routes today',
        description: 'Fog: Chengdu flights may be late',
        text: `
          Fog in the south-west may delay or move some flights to and from Chengdu and Chongqing today.
          Please look at your flight’s status before you leave home. If it is cancelled or more than four hours late, you may change it or get a full refund at no cost.`,
      },
    ],
    [
      'items/power-bank.svg',
      {
        title: '乘坐国内航班，请携带有3C标识的充电宝',
        description: '没有3C标识、标识不清的充电宝不能带上国内航班',
        text: `
          根据民航管理要求，没有3C标识、标识不清或已被召回的充电宝，不能带上境内航班。
          可携带的充电宝：额定能量不超过100Wh（约27000mAh），每人最多两个，只能随身携带，不能托运。
          飞行途中请勿给充电宝充电，并放在视线可及的地方。`,
      },
      {
        title: 'Power banks need the 3C mark on domestic flights',
        description: 'Power banks without a clear 3C mark can’t travel on domestic flights',
        text: `
          Power banks without a clear 3C mark, and recalled ones, can’t be taken on flights within China.
          You may carry two of up to 100 Wh (about 27,000 mAh) each, in your cabin baggage only.`,
      },
    ],
    [
      'posts/temple-gold.webp',
      {
        title: '昆明—清迈直飞航线开航',
        description: '昆明每天直飞清迈，飞行时间不到两小时',
        text: `
          从本月起，Korvana 每天执飞昆明往返清迈的航班。上午出发，赶得上古城里的第一碗咖喱面。
          中国公民持普通护照可免签入境泰国，停留不超过三十天。请确认护照有效期在六个月以上。`,
      },
      {
        title: 'Kunming to Chiang Mai, nonstop',
        description: 'Every day to Chiang Mai in less than two hours',
        text: `
          Korvana now flies from Kunming to Chiang Mai and back every day. Leave in the morning and be there for lunch.
          Please make sure that your passport is valid for another six months.`,
      },
    ],
    [
      'posts/boarding-pass.webp',
      {
        title: '网上值机提前至起飞前48小时开放',
        description: '国内航班网上值机现在提前48小时开放，好座位先选先得',
        text: `
          国内航班的网上值机时间由起飞前24小时提前至48小时，截止时间不变，仍为起飞前45分钟。
          在 App 首页点击“值机选座”，选好座位后即可使用电子登机牌直接安检。`,
      },
      {
        title: 'Check in from 48 hours before take-off',
        description: 'Online check-in for domestic flights now opens 48 hours before take-off',
        text: `
          Online check-in for domestic flights opens 48 instead of 24 hours before take-off, and closes 45 minutes before it.
          Choose your seat in the app and go straight to security with your mobile boarding pass.`,
      },
    ],
    [
      'posts/airport-gate.webp',
      {
        title: '谨防以“航班取消”为名的诈骗',
        description: '我们不会以退改签为由索要验证码或要求转账',
        text: `
          近期有不法分子冒充客服，以“航班取消、办理理赔”为由发送短信并诱导转账。
          Korvana 不会通过电话索要短信验证码、银行卡密码，也不会要求您下载会议软件或共享屏幕。
          如收到可疑信息，请拨打 400-855-0137 核实。`,
      },
      {
        title: 'Beware of messages about “cancelled flights”',
        description: 'We never ask for codes, passwords or transfers to change a flight',
        text: `
          Fraudsters send messages about cancelled flights and promise compensation.
          We never ask for an SMS code or a bank password by phone, nor for a transfer or a shared screen. If in doubt, call 400-855-0137.`,
      },
    ],
    [
      'posts/packed-suitcase.webp',
      {
        title: '国内航班随身行李标准说明',
        description: '随身行李不超过20×40×55厘米，重量不超过8公斤',
        text: `
          经济舱旅客可随身携带一件行李，三边不超过20×40×55厘米，重量不超过8公斤。
          超出的行李需要托运。提前在 App 购买行李额，价格比机场柜台更优惠。`,
      },
      {
        title: 'What you can take into the cabin',
        description: 'One piece of up to 20 × 40 × 55 cm and 8 kg on domestic flights',
        text: `
          In economy you may take one piece of up to 20 × 40 × 55 cm and 8 kg into the cabin.
          Anything larger travels in the hold. Baggage costs less in the app than at the airport.`,
      },
    ],
    [
      'posts/inflight-meal.webp',
      {
        title: '机上热餐预订升级，七款餐食可选',
        description: '热餐最晚可在起飞前6小时预订，新增过桥米线与儿童餐',
        text: `
          即日起，航班热餐可提前预订，新增过桥米线、菌菇鸡肉饭与儿童餐。
          如需清真、低敏等特殊餐食，请在起飞前24小时联系客服。`,
      },
      {
        title: 'Seven hot meals to choose from',
        description: 'Order your meal until 6 hours before take-off, now with noodles and a children’s meal',
        text: `
          You can order a hot meal ahead. New on the menu: Yunnan noodles, chicken with mushrooms, and a children’s meal.
          For halal, low-allergen and other special meals please call us 24 hours before departure.`,
      },
    ],
    [
      'posts/kid-window.webp',
      {
        title: '无成人陪伴儿童服务说明',
        description: '5至12周岁儿童独自乘机，请提前48小时申请',
        text: `
          年满5周岁、未满12周岁的儿童独自乘机，需要提前48小时申请无成人陪伴服务。
          我们的同事会从值机柜台一直陪伴到目的地，并把孩子交给您指定的接机人。`,
      },
      {
        title: 'Children who fly alone',
        description: 'Please tell us 48 hours ahead if a child aged 5 to 11 flies alone',
        text: `
          Children aged 5 to 11 can fly alone if you tell us 48 hours ahead.
          A colleague stays with them from check-in until the person you have named picks them up.`,
      },
    ],
    [
      'city/kunming.png',
      {
        title: '昆明长水机场值机柜台调整',
        description: '国内出发值机柜台调整至航站楼F岛，优先柜台位置不变',
        text: `
          为方便您办理手续，我们在昆明长水机场的国内值机柜台调整至F岛，自助值机与行李自助托运设备同步启用。
          金卡、白金卡会员与 PLUS 会员的优先柜台仍在F01至F04。`,
      },
      {
        title: 'New check-in desks at Kunming',
        description: 'Domestic check-in has moved to island F. Priority desks stay where they are',
        text: `
          Our domestic check-in at Kunming Changshui is now at island F, with machines for boarding passes and baggage.
          Priority desks for gold, platinum and PLUS members stay at F01 to F04.`,
      },
    ],
    [
      'posts/take-off-sunset.webp',
      {
        title: '新航季航班时刻已更新',
        description: '新航季加密北京、上海、三亚航线，早晚班次更多',
        text: `
          新航季我们加密了昆明往返北京、上海、广州与三亚的航班，从清晨到深夜都有航班。
          已购客票的时刻如有变动，我们会发送短信与站内信通知。`,
      },
      {
        title: 'The new timetable is here',
        description: 'More flights to Beijing, Shanghai and Sanya, early and late',
        text: `
          There are more flights between Kunming and Beijing, Shanghai, Guangzhou and Sanya, from early morning to late at night.
          If the time of a flight you’ve booked changes, we’ll send you a message.`,
      },
    ],
    [
      'posts/window-city.webp',
      {
        title: '客服热线升级维护通知',
        description: '本周日凌晨2点至4点客服热线维护，在线客服照常服务',
        text: `
          本周日凌晨2:00至4:00，客服热线将进行升级维护，期间电话可能无法接通。
          在线客服照常为您服务，点击 App 右上角的耳机图标即可进入。`,
      },
      {
        title: 'Hotline maintenance this Sunday',
        description: 'No calls from 2:00 to 4:00; live chat stays open',
        text: `
          We’re working on our telephone hotline this Sunday from 2:00 to 4:00.
          Live chat stays open: tap the headset at the top right.`,
      },
    ],
  ] as Story[]
).map(story(8101, 81_001, 4));

/**
 * Guides lie six days apart, from 82_001 to 82_013, so the last one is 1,733 hours, or about 72
 * days, old. None of them has a fourth entry, so the same picture stands in the list and at the
 * top of the article, and as none is a banner, both languages share it. A picture may be used more
 * than once: 'posts/kid-window.webp' also belongs to a news article. Unlike in posts.ts, nothing
 * is looked up by its name, so exchanging one here has no effect on anything but the image.
 */
const GUIDES = (
  [
    [
      'posts/lake-bicycle.webp',
      {
        title: '大理三天两夜：苍山、洱海与一顿白族早饭',
        description: '第一次去大理，这条路线不赶路',
        text: `
          第一天住在才村，傍晚沿洱海生态廊道骑行，风从对岸的海东吹来。
          第二天上苍山。洗马潭索道全程近一小时，带一件防风外套；下山去喜洲吃粑粑，甜咸各来一个。
          第三天睡到自然醒，去周城看扎染，自己染一条方巾带走。`,
      },
      {
        title: 'Dali in three days: a mountain, a lake and breakfast',
        description: 'A first visit without a rush',
        text: `
          Stay in Caicun the first night and ride along the lake in the evening.
          Take the cable car up Mount Cangshan the next day, then eat flatbread in Xizhou. Leave the last morning for the dyers of Zhoucheng.`,
      },
    ],
    [
      'city/lijiang.png',
      {
        title: '丽江不踩坑：住哪里、几点出门、雪山怎么约',
        description: '大索道要提前七天约，古城要晚上十点以后逛',
        text: `
          住古城南门附近，行李箱不用拖过整条石板路。
          玉龙雪山大索道每天限量，提前七天早上预约；约不到就去牦牛坪，人少，雪山看得更完整。
          古城晚上十点以后才安静下来，那时候再出门。`,
      },
      {
        title: 'Lijiang: where to stay and when to go out',
        description: 'Book the big cable car a week ahead, and see the old town after ten',
        text: `
          Stay near the south gate, and you won’t drag your suitcase over the cobbles.
          The cable car to the glacier sells out a week ahead. Yak Meadow has fewer people and a better view of the whole mountain.`,
      },
    ],
    [
      'city/sanya.png',
      {
        title: '三亚冬天怎么玩：四片海滩，四种性格',
        description: '亚龙湾游泳，海棠湾发呆，后海冲浪，西岛潜水',
        text: `
          亚龙湾水最清，适合带老人孩子；海棠湾酒店最新，浪大只能看。
          想学冲浪去后海村，两小时的课就能站起来。
          潜水去西岛，早上第一班船水下能见度最好。`,
      },
      {
        title: 'Winter in Sanya: four beaches, four tempers',
        description: 'Swim, doze, surf or dive',
        text: `
          Yalong Bay has the clearest water and suits families; Haitang Bay has the newest hotels and the biggest waves.
          Learn to surf in Houhai. To dive, take the first boat to West Island.`,
      },
    ],
    [
      'posts/night-market.webp',
      {
        title: '西双版纳四天：把冬天过成夏天',
        description: '雨林、野象谷和凌晨也热闹的夜市',
        text: `
          上午去中科院植物园，租一辆电瓶车，听讲解员说绞杀榕的故事。
          野象谷清晨最可能看到象群。请留在栈道上，不要投喂。
          晚上的星光夜市，先拍照，再吃饭。`,
      },
      {
        title: 'Four days in Xishuangbanna',
        description: 'Rainforest, elephants and a market that never sleeps',
        text: `
          See the botanical garden in the morning and Wild Elephant Valley at dawn. Stay on the boardwalk, and don’t feed the elephants.
          At the night market, take pictures first and eat afterwards.`,
      },
    ],
    [
      'posts/golden-peaks.webp',
      {
        title: '第一次上高原：香格里拉的慢节奏',
        description: '前两天不洗头、不跑步、多喝水',
        text: `
          从昆明直飞海拔三千三百米，先休息半天。喝酥油茶，走路比平时慢一半。
          第三天再去普达措或梅里方向。看日照金山要早起，也要运气。
          如果头痛持续加重，请立刻下降海拔并就医。`,
      },
      {
        title: 'Your first time at altitude: Shangri-La, slowly',
        description: 'Rest on the first day, drink a lot and walk at half your pace',
        text: `
          The airport lies at 3,300 metres. Rest for half a day, drink butter tea and walk slowly.
          Leave Pudacuo and Meili for the third day. If a headache gets worse, go down and see a doctor.`,
      },
    ],
    [
      'city/chengdu.png',
      {
        title: '成都周末：熊猫、茶馆和一顿正经火锅',
        description: '周五下班出发，周日晚上回家',
        text: `
          周六早上七点半到熊猫基地，十点离开。去人民公园的鹤鸣茶社，点一碗盖碗茶，可以坐到下午。
          火锅避开网红店，跟着本地人进小区。
          周日留给杜甫草堂和一碗甜水面。`,
      },
      {
        title: 'A weekend in Chengdu',
        description: 'Pandas, tea and a proper hotpot',
        text: `
          Be with the pandas at half past seven and in the tea house of People’s Park at ten.
          For hotpot follow the locals into a side street. Keep Sunday for Du Fu’s cottage.`,
      },
    ],
    [
      'posts/mountain-city-night.webp',
      {
        title: '重庆步行指南：先看地图，再忘掉地图',
        description: '导航说直走，可能要坐电梯',
        text: `
          从湖广会馆走到洪崖洞，一路上上下下，路过三十年的理发店和刚开的咖啡馆。
          坐一次长江索道，再坐一次二号线穿楼，交通本身就是风景。`,
      },
      {
        title: 'Chongqing on foot',
        description: 'Look at the map, then forget it',
        text: `
          “Straight on” may mean a lift. Walk from the Huguang Guild Hall to Hongyadong, past old barbers and new cafés.
          Ride the cable car over the Yangtze, and the metro that runs through a house.`,
      },
    ],
    [
      'posts/mushroom-pot.webp',
      {
        title: '云南菌子季：吃什么、去哪里吃、怎么吃才安全',
        description: '六月到九月，认准店家的沙漏',
        text: `
          青头菌适合炒，牛肝菌要煎透，鸡枞炖汤最鲜。
          菌子火锅一定要煮够二十分钟，期间不要动筷子，也不要喝汤。
          不认识的菌子不采、不买、不吃。`,
      },
      {
        title: 'Mushroom season in Yunnan',
        description: 'From June to September, and always by the hourglass',
        text: `
          Fry the boletes well, and put termite mushrooms into soup.
          A mushroom hotpot boils for twenty minutes before anybody touches it. Never eat what you can’t name.`,
      },
    ],
    [
      'city/beijing.png',
      {
        title: '北京的另一面：胡同、城墙与早上六点的公园',
        description: '避开人潮，看这座城市醒来',
        text: `
          六点的景山公园属于唱歌和打太极的人，站到万春亭，故宫的屋顶一片金色。
          下午从五道营走到国子监，树荫一直连到雍和宫。
          故宫提前七天晚上八点放票，周一闭馆。`,
      },
      {
        title: 'The other Beijing',
        description: 'Lanes, walls and a park at six in the morning',
        text: `
          At six Jingshan Park belongs to singers and tai chi. From the top pavilion the roofs of the palace are gold.
          Tickets for the Forbidden City are sold from seven days before; it is closed on Mondays.`,
      },
    ],
    [
      'posts/window-sunset.webp',
      {
        title: '飞机选座的学问：哪边能看见日落',
        description: '向南飞选右边看日落，向北飞选左边',
        text: `
          傍晚太阳在西边。向南飞，西边在右手；向北飞，西边在左手。
          机翼前方的窗口视野最开阔，安全出口排腿部空间最大，最后几排离洗手间近，但椅背可能不能放倒。
          提前7天就能在 App 里选座，靠窗的位置先到先得。`,
      },
      {
        title: 'Which side has the sunset?',
        description: 'Flying south, sit on the right; flying north, on the left',
        text: `
          The sun sets in the west: on your right when you fly south, on your left when you fly north.
          Seats ahead of the wing see most, exit rows have the most room. Choose yours in the app from 7 days before.`,
      },
    ],
    [
      'posts/kid-window.webp',
      {
        title: '带宝宝坐飞机，这十件事提前做',
        description: '从订票到落地，一张清单就够',
        text: `
          订票时选好婴儿票，提前电话申请机上摇篮，数量有限。
          起飞和下降时喂奶或喝水，耳朵就不会疼。带两套换洗衣服，大人也带一件。
          婴儿车可以推到登机口，再免费托运。`,
      },
      {
        title: 'Flying with a baby',
        description: 'One list from booking to landing',
        text: `
          Ask for a cot when you book: there are only a few. Feed the baby while the plane climbs and descends.
          Pack spare clothes for two, and for yourself. You can push the pram to the gate.`,
      },
    ],
    [
      'posts/temple-gold.webp',
      {
        title: '清迈慢游：古城、咖喱面与山上的寺',
        description: '落地两小时后，你可以已经坐在河边',
        text: `
          古城四四方方，住在里面，去哪里都能走到。
          第一天看契迪龙寺，吃一碗咖喱面；第二天上素贴山，穿过膝的裤子；周日晚上逛步行街。
          红色双条车招手即停，先说好价格再上车。`,
      },
      {
        title: 'Chiang Mai, slowly',
        description: 'Two hours after landing you can sit by the river',
        text: `
          Stay inside the old town and walk everywhere. See Wat Chedi Luang, then have a bowl of khao soi.
          For the temple on Doi Suthep cover your knees. Agree on the price before you get into a red truck.`,
      },
    ],
    [
      'city/shanghai.png',
      {
        title: '上海一日：从武康路走到外滩',
        description: '十公里，八家咖啡馆，一条江',
        text: `
          早上九点的武康大楼没有人挡镜头。沿着梧桐树走到安福路，随便推开一家面包店。
          下午坐两块钱的轮渡过江，晚上七点回到外滩看亮灯。`,
      },
      {
        title: 'A day in Shanghai',
        description: 'Ten kilometres, eight cafés and a river',
        text: `
          At nine there is nobody in front of the Wukang building. Walk under the plane trees to Anfu Road and follow the smell of bread.
          Cross the river by ferry in the afternoon, and be on the Bund when the lights go on.`,
      },
    ],
  ] as Story[]
).map(story(8102, 82_001, 6));

/**
 * These lie nine days apart, at 5, 221, 437, 653 and 869 hours. The three with a banner need the
 * fourth entry: member day shows 'items/fly-pass.svg' in lists, while its Chinese content opens
 * with the banner and its English content with the '-en' version. A new banner therefore needs two
 * files, or the English article points to a picture that doesn't exist. The other two entries use
 * an svg that serves both purposes and both languages, so they do without a fourth entry.
 */
const FOR_MEMBERS = (
  [
    [
      'banners/member-day.webp',
      {
        title: '每月28日会员日：商城好物95折',
        description: '会员日全员95折，积分还能抵现',
        text: `
          每月28日，商城里标有“会员日95折”的商品全员95折，没有门槛。
          确认订单时可再用积分抵扣，100积分抵1元。`,
      },
      {
        title: 'Member day, every 28th',
        description: '5% off in the mall for every member',
        text: `
          On the 28th of each month everything marked “Member day 5% off” costs every member 5% less, whatever you spend.
          Points lower the price further: 100 points are worth ¥1.`,
      },
      'items/fly-pass.svg',
    ],
    [
      'banners/plus-member.webp',
      {
        title: 'PLUS 会员权益更新',
        description: '新增每月一次贵宾休息室与免费选座',
        text: `
          PLUS 年卡会员现在每月可免费使用一次贵宾休息室，并免费选择前排与安全出口座位。
          PLUS 专享价购票权益保持不变。`,
      },
      {
        title: 'More for PLUS members',
        description: 'Now with a lounge visit each month and free seats',
        text: `
          With the yearly PLUS card members now visit a lounge once a month and choose front and exit-row seats for free.`,
      },
      'items/lounge.svg',
    ],
    [
      'items/gift-card.svg',
      {
        title: '生日当月，飞行积分双倍',
        description: '从普卡会员开始，人人都有',
        text: `
          会员生日当月乘坐 Korvana 航班，积分双倍累积。
          请确认实名信息中的生日正确。`,
      },
      {
        title: 'A gift in your birthday month',
        description: 'Double points for every member',
        text: `
          In the month of your birthday Korvana flights earn double points. Please check that your birthday is right in your profile.`,
      },
    ],
    [
      'banners/mall-festival.webp',
      {
        title: '积分当钱花：100积分抵1元',
        description: '机票、行李、餐食和商城都能用积分',
        text: `
          确认订单时选择“积分抵扣”，100积分抵1元。机票、行李额、餐食与商城商品均可使用。
          积分自入账起二十四个月内有效，先到期的先使用。`,
      },
      {
        title: 'Points are as good as money',
        description: '100 points are worth ¥1 on flights, baggage, meals and in the mall',
        text: `
          Choose “Points discount” when you confirm the order: 100 points are worth ¥1. They are valid for 24 months.`,
      },
      'items/lucky-bag-gold.svg',
    ],
    [
      'items/student-pass.svg',
      {
        title: '学生次卡：六次单程，寒暑假也能飞',
        description: '一张卡飞六次，一年内有效，仅限本人使用',
        text: `
          学生次卡含六次国内单程，寒暑假同样适用，一年内有效，仅限本人使用。
          在商城的“随心飞”里就能买到，兑换机票时另付民航基金与燃油附加费。`,
      },
      {
        title: 'Students fly for less',
        description: 'One pass, six flights within a year, for yourself',
        text: `
          The student pass is good for six domestic flights within a year, in the holidays too. It is for yourself alone.
          You’ll find it in the mall under “Passes”. The airport fee and the fuel surcharge come on top when you redeem a flight.`,
      },
    ],
  ] as Story[]
).map(story(8103, 83_001, 9));

/** Articles for travellers, newest first in each category. */
export const STORIES = [...NEWS, ...GUIDES, ...FOR_MEMBERS];
