import { View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';
import { RNBarcode } from '../barcode/barcode';
import { PureImage } from '../image/pure-image';
import { Spinner } from '../spinner/spinner';
import { SaveButton } from './save-button';
import type { ShareInfo } from './share-request';

const LOGO = process.env.EXPO_PUBLIC_LOGO_PICTURE
  ? { uri: process.env.EXPO_PUBLIC_LOGO_PICTURE }
  : require('@/images/logo.png');

/** Masks a name, such as "王*" or "王*芳". */
function maskName(name = '') {
  const characters = [...name];
  if (characters.length < 2) return name;
  return `${characters[0]}*${characters.length > 2 ? characters.at(-1) : ''}`;
}

interface PosterCardProps {
  /** Address of the poster. Undefined while loading. */
  url?: string;
  hasFailed: boolean;
  onRetry: () => void;
  onSave: () => void;
}

/** Poster created by the back end, with its loading and error states. */
export function PosterCard({ url, hasFailed, onRetry, onSave }: PosterCardProps) {
  const { formatMessage } = useIntl();
  if (url) {
    return (
      <View style={[styles.card, styles.poster]}>
        <PureImage
          source={{ uri: url }}
          accessibilityLabel={formatMessage({ id: 'app.share.poster', defaultMessage: '海报分享' })}
          style={styles.picture}
        />
        <SaveButton onPress={onSave} />
      </View>
    );
  }
  return (
    <View style={[styles.card, styles.poster, styles.waiting]}>
      {hasFailed ? (
        <PressArea onPress={onRetry} hitSlop={16}>
          <FormattedMessage id="app.retry" defaultMessage="重试" style={styles.retry} />
        </PressArea>
      ) : (
        <Spinner size={28} />
      )}
    </View>
  );
}

interface InvitationCardProps {
  shareInfo: ShareInfo;
  onSave: () => void;
}

/** Preview of an invitation's poster, without waiting for the back end. */
export function InvitationCard({ shareInfo: { qrUrl, memberName }, onSave }: InvitationCardProps) {
  return (
    <View style={[styles.card, styles.invitation]}>
      <PureImage source={LOGO} style={styles.logo} />
      <RNBarcode value={qrUrl} size={128} />
      <FormattedMessage
        id="app.share.inviter"
        defaultMessage="邀请人：{name}"
        values={{ name: maskName(memberName) }}
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={styles.inviter}
      />
      <SaveButton onPress={onSave} />
    </View>
  );
}

const styles = createStyle({
  card: {
    width: 164,
    alignItems: 'center',
    borderRadius: 4,
    backgroundColor: '$white',
    overflow: 'hidden',
  },
  poster: { height: 188 },
  picture: { width: '100%', height: '100%' },
  waiting: { justifyContent: 'center' },
  retry: { text: 'link' },
  invitation: { height: 204, paddingTop: 42 },
  logo: { position: 'absolute', top: 8, left: 8, width: 52, height: 15 },
  inviter: { text: 'small', marginTop: 4, paddingHorizontal: 8, lineHeight: 16, textAlign: 'center' },
});
