import { useState } from 'react';
import { Chips } from '../chips/chips';
import { Row, Section, useSay } from './parts';
import { portrait } from './pictures';

export const title = 'Chips';

export default function ChipsStory() {
  const say = useSay();
  // A new object on each press renders the chips again, so the selected one can't be deselected.
  const [choice, setChoice] = useState({ time: 0 });
  const times = [say('上午', 'Morning'), say('下午', 'Afternoon'), say('晚上', 'Evening')];
  return (
    <>
      <Section name="small, medium, large: each toggles by itself">
        {(['small', 'medium', 'large'] as const).map(size => (
          <Row key={size}>
            <Chips size={size}>{say('直飞', 'Non-stop')}</Chips>
            <Chips size={size} selected>
              {say('经济舱', 'Economy')}
            </Chips>
            <Chips size={size} disabled>
              {say('售罄', 'Sold out')}
            </Chips>
          </Row>
        ))}
      </Section>
      <Section name="one of several">
        <Row>
          {times.map((label, index) => (
            <Chips
              key={index}
              size="large"
              selected={choice.time === index}
              onChange={() => setChoice({ time: index })}
            >
              {label}
            </Chips>
          ))}
        </Row>
      </Section>
      <Section name="with an icon or a picture">
        <Row>
          <Chips size="medium" icon="collection">
            {say('收藏', 'Favourite')}
          </Chips>
          <Chips size="medium" icon={portrait} selected>
            {say('本人', 'Myself')}
          </Chips>
        </Row>
      </Section>
    </>
  );
}
