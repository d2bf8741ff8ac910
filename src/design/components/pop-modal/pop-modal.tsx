import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { CommonImage } from '@/components/image/common-image';
import { useIntl } from '@/i18n/intl';
import { Carousel } from '@/kit/carousel/carousel';
import { Modal } from '@/kit/modal/modal';
import { PressArea } from '@/kit/press-area';
import { cdnPathForDesign, useScaledSize } from '@/utils/design-sizes';
import { createStyle, themes } from '@/utils/theme';
import type { DesignComponentProps, DesignPicture } from '../../design-component';

export interface PopModalConfig {
  items: DesignPicture[];
}

/** Advertisement in a dialog, shown each time the page opens. */
export function PopModal({ designContext, gotoPage }: DesignComponentProps<PopModalConfig>) {
  const { formatMessage } = useIntl();
  const [visible, setVisible] = useState(true);
  const slide = { width: useScaledSize(270), height: useScaledSize(378) };
  const { items } = designContext;
  if (!items) return null;
  const close = () => setVisible(false);
  return (
    <Modal visible={visible} onClose={close} style={[styles.dialog, { width: slide.width }]}>
      <View>
        <Carousel dots style={slide}>
          {items.map(({ src, link, title }, index) => (
            <PressArea
              key={index}
              aria-label={title}
              onPress={() => {
                close();
                gotoPage(link);
              }}
            >
              <CommonImage source={cdnPathForDesign({ src, ...slide })} style={slide} />
            </PressArea>
          ))}
        </Carousel>
        <PressArea
          aria-label={formatMessage({ id: 'common.modal.closeBtn', defaultMessage: '关闭' })}
          hitSlop={12}
          onPress={close}
          style={styles.close}
        >
          <Icon type="icon-cross" size="xxs" color={themes.$white} />
        </PressArea>
      </View>
    </Modal>
  );
}

const styles = createStyle({
  dialog: { backgroundColor: 'transparent' },
  close: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '$white',
    borderRadius: 12,
  },
});
