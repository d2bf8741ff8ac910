/*
 * Edits a comment with an optional picture and reports each change to the caller, so that an
 * unsent draft can be kept. A picked picture is uploaded at once while its local file serves as a
 * preview. Sending waits for that upload and then reads the draft from `latest`, not from the
 * rendered state. Three refs connect these steps: `latest` holds the draft, `lastPicked` tells
 * which upload still counts, and `uploading` is what a send waits for.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/icon/icon';
import { PureImage } from '@/components/image/pure-image';
import { Spinner } from '@/components/spinner/spinner';
import { Upload } from '@/components/upload/upload';
import { useIntl } from '@/i18n/intl';
import { Icon as KitIcon } from '@/kit/icon/icon';
import { PressArea } from '@/kit/press-area';
import { PlainInput } from '@/kit/text-input/plain-input';
import type { PickedFile } from '@/platform/image-picker';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { upload } from '@/services/upload';
import { UPLOAD_LIMIT_SIZE } from '@/utils/constants/uploads';
import { useMountCheck } from '@/utils/hooks/use-mount-check';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle, themes } from '@/utils/theme';

/** An unsent comment. */
export interface Draft {
  text: string;
  /** Address of the attached picture. */
  url?: string;
}

interface CommentInputProps {
  placeholder: string;
  /**
   * Only the starting value. A different draft passed later is ignored while the input stays
   * mounted.
   */
  draft?: Draft;
  onChange: (draft: Draft) => void;
  /**
   * Gets the text as typed, including spaces at its ends. The input keeps its content after this
   * resolves.
   */
  onSend: (draft: Draft) => Promise<void>;
}

/** Input for a comment and an optional picture. The keyboard's send key submits it. */
export function CommentInput({ placeholder, draft = { text: '' }, onChange, onSend }: CommentInputProps) {
  const { formatMessage } = useIntl();
  const [value, setValue] = useState(draft);
  // The same draft as `value`, but readable from functions that began before the last render, such
  // as a running upload.
  const latest = useRef(draft);
  // The picture being uploaded. While it is set, the preview shows a spinner in place of the
  // delete button.
  const [pending, setPending] = useState<PickedFile>();
  const lastPicked = useRef<PickedFile>(undefined);
  /** Resolves to false if the last picture couldn't be uploaded. */
  const uploading = useRef(Promise.resolve(true));
  const isOpen = useMountCheck();

  // Merges into the ref and not into `value`. If the user types during an upload, the upload's
  // closure still has the old `value` and would overwrite the new text when it adds the address.
  function change(changed: Partial<Draft>) {
    latest.current = { ...latest.current, ...changed };
    setValue(latest.current);
    onChange(latest.current);
  }
  const [send] = useSubmit(async () => {
    // A send pressed during an upload waits here. If that upload fails or another picture replaces
    // it, the result is false and nothing is sent, so a comment doesn't go out without its
    // picture.
    const isComplete = await uploading.current;
    // Read after the wait, because the upload has only just stored the address and the text may
    // have changed too.
    const { text, url } = latest.current;
    // The user may have left during the wait, hence `isOpen`. Text of nothing but spaces doesn't
    // count, but a picture alone is enough.
    if (isComplete && isOpen() && (text.trim() || url)) await onSend(latest.current);
  });
  async function uploadPicture(file: PickedFile) {
    setPending(file);
    lastPicked.current = file;
    /** The user may have selected another picture since. */
    const isLatest = () => lastPicked.current === file;
    try {
      const [url] = await upload([file]);
      // A late answer for a replaced picture must not overwrite the newer one. With A picked and
      // then B, A ends here, whichever finishes first.
      if (!isLatest()) return false;
      change({ url });
      return true;
    } catch (error) {
      ignoreRequestError(error);
      return false;
    } finally {
      // A replaced upload must leave the spinner and `uploading` alone, since both belong to the
      // newer picture by then.
      if (isLatest()) {
        setPending(undefined);
        // Clears a failure for later sends. Those already waiting hold the old promise and still
        // get false, but the next press sends the comment without the failed picture.
        uploading.current = Promise.resolve(true);
      }
    }
  }
  function attach([file]: PickedFile[]) {
    // An empty selection changes nothing. The promise is stored without awaiting it, so the input
    // stays usable.
    if (file) uploading.current = uploadPicture(file);
  }

  // The local file comes first, so a new picture shows at once. If its upload fails, `pending` is
  // cleared and the draft's earlier picture, if there was one, appears again.
  const uri = pending?.uri ?? value.url;
  return (
    <View style={styles.container}>
      {uri ? (
        <View style={styles.attached}>
          <PureImage source={{ uri }} resizeMode="cover" style={styles.picture} />
          {pending ? (
            <View style={styles.progress}>
              <Spinner size={20} color={themes.$white} />
            </View>
          ) : (
            <PressArea
              aria-label={formatMessage({ id: 'common.action.delete', defaultMessage: '删除' })}
              hitSlop={8}
              onPress={() => change({ url: undefined })}
              style={styles.remove}
            >
              <KitIcon name="error" size={18} color={[themes.$colorText, themes.$white]} />
            </PressArea>
          )}
        </View>
      ) : null}
      <View style={styles.line}>
        <PlainInput
          autoFocus
          value={value.text}
          placeholder={placeholder}
          aria-label={placeholder}
          returnKeyType="send"
          submitBehavior="submit"
          onChangeText={text => change({ text })}
          onSubmitEditing={send}
          style={styles.input}
        />
        <Upload mediaType="photo" quality={1} limit={UPLOAD_LIMIT_SIZE} onUpload={attach}>
          <Icon
            type="picture"
            size={24}
            color={themes.$colorIconBase}
            accessibilityLabel={formatMessage({ id: 'common.inputImage.image', defaultMessage: '图片' })}
          />
        </Upload>
      </View>
    </View>
  );
}

const styles = createStyle({
  container: { gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  attached: { width: 68, height: 68 },
  picture: { width: 68, height: 68, borderRadius: 4 },
  progress: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: '$shade',
  },
  remove: { position: 'absolute', top: -6, right: -6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  input: {
    text: 'body',
    flex: 1,
    minHeight: 34,
    paddingHorizontal: 12,
    borderRadius: 17,
    backgroundColor: '$colorBackground',
  },
});
