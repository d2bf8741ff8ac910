/*
 * Shows the campaigns of an item as single lines in a bar, and with full descriptions and periods
 * in a sheet. Both views draw on the same list from the item context, and use the same tag so that
 * a campaign looks alike in each. The bar owns the open state, and the sheet only reports that it
 * should close.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';
import { InfoBar } from './info-bar';
import { useItemDetail } from './item-context';
import type { PromotionActivity } from './item-data';

/** Number of campaigns on the page. The sheet shows all. */
const PREVIEW_COUNT = 2;

/** Lists the campaigns of the item. */
export function BarPromotion({ hasLine }: { hasLine?: boolean }) {
  const { multiPromotions: promotions } = useItemDetail().dynamicData;
  const [isOpen, setIsOpen] = useState(false);
  // Without campaigns there is neither a bar nor a sheet. The hooks stand above this line because
  // they must run on each render.
  if (!promotions.length) return null;
  return (
    <>
      <PressArea onPress={() => setIsOpen(true)}>
        <InfoBar
          hasLine={hasLine}
          hasArrow
          label={<FormattedMessage id="trade.itemDetail.promotionTag" defaultMessage="促销" />}
        >
          <View style={styles.lines}>
            {promotions.slice(0, PREVIEW_COUNT).map(promotion => (
              <View key={promotion.id} style={styles.line}>
                <Tag promotion={promotion} />
                <Text numberOfLines={1} style={styles.text}>
                  {promotion.playDescription}
                </Text>
              </View>
            ))}
          </View>
        </InfoBar>
      </PressArea>
      <PromotionList promotions={promotions} visible={isOpen} onHide={() => setIsOpen(false)} />
    </>
  );
}

/**
 * The tags of a campaign win over its name. An empty text counts as missing, because `||` passes
 * over it.
 */
function Tag({ promotion: { playTags, name, group } }: { promotion: PromotionActivity }) {
  // Without this, a campaign with neither text would leave an empty coloured box before its
  // description.
  if (!playTags && !name) return null;
  return (
    <Text numberOfLines={1} style={[styles.tag, group === 'SHOP' && styles.shopTag]}>
      {playTags || name}
    </Text>
  );
}

interface PromotionListProps {
  promotions: PromotionActivity[];
  /**
   * The sheet stays mounted while closed, and leaves showing and hiding to the modal.
   */
  visible: boolean;
  onHide: () => void;
}

function PromotionList({ promotions, visible, onHide }: PromotionListProps) {
  const { formatMessage } = useIntl();
  return (
    <CommonModal
      visible={visible}
      title={formatMessage({ id: 'trade.itemDetail.promotion.label', defaultMessage: '促销活动' })}
      onClose={onHide}
      style={styles.sheet}
    >
      {promotions.map((promotion, index) => {
        // The period needs both dates. A campaign with only a start or only an end shows none,
        // rather than half of one.
        const { id, playDescription, startAt, expiredAt } = promotion;
        // The border belongs to the top of each campaign after the first, so three campaigns have
        // two lines between them.
        return (
          <View key={id} style={[styles.promotion, index > 0 && styles.next]}>
            <Tag promotion={promotion} />
            <Text style={styles.description}>{playDescription}</Text>
            {startAt && expiredAt ? (
              <Text style={styles.period}>{`${formatDate(startAt)} ~ ${formatDate(expiredAt)}`}</Text>
            ) : null}
          </View>
        );
      })}
    </CommonModal>
  );
}

/**
 * In a line of the bar, the tag keeps its width and the description takes the rest, so a long
 * description is cut before the tag is. The colours of a shop tag come later in the style array
 * and replace those of the common tag.
 */
const styles = createStyle({
  lines: { gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { text: 'body', flex: 1 },
  tag: {
    text: 'small',
    alignSelf: 'flex-start',
    flexShrink: 0,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    color: '$primaryColor',
    backgroundColor: '$redBackground',
  },
  shopTag: { color: '#C26A00', backgroundColor: '$badgeYellowBackground' },
  sheet: { height: '60%' },
  promotion: {
    gap: 6,
    marginHorizontal: 16,
    paddingVertical: 12,
  },
  next: { borderTopWidth: 0.5, borderColor: '$colorBorder' },
  description: { text: 'body' },
  period: { text: 'hint' },
});
