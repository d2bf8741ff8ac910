/*
 * Holds the state of the post editor and saves the post either as published or as a draft. The
 * texts and pictures live in the form, while the chosen items are separate state, filled by the
 * page for choosing items. Both together are compared with the stored post to find out whether
 * there are unsaved changes, and `useUnsavedPost` uses the answer when the user wants to leave. A
 * save validates the form, stores the post and then goes to the user's own posts.
 */
import { useRef, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { useChoice } from '@/app/shell/choice';
import { HeaderButton } from '@/app/shell/header-button';
import { FormPage } from '@/components/form/form-page';
import { SubmitButton } from '@/components/form/submit';
import { useForm } from '@/components/form/use-form';
import { ProductImage } from '@/components/image/product-image';
import { Row, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useLeave } from '@/platform/navigation';
import type { Article, ArticleDraft } from '@/services/types/content';
import type { ItemSummary } from '@/services/types/item';
import { ARTICLE_STATUS } from '@/utils/constants/content';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { DraftNotice } from './draft-notice';
import { PostFields, type PostValues } from './post-fields';
import { useStorePost } from './use-store-post';
import { showOwnPosts, useUnsavedPost } from './use-unsaved-post';

/** Returns the same string for the same content. */
const toKey = ({ images = [], title = '', content = '' }: Partial<PostValues>, products?: ItemSummary[]) =>
  JSON.stringify([images.map(({ url }) => url), title, content, products?.map(({ id }) => id)]);

/**
 * Takes its initial values from `post` at the first render, so the caller must mount a new editor
 * for another post. Without `post` it creates one.
 */
export function PostEditor({ post }: { post?: { article: Article; items?: ItemSummary[] } }) {
  const { formatMessage } = useIntl();
  const { id, images, title, content } = post?.article ?? {};
  const saved = { images: images?.files, title, content };
  // Stays `undefined` for a new post but becomes an empty list for a stored post without items, so
  // the two cases remain distinct.
  const savedProducts = post && (post.items ?? []);
  const form = useForm<PostValues>(saved);
  const [chosen, choose] = useState(savedProducts);
  const products = chosen ?? [];
  // Is handed to the page for choosing items, whose selection comes back through `choose`.
  const choice = useChoice(choose);
  const [isUploading, setIsUploading] = useState(false);
  const leave = useLeave();

  // A ref and not state, because the validators have to see the new status within the same press,
  // before another render.
  const status = useRef<ArticleDraft['status']>('PUBLISHED');
  const store = useStorePost(id);
  const [save, isSaving] = useSubmit(async (as: ArticleDraft['status']) => {
    // The submit button is disabled during an upload, but the draft button in the header isn't, so
    // its press ends here with a hint.
    if (isUploading) {
      return Toast.info(
        formatMessage({ id: 'contentArea.postArticle.uploading', defaultMessage: '图片上传中，请稍候' }),
      );
    }
    // Must be set before the validation. A title of 21 characters passes as 'EDITING' and fails as
    // 'PUBLISHED'.
    status.current = as;
    const { values } = await form.submitFields();
    // Invalid fields yield no values, and nothing is sent.
    if (!values) return;
    // With no products, the spread receives 0 and adds no fields. If the request fails, the
    // rejected promise skips the steps below, so the user stays here with the input intact.
    await store({
      articleType: 'UGC',
      status: as,
      title: values.title,
      content: values.content,
      images: { files: values.images },
      // An empty list removes the post's items.
      products: chosen,
      ...(products.length && {
        relationalIds: products.map(product => product.id),
        relationalType: 'SHOP_ITEM',
      }),
    });
    leave(() => {
      Toast.success(
        id
          ? formatMessage({ id: 'content.post.updated', defaultMessage: '更新成功' })
          : formatMessage({ id: 'content.post.created', defaultMessage: '创建成功' }),
        2,
      );
      showOwnPosts({ source: 'postArticle', tab: as === 'EDITING' ? 'drafts' : undefined });
    });
  });

  // The snapshot is a boolean, so typing re-renders the editor only when it flips. Typing a
  // character and deleting it again makes the post count as unchanged.
  const isChanged = useSyncExternalStore(
    form.subscribe,
    () => toKey(form.values, chosen) !== toKey(saved, savedProducts),
  );
  // The question offers to save a draft, which would withdraw a published post.
  const isDraft = !id || post?.article.status === ARTICLE_STATUS.editing;
  // Changes to a published post are therefore dropped without a question.
  const isUnsaved = isDraft && isChanged;
  // The back button and the link to the drafts both have to go through these handlers, or unsaved
  // input would be lost silently.
  const { goBack, showDrafts } = useUnsavedPost(isUnsaved, () => save('EDITING'));

  return (
    <FormPage
      title={formatMessage({ id: 'contentArea.postArticle.title', defaultMessage: '发布文章' })}
      onLeftClick={goBack}
      rightContent={
        <HeaderButton onPress={() => save('EDITING')}>
          {formatMessage({ id: 'contentArea.postArticle.saveDraft', defaultMessage: '存为草稿' })}
        </HeaderButton>
      }
      top={id ? null : <DraftNotice onOpen={showDrafts} />}
      foot={
        <SubmitButton disabled={isUploading} onPress={() => save('PUBLISHED')}>
          {formatMessage({ id: 'contentArea.postArticle.release', defaultMessage: '提交' })}
        </SubmitButton>
      }
    >
      <PostFields form={form} status={status} onUploading={setIsUploading} />
      <ProductsRow
        products={products}
        onPress={() => NavigationService.navigate('AssociatedProduct', { choice, products })}
      />
      <Loading toast visible={isSaving} />
    </FormPage>
  );
}

/**
 * Number of thumbnails that are shown. With four items the row needs no count, with five it shows
 * four thumbnails and "(5)" in the label.
 */
const SHOWN_PRODUCTS = 4;

function ProductsRow({ products, onPress }: { products: ItemSummary[]; onPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <Section isList style={styles.products}>
      <Row
        label={
          products.length > SHOWN_PRODUCTS
            ? formatMessage(
                { id: 'contentArea.postArticle.productQuantity', defaultMessage: '关联商品({length})' },
                { length: products.length },
              )
            : formatMessage({ id: 'contentArea.postArticle.productNoQuantity', defaultMessage: '关联商品' })
        }
        value={
          products.length ? (
            <View style={styles.thumbnails}>
              {products.slice(0, SHOWN_PRODUCTS).map(product => (
                <ProductImage key={product.id} src={product.mainImage} size={30} />
              ))}
            </View>
          ) : (
            formatMessage({ id: 'trade.asApply.placeholder', defaultMessage: '请选择' })
          )
        }
        onPress={onPress}
      />
    </Section>
  );
}

const styles = createStyle({
  products: { marginTop: 8 },
  thumbnails: { flexDirection: 'row', gap: 4 },
});
