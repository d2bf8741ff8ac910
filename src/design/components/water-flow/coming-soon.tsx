/*
 * Renders a fixed illustration with a translated message that the page is still being prepared, in
 * a box at least 240 high so that an empty feed keeps some room.
 */
import { Empty } from '@/app/shell/empty';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

/** Empty state of a feed. */
export const ComingSoon = () => (
  <Empty
    imgOpt={{ img: require('@/images/empty/preparing.png'), width: 120, height: 120 }}
    emptyLabel={<FormattedMessage id="app.feed.comingSoon" defaultMessage="页面还在筹备中 敬请期待" />}
    textStyle={styles.text}
    style={styles.box}
  />
);

const styles = createStyle({
  box: { minHeight: 240, paddingBottom: 50 },
  text: { text: 'heading', marginTop: 10, color: '$colorTextAssist' },
});
