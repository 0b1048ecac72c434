import { createSvgIcon } from './createSvgIcon';
import { PurpleFacets } from './PurpleFacets';

export const SimplePurpleGem = createSvgIcon(PurpleFacets, 'SimplePurpleGem');
