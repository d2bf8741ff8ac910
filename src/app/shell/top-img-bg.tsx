import { type PictureSource, PureImage } from '@/components/image/pure-image';
import { createStyle } from '@/utils/theme';

/** A background picture at the top of a page. The header needs a transparent background. */
export function TopImgBg({ source }: { source: PictureSource }) {
  return <PureImage source={source} resizeMode="cover" style={styles.picture} />;
}

const styles = createStyle({
  picture: { position: 'absolute', top: 0, left: 0, zIndex: -1, width: '100%', aspectRatio: 1 / 0.92 },
});
