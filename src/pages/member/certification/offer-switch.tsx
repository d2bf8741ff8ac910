/*
 * Shows an offer as a row with a switch and a link to the article about it. It keeps no state: the
 * parent passes the value and gets the new one through onChange.
 */
import { Row, Section } from '@/components/page/section';
import { Switch } from '@/components/switch/switch';
import { FormattedMessage, type MessageDescriptor, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

interface OfferSwitchProps {
  /**
   * Translated once for the row and once for the switch, so both carry the same label.
   */
  offer: MessageDescriptor;
  /** Title of the article with details. */
  article: MessageDescriptor;
  /**
   * The link is shown without an id, too, and then opens Article with an undefined one.
   */
  articleId?: number;
  value: boolean;
  onChange: (value: boolean) => void;
}

/** Switch for an option that is offered with the identity check. */
export function OfferSwitch({ offer, article, articleId, value, onChange }: OfferSwitchProps) {
  const { formatMessage } = useIntl();
  // The article is pushed on top of the form, which keeps its typed values and switches until the
  // member comes back.
  return (
    <Section isList style={styles.card}>
      <Row
        label={formatMessage(offer)}
        note={
          <PressArea
            hitSlop={6}
            onPress={() => NavigationService.push('Article', { title: formatMessage(article), articleId })}
            style={styles.article}
          >
            <FormattedMessage {...article} style={styles.link} />
          </PressArea>
        }
        value={
          <Switch label={formatMessage(offer)} value={value} onChange={onChange} backgroundActive="#25CB20" />
        }
      />
    </Section>
  );
}

const styles = createStyle({
  card: { marginTop: 16 },
  article: { alignSelf: 'flex-start' },
  link: { text: 'small', color: '$primaryColor' },
});
