/*
 * Holds the texts of the item pages: a description, a material and an origin for each item, in
 * Chinese and English, and tables of sizes for two of them. `storyOf` looks for a text by item id,
 * then by business type, and ends with a general one, so every item has a story. `tableOf` is a
 * separate lookup without such defaults. Both return the constants themselves and not copies, so a
 * caller that changed a result would change it for all later calls.
 */
import type { MallItem } from './items';

/**
 * Three pairs of texts, each with the Chinese first and the English second: description, material,
 * origin. For item 30008, slots 2 and 3 hold the titanium lining in both languages, and slots 4
 * and 5 hold the province. The labels only help the reader. Every slot is a plain string, so the
 * compiler notices a missing text but not two that are swapped. Anything that reads a story by
 * position depends on this order.
 */
type Story = [
  chinese: string,
  english: string,
  madeOf: string,
  inEnglish: string,
  origin: string,
  inEnglish: string,
];

/**
 * The last two slots of a story, to be spread at the end of a row. `as const` is needed here: it
 * fixes the length at two, so a row of four texts plus this pair counts as six. As an ordinary
 * `string[]` the length would be unknown, and the row wouldn't fit `Story`. Rows with a more exact
 * origin, such as 30001 from Baoshan, write out their own pair.
 */
const YUNNAN = ['云南', 'Yunnan'] as const;
/**
 * Also used by `CITIES`, so a change here reaches ordinary goods without a story of their own as
 * well as the rows that spread it. Item 30403 names its town, Longquan, and isn't affected.
 */
const ZHEJIANG = ['浙江', 'Zhejiang'] as const;
/**
 * These pairs have to stand above `STORIES`, because its rows spread them as soon as the module
 * loads. Further down, reading them would throw a ReferenceError. Origins without a constant, such
 * as Fujian in 30102, are repeated in their rows.
 */
const GUANGDONG = ['广东', 'Guangdong'] as const;

