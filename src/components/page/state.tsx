import { type StyleProp, Text, type TextStyle } from 'react-native';
import { createStyle } from '@/utils/theme';

/** Kind of a status, which decides its colour: action needed, in progress, succeeded, failed or cancelled, ended. */
export type Tone = 'waiting' | 'moving' | 'done' | 'undone' | 'over';

export interface StateInfo<Action extends string = never> {
  name: () => string;
  tone: Tone;
  actions?: readonly Action[];
}

/**
 * Text, colour and actions of each status, for lists, details and buttons:
 *
 *     const CASE_STATES = {
 *       AUDITING: { name: () => translate('orders.case.auditing', '待审核'), tone: 'waiting', actions: ['withdraw'] },
 *       REFUNDED: { name: () => translate('orders.case.refunded', '已退款'), tone: 'done' },
 *     } satisfies StateTable<'withdraw'>;
 *
 *     <StateText state={CASE_STATES[status]} />
 */
export type StateTable<Action extends string = never> = Readonly<Record<string, StateInfo<Action>>>;

interface StateTextProps {
  /** Undefined for a status that the app doesn't know. */
  state?: StateInfo<string>;
  isSmall?: boolean;
  /** Uses lighter colours, as for flights, returns and commissions. */
  isLight?: boolean;
  style?: StyleProp<TextStyle>;
}

export const StateText = ({ state, isSmall, isLight, style }: StateTextProps) =>
  state ? (
    <Text style={[styles[state.tone], isLight && light[state.tone], isSmall && styles.small, style]}>
      {state.name()}
    </Text>
  ) : null;

const styles = createStyle({
  waiting: { text: 'body', color: '$waiting' },
  moving: { text: 'body', color: '$moving' },
  done: { text: 'body', color: '$done' },
  undone: { text: 'body', color: '$undone' },
  over: { text: 'body', color: '$lightGray' },
  small: { size: 'small' },
});

const light = createStyle({
  waiting: { color: '$statusBasic' },
  moving: { color: '$moving' },
  done: { color: '$statusFinish' },
  undone: { color: '$undone' },
  over: { color: '$colorTextNote' },
});
