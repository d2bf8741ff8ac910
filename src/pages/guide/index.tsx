import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { versionEntryKey } from '@/app/shell/version-entry';
import { CommonImageBackground } from '@/components/image/common-image-background';
import { FormattedMessage } from '@/i18n/intl';
import { useMousePaging } from '@/platform/mouse-paging';
import { NavigationService, useLeave } from '@/platform/navigation';
import { appStorage } from '@/platform/storage';
import { createStyle } from '@/utils/theme';

const pictures = [
  require('@/images/guide/1.png'),
  require('@/images/guide/2.png'),
  require('@/images/guide/3.png'),
  require('@/images/guide/4.png'),
  require('@/images/guide/5.png'),
  require('@/images/guide/6.png'),
];

/** Six pictures to swipe through before the app is first used. */
export default function Guide() {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const leave = useLeave();
  const pager = useRef<ScrollView>(null);
  useMousePaging(pager);

  useEffect(() => {
    appStorage.set(versionEntryKey(), '1').catch(() => {});
  }, []);

  async function finish() {
    // If it can't be remembered, the guide shows once more at the next start.
    await appStorage.set('finishGuide', '1').catch(() => {});
    leave(() => NavigationService.replace('Main'));
  }

  return (
    <ScrollView ref={pager} horizontal pagingEnabled showsHorizontalScrollIndicator={false} bounces={false}>
      {pictures.map((picture, index) => (
        <CommonImageBackground key={index} source={picture} style={[styles.page, { width }]}>
          {index === pictures.length - 1 ? (
            <Pressable
              role="button"
              onPress={finish}
              style={({ pressed }) => [styles.button, { bottom: 80 + bottom }, pressed && styles.pressed]}
            >
              <FormattedMessage id="common.guide.complete" defaultMessage="完成" style={styles.label} />
            </Pressable>
          ) : null}
        </CommonImageBackground>
      ))}
    </ScrollView>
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
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  pressed: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  label: { color: '$white', fontSize: 16 },
});
