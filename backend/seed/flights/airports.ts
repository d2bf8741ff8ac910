/*
 * Parses two text tables into one flat array of airports when the module loads, and answers
 * lookups and lists from it. Each line passes through `readLine`, which returns one `Place` per
 * airport, so a city with two airports appears twice. The lists of cities then keep one entry per
 * city code. The order of the lines carries through to the lists. Lookups return the shared
 * objects themselves, and `connections.ts` compares airports by identity, so they mustn't be
 * copied or changed.
 */
import type { Airport, FlightCity } from '@/services/types/flight/areas';
import { toPinyin } from '../account/pinyin';

/**
 * Each line: city, latitude and longitude, then its airports with the airline's terminal. A city code that differs
 * from the airport's is before the "/". The most visited cities come first.
 */
const DOMESTIC = `
北京 40,116 BJS/PEK首都T3 PKX大兴
上海 31,121 SHA虹桥T2 PVG浦东T1
昆明 25,103 KMG长水T1
三亚 18,109 SYX凤凰T1
成都 31,104 CTU双流T2 TFU天府T2
广州 23,113 CAN白云T2
深圳 23,114 SZX宝安T3
丽江 27,100 LJG三义T2
重庆 30,107 CKG江北T3
西安 34,109 SIA/XIY咸阳T5
杭州 30,120 HGH萧山T4
南京 32,119 NKG禄口T2
武汉 31,114 WUH天河T3
长沙 28,113 CSX黄花T2
郑州 35,114 CGO新郑T2
青岛 36,120 TAO胶东
厦门 25,118 XMN高崎T4
福州 26,120 FOC长乐
海口 20,110 HAK美兰T2
贵阳 27,107 KWE龙洞堡T3
桂林 25,110 KWL两江T2
南宁 23,108 NNG吴圩T2
天津 39,117 TSN滨海T2
济南 37,117 TNA遥墙
大连 39,122 DLC周水子
沈阳 42,123 SHE桃仙T3
长春 44,126 CGQ龙嘉T2
哈尔滨 46,126 HRB太平T2
乌鲁木齐 44,87 URC天山T4
兰州 36,104 LHW中川T3
银川 38,106 INC河东T3
西宁 37,102 XNN曹家堡T3
呼和浩特 41,112 HET白塔
太原 38,113 TYN武宿T2
石家庄 38,115 SJW正定T2
合肥 32,117 HFE新桥
南昌 29,116 KHN昌北T2
宁波 30,121 NGB栎社T2
温州 28,121 WNZ龙湾T2
无锡 31,120 WUX硕放T2
拉萨 29,91 LXA贡嘎T3
大理 26,100 DLU凤仪
西双版纳 22,101 JHG嘎洒
芒市 24,98 LUM芒市
腾冲 25,98 TCZ驼峰
香格里拉 28,100 DIG迪庆
保山 25,99 BSD云瑞
普洱 23,101 SYM思茅
临沧 24,100 LNJ博尚
九寨沟 33,104 JZH黄龙
绵阳 31,105 MIG南郊T2
宜昌 31,111 YIH三峡
张家界 29,110 DYG荷花
珠海 22,113 ZUH金湾
揭阳 24,117 SWA潮汕
烟台 38,121 YNT蓬莱
威海 37,122 WEH大水泊
包头 41,110 BAV东河
海拉尔 49,120 HLD海拉尔
敦煌 40,95 DNH莫高
喀什 39,76 KHG徕宁
徐州 34,118 XUZ观音
洛阳 35,112 LYA北郊`;

/** The same format, followed by the country and the English names. */
const FOREIGN = `
曼谷 14,101 BKK素万那普 TH Bangkok/Suvarnabhumi
新加坡 1,104 SIN樟宜T3 SG Singapore/Changi
香港 22,114 HKG赤鱲角T1 HK Hong Kong/Chek Lap Kok
东京 36,140 TYO/NRT成田T2 JP Tokyo/Narita
首尔 37,126 SEL/ICN仁川T1 KR Seoul/Incheon
吉隆坡 3,102 KUL雪邦T1 MY Kuala Lumpur/Sepang
万象 18,103 VTE瓦岱 LA Vientiane/Wattay
普吉 8,98 HKT普吉 TH Phuket/Phuket
澳门 22,114 MFM氹仔 MO Macao/Taipa
清迈 19,99 CNX清迈 TH Chiang Mai/Chiang Mai
大阪 34,135 OSA/KIX关西T1 JP Osaka/Kansai
仰光 17,96 RGN敏加拉洞 MM Yangon/Mingaladon
金边 12,105 PNH德崇 KH Phnom Penh/Techo
河内 21,106 HAN内排T2 VN Hanoi/Noi Bai
胡志明市 11,107 SGN新山一T2 VN Ho Chi Minh City/Tan Son Nhat
巴厘岛 -9,115 DPS伍拉赖 ID Bali/Ngurah Rai
加德满都 28,85 KTM特里布万 NP Kathmandu/Tribhuvan
科伦坡 7,80 CMB班达拉奈克 LK Colombo/Bandaranaike
马累 4,74 MLE维拉纳 MV Malé/Velana
迪拜 25,55 DXB迪拜T1 AE Dubai/Dubai
悉尼 -34,151 SYD金斯福德T1 AU Sydney/Kingsford Smith
伦敦 51,0 LON/LHR希思罗T4 GB London/Heathrow
巴黎 49,3 PAR/CDG戴高乐T1 FR Paris/Charles de Gaulle`;