/** Description, material and origin on the item page. */
// biome-ignore format: a table reads best with a line for each item
const STORIES: Record<number, Story> = {
  30005: ['前盖一拉就开，电脑和登机牌不用翻箱底。轮子跑过八万米仍然安静，凌晨到家也不会吵醒孩子。', 'The front opens in one pull, so laptop and boarding pass are never at the bottom. The wheels stay silent after 80 km.', 'PC + ABS 复合箱体', 'Polycarbonate and ABS', ...ZHEJIANG],
  30101: ['铝框扣合，箱角加厚，从传送带上掉下来也只是多一道故事。', 'An aluminium frame and thick corners: a fall from the belt only adds a story.', '铝镁合金框，PC 箱体', 'Aluminium frame, polycarbonate shell', ...ZHEJIANG],
  30102: ['电脑仓单独悬空，包落地时它不落地。背面的拉杆套，让双肩包乖乖坐在行李箱上。', 'The laptop hangs clear of the floor, and the sleeve at the back sits on your suitcase handle.', '900D 防泼水牛津布', '900D water-repellent Oxford', '福建', 'Fujian'],
  30103: ['植物鞣制的牛皮会记住你去过的地方。每一只都由一位师傅从裁到缝。', 'Vegetable-tanned leather remembers where you have been. One maker cuts and sews each bag.', '头层植鞣牛皮', 'Vegetable-tanned cowhide', ...YUNNAN],
  30006: ['六十秒慢慢回弹，托住脖子也不顶下巴。卷起来只有一罐可乐大。', 'It rises slowly in sixty seconds, holds your neck and rolls up to the size of a can.', '记忆棉，天鹅绒外套', 'Memory foam, velour cover', ...ZHEJIANG],
  30007: ['22 姆米桑蚕丝，遮光不压眼。耳塞降噪 32 分贝，起飞时正好睡着。', '22 momme mulberry silk keeps the light out without pressing. The plugs take 32 dB off.', '100% 桑蚕丝', 'Mulberry silk', ...ZHEJIANG],
  30104: ['和客舱里那条一模一样，很多旅客问过我们能不能带走。现在可以了。', 'The one from our cabins. Many guests asked whether they could take it home. Now they can.', '70% 羊毛，30% 腈纶', '70% wool, 30% acrylic', '内蒙古', 'Inner Mongolia'],
  30105: ['对折后和护照一样大。落座换上它，长途就短了一半。', 'Folded they are as small as a passport. A long flight is half as long in them.', '棉麻鞋面，橡胶底', 'Cotton and linen, rubber sole', '福建', 'Fujian'],
  30009: ['电芯与容量印在机身上，安检一眼就放行。自带线，再也不翻包找线。', 'Its capacity is printed on the case, so security waves it through. The cable is built in.', '锂聚合物电芯，37Wh', 'Lithium polymer, 37 Wh', ...GUANGDONG],
  30106: ['美、英、欧、澳四制合一，给笔记本也能喂饱。', 'American, British, European and Australian in one, and strong enough for a laptop.', '防火 PC，氮化镓芯片', 'Flame-proof polycarbonate, GaN', ...GUANGDONG],
  30107: ['引擎声退到很远的地方，音乐走到前面来。充一次电，飞昆明到巴黎再飞回来。', 'The engines step back and the music steps forward. One charge lasts to Paris and home again.', '蛋白皮耳罩，铝合金', 'Protein leather, aluminium', ...GUANGDONG],
  30108: ['钩住提手，提起来，数字就定格。值机柜台前，心里有数。', 'Hook it to the handle and lift. You know the weight before the counter does.', '不锈钢挂钩', 'Stainless steel hook', ...GUANGDONG],
  30109: ['衣服、袜子、充电线各回各家。双层拉链一压，箱子多出三分之一。', 'Shirts, socks and cables each have a home. The second zip wins a third of the suitcase.', '防水尼龙', 'Waterproof nylon', ...ZHEJIANG],
  30110: ['挂上浴室门钩就是一层小货架，湿毛巾自己待在一边。', 'Hang it on the bathroom door and it is a shelf, with the wet things kept apart.', 'PU + 防水涤纶', 'PU and waterproof polyester', ...ZHEJIANG],
  30111: ['护照、登机牌、两张卡、一支笔。内衬屏蔽层，不让陌生人“刷”到你。', 'Passport, boarding pass, two cards and a pen, behind a lining that no reader gets through.', '头层牛皮', 'Full-grain leather', ...YUNNAN],
  30010: ['比一部手机还轻，黑胶涂层挡得住高原的太阳。', 'Lighter than a phone, with a coating that stands up to the highland sun.', '碳纤维伞骨', 'Carbon fibre ribs', ...ZHEJIANG],
  30008: ['纯钛不串味，早上装咖啡，下午装普洱。', 'Titanium keeps no taste: coffee in the morning, Pu’er in the afternoon.', 'TA1 纯钛内胆', 'Pure titanium', ...ZHEJIANG],
  30112: ['机长眼里的云海没有反光。金属细框，夹在飞行夹克口袋上刚刚好。', 'Captains see the clouds without the glare. The thin frame hangs well from a jacket pocket.', 'TAC 偏光镜片，合金框', 'Polarised TAC, alloy frame', '福建', 'Fujian'],
  30004: ['从鲨鳍小翼到起落架舱门，照着机库里那架飞机做。底座刻着它的首航日期。', 'From the sharklets to the gear doors it follows the aircraft in our hangar. The stand bears the date of its first flight.', '合金机身', 'Die-cast alloy', ...GUANGDONG],
  30201: ['打开开关，舷窗一扇扇亮起来，像夜里降落时看见的城市。', 'Flick the switch and the windows light up one by one, like a city on a night approach.', 'ABS，LED 灯组', 'ABS with LEDs', ...GUANGDONG],
  30202: ['机翼真的会转，行李真的能装。六岁到六十岁，拼完都会哼起飞的声音。', 'The engines turn and the luggage fits. From six to sixty, everybody hums the take-off.', 'ABS 环保积木', 'ABS bricks', ...GUANGDONG],
  30203: ['上紧发条，小飞机绕着云转，曲子是《小河淌水》。', 'Wind it up, and the plane circles its cloud to a Yunnan folk song.', '榉木，18 音机芯', 'Beech, 18-note movement', ...YUNNAN],
  30204: ['内衬是救生衣那种橙色，袖袋插得下两支笔。臂章只绣给这一批。', 'Lined in life-vest orange, with room for two pens on the sleeve. The patch was made for this batch only.', '尼龙飞行布，聚酯棉', 'Flight nylon, polyester fill', '江苏', 'Jiangsu'],
  30205: ['外圈转一格，就是下一个时区。给总在路上的人。', 'Turn the bezel one notch for the next time zone. For those who are always on the move.', '316L 精钢，蓝宝石镜面', '316L steel, sapphire glass', ...GUANGDONG],
  30206: ['一枚别在外套，一枚送给同行的人，一枚留给下一次起飞。', 'One for your coat, one for your company, one for the next take-off.', '锌合金珐琅', 'Enamelled alloy', ...GUANGDONG],
  30207: ['背面能写名字和电话。转盘上一百个黑箱子里，它最好认。', 'With room for name and phone. Among a hundred black suitcases it is the one you know.', '食品级硅胶', 'Silicone', ...GUANGDONG],
  30208: ['机务每次起飞前都要取下它。你可以一直挂着。', 'Our engineers take it off before every flight. You may keep it on.', '双面刺绣', 'Embroidered on both sides', ...GUANGDONG],
  30209: ['雪山、海岸、古城、熊猫。冰箱门也想去旅行。', 'Snow mountain, coast, old town, panda. Even the fridge wants to travel.', '软磁，环氧滴胶', 'Magnet with epoxy', ...ZHEJIANG],
  30210: ['能装下一台电脑、一本书和半路买的水果。', 'It takes a laptop, a book and the fruit you buy on the way.', '16 安有机棉', '16 oz organic cotton', ...ZHEJIANG],
  30211: ['杯身是一扇舷窗，倒进热水，窗外就天亮了。', 'A cabin window on your mug. Pour in something hot, and the day breaks outside.', '骨瓷', 'Bone china', '河北', 'Hebei'],
  30212: ['航班号、座位、云的样子，每一次都值得记下来。', 'Flight, seat and the shape of the clouds: each one is worth a line.', '100g 道林纸，布面精装', '100 g paper, cloth cover', '北京', 'Beijing'],
  30001: ['保山潞江坝的庄园，手摘、日晒、慢烘。撕开挂耳，机舱里都会有人回头。', 'Picked by hand, dried in the sun and roasted slowly in Baoshan. Open one on board, and heads turn.', '小粒咖啡豆', 'Arabica', '云南保山', 'Baoshan, Yunnan'],
  30002: ['三百年老树的春芽，渥堆四十五天。汤色像琥珀，隔夜也不涩。', 'Spring buds of 300-year-old trees, ripened for 45 days. Amber in the cup, never bitter.', '普洱茶熟茶', 'Ripe Pu’er tea', '云南西双版纳', 'Xishuangbanna, Yunnan'],
  30301: ['清明前的单芽，满身金毫。喝完杯底是蜜香。', 'Single buds picked before April, covered in gold. The cup smells of honey afterwards.', '滇红工夫茶', 'Dianhong black tea', '云南凤庆', 'Fengqing, Yunnan'],
  30003: ['清晨的食用玫瑰当天进炉，层层酥皮里是整瓣的花。', 'Roses picked at dawn are baked the same day, petal by petal in flaky pastry.', '小麦粉、食用玫瑰花（添加量 ≥ 18%）、黄油、白砂糖、麦芽糖浆、蜂蜜、熟糯米粉、食用盐', 'Wheat flour, edible rose petals (18%), butter, sugar, malt syrup, honey, roasted rice flour, salt', '云南昆明', 'Kunming, Yunnan'],
  30302: ['宣威火腿切丁，蜂蜜拌匀。咸的、甜的、酥的，一口都有。', 'Xuanwei ham with honey: salty, sweet and crisp in one bite.', '小麦粉、宣威火腿、蜂蜜', 'Flour, Xuanwei ham, honey', '云南昆明', 'Kunming, Yunnan'],
  30303: ['汤、肉、菜、米线，按顺序下锅。四个人刚好围一桌。', 'Broth, meat, greens, noodles, in this order. Enough for four around a table.', '米线、鸡汤、配菜包', 'Rice noodles, chicken broth, greens', '云南蒙自', 'Mengzi, Yunnan'],
  30304: ['雨季的第二场雨后进山，当天切片烘干。炖一锅，满屋森林。', 'Gathered after the second summer rain and dried the same day. One pot, and the house smells of forest.', '牛肝菌、羊肚菌、松茸', 'Porcini, morels, matsutake', '云南楚雄', 'Chuxiong, Yunnan'],
  30305: ['糊辣椒、折耳根、小米辣。一勺下去，凉菜就有了脾气。', 'Charred chilli, fish mint and bird’s eye. One spoon gives any salad a temper.', '辣椒、菜籽油、香料', 'Chilli, rapeseed oil, spices', '云南昭通', 'Zhaotong, Yunnan'],
  30306: ['一捏就开，不用锤子。漾濞老树，皮薄如纸。', 'They open between two fingers. Old trees, shells like paper.', '核桃', 'Walnuts', '云南漾濞', 'Yangbi, Yunnan'],
  30307: ['早上在树上，晚上在你家冰箱里。', 'On the tree in the morning, in your fridge at night.', '椰青', 'Young coconuts', '海南文昌', 'Wenchang, Hainan'],
  30308: ['现炒的郫县豆瓣和二荆条，第一片毛肚下去就知道来对了。', 'Fresh bean paste and red chilli. You know with the first slice.', '牛油、辣椒、花椒', 'Beef tallow, chilli, Sichuan pepper', '重庆', 'Chongqing'],
  30309: ['枣花酥、牛舌饼、自来红……九格，九种小时候。', 'Jujube flowers, ox tongues, red moons: nine squares, nine childhoods.', '小麦粉、红枣、芝麻', 'Flour, jujube, sesame', '北京', 'Beijing'],
  30310: ['头茬果，肉厚籽少。温水一泡，颗颗沉底。', 'The first harvest: thick, with few seeds, and every one sinks.', '枸杞', 'Wolfberries', '宁夏中宁', 'Zhongning, Ningxia'],
  30311: ['海拔一千八百米的日照，带着白霜就装盒，全程零到四度。', 'Grown in the sun at 1,800 m, packed with the bloom on, and kept at 0 to 4 °C all the way.', '蓝莓', 'Blueberries', '云南澄江', 'Chengjiang, Yunnan'],
  30312: ['只有鸡蛋大，甜得像偷偷加了糖。', 'No larger than an egg and sweeter than seems fair.', '贵妃芒', 'Guifei mangoes', '海南三亚', 'Sanya, Hainan'],
  30313: ['霜降后才采，切开有一圈透明的糖心。按斤称，想买几个买几个。', 'Picked after the first frost, with a clear ring of sugar inside. Buy by weight, as many as you like.', '苹果', 'Apples', '云南昭通', 'Zhaotong, Yunnan'],
  30314: ['下单后才切，去皮去核，叉子也备好了。', 'Cut when you order, without skin or stone. The fork is in the box.', '台农芒、贵妃芒', 'Fresh mango', '海南', 'Hainan'],
  30401: ['老银匠敲三千锤，内圈刻着他的姓。戴久了会越来越亮。', 'Three thousand strokes of a silversmith, whose name is inside. It grows brighter as you wear it.', '足银 990', 'Silver 990', '云南鹤庆', 'Heqing, Yunnan'],
  30012: ['白族阿妈扎了两天，拆线那一刻才知道花长什么样。', 'Tied for two days. Nobody knows the flower until the thread comes off.', '100% 桑蚕丝', 'Mulberry silk', '云南大理', 'Dali, Yunnan'],
  30402: ['正面是梅，背面也是梅，没有一个线头。', 'A plum tree on this side and on the other, and not one loose thread.', '真丝，湘妃竹', 'Silk and bamboo', '江苏苏州', 'Suzhou, Jiangsu'],
  30403: ['一壶两杯，套在一起像一颗蛋。酒店的热水也能泡出好茶。', 'A pot and two cups that nest like an egg. Good tea from any hotel kettle.', '青瓷', 'Celadon', '浙江龙泉', 'Longquan, Zhejiang'],
  30404: ['斗南凌晨拍下的花，中午就在到达厅等你。接机，别空着手。', 'Bought at the auction before dawn, waiting at arrivals by noon. Nobody should be met with empty hands.', '鲜切玫瑰 20 枝', 'Twenty fresh roses', '云南昆明', 'Kunming, Yunnan'],
  30405: ['送一张卡，让收礼的人自己挑。商城里的好物都能用。', 'Give a card and let them choose: good for what the mall sells.', '电子卡密，即买即发', 'A code, sent at once', '线上', 'Online'],
  30406: ['两千五百米的葡萄园，昼夜温差二十度。黑莓和一点雪松。', 'From vines at 2,500 m with cold nights. Blackberry and a little cedar.', '赤霞珠，13.5% vol', 'Cabernet Sauvignon, 13.5%', '云南德钦', 'Deqin, Yunnan'],
  30501: ['双宫茧长丝，手工拉网一百二十层。盖上没有重量，只有温度。', 'A hundred and twenty layers drawn by hand. No weight, only warmth.', '100% 桑蚕丝填充', 'Mulberry silk fill', '浙江桐乡', 'Tongxiang, Zhejiang'],
  30502: ['洗三十次仍然蓬松，吸水只要一秒。', 'Still soft after thirty washes, and dry in a second.', '新疆长绒棉', 'Xinjiang long-staple cotton', ...ZHEJIANG],
  30503: ['板蓝根染了十二遍，蓝得像洱海的傍晚。', 'Dyed twelve times with woad until it is as blue as Erhai at dusk.', '棉布，植物染', 'Cotton, natural dye', '云南大理', 'Dali, Yunnan'],
  30504: ['薰衣草、白茶和一点雪松，就是头等舱门打开时的味道。', 'Lavender, white tea and a little cedar: what you smell when the first-class door opens.', '大豆蜡，棉芯', 'Soy wax, cotton wick', '上海', 'Shanghai'],
  30505: ['木柄隔热，刻度好认。早上五分钟，属于自己。', 'A wooden collar, a clear scale and five minutes of your own.', '高硼硅玻璃', 'Borosilicate glass', ...ZHEJIANG],
  30506: ['五色陶土，刻填残帖，无釉而亮。插一枝就够。', 'Five clays, carved and polished without glaze. One branch is enough.', '建水紫陶', 'Jianshui clay', '云南建水', 'Jianshui, Yunnan'],
  30507: ['按一下是满月，再按一下是夜色。半夜起来不刺眼。', 'One touch for the full moon, one for the night. It never dazzles.', 'PLA，LED', 'PLA with LED', ...GUANGDONG],
  30508: ['一周浇一次水，剩下的交给阳光。', 'Water it once a week. The sun does the rest.', '多肉植物，陶盆', 'Succulent in a clay pot', ...YUNNAN],
  30011: ['戴着真正的肩章，安全带也系好了。每卖一只，山里的孩子多一本书。', 'With real epaulettes and his belt fastened. Each bear gives a book to a school in the hills.', '短毛绒，PP 棉', 'Plush, PP cotton', '江苏', 'Jiangsu'],
  30601: ['鼻子可以系在行李箱上，走丢不了。', 'His trunk holds on to your suitcase, so nobody gets lost.', '短毛绒，PP 棉', 'Plush, PP cotton', '江苏', 'Jiangsu'],
  30602: ['一百块，每块一个国家或一片海。背面有小飞机的航线。', 'A hundred pieces, each a country or a sea, with flight paths on the back.', '椴木，水性漆', 'Basswood, water-based paint', ...ZHEJIANG],
  30603: ['用力一抛，能飞二十米。飞远了，就去追。', 'A good throw takes it twenty metres. Then you run.', '巴沙木', 'Balsa', '山东', 'Shandong'],
  30604: ['老师傅一笔一笔画的燕子，三级风就能起飞。', 'A swallow painted by hand. A light breeze is enough.', '真丝，竹骨', 'Silk and bamboo', '山东潍坊', 'Weifang, Shandong'],
  30605: ['走累了就骑上去，爸爸拉着走。候机楼里最神气的座驾。', 'Tired? Climb on and let father pull. The proudest ride in the terminal.', 'PC，承重 50kg', 'Polycarbonate, carries 50 kg', ...ZHEJIANG],
  30606: ['倒过来也不漏，颠簸时也不怕。', 'It doesn’t leak upside down, or in turbulence.', 'Tritan，硅胶吸管', 'Tritan, silicone straw', ...GUANGDONG],
  30607: ['一架小飞机第一次离开机库，遇见了云、雁和回家的路。', 'A little plane leaves its hangar and meets clouds, geese and the way home.', '32 页，精装', '32 pages, hardback', '北京', 'Beijing'],
  30608: ['画在小桌板上也擦得掉，空乘阿姨试过了。', 'They even wash off a tray table. Our crew tried it.', '食品级色素', 'Food-grade pigments', ...ZHEJIANG],
  30701: ['三层玻尿酸，十五分钟。红眼航班下来，脸先醒。', 'Three kinds of hyaluronic acid in fifteen minutes. After the red-eye your face wakes first.', '透明质酸钠、甘油', 'Sodium hyaluronate, glycerin', '韩国', 'Korea'],
  30702: ['水一样推开，不泛白。高原的紫外线，交给它。', 'It spreads like water and leaves no white. For the highland sun.', 'SPF50+ PA++++', 'SPF 50+ PA++++', '日本', 'Japan'],
  30703: ['五月玫瑰清晨采，一公斤精油要五吨花瓣。', 'May roses picked at dawn: five tons of petals for a kilo of oil.', '玫瑰、牡丹、白麝香', 'Rose, peony, white musk', '法国', 'France'],
  30704: ['每一罐都有编号，扫一扫就看见那片麦卢卡树林。', 'Each jar has a number. Scan it to see the grove it came from.', '麦卢卡蜂蜜 UMF10+', 'Manuka honey, UMF 10+', '新西兰', 'New Zealand'],
  30705: ['九颗，九种内馅，第五颗是海盐焦糖。', 'Nine pralines, nine fillings. The fifth is salted caramel.', '可可脂、榛子、奶油', 'Cocoa butter, hazelnut, cream', '比利时', 'Belgium'],
  30706: ['蓝罐子吃完了，还能装二十年的针线。', 'When the biscuits are gone, the tin holds your sewing for twenty years.', '小麦粉、黄油 28%', 'Flour, 28% butter', '丹麦', 'Denmark'],
  30707: ['采摘后六小时内冷榨，酸度低于 0.3%。', 'Pressed cold within six hours, with an acidity below 0.3%.', '特级初榨橄榄油', 'Extra virgin olive oil', '西班牙', 'Spain'],
  30708: ['整片芒果慢烘，不加糖也够甜。', 'Whole slices dried slowly, and sweet without sugar.', '芒果', 'Mango', '泰国', 'Thailand'],
  30709: ['冷水里长大的小鱼，一天一粒。', 'From small fish of cold waters. One a day.', '鱼油，EPA + DHA 84%', 'Fish oil, 84% EPA and DHA', '挪威', 'Norway'],
  30710: ['七区支撑，透气孔比星星还多。', 'Seven zones for your neck, and more holes than stars.', '93% 天然乳胶', '93% natural latex', '泰国', 'Thailand'],
};

