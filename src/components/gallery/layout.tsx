/*
 * Shows the layout helpers: Wrapper with two pairs of colours, a Touchable card that answers with
 * a toast, and a ScrollView with numbered rows. Each example sets its own size, padding and
 * corners through `style`.
 */
import { Text, View } from 'react-native';
import { Section, useSay } from '@/kit/gallery/parts';
import { Toast } from '@/kit/toast/toast';
import { ScrollView } from '../layout/scroll-view';
import { Touchable } from '../layout/touchable';
import { Wrapper } from '../layout/wrapper';

export const title = 'Layout';

/**
 * The list has to be taller than its frame to scroll. The padding alone gives 12 rows × 24 = 288,
 * against a height of 96, so it scrolls at any font size. The index can serve as the key because
 * the rows never change their order.
 */
export default function LayoutStory() {
  const say = useSay();
  return (
    <>
      <Section name="Wrapper">
        <Wrapper start="#FC49B3" end="#EC008C" style={{ padding: 12, borderRadius: 18 }}>
          <Text style={{ color: '#fff', textAlign: 'center' }}>{say('分享赚钱', 'Share and earn')}</Text>
        </Wrapper>
        <Wrapper start="#FFDBA5" end="#FFC47D" style={{ width: 96, padding: 4, borderRadius: 12 }}>
          <Text style={{ color: '#4D2C05', fontSize: 12, textAlign: 'center' }}>
            {say('去认证', 'Certify')}
          </Text>
        </Wrapper>
      </Section>
      <Section name="Touchable doesn't dim">
        <Touchable
          onPress={() => Toast.info(say('已点击', 'Pressed'))}
          style={{ padding: 16, borderRadius: 8, backgroundColor: '#fff' }}
        >
          <Text>{say('点击卡片', 'Press this card')}</Text>
        </Touchable>
      </Section>
      <Section name="ScrollView without bars">
        <ScrollView style={{ height: 96, borderRadius: 8, backgroundColor: '#fff' }}>
          {Array.from({ length: 12 }, (_, index) => (
            <View key={index} style={{ padding: 12 }}>
              <Text>{index + 1}</Text>
            </View>
          ))}
        </ScrollView>
      </Section>
    </>
  );
}
