/*
 * Shows a landing page with a visitor count, a link to the chat and a column of tiles. The tiles
 * are computed from the app's settings by `tilesOf` and drawn by `Tile`, which also handles the
 * presses. `Visitors` sends its own request and fills in the numbers later, so the rest of the
 * page doesn't wait for it. `FlyBasePage` puts the content in a scroll view, while the sky behind
 * it stays in place.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, Text, View } from 'react-native';
import { useAppConfig } from '@/app/shell/contexts';
import { useOnlineChat } from '@/app/shell/online-chat';
import { PageContainer } from '@/app/shell/page-container';
import { ScrollView } from '@/components/layout/scroll-view';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { inert } from '@/kit/inert';
import { postApiCampaignAccess } from '@/services/member';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import { Tile } from './tile';
import { tilesOf } from './tiles';

/** Shows the special flight products and the partners' offers. */
export default function FlyHome() {
  // Derived on each render, without a copy in state. The position serves as the key below, because
  // nothing stops the settings from naming the same `value` twice; the tiles keep no state that
  // could end up at the wrong position.
  const tiles = tilesOf(useAppConfig());
  return (
    <FlyBasePage>
      <Visitors />
      <Image source={require('@/images/fly-home/hero.png')} resizeMode="cover" style={styles.hero} />
      <Customer />
      <View style={styles.tiles}>
        {tiles.map((tile, index) => (
          <Tile key={index} tile={tile} />
        ))}
      </View>
    </FlyBasePage>
  );
}

/** Page frame with a sky in the background. */
const FlyBasePage = ({ children }: { children: ReactNode }) => (
  <PageContainer title="Korvana">
    <LinearGradient colors={['#3C7BE6', '#8DBBF7', '#CFE3FD']} style={styles.sky}>
      <Image source={require('@/images/fly-home/clouds.png')} resizeMode="cover" style={styles.clouds} />
      <View style={styles.haze} />
      <ScrollView contentContainerStyle={styles.content}>
        <Image
          source={require('@/images/logo.png')}
          resizeMode="contain"
          tintColor="#fff"
          style={styles.logo}
        />
        {children}
      </ScrollView>
    </LinearGradient>
  </PageContainer>
);

/** Shows the number of visitors. The request counts as a visit, so it must not repeat. */
function Visitors() {
  const { formatMessage } = useIntl();
  // `isOnShow: false` is there for the rule above: coming back to the screen must not send the
  // request again and count the same person twice.
  const { answer } = useRecord(postApiCampaignAccess, {}, { isOnShow: false, hasToast: true });
  // Until the answer arrives both figures are 0, but the block is inert and has an opacity of 0
  // then. It still takes up its space, so the picture below doesn't jump when the numbers appear.
  const { todayPeople = 0, totalPeople = 0 } = answer ?? {};
  // Returns an element instead of a number, so that the count gets its own size and color in the
  // middle of a translated sentence.
  const figure = (count: number) => <Text style={styles.figure}>{count}</Text>;
  return (
    <View {...inert(!answer)} style={[styles.visitors, !answer && styles.hidden]}>
      <FormattedMessage
        id="coupons.fly.today"
        defaultMessage="WOW! 您是今天第 {count} 位进入{park}的粉丝"
        values={{
          count: figure(todayPeople),
          park: formatMessage({ id: 'coupons.fly.park', defaultMessage: '云上乐园' }),
        }}
        style={styles.greeting}
      />
      <FormattedMessage
        id="coupons.fly.total"
        defaultMessage="请与{count}名粉丝一起遨游在乐园里开启您的飞行旅程吧!"
        values={{ count: figure(totalPeople) }}
        style={styles.greeting}
      />
    </View>
  );
}

/** Opens the chat with customer service. */
function Customer() {
  // The link is a value of the sentence around it, so each translation can put it where its
  // grammar needs it. Just these words react to a press, not the whole sentence.
  const { formatMessage } = useIntl();
  const openChat = useOnlineChat();
  return (
    <View style={styles.customer}>
      <FormattedMessage
        id="coupons.fly.help"
        defaultMessage="如有疑问 , 请联系 {chat} 获取帮助"
        values={{
          chat: (
            <Text role="link" onPress={() => openChat({ showTopInset: true })} style={styles.chat}>
              {formatMessage({ id: 'app.service.chat', defaultMessage: '在线客服' })}
            </Text>
          ),
        }}
        style={styles.help}
      />
      <FormattedMessage
        id="coupons.fly.helpHours"
        defaultMessage="(工作日：8:30-16:30, 周末及节假日除外)"
        style={styles.hours}
      />
    </View>
  );
}

/**
 * `clouds` and `haze` belong together: the haze fills the lowest 53 points and the clouds start at
 * 53, so a change of one needs the same change of the other. The negative margin of `customer`
 * pulls its text 25 points up over the lower edge of the hero picture.
 */
const styles = createStyle({
  sky: { flex: 1 },
  clouds: { position: 'absolute', right: 0, bottom: 53, left: 0, width: '100%', height: 106 },
  // Continues the lower edge of the clouds.
  haze: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 53,
    backgroundColor: 'rgba(255, 255, 255, 0.39)',
  },
  content: { paddingBottom: 80 },
  logo: { alignSelf: 'center', width: 200, height: 66 },
  visitors: { gap: 4, paddingHorizontal: 24 },
  hidden: { opacity: 0 },
  greeting: { text: 'body', color: '$white', textAlign: 'center' },
  figure: { text: 'figure', color: '#FFE27A' },
  hero: { width: '100%', height: 286 },
  customer: { gap: 4, marginTop: -25, paddingHorizontal: 24 },
  help: { text: 'body', textAlign: 'center' },
  chat: { color: '$primaryColor', textDecorationLine: 'underline' },
  hours: { text: 'small', textAlign: 'center' },
  tiles: { alignItems: 'center', gap: 20, paddingHorizontal: 12, paddingTop: 20 },
});
