// biome-ignore-all format: a table reads best with a line for each address
import { get, post } from './endpoint';
import type { HotWord } from './types/app';
import type {
  Article,
  ArticleDraft,
  ArticleQuery,
  CommentDraft,
  CommentQuery,
  CommentReply,
  OperationCancel,
  OrderComment,
  TargetQuery,
  TargetStatistics,
  UserOperation,
} from './types/content';
import type {
  BackCategory,
  CampaignSkuQuery,
  FoundShop,
  FrontCategory,
  IntelligentRecommendation,
  ItemPage,
  ItemSearch,
  ItemSummary,
  RecommendedItems,
  SearchSuggestion,
  Shop,
  ShopSearch,
  SkuQuery,
} from './types/item';
import type { CampaignSku, CurrentSku, RandomItem, StaticItem } from './types/item-detail';
import type { ItemVisit } from './types/item-visit';
import type { ApplyConfig, ApplyDetail, ApplyPayload } from './types/merchant';
import type { ById, Id, PageQuery, Paging } from './types/query';

/**
 * Many endpoints in this table have no type arguments. The compiler then knows nothing specific
 * about their query or response, so add the types here before a screen starts to rely on
 * particular fields.
 */
export const getApiItemCategoryFrontCategoryQueryByIds = get('/api/item/category/front-category/queryByIds').query();
export const getApiItemCategoryFrontCategoryQueryByUrlKey = get('/api/item/category/front-category/query-by-url-key').query();
export const getApiItemCategoryFrontCategoryTreeList = get('/api/item/category/front-category/tree-list').query<{ ids: Id[] }, FrontCategory[]>();
/**
 * Returns back categories, a different type from the front categories of the tree list. Don't mix
 * their ids without checking which tree an endpoint expects.
 */
export const getApiItemCategoryPage = get('/api/item/category/page').query<PageQuery & { name?: string }, Paging<BackCategory>>();
/**
 * The policy text is optional, so a category may come without one.
 */
export const getApiItemCategorySalePolicyQueryByCategory = get('/api/item/category/sale-policy/queryByCategory').query<{ categoryId: Id }, { afterSalePolicyInfo?: string }>();
/**
 * The query may be undefined, but it is still a parameter of the function, unlike with endpoints
 * defined by `none`.
 */
export const getApiItemContentArticleCategoryList = get('/api/item/content/article-category/list').query<Record<string, unknown> | undefined, { id: number; name: string }[]>();
export const getApiItemContentArticleCategoryPage = get('/api/item/content/article-category/page').query();
export const getApiItemContentArticleCategoryQueryByUrlKey = get('/api/item/content/article-category/query-by-url-key').query();
export const getApiItemContentArticleCategoryQueryParant = get('/api/item/content/article-category/query-parant').query();
export const getApiItemContentArticleCategoryQueryWithChildren = get('/api/item/content/article-category/query-with-children').query();
export const getApiItemContentArticleCategoryQueryWithParent = get('/api/item/content/article-category/query-with-parent').query();
export const getApiItemContentArticleList = get('/api/item/content/article/list').query();
export const getApiItemContentArticlePage = get('/api/item/content/article/page').query<ArticleQuery, Paging<Article>>();
/**
 * Has the same query and result types as the general article page, so the compiler won't notice if
 * the two are swapped.
 */
export const getApiItemContentArticlePagePersonalArticle = get('/api/item/content/article/page-personal-article').query<ArticleQuery, Paging<Article>>();
/**
 * Both parts of the result are optional: handle a missing article as well as an article without
 * items.
 */
export const getApiItemContentArticleQuery = get('/api/item/content/article/query').query<ById, { article?: Article; items?: ItemSummary[] }>();
/**
 * The page fields lie flat beside the filter here. The flight lists differ: they take the filter
 * in a separate `reqData`.
 */
export const getApiItemContentArticleQueryByShopItem = get('/api/item/content/article/query-by-shop-item').query<PageQuery & { relationalId: Id; relationalType: string }, Paging<Article>>();
export const getApiItemContentArticleQueryByUrlKey = get('/api/item/content/article/query-by-url-key').query();
export const getApiItemContentArticleSimplePage = get('/api/item/content/article/simple-page').query();
export const getApiItemContentCommentPageArticleComment = get('/api/item/content/comment/page-article-comment').query();
export const getApiItemContentCommentPageArticleCommentByRecipient = get('/api/item/content/comment/page-article-comment-by-recipient').query();
export const getApiItemContentCommentPageArticleCommentWithRef = get('/api/item/content/comment/page-article-comment-with-ref').query();
export const getApiItemContentCommentPageCommentWithChildren = get('/api/item/content/comment/page-comment-with-children').query<CommentQuery, Paging<OrderComment>>();
export const getApiItemContentCommentPageCommentWithUP = get('/api/item/content/comment/page-comment-with-UP').query();
export const getApiItemContentCommentQueryPageNoById = get('/api/item/content/comment/query-pageNo-by-id').query();
/**
 * The names of the location fields aren't fixed, hence the index signature. Its value type is
 * `unknown` because `type` and `client` must conform to it too. The cost is that a misspelled
 * location field still compiles.
 */
