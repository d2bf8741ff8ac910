/*
 * Turns a list of short travel stories into complete posts with an author, pictures, likes, linked
 * items and an English version. Nearly everything beyond the texts is worked out from a story's
 * position in the list, so moving an entry changes its id, age, author and likes. The first
 * picture's name is also the key to further pictures and linked items. createPosts maps the
 * stories and then slips in two hidden posts, copied from the fourth story and overwritten. Times
 * count back from the moment of the call, so the posts look equally fresh whenever they are
 * created.
 */
import type { Article } from '@/services/types/content';
import { HOUR } from '@/utils/constants/durations';

/**
 * Every field added here is mandatory except the translation, so both toPost and the hidden posts
 * have to supply them. The hidden ones start from a copy of a finished post for that reason:
 * HIDDEN_POSTS is only Partial, and the copy fills what an entry leaves out.
 */
export interface Post extends Article {
  /**
   * A literal type rather than a string, so that an article of another type can't be passed where
   * a post is expected. The hidden posts inherit the value from the post they copy.
   */
  articleType: 'UGC';
  /**
   * Only the id is stored; the nickname and the avatar stand in AUTHORS under the same id. The
   * comments depend on it too: createPostComments compares it with the writer of each general
   * remark, so that no author praises or questions their own post.
   */
  createdBy: { id: number };
  /** Number of likes in addition to those of the accounts. */
  likeCount: number;
  /** Ids of the linked items. */
  relationalIds: number[];
  /**
   * Title and content go together: a translation of the title alone does not type-check. The
   * fields of the post itself keep the text from the second and third entries of the story, and
   * the English version travels beside them without being merged here.
   */
  english?: { title: string; content: string };
}

/**
 * Takes the bare file name, without folder or ending, so pictures of posts have to be webp files
 * in this one folder. For example, 'panda' becomes '/pictures/posts/panda.webp'. It has to be
 * declared above AUTHORS, which calls it while the module is loading; further down, that call
 * would throw.
 */
const face = (picture: string) => `/pictures/posts/${picture}.webp`;

/** Authors of posts and comments. */
export const AUTHORS = [
  { id: 1001, nickname: '晓航' },
  { id: 1002, nickname: '嘉树' },
  { id: 1101, nickname: '山风', avatar: face('snow-mountain') },
  { id: 1102, nickname: '阿梨的行李箱', avatar: face('packed-suitcase') },
  { id: 1103, nickname: '靠窗座位37A', avatar: face('wing-morning') },
  { id: 1104, nickname: '老周去看海', avatar: face('beach-sunset') },
  { id: 1105, nickname: '米线多加菌', avatar: face('noodle-bowl') },
  { id: 1106, nickname: '云上小满', avatar: face('seagulls') },
  { id: 1107, nickname: '带娃看世界', avatar: face('panda') },
  { id: 1108, nickname: 'Nora', avatar: face('window-coffee') },
];

/** Linked items, by the post's first picture. */
const LINKED_ITEMS: Record<string, number[] | undefined> = {
  'window-sunset': [30112],
  'noodle-bowl': [30303, 30305],
  'packed-suitcase': [30109, 30110, 30105],
  'old-town-night': [30402],
  'island-aerial': [30112, 30702],
  'kid-window': [30605, 30607, 30608],
  'mushroom-pot': [30304, 30305],
  'coffee-croissant': [30001, 30505, 30211],
  'lake-bicycle': [30008],
  panda: [30606],
  'beach-sunset': [30112, 30702],
  'wing-morning': [30009],
  'hotpot-table': [30308],
  'boarding-pass': [30212, 30111],
  'flower-cake-tea': [30003, 30002],
  'cabin-night': [30006, 30007, 30107, 30104],
  'seafood-feast': [30307],
  'take-off-sunset': [30004, 30202],
  'coconut-dessert': [30307],
  'window-coffee': [30001],
  cockpit: [30201, 30004, 30204],
  'fruit-market': [30311],
  'snow-village': [30104],
};

