/*
 * Shows the rules a buyer must accept before ordering as links to their articles, either inside a
 * checkbox or alone in a text. The caller passes campaign or document types. `RuleLinks` looks
 * each one up in `ARTICLES`, which gives a title and the name of a setting, and then reads the
 * article's id from the app settings under that name. `Protocol` holds no state: the caller owns
 * `checked` and gets changes through `checkProtocol`.
 */
import { Text } from 'react-native';
import { useAppConfig } from '@/app/shell/contexts';
import { translate, useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { NavigationService } from '@/platform/navigation';
import type { Id } from '@/services/types/query';
import type { CodeTable } from '@/utils/constants/code-table';
import { CAMPAIGN_SUB_TYPE } from '@/utils/constants/promotions';
import { SHOW_PLUS_TYPE } from '@/utils/constants/special-products';
import { createStyle } from '@/utils/theme';

/** The rules to accept, each with the app setting that names its article. */
const ARTICLES: CodeTable<{ title: () => string; field: string }> = {
  [CAMPAIGN_SUB_TYPE.straightDown]: {
    // The title is a function, so the translation is looked up when the links render and not when
    // the module loads.
    title: () => translate('trade.preorder.table.straightRule', '《直降规则》'),
    field: 'simpleArticle',
  },
  [CAMPAIGN_SUB_TYPE.presale]: {
    title: () => translate('trade.preorder.table.presaleRule', '《预售规则》'),
    field: 'presellArticle',
  },
  [CAMPAIGN_SUB_TYPE.seckill]: {
    title: () => translate('trade.preorder.table.flashSaleRule', '《秒杀规则》'),
    field: 'seckillArticle',
  },
  [CAMPAIGN_SUB_TYPE.groupPurchasing]: {
    title: () => translate('trade.preorder.table.groupRule', '《拼团规则》'),
    field: 'groupPurchasingArticle',
  },
  [SHOW_PLUS_TYPE.productManual]: {
    title: () => translate('payment.rule.manual', '《产品手册》'),
    field: 'productManual',
  },
  [SHOW_PLUS_TYPE.privacyPolicy]: {
    title: () => translate('payment.rule.privacy', '《隐私协议》'),
    field: 'privacyId',
  },
  [SHOW_PLUS_TYPE.purchaseAgreement]: {
    title: () => translate('payment.rule.purchase', '《购买协议》'),
    field: 'purchaseAgreement',
  },
};

interface ProtocolProps {
  /** The rules to accept, by campaign or document. */
  campaignSubTypes: string[];
  checked: boolean;
  checkProtocol: (checked: boolean) => void;
  /** Shown before the rules. */
  text?: string;
}

/** The checkbox for the rules that must be accepted before the order. */
export function Protocol({ campaignSubTypes, checked, checkProtocol, text }: ProtocolProps) {
  const { formatMessage } = useIntl();
  return (
    <Checkbox checked={checked} onChange={checkProtocol} style={styles.row}>
      <Text style={styles.text}>
        {text ??
          formatMessage({
            id: 'trade.preorder.table.agreeProtocol',
            defaultMessage: '我已阅读并完全同意接受',
          })}
        <RuleLinks types={campaignSubTypes} />
      </Text>
    </Checkbox>
  );
}

interface Link {
  title: string;
  articleId: Id;
}

/** The rules to accept, as links in a text. */
export function RuleLinks({ types, before = [] }: { types: string[]; before?: Link[] }) {
  const config = useAppConfig();
  const rules = types.flatMap((type): Link[] => {
    // A type without an entry gives an empty object here, so it is skipped below instead of
    // failing. For example, `['unknown']` yields no links.
    const { title, field } = ARTICLES[type] ?? {};
    return title && field ? [{ title: title(), articleId: config[field] as Id }] : [];
  });
  // The separator stands before each link but the first, so links A and B become '', A, '、', B.
  // The titles serve as keys and must therefore differ within one list, including those in
  // `before`.
  return [...before, ...rules].flatMap((link, index) => [
    index ? translate('app.search.separator', '、') : '',
    <Text
      key={link.title}
      role="link"
      onPress={() => NavigationService.navigate('Article', link)}
      style={styles.link}
    >
      {link.title}
    </Text>,
  ]);
}

const styles = createStyle({
  row: { alignItems: 'flex-start' },
  text: { text: 'note', flex: 1 },
  link: { color: '$primaryColor', fontWeight: '600' },
});
