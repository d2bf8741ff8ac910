import { useLinkBuilder, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { NavigationService, type RouteParams } from '@/platform/navigation';
import { pickHarmless } from '@/utils/harmless-params';
import { createUserCheck } from '@/utils/logout';
import { useEnv } from './contexts';

/** Reads one parameter. `Given` is what a move may bring. */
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
/** What a move to a screen that reads these parameters brings. */
export type Brought<S extends Shape> =
  GivenTo<S> extends infer All ? { [Name in keyof All]: All[Name] } : never;

/** A parameter that every move to the screen names. A link may still lack it. */
export const needed = <R extends Reader<unknown>>(read: R) => read as R & Needed;

/** Readers of one parameter each. A link brings every value as a text; what doesn't fit reads as nothing. */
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

/** By record. A browser's way back leads to the screens of a user who has logged out, with their parameters. */
const owners = new WeakMap<object, () => boolean>();

function isOfThisUser(record: object) {
  const isHere = owners.get(record) ?? createUserCheck();
  owners.set(record, isHere);
  return isHere();
}

/**
 * A record, or a list of records, that another screen hands over. No link can bring one: a parameter that it
 * repeats becomes a list of texts.
 */
export const handedOver =
  <Value extends object>(): Reader<Value> =>
  value =>
    [value].flat().every(isRecord) && isOfThisUser(value as Value) ? (value as Value) : undefined;

const NONE = {};

/**
 * The parameters with which the screen was opened:
 *
 *     export const params = { orderId: needed(text), tab: oneOf('all', 'paid') };
 *
 *     const { orderId, tab } = useRouteParams(params);
 *
 * Without readers they come as they are.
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
  /** URL path of the screen, with the parameters that anybody may read. */
  path?: string;
  /** The same as a full web address. */
  url?: string;
  params?: RouteParams;
}

/** The address of the current page. Empty until it has been drawn once. */
export function usePageUrl(): PageUrl {
  const { url: base = '' } = useEnv();
  const { name } = useRoute();
  const params = useRouteParams();
  const { buildHref } = useLinkBuilder();
  const [page, setPage] = useState<PageUrl>({});

  // A screen that changes its own parameters keeps the address with which it was opened.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    const path = buildHref(name, pickHarmless(params)) ?? '';
    setPage({ routeName: name ?? NavigationService.getCurrentNav()?.name, path, url: base + path, params });
  }, [base, name]);
  return page;
}
