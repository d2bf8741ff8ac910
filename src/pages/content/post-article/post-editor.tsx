import { useRef, useState, useSyncExternalStore } from 'react';
import { Text, View } from 'react-native';
import { useChoice } from '@/app/shell/choice';
import { HeaderButton } from '@/app/shell/header-button';
import { FormPage } from '@/components/form/form-page';
import { written } from '@/components/form/rules';
import { SubmitButton } from '@/components/form/submit';
import { useForm } from '@/components/form/use-form';
import { ProductImage } from '@/components/image/product-image';
import { Row, Section } from '@/components/page/section';
import { ImagePicker, type StoredPicture } from '@/components/upload/image-picker';
import { useIntl } from '@/i18n/intl';
import { InputItem } from '@/kit/input-item/input-item';
import { Loading } from '@/kit/loading/loading';
import { useBack } from '@/kit/overlay/use-back';
import { Toast } from '@/kit/toast/toast';
import { NavigationService, useIsInFront, useLeave } from '@/platform/navigation';
import type { Article, ArticleDraft } from '@/services/types/content';
import type { ItemSummary } from '@/services/types/item';
import { UPLOAD_LIMIT_SIZE } from '@/utils/constants/uploads';
import { showConfirmDialog } from '@/utils/dialogs';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';
import { DraftNotice } from './draft-notice';
import { useStorePost } from './use-store-post';

interface PostValues {
  images: StoredPicture[];
  title: string;
  content: string;
}

const MOST_PICTURES = 9;
const TEXT_MISSING = { id: 'contentArea.postArticle.fillContext', defaultMessage: '请输入正文' } as const;
const LONGEST_TITLE = 20;
const LONGEST_TEXT = 4000;

/** Who came from their posts sees them once, not a second time below. A new post that was begun there stays. */
function showOwnPosts(params: Parameters<typeof NavigationService.replace<'UgcCenter'>>[1]) {
  NavigationService.dropFromStack(['UgcCenter', 'ArticleProduct']);
  NavigationService.replace('UgcCenter', params);
}

