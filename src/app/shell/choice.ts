import { useEffect, useState } from 'react';
import { NavigationService, useLeave } from '@/platform/navigation';
import { uuidV4 } from '@/platform/random';
import { usePersistFn } from '@/platform/use-persist-fn';
import { handedOver } from './route-params';

/** A request for a choice that one screen passes to another. */
export interface Choice<Value> {
  readonly id: string;
  /** Never set. Carries the type of the chosen value. */
  readonly of?: (value: Value) => void;
}

/** Callbacks of the screens that wait for a choice, by its id. */
const listeners = new Map<string, (value: never) => unknown>();

/**
 * Lets the user choose something on another screen and returns the result:
 *
 *     const address = useChoice((chosen: SavedAddress) => setAddress(chosen));
 *
 *     <PressArea onPress={() => NavigationService.navigate('SelectAddress', { choice: address })} />
 *
 * The other screen reads `choice: choiceOf<SavedAddress>()` and answers through `useAnswer(choice)`.
 */
export function useChoice<Value>(onChosen: (value: Value) => unknown): Choice<Value> {
  const [choice] = useState(() => ({ id: uuidV4() }));
  const listener = usePersistFn(onChosen);
  useEffect(() => {
    listeners.set(choice.id, listener);
    return () => {
      listeners.delete(choice.id);
    };
  }, [choice]);
  return choice;
}

/** Reads a `Choice` from the route parameters. */
export const choiceOf = <Value>() => handedOver<Choice<Value>>();

/**
 * Sends the chosen value without going back, for screens on which the user may choose again. Returns false if the
 * asking screen is gone.
 */
export function sendChoice<Value>(choice: Choice<Value> | undefined, value: Value) {
  const listener = listeners.get(choice?.id ?? '') as ((value: Value) => unknown) | undefined;
  listener?.(value);
  return !!listener;
}

/** Returns a function that goes back and sends the chosen value, unless the user has already left the screen. */
export function useAnswer<Value>(choice?: Choice<Value>) {
  const leave = useLeave();
  return (value: Value) =>
    leave(() => {
      NavigationService.pop();
      sendChoice(choice, value);
    });
}
