import { act, renderHook } from '@testing-library/react-native';
import { createStore } from './create-store';

test('a shared store redraws those who read a field, and starts afresh', () => {
  const useStore = createStore({
    order: {} as { id?: number },
    shoppingKey: undefined as string | undefined,
  });
  const { result } = renderHook(() => useStore(store => store.shoppingKey));
  const { setOrder, setShoppingKey, init } = useStore.getState();

  act(() => setShoppingKey('k1'));
  setOrder({ id: 7 });
  expect(result.current).toBe('k1');
  expect(useStore.getState().order).toEqual({ id: 7 });

  act(init);
  expect(result.current).toBeUndefined();
  expect(useStore.getState().order).toEqual({});
});
