import { createReducer } from '../createReducer';

/** By tooltip: true once the member chose not to see it again. */
export type IntroTooltipState = Record<string, boolean>;

const initialState = (): IntroTooltipState => ({
  paymentAmountInputVariable: false,
  paymentAmountInputFixed: false,
  paymentSelectDynamicRate: false,
});

export default createReducer(initialState, {
  SET_INTRO_TOOLTIP: (state, action: { [tooltip: string]: boolean | string }) => {
    const { type: _type, ...tooltips } = action;
    return { ...state, ...(tooltips as IntroTooltipState) };
  },
});
