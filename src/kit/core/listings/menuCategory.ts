import { BabiesKidsOutlined } from '../icons/BabiesKidsOutlined';
import { BusinessIndustrialOutlined } from '../icons/BusinessIndustrialOutlined';
import { CollectablesArtOutlined } from '../icons/CollectablesArtOutlined';
import type { SvgIconComponent } from '../icons/createSvgIcon';
import { ElectronicsMediaOutlined } from '../icons/ElectronicsMediaOutlined';
import { FashionOutlined } from '../icons/FashionOutlined';
import { GeneralOutlined } from '../icons/GeneralOutlined';
import { HealthBeautyOutlined } from '../icons/HealthBeautyOutlined';
import { HomeGardenOutlined } from '../icons/HomeGardenOutlined';
import { PetSuppliesOutlined } from '../icons/PetSuppliesOutlined';
import { SportsOutdoorsOutlined } from '../icons/SportsOutdoorsOutlined';
import { TicketsOutlined } from '../icons/TicketsOutlined';
import { ToysGamesHobbiesOutlined } from '../icons/ToysGamesHobbiesOutlined';
import { VehiclesOutlined } from '../icons/VehiclesOutlined';
import { WeddingOutlined } from '../icons/WeddingOutlined';

export interface MenuCategory {
  id: string;
  label: string;
  /** 1 for those at the top. */
  level: number;
  /** The one that is chosen. */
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

/** The active one comes first. */
export function getDisplayedChildren({ children = [] }: MenuCategory) {
  const active = getActiveCategory(children);
  return active ? [active, ...children.filter(({ id }) => id !== active.id)] : children;
}
