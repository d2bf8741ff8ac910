import { type Ref, useEffect, useImperativeHandle } from 'react';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { getApiUserWebGetCaptcha } from '@/services/user';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { createStyle, themes } from '@/utils/theme';
import { Icon } from '../icon/icon';
import { PureImage } from '../image/pure-image';
import { Spinner } from '../spinner/spinner';

export interface ImageCaptchaHandle {
  /** Loads another picture. Each picture is only valid for one request. */
  refresh(): void;
}

interface ImageCaptchaProps {
  /** Called with the token of each new picture. Send it together with the letters. */
  getToken: (token: string) => void;
  ref?: Ref<ImageCaptchaHandle>;
}

/** Picture with letters that the user has to type. A press loads another one. */
export function ImageCaptcha({ getToken, ref }: ImageCaptchaProps) {
  const { formatMessage } = useIntl();
  const { answer, loading, ask } = useLatestAnswer(getApiUserWebGetCaptcha);

  async function refresh() {
    const picture = await ask();
    if (picture) getToken(picture.token);
  }
  useImperativeHandle(ref, () => ({ refresh }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads the first picture on mount
  useEffect(() => {
    refresh();
  }, []);

  return (
    <PressArea
      aria-label={formatMessage({ id: 'app.captcha.another', defaultMessage: '换一张图片' })}
      onPress={refresh}
      style={styles.box}
    >
      {answer ? (
        <PureImage source={{ uri: answer.imageUrl }} resizeMode="stretch" style={styles.picture} />
      ) : loading ? (
        <Spinner size={16} color={themes.$colorIconAssist} />
      ) : (
        <Icon type="refresh" size={16} color={themes.$colorIconAssist} />
      )}
    </PressArea>
  );
}

const styles = createStyle({
  box: {
    width: 96,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$radius_sm',
    backgroundColor: '$lightGrayBg',
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
});
