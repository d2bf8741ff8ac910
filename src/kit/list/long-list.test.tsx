import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LongList } from './long-list';

test('only renders rows again whose item or `extraData` changed', () => {
  const renderItem = jest.fn(({ item }: { item: string }) => <Text>{item}</Text>);
  const page = (data: string[], price = 680) => (
    <LongList
      data={data}
      keyExtractor={String}
      renderItem={info => renderItem(info)}
      extraData={[price]}
      style={{ flex: 1 }}
    />
  );
  render(page(['QZ7605', 'QZ7606']));
  renderItem.mockClear();
  screen.rerender(page(['QZ7605', 'QZ7606']));
  expect(renderItem).not.toHaveBeenCalled();
  screen.rerender(page(['QZ7605', 'QZ7607']));
  screen.getByText('QZ7607');
  expect(renderItem).toHaveBeenCalledTimes(1);
  screen.rerender(page(['QZ7605', 'QZ7607'], 700));
  expect(renderItem).toHaveBeenCalledTimes(3);
});

test('shows all rows with the same key', () => {
  const records = ['QZ7605', 'QZ7606', 'QZ7607'].map(name => ({ id: undefined, name }));
  render(
    <LongList
      data={records}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <Text>{item.name}</Text>}
      style={{ flex: 1 }}
    />,
  );
  for (const { name } of records) screen.getByText(name);
});