/** Names and UTC offset in hours. */
const COUNTRIES: Record<string, [name: string, english: string, hours: number]> = {
  CN: ['中国', 'China', 8],
  HK: ['中国香港', 'Hong Kong, China', 8],
  MO: ['中国澳门', 'Macao, China', 8],
  TH: ['泰国', 'Thailand', 7],
  SG: ['新加坡', 'Singapore', 8],
  JP: ['日本', 'Japan', 9],
  KR: ['韩国', 'South Korea', 9],
  MY: ['马来西亚', 'Malaysia', 8],
  LA: ['老挝', 'Laos', 7],
  MM: ['缅甸', 'Myanmar', 6.5],
  KH: ['柬埔寨', 'Cambodia', 7],
  VN: ['越南', 'Vietnam', 7],
  ID: ['印度尼西亚', 'Indonesia', 8],
  NP: ['尼泊尔', 'Nepal', 5.75],
  LK: ['斯里兰卡', 'Sri Lanka', 5.5],
  MV: ['马尔代夫', 'Maldives', 5],
  AE: ['阿联酋', 'United Arab Emirates', 4],
  AU: ['澳大利亚', 'Australia', 10],
  GB: ['英国', 'United Kingdom', 0],
  FR: ['法国', 'France', 1],
};

/** English names that differ from the Pinyin. */
const ENGLISH: Record<string, string> = {
  西安: 'Xi’an',
  哈尔滨: 'Harbin',
  乌鲁木齐: 'Urumqi',
  呼和浩特: 'Hohhot',
  拉萨: 'Lhasa',
  香格里拉: 'Shangri-La',
  海拉尔: 'Hailar',
  喀什: 'Kashgar',
  首都: 'Capital',
  凤凰: 'Phoenix',
  宝安: 'Bao’an',
  三峡: 'Three Gorges',
  普洱: 'Pu’er',
  贡嘎: 'Gonggar',
};

/** An airport. */
export interface Place {
  airportCode: string;
  /** Without the city. */
  airportName: string;
  /**
   * `--` when the table gives no terminal, as for PKX.
   */
  terminal: string;
  /**
   * Shared by all airports of a line: PEK and PKX both have BJS. Without a "/", it's the code of
   * the line's first airport, so PVG has SHA.
   */
  cityCode: string;
  cityName: string;
  countryCode: string;
  /** Latitude and longitude. */
  position: [number, number];
  english: { cityName: string; airportName: string };
}

/**
 * The table wins over the Pinyin, so 首都 becomes "Capital". Names that aren't in it get the Pinyin
 * with a capital first letter.
 */
const inEnglish = (name: string) => {
  const { full } = toPinyin(name);
  return ENGLISH[name] ?? full.charAt(0).toUpperCase() + full.slice(1);
};

/**
 * For example, `北京 40,116 BJS/PEK首都T3 PKX大兴` gives two places with the same city, position and
 * country `CN`, but with their own code, name and terminal.
 */
