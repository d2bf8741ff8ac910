import { Stepper } from '../stepper/stepper';
import { Row, Section, useSay } from './parts';

export const title = 'Stepper';

export default function StepperStory() {
  const say = useSay();
  return (
    <>
      <Section name="small, middle, at a bound, disabled">
        <Row>
          <Stepper defaultValue={2} />
          <Stepper size="middle" defaultValue={2} />
          <Stepper size="middle" defaultValue={1} min={1} max={9} />
          <Stepper size="middle" defaultValue={2} disabled />
        </Row>
      </Section>
      <Section name="typed, in steps of 0.1">
        <Row>
          <Stepper canInput size="middle" defaultValue={0.2} step={0.1} />
          <Stepper canInput size="middle" disabled defaultValue={3} />
        </Row>
      </Section>
      <Section name="with units">
        <Row>
          <Stepper
            size="middle"
            canInput
            min={100}
            max={9000}
            step={100}
            defaultValue={100}
            frontUnit={say('使用', 'Use')}
            behindUnit={say('积分', 'points')}
          />
        </Row>
      </Section>
    </>
  );
}
