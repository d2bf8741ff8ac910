import { useState } from 'react';
import { Text } from 'react-native';
import { Button } from '../button/button';
import { Drawer } from '../drawer/drawer';
import { Row, Section, useSay } from './parts';

export const title = 'Drawer';

export default function DrawerStory() {
  const say = useSay();
  const [side, setSide] = useState<'left' | 'right'>('left');
  const [visible, setVisible] = useState(false);
  const open = (from: 'left' | 'right') => {
    setSide(from);
    setVisible(true);
  };
  return (
    <Section name="from the left, from the right">
      <Drawer
        visible={visible}
        position={side}
        onClose={setVisible}
        sidebar={<Text style={{ padding: 24, fontSize: 16 }}>{say('筛选航班', 'Filter the flights')}</Text>}
      >
        <Row>
          <Button onPress={() => open('left')}>left</Button>
          <Button onPress={() => open('right')}>right</Button>
        </Row>
      </Drawer>
    </Section>
  );
}
