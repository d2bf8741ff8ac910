import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { Flex } from '../flex/flex';
import { Section } from './parts';

export const title = 'Flex';

const looks: ComponentProps<typeof Flex>[] = [
  {},
  { justify: 'between' },
  { justify: 'around' },
  { justify: 'end' },
  { align: 'start' },
  { align: 'stretch' },
  { direction: 'column' },
  { wrap: 'wrap' },
];

const Box = ({ height }: { height: number }) => (
  <View style={{ width: 64, minHeight: height, backgroundColor: '#8FA3C8' }} />
);

export default function FlexStory() {
  return (
    <>
      {looks.map((look, index) => (
        <Section key={index} name={Object.entries(look).join(' ').replaceAll(',', '=') || 'a bare Flex'}>
          <Flex {...look} style={{ gap: 4, backgroundColor: '#fff' }}>
            <Box height={24} />
            <Box height={40} />
            <Box height={32} />
            {look.wrap ? [1, 2, 3].map(key => <Box key={key} height={24} />) : null}
          </Flex>
        </Section>
      ))}
      <Section name="Flex.Item: 1, 2, 1">
        <Flex style={{ gap: 4 }}>
          {[1, 2, 1].map((share, index) => (
            <Flex.Item key={index} flex={share} style={{ padding: 8, backgroundColor: '#8FA3C8' }}>
              <Text style={{ color: '#fff', textAlign: 'center' }}>{share}</Text>
            </Flex.Item>
          ))}
        </Flex>
      </Section>
    </>
  );
}
