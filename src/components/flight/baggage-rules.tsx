/*
 * Shows the baggage rules that fit the carrier operating a flight. For the parent carrier the
 * allowances come from the fare's descriptions, followed by general notes. For other flights the
 * text is fixed and covers domestic and international routes alike, without regard to the fare.
 * Nothing is fetched or computed here.
 */
import { Text } from 'react-native';
import { FormattedMessage, type MessageDescriptor } from '@/i18n/intl';
import { serviceStyles as styles } from './service-styles';

export interface BaggageRulesProps {
  /** The parent carrier operates the flight. Its rules depend on the fare. */
  isDQ?: boolean;
  /**
   * Free text, shown as it is. Like `checkedBaggageDesc`, it has an effect only together with
   * `isDQ`.
   */
  handBaggageDesc?: string;
  checkedBaggageDesc?: string;
}

/**
 * A missing `isDQ` counts as false and leads to the fixed rules, in which case the fare's
 * descriptions are dropped.
 */
export const BaggageRules = ({ isDQ = false, ...fare }: BaggageRulesProps) =>
  isDQ ? <ParentCarrierRules {...fare} /> : <OwnRules />;

function ParentCarrierRules({ handBaggageDesc, checkedBaggageDesc }: BaggageRulesProps) {
  // Without a description of checked baggage its heading is left out as well. The part on hand
  // baggage and the notes don't depend on that. The notes are a single message in which `\n`
  // separates the numbered points, so translations need to keep these breaks.
  return (
    <>
      {checkedBaggageDesc ? (
        <>
          <FormattedMessage
            id="flights.service.checkedBaggage"
            defaultMessage="托运行李"
            style={styles.heading}
          />
          <Text style={[styles.text, styles.ruleText]}>{checkedBaggageDesc}</Text>
        </>
      ) : null}
      <FormattedMessage id="flights.service.handBaggage" defaultMessage="手提行李" style={styles.heading} />
      <Text style={[styles.text, styles.ruleText]}>{handBaggageDesc}</Text>
      <FormattedMessage id="flights.service.note" defaultMessage="温馨提示" style={styles.heading} />
      <FormattedMessage
        id="flights.service.noteText"
        defaultMessage={
          '1.每位旅客最多可携带1件手提行李。\n2.超出客票所含免费行李额的行李为付费行李，按逾重行李费收取费用。\n3.客票所含或已购买的行李额，仅限在值机柜台办理托运时使用。在登机口发现不符合免费带入客舱规定的行李，将在登机口办理托运，按托运行李收费标准收费，且可能无法与旅客同机到达，具体以地面保障情况为准。'
        }
        style={styles.text}
      />
    </>
  );
}

/**
 * Shared by the domestic and the international part, so a change of this text affects both.
 */
const PERSONAL_ITEM: RuleProps = {
  title: { id: 'flights.service.personalItem', defaultMessage: '1.随身物品' },
  text: {
    id: 'flights.service.personalItemText',
    defaultMessage:
      '指旅客随身携带、可放入前排座椅下方的物品，参考空间35×32×18厘米，如手提包、公文包、电脑包、相机包或类似的、更小的物品。',
  },
};
/**
 * The number is part of the title. `OwnRules` must therefore keep the order of personal item, hand
 * baggage and checked baggage in both parts.
 */
const HAND: MessageDescriptor = { id: 'flights.service.handBaggageRule', defaultMessage: '2.手提行李' };
const CHECKED: MessageDescriptor = { id: 'flights.service.checkedBaggageRule', defaultMessage: '3.托运行李' };

function OwnRules() {
  // The limits exist only inside the messages and differ by route: hand baggage may weigh 8 kg on
  // domestic and 10 kg on international flights, a checked piece 50 kg and 23 kg. Whoever changes
  // a limit has to change the translations with the same `id` too, because the default text is
  // just the fallback. Only the hand and checked rules have separate texts per route; their titles
  // are shared.
  return (
    <>
      <FormattedMessage id="flights.service.domestic" defaultMessage="一、国内航线" style={styles.heading} />
      <Rule {...PERSONAL_ITEM} />
      <Rule
        title={HAND}
        text={{
          id: 'flights.service.domesticHand',
          defaultMessage:
            '(1)每位旅客可携带1件重量不超过8千克、尺寸不超过20×40×55厘米的手提行李进入客舱。\n(2)请您确认手提行李的尺寸和重量均不超限，且不含限制携带的物品，以免耽误行程。',
        }}
      />
      <Rule
        title={CHECKED}
        text={{
          id: 'flights.service.domesticChecked',
          defaultMessage:
            '(1)免费托运行李额以系统展示的所订舱位为准，超出部分需付费。件数、尺寸或重量不符合手提行李规定的，在值机柜台按托运行李办理。\n(2)每件托运行李重量不超过50千克，尺寸不小于5×15×20厘米、不超过40×60×100厘米。超出上述限制的为特殊行李，或需事先征得同意。',
        }}
      />

      <FormattedMessage
        id="flights.service.international"
        defaultMessage="二、国际航线"
        style={[styles.heading, styles.laterHeading]}
      />
      <Rule {...PERSONAL_ITEM} />
      <Rule
        title={HAND}
        text={{
          id: 'flights.service.internationalHand',
          defaultMessage: '每位旅客最多仅可携带1件手提行李。尺寸不超过20x40x55厘米，重量不超过10千克。',
        }}
      />
      <Rule
        title={CHECKED}
        text={{
          id: 'flights.service.internationalChecked',
          defaultMessage:
            '(1)每件免费托运行李尺寸不超过40×60×100厘米，三边之和不超过200厘米且最长边不超过100厘米，重量不超过23千克。\n(2)超出免费行李额的行李为付费行李，按逾重行李费收取费用。',
        }}
      />

      <FormattedMessage
        id="flights.service.ownNote"
        defaultMessage="三、温馨提示"
        style={[styles.heading, styles.laterHeading]}
      />
      <FormattedMessage
        id="flights.service.ownNoteText"
        defaultMessage="客票所含或已购买的行李额，仅限在值机柜台使用。在登机口发现不符合免费带入客舱规定的行李，将在登机口办理托运，按逾重行李费标准收费，且可能无法与旅客同机到达，具体以地面保障情况为准。"
        style={styles.text}
      />
    </>
  );
}

/**
 * Takes message descriptors instead of finished text, so that constants such as `PERSONAL_ITEM`
 * can be defined once at module level and are still translated when rendered.
 */
interface RuleProps {
  title: MessageDescriptor;
  text: MessageDescriptor;
}

/**
 * Returns a fragment, so title and text become direct children of whatever surrounds the rules.
 * `OwnRules` may refer to this constant above its definition because it runs only on rendering,
 * after the module has loaded.
 */
const Rule = ({ title, text }: RuleProps) => (
  <>
    <FormattedMessage {...title} style={styles.subheading} />
    <FormattedMessage {...text} style={styles.text} />
  </>
);
