/*
 * Shows the outcome of a bag declaration: the traveller's name, the chosen way of opening the bag
 * and a running clock, with a reminder about power banks below. The notice arrives as a route
 * parameter and goes straight into the pass, so nothing is fetched here. Without a notice, the
 * page offers a new start instead. The clock holds its own state, so a tick renders that component
 * again and leaves the rest of the page alone.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { handedOver, needed, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { PureImage } from '@/components/image/pure-image';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { now } from '@/platform/china-time';
import { NavigationService } from '@/platform/navigation';
import type { FiledNotice } from '@/services/types/restricted-items';
import { useInterval } from '@/utils/hooks/use-interval';
import { createStyle } from '@/utils/theme';

/**
 * The key selectedInfo has to match the one that ForbiddenBandSelect hands to
 * NavigationService.replace.
 */
export const params = { selectedInfo: needed(handedOver<FiledNotice>()) };

/** The pass that a traveller shows at check-in. It belongs to a filed notice, and never comes from a link. */
export default function ForbiddenBandResult() {
  const { formatMessage } = useIntl();
  const { selectedInfo } = useRouteParams(params);
  const title = formatMessage({
    id: 'trips.bag.title',
    defaultMessage: 'Korvana托运行李禁限带物品电子告知书',
  });
  // Without a notice there is no name or choice to show, so the traveller begins again at
  // ForbiddenBand. The hooks stand above this return because React needs the same hooks to run on
  // every render.
  if (!selectedInfo) {
    return (
      <PageContainer title={title} titleStyle={styles.header}>
        <StartOver to="ForbiddenBand" />
      </PageContainer>
    );
  }
  // In the reminder, the word for "forbidden" is a message of its own inside the sentence. That
  // gives it a separate style, and a translation can still put {forbidden} where its grammar needs
  // it.
  return (
    <PageContainer title="" forceInset={{ top: 'never', bottom: 'never' }}>
      <CommonImageBackground
        source={require('@/images/forbidden-band/fbtitlenewbg.png')}
        contentFit="fill"
        style={styles.page}
      >
        <ScrollView contentContainerStyle={styles.content}>
          <PureImage source={require('@/images/forbidden-band/fbtlogonew.png')} style={styles.logo} />
          <Pass notice={selectedInfo} />
          <Panel>
            <FormattedMessage
              id="trips.bag.important"
              defaultMessage="重要提示"
              role="heading"
              style={styles.heading}
            />
            <FormattedMessage
              id="trips.bag.powerBanks"
              defaultMessage="{forbidden}无3C标识、3C标识不清晰、被召回型号或批次的充电宝乘坐境内航班。"
              values={{
                forbidden: (
                  <FormattedMessage
                    id="trips.bag.forbidden"
                    defaultMessage="禁止携带"
                    style={styles.forbidden}
                  />
                ),
              }}
              style={styles.note}
            />
          </Panel>
        </ScrollView>
      </CommonImageBackground>
    </PageContainer>
  );
}

/**
 * The frame of both boxes on the page. Its height follows the children and the image is stretched
 * to fit, while `overflow: 'hidden'` in the style cuts the image to the rounded corners.
 */
const Panel = ({ children }: { children: ReactNode }) => (
  <CommonImageBackground
    source={require('@/images/forbidden-band/ftbseletedinfobg.png')}
    contentFit="fill"
    style={styles.panel}
  >
    {children}
  </CommonImageBackground>
);

/**
 * The name and the choice each stay on one line and shrink to fit, so a long name isn't cut off at
 * the normal size. The two choices use the same message ids as the checkboxes in bag-opening.tsx,
 * and their wording should change together. The button pops this screen. As the declaration page
 * was replaced by the pass, the traveller lands on the screen before the declaration, not on the
 * answers already given.
 */
const Pass = ({ notice: { name, openLuggageType } }: { notice: FiledNotice }) => (
  <Panel>
    <FormattedMessage id="trips.bag.dear" defaultMessage="尊敬的" style={styles.text} />
    <LinearGradient colors={LILAC} style={styles.band}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
        {name}
      </Text>
    </LinearGradient>
    <LinearGradient colors={LILAC} style={styles.choice}>
      <CommonImageBackground
        source={require('@/images/forbidden-band/ftbselectedbg.png')}
        contentFit="fill"
        style={styles.label}
      >
        <FormattedMessage
          id="trips.bag.youChose"
          defaultMessage="- 您选择 -"
          maxFontSizeMultiplier={1.3}
          style={styles.labelText}
        />
      </CommonImageBackground>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.mode}>
        {openLuggageType ? (
          <FormattedMessage id="trips.bag.together" defaultMessage="见面开包" />
        ) : (
          <FormattedMessage id="trips.bag.alone" defaultMessage="不见面开包" />
        )}
      </Text>
    </LinearGradient>
    <FormattedMessage id="trips.bag.show" defaultMessage="请向值机员展示页面" style={styles.text} />
    <Clock />
    <PressArea hitSlop={8} onPress={() => NavigationService.pop()} style={styles.again}>
      <FormattedMessage id="trips.bag.again" defaultMessage="重新选择" style={styles.againText} />
    </PressArea>
  </Panel>
);

/**
 * The running clock distinguishes the pass from an old screenshot. It shows the phone's local time, like the clocks
 * at the airport.
 */
function Clock() {
  // The initializer is a function, so the first time is read once, on mounting, and not on each
  // render.
  const [time, setTime] = useState(() => new Date(now()));
  // Every tick reads the time afresh instead of adding a second to the old one, so delayed or
  // skipped ticks can't add up to a wrong time.
  useInterval(() => setTime(new Date(now())), 1000);
  return (
    <Text style={styles.clock}>
      {time.toLocaleDateString()}
      {'  '}
      {time.toLocaleTimeString()}
    </Text>
  );
}

/**
 * `as const` keeps this a tuple of two colours. A plain string[] would not tell the gradient's
 * types that there are at least two.
 */
const LILAC = ['#B9A4F2', '#6A45C9'] as const;

/**
 * The label has a fixed height of 30, which is why its text limits font scaling to 1.3. The clock
 * uses tabular figures: digits of equal width keep the centred text from shifting as the seconds
 * change.
 */
const styles = createStyle({
  // Small, so that the whole title fits.
  header: { size: 'small' },
  page: { flex: 1 },
  content: { alignItems: 'center', gap: 20, paddingHorizontal: 24, paddingTop: 44, paddingBottom: 32 },
  logo: { width: 160, height: 44 },
  panel: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    paddingVertical: 24,
    borderRadius: 12,
    overflow: 'hidden',
  },
  text: { text: 'large', textAlign: 'center' },
  band: { width: 240, minHeight: 40, justifyContent: 'center', paddingHorizontal: 8, borderRadius: 4 },
  name: { text: 'figure', color: '$white', textAlign: 'center' },
  choice: { width: 240, minHeight: 80, alignItems: 'center', borderRadius: 4, overflow: 'hidden' },
  label: { width: 160, height: 30, alignItems: 'center', justifyContent: 'center' },
  labelText: { text: 'body', color: '$white' },
  mode: { text: 'display', paddingHorizontal: 8, color: '$white', lineHeight: 46 },
  clock: { text: 'large', fontVariant: ['tabular-nums'], textAlign: 'center' },
  again: {
    minWidth: 80,
    minHeight: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: '$colorTextNote',
  },
  againText: { text: 'small', color: '$white' },
  heading: { text: 'heading' },
  note: { text: 'body', lineHeight: 24 },
  forbidden: { text: 'heading', color: '$red' },
});
