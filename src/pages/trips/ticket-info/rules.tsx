import { useAppConfig } from '@/app/shell/contexts';
import { text } from '@/app/shell/route-params';
import { Row, Section } from '@/components/page/section';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';

interface Rule {
  name: MessageDescriptor;
  /** Title of the article, if it differs from the name. */
  title?: MessageDescriptor;
  /** The app setting that names the article. */
  setting?: string;
  path?: string;
}

const CARRIAGE: Rule[] = [
  {
    name: {
      id: 'trips.rules.domestic',
      defaultMessage: 'Korvana有限公司旅客、行李（国内）运输总条件',
    },
    title: { id: 'trips.rules.domesticTitle', defaultMessage: '国内运输总条件' },
    setting: 'ysztjId',
  },
  {
    name: {
      id: 'trips.rules.international',
      defaultMessage: 'Korvana有限公司旅客、行李（国际）运输总条件',
    },
    title: { id: 'trips.rules.internationalTitle', defaultMessage: '国际运输总条件' },
    setting: 'gjysztjId',
  },
  {
    name: { id: 'trips.rules.overbooking', defaultMessage: 'Korvana航班超售服务方案' },
    path: '/fuwudating/csfw',
  },
  {
    name: { id: 'trips.rules.domesticFares', defaultMessage: 'Korvana（国内客票）使用规则' },
    title: { id: 'trips.rules.domesticFaresTitle', defaultMessage: '运价使用规则' },
    setting: 'krvgnyjId',
  },
  {
    name: { id: 'trips.rules.internationalFares', defaultMessage: 'Korvana（国际客票）使用规则' },
    title: { id: 'trips.rules.internationalFaresTitle', defaultMessage: 'Korvana国际运价使用规则' },
    setting: 'krvgjyjId',
  },
  {
    name: {
      id: 'trips.rules.domesticBaggage',
      defaultMessage: 'Korvana（国内）托运行李及非托运行李运输规则',
    },
    title: {
      id: 'trips.rules.domesticBaggageTitle',
      defaultMessage: '航空（国内）托运行李及非托运行李运输规则(1)',
    },
    setting: 'gnxlysgzId',
  },
  {
    name: {
      id: 'trips.rules.internationalBaggage',
      defaultMessage: 'Korvana（国际）托运行李及非托运行李运输方案（试行）',
    },
    title: {
      id: 'trips.rules.internationalBaggageTitle',
      defaultMessage: 'Korvana有限公司国际托运行李及非托运行李运输方案(试行)',
    },
    setting: 'gjxlysgzId',
  },
];

const TRAVEL: Rule[] = [
  { name: { id: 'trips.rules.closing', defaultMessage: '柜台/登机口关闭时间' }, setting: 'gtdjkgbId' },
  { name: { id: 'trips.rules.safety', defaultMessage: '安全乘机告知' }, setting: 'aqcjgzId' },
  {
    name: { id: 'trips.rules.batteries', defaultMessage: '旅客携带锂电池及危险品安全须知' },
    setting: 'ldcwxpxzId2',
  },
  {
    name: { id: 'trips.rules.daxing', defaultMessage: '【出行提示】北京大兴机场始发的Korvana航班' },
    setting: 'dxcxId',
  },
];

/** The rules that passengers agree to, and information for travellers. */
export function Rules() {
  const { formatMessage } = useIntl();
  return (
    <Section isList title={formatMessage({ id: 'trips.rules.title', defaultMessage: '会员服务' })}>
      <Row label={formatMessage({ id: 'trips.rules.carriage', defaultMessage: '运输总条件' })} isExpandable>
        {CARRIAGE.map(rule => (
          <RuleRow key={rule.name.id} rule={rule} />
        ))}
      </Row>
      {TRAVEL.map(rule => (
        <RuleRow key={rule.name.id} rule={rule} />
      ))}
    </Section>
  );
}

function RuleRow({ rule: { name, title = name, setting = '', path } }: { rule: Rule }) {
  const { formatMessage } = useIntl();
  const config = useAppConfig();
  const open = () =>
    path
      ? NavigationService.navigate({ path })
      : NavigationService.navigate('Article', {
          title: formatMessage(title),
          articleId: text(config[setting]),
        });
  return <Row label={formatMessage(name)} onPress={open} />;
}
