import { useCommonData } from '@/app/shell/common-data/common-data';
import { PageContainer } from '@/app/shell/page-container';
import { ArticleList } from '@/components/article/article-list';
import { IconButton } from '@/components/icon/icon-button';
import { Avatar } from '@/components/image/avatar';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { getApiItemContentArticlePage } from '@/services/item';
import { ARTICLE_STATUS } from '@/utils/constants/content';
import { usePagination } from '@/utils/hooks/use-pagination';
import { createStyle } from '@/utils/theme';

/** The tab with the travellers' posts. */
export default function Content() {
  const { formatMessage } = useIntl();
  const { user } = useCommonData();
  const posts = usePagination({
    getData: getApiItemContentArticlePage,
    initArgs: { articleType: 'UGC', status: ARTICLE_STATUS.published },
    isOnShow: true,
  });
  return (
    <PageContainer
      title={formatMessage({ id: 'common.content.headTitle', defaultMessage: '看看' })}
      forceInset={{ bottom: 'never' }}
      leftContent={
        <IconButton
          icon="photo-taking"
          label={formatMessage({ id: 'common.empty.text.iWantToPublish', defaultMessage: '我要发布' })}
          onPress={() => NavigationService.navigate('PostArticle')}
        />
      }
      rightContent={
        <PressArea
          aria-label={formatMessage({ id: 'member.basic.my', defaultMessage: '我的' })}
          onPress={() => NavigationService.navigate('UgcCenter')}
          style={styles.me}
        >
          <Avatar src={user?.avatar} size="xs" />
        </PressArea>
      }
    >
      <ArticleList pages={posts} empty={false} />
    </PageContainer>
  );
}

const styles = createStyle({ me: { paddingRight: 12 } });
