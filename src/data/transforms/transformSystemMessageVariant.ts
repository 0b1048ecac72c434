export type SystemMessageVariant =
  | 'success-check-accepted'
  | 'car-buyer-profile'
  | 'denied-failure-canceled-offer'
  | 'shipping-refund-money'
  | 'lindora-review'
  | 'active-lead'
  | 'safety-tip';

/** The server names a notice's look by the address of an icon, of which only the path counts. */
const variants = new Map<string, SystemMessageVariant>([
  ['/shipping/chat_icons/Shipment_Accept_Icon/Shipment_Accept_Icon-3x.png', 'success-check-accepted'],
  ['/shipping/chat_icons/Shipment_Accept_Icon/Shipment_Accept_Icon.png', 'success-check-accepted'],
  ['/autos/chat_icons/car_buyer_profile_icon/car_buyer_profile_icon-3x.png', 'car-buyer-profile'],
  ['/autos/chat_icons/car_buyer_profile_icon/car_buyer_profile_icon.png', 'car-buyer-profile'],
  [
    '/autos/chat_icons/car_buyer_profile_icon/dealer_car_buyer_profile_icon/dealer_car_buyer_profile_icon.png',
    'car-buyer-profile',
  ],
  ['/autos/chat_icons/verified-local-business-with-outline.png', 'car-buyer-profile'],
  ['/autos/chat_icons/verified-local-business.png', 'car-buyer-profile'],
  [
    '/shipping/chat_icons/Shipment_Declined_Icon/Shipment_Declined_Icon-3x.png',
    'denied-failure-canceled-offer',
  ],
  ['/shipping/chat_icons/Shipment_Declined_Icon/Shipment_Declined_Icon.png', 'denied-failure-canceled-offer'],
  ['/shipping/chat_icons/Shipment_Offer_Icon/Shipment_Offer_Icon-3x.png', 'shipping-refund-money'],
  ['/shipping/chat_icons/Shipment_Offer_Icon/Shipment_Offer_Icon.png', 'shipping-refund-money'],
  ['/notifications/system_sender_profiles/300_by_300/Payments.png', 'shipping-refund-money'],
  ['/shipping/chat_icons/Shipment_Info_Icon/Shipment_Info_Icon.png', 'lindora-review'],
  ['/notifications/system_sender_profiles/300_by_300/Lindora.png', 'lindora-review'],
  ['/notification/system_sender_profiles/300_by_300/active-lead.png', 'active-lead'],
]);

/** React Native's own `URL` leaves relative texts alone instead of refusing them. */
const getPath = (address: string) => /^[a-z][a-z\d+.-]*:\/\/[^/?#]+([^?#]*)/i.exec(address)?.[1] ?? '';

export const transformSystemMessageVariant = (iconUrl: string | null | undefined): SystemMessageVariant =>
  variants.get(getPath(iconUrl ?? '')) ?? 'safety-tip';
