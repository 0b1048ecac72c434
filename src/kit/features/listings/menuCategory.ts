import { BabiesKidsOutlined } from '@/kit/core/icons/BabiesKidsOutlined';
import { BusinessIndustrialOutlined } from '@/kit/core/icons/BusinessIndustrialOutlined';
import { CollectablesArtOutlined } from '@/kit/core/icons/CollectablesArtOutlined';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { ElectronicsMediaOutlined } from '@/kit/core/icons/ElectronicsMediaOutlined';
import { FashionOutlined } from '@/kit/core/icons/FashionOutlined';
import { GeneralOutlined } from '@/kit/core/icons/GeneralOutlined';
import { HealthBeautyOutlined } from '@/kit/core/icons/HealthBeautyOutlined';
import { HomeGardenOutlined } from '@/kit/core/icons/HomeGardenOutlined';
import { PetSuppliesOutlined } from '@/kit/core/icons/PetSuppliesOutlined';
import { SportsOutdoorsOutlined } from '@/kit/core/icons/SportsOutdoorsOutlined';
import { TicketsOutlined } from '@/kit/core/icons/TicketsOutlined';
import { ToysGamesHobbiesOutlined } from '@/kit/core/icons/ToysGamesHobbiesOutlined';
import { VehiclesOutlined } from '@/kit/core/icons/VehiclesOutlined';
import { WeddingOutlined } from '@/kit/core/icons/WeddingOutlined';

export interface MenuCategory {
  id: string;
  label: string;
  /** Depth of the category: 1 at the top. */
  level: number;
  /** The category is chosen. */
  active?: boolean;
  /** Names the icon of a category at the top. */
  icon?: string;
  children?: readonly MenuCategory[];
}

const icons: Readonly<Record<string, SvgIconComponent>> = {
  ElectronicsMedia: ElectronicsMediaOutlined,
  HomeGarden: HomeGardenOutlined,
  Fashion: FashionOutlined,
  BabiesKids: BabiesKidsOutlined,
  Vehicles: VehiclesOutlined,
  ToysGamesHobbies: ToysGamesHobbiesOutlined,
  SportsOutdoors: SportsOutdoorsOutlined,
  CollectablesArt: CollectablesArtOutlined,
  PetSupplies: PetSuppliesOutlined,
  HealthBeauty: HealthBeautyOutlined,
  Wedding: WeddingOutlined,
  BusinessIndustrial: BusinessIndustrialOutlined,
  Tickets: TicketsOutlined,
};

export const getCategoryIcon = (name = ''): SvgIconComponent => icons[name] ?? GeneralOutlined;

export const getActiveCategory = (categories: readonly MenuCategory[]) =>
  categories.find(({ active }) => active);

/** Subcategories, the chosen one first. */
export function getDisplayedChildren({ children = [] }: MenuCategory) {
  const active = getActiveCategory(children);
  return active ? [active, ...children.filter(({ id }) => id !== active.id)] : children;
}
