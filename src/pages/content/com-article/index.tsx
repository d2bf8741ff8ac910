/*
 * Shows an article under a fixed kind of title, with the app's configured article as the default.
 * As `headTitle` is always set, the page offers no sharing.
 */
import { useAppConfig } from '@/app/shell/contexts';
import { text, useRouteParams } from '@/app/shell/route-params';
import { useIntl } from '@/i18n/intl';
import { ArticleView } from '../article/article-view';

export const params = { articleId: text, title: text };

/** Shows a policy of the airline, by default the one for veterans. */
export default function ComArticle() {
  const { formatMessage } = useIntl();
  const { retiredArticle } = useAppConfig();
  // The configured id only replaces an undefined one.
  const { articleId = retiredArticle, title } = useRouteParams(params);
  return (
    <ArticleView
      key={articleId}
      articleId={articleId}
      headTitle={title || formatMessage({ id: 'article.policy', defaultMessage: '优待政策' })}
    />
  );
}
