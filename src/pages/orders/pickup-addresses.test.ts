import { fullAddress } from './pickup-addresses';

it('writes an address from the province down, in whichever order its levels come', () => {
  const names = ['翠湖社区', '五华区', '昆明市', '云南省'];
  const districtList = names.map((name, index) => ({ id: index, level: 4 - index, name }));
  expect(fullAddress({ districtList, detailAddress: '青年路1号' })).toBe('云南省昆明市五华区青年路1号');
});
