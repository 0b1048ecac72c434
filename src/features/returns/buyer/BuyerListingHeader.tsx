import type { ReturnView } from '@/navigation/routes/shipping';
import { ListingHeader } from '../ListingHeader';

export const BuyerListingHeader = ({ data: { returnData } }: { data: ReturnView }) => (
  <ListingHeader itemTitle={returnData?.itemTitle} itemImageUrl={returnData?.itemImageUrl} />
);
