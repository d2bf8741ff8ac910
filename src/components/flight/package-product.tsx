import { Text } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { PackageProduct as Product } from '@/services/types/flight/search';
import { PureImage } from '../image/pure-image';
import { fareCardStyles as styles } from './fare-card-styles';

interface PackageProductProps {
  data: Product;
  /** Closes the sheet that contains the fare, before the terms open. */
  onCloseBrandsModal?: () => void;
}

/** Product that is included in a fare. A press opens its terms. */
export function PackageProduct({
  data: { h5Id, productImg, cabinTag = '' },
  onCloseBrandsModal,
}: PackageProductProps) {
  const { formatMessage } = useIntl();

  function openTerms() {
    onCloseBrandsModal?.();
    const title = formatMessage(
      { id: 'flights.fare.terms', defaultMessage: '{name}须知' },
      { name: cabinTag },
    );
    NavigationService.navigate('Article', { title, articleId: h5Id });
  }

  return (
    <PressArea disabled={!h5Id} hitSlop={6} onPress={openTerms} style={styles.tagItem}>
      {productImg ? <PureImage source={{ uri: productImg }} style={styles.tagIcon} /> : null}
      <Text style={styles.tagText}>{cabinTag}</Text>
    </PressArea>
  );
}
