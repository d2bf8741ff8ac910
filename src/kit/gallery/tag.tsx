import { Tag } from '../tag/tag';
import { Row, Section, useSay } from './parts';

export const title = 'Tag';

export default function TagStory() {
  const say = useSay();
  return (
    <>
      <Section name="normal, capsule, subscript">
        <Row>
          <Tag>{say('直飞', 'Non-stop')}</Tag>
          <Tag type="capsule">{say('含餐', 'Meal included')}</Tag>
          <Tag type="subscript">{say('新品', 'New')}</Tag>
        </Row>
      </Section>
      <Section name="banner">
        <Tag type="banner">{say('会员日 全场八折', 'Member day: 20% off everything')}</Tag>
      </Section>
      <Section name="with styles of its own">
        <Row>
          <Tag
            viewStyle={{ backgroundColor: '#FFF2D9', borderRadius: 4, height: 20 }}
            textStyle={{ color: '#FEAB00', lineHeight: 20 }}
          >
            {say('限时', 'Limited time')}
          </Tag>
          <Tag type="capsule" viewStyle={{ backgroundColor: '#0F2063' }} textStyle={{ color: '#fff' }}>
            {say('金卡', 'Gold')}
          </Tag>
        </Row>
      </Section>
    </>
  );
}
