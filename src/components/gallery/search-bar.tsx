import { useState } from 'react';
import { Text } from 'react-native';
import { Section, useSay } from '@/kit/gallery/parts';
import { SearchBar } from '../search-bar/search-bar';

export const title = 'SearchBar';

export default function SearchBarStory() {
  const say = useSay();
  const [heard, setHeard] = useState('');
  const placeholder = say('请输入关键字', 'Type a keyword');
  return (
    <>
      <Section name="search, clear, cancel">
        <SearchBar
          placeholder={placeholder}
          showCancelButton
          cancelText={say('取消', 'Cancel')}
          onChange={text => setHeard(`onChange ${text}`)}
          onSubmit={text => setHeard(`onSubmit ${text}`)}
          onClear={() => setHeard('onClear')}
          onCancel={() => setHeard('onCancel')}
        />
        <Text>{heard}</Text>
      </Section>
      <Section name="with a text, disabled, without icons">
        <SearchBar defaultValue={say('旅行箱', 'Suitcase')} />
        <SearchBar placeholder={placeholder} disabled />
        <SearchBar defaultValue={say('旅行箱', 'Suitcase')} searchIcon={false} clearIcon={false} />
      </Section>
    </>
  );
}
