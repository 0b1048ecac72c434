import { useIntl } from 'react-intl';
import { InsightsCategory } from '../InsightsCategory';
import { cardTexts } from './cardTexts.messages';

interface CategoryTexts {
  title: string;
  subtitle: string;
  upSell: string;
}

/** Texts on the card of each category. */
export function useInsightsCategoryTextCopy(): Record<InsightsCategory, CategoryTexts> {
  const { formatMessage } = useIntl();
  const read = (category: InsightsCategory) => ({
    title: formatMessage(cardTexts[`${category}Title`]),
    subtitle: formatMessage(cardTexts[`${category}Subtitle`]),
    upSell: formatMessage(cardTexts[`${category}UpSell`]),
  });
  return {
    [InsightsCategory.AddBrand]: read(InsightsCategory.AddBrand),
    [InsightsCategory.Promote]: read(InsightsCategory.Promote),
    [InsightsCategory.AddImages]: read(InsightsCategory.AddImages),
  };
}
