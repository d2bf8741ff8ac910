/*
 * Loads the PLUS records of the logged-in member and draws the first one as a card face, a grid of
 * benefits and a description. getRecord feeds useRecord, and RecordView passes the loaded record
 * to the membership function. The same function draws the empty state from an object without
 * fields, so both states share one layout. Pressing a benefit hands the card id and the benefit's
 * position to the PlusMemberRights page.
 */
import { useCommonData } from '@/app/shell/common-data/common-data';
import { LightStatusBar } from '@/app/shell/light-status-bar';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { Avatar } from '@/components/image/avatar';
import { Wrapper } from '@/components/layout/wrapper';
import { PageScroll } from '@/components/scroll/page-scroll';
import { useIntl } from '@/i18n/intl';
import { momentOf } from '@/platform/china-time';
import { NavigationService } from '@/platform/navigation';
import { getMyPlusRecord } from '@/services/member-cards';
import type { PlusMemberRecord } from '@/services/types/member-cards';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { CardDescription } from '../card-description';
import { CardFace, daysLeft } from '../card-face';
import { toCardRight } from '../rights';
import { RightsGrid } from '../rights-grid';

/**
 * An empty list gives undefined instead of an error. With two records, the second is not shown
 * here.
 */
const getRecord = async () => (await getMyPlusRecord())[0];

/** Shows the expiry date and the benefits of the member's PLUS membership. */
export default function PlusMemberCenter() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const { user } = useCommonData();
  const record = useRecord(getRecord, {});

  // Every field may be missing, because the empty state passes {}. The name then falls back to
  // cardCode, and the grid is left out. A daysLeft result of 0 leaves until undefined. The index
  // sent to PlusMemberRights counts within benefitDescList, so sorting or filtering the rights
  // here alone would open a different benefit there.
  const membership = ({ plusMemberCardWebVO: card, cardCode, expireDate }: Partial<PlusMemberRecord>) => (
    <PageScroll contentStyle={styles.content}>
      <CardFace
        image={card?.cardImage}
        name={card?.cardDisplayName || cardCode}
        until={daysLeft(momentOf(expireDate)) ? momentOf(expireDate) : undefined}
        daysStyle={styles.days}
      >
        <Avatar src={user?.avatar} size={52} style={styles.avatar} />
      </CardFace>
      {card?.benefitDescList?.length ? (
        <RightsGrid
          rights={card.benefitDescList.map(toCardRight)}
          onOpen={index => NavigationService.navigate('PlusMemberRights', { id: card.id, index })}
        />
      ) : null}
      <CardDescription html={card?.detail} />
    </PageScroll>
  );

  return (
    <PageContainer
      title={formatMessage({ id: 'member.plus.title', defaultMessage: 'PLUS会员' })}
      trackTitle="plus-member-center"
      forceInset={{ bottom: 'never' }}
      headerStyle={styles.header}
      titleStyle={styles.light}
      iconStyle={styles.light}
    >
      <LightStatusBar />
      <Wrapper start="#342400" end="#4C3604" style={styles.band} />
      <RecordView record={record} empty={membership({})}>
        {membership}
      </RecordView>
    </PageContainer>
  );
}

/**
 * The header is transparent so that the band shows through it. The avatar radius of 26 is half its
 * size of 52, which makes it a circle.
 */
const styles = createStyle({
  header: { backgroundColor: 'transparent' },
  light: { color: '$white' },
  // Behind the header and the card.
  band: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: -1,
    height: 170,
    borderBottomLeftRadius: 18,
    borderBottomRightRadius: 18,
  },
  content: { gap: 12, padding: 12, paddingBottom: 32 },
  days: { color: '$vipColor' },
  avatar: { borderRadius: 26, backgroundColor: '$white' },
});
