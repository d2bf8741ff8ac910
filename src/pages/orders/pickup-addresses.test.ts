/*
 * Checks how `fullAddress` joins the levels of an address.
 */
import { fullAddress } from './pickup-addresses';

it('formats an address from the province down, whatever the order of its levels', () => {
  const names = ['翠湖社区', '五华区', '昆明市', '云南省'];
  // Levels run from 4 down to 1, so the province comes last in the list.
  const districtList = names.map((name, index) => ({ id: index, level: 4 - index, name }));
  expect(fullAddress({ districtList, detailAddress: '青年路1号' })).toBe('云南省昆明市五华区青年路1号');
});
