import { useEffect } from 'react';
import { View } from 'react-native';
import { Header } from '@/app/shell/header';
import { RecordView } from '@/app/shell/record-view';
import { SafeAreaView } from '@/app/shell/safe-area-view';
import { formatHtml } from '@/components/rich-text/page-templates';
import { useBack } from '@/kit/overlay/use-back';
import { HtmlView } from '@/platform/html-view';
import { openAddress } from '@/platform/system';
import { getApiItemContentArticleQuery } from '@/services/item';
import { quietly } from '@/services/quietly';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { formatContet } from '@/utils/rich-text';
import { createStyle } from '@/utils/theme';

interface PolicyProps {
  articleId: number;
  title: string;
  onClose: () => void;
}

/** Shows a policy on the consent screen. It can't open in the browser, since its address is a link into the app. */
export function Policy({ articleId, title, onClose }: PolicyProps) {
  const { answer, loading, error, ask } = useLatestAnswer(() =>
    quietly(() => getApiItemContentArticleQuery({ id: articleId })),
  );
  useEffect(() => void ask(), [ask]);
  useBack(onClose);
  const article = { answer: answer?.article, loading: loading || !(answer || error), error, refresh: ask };

  return (
    <SafeAreaView>
      <Header title={answer?.article?.title ?? title} onLeftClick={onClose} isHideHome isHideChat />
      <RecordView record={article}>
        {({ content }) => (
          <View style={styles.text}>
            <HtmlView html={formatHtml(formatContet(content))} onLink={openLink} style={styles.fill} />
          </View>
        )}
      </RecordView>
    </SafeAreaView>
  );
}

/** Opens links to third-party policies, mail addresses and phone numbers. */
function openLink(address: string) {
  if (/^(https?|mailto|tel):/i.test(address)) openAddress(address).catch(() => {});
}

const styles = createStyle({
  text: { flex: 1, paddingTop: 16, paddingHorizontal: 16, backgroundColor: '$white' },
  fill: { flex: 1 },
});
