import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { versionEntryKey } from '@/app/shell/version-entry';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Pager } from '@/kit/pager/pager';
import { PressArea } from '@/kit/press-area';
import { NavigationService, useLeave } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { createStyle } from '@/utils/theme';

/** The pictures contain text, so each language has its own. */
const chinese = [
  require('@/images/guide/1.png'),
  require('@/images/guide/2.png'),
  require('@/images/guide/3.png'),
  require('@/images/guide/4.png'),
  require('@/images/guide/5.png'),
  require('@/images/guide/6.png'),
];
const english = [
  require('@/images/guide/1-en.png'),
  require('@/images/guide/2-en.png'),
  require('@/images/guide/3-en.png'),
  require('@/images/guide/4-en.png'),
  require('@/images/guide/5-en.png'),
  require('@/images/guide/6-en.png'),
];

/** Introduces the app with six pictures at the first start. */
export default function Guide() {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const pictures = useIntl().locale === 'en-US' ? english : chinese;
  const leave = useLeave();
  const [page, setPage] = useState(0);

  useEffect(() => {
    appStorage.set(versionEntryKey(), '1').catch(() => {});
  }, []);

  async function finish() {
    // If the storage fails, the guide shows again at the next start.
    await appStorage.set('finishGuide', '1').catch(() => {});
    leave(() => NavigationService.replace('Main'));
  }

  return (
    <Pager pageSize={width} page={page} onRest={setPage} byWheel bounces={false}>
      {pictures.map((picture, index) => (
        <CommonImageBackground key={index} source={picture} style={styles.page}>
          {index === pictures.length - 1 ? (
            <PressArea
              onPress={finish}
              style={({ pressed }) => [styles.button, { bottom: 80 + bottom }, pressed && styles.pressed]}
            >
              <FormattedMessage id="common.guide.complete" defaultMessage="完成" style={styles.label} />
            </PressArea>
          ) : null}
        </CommonImageBackground>
      ))}
    </Pager>
  );
}

const styles = createStyle({
  page: { height: '100%' },
  button: {
    position: 'absolute',
    right: 20,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 70,
    minHeight: 30,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  pressed: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  label: { text: 'large', color: '$white' },
});
