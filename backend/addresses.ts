import type { EndpointTypes } from '@/services/endpoint';

/** Where the request functions stand. A new table gets its line here. */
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

type Question<Call> =
  Call extends EndpointTypes<infer Address, infer Travels, infer Payload, infer Answer>
    ? { address: Address; travels: Travels; payload: Payload; answer: Answer }
    : never;

/** What the app asks, by the method and the path: "GET /api/basic/invoice/list". */
type Questions = {
  [Name in keyof Tables as Question<Tables[Name]>['address']]: Question<Tables[Name]>;
};

export type Address = keyof Questions;

/** What the app expects of the address. */
export type AnswerTo<At extends Address> = Questions[At]['answer'];

/** What the app sends to the address, as it arrives: outside of a JSON body every field is a text, or several. */
export type PayloadFor<At extends Address> = Arriving<Questions[At]>;

type Arriving<Asked> = Asked extends { travels: infer Travels; payload: infer Payload }
  ? Travels extends 'text'
    ? { [Field in keyof Given<Payload>]: AsText<Given<Payload>[Field]> }
    : Given<Payload>
  : never;

/** A payload that may be left out has no field that must come. */
type Given<Payload> = undefined extends Payload ? Partial<NonNullable<Payload>> : Payload;

type AsText<Value> = Value extends string | undefined
  ? Value
  : Value extends readonly unknown[]
    ? string | string[]
    : string;
