import { View } from 'react-native';
import { Section, useSay } from '@/kit/gallery/parts';
import { HtmlContentView, RichTextBlock } from '../rich-text/html-content-view';
import { formatHtml } from '../rich-text/page-templates';

export const title = 'HtmlContentView, RichTextBlock';

const panel = { padding: 12, borderRadius: 8, backgroundColor: '#fff' };

export default function RichTextStory() {
  const say = useSay();
  const rules = say(
    '<p>起飞前 2 小时以上退票，收取票价的 10%。</p><ul><li>婴儿票不收取手续费</li><li>手续费不可用积分支付</li></ul>',
    '<p>Refunds up to 2 hours before departure cost 10% of the fare.</p><ul><li>Infants pay nothing</li><li>Fees can’t be paid with points</li></ul>',
  );
  const table = `<table width="100%"><tr><th>${say('舱位', 'Cabin')}</th><th>${say('行李', 'Baggage')}</th></tr><tr><td>Y</td><td>20 kg</td></tr><tr><td>C</td><td>30 kg</td></tr></table>`;
  return (
    <>
      <Section name="as high as the text">
        <RichTextBlock content={rules} style={panel} />
      </Section>
      <Section name="with a picture and a link">
        <RichTextBlock
          content={`<img src="/pictures/city/sanya.png"><p><a href="https://www.example.com">${say('查看详情', 'Read more')}</a></p>`}
          style={panel}
        />
      </Section>
      <Section name="formatHtml: tables">
        <HtmlContentView source={{ html: table }} formatHtml={formatHtml} style={panel} />
      </Section>
      <Section name="fill: fixed height, scrolls">
        <View style={[panel, { height: 120 }]}>
          <HtmlContentView fill source={{ html: rules.repeat(4) }} />
        </View>
      </Section>
    </>
  );
}
