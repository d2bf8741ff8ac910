import { Text } from 'react-native';
import { useAppConfig } from '@/app/shell/contexts';
import { type MessageDescriptor, useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { NavigationService } from '@/platform/navigation';
import type { ExchangeInfo } from '@/services/types/exchange';
import type { Id } from '@/services/types/query';
import { createStyle } from '@/utils/theme';

/** The terms of a product whose order names none, by its kind. */
const TERMS: Partial<Record<string, string>> = {
  BLIND_BOX_FLYER: 'productInstruction',
  RX: 'productInstructionRxBl',
  BL: 'productInstructionRxBl',
  ES: 'productInstructionEs',
  LS: 'productInstructionLs',
  SS: 'productInstructionSs',
  LUCKY_BAG: 'productLuckyBag',
};

/** The airline's articles, with the settings that hold their ids. */
const ARTICLES: [setting: string, title: MessageDescriptor][] = [
  ['lkxzId', { id: 'flights.protocol.parentPassengers', defaultMessage: '旅客须知' }],
  ['ysztjId', { id: 'flights.protocol.carriage', defaultMessage: '运输总条件' }],
  ['ldcwxpxzId', { id: 'flights.protocol.batteries', defaultMessage: '锂电池及危险品安全须知' }],
  ['wsgpxzId', { id: 'flights.protocol.online', defaultMessage: '网上购票须知' }],
  ['bxtkId', { id: 'flights.protocol.insurance', defaultMessage: '保险条款' }],
  ['jfsygzId', { id: 'flights.protocol.points', defaultMessage: '积分使用规则' }],
  ['krvgnyjId', { id: 'flights.protocol.domesticFares', defaultMessage: 'Korvana（国内）运价使用规则' }],
  ['krvgjyjId', { id: 'flights.protocol.internationalFares', defaultMessage: 'Korvana（国际）运价使用规则' }],
  ['csczgdId', { id: 'flights.protocol.overbooking', defaultMessage: '超售处置规定' }],
  ['jsywyjyaId', { id: 'flights.protocol.delays', defaultMessage: '机上延误应急预案' }],
];

interface NoticesProps {
  info: ExchangeInfo;
  isAgreed: boolean;
  onChange: (isAgreed: boolean) => void;
}

/** What has to be accepted before a product becomes a ticket. */
export function Notices({ info, isAgreed, onChange }: NoticesProps) {
  const { formatMessage } = useIntl();
  const settings = useAppConfig();
  const { articleId, itemBusinessSubType = '' } = info;
  const terms = settings[TERMS[itemBusinessSubType] ?? ''] || settings.stochasticFlightInstruction;
  const articles = [
    [
      articleId ?? terms,
      formatMessage({ id: 'exchange.notices.product', defaultMessage: '产品须知和兑换规则' }),
    ] as const,
    ...ARTICLES.map(([setting, title]) => [settings[setting], formatMessage(title)] as const),
  ];
  return (
    <Checkbox checked={isAgreed} onChange={onChange} style={styles.row}>
      <Text style={styles.text}>
        {formatMessage({ id: 'exchange.notices.read', defaultMessage: '我已阅读' })}
        {articles.map(([id, title]) => (
          <Text
            key={title}
            role="link"
            onPress={() => NavigationService.navigate('Article', { title, articleId: id as Id })}
            style={styles.link}
          >
            {formatMessage({ id: 'exchange.notices.article', defaultMessage: '《{title}》' }, { title })}
          </Text>
        ))}
      </Text>
    </Checkbox>
  );
}

const styles = createStyle({
  row: { alignItems: 'flex-start', paddingHorizontal: 4 },
  text: { text: 'small', flex: 1, lineHeight: 20 },
  link: { color: '$primaryColor' },
});
