import { createContext } from 'react';
import { Portal } from '../portal/portal';

/** Layout options that the fields inherit. */
export interface FormLayout {
  /** "inline" (default): label at the left of the control. "top": label above it. */
  labelAlign?: 'inline' | 'top' | 'none';
  /** Width of inline labels. With it, inputs are left-aligned, otherwise right-aligned. */
  labelWidth?: number;
  /** Number of columns in `FormBuilder.Fields`. */
  columnNum?: number;
  /** Where `submitFields` shows errors: in a toast or below the fields. */
  errorNoticeType?: 'toast' | 'inline-text' | 'inline';
  /** Called after changes with whether the whole form is valid. */
  passesVerifyFun?: (passes: boolean) => void;
  passesVerifyTrigger?: true | 'onChange' | 'onBlur' | 'onFocus';
}

export const FormContext = Portal.forwardContext(createContext<FormLayout>({}));
