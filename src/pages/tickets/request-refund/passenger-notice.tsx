import { useAppConfig } from '@/app/shell/contexts';
import { text } from '@/app/shell/route-params';
import { isOfParentCarrier } from '@/components/flight/journey';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import type { FlightOrder } from '@/services/types/flight/orders';
import { createStyle } from '@/utils/theme';

/** App settings that name the notices of special products. */
const NOTICES: Partial<Record<string, string>> = {
  '00': 'stochasticFlightInstruction',
  BLIND_BOX_FLYER: 'productInstruction',
  RX: 'productInstructionRxBl',
  BL: 'productInstructionRxBl',
  ES: 'productInstructionEs',
  LS: 'productInstructionLs',
  SS: 'productInstructionSs',
};

/** Links to the notice that passengers agree to. */
export function PassengerNotice({ order: { itemInfo, goJourneys: [first] = [] } }: { order: FlightOrder }) {
  const { formatMessage } = useIntl();
  const settings = useAppConfig();
  const isOfParent = isOfParentCarrier({ realAirlineCode: first?.realAirlineCode });
  const articleId =
    settings[NOTICES[itemInfo?.sourceProductCode ?? ''] ?? ''] ||
    settings[isOfParent ? 'dqlkxzId' : 'lkxzId'];
  const title = formatMessage({ id: 'tickets.request.notice', defaultMessage: '旅客须知' });
  return (
    <PressArea
      hitSlop={8}
      role="link"
      onPress={() => NavigationService.navigate('Article', { title, articleId: text(articleId) })}
    >
      <FormattedMessage id="tickets.request.noticeLink" defaultMessage="《旅客须知》" style={styles.link} />
    </PressArea>
  );
}

const styles = createStyle({ link: { text: 'link', fontWeight: '600' } });
