import { LDNavigation } from './LDNavigation';

export const useNavigateToActionPath = () => LDNavigation.navigateToActionPath;
