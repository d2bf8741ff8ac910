import { useState } from 'react';
import { Text, View } from 'react-native';
import { Tabs } from '../tabs/tabs';
import { Section, useSay } from './parts';
import { cities } from './pictures';

export const title = 'Tabs';

export default function TabsStory() {
  const say = useSay();
  const [page, setPage] = useState(0);
  const orders = [
    { title: say('全部', 'All') },
    { title: say('待付款', 'To pay') },
    { title: say('待出行', 'Upcoming') },
    { title: say('已完成', 'Completed') },
  ];
  const places = [
    { title: say('上海', 'Shanghai') },
    { title: say('北京', 'Beijing') },
    { title: say('成都', 'Chengdu') },
    { title: say('三亚', 'Sanya') },
    { title: say('丽江', 'Lijiang') },
  ];
  const pages = orders.map((order, index) => (
    <View
      key={index}
      style={{ flexGrow: 1, padding: 16, minHeight: 60 + index * 20, backgroundColor: '#fff' }}
    >
      <Text>{order.title}</Text>
    </View>
  ));
  return (
    <>
      <Section name="a bar alone, steered by its owner">
        <Tabs tabs={orders} page={page} onChange={setPage} underline />
      </Section>
      <Section name="with pages, starts on the second">
        <Tabs tabs={orders} initialPage={1}>
          {pages}
        </Tabs>
      </Section>
      <Section name="pages to swipe">
        <Tabs tabs={orders} swipeable>
          {pages}
        </Tabs>
      </Section>
      <Section name="pictures">
        <Tabs type="image" tabs={places.map((place, index) => ({ ...place, source: cities[index] }))} />
      </Section>
      <Section name="segmentation">
        <Tabs type="segmentation" tabs={orders.slice(0, 3)} />
      </Section>
      <Section name="more than fit">
        <Tabs tabs={[...orders, ...places].slice(0, 8)} hasAnimated />
      </Section>
      <Section name="more than ten: a panel lists them">
        <Tabs tabs={[...orders, ...places, ...orders]} hasAnimated />
      </Section>
      <Section name="vertical">
        <Tabs direction="vertical" tabs={orders} height={224} swipeable>
          {pages}
        </Tabs>
      </Section>
    </>
  );
}
