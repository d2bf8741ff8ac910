import { useState } from 'react';
import { Row, Section, useSay } from '@/kit/gallery/parts';
import { Stepper } from '../stepper/stepper';

export const title = 'Stepper';

export default function StepperStory() {
  const say = useSay();
  const [quantity, setQuantity] = useState(1);
  const [points, setPoints] = useState(100);
  return (
    <>
      <Section name="pieces, small and middle">
        <Row>
          <Stepper min={1} max={9} value={quantity} onChange={setQuantity} />
          <Stepper min={1} max={9} size="middle" value={quantity} onChange={setQuantity} />
        </Row>
      </Section>
      <Section name="by weight">
        <Stepper behindUnit="kg" size="middle" step={0.5} needIntegerMultiplier={false} defaultValue={1.25} />
      </Section>
      <Section name="with an input, rounded up to hundreds">
        <Stepper
          canInput
          size="middle"
          step={100}
          min={100}
          max={2000}
          value={points}
          onChange={setPoints}
          frontUnit={say('使用', 'Use')}
        />
      </Section>
    </>
  );
}
