import type { Route } from '../../module';
import { type Html, html } from '../../pages/html';
import { page } from '../../pages/page';
import { products } from './products';
import { shops } from './shops';

const others: Readonly<Record<string, { title: string; text: string }>> = {
  vans: { title: 'Capital Van Share', text: 'Vans stand behind the station, from $12 an hour.' },
  pottery: { title: 'Clay Street Pottery', text: 'Thursdays at 7. Wear something that may get dirty.' },
  market: { title: 'Farmers’ market', text: 'Saturdays from 8 to 1 on Adams Street.' },
  cars: { title: 'Sangamon Motors', text: 'Certified used cars, open until 8 every evening.' },
};

const advertiser = (title: string, text: string | Html) => page(title, html`<p>${text}</p>`);

const gone = () => page('This offer has ended', html`<p>Have a look at the others.</p>`, 404);

/** Pages that ads lead to. */
export const adPages: readonly Route[] = [
  {
    method: 'GET',
    path: '/ads/pages/:id',
    handle: (_request, { id = '' }) => {
      const shop = shops.find((one) => one.id === id);
      if (shop) return advertiser(shop.name, shop.headline);
      const other = Object.hasOwn(others, id) ? others[id] : undefined;
      return other ? advertiser(other.title, other.text) : gone();
    },
  },
  {
    method: 'GET',
    path: '/ads/products/:id',
    handle: (_request, { id }) => {
      const product = products.find((one) => one.id === id);
      return product ? advertiser(product.name, `Sold by ${product.seller}.`) : gone();
    },
  },
  {
    method: 'GET',
    path: '/ads/offer-wall',
    handle: () =>
      page(
        'Offers near you',
        html`<ul>${Object.entries(others).map(
          ([id, { title }]) => html`<li><a href="/ads/pages/${id}">${title}</a></li>`,
        )}</ul>`,
      ),
  },
];
