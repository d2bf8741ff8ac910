import { DatePicker } from '../date-picker/date-picker';
import { List } from '../list/list';
import { Picker } from '../picker/picker';
import { Section, useSay } from './parts';

export const title = 'Picker';

export default function PickerStory() {
  const say = useSay();
  const cards = [
    { label: say('信用卡', 'Credit card'), value: 1 },
    { label: say('借记卡', 'Debit card'), value: 0 },
  ];
  const regions = [
    {
      label: say('海南', 'Hainan'),
      value: 46,
      children: [
        {
          label: say('海口', 'Haikou'),
          value: 4601,
          children: [
            { label: say('秀英区', 'Xiuying'), value: 460105 },
            { label: say('美兰区', 'Meilan'), value: 460108 },
          ],
        },
        { label: say('三亚', 'Sanya'), value: 4602 },
      ],
    },
    {
      label: say('北京', 'Beijing'),
      value: 11,
      children: [{ label: say('朝阳区', 'Chaoyang'), value: 110105 }],
    },
  ];
  const hours = Array.from({ length: 24 }, (_, hour) => `${hour}:00`);
  return (
    <>
      <Section name="options, independent wheels, a tree">
        <List>
          <Picker
            data={cards}
            title={say('银行卡类型', 'Kind of card')}
            placeholder={say('请选择', 'Please select')}
          >
            <List.Item arrow="horizontal" disabled={false}>
              {say('银行卡类型', 'Kind of card')}
            </List.Item>
          </Picker>
          <Picker data={[hours, hours]} value={['8:00', '18:00']} maskClosable>
            <List.Item arrow="horizontal" disabled={false} extraStyle={{ maxWidth: 240 }}>
              {say('起飞时段', 'Time of departure')}
            </List.Item>
          </Picker>
          <Picker cascader data={regions} value={[46, 4601, 460108]}>
            <List.Item arrow="horizontal" disabled={false} extraStyle={{ maxWidth: 240 }}>
              {say('地区', 'Region')}
            </List.Item>
          </Picker>
        </List>
      </Section>
      <Section name="dates and times">
        <List>
          {(['date', 'month', 'year', 'time', 'datetime'] as const).map(mode => (
            <DatePicker key={mode} mode={mode} title={mode}>
              <List.Item arrow="horizontal" disabled={false} extraStyle={{ maxWidth: 240 }}>
                {mode}
              </List.Item>
            </DatePicker>
          ))}
          <DatePicker
            mode="date"
            format="YYYY-MM-DD"
            value={new Date(2024, 0, 31)}
            minDate={new Date(2020, 2, 15)}
            maxDate={new Date(2026, 5, 30)}
          >
            <List.Item arrow="horizontal" disabled={false} extraStyle={{ maxWidth: 240 }}>
              {say('有效期（2020-03-15 至 2026-06-30）', '15 March 2020 to 30 June 2026')}
            </List.Item>
          </DatePicker>
        </List>
      </Section>
    </>
  );
}
