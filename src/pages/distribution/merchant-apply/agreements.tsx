/*
 * Draws a checkbox with a linked title for each agreement and reports every change as a new list
 * of accepted ids.
 */
import { Text, View } from 'react-native';
import { useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { NavigationService } from '@/platform/navigation';
import type { Id } from '@/services/types/query';
import { createStyle } from '@/utils/theme';

interface AgreementsProps {
  agreements: { id: Id; title?: string }[];
  /**
   * The parent owns this list. A tick appears only once the parent has passed the changed list
   * back in.
   */
  agreed: Id[];
  /**
   * Receives the whole list, not the id that changed. From [1, 2], ticking 3 reports [1, 2, 3] and
   * unticking 1 reports [2]. The old array stays untouched.
   */
  onChange: (agreed: Id[]) => void;
}

/** Checkboxes for the agreements, which the user must all accept. */
export function Agreements({ agreements, agreed, onChange }: AgreementsProps) {
  const { formatMessage } = useIntl();
  // The title is a nested Text with its own press handler, so a press on it opens the article
  // instead of ticking the box.
  return (
    <View style={styles.rows}>
      {agreements.map(({ id, title }) => (
        <Checkbox
          key={id}
          checked={agreed.includes(id)}
          onChange={isAgreed => onChange(isAgreed ? [...agreed, id] : agreed.filter(other => other !== id))}
        >
          <Text style={styles.text}>
            {formatMessage({
              id: 'merchant.apply.HaveReadItAndFullyAgreeToAcceptIt',
              defaultMessage: '同意',
            })}
            <Text
              role="link"
              onPress={() => NavigationService.push('Article', { articleId: id })}
              style={styles.link}
            >
              {formatMessage({ id: 'app.login.articleTitle', defaultMessage: '《{title}》' }, { title })}
            </Text>
          </Text>
        </Checkbox>
      ))}
    </View>
  );
}

const styles = createStyle({
  rows: { gap: 12, paddingHorizontal: 4 },
  text: { text: 'note', flex: 1 },
  link: { color: '$primaryColor', fontWeight: '600' },
});