/** More pictures, by the first one. */
const MORE_PICTURES: Record<string, string[] | undefined> = {
  'window-sunset': ['take-off-sunset', 'window-city'],
  'blue-moon-lake': ['snow-mountain'],
  'coffee-croissant': ['window-coffee', 'terraces'],
  'old-town-night': ['city-wall-lanterns', 'lake-dawn', 'flower-cake-tea'],
};

/** Newest first. */
const STORIES: [picture: string, title: string, content: string, english: string, englishContent: string][] =
  [
    [
      'window-sunset',
      '右舷靠窗，值回票价的落日',
      '昆明飞三亚的傍晚航班，记得选右边靠窗。云海从金色变成粉色，整整二十分钟，全机舱都安静了。',
      'Sit on the right',
      'On the evening flight from Kunming to Sanya the clouds turn from gold to pink for twenty minutes. The whole cabin went quiet.',
    ],
    [
      'blue-moon-lake',
      '玉龙雪山下，有一汪蓝到不真实的湖',
      '早上八点前到蓝月谷，没有风也没有人，雪山整个倒在湖里。海拔不算高，慢慢走就好，带件厚外套。',
      'Too blue to be true',
      'Be at Blue Moon Valley before eight: no wind, no crowds, and the snow mountain lies upside down in the water.',
    ],
    [
      'noodle-bowl',
      '落地昆明的第一件事：吃米线',
      '行李还没放，先去吃一碗过桥米线。汤要趁滚，先肉后菜最后米线，顺序错了老板娘会笑你。',
      'Noodles first',
      'Meat first, then greens, noodles last, while the broth is boiling. Get the order wrong and the owner laughs at you.',
    ],
    [
      'hot-air-balloons',
      '在腾冲坐了一次热气球',
      '天没亮就集合，升到一百多米时太阳刚好出来。火山群一圈一圈的，像大地的指纹。恐高的我居然没怕。',
      'Up over Tengchong',
      'We rose as the sun did. The old volcanoes lay below us like fingerprints, and I forgot to be afraid.',
    ],
    [
      'packed-suitcase',
      '七天只带登机箱，我是这么装的',
      '衣服卷着放，鞋塞袜子，液体统一装小瓶。收纳袋按天分，早上抓一袋就走。\n\n我的清单：\n1. 上衣五件，裤子两条\n2. 薄羽绒一件，飞机上当毯子\n3. 转换插头、充电宝（随身带）\n\n不用等托运行李，真的很爽。',
      'Seven days, one bag',
      'Roll the clothes, fill the shoes with socks, one cube for each day.\n\nMy list:\n1. Five shirts, two pairs of trousers\n2. A thin down jacket, also my blanket on board\n3. Adapter and power bank, in the cabin\n\nNo waiting at the belt.',
    ],
    [
      'old-town-night',
      '夜里十一点以后的丽江古城',
      '等团队都散了再出门。石板路是湿的，灯笼映在水里，偶尔有人在屋檐下弹琴。这才是我想象中的古城。',
      'Lijiang after eleven',
      'When the tour groups are gone, the lanterns shine in the water and somebody plays the guitar under the eaves.',
    ],
    [
      'island-aerial',
      '从飞机上看到的第一座岛',
      '快降落时机长提醒大家看右边，整个机舱一起“哇”。海的颜色有五层，最浅的那层像果冻。',
      'The first island',
      'The captain told us to look right, and everybody said “wow” at once. The sea has five colours.',
    ],
    [
      'kid-window',
      '带三岁娃第一次坐飞机',
      '提前打了机组电话订儿童餐，起飞时给他喝水，耳朵就不疼。他跟每一朵云说了再见。',
      'His first flight',
      'Order the children’s meal ahead and give them water at take-off. He said goodbye to every cloud.',
    ],
    [
      'golden-peaks',
      '等了三天，终于日照金山',
      '前两天都是大雾，第三天六点四十，光从山尖一点点流下来。旁边的大叔哭了，我也差一点。',
      'Ten golden minutes',
      'Two mornings of fog. On the third the light ran down from the summit, and the man beside me cried.',
    ],
    [
      'night-market',
      '西双版纳星光夜市怎么逛',
      '先上对面的桥拍全景，再下去吃。烤罗非鱼、舂鸡脚、菠萝饭，一个人点三样刚好。晚上九点人最少。',
      'The night market',
      'Take the picture from the bridge first, then eat: grilled fish, pounded chicken feet, pineapple rice.',
    ],
    [
      'mushroom-pot',
      '菌子季来了，先煮二十分钟再说',
      '七月的云南，菜市场全是菌香。火锅店会给你一个沙漏，漏完才能动筷子。鲜到眉毛掉下来是真的。',
      'Mushroom season',
      'The restaurant hands you an hourglass: no chopsticks until it has run out. Worth every grain.',
    ],
    [
      'coffee-croissant',
      '在普洱，喝一杯刚烘好的咖啡',
      '开车一小时到庄园，主人现烘现磨。坐在咖啡树下喝，入口是橙子，回味是红糖。走时带了两包回来。',
      'Coffee in Pu’er',
      'An hour’s drive to the estate, then a cup under the coffee trees: oranges first, brown sugar after.',
    ],
    [
      'lake-bicycle',
      '环洱海骑行，一天够了',
      '从才村出发顺时针骑，上午顺光。累了就停，每个村口都有人卖烤乳扇。电动车也可以，别勉强自己。',
      'Erhai by bicycle',
      'Start in Caicun and ride clockwise for the light. Every village sells grilled cheese fans.',
    ],
    [
      'airport-gate',
      '早到两小时，是为了看飞机',
      '长水机场的玻璃幕墙正对跑道，夕阳的时候整个大厅都是橙色的。买杯咖啡坐下，比赶飞机舒服多了。',
      'Two hours early',
      'The windows at Changshui face the runway. At sunset the whole hall turns orange.',
    ],
    [
      'panda',
      '成都看熊猫，八点是一条分界线',
      '八点前它们在吃竹子，八点后它们在睡觉。先去月亮产房，再去看大熊猫，反着走不排队。',
      'Pandas before eight',
      'Before eight they eat, after eight they sleep. Walk the park backwards and skip the queue.',
    ],
    [
      'beach-sunset',
      '三亚不止亚龙湾',
      '开车往西一个小时，有一片没有名字的海滩。傍晚只有我们和两个赶海的阿姨，她们教我们挖蛤蜊。',
      'More than one beach',
      'An hour to the west lies a beach without a name. Two women there taught us to dig for clams.',
    ],
    [
      'dim-sum',
      '广州早茶，八点半已经满座',
      '带报纸的阿伯是标志，跟着他们点准没错。虾饺、凤爪、红米肠，一壶普洱坐到十一点。',
      'Tea in Guangzhou',
      'Full at half past eight. Order what the men with newspapers order, and stay until eleven.',
    ],
    [
      'grassland-stars',
      '香格里拉的星空，不用去很远',
      '民宿老板把灯全关了，说等十分钟。眼睛适应之后，银河就在屋顶上。夜里零下，带最厚的羽绒服。',
      'Shangri-La by night',
      'Our host switched off every light and said: wait ten minutes. Then there was the Milky Way.',
    ],
    [
      'wing-morning',
      '第一班飞机的好处',
      '六点五十起飞，准点，人少，空乘还有精神跟你开玩笑。落地才九点，一整天都是赚的。',
      'The first departure',
      'On time, half empty, and the crew still makes jokes. You land at nine with the whole day ahead.',
    ],
    [
      'mountain-city-night',
      '重庆的一楼在哪里',
      '从十一楼出门是马路，从一楼出门也是马路。晚上七点亮灯，去对岸千厮门大桥上看，人少一半。',
      'Which floor is this?',
      'The eleventh floor opens on a street, and so does the first. See the lights from across the river.',
    ],
    [
      'hotpot-table',
      '点微辣，是我最后的倔强',
      '服务员看了我一眼，说微辣也辣。牛油锅底配毛肚，七上八下刚刚好。结论：下次点鸳鸯。',
      'I asked for mild',
      'The waiter looked at me and said: mild is hot too. Next time we take the pot with two halves.',
    ],
    [
      'canola-fields',
      '二月的罗平，一整片黄',
      '金鸡峰丛早上有雾，十点散开，油菜花一下子亮起来。穿红色衣服最出片，记得跟花农买一罐蜜。',
      'Yellow February',
      'The fog lifts at ten and the fields light up. Wear red, and buy a jar of honey from the farmers.',
    ],
    [
      'boarding-pass',
      '攒了十年的登机牌',
      '从第一次出差到现在，一共一百一十三张。墨已经淡了，但每一张我都记得是去见谁。',
      'Ten years of flying',
      'A hundred and thirteen of them. The ink has faded, but I remember who I was flying to.',
    ],
    [
      'karst-river',
      '漓江要坐竹筏，不要坐大船',
      '竹筏离水面只有一掌高，能听见鱼跳。撑筏的大哥会指给你看二十元背面那座山。',
      'Take the raft',
      'You sit a hand’s breadth above the water and hear the fish jump.',
    ],
    [
      'flower-cake-tea',
      '鲜花饼要吃刚出炉的',
      '排队二十分钟，拿到手是烫的。酥皮一碰就掉，玫瑰馅会流出来。带回家的和现场的，是两种东西。',
      'Fresh rose cakes',
      'Twenty minutes in the queue, then it burns your fingers. What you take home is another thing.',
    ],
    [
      'salt-lake',
      '茶卡盐湖，看天气再出发',
      '无风、多云、下午四点，三样凑齐才有镜子。鞋套湖边有租，别穿白裤子，盐渍洗不掉。',
      'Mirror, mirror',
      'No wind, some clouds, four in the afternoon: then the lake is a mirror.',
    ],
    [
      'cabin-night',
      '红眼航班生存手册',
      '颈枕、眼罩、降噪耳机，三件缺一不可。上机先把表调到目的地时间，睡不着也闭着眼。',
      'Survive the red-eye',
      'Pillow, mask, headphones. Set your watch to the new time when you sit down.',
    ],
    [
      'shanghai-night',
      '外滩的灯几点关',
      '夏天十点半，冬天十点。十点二十五分去最好，人都走了，灯还亮着，黄浦江是你一个人的。',
      'Lights on the Bund',
      'At half past ten in summer. Come five minutes before: the people have gone, the lights have not.',
    ],
    [
      'seafood-feast',
      '在三亚第一市场买海鲜',
      '自己挑、自己称、找店加工。先问加工费再坐下，和乐蟹清蒸，其他的让老板看着办。',
      'Seafood in Sanya',
      'Choose and weigh it yourself, ask what the cooking costs, then sit down. Steam the crab.',
    ],
    [
      'terraces',
      '元阳梯田，水满的时候最好看',
      '十二月到三月，田里只有水和天。老虎嘴看日落，多依树看日出，中间睡在村子里，听一夜蛙声。',
      'When the fields fill',
      'From December to March there is only water and sky. Sleep in the village between sunset and sunrise.',
    ],
    [
      'take-off-sunset',
      '在机场旁边的稻田里等飞机',
      '查好时刻表，骑车过去，每三分钟一架。落日刚好卡在跑道尽头，这架是去北京的。',
      'Waiting for planes',
      'One every three minutes, and the sun right at the end of the runway. This one was off to Beijing.',
    ],
    [
      'city-wall-lanterns',
      '西安城墙上的灯会',
      '从南门上，往东走，灯最密。可以租自行车骑一圈，十四公里，风很大，心情很好。',
      'Lanterns in Xi’an',
      'Go up at the south gate and turn east. A bicycle takes you round all fourteen kilometres.',
    ],
    [
      'coconut-dessert',
      '一碗清补凉，救活三十五度的海口',
      '椰奶底，加西瓜、红豆、鹌鹑蛋、小汤圆。老板问要不要多冰，请说要。',
      'Saved by coconut',
      'Coconut milk with melon, red beans and little dumplings. More ice? Say yes.',
    ],
    [
      'prayer-flags',
      '在垭口挂了一条风马旗',
      '海拔四千二，每一步都要喘。风一吹，经幡哗啦啦地响，像有很多人在替你说话。',
      'Flags on the pass',
      'At 4,200 metres each step takes a breath. When the wind comes, the flags speak for you.',
    ],
    [
      'window-coffee',
      '机上的咖啡，这次换成了云南豆',
      '问了空乘，说是从保山来的。比以前香，配一小块鲜花饼。请继续保持。',
      'Coffee from Yunnan',
      'From Baoshan, the crew told me, and better than before. Please keep it.',
    ],
    [
      'corner-tower',
      '故宫角楼，最好的机位在水边',
      '下午四点占位置，大爷们会教你调白平衡。太阳落下去那一刻，快门声像下雨。',
      'The corner tower',
      'Come at four for a place by the water. When the sun goes, the shutters sound like rain.',
    ],
    [
      'roast-duck',
      '烤鸭的第一口，蘸白糖',
      '皮单独吃，蘸糖，化在嘴里。然后才是卷饼。师傅片了一百零八刀，我数了。',
      'Duck with sugar',
      'The skin alone, with sugar, melts. Pancakes come after. I counted a hundred and eight slices.',
    ],
    [
      'desert-camel',
      '敦煌，骑骆驼要赶早',
      '五点半出发，沙子还是凉的。领头那只叫大黄，走到一半会停下来等后面的。',
      'Camels before dawn',
      'At half past five the sand is still cool. The first camel stops to wait for the others.',
    ],
    [
      'inflight-meal',
      '提前订的热餐，居然有这么大一块牛腩',
      '在 App 里选的，起飞前一天截止。还有小蛋糕和水果，我妈以为我升舱了。',
      'Dinner on board',
      'Choose it in the app until the day before. My mother thought that we had been upgraded.',
    ],
    [
      'west-lake',
      '下雨天的西湖更好',
      '撑伞从断桥走到苏堤，路上只有几个跑步的人。荷叶接满了雨，倒一下，又满了。',
      'West Lake in rain',
      'From the Broken Bridge to the Su Causeway with an umbrella, and hardly anybody there.',
    ],
    [
      'temple-gold',
      '清迈三天，不做攻略也可以',
      '古城是方的，走不丢。早上看寺，中午躲热，傍晚去市场。昆明飞过去不到两小时，比回老家近。',
      'Chiang Mai, no plan',
      'The old town is a square, so nobody gets lost. From Kunming it takes less than two hours.',
    ],
    [
      'window-city',
      '夜航时，城市是发光的电路板',
      '从北京飞回来，经过武汉，长江是一条黑色的线。关掉阅读灯，把脸贴在窗上。',
      'A city from above',
      'Over Wuhan the Yangtze is a black line. Switch off the light and put your face to the window.',
    ],
    [
      'night-skewers',
      '昭通小肉串，一百串起步',
      '一串只有指甲大，一口五串。老板按签子数钱，数到最后他自己也笑了。',
      'A hundred skewers',
      'Each bite is as small as a fingernail. The owner counts the sticks, and laughs.',
    ],
    [
      'waterfall',
      '黄果树，一定要走水帘洞',
      '从瀑布后面穿过去，雨衣形同虚设。出来的时候全身湿透，但每个人都在笑。',
      'Behind the waterfall',
      'The path leads behind the water. A raincoat is no use, and everybody comes out laughing.',
    ],
    [
      'harbour-ferry',
      '三块钱的维多利亚港',
      '天星小轮十分钟一班，坐上层，靠左。从中环到尖沙咀，风刚好把头发吹成电影。',
      'The harbour ferry',
      'Upper deck, left side. Ten minutes of wind, and you are in a film.',
    ],
    [
      'autumn-ginkgo',
      '江东银杏村，十一月中旬刚刚好',
      '三千棵银杏和人住在一起。叶子落在屋顶、井边、牛背上。农家饭里有白果炖鸡。',
      'The ginkgo village',
      'Three thousand trees live among the houses. The leaves lie on roofs, wells and cows.',
    ],
    [
      'cockpit',
      '机场开放日，我坐进了模拟机',
      '教员让我推油门，手心全是汗。落地重了一点，他说：合格，乘客只会鼓掌两下。',
      'I flew the simulator',
      'My hands were wet on the throttle. “You pass,” said the instructor, “they would clap twice.”',
    ],
    [
      'danxia',
      '张掖丹霞，雨后一小时',
      '颜色会被雨洗深。四号台看日落，五号台人少。别踩上去，那是六百万年。',
      'An hour after rain',
      'Rain deepens the colours. Stay on the path: it took six million years.',
    ],
    [
      'fruit-market',
      '斗南旁边的水果市场，比花还好逛',
      '雪莲果、黄金果、酸木瓜，一半不认识。阿姨切给你尝，尝着尝着就买了五斤。',
      'Unknown fruit',
      'I didn’t know half of them. They let you taste until you have bought five kilos.',
    ],
    [
      'snow-village',
      '雪乡的早晨，屋顶像奶油蛋糕',
      '零下二十八度，睫毛会结冰。烟囱冒烟的时候最好看，老板娘喊我们进屋吃冻梨。',
      'Roofs like cream',
      'At minus 28 your eyelashes freeze. Then somebody calls you in for frozen pears.',
    ],
    [
      'cherry-street',
      '圆通山的樱花，开了',
      '三月第二个周末，风一吹就是雪。工作日早上八点去，只有打太极的爷爷。',
      'The cherries are out',
      'The second weekend of March: a little wind, and it snows. Go on a weekday at eight.',
    ],
    [
      'great-wall',
      '慕田峪，秋天，走到腿软',
      '从十四号楼往西，红叶最厚。下山坐滑道，比爬上来快一百倍，也开心一百倍。',
      'The Wall in autumn',
      'West from tower 14 the leaves are thickest. The toboggan down is a hundred times faster.',
    ],
    [
      'seagulls',
      '滇池的红嘴鸥回来了',
      '从西伯利亚飞五千公里来过冬。买一袋专用的鸥粮，举高，它会看着你的眼睛。',
      'The gulls are back',
      'They fly 5,000 km from Siberia for the winter. Hold the food up, and they look you in the eye.',
    ],
    [
      'canton-tower',
      '珠江边跑步，是广州的正确打开方式',
      '从二沙岛跑到猎德，五公里，塔一直在右手边变颜色。跑完喝一碗绿豆沙。',
      'Run by the river',
      'Five kilometres with the tower changing colours on your right, then a bowl of sweet green beans.',
    ],
    [
      'lake-dawn',
      '泸沽湖的六点钟',
      '摩梭大哥划船来接，水像绸子。他唱了一句，对岸有人回了一句，然后太阳出来了。',
      'Lugu Lake at six',
      'The boatman sang a line, somebody answered from the other shore, and the sun came up.',
    ],
    [
      'snow-mountain',
      '第一次看到雪山的南方人',
      '飞机一转弯，它就在那里。全家趴在窗口，谁也没说话，我爸悄悄擦了擦眼镜。',
      'My first snow',
      'The plane turned, and there it was. Nobody spoke. My father wiped his glasses.',
    ],
    [
      'window-aurora',
      '飞行途中，机长叫醒了所有人',
      '广播说，左侧有极光，建议您看一眼再睡。绿色的光在动，像有人在天上抖一块布。',
      'The captain woke us',
      '“There are northern lights on the left. Have a look, then go back to sleep.”',
    ],
  ];

