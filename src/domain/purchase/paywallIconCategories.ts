import { Appliances } from '@/kit/core/icons/Appliances';
import { CarsTrucks } from '@/kit/core/icons/CarsTrucks';
import { Cellphone } from '@/kit/core/icons/Cellphone';
import { Furniture } from '@/kit/core/icons/Furniture';
import { Jewelry } from '@/kit/core/icons/Jewelry';
import { Tools } from '@/kit/core/icons/Tools';

/** Pictures of the categories in which posting costs a fee, by the server's names. */
export const paywallIconCategories: Readonly<Partial<Record<string, typeof Appliances>>> = {
  Appliances,
  CarsTrucks,
  Cellphone,
  Furniture,
  Jewelry,
  Tools,
};
