import { pictureName } from '../../pictures/pictureName';

interface Product {
  id: string;
  network: 'bing' | 'amazon' | 'criteo';
  name: string;
  picture: string;
  price?: string;
  lowPrice?: string;
  seller: string;
  /** What a press on the ad opens; without it the shop's page opens at once. */
  opens?: 'MODAL' | 'LPC';
  facts?: Readonly<Record<string, string>>;
  instalments?: { amount: string; description: string; downPayment?: string };
}

/** What shops elsewhere sell through the ad networks. */
export const products: readonly Product[] = [
  {
    id: 'headphones',
    network: 'bing',
    name: 'Wireless headphones, 40 hours',
    picture: pictureName('🎧', 'sky'),
    price: '89.00',
    lowPrice: '64.50',
    seller: 'Northwind Audio',
    facts: { label: 'Deal', average_rating: '4.6', review_count: '312' },
  },
  {
    id: 'backpack',
    network: 'criteo',
    name: 'Waterproof backpack, 24 litres',
    picture: pictureName('🎒', 'butter'),
    price: '72.00',
    seller: 'Ridge & Trail',
    opens: 'MODAL',
    facts: { description: 'Welded seams, a padded sleeve for a laptop, and a pocket that fits a bottle.' },
  },
  {
    id: 'watch',
    network: 'amazon',
    name: 'Field watch, leather strap',
    picture: pictureName('⌚', 'stone'),
    price: '129.00',
    lowPrice: '99.00',
    seller: 'Hour House',
    opens: 'LPC',
  },
  {
    id: 'laptop',
    network: 'bing',
    name: 'Refurbished laptop, 14 inch',
    picture: pictureName('💻', 'lilac'),
    seller: 'Renew Electronics',
    instalments: { amount: '$29/mo', description: '24 months', downPayment: '$0 down' },
  },
  {
    id: 'boots',
    network: 'criteo',
    name: 'Hiking boots, all sizes',
    picture: pictureName('🥾', 'sand'),
    price: '118.00',
    seller: 'Ridge & Trail',
  },
  {
    id: 'camera',
    network: 'bing',
    name: 'Instant camera with two films',
    picture: pictureName('📷', 'rose'),
    price: '79.95',
    seller: 'Snap Corner',
    facts: { average_rating: '4.2', review_count: '0' },
  },
];
