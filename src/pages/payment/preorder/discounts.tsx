/*
 * Joins the discounts on a purchase into the price section. No amount is calculated here: a choice
 * is turned into a change of `choices` and given to `ask`, and the amounts shown come from
 * `render`. Gift cards are chosen on another screen, which gets what it needs for pricing and
 * hands its result back through `cards`.
 */
import { useChoice } from '@/app/shell/choice';
import { NavigationService } from '@/platform/navigation';
import type { BenefitParam } from '@/services/types/trade/checkout';
import { PreOrderBenefitSection, type PreOrderBenefitSectionProps } from './benefit-section';
import { choosePlatformCoupons, clearPromotions, spendPoints } from './change-choices';
import { type Subject, toPriceRequest } from './choices';
import { PlatformPriceSection } from './platform-price-section';
import { PointSection } from './point-section';
import { contractOf } from './rendered';
import type { PricedPurchase, Rendering } from './use-rendering';

export interface DiscountsProps extends PricedPurchase {
  subject: Subject;
  ask: Rendering['ask'];
  /** The digest, once the password was entered. */
  pointPassword?: string;
  /**
   * The digest is kept by the form above and comes back as `pointPassword`.
   */
  onPasswordKnown: (digest: string) => void;
  /** Differences in the coupons of some purchases. */
  coupons?: Pick<
    PreOrderBenefitSectionProps,
    'availableList' | 'selectCount' | 'isOneKind' | 'placeholder' | 'obstacle'
  >;
}

/** The discounts on the whole purchase: coupons, points and gift cards. */
export function Discounts({
  subject,
  render,
  choices,
  ask,
  pointPassword,
  onPasswordKnown,
  coupons,
}: DiscountsProps) {
  const contract = contractOf(render);
  // For goods, points and coupons exclude each other.
  const takesBoth = !!subject.people;
  // The returned list is passed on as it is, not merged here with the cards chosen before. That is
  // why the screen is given the selected cards to start from.
  const cards = useChoice((benefitParams: BenefitParam[]) => ask({ benefitParams }, 'card'));
  // The price request is built on the press, from the choices of the latest render of this
  // component.
  const selectCards = () =>
    NavigationService.navigate('SelectCard', {
      pricing: {
        priceRequest: toPriceRequest(subject, choices),
        benefitInfo: render.benefitInfo,
        selectedCards: choices.benefitParams ?? [],
      },
      choice: cards,
    });

  // `coupons` is spread last, so its fields replace those taken from the contract, such as
  // `availableList`. If `takesBoth` is true, neither section gets a handler for clearing
  // promotions.
  return (
    <PlatformPriceSection
      preOrderData={render}
      gotoCardSelect={selectCards}
      isForPassengers={!!subject.people}
      coupons={
        <PreOrderBenefitSection
          isPlatform
          preOrderData={render}
          discountValue={contract.platformCouponDiscountAmt}
          availableList={contract.availablePlatformCouponList}
          handleCouponChange={chosen => ask(choosePlatformCoupons(render, chosen, takesBoth), 'coupon')}
          handleClearPromotion={takesBoth ? undefined : () => ask(clearPromotions(render), 'point')}
          {...coupons}
        />
      }
      points={
        <PointSection
          preOrderData={render}
          pointPassword={pointPassword}
          handleSetPointPassword={onPasswordKnown}
          handlePointChange={points => ask(spendPoints(render, points, takesBoth), 'point')}
          handleClearPromotion={takesBoth ? undefined : () => ask(clearPromotions(render), 'coupon')}
        />
      }
    />
  );
}
