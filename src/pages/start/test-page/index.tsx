import { View } from 'react-native';
import { certificationIntercept } from '@/app/shell/certification-intercept';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PageContainer } from '@/app/shell/page-container';
import { sampleShares } from '@/components/gallery/share';
import { useOpenShareModal } from '@/components/share/use-open-share-modal';
import { Button } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';

/** For developers: opens what no screen leads to yet. */
export default function TestPage() {
  const { openShareModal } = useOpenShareModal();
  const { memberInfo } = useCommonData();
  const certify = () => certificationIntercept({ idNumber: '123456789012345678', userName: '测试' });
  return (
    <PageContainer title="测试航班列表页面">
      <View style={styles.buttons}>
        <Button type="primary" onPress={() => memberInfo?.verifyStatus !== 'SUCCESS' && certify()}>
          跳转认证页面
        </Button>
        {Object.entries(sampleShares).map(([name, share]) => (
          <Button key={name} type="primary" onPress={() => openShareModal(share)}>
            {`Share: ${name}`}
          </Button>
        ))}
      </View>
    </PageContainer>
  );
}

const styles = createStyle({
  buttons: { gap: 12, padding: 16 },
});