/**
 * Takes a story apart by position. All five entries are strings, so the compiler can't notice a
 * Chinese and an English text that have changed places; the order in STORIES has to be kept by
 * hand. The content is passed on untouched, so the line breaks in the packing list remain line
 * breaks and do not become paragraphs as they do in stories.ts.
 */
const toPost = (
  [picture, title, content, englishTitle, englishContent]: (typeof STORIES)[number],
  index: number,
): Post => {
  // Gives the age in hours. The first five posts are 2, 12, 22, 32 and 38 hours old: index % 4
  // adds an hour at each step and falls back to 0 at every fourth, so the gaps are 10, 10, 10 and
  // then 6 hours. The remainder makes the rhythm less regular, but it can never outweigh the 9
  // hours per step, and so the list stays sorted from new to old.
  const at = Date.now() - (2 + index * 9 + (index % 4)) * HOUR;
  // The story's own picture stays in front, because the first path also becomes the head image.
  // Most stories have no entry in MORE_PICTURES and end up with one picture; 'coffee-croissant'
  // gets three, its own followed by 'window-coffee' and 'terraces'.
  const pictures = [picture, ...(MORE_PICTURES[picture] ?? [])].map(face);
  // Ids start at 70_001, and the hidden posts at 70_101, so there is room for a hundred stories
  // before the two ranges meet. As 7 and the ten authors share no divisor, ten posts in a row have
  // ten different authors. Index 11, the coffee post, gives 80 % 10 = 0 and thus author 1001, who
  // answers questions in its comments; another number of authors would break that match. Likes lie
  // between 18 and 877: index 7 gives 18 + 959 % 860 = 117. The first twelve posts link item 30005
  // ahead of their own items.
  return {
    id: 70_001 + index,
    articleType: 'UGC',
    status: 'PUBLISHED',
    title,
    content,
    headImageUrl: pictures[0],
    images: { files: pictures.map(url => ({ url })) },
    createdAt: at,
    updatedAt: at,
    createdBy: { id: AUTHORS[(index * 7 + 3) % AUTHORS.length]?.id ?? 0 },
    likeCount: 18 + ((index * 137) % 860),
    relationalIds: [...(index < 12 ? [30005] : []), ...(LINKED_ITEMS[picture] ?? [])],
    english: { title: englishTitle, content: englishContent },
  };
};

