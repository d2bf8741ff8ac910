import { View } from 'react-native';
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

const POINTS: readonly MessageDescriptor[] = [
  {
    id: 'flights.police.1',
    defaultMessage:
      '1．您选择的购票类型为残疾军人/伤残人民警察专属客票，简称军/警残客票，请您在购票时提供真实有效的身份证件信息，以及由国家统一制发的、与乘机人有效身份证件相符的残疾军人/伤残人民警察证件信息。',
  },
  {
    id: 'flights.police.2',
    defaultMessage:
      '2．残疾军人/伤残人民警察客票每张订单仅限一位乘机人，且无法与其它种类客票同时购买，请您分别预订。',
  },
  { id: 'flights.police.3', defaultMessage: '3．代码共享航班、国际航班暂不支持军/警残客票订购。' },
  {
    id: 'flights.police.4',
    defaultMessage:
      '4．军/警残客票暂不支持网上值机和自助值机。请您预留时间，并携带与预订信息相符的有效身份证件原件及残疾军人/伤残人民警察证件原件，于乘机当日到机场办理乘机手续。如您提供的证件信息与购票时的信息不一致，我们有权拒绝您乘机。',
  },
  {
    id: 'flights.police.5',
    defaultMessage:
      '5．网站暂不支持军/警残客票退票或客票变更功能，如您申请客票变更或退票，请联系Korvana在线客服或拨打客服电话：400-855-0137咨询办理。',
  },
  {
    id: 'flights.police.6',
    defaultMessage: '6．您具有提供真实信息的法律义务，伪造、冒充军人、警察身份属于严重违法行为。',
  },
  {
    id: 'flights.police.7',
    defaultMessage:
      '7．我们将为您提供军/警残客票和普通折扣客票中价格更优惠者供您选择，如果您选择的是普通折扣客票，退改规则按普通客票对应票规执行，值机和退改流程按照普通客票办理。',
  },
];

/** Conditions for disabled soldiers and police. */
export const PoliceNotice = () => (
  <View style={styles.notice}>
    <FormattedMessage
      id="flights.police.title"
      defaultMessage="温馨提示"
      role="heading"
      style={styles.title}
    />
    {POINTS.map(point => (
      <FormattedMessage key={point.id} {...point} style={styles.point} />
    ))}
  </View>
);

const styles = createStyle({
  notice: { gap: 6, paddingHorizontal: 4, paddingVertical: 16 },
  title: { text: 'note', fontWeight: '600' },
  point: { text: 'note' },
});
