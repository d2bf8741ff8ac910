import type { Airport, FlightCity } from '@/services/types/flight/areas';
import { romanised } from '../account/romanised';

/** City, then its airports. Where the city's code is another than the airport's, it stands before the "/". */
const DOMESTIC = `
北京 BJS/PEK首都 PKX大兴
上海 SHA虹桥 PVG浦东
昆明 KMG长水
三亚 SYX凤凰
成都 CTU双流 TFU天府
广州 CAN白云
深圳 SZX宝安
丽江 LJG三义
重庆 CKG江北
西安 SIA/XIY咸阳
杭州 HGH萧山
南京 NKG禄口
武汉 WUH天河
长沙 CSX黄花
郑州 CGO新郑
青岛 TAO胶东
厦门 XMN高崎
福州 FOC长乐
海口 HAK美兰
贵阳 KWE龙洞堡
桂林 KWL两江
南宁 NNG吴圩
天津 TSN滨海
济南 TNA遥墙
大连 DLC周水子
沈阳 SHE桃仙
长春 CGQ龙嘉
哈尔滨 HRB太平
乌鲁木齐 URC天山
兰州 LHW中川
银川 INC河东
西宁 XNN曹家堡
呼和浩特 HET白塔
太原 TYN武宿
石家庄 SJW正定
合肥 HFE新桥
南昌 KHN昌北
宁波 NGB栎社
温州 WNZ龙湾
无锡 WUX硕放
拉萨 LXA贡嘎
大理 DLU凤仪
西双版纳 JHG嘎洒
芒市 LUM芒市
腾冲 TCZ驼峰
香格里拉 DIG迪庆
保山 BSD云瑞
普洱 SYM思茅
临沧 LNJ博尚
九寨沟 JZH黄龙
绵阳 MIG南郊
宜昌 YIH三峡
张家界 DYG荷花
珠海 ZUH金湾
揭阳 SWA潮汕
烟台 YNT蓬莱
威海 WEH大水泊
包头 BAV东河
海拉尔 HLD海拉尔
敦煌 DNH莫高
喀什 KHG徕宁
徐州 XUZ观音
洛阳 LYA北郊`;

const FOREIGN = `
曼谷 BKK 泰国TH
新加坡 SIN 新加坡SG
香港 HKG 中国香港HK
东京 TYO 日本JP
首尔 SEL 韩国KR
吉隆坡 KUL 马来西亚MY
万象 VTE 老挝LA
普吉 HKT 泰国TH
澳门 MFM 中国澳门MO
清迈 CNX 泰国TH
大阪 OSA 日本JP
仰光 RGN 缅甸MM
金边 PNH 柬埔寨KH
河内 HAN 越南VN
胡志明市 SGN 越南VN
巴厘岛 DPS 印度尼西亚ID
加德满都 KTM 尼泊尔NP
科伦坡 CMB 斯里兰卡LK
马累 MLE 马尔代夫MV
迪拜 DXB 阿联酋AE
悉尼 SYD 澳大利亚AU
伦敦 LON 英国GB
巴黎 PAR 法国FR`;

const linesOf = (table: string) =>
  table
    .trim()
    .split('\n')
    .map(line => line.split(' '));

/** The most visited cities stand first. */
export const listAirports = (): Airport[] =>
  linesOf(DOMESTIC).flatMap(([cityName = '', ...airports]) => {
    const { full, short } = romanised(cityName);
    const [, ownCode, firstCode] = /^(?:(\w{3})\/)?(\w{3})/.exec(airports[0] ?? '') ?? [];
    return airports.map(airport => {
      const [, airportCode = '', airportNameShort = ''] = /(\w{3})(\W+)$/.exec(airport) ?? [];
      return {
        airportCode,
        airportName: cityName === airportNameShort ? cityName : cityName + airportNameShort,
        airportNameShort,
        cityCode: ownCode ?? firstCode,
        cityName,
        cityPinyin: full,
        cityJianpin: short,
        countryCode: 'CN',
        countryName: '中国',
      };
    });
  });

export function listCities(): FlightCity[] {
  const cities = new Map(listAirports().map(airport => [airport.cityCode ?? '', airport]));
  return [...cities].map(([cityCode, airport]) => ({
    cityCode,
    cityCName: airport.cityName,
    cityPinyin: airport.cityPinyin,
    cityJianpin: airport.cityJianpin,
    countryCode: airport.countryCode,
    countryCName: airport.countryName,
  }));
}

export const listForeignCities = (): FlightCity[] =>
  linesOf(FOREIGN).map(([cityCName = '', cityCode = '', country = '']) => {
    const { full, short } = romanised(cityCName);
    return {
      cityCode,
      cityCName,
      cityPinyin: full,
      cityJianpin: short,
      countryCode: country.slice(-2),
      countryCName: country.slice(0, -2),
    };
  });
