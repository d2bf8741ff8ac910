import { View } from 'react-native';
import { Section, useSay } from '@/kit/gallery/parts';
import { Toast } from '@/kit/toast/toast';
import { SectionItem } from '../settings/section-item';
import { settingsStyle } from '../settings/settings-style';
import { TipStrip } from '../settings/tip-strip';

export const title = 'SectionItem, TipStrip';

export default function SettingsStory() {
  const say = useSay();
  const press = () => Toast.info(say('已点击', 'Pressed'));
  return (
    <>
      <Section name="SectionItem">
        <View style={settingsStyle.card}>
          <SectionItem onPress={press}>{say('地址管理', 'Address book')}</SectionItem>
          <SectionItem extra="12.6M" onPress={press}>
            {say('清除缓存', 'Clear cache')}
          </SectionItem>
          <SectionItem last extra="v1.0.0">
            {say('版本号', 'Version')}
          </SectionItem>
        </View>
      </Section>
      <Section name="TipStrip">
        <TipStrip>
          {say('请下拉完整阅读同意书并完成签名', 'Please read the whole letter and sign it')}
        </TipStrip>
      </Section>
    </>
  );
}
