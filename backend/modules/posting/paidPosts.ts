import { costsFee, findPayment } from '../promotions/postFees';
import type { Good } from '../purchases/good';
import { orders } from '../purchases/orders';
import { lacksFee, publishPaidPost } from './saveListing';

const findObstacle: Good['findObstacle'] = ({ categoryId }) =>
  costsFee(categoryId ?? '') ? undefined : 'Posting costs nothing in this category.';

/** The post that was refused for its fee goes out with the payment. */
const give: Good['give'] = ({ postId }, seller, world) => publishPaidPost(postId, seller, world);

export const singlePost: Good = {
  findObstacle,
  isHeld: ({ postId }, seller, world) =>
    findPayment(seller.id, world) !== undefined ||
    (typeof postId === 'string' &&
      !lacksFee(postId, seller.id, world) &&
      orders(world)
        .bookedBy(seller.id)
        .some((order) => order.postId === postId)),
  give,
};

export const postPlan: Good = {
  findObstacle,
  isHeld: ({ sku }, seller, world) =>
    orders(world)
      .bookedBy(seller.id)
      .some((order) => order.sku === sku),
  give,
};
