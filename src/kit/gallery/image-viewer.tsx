import { useState } from 'react';
import { Button } from '../button/button';
import { Icon } from '../icon/icon';
import { ImageViewer } from '../image-viewer/image-viewer';
import { Section, useSay } from './parts';
import { addressOf, cities } from './pictures';

export const title = 'Image viewer';

export default function ImageViewerStory() {
  const say = useSay();
  const [opened, setOpened] = useState<'plain' | 'all'>();
  const close = () => setOpened(undefined);
  const texts = [
    say('上海：黄浦江畔的夜色', 'Shanghai: evening on the Huangpu'),
    say('北京：天坛', 'Beijing: the Temple of Heaven'),
  ];
  const data = cities.map((city, index) => ({ url: addressOf(city), description: texts[index] }));
  return (
    <>
      <Section name="only the close button closes it">
        <Button onPress={() => setOpened('plain')}>{say('查看图片', 'View pictures')}</Button>
      </Section>
      <Section name="starts on the second; a tap closes it, a long press saves, a button deletes">
        <Button onPress={() => setOpened('all')}>{say('查看图片', 'View pictures')}</Button>
      </Section>
      {opened === 'plain' ? <ImageViewer data={data} onClose={close} /> : null}
      {opened === 'all' ? (
        <ImageViewer
          data={[...data, { url: 'https://pictures.invalid/1.png', description: '404' }]}
          index={1}
          closeOnPress
          saveToLocalByLongPress
          operation={{
            icon: (
              <Icon
                name="ashcan1"
                size={30}
                color={['#222222', '#FFFFFF']}
                accessibilityLabel={say('删除', 'Delete')}
              />
            ),
            onPress: close,
          }}
          onClose={close}
        />
      ) : null}
    </>
  );
}
