/*
 * Gives the inviter a personal link to the campaign, as a QR code and as text to copy. The route
 * parameters identify the play, the server returns an invite code for it, and both together form
 * the query of the link. Until the code has arrived, the card holds a tile of the same size that
 * shows the progress or offers another attempt. A refusal by the server is also explained in a
 * message.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useEnv } from '@/app/shell/contexts';
import { useRouteParams } from '@/app/shell/route-params';
import { RNBarcode } from '@/components/barcode/barcode';
import { PelsaClipboard } from '@/components/clipboard/pelsa-clipboard';
import { Icon } from '@/components/icon/icon';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { Loading } from '@/kit/loading/loading';
import { PressArea } from '@/kit/press-area';
import { NavigationService } from '@/platform/navigation';
import { getShareCode } from '@/services/sign-up';
import type { SignUpPlay } from '@/services/types/sign-up';
import { useRecord } from '@/utils/hooks/use-record';
import { readJson } from '@/utils/read-json';
import { createStyle } from '@/utils/theme';
import { isRefusal, recruitParams, showParticipationError, useCampaign } from '../recruit/campaign';
import { CampaignPage } from '../recruit/campaign-page';

export const params = recruitParams;

/**
 * The server wraps the code in JSON text: a `result` of `{"inviteCode":"A1"}` yields `A1`.
 */
const getInviteCode = async (play: SignUpPlay) => {
  const { result } = await getShareCode(play);
  return readJson<{ inviteCode: string }>(result).inviteCode;
};

/** Lets users invite their friends with a QR code or a link. */
export default function SignUpRecruit() {
  const { formatMessage } = useIntl();
  const { url = '' } = useEnv();
  const { campaignId, playInstanceId, executeType } = useRouteParams(params);
  const campaign = useCampaign(playInstanceId);
  const play = { playInstanceId, campaignId, executeType };
  // All three parameters are needed to request a code. If one is missing, `useRecord` gets
  // undefined in place of the play.
  const code = useRecord(getInviteCode, campaignId && playInstanceId && executeType ? play : undefined);
  const { error } = code;
  // Runs after a render in which the error has changed, so that other renders don't repeat the
  // message. Failures that aren't refusals show no message here; the tile with the refresh icon
  // remains for them.
  useEffect(() => {
    if (isRefusal(error)) showParticipationError(error);
  }, [error]);

  // The order of the fields is the order in the query. Before the code arrives, `inviteCode` is
  // undefined and becomes an empty value, but such a link isn't shown, since both the QR code and
  // the copy button wait for `code.answer`.
  const fields = Object.entries({ ...play, inviteCode: code.answer });
  // Values are encoded so that characters such as `&` can't split the query: `a&b` becomes
  // `a%26b`. The names are fixed and need no encoding.
  const link = `${url}/mactivity/sign-up-recruit/share?${fields
    .map(([name, value = '']) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;
  return (
    <CampaignPage
      name={formatMessage({ id: 'coupons.recruit.title', defaultMessage: '招募报名活动' })}
      campaign={campaign}
      audience="inviter"
      records={{
        label: formatMessage({ id: 'coupons.recruit.invitations', defaultMessage: '邀请记录' }),
        onPress: () => NavigationService.push('SignUpRecruitInviteList', play),
      }}
    >
      <View style={styles.card}>
        {code.answer ? (
          <RNBarcode
            value={link}
            size={176}
            logo={require('@/images/app-icon.png')}
            logoSize={40}
            logoBorderRadius={8}
          />
        ) : (
          <PressArea onPress={code.refresh} disabled={code.loading} style={styles.tile}>
            {code.loading ? (
              <Loading />
            ) : (
              <>
                <Icon type="refresh" size={30} style={styles.refresh} />
                <FormattedMessage
                  id="coupons.recruit.again"
                  defaultMessage="重新获取二维码"
                  style={styles.refresh}
                />
              </>
            )}
          </PressArea>
        )}
      </View>
      {code.answer ? (
        <PelsaClipboard text={link} style={styles.copy}>
          <FormattedMessage
            id="coupons.recruit.copy"
            defaultMessage="复制链接邀请好友"
            style={styles.copyText}
          />
        </PelsaClipboard>
      ) : null}
    </CampaignPage>
  );
}

/**
 * `tile` measures 176 by 176 like the QR code that replaces it, so the card keeps its size when
 * the code appears.
 */
const styles = createStyle({
  card: {
    alignItems: 'center',
    marginTop: 80,
    padding: 20,
    borderRadius: '$radius_common',
    backgroundColor: '$white',
  },
  copy: {
    alignSelf: 'center',
    minWidth: 180,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 18,
    backgroundColor: '$primaryColorRed',
  },
  copyText: { text: 'title', color: '$white' },
  tile: {
    width: 176,
    height: 176,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: '$radius_sm',
    backgroundColor: '$lightGrayBg',
  },
  refresh: { text: 'quiet' },
});
