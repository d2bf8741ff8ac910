/*
 * Shows address cards, a region picker, address types and a map with sample data. The cards are
 * fixed, while the region and the type are state of the story: the pickers report a choice through
 * their callbacks, and the next render passes it back to them. The tabs and the select share one
 * type, so a choice in either shows in both.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { Section, useSay } from '@/kit/gallery/parts';
import { List } from '@/kit/list/list';
import { MapView, Marker } from '@/platform/map-view';
import type { ReceiveAddress } from '@/utils/delivery-region';
import { Address } from '../address/address';
import { AddressCommonPicker } from '../address/address-common-picker';
import { AddressTypeSelect, AddressTypeTabs, useAddressTypes } from '../address/address-type';

export const title = 'Addresses, map';

/**
 * Both the centre of the map and the place of the marker, so the marker appears in the middle.
 */
const shop = { latitude: 25.0387, longitude: 102.7115 };

export default function AddressesStory() {
  const say = useSay();
  const types = useAddressTypes();
  // Read on the first render only. With an empty list the type is undefined, and the tabs are left
  // out until the select sets one.
  const [type, setType] = useState(types[0]?.value);
  // Undefined until the picker calls handleOk; until then its child shows the prompt instead of
  // the joined names.
  const [region, setRegion] = useState<ReceiveAddress>();
  // Spread into every card, so that the cards differ only in the props named beside it.
  const card = {
    receiver: say('周明', 'Zhou Ming'),
    mobile: '137****5678',
    detail: say('云南省昆明市五华区华山街道翠湖东路 18 号', '18 Cuihu East Road, Wuhua, Kunming'),
  };
  return (
    <>
      <Section name="Address: read-only, editable, default">
        <Address {...card} remark={say('工作日送货', 'Deliver on weekdays')} />
        <Address {...card} editable />
        <Address {...card} editable isDefault />
      </Section>
      <Section name="Address: selectable">
        <Address {...card} selectable selected isDefault />
        <Address {...card} selectable />
      </Section>
      <Section name="AddressCommonPicker, three levels">
        <AddressCommonPicker level={3} initAddress={region} handleOk={setRegion}>
          <Text>{region ? Object.values(region).join(' ') : say('选择地区', 'Choose a region')}</Text>
        </AddressCommonPicker>
      </Section>
      <Section name="AddressTypeTabs, AddressTypeSelect">
        {type ? <AddressTypeTabs tabs={types} activeTab={type} onChange={setType} /> : null}
        <List.Item extra={<AddressTypeSelect value={type} onChange={setType} />}>
          {say('地址类型', 'Type')}
        </List.Item>
      </Section>
      <Section name="MapView, Marker">
        <MapView coordinate={shop} zoomLevel={15} style={{ height: 300 }}>
          <Marker
            active
            coordinate={shop}
            title={say('昆明店', 'Kunming store')}
            description={say('云南省昆明市五华区南屏街 1 号', '1 Nanping Street, Wuhua, Kunming')}
          />
        </MapView>
      </Section>
    </>
  );
}
