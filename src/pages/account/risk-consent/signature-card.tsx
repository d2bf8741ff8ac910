/*
 * Shows the member's signature, or an empty area to press while there is none. The parent owns the
 * file name, and the card only asks for an address under which the picture can be loaded. The
 * empty area and the link beside the title both call onSign, so signing again takes the same path
 * as signing first.
 */
import { useEffect } from 'react';
import { Text } from 'react-native';
import { PureImage } from '@/components/image/pure-image';
import { Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { getPrivateUploadUrl } from '@/services/upload';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { createStyle } from '@/utils/theme';

interface SignatureCardProps {
  /** File name of the picture in the back end. */
  memberSignature?: string;
  onSign: () => void;
}

export function SignatureCard({ memberSignature, onSign }: SignatureCardProps) {
  const { formatMessage } = useIntl();
  const { answer: address, ask } = useLatestAnswer(getPrivateUploadUrl);
  // Asks again when the file name changes, as it does after signing again. Without a name there is
  // nothing to ask for.
  useEffect(() => {
    if (memberSignature) ask(memberSignature);
  }, [memberSignature, ask]);

  return (
    <Section
      title={formatMessage({ id: 'app.riskConsent.signature', defaultMessage: '会员本人签名' })}
      aside={
        <PressArea hitSlop={12} onPress={onSign} style={styles.again}>
          <Text style={styles.againText}>
            {formatMessage({ id: 'app.riskConsent.signAgain', defaultMessage: '重签' })}
          </Text>
        </PressArea>
      }
    >
      {memberSignature ? (
        <PureImage source={{ uri: address }} style={styles.area} />
      ) : (
        <PressArea onPress={onSign} style={[styles.area, styles.empty]}>
          <Text style={styles.hint}>
            {formatMessage({ id: 'app.riskConsent.sign', defaultMessage: '请签名' })}
          </Text>
        </PressArea>
      )}
    </Section>
  );
}

/**
 * The picture and the empty area share `area`, so the card keeps its height when a signature
 * arrives.
 */
const styles = createStyle({
  again: { marginLeft: 'auto' },
  againText: { text: 'note' },
  area: { width: '100%', height: 129, borderRadius: '$radius_sm' },
  empty: { alignItems: 'center', justifyContent: 'center', backgroundColor: '$panelBackground' },
  hint: { text: 'large', color: '$colorTextPlaceholder' },
});
