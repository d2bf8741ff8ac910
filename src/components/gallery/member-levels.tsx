import { Row, Section } from '@/kit/gallery/parts';
import { getLevelList, getRightsListByLevel } from '@/services/member-service';
import { useRecord } from '@/utils/hooks/use-record';
import { PureImage } from '../image/pure-image';
import { cardBgSelector } from '../member-level/card-backgrounds';
import { MembetLeveList } from '../member-level/membet-leve-list';

export const title = 'MembetLeveList';

async function getLevels(levelTemplateId: number) {
  const { data = [] } = await getLevelList({ levelTemplateId });
  return Promise.all(
    data.map(async level => ({ ...level, benefitList: await getRightsListByLevel({ ownerId: level.id }) })),
  );
}

export default function MemberLevelsStory() {
  const { answer: levels } = useRecord(getLevels, 126001);
  return (
    <>
      <Section name="the member's level is selected">
        <MembetLeveList levelList={levels} currentLevel={{ levelId: levels?.[2]?.id }} />
      </Section>
      <Section name="cardBgSelector">
        <Row>
          {Array.from({ length: 10 }, (_, index) => (
            <PureImage key={index} source={cardBgSelector({ index })} style={{ width: 160, height: 90 }} />
          ))}
        </Row>
      </Section>
    </>
  );
}