/**
 * Rows of cells, all of them text. Numbers include their unit, so each language can write them in
 * its own way: '112cm' in Chinese and '112 cm' in English. The type doesn't make rows equally
 * long, so a row that lacks a cell would move its later values under the wrong header. Both
 * languages of a table should also keep the same shape: 30204 has four rows of five cells in each,
 * and 30403 has four rows of four.
 */
type Rows = string[][];

/** Size charts and dimensions in the description. The first row is the header. */
const TABLES: Record<number, [chinese: Rows, english: Rows] | undefined> = {
  30204: [
    [
      ['尺码', '胸围', '衣长', '袖长', '建议身高'],
      ['M', '112cm', '66cm', '62cm', '165–172cm'],
      ['L', '116cm', '68cm', '63.5cm', '172–180cm'],
      ['XL', '120cm', '70cm', '65cm', '180–188cm'],
    ],
    [
      ['Size', 'Chest', 'Length', 'Sleeve', 'Your height'],
      ['M', '112 cm', '66 cm', '62 cm', '165–172 cm'],
      ['L', '116 cm', '68 cm', '63.5 cm', '172–180 cm'],
      ['XL', '120 cm', '70 cm', '65 cm', '180–188 cm'],
    ],
  ],
  30403: [
    [
      ['部件', '容量', '尺寸', '重量'],
      ['茶壶', '150ml', '高 9.2cm，口径 6cm', '185g'],
      ['茶杯（两只）', '60ml', '高 4.5cm，口径 6.4cm', '62g'],
      ['旅行包', '', '直径 12cm，高 11cm', '90g'],
    ],
    [
      ['Part', 'Holds', 'Size', 'Weight'],
      ['Pot', '150 ml', '9.2 cm high, 6 cm wide', '185 g'],
      ['Two cups', '60 ml', '4.5 cm high, 6.4 cm wide', '62 g'],
      ['Case', '', '11 cm high, 12 cm wide', '90 g'],
    ],
  ],
};
/**
 * Returns the Chinese table at index 0 and the English one at index 1, or undefined for items
 * without a table. Item 30204 has one, while 30101 gives undefined. The record's type includes
 * undefined, which makes callers deal with the missing case. Unlike `storyOf`, this doesn't fall
 * back on the business type, since measurements fit only the item they belong to.
 */
