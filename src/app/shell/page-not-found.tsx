import { FormattedMessage } from '@/i18n/intl';
import { Empty } from './empty';

/** Shown for broken links. */
export const PageNotFound = () => (
  <Empty
    imgOpt={{ img: require('@/images/empty/content.png'), width: 160, height: 160 }}
    emptyLabel={<FormattedMessage id="common.busy.content" defaultMessage="抱歉，您访问的页面不存在" />}
  />
);
