import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { FormattedMessage } from '@/i18n/intl';
import { Carousel } from '@/kit/carousel/carousel';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { Benefit, Level } from '@/services/types/member';
import type { Id } from '@/services/types/query';
import { createStyle } from '@/utils/theme';
import { CommonImage } from '../image/common-image';
import { CommonImageBackground } from '../image/common-image-background';
import { PureImage } from '../image/pure-image';

interface LevelWithRights extends Level {
  /** Background colour of the card. */
  levelBackColour?: string;
  /** "CARD" if the card shows `levelCard`. */
  levelBackDict?: string;
  levelCard?: string;
  benefitList?: Benefit[];
}

interface MembetLeveListProps {
  levelList?: LevelWithRights[];
  /** Level of the member, selected initially. */
  currentLevel?: { levelId?: Id };
}

const RIGHTS_SHOWN = 4;

/** Carousel of the membership levels, with the benefits of the selected one. */
export function MembetLeveList({ levelList = [], currentLevel }: MembetLeveListProps) {
  const { width } = useWindowDimensions();
  const own = Math.max(
    0,
    levelList.findIndex(({ id }) => id === currentLevel?.levelId),
  );
  const [selected, setSelected] = useState(own);
  const [previousOwn, setPreviousOwn] = useState(own);
  if (previousOwn !== own) {
    setPreviousOwn(own);
    setSelected(own);
  }
  const level = levelList[selected];
  if (!level) return null;
  const openRight = (index: number) =>
    NavigationService.navigate('RightsDetailPage', { levelId: level.id, index });

  return (
    <View>
      <Carousel
        selectedIndex={selected}
        afterChange={setSelected}
        itemWidth={width * 0.808}
        style={{ height: width * 0.39 }}
      >
        {levelList.map(({ id, levelName, levelBackColour, levelBackDict, levelCard }) => (
          <CommonImageBackground
            key={id}
            source={levelBackDict === 'CARD' ? { uri: levelCard } : require('@/images/member-level-bg.png')}
            contentFit="fill"
            style={[styles.card, { width: width * 0.776, backgroundColor: levelBackColour || 'transparent' }]}
          >
            <Text style={styles.level}>{levelName}</Text>
          </CommonImageBackground>
        ))}
      </Carousel>
      {level.benefitList?.length ? (
        <View style={styles.panel}>
          <View style={styles.header}>
            <PureImage source={require('@/images/member-card/my-right.png')} style={styles.ribbon} />
            <FormattedMessage id="user.member.myRights" defaultMessage="我的权益" style={styles.title} />
          </View>
          <View style={styles.rights}>
            {level.benefitList.slice(0, RIGHTS_SHOWN).map(({ benefitIcon, benefitName }, index) => (
              <PressArea key={index} onPress={() => openRight(index)} style={styles.right}>
                <CommonImage source={{ uri: benefitIcon }} style={styles.icon} />
                <Text numberOfLines={1} maxFontSizeMultiplier={1} style={styles.name}>
                  {benefitName}
                </Text>
              </PressArea>
            ))}
          </View>
          <PressArea role="link" hitSlop={8} onPress={() => openRight(0)}>
            <Text style={styles.all}>
              <FormattedMessage id="common.action.viewAll" defaultMessage="查看全部" />
              {' >'}
            </Text>
          </PressArea>
        </View>
      ) : null}
    </View>
  );
}

const styles = createStyle({
  card: {
    alignSelf: 'center',
    height: '100%',
    borderRadius: 8,
    overflow: 'hidden',
  },
  level: { margin: 16, color: 'rgba(51, 51, 51, 0.5)', fontSize: 32, fontWeight: '600' },
  panel: {
    alignItems: 'center',
    height: 138,
    marginTop: -50,
    marginHorizontal: 12,
    borderRadius: 16,
    backgroundColor: '#242636',
  },
  header: { alignItems: 'center', justifyContent: 'center', width: 120, height: 24 },
  ribbon: { position: 'absolute', width: 120, height: 24 },
  title: { text: 'small', color: '$vipTextColor', fontWeight: '600' },
  rights: { flexDirection: 'row', width: '100%', marginTop: 6 },
  right: { alignItems: 'center', width: '25%' },
  icon: { width: 48, height: 48 },
  name: { text: 'small', marginTop: 4, color: '$white', lineHeight: 16 },
  all: { text: 'small', marginTop: 6, color: '#E6D4A9', lineHeight: 16 },
});
