/*
 * Renders an article's heading, its HTML and up to two groups of buttons. The caller's `buttons`
 * share a row, while the bars below are built from `toXL`, `showButton` and `link` and are
 * stacked. The two groups are independent and can both appear. Loading and checking the data is
 * left to the caller, as is deciding whether `link` may be opened.
 */
import { Text, View } from 'react-native';
import { HtmlContentView } from '@/components/rich-text/html-content-view';
import { formatHtml } from '@/components/rich-text/page-templates';
import { useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import type { Article as ArticleRecord } from '@/services/types/content';
import { formatDate } from '@/utils/dates';
import { createStyle } from '@/utils/theme';

export interface ArticleButton {
  /**
   * Doubles as the React key, so two buttons of one article must not have the same text.
   */
  text: string;
  onPress: () => void;
  /**
   * Colour of the text. It is merged into the button's own text style.
   */
  color?: string;
  backgroundColor?: string;
}

export interface ArticleProps {
  /**
   * May be missing or incomplete: an undefined value is replaced with an empty object, so
   * destructuring doesn't throw.
   */
  data?: Partial<ArticleRecord>;
  /** Title in the page's header. It replaces the article's own title. */
  headTitle?: string;
  /**
   * Shown in the given order, each with the same share of the row's width. An empty list leaves
   * out the row and its padding.
   */
  buttons?: ArticleButton[];
  /** Shows a button to buy baggage. */
  toXL?: boolean;
  /** Shows a button that opens `link`, or goes back if there is none. */
  showButton?: boolean;
  /**
   * Is enough to show the button, even without `showButton`, and takes precedence over going back.
   * An empty string counts as no link. It is opened as it is, without a check here.
   */
  link?: string;
  /**
   * Label of the button for `link` or `showButton`. If empty, the button says 确定; the label of the
   * baggage button is not affected.
   */
  buttonText?: string;
}

export function Article({
  data: { title, createdAt, content } = {},
  headTitle,
  buttons = [],
  toXL,
  showButton,
  link,
  buttonText,
}: ArticleProps) {
  const { formatMessage } = useIntl();
  // A title from the header removes the whole head, including the date. With `toXL` and `link`
  // both set, two bars appear, the baggage button first. With only `showButton`, there is one, and
  // it pops the screen.
  return (
    <View style={styles.article}>
      {headTitle ? null : (
        <View style={styles.head}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.time}>{formatDate(createdAt)}</Text>
        </View>
      )}
      <HtmlContentView fill source={{ html: content }} formatHtml={formatHtml} style={styles.content} />
      {buttons.length > 0 ? (
        <View style={styles.buttons}>
          {buttons.map(({ text, onPress, color, backgroundColor }) => (
            <Button
              key={text}
              onPress={onPress}
              style={[styles.button, { backgroundColor }]}
              textStyle={{ color }}
            >
              {text}
            </Button>
          ))}
        </View>
      ) : null}
      {toXL || showButton || link ? (
        <View style={styles.bars}>
          {toXL ? (
            <Button
              type="primary"
              size="large"
              onPress={() => NavigationService.navigate('BuyOtherProductHome', { type: 'XL' })}
            >
              {formatMessage({ id: 'item.actionBar.buyNow', defaultMessage: '立即购买' })}
            </Button>
          ) : null}
          {showButton || link ? (
            <Button
              type="primary"
              size="large"
              onPress={() => (link ? NavigationService.navigate({ path: link }) : NavigationService.pop())}
            >
              {buttonText || formatMessage({ id: 'common.modal.okBtn', defaultMessage: '确定' })}
            </Button>
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

const styles = createStyle({
  article: { flex: 1, backgroundColor: '$white' },
  head: { gap: 6, paddingHorizontal: 16, paddingTop: 16 },
  title: { text: 'figure' },
  time: { text: 'hint' },
  content: { marginTop: 16, marginHorizontal: 16 },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  button: { flex: 1, height: 42 },
  bars: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
});
