// Codes of the back end that several records share. What people read for them stands in `utils/constants`.

/** How far the identity check of a member is. */
export type VerifyStatus =
  | 'UNVERIFIED'
  | 'SUCCESS' // a verified member
  | 'CANCELING'; // the member wants to take it back

/** The extras of a flight, by the initials of their Chinese names: "XL" is 行李. */
export type ExtraType =
  | 'XL' // checked baggage
  | 'CS' // a meal
  | 'BX' // insurance
  | 'XXS' // the lounge
  | 'JHSC' // an upgrade, if a seat is left
  | 'DJKSC' // an upgrade at the gate
  | 'XLJS' // baggage that is brought home
  | 'XCDJS' // the itinerary by post
  | 'MP' // something to do at the destination
  // The app doesn't sell these.
  | 'JCKG'
  | 'JSJ'
  | 'STXL';

/** What a coupon for flights lowers the price of. */
export type CouponService =
  | 'PLANE_TICKET'
  | 'MEALS'
  | 'CHECK_BAGGAGE'
  | 'HAND_BAGGAGE'
  | 'UPGRADE'
  | 'GATE_UPGRADE' // "DJKSC" among the extras
  | 'UPGRADE_CLASS' // "JHSC" among the extras
  | 'RETURN_TICKET'; // the fee of a refund

/** Who sits in a seat. */
export type PassengerType =
  | 'ADT' // an adult
  | 'CHD' // a child
  | 'INF' // an infant, on somebody's lap
  | 'GMJC' // a disabled soldier or police officer
  | 'CBBG'; // baggage in a seat of its own

/** What kind of order of tickets it is. */
export type FlightOrderType =
  | 'NORMAL'
  | 'BLIND_BOX' // exchanged for a product of the mall
  | 'ORDER_WAIT' // on the waiting list
  | 'PNR_NO_ISSUE' // reserved, without tickets
  | 'DQ'; // of the parent carrier

/** What an item of the mall is, and so how it is bought and used. */
export type BusinessType =
  | 'NORMAL'
  | 'WEIGH' // sold by weight
  | 'SERVICE' // a code that a shop accepts
  | 'ELECTRONIC_GIFT_CARD' // a voucher
  | 'ACTUAL_GIFT_CARD'
  | 'PAYING_MEMBER' // the paid membership
  | 'PLUS_MEMBER'
  | 'JOINT_MEMBER' // a card that a partner issues, too
  | 'COUPON'
  | 'INNOVATION_PRODUCT'
  | 'RANDOM_PRODUCT' // a mystery flight, whose date or place is drawn
  | 'NEW_RANDOM_PRODUCT' // the same by newer rules
  | 'LUCKY_BAG' // a round trip, for a date that is chosen later
  | 'FLY_FREELY'; // a flight pass

/** How a shop brings its goods. */
export type ShopType =
  | 'O2O' // from a shop nearby, on the same day
  | 'B2C'
  | 'BBC' // by parcel
  | 'POS'; // over the counter

/** Whether goods cross the border, and who stores them. */
export type CommerceType =
  | 'GENERAL_COMMERCE'
  | 'CROSS_BORDER_COMMERCE_BONDED' // from a bonded warehouse
  | 'CROSS_BORDER_COMMERCE_POST'; // posted from abroad

/** What a promotion of the mall does. */
export type PromotionType =
  | 'PRESELL' // sold before it is there, often with a deposit
  | 'SECKILL' // cheap for a short time
  | 'GROUP_PURCHASING' // cheaper for people who buy together
  | 'STRAIGHT_DOWN' // a lower price
  | 'simpleCategory' // the same
  | 'FULL_GIFT' // gifts from an amount on
  | 'PROMOTION_EXCHANGE' // add-ons at their own price
  | 'FULL_DEDUCTION' // money off from an amount on
  | 'FULL_OFF' // a share off from an amount on
  | 'FULL_REBATE' // coupons from an amount on
  | 'FIXED_PRICE'
  | 'COMPOSE_FIXED_PRICE' // several for one price
  | 'COUPON';

/** Why goods are in a cart or an order. */
export type LineSource =
  | 'DEFAULT' // the buyer wanted them
  | 'PREFERENTIAL_GIFT' // a campaign gives them
  | 'PREFERENTIAL_EXCHANGE'; // add-ons at a campaign's price

/** How the buyer gets the goods. */
export type DeliveryMethod = 'SITE_SHIPPING' | 'SITE_PICK_UP';

/** What an electronic ticket is good for, in the ticketing system's words. */
export type CouponState =
  | 'OPEN FOR USE' // for the flight that it names
  | 'OPEN' // for a flight that is still to be chosen
  | 'CHECKED IN'
  | 'CHECKEDIN'
  | 'SECURITY' // past the security check
  | 'BOARDING'
  | 'DELAYED'
  | 'LIFTBOARDED' // on its way
  | 'ARRIVED'
  | 'USED'
  | 'USEDFLOWN'
  | 'AIRPCNTL' // in the hands of the airport
  | 'EXCHANGED' // for another ticket
  | 'EXCHANGEDREISSUED'
  | 'FLIGHTCHANGE' // its flight was changed
  | 'REFUNDED'
  | 'SUSPENDED'
  | 'VOID'
  | 'ISSUE_FAILED';
