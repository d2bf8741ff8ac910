import { type PictureSource, PureImage, type PureImageProps } from './pure-image';

const notFound = require('@/images/not-found.png');

/** What ships with the app is there at once. A browser knows it by an address of the app's own. */
const isPackaged = (source?: PictureSource) =>
  typeof source === 'object' ? source.uri?.startsWith('/assets/') : !!source;

/** The picture of most screens: `<CommonImage source={{ uri: item.image }} style={styles.picture} />`. */
export function CommonImage(props: PureImageProps) {
  return <PureImage defaultSource={isPackaged(props.source) ? undefined : notFound} {...props} />;
}
