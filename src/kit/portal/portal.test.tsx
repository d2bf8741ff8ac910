/*
 * Checks both ways into a host: the `Portal` component, which follows its parent, and
 * `Portal.add`, which works by key.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createContext, useContext } from 'react';
import { Text } from 'react-native';
import { Portal } from './portal';

/**
 * Has to run before the portal mounts, because a portal copies the list of forwarded contexts on
 * its first render.
 */
const TripContext = Portal.forwardContext(createContext('nowhere'));
const Trip = () => <Text>to {useContext(TripContext)}</Text>;

/**
 * Without a trip, only the portal goes away. The host stays mounted, so the last check shows that
 * the portal removed its own layer.
 */
const app = (trip?: string) => (
  <Portal.Host>
    <TripContext value={trip ?? ''}>{trip ? <Portal>{<Trip />}</Portal> : null}</TripContext>
  </Portal.Host>
);

test('content in a portal follows its parent’s context and unmounts with it', () => {
  render(app('Paris'));
  expect(screen.getByText('to Paris')).toBeTruthy();
  screen.rerender(app('Rome'));
  expect(screen.getByText('to Rome')).toBeTruthy();
  screen.rerender(app());
  expect(screen.queryByText(/to/)).toBeNull();
});

test('an element added outside components stays until its key is removed', () => {
  render(<Portal.Host />);
  let key = 0;
  act(() => {
    // Removing an undefined key right after adding must leave the new layer in place.
    key = Portal.add(<Text>code</Text>);
    Portal.remove(undefined);
  });
  expect(screen.getByText('code')).toBeTruthy();
  act(() => {
    // The second call has no layer left to remove and must do nothing.
    Portal.remove(key);
    Portal.remove(key);
  });
  expect(screen.queryByText('code')).toBeNull();
});
