import { recordRequests } from '@test/record-requests';
import { DEFAULT_ADDRESS } from './constants/addresses';
import {
  formatAdCode,
  getAddressFromStorage,
  getReceiveAddress,
  getReceiveLocation,
  saveRegion,
} from './delivery-region';
import { announceLogout } from './logout';
import { clearUserStorage, userStorage } from './user-storage';

const { sent, answers } = recordRequests();
beforeEach(() => {
  sent.length = 0;
});

const zhejiang = { id: 330000, code: '330000', level: 1, name: '浙江省' };
const hangzhou = { id: 330100, code: '330100', level: 2, name: '杭州市' };
const region = {
  province: '浙江省',
  provinceId: 330000,
  provinceCode: '330000',
  city: '杭州市',
  cityId: 330100,
  cityCode: '330100',
  region: '',
  regionId: '',
  regionCode: '',
  street: '',
  streetId: '',
  streetCode: '',
};

test('starts with the region of the default address and saves it', async () => {
  const home = { id: 2, isDefault: true, districtList: [hangzhou, zhejiang], addressLatitude: 30.2 };
  answers.push([{ id: 1 }, home]);
  expect(await getAddressFromStorage()).toEqual({ ...region, addressLatitude: 30.2 });
  expect(await getAddressFromStorage()).toEqual({ ...region, addressLatitude: 30.2 });
  expect(sent).toHaveLength(1);
});

test('keeps a region that is chosen while the default address loads', async () => {
  await clearUserStorage();
  answers.push([{ isDefault: true, districtList: [hangzhou, zhejiang] }]);
  const first = getAddressFromStorage();
  await saveRegion(DEFAULT_ADDRESS);
  expect(await first).toEqual(DEFAULT_ADDRESS);
  expect(await getAddressFromStorage()).toEqual(DEFAULT_ADDRESS);
});

test('saves nothing after a logout during the request', async () => {
  await clearUserStorage();
  answers.push([{ isDefault: true, districtList: [hangzhou, zhejiang] }]);
  const region = getAddressFromStorage();
  announceLogout();
  expect(await region).toMatchObject({ province: '浙江省' });
  expect(await userStorage().get('addressObj')).toBeNull();
});

test.each([
  ['a chosen region', JSON.stringify(region), region, 0, undefined],
  ['a record without a province', '{"city":"杭州市"}', DEFAULT_ADDRESS, 0, undefined],
  ['invalid JSON', '{"province', DEFAULT_ADDRESS, 0, undefined],
  ['nothing, and the user has no addresses', '', DEFAULT_ADDRESS, 1, { success: true, data: null }],
  [
    'nothing, and the address no districts',
    '',
    DEFAULT_ADDRESS,
    1,
    [{ isDefault: true, districtList: null }],
  ],
])('the storage contains %s', async (_, stored, address, requests, addresses) => {
  answers.push(addresses);
  await userStorage().set('addressObj', stored);
  expect(await getAddressFromStorage()).toEqual(address);
  expect(sent).toHaveLength(requests);
  expect(await userStorage().get('addressObj')).toBe(stored || null);
  answers.length = 0;
});

test('converts a region to the back end’s format and back', () => {
  const { districtList } = getReceiveLocation(DEFAULT_ADDRESS, 4);
  expect(districtList.map(({ level, name }) => [level, name])).toEqual([
    [1, '北京市'],
    [2, '北京市'],
    [3, '朝阳区'],
    [4, '建外街道'],
  ]);
  expect(getReceiveAddress(districtList)).toEqual(DEFAULT_ADDRESS);
  expect(getReceiveLocation(DEFAULT_ADDRESS).districtList).toEqual(districtList.slice(0, 3));
  expect(getReceiveLocation({ ...DEFAULT_ADDRESS, cityId: undefined }).districtList).toHaveLength(1);
  expect(getReceiveLocation().districtList).toEqual([]);
  expect(formatAdCode('110105')).toEqual({ provinceId: '110000', cityId: '110100', regionId: '110105' });
});
