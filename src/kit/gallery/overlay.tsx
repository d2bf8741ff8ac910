import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';
import { Button } from '../button/button';
import { DialogBox } from '../overlay/dialog-box';
import { Overlay } from '../overlay/overlay';
import { Row, Section, useSay } from './parts';

export const title = 'Overlay';

const looks: Record<string, ComponentProps<typeof Overlay>> = {
  fadeIn: {},
  slideInUp: { animation: 'slideInUp' },
  fadeInLeft: { animation: 'fadeInLeft' },
  fadeInRight: { animation: 'fadeInRight' },
  'without animation': { animation: false },
  'without mask': { mask: false },
  'opacity 0.3': { opacity: 0.3 },
};

export default function OverlayStory() {
  const say = useSay();
  const [shown, setShown] = useState('');
  return (
    <Section name="a press on the mask closes it">
      <Row>
        {Object.keys(looks).map(name => (
          <Button key={name} onPress={() => setShown(name)}>
            {name}
          </Button>
        ))}
      </Row>
      {Object.entries(looks).map(([name, look]) => (
        <Overlay
          key={name}
          {...look}
          visible={shown === name}
          onPress={() => setShown('')}
          style={{ alignItems: 'center', justifyContent: 'center' }}
        >
          <DialogBox style={{ padding: 32, borderRadius: 8, backgroundColor: '#fff' }}>
            <Text>{say('任意内容', 'Any content')}</Text>
          </DialogBox>
        </Overlay>
      ))}
    </Section>
  );
}
