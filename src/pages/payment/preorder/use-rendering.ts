import { useEffect, useRef } from 'react';
import { usePersistFn } from '@/platform/use-persist-fn';
import { quietly } from '@/services/quietly';
import { readForm } from '@/services/read-form';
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
    return readForm('POST /api/trade/order/render', refJson.parse(JSON.stringify(answer)));
  } catch {
    throw requestFailure('');
  }
}

export interface Shown {
  render: PreOrderRender;
  choices: Choices;
}

/** On the way back from another screen both that and what was chosen there ask. One question is enough. */
const PAUSE = 30;

/**
 * The purchase as the back end prices it, anew with each choice and on each return to the page. Only the latest
 * question counts, and what the buyer sees chosen is what the answer to it says.
 */
export function useRendering(subject: Subject, first: Choices = {}) {
  const isShown = useRef(false);
  /** The latest that had a price. A refusal may come without one, and then only says why. */
  const priced = useRef<Shown>(undefined);
  async function price(choices: Choices, changed?: Changed): Promise<Shown> {
    const question = toQuestion(subject, choices, changed);
    const ask = () => render(question);
    // The view of the page says why it has nothing to show.
    const answer = await (isShown.current ? ask() : quietly(ask));
    isShown.current = true;
    if (!answer.renderTradeContractRspVO && priced.current) {
      const { render: old, choices: oldChoices } = priced.current;
      return { render: { ...old, buyCanBuyTO: answer.buyCanBuyTO }, choices: oldChoices };
    }
    return { render: answer, choices: readChoices(answer, choices) };
  }
  const latest = useLatestAnswer(async (choices: Choices, changed?: Changed) => {
    const agreed = priced.current?.choices;
    try {
      const shown = await price(choices, changed);
      // What would be ordered still has the old time.
      return hasPassed(choices, shown.choices) ? await price(shown.choices) : shown;
    } catch (error) {
      if (!agreed || choices === agreed || canRetry(error as RequestError)) throw error;
      // What is refused for good isn't chosen. Why has been said.
      return quietly(() => price(agreed));
    }
  }, PAUSE);

  /** What was asked for last, whether it has been answered or not. */
  const wanted = useRef<{ choices: Choices; changed?: Changed }>({ choices: first });
  const ask = usePersistFn(
    async (change?: Choices, changed: Changed | undefined = wanted.current.changed) => {
      asked();
      const { choices } = wanted.current;
      const next = { choices: change ? { ...choices, ...change } : choices, changed };
      wanted.current = next;
      const shown = await latest.ask(next.choices, changed);
      if (shown?.render.renderTradeContractRspVO) priced.current = shown;
      if (shown && wanted.current === next) wanted.current = { choices: shown.choices };
      return shown;
    },
  );
  const { asked } = useRenewal({ renew: () => ask(), forget: () => {}, isOnShow: true });
  useEffect(() => {
    ask();
  }, []);

  return {
    ...latest,
    loading: !latest.answer && !latest.error,
    /** Another answer is on its way, in place of the one that shows. */
    renewing: !!latest.answer && latest.loading,
    ask,
    refresh: () => {
      ask();
    },
  };
}

export type Rendering = ReturnType<typeof useRendering>;
