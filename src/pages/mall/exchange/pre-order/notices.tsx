/*
 * Renders one checkbox whose label names the documents to accept, each title being a link that
 * opens the Article screen. The product's own terms come first, followed by the fixed entries of
 * ARTICLES, whose article ids are looked up in the app settings. The component keeps no state: the
 * parent passes isAgreed and learns of a change through onChange.
 */
import { Text } from 'react-native';
import { useAppConfig } from '@/app/shell/contexts';
import { useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { NavigationService } from '@/platform/navigation';
import type { ExchangeInfo } from '@/services/types/exchange';
import type { Id } from '@/services/types/query';
import { type SettingArticle, TICKET_ARTICLES } from '@/utils/constants/ticket-articles';
import { createStyle } from '@/utils/theme';

/** Setting with the default terms, by product type. */
const TERMS: Partial<Record<string, string>> = {
  BLIND_BOX_FLYER: 'productInstruction',
  RX: 'productInstructionRxBl',
  BL: 'productInstructionRxBl',
  ES: 'productInstructionEs',
  LS: 'productInstructionLs',
  SS: 'productInstructionSs',
  LUCKY_BAG: 'productLuckyBag',
};

/**
 * Each entry pairs the setting that holds an article id with the message for the title of the
 * link.
 */
const ARTICLES: SettingArticle[] = [
  ['lkxzId', { id: 'flights.protocol.parentPassengers', defaultMessage: '旅客须知' }],
  ['ysztjId', { id: 'flights.protocol.carriage', defaultMessage: '运输总条件' }],
  ...TICKET_ARTICLES,
];

interface NoticesProps {
  info: ExchangeInfo;
  isAgreed: boolean;
  onChange: (isAgreed: boolean) => void;
}

/** Checkbox for the terms that the user must accept before the exchange. */
export function Notices({ info, isAgreed, onChange }: NoticesProps) {
  const { formatMessage } = useIntl();
  const settings = useAppConfig();
  const { articleId, itemBusinessSubType = '' } = info;
  // RX, for example, reads productInstructionRxBl. A subtype that isn't in TERMS, or whose setting
  // is empty, falls back to stochasticFlightInstruction.
  const terms = settings[TERMS[itemBusinessSubType] ?? ''] || settings.stochasticFlightInstruction;
  // An articleId on the product itself wins over the terms by type. The titles also serve as React
  // keys below, so no two may be the same.
  const articles = [
    [
      articleId || terms,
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
  text: { text: 'note', flex: 1, lineHeight: 20 },
  link: { color: '$primaryColor', fontWeight: '600' },
});
