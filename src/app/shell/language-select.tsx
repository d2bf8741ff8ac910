import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { RadioRow } from '@/components/form/radio-row';
import { useIntl } from '@/i18n/intl';
import { getCurrentLocale, getLangPackage, getSavedLanguage, saveLocale } from '@/i18n/language';
import { Toast } from '@/kit/toast/toast';
import { createStyle } from '@/utils/theme';
import { CommonModal } from './common-modal';
import type { LocaleProps } from './languages';
import { wendle } from './wendle';

/** Changes the app's language. An empty code follows the phone. */
export function changeLanguage(code: string) {
  return wendle.trigger<LocaleProps>('changeLanguage', async props => {
    await saveLocale(code);
    return { ...props, ...(await getLangPackage(await getCurrentLocale(code))) };
  });
}

const LANGUAGES = [
  { code: '', name: { id: 'user.userSetting.followSystem', defaultMessage: '跟随系统' } },
  { code: 'zh-CN', name: '简体中文' },
  { code: 'en-US', name: 'English' },
  // Not translated yet: falls back to the phone's language.
  { code: 'zh-TW', name: '繁體中文' },
] as const;

interface SelectProps {
  visible: boolean;
  onClose: () => void;
}

/** A sheet to choose the app's language. */
export function Select({ visible, onClose }: SelectProps) {
  const { formatMessage } = useIntl();
  const [pending, setPending] = useState('');
  useEffect(() => {
    if (visible) getSavedLanguage().then(setPending);
  }, [visible]);

  return (
    <CommonModal
      visible={visible}
      onClose={onClose}
      useScrollView={false}
      title={formatMessage({ id: 'user.userSetting.chooseLanguage', defaultMessage: '选择语言' })}
      style={styles.sheet}
      footerProps={{
        onPress() {
          onClose();
          changeLanguage(pending).catch(() =>
            Toast.info(
              formatMessage({
                id: 'app.request.unreadable',
                defaultMessage: '服务暂时不可用，请稍后重试',
              }),
            ),
          );
        },
      }}
    >
      {LANGUAGES.map(({ code, name }) => (
        <RadioRow key={code} isChosen={code === pending} onPress={() => setPending(code)} style={styles.row}>
          <Text style={styles.name}>{typeof name === 'string' ? name : formatMessage(name)}</Text>
        </RadioRow>
      ))}
    </CommonModal>
  );
}

const styles = createStyle({
  sheet: { height: 356 },
  row: { flex: 1, marginHorizontal: 16 },
  name: { text: 'body' },
});
