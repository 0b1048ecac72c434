import { CARS_AND_TRUCK_CATEGORY_PREFIX } from '@/config/categories/categoryRules';
import { ListingCondition } from '@/graphql/generated/schema';
import { getTextForCondition } from './getTextForCondition';

/** Conditions from worst to best, as the server numbers them. */
const grades = [
  ListingCondition.Other,
  ListingCondition.Broken,
  ListingCondition.Used,
  ListingCondition.OpenBox,
  ListingCondition.Refurbished,
  ListingCondition.New,
];

const conditionEnumToString = (grade: number, isCarsAndTrucks: boolean): string =>
  getTextForCondition(
    grades[grade] ?? ListingCondition.Other,
    isCarsAndTrucks ? CARS_AND_TRUCK_CATEGORY_PREFIX : undefined,
  );

/** Puts the condition of a listing into words. */
export const ConditionParser = {
  conditionEnumToString,
  /** Condition in words, for a listing's own number: 0 to 100 in steps of 20. */
  conditionNumberToString: (condition: number, isCarsAndTrucks: boolean): string =>
    conditionEnumToString(condition / 20, isCarsAndTrucks),
};
