import { logBrazeEvent } from '../braze';
import { logEvent } from '../logEvent';
import { type Maybe, toEventParams } from '../toEventParams';
import { AnalyticsActionType, AnalyticsElementType } from '../uiEvent';
import { LDSearchEventType } from './searchNames';

type TileClick = { screenName: string } & Maybe<{
  searchId: string;
  moduleId: string;
  moduleRank: number;
  moduleTitle: string;
  moduleType: string;
  tileId: string;
  tileType: string;
  listingId: string;
  /** The marketplace's own id of a promoted tile's ad. */
  ldAdId: string;
  sellerAdId: string;
  feedIndex: number;
  price: string;
  columnSpan: number;
  userType: string;
  latitude: number;
  longitude: number;
  locationName: string;
  impressionId: string;
  /** The industry of a job. */
  category: string;
  jobId: string;
  jobSource: string;
}>;

const JOB_TILE = 'JOB';

export const LDAnalyticsFeedTiles = {
  /** Every tile of every feed reports its presses here; the marketing service hears of jobs. */
  trackTileClick: ({ ldAdId, category, jobSource, ...tile }: TileClick): void => {
    const params = {
      ...toEventParams(tile),
      action_type: AnalyticsActionType.Click,
      element_type: AnalyticsElementType.Tile,
      ad_id: ldAdId,
      job_category: category,
      job_source: jobSource?.toLowerCase(),
    };
    logEvent(LDSearchEventType.TileClicked, params);
    if (tile.tileType === JOB_TILE && tile.jobId) logBrazeEvent(LDSearchEventType.TileClicked, params);
  },
};
