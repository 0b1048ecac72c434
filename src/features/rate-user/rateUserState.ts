import type { RatedPerson } from './useRateUserData';

export const SELECT_BUYER = 'SELECT_BUYER';
export const SUBMIT_RATING = 'SUBMIT_RATING';

interface RateUserState {
  /** Current step; absent until somebody moves on, as the first one follows from the sale. */
  currentStep?: typeof SELECT_BUYER | typeof SUBMIT_RATING;
  selectedBuyer?: RatedPerson;
  /** Number of stars; 0 while there are none. */
  selectedRating: number;
  /** Words that go with the stars, such as "Friendly". */
  selectedAttributes: readonly string[];
}

type RateUserAction =
  | { type: 'SET_CURRENT_STEP'; payload: RateUserState['currentStep'] }
  | { type: 'SET_SELECTED_BUYER'; payload: RatedPerson }
  | { type: 'SET_SELECTED_RATING'; payload: number }
  | { type: 'SET_SELECTED_ATTRIBUTES'; payload: string };

export const INITIAL_STATE: RateUserState = { selectedRating: 0, selectedAttributes: [] };

const toggle = (attributes: readonly string[], attribute: string) =>
  attributes.includes(attribute) ? attributes.filter((one) => one !== attribute) : [...attributes, attribute];

/** Changes the rating: another person begins without stars, and other stars without words. */
export function reducer(state: RateUserState, action: RateUserAction): RateUserState {
  switch (action.type) {
    case 'SET_CURRENT_STEP':
      return { ...state, currentStep: action.payload };
    case 'SET_SELECTED_BUYER':
      return { ...state, selectedBuyer: action.payload, selectedRating: 0, selectedAttributes: [] };
    case 'SET_SELECTED_RATING':
      return { ...state, selectedRating: action.payload, selectedAttributes: [] };
    case 'SET_SELECTED_ATTRIBUTES':
      return { ...state, selectedAttributes: toggle(state.selectedAttributes, action.payload) };
  }
}