export const tableOf = ({ id }: MallItem) => TABLES[id];

/**
 * The last resort of `storyOf`, for every business type that its map doesn't list. Item 30803 of
 * type `FLY_FREELY` gets this text, as it has no row in `STORIES`. The text promises a ticket and
 * a full refund, so a new kind of product that is no flight needs a row of its own or an entry in
 * the map.
 */
const FLIGHTS: Story = [
  '规划交给我们，时间留给自己。购买后在“订单”里兑换机票，从未兑换的到期自动全额退款。',
  'Leave the planning to us. After you buy it, redeem it for a ticket under “My orders”. If you never do, you get a full refund when it expires.',
  '电子凭证',
  'Electronic voucher',
  '线上',
  'Online',
];
/**
 * Shared by both membership types in `storyOf`. It says that the purchase can't be cancelled,
 * whereas `FLIGHTS` and `SERVICES` promise refunds. If one of the two types were dropped from the
 * map, its cards would get the text about flights and with it a promise that contradicts this one.
 */
const MEMBERSHIPS: Story = [
  '支付成功即刻生效，一经开通，不可取消。到期前再次购买自动顺延。',
  'It starts as soon as you pay and can’t be cancelled. Buying again extends it.',
  '电子会员卡',
  'Electronic card',
  '线上',
  'Online',
];
/**
 * Chosen by the business type `SERVICE`. `storyOf` doesn't look at `itemType`, so an item that is
 * a service only by `itemType` gets the text of its business type instead. Material and origin are
 * filled in even though nothing is shipped, because a story needs all six texts.
 */
