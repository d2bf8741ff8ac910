import { useEffect, useState } from 'react';
import { NavigationService, useLeave } from '@/platform/navigation';
import { uuidV4 } from '@/platform/random';
import { usePersistFn } from '@/platform/use-persist-fn';
import { handedOver } from './route-params';

/** What one screen asks another to choose. */
export interface Choice<Value> {
  readonly id: string;
  /** Never there. It tells the compiler what is chosen. */
  readonly of?: (value: Value) => void;
}

/** Screens that wait for a choice, by its id. */
const askers = new Map<string, (value: never) => unknown>();

/**
 * Lets people choose something on another screen and come back with it:
 *
 *     const address = useChoice((chosen: SavedAddress) => setAddress(chosen));
 *
 *     <PressArea onPress={() => NavigationService.navigate('SelectAddress', { choice: address })} />
 *
 * The other screen reads `choice: choiceOf<SavedAddress>()` and answers through `useAnswer(choice)`.
 */
export function useChoice<Value>(onChosen: (value: Value) => unknown): Choice<Value> {
  const [choice] = useState(() => ({ id: uuidV4() }));
  const tell = usePersistFn(onChosen);
  useEffect(() => {
    askers.set(choice.id, tell);
    return () => {
      askers.delete(choice.id);
    };
  }, [choice]);
  return choice;
}

/** Reads the parameter that says who has asked. */
export const choiceOf = <Value>() => handedOver<Choice<Value>>();

/**
 * Hands over a choice without going back, for a screen on which people may choose again. False when nothing waits for
 * it any more.
 */
export function sendChoice<Value>(choice: Choice<Value> | undefined, value: Value) {
  const tell = askers.get(choice?.id ?? '') as ((value: Value) => unknown) | undefined;
  tell?.(value);
  return !!tell;
}

/** Goes back with what was chosen. It does nothing once people have left by themselves. */
export function useAnswer<Value>(choice?: Choice<Value>) {
  const leave = useLeave();
  return (value: Value) =>
    leave(() => {
      NavigationService.pop();
      sendChoice(choice, value);
    });
}
