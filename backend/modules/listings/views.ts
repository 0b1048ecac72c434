import type { Person } from '../../people/person';
import { worldState } from '../../world';
import type { Listing } from './listing';

const REMEMBERED = 20;

/** Which items people have opened, the latest first. Who isn't signed in leaves no trace. */
class Views {
  private readonly byViewer = new Map<number, Listing['listingId'][]>();

  add({ listingId, sellerId }: Listing, viewer: Person | undefined) {
    if (!viewer || viewer.id === sellerId) return;
    const earlier = this.of(viewer.id).filter((id) => id !== listingId);
    this.byViewer.set(viewer.id, [listingId, ...earlier].slice(0, REMEMBERED));
  }

  of(viewerId: number): string[] {
    return this.byViewer.get(viewerId) ?? [];
  }
}

export const views = worldState(() => new Views(), 'views');
