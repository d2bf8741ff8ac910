/*
 * Renders the closing notes of an order page: the contact, the reminders sent with the order and
 * the advice for the day of travel. The three sections are independent and take their data from
 * props, while article ids and the host come from the app's contexts. The contact and the
 * reminders vanish when there is nothing to show, whereas the travel advice is always there.
 */
import { Text } from 'react-native';
import { useAppConfig, useEnv } from '@/app/shell/contexts';
import { Fact, Row, Section } from '@/components/page/section';
import { useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { NavigationService, type PlainRouteName } from '@/platform/navigation';
import type { FlightOrder } from '@/services/types/flight/orders';
import { hidePhone } from '@/utils/identity';
import { jumpTo } from '@/utils/link-navigation';
import { createStyle } from '@/utils/theme';

export function ContactSection({ contact }: { contact: FlightOrder['orderContact'] }) {
  const { formatMessage } = useIntl();
  // The hook above has to run before this return, so that the order of hooks stays the same when a
  // contact appears after a refetch.
  if (!contact) return null;
  return (
    <Section title={formatMessage({ id: 'tickets.contact.title', defaultMessage: '联系人' })}>
      <Fact label={contact.name}>{hidePhone(contact.telephone)}</Fact>
    </Section>
  );
}

/** Notes for travellers from the back end. */
export function ReminderSection({ reminder = [] }: Pick<FlightOrder, 'reminder'>) {
  const { formatMessage } = useIntl();
  const { host = '' } = useEnv();
  if (!reminder.length) return null;

  /** `url` is a path of the app, a web address or the name of a screen. */
  function show(url: string, title?: string) {
    // A leading slash or a web scheme, in upper or lower case, goes to `jumpTo`; '/notice' is an
    // example. Anything else, such as 'Orders', is taken as a screen name. The cast checks nothing
    // at run time, so the back end has to send a name that the navigator knows.
    if (/^(\/|https?:)/i.test(url)) jumpTo({ path: url, host, title });
    else NavigationService.navigate(url as PlainRouteName);
  }
  return (
    <Section isList title={formatMessage({ id: 'tickets.reminder.title', defaultMessage: '注意事项' })}>
      {reminder.map(({ title, url }, index) => (
        <Row key={index} label={title} onPress={url ? () => show(url, title) : undefined} />
      ))}
    </Section>
  );
}

export function TravelTips({ isInter }: { isInter: boolean }) {
  const { formatMessage } = useIntl();
  const { ysztjId, gjysztjId } = useAppConfig();
  // The flag picks the article, its title and the advice together, and the two texts differ in
  // substance: check-in closes 50 minutes before an international departure but 40 before a
  // domestic one. Without a configured id the link is left out and the advice remains.
  const articleId = isInter ? gjysztjId : ysztjId;
  const title = isInter
    ? formatMessage({ id: 'tickets.tips.foreignTerms', defaultMessage: 'Korvana（国际）运输总条件' })
    : formatMessage({ id: 'tickets.tips.terms', defaultMessage: 'Korvana（国内）运输总条件' });
  return (
    <Section title={formatMessage({ id: 'tickets.tips.title', defaultMessage: '出行提示' })}>
      <Text style={styles.text}>
        {isInter
          ? formatMessage({
              id: 'tickets.tips.foreign',
              defaultMessage:
                '请您于航班起飞前2小时到达机场办理乘机手续。值机柜台一般于航班预计起飞时间前50分钟截止办理，登机口一般于起飞前20分钟关闭，具体以各机场规定为准。禁止或限制携带的物品，请参阅《Korvana旅客、行李国际运输总条件》第十条。',
            })
          : formatMessage({
              id: 'tickets.tips.domestic',
              defaultMessage:
                '请您于航班起飞前2小时到达机场办理乘机手续。值机柜台一般于航班预计起飞时间前40分钟截止办理，登机口一般于起飞前20分钟关闭，具体以各机场规定为准。禁止或限制携带的物品，请参阅《Korvana运输总条件》第四十四条。',
            })}
      </Text>
      {articleId ? (
        <PressArea hitSlop={8} onPress={() => NavigationService.navigate('Article', { title, articleId })}>
          <Text style={styles.link}>{title}&gt;&gt;</Text>
        </PressArea>
      ) : null}
    </Section>
  );
}

const styles = createStyle({
  text: { text: 'hint' },
  link: { text: 'small', color: '$primaryColor' },
});
