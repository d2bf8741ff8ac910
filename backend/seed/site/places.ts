// biome-ignore-all format: a table reads best with a line for each place
import type { Poi, Surroundings } from '@/platform/location';
import { findWithParents } from '../account/districts';

interface Place extends Poi {
  street: string;
  number: string;
}

const place = (county: number, name: string, street: string, number: string, latitude: number, longitude: number): Place => ({
  id: `KVP${Math.round(latitude * 1e4)}${Math.round(longitude * 1e4)}`, uid: name, adcode: String(county),
  name, address: street + number, latitude, longitude, street, number,
});

const places = [
  place(530102, '翠湖公园', '翠湖南路', '67号', 25.0497, 102.703),
  place(530102, '石屏会馆', '翠湖南路', '24号', 25.0465, 102.7047),
  place(530102, '云南省图书馆', '翠湖南路', '141号', 25.0473, 102.7006),
  place(530102, '云南陆军讲武堂', '翠湖西路', '22号', 25.0492, 102.6992),
  place(530102, '云南大学东陆校区', '翠湖北路', '2号', 25.0555, 102.7018),
  place(530102, '文林街口', '文林街', '1号', 25.0528, 102.6985),
  place(530102, '圆通寺', '圆通街', '42号', 25.0513, 102.7089),
  place(530102, '圆通山公园', '青年路', '92号', 25.0541, 102.7112),
  place(530102, '五华山', '华山南路', '78号', 25.0452, 102.7092),
  place(530102, '小西门', '东风西路', '190号', 25.0436, 102.6969),
  place(530102, '昆明老街', '光华街', '60号', 25.0417, 102.7061),
  place(530102, '南屏步行街', '南屏街', '1号', 25.0387, 102.7115),
  place(530102, '莲花池公园', '学府路', '33号', 25.0633, 102.7062),
  place(530103, '东风广场', '东风东路', '2号', 25.0405, 102.7168),
  place(530103, '昆明北站', '北京路', '913号', 25.0608, 102.7157),
  place(530112, '金马碧鸡坊', '金碧路', '1号', 25.0349, 102.7086),
  place(530112, '东寺塔', '书林街', '63号', 25.0316, 102.7092),
  place(530112, '大观公园', '大观路', '284号', 25.0235, 102.6718),
  place(530111, '昆明市博物馆', '拓东路', '93号', 25.0393, 102.7236),
  place(530111, '昆明站', '北京路', '1号', 25.0163, 102.7211),
  place(530111, '昆明长水国际机场', '长水路', '1号', 25.1019, 102.9292),
  place(110101, '天安门广场', '东长安街', '1号', 39.9032, 116.3976),
  place(110101, '中山公园', '中华路', '4号', 39.9109, 116.3935),
  place(110101, '王府井步行街', '王府井大街', '138号', 39.9139, 116.4113),
  place(110105, '日坛公园', '日坛北路', '6号', 39.9158, 116.444),
  place(110105, '国贸地铁站', '建国门外大街', '1号', 39.9087, 116.4605),
  place(110105, '团结湖公园', '团结湖南里', '16号', 39.926, 116.4612),
  place(110105, '望京公园', '阜荣街', '10号', 39.9985, 116.4789),
  place(310101, '外滩', '中山东一路', '1号', 31.239, 121.4905),
  place(310101, '人民公园', '南京西路', '231号', 31.2323, 121.4734),
  place(310101, '人民广场', '人民大道', '120号', 31.2304, 121.4737),
];

const DIALLING_CODES: Record<string, string> = { 昆明市: '0871', 北京市: '010', 上海市: '021' };

/** In degrees, about three kilometres. */
const NEARBY = 0.03;

/** Returns the address of the nearest place and other places nearby. */
export function findAround(latitude: number, longitude: number): Surroundings {
  const distance = (spot: Place) => Math.hypot(spot.latitude - latitude, spot.longitude - longitude);
  const [nearest, ...others] = places.toSorted((one, other) => distance(one) - distance(other));
  if (!nearest) throw new Error('no places');
  const { adcode, street, number } = nearest;
  const [province = '', city = '', district = ''] = findWithParents(Number(adcode)).map(({ name }) => name);
  const pois = [nearest, ...others.filter(other => distance(other) < NEARBY)];
  return { country: '中国', province, city, citycode: DIALLING_CODES[city] ?? '', district, street, number, pois };
}

export const searchPlaces = (word: string) => places.filter(({ name, address }) => word && `${address}${name}`.includes(word));
