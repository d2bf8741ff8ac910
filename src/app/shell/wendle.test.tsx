import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { Text, View } from 'react-native';
import { plugin, Wendle } from './wendle';

const named = (name: string) => {
  const Named = ({ suffix = '', children }: { suffix?: string; children?: ReactNode }) => (
    <View>
      <Text>{name + suffix}</Text>
      {children}
    </View>
  );
  return Named;
};
const entry = (name: string) => plugin(named(name));

async function compose(host: Wendle, mode: 'all' | 'intercept' | 'origin') {
  host.AppElement = <Text>app</Text>;
  render((await host.render(mode)) as ReactElement);
  return screen.getAllByText(/./).map(({ props }) => props.children);
}

test.each([
  ['all', ['a', 'b', 'c', 'd', 'e', 'app']],
  ['origin', ['a', 'b', 'e', 'app']],
  ['intercept', ['c', 'd', 'app']],
] as const)('mode "%s" nests its plug-ins in the order of registration', async (mode, names) => {
  const host = new Wendle()
    .plugin(entry('from an earlier attempt'))
    .reset()
    .plugin(entry('a'))
    .plugin(Promise.resolve(entry('b')))
    .plugin(() => entry('c'), true)
    .plugin(async () => entry('d'), true)
    .plugin(entry('e'), true);
  expect(await compose(host, mode)).toEqual(names);
});

test('a trigger only changes the props of plug-ins that subscribe to it', async () => {
  const host = new Wendle()
    .plugin(plugin(named('a'), { suffix: '1' }, { rename: (suffix: string) => ({ suffix }) }))
    .plugin(plugin(named('b'), { suffix: '1' }));
  await compose(host, 'all');
  let renamed: Promise<void> | undefined;
  await act(async () => {
    renamed = host.trigger<{ suffix: string }>('rename', ({ suffix }) => `${suffix}2`);
  });
  await renamed;
  await host.trigger('nobody listens', () => expect(true).toBe(false));
  expect(screen.getByText('a12')).toBeTruthy();
  expect(screen.getByText('b1')).toBeTruthy();
});

test('renders nothing if a plug-in fails', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const host = new Wendle().plugin(async () => Promise.reject(new Error('no')));
  expect(await host.render()).toBeUndefined();
  log.mockRestore();
});
