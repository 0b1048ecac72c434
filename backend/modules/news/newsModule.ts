import { randomUUID } from 'node:crypto';
import type { ModularFeedInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { text } from '../../http/respond';
import type { BackendModule } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { pictureAddress } from '../../pictures/pictureAddress';
import { distanceInMiles } from '../location/geocoder';
import { home } from '../location/places';
import { readSearchPlace } from '../location/readSearchPlace';
import { type Article, articles, PAPERS } from './articles';

const PICTURE = { width: 800, height: 450 };
const DAY = 86_400_000;

/** Miles around the home town in which its papers are read. */
const REACH = 60;

export const newsModule: BackendModule = {
  name: 'news',
  resolvers: {
    Query: {
      localNewsFeed: (_, { input }, context) => answerNews(input, context),
    },
  },
  routes: [
    {
      method: 'GET',
      path: '/news/:id',
      handle: (_request, { id }, { origin }) => {
        const article = articles.find((one) => one.id === id);
        return article ? showArticle(article, origin) : text('There is no such article.', 404);
      },
    },
  ],
};

function answerNews({ searchParams }: ModularFeedInput, context: RequestContext) {
  const isNear = distanceInMiles(home, readSearchPlace(searchParams)) <= REACH;
  const shown = isNear ? articles : [];
  const [latest] = shown;
  const sessionId = randomUUID();
  return {
    // The partner sends its latest story twice now and then.
    looseTiles: [...shown, ...(latest ? [latest] : [])].map((article) => ({
      __typename: 'ModularFeedTileLocalNews' as const,
      tileId: article.id,
      tileType: 'LOCAL_NEWS' as const,
      localNews: describe(article, context),
    })),
    modules: [],
    filters: [],
    analyticsData: { searchSessionId: sessionId, searchPerformedEventUniqueId: sessionId },
    pageCursor: null,
  };
}

const describe = (article: Article, { origin, world }: RequestContext) => ({
  id: article.id,
  URL: `${origin}/news/${article.id}`,
  title: article.title,
  summary: article.summary,
  source: article.source,
  sourceCity: PAPERS[article.source],
  formattedDate: new Date(world.clock.now() - article.days * DAY).toLocaleDateString('en-US', {
    month: 'short',
    day: 'numeric',
    year: 'numeric',
  }),
  imageURL: article.pictureName ? pictureAddress(origin, article.pictureName, PICTURE) : null,
  topics: article.topics,
  categories: article.categories,
  score: 1 - article.days / 10,
  sentimentPositive: Math.max(0, article.mood),
  sentimentNegative: Math.max(0, -article.mood),
  sentimentNeutral: 1 - Math.abs(article.mood),
});

const showArticle = ({ title, source, summary, paragraphs, pictureName }: Article, origin: string) =>
  page(
    title,
    html`
      <p>${source}</p>
      ${pictureName ? html`<img src="${pictureAddress(origin, pictureName, PICTURE)}" alt="" width="100%">` : ''}
      <p><strong>${summary}</strong></p>
      ${paragraphs.map((paragraph) => html`<p>${paragraph}</p>`)}`,
  );
