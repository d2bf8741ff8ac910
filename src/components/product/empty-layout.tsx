/*
 * Fills the page with a header, a picture, a message and a row of buttons when there is no item to
 * show. The message comes from the caller or falls back to a text saying that the product can't be
 * found. The button to the home page is there in either case; a remedy, if given, stands before
 * it.
 */
import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Empty } from '@/app/shell/empty';
import { Header } from '@/app/shell/header';
import type { remedyFor } from '@/app/shell/load-failed';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import { createStyle } from '@/utils/theme';

interface EmptyLayoutProps {
  /**
   * Only a missing label gets the default text; an empty string replaces it.
   */
  emptyLabel?: string;
  /** Additional button, such as a retry. */
  remedy?: ReturnType<typeof remedyFor>;
}

/** Page for an item that can't be shown. */
export const EmptyLayout = memo(function EmptyLayout({ emptyLabel, remedy }: EmptyLayoutProps) {
  const { formatMessage } = useIntl();
  // Determines the top padding: a window 840 high yields 70. The hook renders again when the
  // window size changes, so the distance follows a rotation.
  const { height } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <Header title="" />
      <Empty
        imgOpt={{ img: require('@/images/empty/search.png'), width: 160, height: 160 }}
        emptyLabel={
          emptyLabel ?? (
            <FormattedMessage
              id="trade.itemDetail.notFindProduct"
              defaultMessage="抱歉，该商品已经找不到了~"
            />
          )
        }
        buttonText={
          <View style={styles.buttons}>
            {remedy ? <ActionButton {...remedy} /> : null}
            <ActionButton
              text={formatMessage({ id: 'trade.payResult.backToHome', defaultMessage: '返回首页' })}
              onPress={() => NavigationService.navigate('Home')}
            />
          </View>
        }
        style={[styles.empty, { paddingTop: height / 12 }]}
        textStyle={styles.label}
      />
    </View>
  );
});

/**
 * Takes the remedy's fields as props, so a remedy needs both `text` and `onPress`.
 */
const ActionButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Button type="primary" size="small" onPress={onPress} style={styles.button} textStyle={styles.buttonText}>
    {text}
  </Button>
);

/**
 * The button's radius is half its minimum height, 14 of 28, which makes its ends round.
 */
const styles = createStyle({
  page: { flex: 1, backgroundColor: '$colorBackground' },
  empty: { justifyContent: 'flex-start' },
  label: { marginTop: 8 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { minHeight: 28, paddingVertical: 0, paddingHorizontal: 12, borderRadius: 14 },
  buttonText: { size: 'small' },
});
