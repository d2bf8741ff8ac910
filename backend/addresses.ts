import type { EndpointTypes } from '@/services/endpoint';

/** The tables of request functions. Add new tables here. */
type Tables = typeof import('@/services/account') &
  typeof import('@/services/acl') &
  typeof import('@/services/app') &
  typeof import('@/services/basic') &
  typeof import('@/services/brontal') &
  typeof import('@/services/certification') &
  typeof import('@/services/compensation') &
  typeof import('@/services/coupon') &
  typeof import('@/services/design') &
  typeof import('@/services/distribution') &
  typeof import('@/services/exchange') &
  typeof import('@/services/flight/changes') &
  typeof import('@/services/flight/check-in') &
  typeof import('@/services/flight/documents') &
  typeof import('@/services/flight/flight') &
  typeof import('@/services/flight/orders') &
  typeof import('@/services/fulfillment') &
  typeof import('@/services/item') &
  typeof import('@/services/login') &
  typeof import('@/services/member') &
  typeof import('@/services/member-cards') &
  typeof import('@/services/posters') &
  typeof import('@/services/promotion') &
  typeof import('@/services/recruitment') &
  typeof import('@/services/regional') &
  typeof import('@/services/restricted-items') &
  typeof import('@/services/service-icons') &
  typeof import('@/services/share-poster') &
  typeof import('@/services/sign-up') &
  typeof import('@/services/ticket-link') &
  typeof import('@/services/trade') &
  typeof import('@/services/travellers') &
  typeof import('@/services/user');

type Endpoint<Call> =
  Call extends EndpointTypes<infer Address, infer Encoding, infer Payload, infer Answer>
    ? { address: Address; encoding: Encoding; payload: Payload; answer: Answer }
    : never;

/** Types of the app's requests by method and path: "GET /api/basic/invoice/list". */
type Endpoints = {
  [Name in keyof Tables as Endpoint<Tables[Name]>['address']]: Endpoint<Tables[Name]>;
};

export type Address = keyof Endpoints;

/** Response type of an address. */
export type AnswerTo<At extends Address> = Endpoints[At]['answer'];

/**
 * Payload type of an address as the back end gets it. Outside of a JSON body, all values are strings or arrays of
 * strings.
 */
export type PayloadFor<At extends Address> = Received<Endpoints[At]>;

type Received<Sent> = Sent extends { encoding: infer Encoding; payload: infer Payload }
  ? Encoding extends 'text'
    ? { [Field in keyof Fields<Payload>]: AsText<Fields<Payload>[Field]> }
    : Fields<Payload>
  : never;

/** All fields of an optional payload are optional. */
type Fields<Payload> = undefined extends Payload ? Partial<NonNullable<Payload>> : Payload;

type AsText<Value> = Value extends string | undefined
  ? Value
  : Value extends readonly unknown[]
    ? string | string[]
    : string;
