/*
 * Displays a static picture under a translated title, without params, state or requests of its
 * own.
 */
import { PageContainer } from '@/app/shell/page-container';
import { CommonImage } from '@/components/image/common-image';
import { useIntl } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

/** Shows that an itinerary document was issued. */
export default function SuccessPage() {
  const { formatMessage } = useIntl();
  return (
    <PageContainer title={formatMessage({ id: 'trips.receipt.done', defaultMessage: '开具成功' })}>
      <CommonImage source={require('@/images/xc_document/success.png')} style={styles.picture} />
    </PageContainer>
  );
}

/**
 * Width and height are fixed, so the picture doesn't grow with the screen.
 */
const styles = createStyle({ picture: { alignSelf: 'center', width: 240, height: 121, marginTop: 20 } });
