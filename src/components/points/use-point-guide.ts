import { useAppConfig } from '@/app/shell/contexts';
import { useIntl } from '@/i18n/intl';
import { NavigationService } from '@/platform/navigation';

/** Returns the article about points, and a function that opens it. */
export function usePointGuide() {
  const { formatMessage } = useIntl();
  const { jfsygzId: articleId } = useAppConfig();
  const title = formatMessage({ id: 'member.points.guide', defaultMessage: '积分手册' });
  return { title, articleId, open: () => NavigationService.navigate('Article', { title, articleId }) };
}
