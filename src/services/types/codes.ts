// Codes of the back end that several types share. Their texts are in `utils/constants`.

/** Status of a member's identity check. */
export type VerifyStatus =
  | 'UNVERIFIED'
  | 'SUCCESS' // verified
  | 'CANCELING'; // the member has requested to revoke it

/** Extras of a flight. The codes are the initials of their Chinese names: "XL" is 行李. */
export type ExtraType =
  | 'XL' // checked baggage
  | 'CS' // a meal
  | 'BX' // insurance
  | 'XXS' // the lounge
  | 'JHSC' // an upgrade, if a seat is left
  | 'DJKSC' // an upgrade at the gate
  | 'XLJS' // baggage delivery
  | 'XCDJS' // the itinerary by mail
  | 'MP' // an activity at the destination
  // The app doesn't sell these.
  | 'JCKG'
  | 'JSJ'
  | 'STXL';

/** What a flight coupon can be used for. */
export type CouponService =
  | 'PLANE_TICKET'
  | 'MEALS'
  | 'CHECK_BAGGAGE'
  | 'HAND_BAGGAGE'
  | 'UPGRADE'
  | 'GATE_UPGRADE' // "DJKSC" among the extras
  | 'UPGRADE_CLASS' // "JHSC" among the extras
  | 'RETURN_TICKET'; // the fee of a refund

/** Passenger type. */
export type PassengerType =
  | 'ADT' // an adult
  | 'CHD' // a child
  | 'INF' // an infant on an adult's lap
  | 'GMJC' // a disabled soldier or police officer
  | 'CBBG'; // baggage in a seat of its own

/** Type of a ticket order. */
export type FlightOrderType =
  | 'NORMAL'
  | 'BLIND_BOX' // exchanged for a product of the mall
  | 'ORDER_WAIT' // on the waiting list
  | 'PNR_NO_ISSUE' // reserved, without tickets
  | 'DQ'; // from the parent carrier

/** Type of a mall item. Decides how it is bought and used. */
export type BusinessType =
  | 'NORMAL'
  | 'WEIGH' // sold by weight
  | 'SERVICE' // a code that a shop accepts
  | 'ELECTRONIC_GIFT_CARD' // a voucher
  | 'ACTUAL_GIFT_CARD'
  | 'PAYING_MEMBER' // the paid membership
  | 'PLUS_MEMBER'
  | 'JOINT_MEMBER' // a card issued together with a partner
  | 'COUPON'
  | 'INNOVATION_PRODUCT'
  | 'RANDOM_PRODUCT' // a mystery flight with a random date or destination
  | 'NEW_RANDOM_PRODUCT' // same, with newer rules
  | 'LUCKY_BAG' // a round trip whose date is chosen later
  | 'FLY_FREELY'; // a flight pass

/** How a shop delivers. */
export type ShopType =
  | 'O2O' // same day, from a nearby shop
  | 'B2C'
  | 'BBC' // by parcel
  | 'POS'; // at the counter

/** Whether goods are imported, and where they are stored. */
export type CommerceType =
  | 'GENERAL_COMMERCE'
  | 'CROSS_BORDER_COMMERCE_BONDED' // from a bonded warehouse
  | 'CROSS_BORDER_COMMERCE_POST'; // mailed from abroad

/** Type of a mall promotion. */
export type PromotionType =
  | 'PRESELL' // pre-sale, often with a deposit
  | 'SECKILL' // flash sale
  | 'GROUP_PURCHASING' // lower price for a group
  | 'STRAIGHT_DOWN' // a lower price
  | 'simpleCategory' // the same
  | 'FULL_GIFT' // gifts above a threshold
  | 'PROMOTION_EXCHANGE' // add-on items at a special price
  | 'FULL_DEDUCTION' // money off above a threshold
  | 'FULL_OFF' // a percentage off above a threshold
  | 'FULL_REBATE' // coupons above a threshold
  | 'FIXED_PRICE'
  | 'COMPOSE_FIXED_PRICE' // several items for one price
  | 'COUPON';

/** Why goods are in a cart or an order. */
export type LineSource =
  | 'DEFAULT' // chosen by the buyer
  | 'PREFERENTIAL_GIFT' // gifts of a campaign
  | 'PREFERENTIAL_EXCHANGE'; // add-ons at a campaign's price

/** Home delivery or pickup. */
export type DeliveryMethod = 'SITE_SHIPPING' | 'SITE_PICK_UP';

/** Status of an electronic ticket, by the codes of the ticketing system. */
export type CouponState =
  | 'OPEN FOR USE' // valid for its flight
  | 'OPEN' // valid for a flight to be chosen
  | 'CHECKED IN'
  | 'CHECKEDIN'
  | 'SECURITY' // past the security check
  | 'BOARDING'
  | 'DELAYED'
  | 'LIFTBOARDED' // departed
  | 'ARRIVED'
  | 'USED'
  | 'USEDFLOWN'
  | 'AIRPCNTL' // controlled by the airport
  | 'EXCHANGED' // for another ticket
  | 'EXCHANGEDREISSUED'
  | 'FLIGHTCHANGE' // the flight was changed
  | 'REFUNDED'
  | 'SUSPENDED'
  | 'VOID'
  | 'ISSUE_FAILED';
