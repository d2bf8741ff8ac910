/*
 * Shows the links to the terms of a purchase next to the switch that accepts them. The first line
 * of the rendered order gives the product type, which leads to a notice title, and from there to
 * an app setting with the article. The product's rule and the contract come before that setting.
 * The component keeps no state of its own.
 */
import { Text, View } from 'react-native';
import { useAppConfig } from '@/app/shell/contexts';
import { Switch } from '@/components/switch/switch';
import { FormattedMessage, translate } from '@/i18n/intl';
import type { ProductRule } from '@/services/types/exchange';
import type { Id } from '@/services/types/query';
import type { PreOrderRender } from '@/services/types/trade/checkout';
import { ITEM_BUSINESS_TYPE_DICT } from '@/utils/constants/items';
import { businessSubTypeMap, SHOW_RANDOM_TYPE } from '@/utils/constants/special-products';
import { createStyle, themes } from '@/utils/theme';
import { RuleLinks } from '../preorder/protocol';
import { contractOf, firstLineOf, rulesOf } from '../preorder/rendered';

interface RandomProtocolProps {
  /**
   * Held by the parent, which has to pass the new value back after `checkProtocol`, or the switch
   * stays as it was.
   */
  checked: boolean;
  checkProtocol: (checked: boolean) => void;
  preOrderData: PreOrderRender;
  rule?: ProductRule;
}

/** Maps the title of a notice to the app setting that names its article. */
const FIELDS = Object.fromEntries(Object.entries(SHOW_RANDOM_TYPE).map(([field, notice]) => [notice, field]));

/** The terms of a flight product, with the switch that accepts them. */
export function RandomProtocol({ checked, checkProtocol, preOrderData, rule }: RandomProtocolProps) {
  const config = useAppConfig();
  const { itemBusinessType = '', shopSku } = firstLineOf(preOrderData) ?? {};
  const isRandom = itemBusinessType === ITEM_BUSINESS_TYPE_DICT.random;
  // Only a random product is looked up by its subtype. Without a subtype, and for other products,
  // the business type is the key.
  const notice = businessSubTypeMap[(isRandom && shopSku?.businessSubType) || itemBusinessType];
  // The first one with a value wins, so an empty id falls through to the next. If none has one,
  // the link to the product notice is left out below, while the one for carriage stays.
  const articleId =
    rule?.productNotes || contractOf(preOrderData).articleId || (config[FIELDS[notice ?? ''] ?? ''] as Id);
  const agree = translate('payment.terms.agree', '同意以上条款');
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <FormattedMessage
          id="payment.terms.final"
          defaultMessage="以上信息一经确认不可修改"
          style={styles.text}
        />
        <Text style={styles.text}>
          <RuleLinks
            types={rulesOf(preOrderData)}
            before={[
              ...(articleId
                ? [
                    {
                      title: translate('payment.terms.product', '《产品须知》'),
                      articleId,
                    },
                  ]
                : []),
              {
                title: translate('payment.terms.carriage', '《运输总条件》'),
                articleId: config.transportationConditions as Id,
              },
            ]}
          />
        </Text>
      </View>
      <Switch
        label={agree}
        value={checked}
        onChange={checkProtocol}
        backgroundActive={themes.$primaryColor}
      />
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  text: { text: 'small' },
});