/** The pictures, words and items of a post. */
export function PostEditor({ post }: { post?: { article: Article; items?: ItemSummary[] } }) {
  const { formatMessage } = useIntl();
  const { id, images, title, content } = post?.article ?? {};
  const form = useForm<PostValues>({ images: images?.files, title, content });
  const [products, setProducts] = useState(post?.items ?? []);
  const choice = useChoice(setProducts);
  const [isUploading, setIsUploading] = useState(false);
  const leave = useLeave();
  const isInFront = useIsInFront();

  /** A draft may still have too long a title. */
  const status = useRef<ArticleDraft['status']>('PUBLISHED');
  const store = useStorePost(id);
  const [save, isSaving] = useSubmit(async (as: ArticleDraft['status']) => {
    if (isUploading) {
      return Toast.info(
        formatMessage({ id: 'contentArea.postArticle.uploading', defaultMessage: '图片上传中，请稍候' }),
      );
    }
    status.current = as;
    const { values } = await form.submitFields();
    if (!values) return;
    await store({
      articleType: 'UGC',
      status: as,
      title: values.title,
      content: values.content,
      images: { files: values.images },
      ...(products.length && {
        products,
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

  const isBegun =
    useSyncExternalStore(form.subscribe, () => {
      const { images: pictures = [], title: words, content: more } = form.values;
      return !!(words || more || pictures.length);
    }) || products.length > 0;
  /** What is new and not saved is gone with its page. */
  const askToSave = (question: string, cancelText: string, go: () => void) =>
    showConfirmDialog(question, '', () => save('EDITING'), {
      okText: formatMessage({ id: 'contentArea.postArticle.confirm', defaultMessage: '存为草稿' }),
      cancelText,
      onCancel: go,
    });
  const goBack = () => leave();
  const askBeforeBack = () =>
    askToSave(
      formatMessage({
        id: 'contentArea.postArticle.backTips',
        defaultMessage: '当前文章尚未保存，返回后本次填写的内容将被清除，请谨慎操作。',
      }),
      formatMessage({ id: 'common.modal.backBtn', defaultMessage: '返回' }),
      goBack,
    );
  const asks = isBegun && !id;
  useBack(asks ? askBeforeBack : undefined, { isOut: !isInFront });
  const showDrafts = () => leave(() => showOwnPosts({ tab: 'drafts' }));

  return (
    <FormPage
      title={formatMessage({ id: 'contentArea.postArticle.title', defaultMessage: '发布文章' })}
      onLeftClick={asks ? askBeforeBack : goBack}
      isHideChat
      isHideHome
      rightContent={
        <HeaderButton onPress={() => save('EDITING')}>
          {formatMessage({ id: 'contentArea.postArticle.saveDraft', defaultMessage: '存为草稿' })}
        </HeaderButton>
      }
      top={
        id ? null : (
          <DraftNotice
            onOpen={() =>
              isBegun
                ? askToSave(
                    formatMessage({
                      id: 'contentArea.postArticle.draftTips',
                      defaultMessage: '您已经创建笔记，是否存为草稿？',
                    }),
                    formatMessage({ id: 'contentArea.postArticle.noSave', defaultMessage: '不保存' }),
                    showDrafts,
                  )
                : showDrafts()
            }
          />
        )
      }
      foot={
        <SubmitButton disabled={isUploading} onPress={() => save('PUBLISHED')}>
          {formatMessage({ id: 'contentArea.postArticle.release', defaultMessage: '提交' })}
        </SubmitButton>
      }
    >
      <form.Card labelWidth={48}>
        <form.Control
          name="images"
          required={{ id: 'contentArea.postArticle.noImages', defaultMessage: '请至少上传一张图片' }}
        >
          {({ value, onChange }) => (
            <ImagePicker
              files={value}
              onChange={onChange}
              onUploading={setIsUploading}
              maxLength={MOST_PICTURES}
              rowNum={3}
              multiple
              sortable
              quality={1}
              limit={UPLOAD_LIMIT_SIZE}
              onTooMany={() =>
                Toast.info(
                  formatMessage({
                    id: 'contentArea.postArticle.limitLength',
                    defaultMessage: '最多上传9张照片',
                  }),
                )
              }
              styles={{ image: styles.picture }}
            />
          )}
        </form.Control>
        <form.Text
          name="title"
          label={{ id: 'contentArea.postArticle.header', defaultMessage: '标题' }}
          placeholder={{
            id: 'contentArea.postArticle.headerPlaceholder',
            defaultMessage: '有标题可以获得更多赞哦',
          }}
          required={{ id: 'contentArea.postArticle.fillHeader', defaultMessage: '请输入标题' }}
          rules={{
            validator: words => status.current === 'EDITING' || words.length <= LONGEST_TITLE,
            message: { id: 'contentArea.postArticle.headerTip', defaultMessage: '标题不超20个字符' },
          }}
          fieldProps={{
            extra: (
              <form.Values>
                {({ title: { length } = '' }) => (
                  <Text style={[styles.count, length > LONGEST_TITLE && styles.tooMuch]}>
                    {`${length}/${LONGEST_TITLE}`}
                  </Text>
                )}
              </form.Values>
            ),
          }}
        />
        <form.Control
          name="content"
          required={TEXT_MISSING}
          rules={[
            written(TEXT_MISSING),
            {
              validator: words => status.current === 'EDITING' || words.length <= LONGEST_TEXT,
              message: {
                id: 'contentArea.postArticle.contentCharacterLimit',
                defaultMessage: '正文内容最大为4000个字符',
              },
            },
          ]}
        >
          {({ value, onChange }) => (
            <InputItem
              inline={false}
              rows={4}
              count={LONGEST_TEXT}
              value={value}
              onChange={onChange}
              placeholder={formatMessage({
                id: 'contentArea.postArticle.contextPlaceholder',
                defaultMessage: '展开说说，你写的文字我们都很喜欢',
              })}
            >
              {formatMessage({ id: 'contentArea.postArticle.context', defaultMessage: '正文' })}
            </InputItem>
          )}
        </form.Control>
      </form.Card>
      <ProductsRow
        products={products}
        onPress={() => NavigationService.navigate('AssociatedProduct', { choice, products })}
      />
      <Loading toast visible={isSaving} />
    </FormPage>
  );
}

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
  picture: { width: '100%', height: 'auto', aspectRatio: 1 },
  count: { text: 'hint', marginLeft: 8 },
  tooMuch: { color: '$primaryColorRed' },
  products: { marginTop: 8 },
  thumbnails: { flexDirection: 'row', gap: 4 },
});
