/*
 * Loads three amounts together and shows them as tiles that can be pressed. `loadEarnings`
 * combines the requests into one answer, so the tiles change from placeholders to amounts at the
 * same time. Each tile leads to the page that explains its amount or acts on it.
 */
import type { ReactNode } from 'react';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import {
  getApiDistributeAssetsAccountDetail,
  getApiDistributeProfitPageWithSummary,
} from '@/services/distribution';
import type { SettleStatus } from '@/services/types/distribution';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { Figure, Figures } from '../figures';

/** In yuan: what will be settled, what has been, and what of it can be withdrawn. */
async function loadEarnings() {
  // Just the summary of the profit page is used, so a page size of 1 keeps the unused rows few.
  const sumOf = async (status: SettleStatus) =>
    (await getApiDistributeProfitPageWithSummary({ status, dateType: null, pageNo: 1, pageSize: 1 })).summary;
  // The three requests run side by side. If one fails, `Promise.all` rejects, so there is no
  // answer with some of the amounts missing.
  const [expected, settled, { availableAmt }] = await Promise.all([
    sumOf('TO_SETTLE'),
    sumOf('SETTLE'),
    getApiDistributeAssetsAccountDetail(),
  ]);
  return { expected, settled, availableAmt };
}

/** What a distributor has earned, and the ways to it. */
export function Earnings() {
  const { formatMessage, formatPriceNumber } = useIntl();
  // Friends buy while the app is open.
  const { answer } = useRecord(loadEarnings, {}, { isOnShow: true });
  // Tells "not known yet" from "nothing": without an answer it shows "-", while an amount that is
  // undefined in an answer is shown as a price of 0.
  const show = (price = 0) => (answer ? formatPriceNumber({ price }) : '-');
  // The income page has its own words for the status: 'unsettled' goes with the sum of
  // 'TO_SETTLE', and 'settled' with that of 'SETTLE'.
  return (
    <Section style={styles.card}>
      <Figures>
        <Tile
          label={formatMessage({ id: 'distribution.earnings.estimatedIncome', defaultMessage: '预计收益' })}
          onPress={() => NavigationService.navigate('DistributionIncome', { status: 'unsettled' })}
        >
          {show(answer?.expected)}
        </Tile>
        <Tile
          label={formatMessage({ id: 'distribution.earnings.actualIncome', defaultMessage: '实际收益' })}
          onPress={() => NavigationService.navigate('DistributionIncome', { status: 'settled' })}
        >
          {show(answer?.settled)}
        </Tile>
        <Tile
          label={formatMessage({ id: 'distribution.withdraw.button', defaultMessage: '提现' })}
          onPress={() => NavigationService.navigate('DistributionWithdraw')}
        >
          {show(answer?.availableAmt)}
        </Tile>
      </Figures>
    </Section>
  );
}

interface TileProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

const Tile = ({ label, onPress, children }: TileProps) => (
  <PressArea onPress={onPress} style={styles.tile}>
    <Figure label={label} isMain>
      {children}
    </Figure>
  </PressArea>
);

const styles = createStyle({
  card: { marginTop: 12 },
  tile: { flex: 1 },
});