function readLine(line: string): Place[] {
  const [cityName = '', position = '', ...rest] = line.split(' ');
  // Only airports have a non-ASCII character right after the code, which keeps out country codes
  // and English words. The next step cuts by the number of matches, so the airports must directly
  // follow the position.
  const airports = rest.filter(word => /^([A-Z]{3}\/)?[A-Z]{3}\P{ASCII}/u.test(word));
  const [countryCode = 'CN', ...names] = rest.slice(airports.length);
  // English names can contain spaces, as in "Ho Chi Minh City/Tan Son Nhat", so the words are
  // joined again before the split at the slash.
  const [englishCity = '', englishAirport = ''] = names.join(' ').split('/');
  const [north = 0, east = 0] = position.split(',').map(Number);
  // The optional group stays undefined without a "/", which makes `cityCode` fall back to the
  // airport's code below.
  const [, ownCode, firstCode = ''] = /^(?:(\w{3})\/)?(\w{3})/.exec(airports[0] ?? '') ?? [];
  return airports.map(airport => {
    // The pattern isn't bound to the start: in `BJS/PEK首都T3` it skips BJS, because a slash follows
    // that, and finds PEK, 首都 and T3.
    const [, airportCode = '', airportName = '', terminal = '--'] =
      /(\w{3})(\P{ASCII}+)(T\d)?$/u.exec(airport) ?? [];
    return {
      airportCode,
      airportName,
      terminal,
      cityCode: ownCode ?? firstCode,
      cityName,
      countryCode,
      position: [north, east],
      english: {
        cityName: englishCity || inEnglish(cityName),
        airportName: englishAirport || inEnglish(airportName),
      },
    };
  });
}

/**
 * The line break at the start of `FOREIGN` separates its first city from the last domestic one.
 * Without it, both would become one line.
 */
export const PLACES = `${DOMESTIC}${FOREIGN}`.trim().split('\n').flatMap(readLine);

/**
 * Expects an airport code, not a city code: `BJS` finds nothing, but `PEK` does. The result is
 * undefined for unknown or absent codes.
 */
export const findPlace = (code?: string) => PLACES.find(({ airportCode }) => airportCode === code);

/**
 * Can be a fraction, such as 5.75 for Nepal, so callers can't count on whole hours. Unknown
 * countries get 0, the same as GB.
 */
export const utcOffsetOf = ({ countryCode }: Place) => COUNTRIES[countryCode]?.[2] ?? 0;

/**
 * Hong Kong and Macao have their own codes in the table, so they don't count as domestic here.
 */
const isDomestic = ({ countryCode }: Place) => countryCode === 'CN';
const countryOf = ({ countryCode }: Place) => COUNTRIES[countryCode] ?? ['', '', 0];

/**
 * Reduces a name to the letters a to z, so "Xi’an" becomes "xian" and "Hong Kong" becomes
 * "hongkong".
 */
const searchable = (name: string) => name.toLowerCase().replace(/[^a-z]/g, '');

/** Returns the names of city and airport together, or only once if they are the same. */
export function fullNameOf({ cityName, airportName, english }: Place): [name: string, english: string] {
  // Only the Chinese names are compared. 普吉 is both city and airport, so the result is "Phuket"
  // and not "Phuket Phuket".
  if (cityName === airportName) return [cityName, english.cityName];
  return [cityName + airportName, `${english.cityName} ${english.airportName}`];
}

export const listAirports = (): (Airport & { english: Partial<Airport> })[] =>
  PLACES.filter(isDomestic).map(place => {
    const { airportCode, airportName, cityCode, cityName, countryCode, english } = place;
    // The Pinyin is that of the city, not of the airport, so both airports of Beijing have the
    // same.
    const { full, short } = toPinyin(cityName);
    const [countryName, englishCountry] = countryOf(place);
    const [fullName, englishName] = fullNameOf(place);
    return {
      airportCode,
      airportName: fullName,
      airportNameShort: airportName,
      cityCode,
      cityName,
      cityPinyin: full,
      cityJianpin: short,
      countryCode,
      countryName,
      english: {
        airportName: englishName,
        airportNameShort: english.airportName,
        cityName: english.cityName,
        cityPinyin: searchable(english.cityName),
        countryName: englishCountry,
      },
    };
  });

/**
 * Reads only fields that are equal for all airports of a city, so it doesn't matter which airport
 * stands for it.
 */
const toCity = (place: Place): FlightCity & { english: Partial<FlightCity> } => {
  const { full, short } = toPinyin(place.cityName);
  const [countryCName, englishCountry] = countryOf(place);
  return {
    cityCode: place.cityCode,
    cityCName: place.cityName,
    cityPinyin: full,
    cityJianpin: short,
    countryCode: place.countryCode,
    countryCName,
    english: {
      cityCName: place.english.cityName,
      cityPinyin: searchable(place.english.cityName),
      countryCName: englishCountry,
    },
  };
};

/** The first airport of each city. */
const CITIES = PLACES.filter(
  (place, index) => PLACES.findIndex(({ cityCode }) => cityCode === place.cityCode) === index,
);

export const listCities = () => CITIES.filter(isDomestic).map(toCity);
/**
 * The exact complement of `listCities`, so a city is in one list or the other. Hong Kong and Macao
 * are in this one.
 */
export const listForeignCities = () => CITIES.filter(place => !isDomestic(place)).map(toCity);
