import { useState } from 'react';
import { Text } from 'react-native';
import { Button } from '../button/button';
import { Icon } from '../icon/icon';
import { List } from '../list/list';
import { LongList } from '../list/long-list';
import { Modal } from '../modal/modal';
import { Section, useSay } from './parts';
import { addressOf, portrait } from './pictures';

export const title = 'List';

const FLIGHTS = Array.from({ length: 1000 }, (_, index) => `HU${7000 + index}`);
const renderFlight = ({ item }: { item: string }) => (
  <List.Item arrow="horizontal" extra="¥680" disabled={false} onPress={() => {}}>
    {item}
  </List.Item>
);

export default function ListStory() {
  const say = useSay();
  const press = () => {};
  const [open, setOpen] = useState(false);
  return (
    <>
      <Section name="header, rows that are pressed, footer">
        <List
          renderHeader={say('常用功能', 'Often used')}
          renderFooter={() => say('更多功能在服务中心', 'More in the service centre')}
          listBodyStyle={{ borderRadius: 8, overflow: 'hidden' }}
        >
          <List.Item arrow="horizontal" extra="3" onPress={press} disabled={false}>
            {say('我的订单', 'My orders')}
          </List.Item>
          <List.Item
            arrow="horizontal"
            thumb={<Icon name="store" style={{ marginRight: 12 }} />}
            onPress={press}
            disabled={false}
          >
            {say('商城', 'Mall')}
          </List.Item>
          <List.Item arrow="down" onPress={press}>
            {say('按下时不变色的一行', 'Pressed without a change of colour')}
          </List.Item>
          <List.Item extra="QZ7605">{say('只展示的一行', 'Only shown')}</List.Item>
        </List>
      </Section>
      <Section name="brief, thumbnail, several lines">
        <List>
          <List.Item
            multipleLine
            align="top"
            thumb={addressOf(portrait)}
            extra={say('已认证', 'Certified')}
            arrow="empty"
          >
            {say('王小明', 'Wang Xiaoming')}
            <List.Item.Brief>{say('金卡会员', 'Gold member')}</List.Item.Brief>
          </List.Item>
          <List.Item wrap extra={say('免费', 'Free')}>
            {say(
              '每位旅客可免费托运一件不超过二十公斤的行李，超出部分按公斤收费。',
              'Each traveller may check in one bag of up to 20 kilograms free of charge; each further kilogram is charged.',
            )}
          </List.Item>
          <List.Item extra={<Text style={{ color: '#DF3409' }}>¥680</Text>}>
            {say(
              '没有换行的长文本会在行尾以省略号截断显示出来',
              'A long text that may not wrap is cut at the end of the line',
            )}
          </List.Item>
        </List>
      </Section>
      <Section name="a thousand rows, in a sheet">
        <Button onPress={() => setOpen(true)}>{say('选择航班', 'Choose a flight')}</Button>
      </Section>
      <Modal popup visible={open} onClose={() => setOpen(false)}>
        <LongList data={FLIGHTS} keyExtractor={String} renderItem={renderFlight} style={{ height: 480 }} />
      </Modal>
    </>
  );
}
