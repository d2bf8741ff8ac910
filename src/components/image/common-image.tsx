import { type PictureSource, PureImage, type PureImageProps } from './pure-image';

const notFound = require('@/images/not-found.png');

/** Whether a picture is bundled with the app. In browsers such pictures have an address. */
const isPackaged = (source?: PictureSource) =>
  typeof source === 'object' ? source.uri?.startsWith('/assets/') : !!source;

/** Picture with a placeholder while it loads: `<CommonImage source={{ uri: item.image }} style={styles.picture} />`. */
export function CommonImage(props: PureImageProps) {
  return <PureImage defaultSource={isPackaged(props.source) ? undefined : notFound} {...props} />;
}
