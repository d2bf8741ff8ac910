import { useState } from 'react';
import { Text } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { Section } from '@/components/page/section';
import { StatusBanner } from '@/components/page/status-banner';
import { PageScroll } from '@/components/scroll/page-scroll';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import type { FiledNotice } from '@/services/types/restricted-items';
import { now } from '@/utils/china-time';
import { formatDate } from '@/utils/dates';
import { useInterval } from '@/utils/hooks/use-interval';
import { createStyle } from '@/utils/theme';

export const params = { selectedInfo: needed(handedOver<FiledNotice>()) };

/** The pass that a traveller shows at check-in. No link can bring one: it belongs to a notice that was filed. */
export default function ForbiddenBandResult() {
  const { formatMessage } = useIntl();
  const { selectedInfo } = useRouteParams(params);
  return (
    <PageContainer
      title={formatMessage({ id: 'trips.bag.title', defaultMessage: 'Korvana托运行李禁限带物品电子告知书' })}
      titleStyle={styles.header}
    >
      {selectedInfo ? <Pass notice={selectedInfo} /> : <StartOver to="ForbiddenBand" />}
    </PageContainer>
  );
}

function Pass({ notice: { name, openLuggageType } }: { notice: FiledNotice }) {
  const { formatMessage } = useIntl();
  return (
    <PageScroll contentStyle={styles.content}>
      <StatusBanner
        tone="done"
        title={
          openLuggageType
            ? formatMessage({ id: 'trips.bag.together', defaultMessage: '见面开包' })
            : formatMessage({ id: 'trips.bag.alone', defaultMessage: '不见面开包' })
        }
        text={formatMessage({ id: 'trips.bag.show', defaultMessage: '请向值机员展示页面' })}
        picture={require('@/images/seat/success.png')}
      />
      <Section style={styles.pass}>
        <Text style={styles.name}>{name}</Text>
        <Clock />
      </Section>
      <Section title={formatMessage({ id: 'trips.bag.important', defaultMessage: '重要提示' })}>
        <FormattedMessage
          id="trips.bag.powerBanks"
          defaultMessage="{forbidden}无3C标识、3C标识不清晰、被召回型号或批次的充电宝乘坐境内航班。"
          values={{
            forbidden: (
              <FormattedMessage id="trips.bag.forbidden" defaultMessage="禁止携带" style={styles.forbidden} />
            ),
          }}
          style={styles.note}
        />
      </Section>
      <Button size="large" capsule onPress={() => NavigationService.pop()}>
        {formatMessage({ id: 'trips.bag.again', defaultMessage: '重新选择' })}
      </Button>
    </PageScroll>
  );
}

/** Runs, so that nobody shows a picture of yesterday's pass. */
function Clock() {
  const [moment, setMoment] = useState(now);
  useInterval(() => setMoment(now()), 1000);
  return <Text style={styles.clock}>{formatDate(moment)}</Text>;
}

const styles = createStyle({
  // The whole name has to fit.
  header: { size: 'small' },
  content: { gap: 12, padding: 12, paddingBottom: 32 },
  pass: { paddingVertical: 12 },
  name: { text: 'display', textAlign: 'center' },
  clock: { text: 'large', fontVariant: ['tabular-nums'], textAlign: 'center' },
  note: { text: 'body', lineHeight: 22 },
  forbidden: { text: 'title', color: '$undone' },
});