export const getApiItemContentDistrictMatch = get('/api/item/content/district/match').query<{ type: string; client: 'MOBILE'; [location: string]: unknown }>();
export const getApiItemContentFileListFilePath = get('/api/item/content/file/list-file-path').query();
export const getApiItemContentFilePageByType = get('/api/item/content/file/page-by-type').query();
export const getApiItemContentLaunchList = get('/api/item/content/launch/list').query();
export const getApiItemContentLaunchMatch = get('/api/item/content/launch/match').query();
export const getApiItemContentLaunchQuery = get('/api/item/content/launch/query').query();
/** Number of the user's published posts and drafts. */
export const getUgcArticleNum = get('/api/drovel/ugc/articleNum').none<{ published: number; editing: number }>({ quiet: true });
/**
 * Both fields of an entry are optional, and the type doesn't promise one entry per requested
 * target. Find an entry by its `targetId`, not by its position, and treat a missing `operated` as
 * no operations.
 */
export const getApiItemContentUpListIsOp = get('/api/item/content/up/list-is-op').query<TargetQuery, { targetId?: number; operated?: string[] }[]>();
export const getApiItemContentUpPageUPItem = get('/api/item/content/up/page-UP-item').query<PageQuery & { targetType: string; opType: string }, Paging<ItemVisit>>();
export const getApiItemContentUpPersonalStatistics = get('/api/item/content/up/personal-statistics').query<Record<string, unknown> | undefined, { articleLikedCount?: number }>();
export const getApiItemContentUpQueryStatistics = get('/api/item/content/up/query-statistics').query<TargetQuery, TargetStatistics[]>();
/**
 * A POST despite the "get" in its name, because the ids go in the body. `readOnly` marks it as a
 * query, so that it isn't handled like a change.
 */
export const getApiItemGetItemIdBySkuId = post('/api/item/shopSku/query', 'readOnly').body<{ ids: Id[] }, { id: number; shopId: number }[]>();
export const getApiItemMerchantMerchantQuery = get('/api/item/merchant/merchant/query').query();
/**
 * Undefined is a normal result that callers must handle, for example before they fill a form from
 * the application.
 */
export const getApiItemMerchantMerchantQueryCurrent = get('/api/item/merchant/merchant/query/current').none<ApplyDetail | undefined>();
export const getApiItemMerchantSettledConfigIsShow = get('/api/item/merchant/settled-config/is-show').query();
export const getApiItemMerchantSettledConfigQuery = get('/api/item/merchant/settled-config/query').none<ApplyConfig>();
/**
 * `path` fills the placeholder in the address, so the key of the argument must have the same name
 * as `:shopItemId`. Rename both together.
 */
export const getApiItemShopItemShopByShopItemId = get('/api/item/shopItem/shop/:shopItemId').path<{ shopItemId: Id }>();
export const getApiItemShopShopQuery = get('/api/item/shop/shop/query').query<{ id: number }, Shop>();
export const postApiItemCategoryFrontCategoryPage = post('/api/item/category/front-category/page', 'readOnly').body();
export const postApiItemCategoryShopIds = post('/api/item/category/shop/ids').body();
export const postApiItemCategoryShopPage = post('/api/item/category/shop/page', 'readOnly').body();
export const postApiItemContentArticleCreate = post('/api/item/content/article/create').body();
/**
 * Takes a draft without an id. Updating goes through `postApiItemContentArticleUpdateUGC`, whose
 * type also demands the id, so an update without one doesn't compile.
 */
export const postApiItemContentArticleCreateUGC = post('/api/item/content/article/create-UGC').body<ArticleDraft>();
export const postApiItemContentArticleDelete = post('/api/item/content/article/delete').body<ById>();
export const postApiItemContentArticleUpdate = post('/api/item/content/article/update').body();
/**
 * A POST whose parameters go in the query string, because it is defined with `query`. The other
 * POST requests in this table use `body`; changing this one to match would move its parameters to
 * where the server may not look for them.
 */
export const postApiItemContentArticleUpdateStatus = post('/api/item/content/article/update-status', 'repeatable').query();
export const postApiItemContentArticleUpdateUGC = post('/api/item/content/article/update-UGC').body<ArticleDraft & ById>();
export const postApiItemContentCommentBatchCreate = post('/api/item/content/comment/batch-create').body();
export const postApiItemContentCommentCreate = post('/api/item/content/comment/create').body<CommentDraft>();
export const postApiItemContentCommentDelete = post('/api/item/content/comment/delete').body<ById>();
export const postApiItemContentCommentReply = post('/api/item/content/comment/reply').body<CommentReply>();
/**
 * Takes the same type as the single cancellation below but isn't marked `repeatable`, so the
 * request client is given a different kind for each.
 */
