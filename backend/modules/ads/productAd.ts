import type { RequestContext } from '../../context';
import { pictureAddress } from '../../pictures/pictureAddress';
import { reportAddress, trackedAd } from './adReport';
import { products } from './products';

const PICTURE = { width: 480, height: 480 };

/** The ad of a product; every index leads to one. `place` tells apart where it is shown. */
export function productAd(index: number, place: string, context: RequestContext) {
  const product = products[index % products.length];
  if (!product) throw new Error('There is nothing to advertise');
  const ldAdId = `${product.id}-${place}`;
  const url = pictureAddress(context.origin, product.picture, PICTURE);
  return {
    __typename: 'BingAd' as const,
    ...trackedAd(ldAdId, product.network, context),
    adTileType: 'BING_TILE_AD' as const,
    adSettings: {
      repeatClickRefractoryPeriodMillis: 1000,
      ctaType: product.opens,
      ctaLabel: product.opens && 'Shop at',
    },
    bingClientId: product.network === 'bing' ? 'local-bing-client' : undefined,
    clickReturnUrl: reportAddress('return', ldAdId, context),
    contentUrl: `${context.origin}/ads/products/${product.id}`,
    deepLinkEnabled: false,
    image: { url, ...PICTURE },
    imageUrl: url,
    imageWidth: PICTURE.width,
    imageHeight: PICTURE.height,
    impressionUrls: [reportAddress('impression', ldAdId, context)],
    viewableImpressionUrls: [reportAddress('viewable', ldAdId, context)],
    installmentInfo: product.instalments,
    itemName: product.name,
    price: product.price,
    lowPrice: product.lowPrice,
    sellerName: product.seller,
    templateFields: Object.entries(product.facts ?? {}).map(([key, value]) => ({ key, value })),
  };
}
