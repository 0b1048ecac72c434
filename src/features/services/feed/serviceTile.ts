import type { FeedTile } from '@/domain/feed/tiles';
import { ServiceSource } from '../ServiceSource';
import type { Service } from '../tile/Service';

/** The provider of a tile, whichever source it comes from. Other tiles have none. */
export function getServiceFromTile(tile: FeedTile): { service: Service; source: ServiceSource } | undefined {
  if ('thumbtackService' in tile && tile.thumbtackService)
    return { service: tile.thumbtackService, source: ServiceSource.Thumbtack };
  if ('inHouseService' in tile && tile.inHouseService)
    return { service: tile.inHouseService, source: ServiceSource.InHouse };
  return undefined;
}
