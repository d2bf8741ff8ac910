/*
 * Shows one poster with its picture and its text to share. The id from the route selects the
 * record, and RecordView either hands the loaded poster to Content or shows the reason with a way
 * back to the poster list. Content copies the text from a button, but saves the picture only on a
 * long press, so the save button merely explains that gesture.
 */
import { Text, useWindowDimensions, View } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { needed, text, useRouteParams } from '@/app/shell/route-params';
import { StartOver } from '@/app/shell/start-over';
import { ScrollView } from '@/components/layout/scroll-view';
import { FootBar } from '@/components/page/foot-bar';
import { AutoHeightImage } from '@/components/product/auto-height-image';
import { savePicture } from '@/components/share/save-picture';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { Loading } from '@/kit/loading/loading';
import { useComponentLocale } from '@/kit/locale/use-component-locale';
import { PressArea } from '@/kit/press-area';
import { Toast } from '@/kit/toast/toast';
import { copyText } from '@/platform/clipboard';
import { getPostersDetail } from '@/services/posters';
import type { Poster } from '@/services/types/posters';
import { useRecord } from '@/utils/hooks/use-record';
import { useSubmit } from '@/utils/hooks/use-submit';
import { createStyle } from '@/utils/theme';

export const params = { id: needed(text) };

/**
 * Has the same message id and default text as the title of the list page, so a change to one must
 * be made to the other.
 */
const ALL_POSTERS = { id: 'common.posters.title', defaultMessage: '海报分享' } as const;

export default function PostersDetail() {
  const { formatMessage } = useIntl();
  const { id } = useRouteParams(params);
  // The query is undefined if the route has no id, so no lookup is described with a blank one.
  const poster = useRecord(getPostersDetail, id ? { id } : undefined);
  return (
    <PageContainer title={formatMessage({ id: 'common.postersDetail.title', defaultMessage: '海报详情' })}>
      <RecordView
        record={poster}
        notFound={reason => <StartOver to="Posters" text={reason} action={ALL_POSTERS} />}
      >
        {answer => <Content poster={answer} />}
      </RecordView>
    </PageContainer>
  );
}

/**
 * A poster may lack its picture or its text. Each gap disables the matching button, and without a
 * picture the long press has no handler either.
 */
function Content({ poster: { posterUrl = '', shareContent = '' } }: { poster: Poster }) {
  const { formatMessage } = useIntl();
  const { width } = useWindowDimensions();
  const { copied } = useComponentLocale('Clipboard');
  // Both the long press and the Loading overlay depend on this pair: save starts the work, and
  // isSaving covers the page until it ends.
  const [save, isSaving] = useSubmit(() => savePicture(posterUrl));
  const howToSave = formatMessage({
    id: 'common.postersDetail.howToSave',
    defaultMessage: '请长按图片进行保存',
  });
  async function copy() {
    // The result decides on the message: if copyText resolves to a falsy value, no success is
    // shown.
    if (await copyText(shareContent)) Toast.success(copied, 1);
  }
  return (
    <>
      <ScrollView style={styles.page}>
        <PressArea dims={false} aria-label={howToSave} onLongPress={posterUrl ? save : undefined}>
          <AutoHeightImage src={posterUrl} width={width} />
        </PressArea>
        <View style={styles.words}>
          <FormattedMessage
            id="common.postersDetail.shareTitle"
            defaultMessage="分享文案"
            style={styles.title}
          />
          <Text selectable style={styles.text}>
            {shareContent}
          </Text>
        </View>
      </ScrollView>
      <FootBar>
        <Button type="secondary" disabled={!shareContent} onPress={copy}>
          {formatMessage({ id: 'common.postersDetail.copy', defaultMessage: '复制文案' })}
        </Button>
        <Button type="primary" disabled={!posterUrl} onPress={() => Toast.info(howToSave)}>
          {formatMessage({ id: 'common.postersDetail.save', defaultMessage: '保存图片' })}
        </Button>
      </FootBar>
      <Loading toast visible={isSaving} />
    </>
  );
}

/**
 * The page style takes the remaining height, so that the foot bar stays below the scrolling
 * content.
 */
const styles = createStyle({
  page: { flex: 1 },
  words: { gap: 8, padding: 16, backgroundColor: '$white' },
  title: { text: 'title' },
  text: { text: 'body' },
});
