import { Badge } from '../badge/badge';
import { Icon } from '../icon/icon';
import { Row, Section, useSay } from './parts';

export const title = 'Badge';

export default function BadgeStory() {
  const say = useSay();
  const bell = <Icon name="speaker" size={28} />;
  return (
    <>
      <Section name="counts: 5, 99, 100, 10 of 9, none for 0">
        <Row>
          <Badge text={5}>{bell}</Badge>
          <Badge text={99}>{bell}</Badge>
          <Badge text={100}>{bell}</Badge>
          <Badge text={10} overflowCount={9}>
            {bell}
          </Badge>
          <Badge text={0}>{bell}</Badge>
        </Row>
      </Section>
      <Section name="words">
        <Row>
          <Badge text={say('新', 'new')}>{bell}</Badge>
          <Badge
            text={say('限时优惠', 'Limited offer')}
            containerStyle={{ backgroundColor: '#0F2063' }}
            style={{ marginLeft: 40 }}
          >
            {bell}
          </Badge>
        </Row>
      </Section>
      <Section name="dots: kit colour, red, orange, blue, green, #EC008C">
        <Row>
          {[undefined, 'red', 'orange', 'blue', 'green', '#EC008C'].map(color => (
            <Badge key={color ?? 'kit'} dot dotColor={color}>
              {bell}
            </Badge>
          ))}
        </Row>
      </Section>
    </>
  );
}
