import { useChoice } from '@/app/shell/choice';
import { NavigationService } from '@/platform/navigation';
import type { BenefitParam } from '@/services/types/trade/checkout';
import { PreOrderBenefitSection, type PreOrderBenefitSectionProps } from './benefit-section';
import { choosePlatformCoupons, clearPromotions, spendPoints } from './change-choices';
import { type Subject, toQuestion } from './choices';
import { PlatformPriceSection } from './platform-price-section';
import { PointSection } from './point-section';
import { contractOf } from './rendered';
import type { Rendering, Shown } from './use-rendering';

export interface DiscountsProps extends Shown {
  subject: Subject;
  ask: Rendering['ask'];
  /** The digest, once the member has given the password. */
  pointPassword?: string;
  onPasswordKnown: (digest: string) => void;
  /** What sets the coupons of some purchases apart. */
  coupons?: Pick<
    PreOrderBenefitSectionProps,
    'availableList' | 'selectCount' | 'isOneKind' | 'placeholder' | 'obstacle'
  >;
}

/** What lowers the price of the whole purchase: coupons, points and gift cards. */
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
  // Of goods people use either points or coupons.
  const takesBoth = !!subject.people;
  const cards = useChoice((benefitParams: BenefitParam[]) => ask({ benefitParams }, 'card'));
  const selectCards = () =>
    NavigationService.navigate('SelectCard', {
      pricing: {
        question: toQuestion(subject, choices),
        benefitInfo: render.benefitInfo,
        selectedCards: choices.benefitParams ?? [],
      },
      choice: cards,
    });

  return (
    <PlatformPriceSection
      preOrderData={render}
      gotoCardSelect={selectCards}
      isForPeople={!!subject.people}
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
