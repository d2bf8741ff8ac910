/*
 * Renders one row with a link to the check-in rules and a sentence on how far the search by
 * document reaches. Pressing the link opens a dialog whose visibility is kept here, and the
 * dialog's own close event resets it. The rules are a single translated message, into which the
 * service number is inserted as a value.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CommonModal } from '@/app/shell/common-modal';
import { SERVICE_PHONE } from '@/app/shell/contact-sheet';
import { FormattedMessage, useIntl } from '@/i18n/intl';
import { PressArea } from '@/kit/press-area';
import { createStyle } from '@/utils/theme';

/** Notes below the search by document: its range, and the check-in rules. */
export function ProcessNotice({ tip = true }: { tip?: boolean }) {
  const { formatMessage } = useIntl();
  // Closed until the link is pressed. Without the link nothing sets this to true, so the dialog
  // stays shut.
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // An empty View replaces a hidden link because the row spreads its items: without it, the
  // sentence would move from the right edge to the left. The sentence itself does not depend on
  // tip.
  return (
    <View style={styles.row}>
      {tip ? (
        <PressArea hitSlop={12} onPress={() => setIsOpen(true)}>
          <FormattedMessage id="tickets.checkIn.tips" defaultMessage="温馨提示" style={styles.link} />
        </PressArea>
      ) : (
        <View />
      )}
      <FormattedMessage
        id="tickets.checkIn.threeDays"
        defaultMessage="使用证件号只能查询3日航班"
        style={styles.text}
      />
      <CommonModal
        visible={isOpen}
        title={formatMessage({ id: 'tickets.checkIn.tips', defaultMessage: '温馨提示' })}
        onClose={close}
        bodyStyle={styles.rules}
      >
        <Text style={styles.rule}>
          {formatMessage(
            {
              id: 'tickets.checkIn.rules',
              defaultMessage:
                '1.支持Korvana实际承运的航班进行网上选座与值机。\n\n2.如遇特殊情况，Korvana将关闭网上选座值机功能，以上情况敬请谅解。\n\n3.您选定的座位存在被取消的可能，如遇此情况，请抵达现场后联系人工值机柜台处理。\n\n4.申请过特殊服务的旅客，请于乘机当日至值机柜台办理（先办理手续后再领取登机牌），目前不支持婴儿、无成人陪伴儿童、军残旅客、警残旅客、轮椅旅客办理网上选座值机手续。\n\n5.已完成值机的旅客，若需办理机票退改签，请先取消值机，再进行退改签操作。\n\n6.部分特殊座位无法网值，如已无可选择座位，建议您提前到达机场值机柜台办理。\n\n7.如有其他疑问或需帮助，请联系Korvana在线客服或拨打客服电话：{phone}。',
            },
            { phone: SERVICE_PHONE },
          )}
        </Text>
      </CommonModal>
    </View>
  );
}

const styles = createStyle({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  link: { text: 'link', textDecorationLine: 'underline' },
  text: { text: 'body' },
  rules: { paddingHorizontal: 16 },
  rule: { text: 'body', paddingBottom: 24 },
});
