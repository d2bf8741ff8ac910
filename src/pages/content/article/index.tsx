import { leadsElsewhere } from '@/app/env/web-sites';
import { useEnv } from '@/app/shell/contexts';
import { handedOver, needed, type Reader, text, useRouteParams } from '@/app/shell/route-params';
import type { ArticleButton } from './article';
import { ArticleView } from './article-view';

const isSet: Reader<boolean> = value => !!value;

export const params = {
  articleId: needed(text),
  title: text,
  buttons: handedOver<ArticleButton[]>(),
  toXL: isSet,
  showButton: isSet,
  link: text,
  buttonText: text,
};

export default function ArticlePage() {
  const env = useEnv();
  const { title, buttons, link, ...article } = useRouteParams(params);
  // If the screen is already open, navigating to it opens another article.
  return (
    <ArticleView
      key={article.articleId}
      {...article}
      headTitle={title}
      buttons={buttons}
      // Anybody can create a link to an article, so its button can't lead to another site.
      link={link && leadsElsewhere(link, env) ? undefined : link}
    />
  );
}
