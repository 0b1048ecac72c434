import { ServiceBottomTags } from '../analytics/servicesNames';
import type { Service } from './Service';

export const getServiceTags = ({
  isTopPro,
  licenseVerified,
}: Pick<Service, 'isTopPro' | 'licenseVerified'>): string[] => [
  ...(isTopPro ? [ServiceBottomTags.TopPro] : []),
  ...(licenseVerified ? [ServiceBottomTags.LicenseVerified] : []),
];
