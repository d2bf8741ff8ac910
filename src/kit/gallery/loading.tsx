import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '../button/button';
import { Icon } from '../icon/icon';
import { Loading } from '../loading/loading';
import { Row, Section, useSay } from './parts';

export const title = 'Loading';

const PINK = ['#FBD0E8', '#EC008C'];
const DIRECTIONS = ['bottom', 'top', 'left', 'right'] as const;

export default function LoadingStory() {
  const say = useSay();
  const [visible, setVisible] = useState(false);
  const text = say('加载中', 'Loading');
  const show = () => {
    setVisible(true);
    setTimeout(() => setVisible(false), 2500);
  };
  return (
    <>
      <Section name="the text below, above, left, right">
        <Row>
          {DIRECTIONS.map(direction => (
            <Loading key={direction} text={text} textDirection={direction} />
          ))}
        </Row>
      </Section>
      <Section name="small, 60, an icon of its own">
        <Row>
          <Loading
            size="normal"
            icon={<Icon name="loading" size={20} color={PINK} />}
            text={text}
            textDirection="right"
          />
          <Loading size={60} icon={<Icon name="loading" size={60} color={PINK} />} />
          <Loading icon={<Icon name="refresh" size={28} />} />
        </Row>
      </Section>
      <Section name="on a dark ground; with a long text">
        <View style={{ padding: 16, backgroundColor: '#333' }}>
          <Loading
            theme="reverse"
            text={say('正在为您查询航班，\n请稍候', 'Looking for your flights,\none moment please')}
          />
        </View>
      </Section>
      <Section name="as a toast, which holds the page">
        <Button onPress={show}>{say('提交', 'Submit')}</Button>
        <Loading toast visible={visible} text={text} />
      </Section>
    </>
  );
}
