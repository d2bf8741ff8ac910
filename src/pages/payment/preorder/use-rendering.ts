import { useEffect, useRef } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { convertResponse } from '@/services/convert-response';
import { quietly } from '@/services/quietly';
import { canRetry, type RequestError, requestFailure } from '@/services/request-error';
import { postApiTradeOrderRender, postApiTradeOrderRenderPresale } from '@/services/trade';
import type { PreOrderRender } from '@/services/types/trade/checkout';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { useRefetch } from '@/utils/hooks/use-refetch';
import { refJson } from '@/utils/ref-json';
import {
  type ChangedBenefit,
  type Choices,
  hasPassed,
  type PriceRequest,
  readChoices,
  type Subject,
  toPriceRequest,
} from './choices';

/** Requests the current price of a purchase. */
export async function render(priceRequest: PriceRequest): Promise<PreOrderRender> {
  const answer = await ('id' in priceRequest
    ? postApiTradeOrderRenderPresale(priceRequest)
    : postApiTradeOrderRender(priceRequest));
  try {
    // Resolves references first, so that an object gets the right form in each place where it appears.
    return convertResponse('POST /api/trade/order/render', refJson.parse(JSON.stringify(answer)));
  } catch {
    throw requestFailure('');
  }
}

export interface PricedPurchase {
  render: PreOrderRender;
  choices: Choices;
}

/**
 * In milliseconds. A choice on another screen and the return from it both request the price. One request is
 * enough.
 */
const PRICE_DEBOUNCE = 30;

const hasPrice = ({ render }: PricedPurchase) => !!render.renderTradeContractRspVO;

/**
 * Prices the purchase in the back end, after each choice and on each return to the page. Only the latest
 * request counts, and its answer decides which choices are shown.
 */
export function useRendering(subject: Subject, first: Choices = {}) {
  async function price(choices: Choices, changed?: ChangedBenefit): Promise<PricedPurchase> {
    const priceRequest = toPriceRequest(subject, choices, changed);
    const ask = () => render(priceRequest);
    // An empty page shows the error itself.
    const answer = await (latest.answer ? ask() : quietly(ask));
    const shown = { render: answer, choices: readChoices(answer, choices) };
    // A refusal may contain only a reason and no price. The last price stays visible.
    return hasPrice(shown) || !priced
      ? shown
      : { ...priced, render: { ...priced.render, buyCanBuyTO: answer.buyCanBuyTO } };
  }
  const latest = useLatestAnswer(
    async (choices: Choices, changed?: ChangedBenefit): Promise<PricedPurchase> => {
      try {
        const shown = await price(choices, changed);
        // A refusal leaves the time unchanged. Otherwise the price may be for a time that is no longer offered,
        // and is requested again.
        const isRefused = shown.choices === priced?.choices;
        return !isRefused && hasPassed(choices, shown.choices) ? await price(shown.choices) : shown;
      } catch (error) {
        if (!priced || choices === priced.choices || canRetry(error as RequestError)) throw error;
        // Drops a choice that was refused for good. A toast has shown the reason.
        return quietly(() => price(priced.choices));
      }
    },
    PRICE_DEBOUNCE,
  );
  const priced: PricedPurchase | undefined =
    latest.answer && hasPrice(latest.answer) ? latest.answer : undefined;

  /** The latest request, answered or not. */
  const wanted = useRef<{ choices: Choices; changed?: ChangedBenefit }>({ choices: first });
  const ask = usePersistFn(
    async (change?: Choices, changed: ChangedBenefit | undefined = wanted.current.changed) => {
      onRequest();
      const { choices } = wanted.current;
      const next = { choices: change ? { ...choices, ...change } : choices, changed };
      wanted.current = next;
      const shown = await latest.ask(next.choices, changed);
      if (shown && wanted.current === next) wanted.current = { choices: shown.choices };
      return shown;
    },
  );
  const { onRequest } = useRefetch({ refetch: () => ask(), isOnShow: true });
  useEffect(() => {
    ask();
  }, []);

  return {
    ...latest,
    loading: !latest.answer && !latest.error,
    /** A new answer is loading while the last one is shown. */
    refetching: !!latest.answer && latest.loading,
    ask,
    refresh: () => {
      ask();
    },
  };
}

export type Rendering = ReturnType<typeof useRendering>;
