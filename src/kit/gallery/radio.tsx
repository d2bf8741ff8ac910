import { List } from '../list/list';
import { Radio } from '../radio/radio';
import { Row, Section, useSay } from './parts';

export const title = 'Radio';

export default function RadioStory() {
  const say = useSay();
  return (
    <>
      <Section name="single">
        <Row>
          <Radio>{say('未选', 'Unchecked')}</Radio>
          <Radio defaultChecked>{say('已选', 'Checked')}</Radio>
          <Radio position="left" defaultChecked>
            {say('图标在左', 'Glyph at the left')}
          </Radio>
          <Radio disabled>{say('禁用', 'Disabled')}</Radio>
          <Radio disabled defaultChecked>
            {say('禁用已选', 'Disabled, checked')}
          </Radio>
        </Row>
      </Section>
      <Section name="group of options">
        <Radio.Group
          value="person"
          options={[
            { label: say('个人', 'Person'), value: 'person' },
            { label: say('企业', 'Company'), value: 'business' },
            { label: say('机关', 'Authority'), value: 'authority', disabled: true },
          ]}
        />
      </Section>
      <Section name="group of radios, in a column">
        <Radio.Group direction="column" defaultValue={0} style={{ gap: 16 }}>
          {[say('行程变更', 'Change of plans'), say('航班延误', 'Delayed flight')].map((reason, index) => (
            <Radio key={index} value={index} position="left">
              {reason}
            </Radio>
          ))}
        </Radio.Group>
      </Section>
      <Section name="rows">
        <List>
          <Radio.RadioItem defaultChecked>{say('支付宝', 'Alipay')}</Radio.RadioItem>
          <Radio.RadioItem position="left">{say('微信支付', 'WeChat Pay')}</Radio.RadioItem>
          <Radio.RadioItem disabled>{say('银联', 'UnionPay')}</Radio.RadioItem>
        </List>
      </Section>
    </>
  );
}
