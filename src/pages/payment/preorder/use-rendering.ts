import { useEffect, useRef } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { convertResponse } from '@/services/convert-response';
import { quietly } from '@/services/quietly';
import { canRetry, type RequestError, requestFailure } from '@/services/request-error';
import { postApiTradeOrderRender, postApiTradeOrderRenderPresale } from '@/services/trade';
import type { PreOrderRender } from '@/services/types/trade/checkout';
import { useLatestAnswer } from '@/utils/hooks/use-latest-answer';
import { useRenewal } from '@/utils/hooks/use-renewal';
import { refJson } from '@/utils/ref-json';
import {
  type Changed,
  type Choices,
  hasPassed,
  type Question,
  readChoices,
  type Subject,
  toQuestion,
} from './choices';

/** What a purchase costs as it is now. */
export async function render(question: Question): Promise<PreOrderRender> {
  const answer = await ('id' in question
    ? postApiTradeOrderRenderPresale(question)
    : postApiTradeOrderRender(question));
  try {
    // An object gets the form of each place where it stands, and not only of the one where it is written out.
    return convertResponse('POST /api/trade/order/render', refJson.parse(JSON.stringify(answer)));
  } catch {
    throw requestFailure('');
  }
}

export interface Shown {
  render: PreOrderRender;
  choices: Choices;
}

/** What was chosen on another screen and the return from it both ask. One question is enough. */
const PAUSE = 30;

const hasPrice = ({ render }: Shown) => !!render.renderTradeContractRspVO;

/**
 * The purchase as the back end prices it, anew with each choice and on each return to the page. Only the latest
 * question counts, and what the buyer sees chosen is what the answer to it says.
 */
export function useRendering(subject: Subject, first: Choices = {}) {
  async function price(choices: Choices, changed?: Changed): Promise<Shown> {
    const question = toQuestion(subject, choices, changed);
    const ask = () => render(question);
    // An empty page says itself what failed.
    const answer = await (latest.answer ? ask() : quietly(ask));
    const shown = { render: answer, choices: readChoices(answer, choices) };
    // A refusal may come without a price, and says only why. The last price stays on show.
    return hasPrice(shown) || !priced
      ? shown
      : { ...priced, render: { ...priced.render, buyCanBuyTO: answer.buyCanBuyTO } };
  }
  const latest = useLatestAnswer(async (choices: Choices, changed?: Changed): Promise<Shown> => {
    try {
      const shown = await price(choices, changed);
      // A refusal leaves the time as it was, and says why. Else the price is for one that isn't offered any more.
      const isRefused = shown.choices === priced?.choices;
      return !isRefused && hasPassed(choices, shown.choices) ? await price(shown.choices) : shown;
    } catch (error) {
      if (!priced || choices === priced.choices || canRetry(error as RequestError)) throw error;
      // What is refused for good isn't chosen. A toast has said why.
      return quietly(() => price(priced.choices));
    }
  }, PAUSE);
  const priced: Shown | undefined = latest.answer && hasPrice(latest.answer) ? latest.answer : undefined;

  /** What was asked for last, whether it has been answered or not. */
  const wanted = useRef<{ choices: Choices; changed?: Changed }>({ choices: first });
  const ask = usePersistFn(
    async (change?: Choices, changed: Changed | undefined = wanted.current.changed) => {
      asked();
      const { choices } = wanted.current;
      const next = { choices: change ? { ...choices, ...change } : choices, changed };
      wanted.current = next;
      const shown = await latest.ask(next.choices, changed);
      if (shown && wanted.current === next) wanted.current = { choices: shown.choices };
      return shown;
    },
  );
  const { asked } = useRenewal({ renew: () => ask(), isOnShow: true });
  useEffect(() => {
    ask();
  }, []);

  return {
    ...latest,
    loading: !latest.answer && !latest.error,
    /** Another answer is on its way, in place of the one that shows. */
    refetching: !!latest.answer && latest.loading,
    ask,
    refresh: () => {
      ask();
    },
  };
}

export type Rendering = ReturnType<typeof useRendering>;
