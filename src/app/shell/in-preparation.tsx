import { useNavigation } from '@react-navigation/native';
import { FormattedMessage } from '@/i18n/intl';
import { createStyle } from '@/utils/theme';
import { Empty } from './empty';
import { PageContainer } from './page-container';

const picture = { img: require('@/images/empty/preparing.png'), width: 240, height: 240 };

/** Stands in for every screen that the app doesn't have yet. */
export default function InPreparation() {
  const isTab = useNavigation().getState()?.type === 'tab';
  return (
    <PageContainer
      title="Korvana"
      leftContent={isTab ? null : undefined}
      isHideHome={isTab}
      forceInset={isTab ? { bottom: 'never' } : undefined}
    >
      <Empty
        style={styles.content}
        imgOpt={picture}
        emptyLabel={<FormattedMessage id="app.preparing" defaultMessage="页面正在准备中" />}
        textStyle={styles.title}
        render={() => (
          <FormattedMessage
            id="app.preparing.desc"
            defaultMessage="我们正在完善这项服务，很快与您见面"
            style={styles.text}
          />
        )}
      />
    </PageContainer>
  );
}

const styles = createStyle({
  // What stands a little above the middle looks centred.
  content: { paddingBottom: 80 },
  title: { text: 'heading', marginTop: 8 },
  text: { text: 'body', marginTop: 8, paddingHorizontal: 32, color: '$colorTextNote', textAlign: 'center' },
});
