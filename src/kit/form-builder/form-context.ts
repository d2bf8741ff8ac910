import { createContext } from 'react';
import { Portal } from '../portal/portal';

/** What the rows of a form take from it. */
export interface FormLayout {
  /** "inline": the label stands at the left of its control, "top": above it. Without it rows are "inline". */
  labelAlign?: 'inline' | 'top' | 'none';
  /** Gives inline labels a column of this width, behind which the texts begin. Without it they end at the right. */
  labelWidth?: number;
  /** Columns in which `FormBuilder.Fields` lays out its fields. */
  columnNum?: number;
  /** How `submitFields` shows what is wrong: by a toast, or under the text inputs. */
  errorNoticeType?: 'toast' | 'inline-text' | 'inline';
  /** Told after a change whether the whole form passes by now. */
  passesVerifyFun?: (passes: boolean) => void;
  passesVerifyTrigger?: true | 'onChange' | 'onBlur' | 'onFocus';
}

export const FormContext = Portal.carry(createContext<FormLayout>({}));
