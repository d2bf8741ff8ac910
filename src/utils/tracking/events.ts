/**
 * Declares at compile time which events can be tracked and which argument names each accepts.
 * Argument names are grouped into reusable types, the event table assigns them to event names, and
 * the exported union is derived from that table. An event added to the table is therefore accepted
 * by the tracking function without further changes. Nothing here exists at run time.
 */
type UmKey =
  | 'Um_Key_ActivityPrice'
  | 'Um_Key_AddQuantity'
  | 'Um_Key_Category'
  | 'Um_Key_ComponentType'
  | 'Um_Key_ElementInfo'
  | 'Um_Key_EventTimestamp'
  | 'Um_Key_GoodsID'
  | 'Um_Key_GoodsName'
  | 'Um_Key_IsLike'
  | 'Um_Key_PageCategory'
  | 'Um_Key_PageName'
  | 'Um_Key_ReferUrl'
  | 'Um_Key_SalePrice'
  | 'Um_Key_SearchKeyword'
  | 'Um_Key_SearchPosition'
  | 'Um_Key_SkuID'
  | 'Um_Key_SourcePage'
  | 'Um_Key_TargetUrl'
  | 'Um_Key_Url'
  | 'Um_Key_UserID'
  | 'Um_Key_launchPlanID'
  | 'Um_key_SearchResult'
  | 'Um_key_ShopID';

/**
 * Values must be texts, so numbers such as a timestamp are converted before they are passed.
 */
export type UmArguments = Partial<Record<UmKey, string>>;

/**
 * Checks the names only: each argument is optional and may have a value of whatever type.
 */
type Arguments<Key extends string> = Partial<Record<Key, unknown>>;

type ProductView = Arguments<
  'product_id' | 'product_name' | 'shop_id' | 'shop_name' | 'product_type' | 'product_subtype'
>;

type ProductOrder = ProductView &
  Arguments<
    | 'product_ids'
    | 'price'
    | 'quantity'
    | 'total_amount'
    | 'need_pay_amount'
    | 'shipping_cost'
    | 'is_use_point'
    | 'points'
    | 'is_use_coupon'
    | 'coupon_ids'
    | 'order_id'
    | 'payment_order_id'
    | 'trade_id'
  >;

/**
 * All tracked events and their arguments. The analytics service expects these spellings. Never add personal data, such
 * as names, document numbers or phone numbers.
 */
interface Events {
  Um_Event_PageExposure: UmArguments;
  Um_Event_ItemView: UmArguments;
  Um_Event_pageClick: UmArguments;
  Um_Event_ItemFeedBack: UmArguments;
  Um_Event_PageView: UmArguments;
  Um_Event_SerachSuc: UmArguments;
  Um_Event_addShoppingCart: UmArguments;

  /**
   * Unlike the `Um_` events above, the events from here on also accept values that are not texts.
   */
  PAGE_VIEW: Arguments<
    'page_name' | 'source_page' | 'referrer' | 'page_url' | 'shop_id' | 'goods_id' | 'user_id' | 'member_id'
  >;
  USER_LOGIN: Arguments<'member_id'>;
  USER_REGISTER: Arguments<'member_id'>;
  TICKET_FLIGHT_SEARCH: Arguments<
    | 'depDate'
    | 'backDate'
    | 'tripType'
    | 'org'
    | 'dst'
    | 'orgCity'
    | 'dstCity'
    | 'orgIsAirport'
    | 'dstIsAirport'
    | 'adult'
    | 'child'
    | 'infant'
    | 'refreshDetail'
    | 'ticketType'
    | 'promoCodes'
    | 'flyType'
    | 'cabinClass'
  >;
  TICKET_CREATE_ORDER: Arguments<
    'passenger_num' | 'passenger_ids' | 'item_id' | 'tripType' | 'trade_id' | 'total_amount' | 'shoppingKey'
  >;
  VIEW_NORMAL_PRODUCT_DETAIL: ProductView;
  VIEW_INNOVATION_PRODUCT_DETAIL: ProductView;
  VIEW_PLUS_PRODUCT_DETAIL: ProductView;
  NORMAL_PRODUCT_CREATE_ORDER: ProductOrder;
  INNOVATION_PRODUCT_CREATE_ORDER: ProductOrder & Arguments<'passenger_num' | 'passenger_ids'>;
  PAYMENT: Arguments<'trade_id' | 'pay_channel' | 'item_id' | 'ancl_order_id'>;
  CERTIFICATION: Arguments<'type' | 'bankcard_type' | 'is_recommend'>;
}

/**
 * Builds one `{ eventId, args }` pair per event and joins them into a union. The event name thus
 * decides the arguments: with `USER_LOGIN`, `member_id` is accepted, but a literal with `trade_id`
 * doesn't compile.
 */
export type TrackEvent = { [Name in keyof Events]: { eventId: Name; args: Events[Name] } }[keyof Events];
