import { Empty } from '@/app/shell/empty';
import { createStyle } from '@/utils/theme';

/** In place of a feed that has nothing yet. */
export const ComingSoon = () => (
  <Empty
    imgOpt={{ img: require('@/images/empty/preparing.png'), width: 120, height: 120 }}
    emptyLabel="页面还在筹备中 敬请期待"
    textStyle={styles.text}
    style={styles.box}
  />
);

const styles = createStyle({
  box: { flex: 0, paddingBottom: 50 },
  text: { marginTop: 10, color: '#A1A1A1', fontSize: 16, fontWeight: '500' },
});
