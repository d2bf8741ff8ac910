/*
 * Lists the posters to share in two columns, filtered by a word and by a kind. The search bar and
 * the tabs don't load anything themselves: they change the arguments of the pagination, which
 * getPosters turns into a request for the service. Pressing a tile opens the detail page with the
 * id alone, and that page loads the poster again.
 */
import { View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { PageContainer } from '@/app/shell/page-container';
import { PagedList } from '@/components/list/paged-list';
import { AutoHeightImage } from '@/components/product/auto-height-image';
import { SearchBar } from '@/components/search-bar/search-bar';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { Tabs } from '@/kit/tabs/tabs';
import { NavigationService } from '@/platform/navigation';
import { getPostersCategory, getPostersList } from '@/services/posters';
import type { Poster } from '@/services/types/posters';
import type { Id, PageQuery } from '@/services/types/query';
import { useColumnWidth } from '@/utils/design-sizes';
import { usePagination } from '@/utils/hooks/use-pagination';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';

/**
 * Both filters apply together, and undefined means that a filter is off.
 */
interface Filters {
  keyword?: string;
  kind?: Id;
}

/**
 * Builds the nested query of the service from flat arguments and asks for enabled posters only. A
 * filter is left out only if it is undefined, so a kind with the id 0 would still be sent.
 */
const getPosters = ({ pageNo = 1, pageSize = 10, keyword, kind }: PageQuery & Filters) =>
  getPostersList({
    posterStatus: { value: 'ENABLED' },
    queryParams: { page: { no: pageNo, size: pageSize } },
    ...(keyword !== undefined && { shareContent: { value: keyword } }),
    ...(kind !== undefined && { weComPosterType: { id: { value: kind } } }),
  });

export default function Posters() {
  const { formatMessage } = useIntl();
  const { answer } = useRecord(getPostersCategory, {}, { hasToast: true });
  // Until the kinds arrive, or if they don't, the page has just the tab for all posters. That tab
  // comes first, so tab 1 belongs to kinds[0], while tab 0 looks up kinds[-1], which is undefined
  // and turns the filter off.
  const kinds = answer?.data ?? [];
  const posters = usePagination({ getData: getPosters });
  // Merges one change into the current arguments, so a new word keeps the kind and the other way
  // round. To remove a filter, its key must be passed as undefined: { keyword: '一', kind: 3 } with
  // { keyword: undefined } leaves only kind 3 in effect. An empty change would leave the word in
  // place.
  const filter = (change: Filters) => posters.setArgs(args => ({ ...args, ...change }));
  return (
    <PageContainer title={formatMessage({ id: 'common.posters.title', defaultMessage: '海报分享' })}>
      <View style={styles.head}>
        <SearchBar
          placeholder={formatMessage({
            id: 'common.posters.placeholder',
            defaultMessage: '输入关键词搜索海报',
          })}
          onSubmit={keyword => filter({ keyword })}
          onClear={() => filter({ keyword: undefined })}
        />
        <Tabs
          tabs={[
            { title: formatMessage({ id: 'common.posters.allTab', defaultMessage: '全部' }) },
            ...kinds.map(({ posterTypeName = '' }) => ({ title: posterTypeName })),
          ]}
          onChange={index => filter({ kind: kinds[index - 1]?.id })}
        />
      </View>
      <PagedList
        pages={posters}
        masonry
        numColumns={2}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <Tile poster={item} />}
        empty={
          <Empty
            imgOpt={{ img: require('@/images/empty/content.png'), width: 160, height: 160 }}
            emptyLabel={<FormattedMessage id="common.posters.noPosters" defaultMessage="暂无海报" />}
          />
        }
        contentContainerStyle={styles.wall}
      />
    </PageContainer>
  );
}

/**
 * Has to be rendered as an element, because it calls a hook for its width. The 2 in that call must
 * match numColumns of the list.
 */
const Tile = ({ poster: { id, posterUrl, shareContent } }: { poster: Poster }) => (
  <PressArea
    aria-label={shareContent}
    onPress={() => NavigationService.navigate('PostersDetail', { id })}
    style={styles.tile}
  >
    <AutoHeightImage src={posterUrl} width={useColumnWidth(2, 40)} />
  </PressArea>
);

const styles = createStyle({
  head: { backgroundColor: '$white' },
  wall: { paddingTop: 12, paddingLeft: 14 },
  tile: { marginBottom: 12, borderRadius: 8, overflow: 'hidden' },
});