export const postApiItemContentUpBatchCancel = post('/api/item/content/up/batch-cancel').body<OperationCancel>();
export const postApiItemContentUpCancel = post('/api/item/content/up/cancel', 'repeatable').body<OperationCancel>();
/**
 * Shares its address and body type with `addFootprint` below. Only the kind and `quiet` differ, so
 * choose by effect: use this one when the operation should count as a change, and the other for
 * the browsing history.
 */
export const postApiItemContentUpCreate = post('/api/item/content/up/create', 'repeatable').body<UserOperation>();
/** Adds an item to the browsing history. `readOnly`, because it must not make other screens refetch. */
export const addFootprint = post('/api/item/content/up/create', 'readOnly').body<UserOperation>({ quiet: true });
export const postApiItemMerchantMerchantApply = post('/api/item/merchant/merchant/apply').body<ApplyPayload>();
export const postApiItemRecommendPage = post('/api/item/recommend/page', 'readOnly').body();
export const postApiItemSearchFrontItem = post('/api/item/search/front-item', 'readOnly').body<ItemSearch, ItemPage>();
export const postApiItemSearchHotWord = post('/api/item/search/hot-word', 'readOnly').body<Record<string, unknown>, Paging<HotWord>>();
/**
 * `shopItemId` is required, while `shopId` may be left out.
 */
export const postApiItemSearchRecommendCategory = post('/api/item/search/recommend-category', 'readOnly').body<PageQuery & { shopId?: Id; shopItemId: Id }, Paging<ItemSummary>>();
/**
 * Has a page size but no page number. The result is typed as a page, yet a caller can't ask for
 * the next one through this type.
 */
export const postApiItemSearchRecommendGroup = post('/api/item/search/recommend-group', 'readOnly').body<{ recommendTypeDict: string; pageSize: number }, Paging<ItemSummary>>();
export const postApiItemSearchRecommendIntelligent = post('/api/item/search/recommend-intelligent', 'readOnly').body<IntelligentRecommendation, RecommendedItems>();
export const postApiItemSearchShop = post('/api/item/search/shop', 'readOnly').body<ShopSearch, Paging<FoundShop>>();
/**
 * `pageSize` only limits the number of suggestions. They come as a plain array, without the paging
 * fields of the other searches.
 */
export const postApiItemSearchSuggest = post('/api/item/search/suggest', 'readOnly').body<{ keyword: string; pageSize: number }, SearchSuggestion[]>();
export const postApiItemShopItemList = post('/api/item/shopItem/list', 'readOnly').body();
export const postApiItemShopItemPage = post('/api/item/shopItem/page', 'readOnly').body();
/**
 * Loads one half of an item; `postApiItemShopItemDynamic` loads the other. The two are separate
 * requests and may finish in either order, and this one may resolve with undefined, so don't
 * render one half on the assumption that the other is there.
 */
export const postApiItemShopItemStatic = post('/api/item/shopItem/static', 'readOnly').body<{ shopItemId: Id; shopId?: Id }, StaticItem | undefined>();
export const postApiItemShopItemWithpmo = post('/api/item/shopItem/withpmo').body();
export const postApiItemShopShopUrlKeyQuery = post('/api/item/shop/shop/url-key-query', 'readOnly').body();
/**
 * The list is wrapped in an object and optional, so fall back to an empty list when reading it.
 */
export const postApiItemShopSkuEffectScope = post('/api/item/shopSku/effect-scope', 'readOnly').body<CampaignSkuQuery, { shopSkuRenderExtList?: CampaignSku[] }>();
export const postApiRandomItem = post('/api/random/item/detail', 'readOnly').body<{ itemId: Id; shopItemId: Id }, RandomItem | undefined>();

/**
 * Not exported: other modules go through the wrapper below, so that its development log sees each
 * of their calls.
 */
const getCurrentSku = post('/api/item/shopItem/dynamic', 'readOnly').body<SkuQuery, CurrentSku>();
/**
 * The annotation gives the wrapper the type of the wrapped function, so `payload` and the result
 * need no types of their own and follow any change to the endpoint. The payload is passed on as it
 * is, and a rejection reaches the caller because the promise is returned directly.
 */
export const postApiItemShopItemDynamic: typeof getCurrentSku = payload => {
  // `__DEV__` is false in release builds, so the message appears only during development.
  if (__DEV__) console.log('动态接口');
  return getCurrentSku(payload);
};
