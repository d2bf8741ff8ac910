import { handedOver, text, useRouteParams } from '@/app/shell/route-params';
import type { ArticleButton } from './article';
import { ArticleView } from './article-view';

const isSet = (value: unknown) => !!value;

export default function ArticlePage() {
  const { title, buttons, ...article } = useRouteParams({
    articleId: text,
    title: text,
    buttons: handedOver<ArticleButton[]>(),
    toXL: isSet,
    showButton: isSet,
    link: text,
    buttonText: text,
  });
  // A move to this screen while it is open brings another article.
  return <ArticleView key={article.articleId} {...article} headTitle={title} buttons={buttons} />;
}
