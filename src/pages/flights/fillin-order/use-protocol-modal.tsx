import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { useAppConfig } from '@/app/shell/contexts';
import { Icon } from '@/components/icon/icon';
import { HtmlContentView } from '@/components/rich-text/html-content-view';
import { formatHtml } from '@/components/rich-text/page-templates';
import { useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { usePersistFn } from '@/platform/use-persist-fn';
import { getApiItemContentArticleQuery } from '@/services/item';
import type { Id } from '@/services/types/query';
import { BATTERIES, type SettingArticle, TICKET_ARTICLES } from '@/utils/constants/ticket-articles';
import { useSubmit } from '@/utils/hooks/use-submit';
import { formatContet } from '@/utils/rich-text';
import { createStyle, themes } from '@/utils/theme';

const THROUGH_FARES: SettingArticle = [
  'lylkxzId',
  { id: 'flights.protocol.through', defaultMessage: '中转联运产品须知' },
];
const ARTICLES: SettingArticle[] = [
  ['lkxzId', { id: 'flights.protocol.domestic', defaultMessage: '国内旅客须知' }],
  ['gjlkxzId', { id: 'flights.protocol.international', defaultMessage: '国际旅客须知' }],
  ['ysztjId', { id: 'flights.protocol.carriage', defaultMessage: '运输总条件' }],
  ['lybjsgtptgId', { id: 'flights.protocol.illness', defaultMessage: '旅客因病/身故退票规定' }],
  ...TICKET_ARTICLES,
];
const ARTICLES_OF_PARENT: SettingArticle[] = [
  ['dqlkxzId', { id: 'flights.protocol.parentPassengers', defaultMessage: '旅客须知' }],
  ['dqysztjId', { id: 'flights.protocol.carriage', defaultMessage: '运输总条件' }],
  BATTERIES,
  ['dqwsgpxzId', { id: 'flights.protocol.online', defaultMessage: '网上购票须知' }],
  ['dqtywxpsmId', { id: 'flights.protocol.checkedGoods', defaultMessage: '托运危险品说明' }],
];

interface Rules {
  /** A flight of the parent carrier, which has its own notices. */
  isDQ: boolean;
  /** A through fare for connecting flights. */
  joinPrice: boolean;
}

/**
 * Returns `checkProtocol`, which shows the notices to read before booking and resolves to whether the user
 * continues, and the sheets to render.
 */
export function useProtocolModal({ isDQ, joinPrice }: Rules): [() => Promise<boolean>, ReactNode] {
  const { formatMessage } = useIntl();
  const settings = useAppConfig();
  /** Resolves the promise of `checkProtocol`. */
  const [asked, setAsked] = useState<{ answer: (goesOn: boolean) => void }>();
  const [article, setArticle] = useState<{ title: string; content?: string }>();
  const [isReading, setIsReading] = useState(false);

  const isAsked = usePersistFn(() => !!asked);
  const [open, isLoading] = useSubmit(async (row: SettingArticle) => {
    const [setting, title] = row;
    const { article: found } = await getApiItemContentArticleQuery({ id: settings[setting] as Id });
    // The user may have closed the notices meanwhile.
    if (!isAsked()) return;
    const name = formatMessage(title);
    setArticle({
      // Once open, the parent carrier's own articles have its name in their title.
      title:
        isDQ && row !== BATTERIES
          ? formatMessage({ id: 'flights.protocol.ofParent', defaultMessage: 'Dastrel{name}' }, { name })
          : name,
      content: found?.content,
    });
    setIsReading(true);
  });
  const answer = (goesOn: boolean) => {
    asked?.answer(goesOn);
    setAsked(undefined);
  };
  const articles = isDQ ? ARTICLES_OF_PARENT : [...(joinPrice ? [THROUGH_FARES] : []), ...ARTICLES];

  const sheets = (
    <>
      <CommonModal
        visible={!!asked}
        maskClosable={false}
        title={formatMessage({ id: 'flights.protocol.title', defaultMessage: '机票预订购票须知' })}
        onClose={() => answer(false)}
        style={styles.sheet}
        bodyStyle={styles.body}
        footerProps={{
          btnText: formatMessage({
            id: 'flights.protocol.confirm',
            defaultMessage: '我已阅读，继续预订',
          }),
          onPress: () => answer(true),
        }}
      >
        {articles.map(row => (
          <PressArea key={row[0]} onPress={() => open(row)} style={styles.row}>
            <Text style={styles.text}>
              {formatMessage(
                { id: 'flights.protocol.row', defaultMessage: '《{title}》' },
                { title: formatMessage(row[1]) },
              )}
            </Text>
            <Icon type="right" size={12} color={themes.$colorTextNote} />
          </PressArea>
        ))}
        <Loading toast visible={isLoading} />
      </CommonModal>
      <CommonModal
        visible={isReading}
        maskClosable={false}
        title={article?.title}
        onClose={() => setIsReading(false)}
        style={styles.sheet}
        bodyStyle={styles.body}
      >
        <HtmlContentView source={{ html: formatContet(article?.content) }} formatHtml={formatHtml} />
      </CommonModal>
    </>
  );
  return [() => new Promise(resolve => setAsked({ answer: resolve })), sheets];
}

const styles = createStyle({
  sheet: { height: '80%' },
  body: { paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    borderBottomWidth: 0.5,
    borderColor: '$colorBorder',
  },
  text: { text: 'body', flex: 1 },
});
