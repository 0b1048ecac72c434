import { samplePicture } from '@/kit/testing/samplePicture';
import { ChatItemDetail } from './ChatItemDetail';
import { LeadBanner } from './LeadBanner';

const images = ['Front', 'Side', 'Back'].map((alt, index) => ({ src: samplePicture(index * 40), alt }));
const item = { images, title: 'Oak table, two metres', price: 120, onSeeItemDetails: () => undefined };

export const preview = {
  title: 'Beside a conversation',
  Component: () => (
    <>
      <LeadBanner showLeadBanner readyToBuy />
      <ChatItemDetail {...item} />
      <ChatItemDetail {...item} itemRemoved callForDetails />
    </>
  ),
};