const SERVICES: Story = [
  '购买后立即生成券码，在机场出示即可使用，过期自动退款。',
  'You get the code right away. Show it at the airport. Unused codes are refunded when they expire.',
  '电子券码',
  'Electronic code',
  '线上',
  'Online',
];
/**
 * For goods of type `NORMAL` that have no row in `STORIES`. It is the only default with a physical
 * material and a place of origin. An ordinary item added without a row will show this text about
 * cities, recycled material and Zhejiang, so goods that this doesn't describe need their own row.
 */
const CITIES: Story = [
  '去过的城市，带一点回家。每座城市都有自己的颜色。',
  'Take a little of the city home. Each has a colour of its own.',
  '环保材质',
  'Recycled material',
  ...ZHEJIANG,
];

/**
 * Always returns a story and never undefined, so callers need no check. Only the id and the
 * business type play a part: two items without a row that share a type get the very same array.
 */
export function storyOf({ id, businessType }: MallItem): Story {
  // Keyed by plain strings, so that any business type can be looked up, including those that
  // aren't listed. For these the lookup gives undefined at run time, which leads on to `FLIGHTS`.
  // The map is built again on each call, but its values are the shared constants above, so this
  // copies no texts.
  const others: Record<string, Story> = {
    SERVICE: SERVICES,
    NORMAL: CITIES,
    PLUS_MEMBER: MEMBERSHIPS,
    PAYING_MEMBER: MEMBERSHIPS,
  };
  // The most specific text wins. Item 30404 has a row and gets it whatever its type is. An item
  // without a row gets `CITIES` if it is `NORMAL` and `MEMBERSHIPS` if it is `PAYING_MEMBER`, and
  // any type that isn't listed ends at `FLIGHTS`. The order matters: with the type first, the rows
  // of all `NORMAL` items would never be used, because the map would answer before them.
  return STORIES[id] ?? others[businessType] ?? FLIGHTS;
}
