import { View } from 'react-native';
import { Section, useSay } from '@/kit/gallery/parts';
import { Toast } from '@/kit/toast/toast';
import { servingOrigin } from '@/platform/environment-registry';
import { SharePanel } from '../share/share-panel';
import type { ShareRequest } from '../share/share-request';
import { ShareSheet } from '../share/share-sheet';

export const title = 'ShareSheet, SharePanel';

const item = {
  image: `${servingOrigin()}/pictures/items/coffee.svg`,
  title: '云岭小粒咖啡 挂耳礼盒 10g×10包',
  price: 59,
  currency: '¥',
  qrUrl: 'https://app.korvana.com/items/5001/30001',
};

export const sampleShares: Record<string, ShareRequest> = {
  item: { shareInfo: item },
  'item with a reward': {
    type: 'item',
    shareInfo: item,
    options: { disType: 'CASH', disItemPrice: 2.95 },
  },
  shop: {
    type: 'shop',
    shareInfo: {
      image: `${servingOrigin()}/pictures/items/plane.svg`,
      title: '云端好物铺',
      desc: '机长家的私藏好物',
      qrUrl: 'https://app.korvana.com/distribution/shop/index?id=7',
    },
  },
  invitation: {
    type: 'person',
    shareInfo: {
      memberName: '林晓云',
      memberId: 1001,
      qrUrl: 'https://app.korvana.com/invite-certification?memberId=1001',
    },
  },
};

export default function ShareStory() {
  const say = useSay();
  const close = () => Toast.info(say('已关闭', 'Closed'));
  return (
    <>
      {Object.entries(sampleShares).map(([name, share]) => (
        <Section key={name} name={`ShareSheet: ${name}`}>
          <View style={{ height: 560, marginHorizontal: -16, backgroundColor: 'rgba(0, 0, 0, 0.7)' }}>
            <ShareSheet {...share} onClose={close} />
          </View>
        </Section>
      ))}
      <Section name="SharePanel">
        <SharePanel
          shareContent={{ shareType: 'webpage', title: item.title, url: item.qrUrl }}
          onShareResult={(_, code) => Toast.info(code)}
        />
      </Section>
    </>
  );
}
