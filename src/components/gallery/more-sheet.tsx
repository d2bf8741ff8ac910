import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Row, Section, useSay } from '@/kit/gallery/parts';
import { IconButton } from '../icon/icon-button';
import { ViewMoreModal } from '../more-sheet/view-more-modal';
import { UnreadBadge } from '../unread-badge/unread-badge';

export const title = 'ViewMoreModal, IconButton';

export default function MoreSheetStory() {
  const say = useSay();
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <View style={{ height: 640 }}>
      <Section name="UnreadBadge, IconButton">
        <Row>
          <UnreadBadge />
          <IconButton icon="more" label={say('更多', 'More')} onPress={() => setOpen(true)} />
        </Row>
      </Section>
      <Section name="ViewMoreModal">
        <Button onPress={() => setOpen(true)}>{say('更多', 'More')}</Button>
      </Section>
      <ViewMoreModal
        visible={open}
        onClose={close}
        btns={[
          'message',
          'home',
          'cart',
          'collect',
          'history',
          { type: 'home', text: { id: 'distribution.shop.title', defaultMessage: '店铺' }, onPress: close },
        ]}
      />
    </View>
  );
}
