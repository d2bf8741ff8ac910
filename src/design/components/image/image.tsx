import { CommonImage } from '@/components/image/common-image';
import { PressArea } from '@/kit/press-area';
import { cdnPathForDesign, scaleSize } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps, DesignPicture } from '../../design-component';
import { fullWidth, innerWidth } from '../widths';

export interface ImageConfig {
  image: DesignPicture;
}
type ImageProps = DesignComponentProps<ImageConfig>;

function Picture({ designContext, gotoPage, width }: ImageProps & { width: number }) {
  const { src, link, title, _rate } = designContext.image ?? {};
  const box = { width, height: _rate ? width / _rate : scaleSize(200) };
  const picture = (
    <CommonImage
      source={cdnPathForDesign({ src, ...box })}
      aria-label={title}
      resizeMode="stretch"
      style={[styles.picture, box]}
    />
  );
  if (!link) return picture;
  return (
    <PressArea role="link" aria-label={title} onPress={() => gotoPage(link)}>
      {picture}
    </PressArea>
  );
}

/** A picture within the page margins. */
export const Image = (props: ImageProps) => <Picture {...props} width={innerWidth(props.designContext)} />;
/** A full-width picture. */
export const BigImage = (props: ImageProps) => <Picture {...props} width={fullWidth(props.designContext)} />;

const styles = createStyle({
  picture: { alignSelf: 'center' },
});
