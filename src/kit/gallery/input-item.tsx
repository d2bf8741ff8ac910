import { useState } from 'react';
import { Text, View } from 'react-native';
import { Button } from '../button/button';
import { Icon } from '../icon/icon';
import { InputItem } from '../input-item/input-item';
import { Section, useSay } from './parts';

export const title = 'Input item';

export default function InputItemStory() {
  const say = useSay();
  const [wrong, setWrong] = useState(false);
  return (
    <>
      <Section name="one line">
        <InputItem>{say('姓名', 'Name')}</InputItem>
        <InputItem alignment="left" defaultValue="13800138000" keyboardType="number-pad">
          {say('手机号', 'Phone')}
        </InputItem>
        <InputItem
          alignment="left"
          placeholder={say('短信验证码', 'Code from the message')}
          extra={<Text style={{ color: '#0F2063' }}>{say('获取验证码', 'Send code')}</Text>}
        >
          {say('验证码', 'Code')}
        </InputItem>
        <InputItem disabled value={say('身份证', 'Identity card')} extra={<Icon name="right" size={16} />}>
          {say('证件类型', 'Document')}
        </InputItem>
      </Section>
      <Section name="message under the row">
        <View>
          <InputItem
            type={wrong ? 'error' : 'normal'}
            message={wrong ? say('请输入正确的票号', 'Enter a valid ticket number') : undefined}
          >
            {say('票号', 'Ticket number')}
          </InputItem>
        </View>
        <Button onPress={() => setWrong(!wrong)}>{say('检查', 'Check')}</Button>
      </Section>
      <Section name="message in a popover">
        <InputItem
          popover
          message={say(
            '票号由十三位数字组成，印在行程单的右上角。',
            'The ticket number has 13 digits; it stands at the top right of the itinerary.',
          )}
        >
          {say('票号', 'Ticket number')}
        </InputItem>
      </Section>
      <Section name="text area with a counter">
        <InputItem
          inline={false}
          rows={4}
          count={50}
          placeholder={say('请描述您的问题', 'Describe the problem')}
        >
          {say('意见反馈', 'Feedback')}
        </InputItem>
      </Section>
      <Section name="one row with a line, and growing with its text">
        <InputItem inline={false} showUnderLine placeholder={say('金额', 'Amount')} />
        <InputItem inline={false} autoHeight />
      </Section>
    </>
  );
}
