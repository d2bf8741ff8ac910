// biome-ignore-all format: a table reads best with a line for each address
import { get, post } from './endpoint';
import type { HotWord } from './types/app';
import type {
  Article,
  ArticleDraft,
  ArticleQuery,
  BackCategory,
  CampaignSkuQuery,
  Comment,
  CommentDraft,
  CommentQuery,
  CommentReply,
  FrontCategory,
  IntelligentRecommendation,
  ItemSearch,
  ItemSummary,
  OperationCancel,
  RandomItem,
  Shop,
  ShopSearch,
  SkuAtPlace,
  TargetQuery,
  TargetStatistics,
  UserOperation,
} from './types/item';
import type { ItemVisit } from './types/item-visit';
import type { ById, Id, PageQuery, Paging } from './types/query';

export const getApiItemCategoryFrontCategoryQueryByIds = get.query('/api/item/category/front-category/queryByIds');
export const getApiItemCategoryFrontCategoryQueryByUrlKey = get.query('/api/item/category/front-category/query-by-url-key');
export const getApiItemCategoryFrontCategoryTreeList = get.query<{ ids: Id[] }, FrontCategory[]>('/api/item/category/front-category/tree-list');
export const getApiItemCategoryPage = get.query<PageQuery & { name?: string }, Paging<BackCategory>>('/api/item/category/page');
export const getApiItemCategorySalePolicyQueryByCategory = get.query<{ categoryId: Id }, { afterSalePolicyInfo?: string }>('/api/item/category/sale-policy/queryByCategory');
export const getApiItemContentArticleCategoryList = get.query<Record<string, unknown> | undefined, { id: number; name: string }[]>('/api/item/content/article-category/list');
export const getApiItemContentArticleCategoryPage = get.query('/api/item/content/article-category/page');
export const getApiItemContentArticleCategoryQueryByUrlKey = get.query('/api/item/content/article-category/query-by-url-key');
export const getApiItemContentArticleCategoryQueryParant = get.query('/api/item/content/article-category/query-parant');
export const getApiItemContentArticleCategoryQueryWithChildren = get.query('/api/item/content/article-category/query-with-children');
export const getApiItemContentArticleCategoryQueryWithParent = get.query('/api/item/content/article-category/query-with-parent');
export const getApiItemContentArticleList = get.query('/api/item/content/article/list');
export const getApiItemContentArticlePage = get.query<ArticleQuery, Paging<Article>>('/api/item/content/article/page');
export const getApiItemContentArticlePagePersonalArticle = get.query<ArticleQuery, Paging<Article>>('/api/item/content/article/page-personal-article');
export const getApiItemContentArticleQuery = get.query<ById, { article?: Article; items?: unknown[] }>('/api/item/content/article/query');
export const getApiItemContentArticleQueryByShopItem = get.query<PageQuery & { relationalId: Id; relationalType: string }, Paging<Article>>('/api/item/content/article/query-by-shop-item');
export const getApiItemContentArticleQueryByUrlKey = get.query('/api/item/content/article/query-by-url-key');
export const getApiItemContentArticleSimplePage = get.query('/api/item/content/article/simple-page');
export const getApiItemContentCommentPageArticleComment = get.query('/api/item/content/comment/page-article-comment');
export const getApiItemContentCommentPageArticleCommentByRecipient = get.query('/api/item/content/comment/page-article-comment-by-recipient');
export const getApiItemContentCommentPageArticleCommentWithRef = get.query('/api/item/content/comment/page-article-comment-with-ref');
export const getApiItemContentCommentPageCommentWithChildren = get.query<CommentQuery, Paging<Comment>>('/api/item/content/comment/page-comment-with-children');
export const getApiItemContentCommentPageCommentWithUP = get.query('/api/item/content/comment/page-comment-with-UP');
export const getApiItemContentCommentQueryPageNoById = get.query('/api/item/content/comment/query-pageNo-by-id');
export const getApiItemContentDistrictMatch = get.query<{ type: string; client: 'MOBILE'; [location: string]: unknown }>('/api/item/content/district/match');
export const getApiItemContentFileListFilePath = get.query('/api/item/content/file/list-file-path');
export const getApiItemContentFilePageByType = get.query('/api/item/content/file/page-by-type');
export const getApiItemContentLaunchList = get.query('/api/item/content/launch/list');
export const getApiItemContentLaunchMatch = get.query('/api/item/content/launch/match');
export const getApiItemContentLaunchQuery = get.query('/api/item/content/launch/query');
export const getApiItemContentUpListIsOp = get.query<TargetQuery, { targetId?: number; operated?: string[] }[]>('/api/item/content/up/list-is-op');
export const getApiItemContentUpPageUPItem = get.query<PageQuery & { targetType: string; opType: string }, Paging<ItemVisit>>('/api/item/content/up/page-UP-item');
export const getApiItemContentUpPersonalStatistics = get.query<Record<string, unknown> | undefined, { articleLikedCount?: number }>('/api/item/content/up/personal-statistics');
export const getApiItemContentUpQueryStatistics = get.query<TargetQuery, TargetStatistics[]>('/api/item/content/up/query-statistics');
export const getApiItemGetItemIdBySkuId = post.body<{ ids: Id[] }, { id: number; shopId: number }[]>('/api/item/shopSku/query');
export const getApiItemMerchantMerchantQuery = get.query('/api/item/merchant/merchant/query');
export const getApiItemMerchantMerchantQueryCurrent = get.none('/api/item/merchant/merchant/query/current');
export const getApiItemMerchantSettledConfigIsShow = get.query('/api/item/merchant/settled-config/is-show');
export const getApiItemMerchantSettledConfigQuery = get.none('/api/item/merchant/settled-config/query');
export const getApiItemShopItemShopByShopItemId = get.path<{ shopItemId: Id }>('/api/item/shopItem/shop/:shopItemId');
export const getApiItemShopShopQuery = get.query<{ id: number }, Shop>('/api/item/shop/shop/query');
export const postApiItemCategoryFrontCategoryPage = post.body('/api/item/category/front-category/page');
export const postApiItemCategoryShopIds = post.body('/api/item/category/shop/ids');
export const postApiItemCategoryShopPage = post.body('/api/item/category/shop/page');
export const postApiItemContentArticleCreate = post.body('/api/item/content/article/create');
export const postApiItemContentArticleCreateUGC = post.body<ArticleDraft>('/api/item/content/article/create-UGC');
export const postApiItemContentArticleDelete = post.body<ById>('/api/item/content/article/delete');
export const postApiItemContentArticleUpdate = post.body('/api/item/content/article/update');
export const postApiItemContentArticleUpdateStatus = post.query('/api/item/content/article/update-status');
export const postApiItemContentArticleUpdateUGC = post.body<ArticleDraft & ById>('/api/item/content/article/update-UGC');
export const postApiItemContentCommentBatchCreate = post.body('/api/item/content/comment/batch-create');
export const postApiItemContentCommentCreate = post.body<CommentDraft>('/api/item/content/comment/create');
export const postApiItemContentCommentDelete = post.body<ById>('/api/item/content/comment/delete');
export const postApiItemContentCommentReply = post.body<CommentReply>('/api/item/content/comment/reply');
export const postApiItemContentUpBatchCancel = post.body<OperationCancel>('/api/item/content/up/batch-cancel');
export const postApiItemContentUpCancel = post.body<OperationCancel>('/api/item/content/up/cancel');
export const postApiItemContentUpCreate = post.body<UserOperation>('/api/item/content/up/create');
export const postApiItemMerchantMerchantApply = post.body('/api/item/merchant/merchant/apply');
export const postApiItemRecommendPage = post.body('/api/item/recommend/page');
export const postApiItemSearchFrontItem = post.body<ItemSearch, Paging<ItemSummary>>('/api/item/search/front-item');
export const postApiItemSearchHotWord = post.body<Record<string, unknown>, Paging<HotWord>>('/api/item/search/hot-word');
export const postApiItemSearchRecommendCategory = post.body<PageQuery & { shopId?: Id; shopItemId: Id }, Paging<ItemSummary>>('/api/item/search/recommend-category');
export const postApiItemSearchRecommendGroup = post.body<{ recommendTypeDict: string; pageSize: number }, Paging<ItemSummary>>('/api/item/search/recommend-group');
export const postApiItemSearchRecommendIntelligent = post.body<IntelligentRecommendation, ItemSummary[]>('/api/item/search/recommend-intelligent');
export const postApiItemSearchShop = post.body<ShopSearch, Paging<Shop>>('/api/item/search/shop');
export const postApiItemSearchSuggest = post.body<{ keyword: string; pageSize: number }>('/api/item/search/suggest');
export const postApiItemShopItemList = post.body('/api/item/shopItem/list');
export const postApiItemShopItemPage = post.body('/api/item/shopItem/page');
export const postApiItemShopItemStatic = post.body<{ shopItemId: Id; shopId?: Id }>('/api/item/shopItem/static');
export const postApiItemShopItemWithpmo = post.body('/api/item/shopItem/withpmo');
export const postApiItemShopShopUrlKeyQuery = post.body('/api/item/shop/shop/url-key-query');
export const postApiItemShopSkuEffectScope = post.body<CampaignSkuQuery, { shopSkuRenderExtList?: unknown[] }>('/api/item/shopSku/effect-scope');
export const postApiRandomItem = post.body<{ itemId: Id; shopItemId: Id }, RandomItem>('/api/random/item/detail');

const skuAtPlace = post.body<SkuAtPlace>('/api/item/shopItem/dynamic');
export function postApiItemShopItemDynamic(payload: SkuAtPlace) {
  if (__DEV__) console.log('动态接口');
  return skuAtPlace(payload);
}
