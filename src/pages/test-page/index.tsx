/*
 * Lists one button for each sample share of the gallery, and a press hands that sample to the
 * share modal.
 */
import { View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { sampleShares } from '@/components/gallery/share';
import { useOpenShareModal } from '@/components/share/use-open-share-modal';
import { Button } from '@/kit/button/button';
import { createStyle } from '@/utils/theme';

/** For developers: opens what no screen leads to yet. */
export default function TestPage() {
  const { openShareModal } = useOpenShareModal();
  // The buttons follow the keys of sampleShares, so a new sample shows up here without a change,
  // and its key serves as the label.
  return (
    <PageContainer title="测试页面">
      <View style={styles.buttons}>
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
