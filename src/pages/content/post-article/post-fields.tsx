/*
 * Renders the pictures, title and text of a post as controls of a form that the parent owns. The
 * required rules apply to each save, while the length rules depend on the status in the shared
 * ref, which the parent sets just before it validates. Upload progress is passed up through
 * `onUploading`, so that the parent can hold back a save.
 */
import type { RefObject } from 'react';
import { Text } from 'react-native';
import { notBlank } from '@/components/form/rules';
import type { Form } from '@/components/form/use-form';
import { ImagePicker, type StoredPicture } from '@/components/upload/image-picker';
import { useIntl } from '@/i18n/intl';
import { InputItem } from '@/kit/input-item/input-item';
import { Toast } from '@/kit/toast/toast';
import type { ArticleDraft } from '@/services/types/content';
import { UPLOAD_LIMIT_SIZE } from '@/utils/constants/uploads';
import { createStyle } from '@/utils/theme';

export interface PostValues {
  images: StoredPicture[];
  title: string;
  content: string;
}

/**
 * The message about too many pictures spells out this number, as the messages for title and text
 * do with their limits. A change here needs a change to those texts and their translations as
 * well.
 */
const MAX_PICTURES = 9;
/**
 * Shared by the required rule and the blank check, so an empty text and one made of spaces give
 * the same message.
 */
const TEXT_MISSING = { id: 'contentArea.postArticle.fillContext', defaultMessage: '请输入正文' } as const;
const MAX_TITLE_LENGTH = 20;
const MAX_TEXT_LENGTH = 4000;

/**
 * `status` is a ref, so a change to it doesn't re-render the fields.
 */
interface PostFieldsProps {
  form: Form<PostValues>;
  /** Status to save the post with. Drafts may exceed the maximum lengths. */
  status: RefObject<ArticleDraft['status']>;
  onUploading: (isUploading: boolean) => void;
}

export function PostFields({ form, status, onUploading }: PostFieldsProps) {
  const { formatMessage } = useIntl();
  // Builds a validator that reads the status when it runs, not when it is created. The limit
  // itself is allowed: 20 characters pass, 21 don't. `length` counts UTF-16 units, so an emoji
  // such as 😀 counts as two.
  const fitsInto = (maxLength: number) => (value: string) =>
    status.current === 'EDITING' || value.length <= maxLength;
  // The title's length rule passes as long as the text is blank. With 21 characters and a text of
  // just a line break, `trim` leaves nothing and the missing text is reported; once there is a
  // text, 21 exceeds 20 and the title's message appears. The counter beside the title treats a
  // missing title as length 0. It turns red above the limit even if the user means to save a
  // draft, which would still be accepted.
  return (
    <form.Card labelWidth={48}>
      <form.Control
        name="images"
        required={{ id: 'contentArea.postArticle.noImages', defaultMessage: '请至少上传一张图片' }}
      >
        {({ value, onChange }) => (
          <ImagePicker
            files={value}
            onChange={onChange}
            onUploading={onUploading}
            maxLength={MAX_PICTURES}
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
                1,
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
          // Reports a missing text first.
          validator: title => !form.getFieldValue('content')?.trim() || fitsInto(MAX_TITLE_LENGTH)(title),
          message: { id: 'contentArea.postArticle.headerTip', defaultMessage: '标题不超20个字符' },
        }}
        fieldProps={{
          extra: (
            <form.Values>
              {({ title: { length } = '' }) => (
                <Text style={[styles.count, length > MAX_TITLE_LENGTH && styles.tooMuch]}>
                  {`${length}/${MAX_TITLE_LENGTH}`}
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
          notBlank(TEXT_MISSING),
          {
            validator: fitsInto(MAX_TEXT_LENGTH),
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
            count={MAX_TEXT_LENGTH}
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
  );
}

/**
 * The width follows the picker's column, and the aspect ratio of 1 derives an equal height from
 * it, so pictures stay square on each screen width.
 */
const styles = createStyle({
  picture: { width: '100%', height: 'auto', aspectRatio: 1 },
  count: { text: 'hint', marginLeft: 8 },
  tooMuch: { color: '$primaryColorRed' },
});
