import type { Person } from '../../people/person';
import type { World } from '../../world';
import type { Order } from './orders';

/** What somebody gets for their money: the rules of one kind of product. */
export interface Good {
  /** Says why it would be worth nothing to the buyer. Nobody is asked to pay then. */
  findObstacle(order: Order, buyer: Person, world: World): string | undefined;
  /** Whether the buyer has it already, by this order or in another way. */
  isHeld(order: Order, buyer: Person, world: World): boolean;
  /** Hands out what doesn't follow from the paid order by itself. */
  give?(order: Order, buyer: Person, world: World): void;
  /** The post that is meant, where several ids stand for one. */
  findPostId?(postId: string, buyer: Person, world: World): string | undefined;
  /** The store's name of the special price that the buyer gets. */
  findOffer?(buyer: Person): string | undefined;
}
