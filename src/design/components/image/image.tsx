/*
 * Shows a single picture that becomes pressable when it has a link. Both exported variants share
 * one inner component and differ only in the width hook they call; the height follows from that
 * width.
 */
import { CommonImage } from '@/components/image/common-image';
import { PressArea } from '@/kit/press-area';
import { cdnPathForDesign, useScaledSize } from '@/utils/design-sizes';
import { createStyle } from '@/utils/theme';
import type { DesignComponentProps, DesignPicture } from '../../design-component';
import { useFullWidth, useInnerWidth } from '../widths';

export interface ImageConfig {
  image: DesignPicture;
}
type ImageProps = DesignComponentProps<ImageConfig>;

function Picture({ designContext, gotoPage, width }: ImageProps & { width: number }) {
  const { src, link, title, _rate } = designContext.image ?? {};
  // Called even when _rate makes it unnecessary, since a hook must not be called conditionally.
  const usualHeight = useScaledSize(200);
  // _rate is width divided by height: a width of 350 with a rate of 2 gives 175. A rate of 0 or
  // none uses the scaled 200.
  const box = { width, height: _rate ? width / _rate : usualHeight };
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
export const Image = (props: ImageProps) => <Picture {...props} width={useInnerWidth(props.designContext)} />;
/** A full-width picture. */
export const BigImage = (props: ImageProps) => (
  <Picture {...props} width={useFullWidth(props.designContext)} />
);

const styles = createStyle({
  picture: { alignSelf: 'center' },
});
