/*
 * Loads a card of one of three kinds and shows its face, its rights and its description. The route
 * gives type and id, getCard picks the request and converts the answer, and RecordView hands the
 * result to the render function. That function is the same for the three kinds, because the
 * conversions give it the same fields. Pressing a right opens CardEquityDetail with the whole list
 * and the pressed index.
 */
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { oneOf, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { PageScroll } from '@/components/scroll/page-scroll';
import { NavigationService } from '@/platform/navigation';
import { emptyToUndefined } from '@/services/empty-to-undefined';
import {
  getJointMemberRecordDetail,
  getPlusMemberRecordDetail,
  getSoldierIdentityRecordDetail,
} from '@/services/member-cards';
import type { Id } from '@/services/types/query';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { CardDescription } from '../card-description';
import { CardFace } from '../card-face';
import { toCardRight, toCardTile } from '../rights';
import { RightsGrid } from '../rights-grid';
import {
  CARD_KINDS,
  type CardKind,
  fromPartnerRecord,
  fromPlusRecord,
  fromVeteranRecord,
} from '../wallet-cards';

export const params = {
  type: oneOf('memberSoldierIdentity', 'plusMemberRecord', 'jointMemberRecord'),
  /** Id of the card. The veteran card has none, because there is only one. */
  id: text,
};

/**
 * An empty answer becomes undefined and skips the conversion, so getCard returns undefined for it.
 * After the two tests only jointMemberRecord is left; a kind added later would fall through to
 * that request unless it gets its own branch.
 */
async function getCard({ type, id = '' }: { type: CardKind; id?: Id }) {
  if (type === 'memberSoldierIdentity') {
    const card = emptyToUndefined(await getSoldierIdentityRecordDetail());
    return card && fromVeteranRecord(card);
  }
  if (type === 'plusMemberRecord') {
    const card = emptyToUndefined(await getPlusMemberRecordDetail({ id }));
    return card && fromPlusRecord(card);
  }
  const card = emptyToUndefined(await getJointMemberRecordDetail({ id }));
  return card && fromPartnerRecord(card);
}

/** Shows a membership card and its benefits. */
export default function CardDetail() {
  useLoginOnly();
  // Without a type, the title and the request both treat the card as a jointMemberRecord.
  const { type = 'jointMemberRecord', id } = useRouteParams(params);
  const card = useRecord(getCard, { type, id });
  return (
    <PageContainer title={CARD_KINDS[type]()}>
      <RecordView record={card} notFound={reason => <StartOver to="Card" text={reason} />}>
        {({ rights: found, about, ...face }) => {
          // The list is mapped twice in the same order, here and for the tiles, so the index of a
          // pressed tile also finds its right in this array.
          const rights = found.map(toCardRight);
          return (
            <PageScroll contentStyle={styles.content}>
              <CardFace {...face} />
              {found.length ? (
                <RightsGrid
                  rights={found.map(toCardTile)}
                  onOpen={index => NavigationService.navigate('CardEquityDetail', { rights, index })}
                />
              ) : null}
              <CardDescription hasTables html={about} />
            </PageScroll>
          );
        }}
      </RecordView>
    </PageContainer>
  );
}

const styles = createStyle({ content: { gap: 12, padding: 12 } });
