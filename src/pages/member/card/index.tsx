/*
 * Fetches the member's card package, turns its three sorts of records into one flat list and shows
 * the cards under a heading for their kind. The list is split again while rendering, by filtering
 * it with the keys of CARD_KINDS, so the order of those keys is the order of the sections.
 * Pressing a card passes its kind and id to CardDetail, not the card's data.
 */
import { Text, View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { useLoginOnly } from '@/app/shell/use-login-only';
import { PageScroll } from '@/components/scroll/page-scroll';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { getMemberCardPackageInfo } from '@/services/member-cards';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { CardFace } from '../card-face';
import {
  CARD_KINDS,
  type CardKind,
  fromPartnerRecord,
  fromPlusRecord,
  fromVeteranRecord,
  type WalletCard,
} from '../wallet-cards';

/**
 * The answer as a whole and the three fields in it may be missing, and each gap just adds no
 * cards. One veteran record, two plus records and no partner list give three cards. A failed
 * request isn't caught here, so it rejects.
 */
async function getCards(): Promise<WalletCard[]> {
  const { memberSoldierIdentity, plusMemberRecordList, jointMemberRecordList } =
    (await getMemberCardPackageInfo()) ?? {};
  // The veteran record is a single object and has to be wrapped, while the other two are lists
  // already.
  return [
    ...(memberSoldierIdentity ? [fromVeteranRecord(memberSoldierIdentity)] : []),
    ...(plusMemberRecordList ?? []).map(fromPlusRecord),
    ...(jointMemberRecordList ?? []).map(fromPartnerRecord),
  ];
}

/** Lists the member's cards, except for that of the level. */
export default function Card() {
  useLoginOnly();
  const { formatMessage } = useIntl();
  const cards = useRecord(getCards, {});
  return (
    <PageContainer title={formatMessage({ id: 'member.card.package', defaultMessage: '我的卡包' })}>
      <RecordView
        record={cards}
        empty={
          <Empty
            imgOpt={{ img: require('@/images/card/shopping-card-empty.png'), width: 160, height: 160 }}
            emptyLabel={<FormattedMessage id="member.card.none" defaultMessage="卡包暂无数据" />}
            textStyle={styles.none}
          />
        }
      >
        {found => (
          <PageScroll contentStyle={styles.content}>
            {(Object.keys(CARD_KINDS) as CardKind[]).map(kind => (
              <CardsOfKind key={kind} kind={kind} cards={found.filter(card => card.kind === kind)} />
            ))}
          </PageScroll>
        )}
      </RecordView>
    </PageContainer>
  );
}

/**
 * Returns null for a kind without cards, so no heading stands above an empty section. The veteran
 * card has no id: its key falls back to the index, and CardDetail gets an undefined id and finds
 * the card by its type.
 */
const CardsOfKind = ({ kind, cards }: { kind: CardKind; cards: WalletCard[] }) =>
  cards.length ? (
    <View style={styles.kind}>
      <Text role="heading" style={styles.title}>
        {CARD_KINDS[kind]()}
      </Text>
      {cards.map(({ id, name, image }, index) => (
        <PressArea
          key={id ?? index}
          onPress={() => NavigationService.navigate('CardDetail', { type: kind, id })}
        >
          <CardFace
            image={image}
            height={120}
            name={name}
            style={styles.card}
            nameStyle={kind === 'jointMemberRecord' ? styles.partner : styles.name}
          />
        </PressArea>
      ))}
    </View>
  ) : null;

const styles = createStyle({
  none: { text: 'body', marginTop: 12 },
  content: { gap: 20, padding: 12 },
  kind: { gap: 10 },
  title: { text: 'heading' },
  card: { paddingHorizontal: 24 },
  name: { fontSize: 32, lineHeight: 40 },
  partner: { fontSize: 24, lineHeight: 32 },
});
