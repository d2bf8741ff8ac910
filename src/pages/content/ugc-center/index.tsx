/*
 * Puts a header, two tabs and one list of posts on a screen. The selected page is kept here and
 * decides which list is shown: 0 for published posts, 1 for drafts. The list has the page as its
 * key, so a switch mounts a new list that starts with its own filter and rows. The numbers in the
 * tab titles come from a separate request and may be missing while the list works.
 */
import { useState } from 'react';
import { PageContainer } from '@/app/shell/page-container';
import { text, useRouteParams } from '@/app/shell/route-params';
import { useIntl } from '@/i18n/intl';
import { Tabs } from '@/kit/tabs/tabs';
import { getUgcArticleNum } from '@/services/item';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { OwnPosts } from './own-posts';
import { TopArea } from './top-area';

/** `tab` "drafts" opens the drafts first. `source` is "postArticle" after the user has saved a post. */
export const params = { tab: text, source: text };

/** Shows the user's posts and drafts, and how often they were liked. */
export default function UgcCenter() {
  const { formatMessage } = useIntl();
  const { tab } = useRouteParams(params);
  // The parameter only sets the first page. State ignores later values of it, so the user's own
  // choice of a tab stays.
  const [page, setPage] = useState(tab === 'drafts' ? 1 : 0);
  // `counts` stays undefined until there is an answer. The titles then have no number, because a 0
  // would claim that there are no posts.
  const { answer: counts } = useRecord(getUgcArticleNum, {}, { isOnShow: true, showsCached: true });
  // An answer that lacks one of the numbers counts as 0 for that tab.
  const { published = 0, editing = 0 } = counts ?? {};
  return (
    <PageContainer trackTitle="Ugc Center">
      <TopArea />
      <Tabs
        tabs={[
          {
            title: counts
              ? formatMessage(
                  { id: 'ugc.center.tab.published', defaultMessage: '已发布({publishedNum})' },
                  { publishedNum: published },
                )
              : formatMessage({ id: 'content.own.published', defaultMessage: '已发布' }),
          },
          {
            title: counts
              ? formatMessage(
                  { id: 'ugc.center.tab.drafts', defaultMessage: '草稿箱({draftsNum})' },
                  { draftsNum: editing },
                )
              : formatMessage({ id: 'content.own.drafts', defaultMessage: '草稿箱' }),
          },
        ]}
        page={page}
        onChange={setPage}
        style={styles.tabs}
      />
      <OwnPosts key={page} areDrafts={page === 1} />
    </PageContainer>
  );
}

/**
 * The negative margin pulls the tabs 12 over the header, so that its picture shows behind the
 * rounded corners. `overflow` clips the tabs to these corners.
 */
const styles = createStyle({
  tabs: {
    marginTop: -12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '$white',
    overflow: 'hidden',
  },
});
