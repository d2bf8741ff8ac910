import { useLinkBuilder, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { NavigationService, type RouteParams } from '@/platform/navigation';
import { pickHarmless } from '@/utils/harmless-params';
import { createUserCheck } from '@/utils/logout';
import { useEnv } from './contexts';

/** Parses one route parameter. `Given` is the type that callers of `navigate` may pass. */
export interface Reader<Value, Given = Value> {
  (value: unknown): Value | undefined;
  given?: Given;
}
export type Shape = Record<string, Reader<unknown>>;
type Checked<S extends Shape> = { [Name in keyof S]: ReturnType<S[Name]> };

type Needed = { isNeeded: true };
type NeededIn<S extends Shape> = { [Name in keyof S]: S[Name] extends Needed ? Name : never }[keyof S];
type GivenTo<S extends Shape> = { [Name in keyof S]?: S[Name]['given'] } & {
  [Name in NeededIn<S>]: S[Name]['given'];
};
/** The parameters that a caller of `navigate` passes to a screen with these readers. */
export type NavigateParams<S extends Shape> =
  GivenTo<S> extends infer All ? { [Name in keyof All]: All[Name] } : never;

/** Makes a parameter required for callers of `navigate`. A link may still lack it. */
export const needed = <R extends Reader<unknown>>(read: R) => read as R & Needed;

// Parameters from links are always strings. Invalid values are read as undefined.

export const text: Reader<string, string | number> = value =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
export const number: Reader<number> = value => {
  const parsed = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof parsed === 'number' && Number.isFinite(parsed) ? parsed : undefined;
};
const FLAGS = new Map([
  ['true', true],
  ['1', true],
  ['false', false],
  ['0', false],
]);
export const flag: Reader<boolean> = value => FLAGS.get(String(value));
export const oneOf =
  <const Option extends string>(...options: Option[]): Reader<Option> =>
  value =>
    options.find(option => option === value);
const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** Checks per record whether its user is still logged in: the browser's Back can reopen screens of a previous user. */
const owners = new WeakMap<object, () => boolean>();

function isOfThisUser(record: object) {
  const isSameUser = owners.get(record) ?? createUserCheck();
  owners.set(record, isSameUser);
  return isSameUser();
}

/**
 * Reads a record, or a list of records, that another screen passes. Links can't set it: their values are strings or lists
 * of strings.
 */
export const handedOver =
  <Value extends object>(): Reader<Value> =>
  value =>
    [value].flat().every(isRecord) && isOfThisUser(value as Value) ? (value as Value) : undefined;

const NONE = {};

/**
 * Returns the parameters of the current screen:
 *
 *     export const params = { orderId: needed(text), tab: oneOf('all', 'paid') };
 *
 *     const { orderId, tab } = useRouteParams(params);
 *
 * Without readers it returns them unchecked.
 */
export function useRouteParams(): RouteParams;
export function useRouteParams<S extends Shape>(shape: S): Checked<S>;
export function useRouteParams(shape?: Shape): RouteParams {
  const params = (useRoute().params ?? NONE) as RouteParams;
  if (!shape) return params;
  return Object.fromEntries(Object.entries(shape).map(([name, read]) => [name, read(params[name])]));
}

export interface PageUrl {
  routeName?: string;
  /** URL path of the screen, without private parameters. */
  path?: string;
  /** The path as a full URL. */
  url?: string;
  params?: RouteParams;
}

/** Returns the address of the current page. It is empty during the first render. */
export function usePageUrl(): PageUrl {
  const { url: base = '' } = useEnv();
  const { name } = useRoute();
  const params = useRouteParams();
  const { buildHref } = useLinkBuilder();
  const [page, setPage] = useState<PageUrl>({});

  // The address doesn't follow later changes of the parameters.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    const path = buildHref(name, pickHarmless(params)) ?? '';
    setPage({ routeName: name ?? NavigationService.getCurrentNav()?.name, path, url: base + path, params });
  }, [base, name]);
  return page;
}
