import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import type { FlightBrand } from '@/services/types/flight/search';
import { themes } from '@/utils/theme';
import { Icon, type IconName } from '../icon/icon';
import { PureImage } from '../image/pure-image';
import { fareCardStyles as styles } from './fare-card-styles';
import { RIGHTS_PICTURES } from './fare-facts';

/** Number of rights with a picture when a ticket is changed. */
const PICTURES_FOR_CHANGE = 5;

interface FareServicesProps {
  fare: FlightBrand;
  /** For changing a ticket: always shows the fee of another change. */
  isForChange?: boolean;
  onPress: () => void;
}

/** Summary of what a fare includes. Opens the rules. */
export function FareServices({ fare, isForChange, onPress }: FareServicesProps) {
  return (
    <PressArea onPress={onPress} style={styles.services}>
      <View style={styles.promptContainer}>
        {fare.rights?.length ? <Rights fare={fare} isForChange={isForChange} /> : <Services fare={fare} />}
      </View>
      <Icon type="icon-right" size={12} color={themes.$colorTextNote} />
    </PressArea>
  );
}

function Rights({
  fare: { rights = [], refundChangePrivilege },
  isForChange,
}: Omit<FareServicesProps, 'onPress'>) {
  const { formatMessage } = useIntl();
  const { refundHint = 0, changeHint = 0 } = refundChangePrivilege ?? {};
  const refund = formatMessage(
    { id: 'flights.fare.refundFrom', defaultMessage: '退票¥{fee}起' },
    { fee: refundHint },
  );
  const change = formatMessage(
    { id: 'flights.fare.changeFrom', defaultMessage: '改期¥{fee}起' },
    { fee: changeHint },
  );
  const pictures = isForChange ? RIGHTS_PICTURES.slice(0, PICTURES_FOR_CHANGE) : RIGHTS_PICTURES;
  const shown = isForChange ? rights : rights.slice(0, pictures.length);
  return (
    <>
      {shown.map((right, place) =>
        right ? (
          <Item key={place} picture={pictures[place]}>
            {right}
          </Item>
        ) : null,
      )}
      <Item picture={require('@/images/flight-detail/tuigai.png')}>
        {changeHint === 0 && !isForChange ? refund : `${refund}/${change}`}
      </Item>
    </>
  );
}

function Services({ fare }: { fare: FlightBrand }) {
  const { formatMessage } = useIntl();
  const { meal, refundChangePrivilege, point = 0, isInter } = fare;
  const baggage = useBaggage(fare);
  return (
    <>
      <Item icon="icon-canshi">
        {meal?.basicDesc || formatMessage({ id: 'flights.fare.noMeal', defaultMessage: '无餐食' })}
      </Item>
      {baggage ? <Item icon="icon-hangli">{baggage}</Item> : null}
      {refundChangePrivilege?.basicDesc ? (
        <Item icon="icon-tuigai">{refundChangePrivilege.basicDesc}</Item>
      ) : null}
      {point > 0 && !isInter ? (
        <Item icon="icon-jifenguanli">
          <FormattedMessage
            id="flights.fare.points"
            defaultMessage="积分{points}（预估）"
            values={{ points: <Text style={styles.pointText}>{point}</Text> }}
          />
        </Item>
      ) : null}
    </>
  );
}

function useBaggage({ handBaggage, checkedBaggage }: FlightBrand) {
  const { formatMessage } = useIntl();
  const { quantity: hand = 0 } = handBaggage ?? {};
  const { quantity: checked = 0 } = checkedBaggage ?? {};
  if (hand <= 0 && checked <= 0) return '';
  const inHand =
    hand > 0 &&
    formatMessage({ id: 'flights.fare.handBaggage', defaultMessage: '手提行李{count}件' }, { count: hand });
  const inHold =
    checkedBaggage?.shortDesc ||
    (checked > 0 &&
      formatMessage(
        { id: 'flights.fare.checkedBaggage', defaultMessage: '托运行李{count}件' },
        { count: checked },
      ));
  return [inHand, inHold].filter(Boolean).join('/');
}

interface ItemProps {
  icon?: IconName;
  picture?: number;
  children: ReactNode;
}

const Item = ({ icon, picture, children }: ItemProps) => (
  <View style={styles.promptItem}>
    {icon ? <Icon type={icon} size={14} color={themes.$colorTextNote} /> : null}
    {picture ? <PureImage source={picture} style={styles.promptPicture} /> : null}
    <Text style={styles.promptText}>{children}</Text>
  </View>
);