/** Posts that only Lin sees: a withheld one and a draft. */
const HIDDEN_POSTS: Partial<Post>[] = [
  {
    status: 'INTERCEPTED',
    title: '转让一张三亚机票，加微信',
    content: '下周五的票，临时去不了，低价转。',
    english: { title: 'Selling my ticket', content: 'Next Friday. I can’t go, so it is cheap.' },
  },
  {
    status: 'EDITING',
    title: '滇池边的十二月',
    content: '海鸥比去年多了。早上九点',
    english: { title: 'December on Dianchi', content: 'More gulls than last year. At nine' },
  },
];

/** Creates the posts, newest first. */
export const createPosts = (): Post[] => {
  // map hands over the position as the second argument, and toPost needs it for nearly all of its
  // values. Each call reads the clock anew, but the few milliseconds between them don't matter
  // beside gaps of at least six hours.
  const posts = STORIES.map(toPost);
  // Replaces the balloon pictures that the hidden posts would otherwise take over from the copied
  // story. The head image and the list of files have to change together, or the two would show
  // different pictures. Both hidden posts share this one images object, so a change made inside it
  // would appear in both.
  const picture = { headImageUrl: face('seagulls'), images: { files: [{ url: face('seagulls') }] } };
  // The order of the spreads decides which value wins: first the copied post, then the fixed
  // values, then the picture, and at the end the entry from HIDDEN_POSTS. An entry may therefore
  // override anything, while a field that it omits, such as createdAt, comes from the fourth
  // story. An entry without a title would show up with the one about the balloon. slice(3, 4)
  // yields an array with one post, or an empty one if there are fewer than four stories, so that
  // no hidden post is ever built from undefined.
  const hidden = HIDDEN_POSTS.flatMap((change, index) =>
    posts.slice(3, 4).map(
      (post): Post => ({
        ...post,
        id: 70_101 + index,
        createdBy: { id: 1001 },
        likeCount: 0,
        relationalIds: [],
        ...picture,
        ...change,
      }),
    ),
  );
  // The hidden posts go in right before the story whose time they share, which keeps the whole
  // list sorted from new to old. The result starts with 70_001 to 70_003, followed by 70_101 and
  // 70_102, and goes on with 70_004. A position in this list is therefore no guide to the id.
  return [...posts.slice(0, 3), ...hidden, ...posts.slice(3)];
};

/**
 * Takes the whole article, so it can be handed directly to filter. It asks for the one status that
 * counts as public instead of listing those that don't: 'INTERCEPTED' and 'EDITING' both fail, and
 * so would a status added later.
 */
export const isPublished = ({ status }: Article) => status === 'PUBLISHED';
