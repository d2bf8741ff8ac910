import { useState } from 'react';
import { Text } from 'react-native';
import { Button } from '@/kit/button/button';
import { Row, Section, useSay } from '@/kit/gallery/parts';
import { createStyle } from '@/utils/theme';
import { FootBar, FootSum } from '../page/foot-bar';
import { NoticeBox } from '../page/notice-box';
import { Section as Card, Fact, Row as Line } from '../page/section';
import { type StateTable, StateText } from '../page/state';
import { StatusBanner } from '../page/status-banner';

export const title = 'Page parts';

export default function PagePartsStory() {
  const say = useSay();
  const [isOpen, setIsOpen] = useState(false);
  const states = {
    BOOKED: { name: () => say('待付款', 'To pay'), tone: 'waiting' },
    TICKETED: { name: () => say('已出票', 'Issued'), tone: 'done' },
    REFUNDING: { name: () => say('退票中', 'Being refunded'), tone: 'undone' },
    CANCELLED: { name: () => say('已取消', 'Cancelled'), tone: 'over' },
  } satisfies StateTable;
  const confirm = <Button type="primary">{say('提交订单', 'Place order')}</Button>;
  return (
    <>
      <Section name="createStyle({ name: { text: … } })">
        {(Object.keys(styles) as (keyof typeof styles)[]).map(name => (
          <Text key={name} style={styles[name]}>
            {name} {say('昆明 08:05 起飞', 'Kunming, departs 08:05')}
          </Text>
        ))}
      </Section>
      <Section name="Section with facts: normal with a copy button, small">
        <Card title={say('订单信息', 'Order')} aside={say('已出票', 'Issued')}>
          <Fact label={say('订单编号', 'Number')} copy="KV7003" />
          <Fact label={say('下单时间', 'Placed')}>2026-12-20 18:40</Fact>
        </Card>
        <Card title={say('联系人', 'Contact')} note={say('接收航班通知', 'Is told of changes')} isRequired>
          <Fact isSmall label={say('手机号', 'Mobile')}>
            139****1001
          </Fact>
        </Card>
      </Section>
      <Section name="Section with rows: pressable, expandable">
        <Card title={say('附加服务', 'Extras')} isList>
          <Line label={say('餐食', 'Meals')} value="¥45" onPress={() => {}} />
          <Line
            label={say('行李寄送', 'Baggage delivery')}
            note={say('到家取件', 'Collected at your home')}
            isExpandable
          >
            <Text style={styles.note}>{say('昆明 1件', 'Kunming, 1 piece')}</Text>
          </Line>
        </Card>
      </Section>
      <Section name="StateText: waiting, done, undone, over">
        <Row>
          {Object.values(states).map(state => (
            <StateText key={state.tone} state={state} />
          ))}
        </Row>
      </Section>
      <Section name="StatusBanner and NoticeBox">
        <StatusBanner
          tone="waiting"
          title={say('待付款', 'To pay')}
          text={say('请在20分钟内支付', 'Please pay within 20 minutes')}
        />
        <NoticeBox icon="icon-tixingshixin">
          {say('航班时刻以实际为准', 'Departure times may still change')}
        </NoticeBox>
      </Section>
      <Section name="FootBar: with a sum and details, unknown sum, two buttons with a text above">
        <FootBar
          sum={
            <FootSum
              amount={4695}
              note={say('已优惠¥45', '¥45 off')}
              details={{ isOpen, onPress: () => setIsOpen(!isOpen) }}
            />
          }
        >
          {confirm}
        </FootBar>
        <FootBar sum={<FootSum />}>{confirm}</FootBar>
        <FootBar top={<Text style={styles.note}>{say('我已阅读退改规则', 'I have read the rules')}</Text>}>
          <Button>{say('取消订单', 'Cancel order')}</Button>
          {confirm}
        </FootBar>
      </Section>
    </>
  );
}

const styles = createStyle({
  display: { text: 'display' },
  figure: { text: 'figure' },
  heading: { text: 'heading' },
  large: { text: 'large' },
  title: { text: 'title' },
  body: { text: 'body' },
  quiet: { text: 'quiet' },
  link: { text: 'link' },
  small: { text: 'small' },
  note: { text: 'note' },
  hint: { text: 'hint' },
  tiny: { text: 'tiny' },
});
