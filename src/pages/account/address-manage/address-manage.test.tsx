import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { logIn } from '@test/backend';
import { expectScreen, press } from '@test/person';
import { open, renderApp } from '@test/render-app';
import { renderInShell } from '@test/render-in-shell';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type ReactNode, useEffect, useState } from 'react';
import { Text } from 'react-native';
import { useCommonData } from '@/app/shell/common-data/common-data';
import AddressManage from '.';

const names = () => screen.getAllByText(/^林/).map(({ props }) => props.children);

test('moves the default to the top and deletes only others, after a question', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('AddressManage');
  await screen.findByText('139****1001');
  expect(names()).toEqual(['林建国', '林晓航']);
  expect(screen.getAllByText('删除')).toHaveLength(1);

  fireEvent.press(screen.getByRole('checkbox', { checked: false }));
  await waitFor(() => expect(names()).toEqual(['林晓航', '林建国']));

  fireEvent.press(screen.getByText('删除'));
  await press('确定');
  await waitFor(() => expect(names()).toEqual(['林晓航']));
  expect(world.accounts[0]?.addresses.map(({ id }) => id)).toEqual([40001, 40003]);
});

test('an address that can’t be deleted stays', async () => {
  const world = await renderApp({ loggedIn: true });
  await open('AddressManage');
  world.mood.failing = 'delete';
  await press('删除');
  await press('确定');
  await screen.findByText('系统繁忙，请稍后重试');
  expect(names()).toHaveLength(2);
});

test('opened for a choice with cards to edit, the way back leads to the choice first', async () => {
  await renderApp({ loggedIn: true });
  await open('SelectAddress', { selectedId: '40001', from: 'SFDoorToDoor' });
  await screen.findByText('选择收货地址');
  await press('返回');
  expect(await screen.findByRole('radio', { checked: true })).toHaveAccessibleName(/林晓航/);
  fireEvent.press(screen.getByLabelText('返回'));
  await expectScreen('Home');
});

const Stack = createNativeStackNavigator();
function LoggedIn({ children }: { children: ReactNode }) {
  const [ready, setReady] = useState(false);
  useEffect(() => void logIn().then(() => setReady(true)), []);
  return ready ? children : null;
}
function HandedOver() {
  const { preOrderCommonData, doorToDoorSelectedAd } = useCommonData();
  return <Text testID="handed over">{JSON.stringify({ preOrderCommonData, doorToDoorSelectedAd })}</Text>;
}

test.each([
  [undefined, { preOrderCommonData: { selectedInvoices: {}, selectedAddress: { id: 40002 } } }],
  ['SFDoorToDoor', { preOrderCommonData: { selectedInvoices: {} }, doorToDoorSelectedAd: { id: 40002 } }],
])('hands the chosen address to the screen that waits for it: %s', async (from, expected) => {
  await renderInShell(
    <LoggedIn>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name="SelectAddress"
            component={AddressManage}
            initialParams={{ routeName: 'SelectAddress', from }}
          />
        </Stack.Navigator>
      </NavigationContainer>
      <HandedOver />
    </LoggedIn>,
    { commonData: { preOrderCommonData: { selectedInvoices: {} } } },
  );
  await press(/林建国/);
  await waitFor(() =>
    expect(JSON.parse(screen.getByTestId('handed over').props.children)).toMatchObject(expected),
  );
});
