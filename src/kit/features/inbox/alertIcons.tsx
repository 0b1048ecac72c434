import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { Circle, G, Path } from '@/kit/core/svg/elements';

/** A notification without a sender, as a glyph on a pale disc. */
const alertIcon = (name: string, color: string, glyph: string) =>
  createSvgIcon(
    <G>
      <Circle cx={24} cy={24} r={23.5} fill="#FAFAFA" stroke="#E2E2E2" />
      <G transform="translate(8 8) scale(1.333)">
        <Path d={glyph} fill={color} />
      </G>
    </G>,
    name,
    '0 0 48 48',
  );

export const EmailVerification = alertIcon(
  'EmailVerification',
  '#121212',
  'M22 6C22 4.9 21.1 4 20 4H4C2.9 4 2 4.9 2 6V18C2 19.1 2.9 20 4 20H20C21.1 20 22 19.1 22 18V6M20 6L12 11L4 6H20M20 18H4V8L12 13L20 8V18Z',
);

export const Lindora = alertIcon(
  'Lindora',
  '#00A87E',
  'M5.5,7A1.5,1.5 0 0,1 4,5.5A1.5,1.5 0 0,1 5.5,4A1.5,1.5 0 0,1 7,5.5A1.5,1.5 0 0,1 5.5,7M21.41,11.58L12.41,2.58C12.05,2.22 11.55,2 11,2H4C2.89,2 2,2.89 2,4V11C2,11.55 2.22,12.05 2.59,12.41L11.58,21.41C11.95,21.77 12.45,22 13,22C13.55,22 14.05,21.77 14.41,21.41L21.41,14.41C21.78,14.05 22,13.55 22,13C22,12.44 21.77,11.94 21.41,11.58Z',
);

export const Rate = alertIcon(
  'Rate',
  '#F4BE19',
  'M12,17.27L18.18,21L16.54,13.97L22,9.24L14.81,8.62L12,2L9.19,8.62L2,9.24L7.45,13.97L5.82,21L12,17.27Z',
);

export const SavedSearch = alertIcon(
  'SavedSearch',
  '#F4BE19',
  'M21,19V20H3V19L5,17V11C5,7.9 7.03,5.17 10,4.29C10,4.19 10,4.1 10,4A2,2 0 0,1 12,2A2,2 0 0,1 14,4C14,4.1 14,4.19 14,4.29C16.97,5.17 19,7.9 19,11V17L21,19M14,21A2,2 0 0,1 12,23A2,2 0 0,1 10,21',
);

export const Certalo = alertIcon(
  'Certalo',
  '#3D98D2',
  'M10,17L6,13L7.41,11.59L10,14.17L16.59,7.58L18,9M12,1L3,5V11C3,16.55 6.84,21.74 12,23C17.16,21.74 21,16.55 21,11V5L12,1Z',
);

export const Warning = alertIcon('Warning', '#E05666', 'M13 14H11V9H13M13 18H11V16H13M1 21H23L12 2L1 21Z');

export const NewFollower = alertIcon(
  'NewFollower',
  '#00A87E',
  'M15 14C12.33 14 7 15.33 7 18V20H23V18C23 15.33 17.67 14 15 14M6 10V7H4V10H1V12H4V15H6V12H9V10M15 12A4 4 0 1 0 11 8A4 4 0 0 0 15 12Z',
);

export const Payment = alertIcon(
  'Payment',
  '#00A87E',
  'M20,8H4V6H20M20,18H4V12H20M20,4H4C2.89,4 2,4.89 2,6V18A2,2 0 0,0 4,20H20A2,2 0 0,0 22,18V6C22,4.89 21.1,4 20,4Z',
);

export const PriceDrop = alertIcon(
  'PriceDrop',
  '#E05666',
  'M16 18L18.29 15.71L13.41 10.83L9.41 14.83L2 7.41L3.41 6L9.41 12L13.41 8L19.71 14.29L22 12V18H16Z',
);

export const RecommendedItem = alertIcon(
  'RecommendedItem',
  '#E05666',
  'M12,21.35L10.55,20.03C5.4,15.36 2,12.27 2,8.5C2,5.41 4.42,3 7.5,3C9.24,3 10.91,3.81 12,5.08C13.09,3.81 14.76,3 16.5,3C19.58,3 22,5.41 22,8.5C22,12.27 18.6,15.36 13.45,20.03L12,21.35Z',
);

export const Referral = alertIcon('Referral', '#3D98D2', 'M2 21L23 12L2 3V10L17 12L2 14V21Z');

export const ShippingOrder = alertIcon(
  'ShippingOrder',
  '#121212',
  'M3,13.5L2.25,12H7.5L6.9,10.5H2L1.25,9H9.05L8.45,7.5H1.11L0.25,6H4A2,2 0 0,1 6,4H18V8H21L24,12V17H22A3,3 0 0,1 19,20A3,3 0 0,1 16,17H12A3,3 0 0,1 9,20A3,3 0 0,1 6,17H4V13.5H3M19,18.5A1.5,1.5 0 0,0 20.5,17A1.5,1.5 0 0,0 19,15.5A1.5,1.5 0 0,0 17.5,17A1.5,1.5 0 0,0 19,18.5M20.5,9.5H18V12H22.46L20.5,9.5M9,18.5A1.5,1.5 0 0,0 10.5,17A1.5,1.5 0 0,0 9,15.5A1.5,1.5 0 0,0 7.5,17A1.5,1.5 0 0,0 9,18.5Z',
);

export const UpdateSetting = alertIcon(
  'UpdateSetting',
  '#121212',
  'M3 17V19H9V17H3M3 5V7H13V5H3M13 21V19H21V17H13V15H11V21H13M7 9V11H3V13H7V15H9V9H7M21 13V11H11V13H21M15 9H17V7H21V5H17V3H15V9Z',
);
