import { type Background, pictureName } from '../../pictures/pictureName';

export interface ServiceCategory {
  id: string;
  /** As analytics and searches name it. */
  name: string;
  displayName: string;
  picture: string;
  /** Stands on the home page of services. */
  isPopular: boolean;
}

const category = (
  id: string,
  name: string,
  displayName: string,
  emoji: string,
  background: Background,
  isPopular = true,
): ServiceCategory => ({
  id,
  name,
  displayName,
  picture: pictureName(emoji, background),
  isPopular,
});

/** Service categories. Piano tuning is empty: nobody around town offers it. */
export const SERVICE_CATEGORIES: readonly ServiceCategory[] = [
  category('101', 'house_cleaning', 'House cleaning', '🧹', 'sky'),
  category('102', 'handyman', 'Handyman', '🧰', 'butter'),
  category('103', 'lawn_care', 'Lawn care', '🌱', 'mint'),
  category('104', 'moving', 'Movers', '📦', 'sand'),
  category('105', 'plumbing', 'Plumbing', '🚿', 'stone'),
  category('106', 'painting', 'Painting', '🖌️', 'rose'),
  category('107', 'dog_walking', 'Dog walking', '🐕', 'cream'),
  category('108', 'piano_tuning', 'Piano tuning', '🎹', 'lilac'),
  category('109', 'garden_design', 'Garden design', '🪴', 'mint', false),
  category('110', 'tutoring', 'Tutoring', '📐', 'sky', false),
  category('111', 'upholstery', 'Upholstery', '🪡', 'rose', false),
  category('112', 'appliance_repair', 'Appliance repair', '🔧', 'stone', false),
];

export const findServiceCategory = (id: string) => SERVICE_CATEGORIES.find((one) => one.id === id);

/** For seeds: a misspelt name ends the start. */
export const findServiceCategoryNamed = (name: string) => {
  const category = SERVICE_CATEGORIES.find((one) => one.name === name);
  if (!category) throw new Error(`There is no service category called "${name}".`);
  return category;
};

export const QUOTE_RATES = [
  { id: '1', displayName: 'Per hour', unitCost: 'hour' },
  { id: '2', displayName: 'Per visit', unitCost: 'visit' },
  { id: '3', displayName: 'Per project', unitCost: 'project' },
  { id: '4', displayName: 'Per square foot', unitCost: 'sq ft' },
] as const;
