import { View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { ArticleItem } from '@/components/article/article-item';
import { IconButton } from '@/components/icon/icon-button';
import { Avatar } from '@/components/image/avatar';
import { PageScroll } from '@/components/scroll/page-scroll';
import { Waterfall } from '@/components/scroll/waterfall';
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
  const { user, refresh } = useCommonData();
  const posts = usePagination({
    getData: getApiItemContentArticlePage,
    initArgs: { articleType: 'UGC', status: ARTICLE_STATUS.published },
    isOnShow: true,
  });
  const write = async () => {
    await refresh('contentAreaArticleInfo', { products: null });
    NavigationService.navigate('PostArticle');
  };
  return (
    <PageContainer
      title={formatMessage({ id: 'common.content.headTitle', defaultMessage: '看看' })}
      forceInset={{ bottom: 'never' }}
      isHideHome
      leftContent={
        <IconButton
          icon="photo-taking"
          label={formatMessage({ id: 'common.empty.text.iWantToPublish', defaultMessage: '我要发布' })}
          onPress={write}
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
      <PageScroll onRefresh={async () => posts.refresh()}>
        <RecordView record={{ ...posts, answer: posts.rows.length ? posts.rows : undefined }}>
          {rows => (
            <View style={styles.wall}>
              <Waterfall
                data={rows}
                keyOf={({ id }) => id}
                renderItem={post => <ArticleItem data={post} />}
                onEndReached={posts.loadMore}
                footer={posts.renderFooter()}
              />
            </View>
          )}
        </RecordView>
      </PageScroll>
    </PageContainer>
  );
}

const styles = createStyle({ wall: { paddingTop: 12 }, me: { paddingRight: 12 } });
