import { Text, useWindowDimensions, View } from 'react-native';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Carousel } from '@/kit/carousel/carousel';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';
import { ProductImage } from '../image/product-image';
import { formatReward } from './format-reward';
import { InvitationCard, PosterCard } from './poster-card';
import type { ShareInfo, ShareRequest } from './share-request';

/** "poster" shares a picture, "imageText" a card that opens the mini program. */
export type ShareMode = 'poster' | 'imageText';

const MODES = ['poster', 'imageText'] as const;
const TITLES = {
  poster: { id: 'app.share.poster', defaultMessage: '海报分享' },
  imageText: { id: 'app.share.imageText', defaultMessage: '图文分享' },
} as const;

interface ShareCardProps extends Required<Pick<ShareRequest, 'type' | 'shareInfo'>> {
  options?: ShareRequest['options'];
  mode: ShareMode;
  onChange: (mode: ShareMode) => void;
  poster: { url?: string; hasFailed: boolean; onRetry: () => void };
  onSave: () => void;
}

/** Preview of what a distributor shares. Swiping selects the mode. */
export function ShareCard({ type, shareInfo, options, mode, onChange, poster, onSave }: ShareCardProps) {
  const { formatMessage } = useIntl();
  const width = useWindowDimensions().width - 24;
  const cards = {
    poster: <PosterCard {...poster} onSave={onSave} />,
    imageText: <MiniProgramCard shareInfo={shareInfo} hasDesc={type === 'shop'} />,
  };
  return (
    <View style={styles.panel}>
      <Heading type={type} options={options} />
      {type === 'person' ? (
        <View style={styles.frame}>
          <InvitationCard shareInfo={shareInfo} onSave={onSave} />
        </View>
      ) : (
        <Carousel
          itemWidth={218}
          selectedIndex={MODES.indexOf(mode)}
          afterChange={index => onChange(MODES[index] ?? 'poster')}
          sliderWidth={width}
          style={{ width, height: 228 }}
        >
          {MODES.map(each => (
            <PressArea
              key={each}
              role="radio"
              aria-checked={each === mode}
              aria-label={formatMessage(TITLES[each])}
              onPress={() => onChange(each)}
              style={styles.frame}
            >
              {cards[each]}
            </PressArea>
          ))}
        </Carousel>
      )}
      <Text style={styles.mode}>{formatMessage(TITLES[mode])}</Text>
    </View>
  );
}

function Heading({ type, options }: Pick<ShareCardProps, 'type' | 'options'>) {
  const { formatMessage } = useIntl();
  const reward = type === 'item' ? formatReward(options, formatMessage) : undefined;
  return (
    <View style={styles.heading}>
      {type === 'person' ? (
        <FormattedMessage
          id="app.share.chooseInvitation"
          defaultMessage="请选择邀请方式"
          style={styles.title}
        />
      ) : reward ? (
        <>
          <FormattedMessage
            id="app.share.chooseAndEarn"
            defaultMessage="请选择分享方式，分享后预计最高可赚{reward}"
            values={{ reward: <Text style={styles.reward}>{reward}</Text> }}
            style={styles.title}
          />
          <FormattedMessage
            id="app.share.commission"
            defaultMessage="佣金可在“分销员中心”中查看"
            style={styles.note}
          />
        </>
      ) : (
        <FormattedMessage id="app.share.choose" defaultMessage="请选择分享方式" style={styles.title} />
      )}
    </View>
  );
}

interface MiniProgramCardProps {
  shareInfo: ShareInfo;
  hasDesc: boolean;
}

/** Preview of the card in a chat. */
function MiniProgramCard({ shareInfo: { title, desc, image }, hasDesc }: MiniProgramCardProps) {
  return (
    <View style={styles.miniProgram}>
      <View style={styles.texts}>
        <Text numberOfLines={hasDesc ? 1 : 2} maxFontSizeMultiplier={1.2} style={styles.name}>
          {title}
        </Text>
        {hasDesc ? (
          <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.desc}>
            {desc}
          </Text>
        ) : null}
      </View>
      <ProductImage src={image} size={36} style={styles.thumbnail} />
    </View>
  );
}

const styles = createStyle({
  panel: { width: '100%', paddingBottom: 12, borderRadius: 12, backgroundColor: '$white' },
  heading: { minHeight: 58, alignItems: 'center', justifyContent: 'center', padding: 8 },
  title: { text: 'body', textAlign: 'center' },
  reward: { color: '$primaryColor', fontWeight: '600' },
  note: { text: 'hint', textAlign: 'center' },
  frame: {
    alignSelf: 'center',
    width: 210,
    height: 228,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$radius_common',
    backgroundColor: '$colorBackground',
  },
  mode: { text: 'note', marginTop: 12, textAlign: 'center' },
  miniProgram: {
    width: 186,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 4,
    backgroundColor: '$white',
  },
  texts: { flex: 1 },
  name: { text: 'small' },
  desc: { text: 'hint', marginTop: 2, lineHeight: 16 },
  thumbnail: { borderRadius: 4 },
});
