import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';

export default function Home() {
  const { searchCommonWords, refresh } = useCommonData();
  useEffect(() => {
    refresh('searchCommonWords');
  }, [refresh]);
  return (
    <View style={styles.page}>
      <FormattedMessage id="common.home.headTitle" defaultMessage="BBC电商商城" />
      <Text>{searchCommonWords?.hotWords.join(' ')}</Text>
    </View>
  );
}

const styles = createStyle({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '$colorBackground' },
});
