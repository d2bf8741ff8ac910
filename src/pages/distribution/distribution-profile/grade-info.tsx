/*
 * Fetches a distributor's level by its id and shows the name and the condition for moving up on a
 * card, next to a button for the points record. The answer is used twice: directly for the card's
 * background, and through `RecordView` for the words. The card and its button therefore stay in
 * place whatever state the request is in.
 */
import { Text, View } from 'react-native';
import { RecordView } from '@/app/shell/record-view';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { FormattedMessage } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { getApiDistributeLevelDetailById } from '@/services/distribution';
import { useRecord } from '@/utils/hooks/use-record';
import { cdnPath, formatImgOssPath } from '@/utils/image-address';
import { createStyle } from '@/utils/theme';

/** Shows the distributor's level and the condition for the next one. */
export function GradeInfo({ levelId }: { levelId?: number }) {
  // A missing id, or an id of 0, gives undefined in place of the arguments, so no request is
  // described with an id that doesn't exist.
  const level = useRecord(getApiDistributeLevelDetailById, levelId ? { id: levelId } : undefined, {
    showsCached: true,
  });
  // The fallback to an empty object lets `icon` be read before there is an answer. A bundled
  // picture then serves as the background, as it does for a level without an icon.
  const { icon } = level.answer ?? {};
  return (
    <CommonImageBackground
      source={
        icon
          ? { uri: cdnPath({ src: formatImgOssPath(icon), width: 351 }) }
          : require('@/images/distribution/level.png')
      }
      contentFit="cover"
      style={styles.card}
    >
      <View style={styles.words}>
        <RecordView record={level} inline empty={null} style={styles.waiting}>
          {({ name, upCondition }) => (
            <>
              <Text role="heading" style={styles.name}>
                {name}
              </Text>
              {upCondition ? <Text style={styles.condition}>{upCondition}</Text> : null}
            </>
          )}
        </RecordView>
      </View>
      <PressArea
        hitSlop={8}
        onPress={() => NavigationService.navigate('PointsRecordPage')}
        style={styles.points}
      >
        <FormattedMessage
          id="distribution.profile.points"
          defaultMessage="查看我的积分 >"
          style={styles.pointsText}
        />
      </PressArea>
    </CommonImageBackground>
  );
}

/**
 * `overflow` clips the background picture to the rounded corners. `words` takes the width that the
 * points button leaves, so a long condition wraps instead of pushing the button out.
 */
const styles = createStyle({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 88,
    marginTop: 12,
    padding: 12,
    borderRadius: '$radius_common',
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 4 },
  waiting: { alignItems: 'flex-start' },
  name: { text: 'heading' },
  condition: { text: 'small' },
  points: {
    minHeight: 24,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: '$white',
  },
  pointsText: { text: 'small', color: '$primaryColor' },
});
