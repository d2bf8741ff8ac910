import { Text, View } from 'react-native';
import { Icon } from '../icon/icon';
import { IconSize } from '../icon/icon-svg';
import { Row, Section } from './parts';

export const title = 'Icon';

export default function IconStory() {
  const names = Object.keys(Icon.get('svg') ?? {}).filter(name => name !== 'viewBox');
  return (
    <>
      <Section name={Object.entries(IconSize).join(' ').replaceAll(',', ' ')}>
        <Row>
          {Object.keys(IconSize).map(size => (
            <Icon key={size} name="store" size={size as keyof typeof IconSize} />
          ))}
        </Row>
      </Section>
      <Section name="its own colours, one, one for each path">
        <Row>
          <Icon name="error" size="lg" />
          <Icon name="error" size="lg" color="#3267F0" />
          <Icon name="error" size="lg" color={['#222222', '#FFFFFF']} />
        </Row>
      </Section>
      <Section name={`all ${names.length}`}>
        <Row>
          {names.map(name => (
            <View key={name} style={{ alignItems: 'center', gap: 6, width: 76 }}>
              <Icon type={name} size={28} />
              <Text style={{ color: '#666', fontSize: 10, textAlign: 'center' }}>{name}</Text>
            </View>
          ))}
        </Row>
      </Section>
    </>
  );
}
