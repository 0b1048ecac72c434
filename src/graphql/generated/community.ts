/*
 * Typed GraphQL operations for a community forum: reading a post with its replies, loading five
 * kinds of post feed, and creating, answering, voting on, saving, removing or reporting content.
 * Two fragments shape the posts: the tile fragment spreads the post fragment, which spreads link
 * previews, and the feed documents spread the tile. These documents are constants evaluated when
 * the module loads, so a fragment must be declared above the documents that list it. Queries get
 * an ordinary and a lazy hook, mutations get one hook, and all of them pass a fixed document and
 * the caller's options to the shared hooks module. The five feeds alias different server fields to
 * modularFeed, so their results have one shape.
 */
import { createDocument } from '@/graphql/createDocument';
import type * as Types from '@/graphql/generated/schema';
import { LinkPreviewFragmentDoc } from './link-previews';
import { BaseTileParamsFragmentDoc } from './feed-tiles';
import { type LazyQueryOptions, type QueryOptions, useDocumentLazyQuery, useDocumentQuery } from '@/graphql/hooks';
import { BaseFilterParamsFragmentDoc } from './feed-filters';
import { ModularFilterNumericRangeBoundFragmentDoc } from './feed-filters';
import { ModularFilterNumericRangeFragmentDoc } from './feed-filters';
import { ModularFilterSelectionListFragmentDoc } from './feed-filters';
import { FeedAnswerFragmentDoc } from './feed-answer';
import { type MutationOptions, useDocumentMutation } from '@/graphql/hooks';
/**
 * The shape shared by top-level posts, replies and posts inside feed tiles. Only id is sure to be
 * present; counts, flags and poster can be null, so a null upVoteCount is not the same as 0.
 * postDate is a string and needs parsing before date arithmetic. Link previews come in two
 * separate lists, for the title and for the description; a list may be null but has no null
 * entries. The fields of the linkPreview fragment are written out inline, so callers read them
 * directly.
 */
export type CommunityPostFragment = { __typename?: 'CommunityPost', id: string, parentId: string | null, postDate: string | null, title: string | null, description: string | null, upVoteCount: number | null, replyCount: number | null, hasUpVoted: boolean | null, hasSaved: boolean | null, poster: { __typename?: 'UserProfile', userId: number | null, name: string | null, publicLocationName: string | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null, avatarBadges: { __typename?: 'AvatarBadges', primaryBadge: string | null, secondaryBadge: string | null } | null } | null, linkPreviews: { __typename?: 'CommunityPostLinkPreviews', titleLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null, descriptionLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null } | null };

/**
 * A feed tile that wraps a post. tileId and tileType come from the base tile fragment and are
 * never null, but post can be, so a tile may arrive with nothing to render. tileId identifies the
 * tile and post.id the post; the mutations concern posts, so don't swap one for the other.
 */
export type CommunityPostTileFragment = { __typename?: 'ModularFeedTileCommunityPost', tileId: string, tileType: Types.ModularFeedTileType, post: { __typename?: 'CommunityPost', id: string, parentId: string | null, postDate: string | null, title: string | null, description: string | null, upVoteCount: number | null, replyCount: number | null, hasUpVoted: boolean | null, hasSaved: boolean | null, poster: { __typename?: 'UserProfile', userId: number | null, name: string | null, publicLocationName: string | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null, avatarBadges: { __typename?: 'AvatarBadges', primaryBadge: string | null, secondaryBadge: string | null } | null } | null, linkPreviews: { __typename?: 'CommunityPostLinkPreviews', titleLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null, descriptionLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null } | null } | null };

/**
 * Unlike the feed queries, this one takes two flat variables; the document builds the server's
 * input object from them.
 */
export type GetCommunityPostQueryVariables = Types.Exact<{
  /**
   * Required and non-null. Ids returned by the create and reply mutations are nullable, so they
   * need a null test before they are passed here.
   */
  communityPostId: Types.Scalars['ID']['input'];
  /**
   * Optional, so a first request can leave it out. The result has a pageCursor field of the same
   * string type, nullable there as well.
   */
  pageCursor?: Types.InputMaybe<Types.Scalars['String']['input']>;
}>;


/**
 * Post and replies sit side by side under communityPostDetails, each nullable on its own. A reply
 * has the same shape as the post, so one renderer can serve both, but it carries no nested
 * replies: its replyCount is only a number, and reading its own answers takes another query with
 * the reply's id. pageCursor belongs to the details object, not to the post.
 */
export type GetCommunityPostQuery = { __typename?: 'Query', communityPostDetails: { __typename?: 'CommunityPostDetails', pageCursor: string | null, post: { __typename?: 'CommunityPost', id: string, parentId: string | null, postDate: string | null, title: string | null, description: string | null, upVoteCount: number | null, replyCount: number | null, hasUpVoted: boolean | null, hasSaved: boolean | null, poster: { __typename?: 'UserProfile', userId: number | null, name: string | null, publicLocationName: string | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null, avatarBadges: { __typename?: 'AvatarBadges', primaryBadge: string | null, secondaryBadge: string | null } | null } | null, linkPreviews: { __typename?: 'CommunityPostLinkPreviews', titleLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null, descriptionLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null } | null } | null, replies: Array<{ __typename?: 'CommunityPost', id: string, parentId: string | null, postDate: string | null, title: string | null, description: string | null, upVoteCount: number | null, replyCount: number | null, hasUpVoted: boolean | null, hasSaved: boolean | null, poster: { __typename?: 'UserProfile', userId: number | null, name: string | null, publicLocationName: string | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null, avatarBadges: { __typename?: 'AvatarBadges', primaryBadge: string | null, secondaryBadge: string | null } | null } | null, linkPreviews: { __typename?: 'CommunityPostLinkPreviews', titleLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null, descriptionLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null } | null }> | null } | null };

/**
 * The five feed queries declare the same variables type, a single required input. The compiler
 * therefore can't tell when an input meant for one feed is given to another feed's hook.
 */
export type GetCommunityFeedQueryVariables = Types.Exact<{
  input: Types.ModularFeedInput;
}>;


/**
 * looseTiles is a union of 18 tile kinds, and only ModularFeedTileCommunityPost has more than
 * tileId and tileType, because the post selection applies to that type alone. Narrow on
 * __typename, or with 'post' in tile, before reading post. Filters come in two kinds: a numeric
 * range with lowerBound and upperBound, or a selection list with options. Bound values and limits
 * are strings, so convert them before comparing: '100' < '20' is true for strings.
 */
export type GetCommunityFeedQuery = { __typename?: 'Query', modularFeed: { __typename?: 'ModularFeed', pageCursor: string | null, feedAdditions: Array<Types.FeedAdditions> | null, looseTiles: Array<
      | { __typename?: 'ModularFeedTileBingAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileGoogleDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileAdsPostXAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCustomNativeAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCommunityPost', tileId: string, tileType: Types.ModularFeedTileType, post: { __typename?: 'CommunityPost', id: string, parentId: string | null, postDate: string | null, title: string | null, description: string | null, upVoteCount: number | null, replyCount: number | null, hasUpVoted: boolean | null, hasSaved: boolean | null, poster: { __typename?: 'UserProfile', userId: number | null, name: string | null, publicLocationName: string | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null, avatarBadges: { __typename?: 'AvatarBadges', primaryBadge: string | null, secondaryBadge: string | null } | null } | null, linkPreviews: { __typename?: 'CommunityPostLinkPreviews', titleLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null, descriptionLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null } | null } | null }
      | { __typename?: 'ModularFeedTileCoupon', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalEvent', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileListing', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileSellerAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileBanner', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileEmptyState', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileSearchAlert', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileJob', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalNews', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileRental', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileThumbtackService', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileInHouseService', tileId: string, tileType: Types.ModularFeedTileType }
    > | null, analyticsData: { __typename?: 'FeedAnalyticsData', searchSessionId: string | null, searchPerformedEventUniqueId: string | null } | null, categoryInfo: { __typename?: 'FeedCategoryInfo', categoryId: string | null, isForcedCategory: boolean | null } | null, filters: Array<
      | { __typename?: 'ModularFeedNumericRangeFilter', shortcutLabel: string | null, shortcutRank: number | null, subTitle: string | null, targetName: string | null, title: string | null, type: string | null, isExpandedHighlight: boolean | null, lowerBound: { __typename?: 'ModularFeedNumericRangeFilterNumericRangeBound', label: string | null, limit: string | null, placeholderText: string | null, targetName: string | null, value: string | null } | null, upperBound: { __typename?: 'ModularFeedNumericRangeFilterNumericRangeBound', label: string | null, limit: string | null, placeholderText: string | null, targetName: string | null, value: string | null } | null }
      | { __typename?: 'ModularFeedSelectionListFilter', selectedValue: string | null, showSelectAll: boolean | null, shortcutLabel: string | null, shortcutRank: number | null, subTitle: string | null, targetName: string | null, title: string | null, type: string | null, isExpandedHighlight: boolean | null, options: Array<{ __typename?: 'ModularFeedSelectionListFilterOption', isDefault: boolean | null, isSelected: boolean | null, label: string | null, subLabel: string | null, value: string | null }> | null }
    > | null, query: { __typename?: 'FeedQuery', originalQuery: string | null, suggestedQuery: string | null, appliedQuery: string | null, decisionType: Types.FeedQueryDecisionType | null } | null, searchAlert: { __typename?: 'FeedSearchAlert', alertId: string | null, alertCount: number | null } | null } | null };

/**
 * The search text has no variable of its own; whatever describes the search has to be inside
 * ModularFeedInput.
 */
export type GetCommunitySearchFeedQueryVariables = Types.Exact<{
  input: Types.ModularFeedInput;
}>;


/**
 * Has the same structure as the community feed result, so code that renders modularFeed can take
 * either. The query object is the part that bears on searching: it holds the original, suggested
 * and applied query texts separately, plus a decisionType. Each of them can be null, as can the
 * object itself, so a display of the applied query needs a fallback. searchSessionId sits apart
 * from these, in analyticsData.
 */
export type GetCommunitySearchFeedQuery = { __typename?: 'Query', modularFeed: { __typename?: 'ModularFeed', pageCursor: string | null, feedAdditions: Array<Types.FeedAdditions> | null, looseTiles: Array<
      | { __typename?: 'ModularFeedTileBingAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileGoogleDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileAdsPostXAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCustomNativeAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCommunityPost', tileId: string, tileType: Types.ModularFeedTileType, post: { __typename?: 'CommunityPost', id: string, parentId: string | null, postDate: string | null, title: string | null, description: string | null, upVoteCount: number | null, replyCount: number | null, hasUpVoted: boolean | null, hasSaved: boolean | null, poster: { __typename?: 'UserProfile', userId: number | null, name: string | null, publicLocationName: string | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null, avatarBadges: { __typename?: 'AvatarBadges', primaryBadge: string | null, secondaryBadge: string | null } | null } | null, linkPreviews: { __typename?: 'CommunityPostLinkPreviews', titleLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null, descriptionLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null } | null } | null }
      | { __typename?: 'ModularFeedTileCoupon', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalEvent', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileListing', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileSellerAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileBanner', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileEmptyState', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileSearchAlert', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileJob', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalNews', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileRental', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileThumbtackService', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileInHouseService', tileId: string, tileType: Types.ModularFeedTileType }
    > | null, analyticsData: { __typename?: 'FeedAnalyticsData', searchSessionId: string | null, searchPerformedEventUniqueId: string | null } | null, categoryInfo: { __typename?: 'FeedCategoryInfo', categoryId: string | null, isForcedCategory: boolean | null } | null, filters: Array<
      | { __typename?: 'ModularFeedNumericRangeFilter', shortcutLabel: string | null, shortcutRank: number | null, subTitle: string | null, targetName: string | null, title: string | null, type: string | null, isExpandedHighlight: boolean | null, lowerBound: { __typename?: 'ModularFeedNumericRangeFilterNumericRangeBound', label: string | null, limit: string | null, placeholderText: string | null, targetName: string | null, value: string | null } | null, upperBound: { __typename?: 'ModularFeedNumericRangeFilterNumericRangeBound', label: string | null, limit: string | null, placeholderText: string | null, targetName: string | null, value: string | null } | null }
      | { __typename?: 'ModularFeedSelectionListFilter', selectedValue: string | null, showSelectAll: boolean | null, shortcutLabel: string | null, shortcutRank: number | null, subTitle: string | null, targetName: string | null, title: string | null, type: string | null, isExpandedHighlight: boolean | null, options: Array<{ __typename?: 'ModularFeedSelectionListFilterOption', isDefault: boolean | null, isSelected: boolean | null, label: string | null, subLabel: string | null, value: string | null }> | null }
    > | null, query: { __typename?: 'FeedQuery', originalQuery: string | null, suggestedQuery: string | null, appliedQuery: string | null, decisionType: Types.FeedQueryDecisionType | null } | null, searchAlert: { __typename?: 'FeedSearchAlert', alertId: string | null, alertCount: number | null } | null } | null };

/**
 * There is no user id variable next to input, so the variables declared here don't say whose posts
 * are wanted.
 */
export type GetMyCommunityPostsQueryVariables = Types.Exact<{
  input: Types.ModularFeedInput;
}>;


/**
 * The union still lists ads, jobs, listings and other tiles, although the query is about the
 * user's own posts, because the type follows the schema's tile union and not what the server is
 * likely to send. Keep the narrowing step here too. An empty looseTiles array and a null one are
 * different values; code that tests only length needs to handle null first.
 */
export type GetMyCommunityPostsQuery = { __typename?: 'Query', modularFeed: { __typename?: 'ModularFeed', pageCursor: string | null, feedAdditions: Array<Types.FeedAdditions> | null, looseTiles: Array<
      | { __typename?: 'ModularFeedTileBingAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileGoogleDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileAdsPostXAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCustomNativeAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCommunityPost', tileId: string, tileType: Types.ModularFeedTileType, post: { __typename?: 'CommunityPost', id: string, parentId: string | null, postDate: string | null, title: string | null, description: string | null, upVoteCount: number | null, replyCount: number | null, hasUpVoted: boolean | null, hasSaved: boolean | null, poster: { __typename?: 'UserProfile', userId: number | null, name: string | null, publicLocationName: string | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null, avatarBadges: { __typename?: 'AvatarBadges', primaryBadge: string | null, secondaryBadge: string | null } | null } | null, linkPreviews: { __typename?: 'CommunityPostLinkPreviews', titleLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null, descriptionLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null } | null } | null }
      | { __typename?: 'ModularFeedTileCoupon', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalEvent', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileListing', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileSellerAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileBanner', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileEmptyState', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileSearchAlert', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileJob', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalNews', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileRental', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileThumbtackService', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileInHouseService', tileId: string, tileType: Types.ModularFeedTileType }
    > | null, analyticsData: { __typename?: 'FeedAnalyticsData', searchSessionId: string | null, searchPerformedEventUniqueId: string | null } | null, categoryInfo: { __typename?: 'FeedCategoryInfo', categoryId: string | null, isForcedCategory: boolean | null } | null, filters: Array<
      | { __typename?: 'ModularFeedNumericRangeFilter', shortcutLabel: string | null, shortcutRank: number | null, subTitle: string | null, targetName: string | null, title: string | null, type: string | null, isExpandedHighlight: boolean | null, lowerBound: { __typename?: 'ModularFeedNumericRangeFilterNumericRangeBound', label: string | null, limit: string | null, placeholderText: string | null, targetName: string | null, value: string | null } | null, upperBound: { __typename?: 'ModularFeedNumericRangeFilterNumericRangeBound', label: string | null, limit: string | null, placeholderText: string | null, targetName: string | null, value: string | null } | null }
      | { __typename?: 'ModularFeedSelectionListFilter', selectedValue: string | null, showSelectAll: boolean | null, shortcutLabel: string | null, shortcutRank: number | null, subTitle: string | null, targetName: string | null, title: string | null, type: string | null, isExpandedHighlight: boolean | null, options: Array<{ __typename?: 'ModularFeedSelectionListFilterOption', isDefault: boolean | null, isSelected: boolean | null, label: string | null, subLabel: string | null, value: string | null }> | null }
    > | null, query: { __typename?: 'FeedQuery', originalQuery: string | null, suggestedQuery: string | null, appliedQuery: string | null, decisionType: Types.FeedQueryDecisionType | null } | null, searchAlert: { __typename?: 'FeedSearchAlert', alertId: string | null, alertCount: number | null } | null } | null };

/**
 * Paging, if wanted, also goes through input, since no cursor is declared as a variable of its
 * own.
 */
export type GetMyAnswersNeededQueryVariables = Types.Exact<{
  input: Types.ModularFeedInput;
}>;


/**
 * Tiles hold whole posts, so replyCount and hasUpVoted can be read without a second query; the
 * replies themselves can't, and need GetCommunityPost with the post's id. The pageCursor here
 * belongs to the feed and is unrelated to the one that query returns for a post's details.
 */
export type GetMyAnswersNeededQuery = { __typename?: 'Query', modularFeed: { __typename?: 'ModularFeed', pageCursor: string | null, feedAdditions: Array<Types.FeedAdditions> | null, looseTiles: Array<
      | { __typename?: 'ModularFeedTileBingAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileGoogleDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileAdsPostXAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCustomNativeAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCommunityPost', tileId: string, tileType: Types.ModularFeedTileType, post: { __typename?: 'CommunityPost', id: string, parentId: string | null, postDate: string | null, title: string | null, description: string | null, upVoteCount: number | null, replyCount: number | null, hasUpVoted: boolean | null, hasSaved: boolean | null, poster: { __typename?: 'UserProfile', userId: number | null, name: string | null, publicLocationName: string | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null, avatarBadges: { __typename?: 'AvatarBadges', primaryBadge: string | null, secondaryBadge: string | null } | null } | null, linkPreviews: { __typename?: 'CommunityPostLinkPreviews', titleLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null, descriptionLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null } | null } | null }
      | { __typename?: 'ModularFeedTileCoupon', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalEvent', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileListing', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileSellerAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileBanner', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileEmptyState', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileSearchAlert', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileJob', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalNews', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileRental', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileThumbtackService', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileInHouseService', tileId: string, tileType: Types.ModularFeedTileType }
    > | null, analyticsData: { __typename?: 'FeedAnalyticsData', searchSessionId: string | null, searchPerformedEventUniqueId: string | null } | null, categoryInfo: { __typename?: 'FeedCategoryInfo', categoryId: string | null, isForcedCategory: boolean | null } | null, filters: Array<
      | { __typename?: 'ModularFeedNumericRangeFilter', shortcutLabel: string | null, shortcutRank: number | null, subTitle: string | null, targetName: string | null, title: string | null, type: string | null, isExpandedHighlight: boolean | null, lowerBound: { __typename?: 'ModularFeedNumericRangeFilterNumericRangeBound', label: string | null, limit: string | null, placeholderText: string | null, targetName: string | null, value: string | null } | null, upperBound: { __typename?: 'ModularFeedNumericRangeFilterNumericRangeBound', label: string | null, limit: string | null, placeholderText: string | null, targetName: string | null, value: string | null } | null }
      | { __typename?: 'ModularFeedSelectionListFilter', selectedValue: string | null, showSelectAll: boolean | null, shortcutLabel: string | null, shortcutRank: number | null, subTitle: string | null, targetName: string | null, title: string | null, type: string | null, isExpandedHighlight: boolean | null, options: Array<{ __typename?: 'ModularFeedSelectionListFilterOption', isDefault: boolean | null, isSelected: boolean | null, label: string | null, subLabel: string | null, value: string | null }> | null }
    > | null, query: { __typename?: 'FeedQuery', originalQuery: string | null, suggestedQuery: string | null, appliedQuery: string | null, decisionType: Types.FeedQueryDecisionType | null } | null, searchAlert: { __typename?: 'FeedSearchAlert', alertId: string | null, alertCount: number | null } | null } | null };

/**
 * Made of the same single input as the other feeds; what limits the result to saved posts is the
 * server field chosen in the document, not a variable.
 */
export type GetMySavedCommunityPostsQueryVariables = Types.Exact<{
  input: Types.ModularFeedInput;
}>;


/**
 * Each post also carries hasSaved, which is typed as a nullable boolean even in this feed, so the
 * type does not promise true. As TypeScript compares types by structure, this result can be
 * assigned to any of the other four feed results and the reverse; the document passed to the hook
 * is what decides which feed is loaded.
 */
export type GetMySavedCommunityPostsQuery = { __typename?: 'Query', modularFeed: { __typename?: 'ModularFeed', pageCursor: string | null, feedAdditions: Array<Types.FeedAdditions> | null, looseTiles: Array<
      | { __typename?: 'ModularFeedTileBingAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileGoogleDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalDisplayAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileAdsPostXAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCustomNativeAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileCommunityPost', tileId: string, tileType: Types.ModularFeedTileType, post: { __typename?: 'CommunityPost', id: string, parentId: string | null, postDate: string | null, title: string | null, description: string | null, upVoteCount: number | null, replyCount: number | null, hasUpVoted: boolean | null, hasSaved: boolean | null, poster: { __typename?: 'UserProfile', userId: number | null, name: string | null, publicLocationName: string | null, notActive: boolean | null, avatars: { __typename?: 'UserAvatars', squareImage: string | null } | null, avatarBadges: { __typename?: 'AvatarBadges', primaryBadge: string | null, secondaryBadge: string | null } | null } | null, linkPreviews: { __typename?: 'CommunityPostLinkPreviews', titleLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null, descriptionLinkPreviews: Array<{ __typename?: 'LinkPreview', title: string | null, description: string | null, subtext: string | null, imageUrl: string | null, actionPath: string | null, originUrl: string | null, postDate: string | null, imageOverlayText: string | null }> | null } | null } | null }
      | { __typename?: 'ModularFeedTileCoupon', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalEvent', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileListing', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileSellerAd', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileBanner', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileEmptyState', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileSearchAlert', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileJob', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileLocalNews', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileRental', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileThumbtackService', tileId: string, tileType: Types.ModularFeedTileType }
      | { __typename?: 'ModularFeedTileInHouseService', tileId: string, tileType: Types.ModularFeedTileType }
    > | null, analyticsData: { __typename?: 'FeedAnalyticsData', searchSessionId: string | null, searchPerformedEventUniqueId: string | null } | null, categoryInfo: { __typename?: 'FeedCategoryInfo', categoryId: string | null, isForcedCategory: boolean | null } | null, filters: Array<
      | { __typename?: 'ModularFeedNumericRangeFilter', shortcutLabel: string | null, shortcutRank: number | null, subTitle: string | null, targetName: string | null, title: string | null, type: string | null, isExpandedHighlight: boolean | null, lowerBound: { __typename?: 'ModularFeedNumericRangeFilterNumericRangeBound', label: string | null, limit: string | null, placeholderText: string | null, targetName: string | null, value: string | null } | null, upperBound: { __typename?: 'ModularFeedNumericRangeFilterNumericRangeBound', label: string | null, limit: string | null, placeholderText: string | null, targetName: string | null, value: string | null } | null }
      | { __typename?: 'ModularFeedSelectionListFilter', selectedValue: string | null, showSelectAll: boolean | null, shortcutLabel: string | null, shortcutRank: number | null, subTitle: string | null, targetName: string | null, title: string | null, type: string | null, isExpandedHighlight: boolean | null, options: Array<{ __typename?: 'ModularFeedSelectionListFilterOption', isDefault: boolean | null, isSelected: boolean | null, label: string | null, subLabel: string | null, value: string | null }> | null }
    > | null, query: { __typename?: 'FeedQuery', originalQuery: string | null, suggestedQuery: string | null, appliedQuery: string | null, decisionType: Types.FeedQueryDecisionType | null } | null, searchAlert: { __typename?: 'FeedSearchAlert', alertId: string | null, alertCount: number | null } | null } | null };

/**
 * One non-null input holds the whole new post; its fields are defined by CreateCommunityPostInput
 * in the schema types.
 */
export type CreateCommunityPostMutationVariables = Types.Exact<{
  input: Types.CreateCommunityPostInput;
}>;


/**
 * Only a reference to the new post comes back, not its title, poster or date. To show the stored
 * post, load it with GetCommunityPost using this id. Both the reference and the id inside it can
 * be null, so check data?.createCommunityPost?.communityPostId first.
 */
export type CreateCommunityPostMutation = { __typename?: 'Mutation', createCommunityPost: { __typename?: 'CommunityPostReference', communityPostId: string | null } | null };

/**
 * The post being answered isn't a separate variable, so it has to be identified inside input.
 */
export type ReplyToCommunityPostMutationVariables = Types.Exact<{
  input: Types.ReplyToCommunityPostInput;
}>;


/**
 * Uses the same CommunityPostReference type as creation, so the two results differ only in their
 * top-level key. The reply's text and the parent's new replyCount are not included, which means an
 * open thread doesn't gain the reply from this response alone.
 */
export type ReplyToCommunityPostMutation = { __typename?: 'Mutation', replyToCommunityPost: { __typename?: 'CommunityPostReference', communityPostId: string | null } | null };

/**
 * Voting has a single operation here, so the direction or state of a vote can only be expressed
 * through the input.
 */
export type VoteOnCommunityPostMutationVariables = Types.Exact<{
  input: Types.VoteOnCommunityPostInput;
}>;


/**
 * There are three outcomes to tell apart: a null object, success false and success true. The new
 * vote count isn't returned, so a displayed upVoteCount and hasUpVoted must be updated by the
 * caller or fetched again.
 */
export type VoteOnCommunityPostMutation = { __typename?: 'Mutation', voteOnCommunityPost: { __typename?: 'SuccessResponse', success: boolean } | null };

/**
 * No separate unsave operation is declared next to this one; any such choice would have to be part
 * of SaveCommunityPostInput.
 */
export type SaveCommunityPostMutationVariables = Types.Exact<{
  input: Types.SaveCommunityPostInput;
}>;


/**
 * The response doesn't include hasSaved, so a post already on screen keeps its former flag until
 * the caller changes it or queries again. success is non-null once the wrapper object exists,
 * which makes data?.saveCommunityPost?.success enough to test.
 */
export type SaveCommunityPostMutation = { __typename?: 'Mutation', saveCommunityPost: { __typename?: 'SuccessResponse', success: boolean } | null };

/**
 * The post to remove is named inside input; the response won't repeat it, so the caller should
 * keep the id at hand.
 */
export type RemoveCommunityPostMutationVariables = Types.Exact<{
  input: Types.RemoveCommunityPostInput;
}>;


/**
 * Neither the id of the removed post nor an updated feed is returned. A list that shows the post
 * has to drop it using the id the caller sent, and only when success is true, as false arrives as
 * ordinary data and not as a thrown error.
 */
export type RemoveCommunityPostMutation = { __typename?: 'Mutation', removeCommunityPost: { __typename?: 'SuccessResponse', success: boolean } | null };

/**
 * Reports a post; reporting a person is a different mutation with an input type of its own, and
 * the two inputs aren't declared as interchangeable.
 */
export type ReportCommunityPostMutationVariables = Types.Exact<{
  input: Types.ReportCommunityPostInput;
}>;


/**
 * Carries no report id or post state, so there is nothing here to follow a report up with; the
 * flag is all a caller can act on.
 */
export type ReportCommunityPostMutation = { __typename?: 'Mutation', reportCommunityPost: { __typename?: 'SuccessResponse', success: boolean } | null };

/**
 * The user is described within input. Note that poster.userId in the post fragment is a nullable
 * number, so a post without it can't supply a user to report.
 */
export type ReportCommunityUserMutationVariables = Types.Exact<{
  input: Types.ReportCommunityUserInput;
}>;


/**
 * Differs from the post report only in its top-level key, reportCommunityUser. Reading the other
 * key fails to compile, because each result type declares just its own field.
 */
export type ReportCommunityUserMutation = { __typename?: 'Mutation', reportCommunityUser: { __typename?: 'SuccessResponse', success: boolean } | null };

/**
 * The fragment's GraphQL name is communityPost with a small c, and spreads must use exactly that,
 * whatever the constant is called. The linkPreview fragment is spread twice, for title and
 * description previews, but is listed once in the second argument, since GraphQL wants one
 * definition per fragment name. It must be listed, as a spread without a definition makes the
 * operation invalid. The never type argument says that the fragment has no variables.
 */
export const CommunityPostFragmentDoc = /* @__PURE__ */ createDocument<CommunityPostFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"communityPost"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"CommunityPost"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"parentId"}},{"kind":"Field","name":{"kind":"Name","value":"postDate"}},{"kind":"Field","name":{"kind":"Name","value":"title"}},{"kind":"Field","name":{"kind":"Name","value":"description"}},{"kind":"Field","name":{"kind":"Name","value":"upVoteCount"}},{"kind":"Field","name":{"kind":"Name","value":"replyCount"}},{"kind":"Field","name":{"kind":"Name","value":"hasUpVoted"}},{"kind":"Field","name":{"kind":"Name","value":"hasSaved"}},{"kind":"Field","name":{"kind":"Name","value":"poster"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userId"}},{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"publicLocationName"}},{"kind":"Field","name":{"kind":"Name","value":"avatars"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"squareImage"}}]}},{"kind":"Field","name":{"kind":"Name","value":"avatarBadges"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"primaryBadge"}},{"kind":"Field","name":{"kind":"Name","value":"secondaryBadge"}}]}},{"kind":"Field","name":{"kind":"Name","value":"notActive"}}]}},{"kind":"Field","name":{"kind":"Name","value":"linkPreviews"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"titleLinkPreviews"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"linkPreview"}}]}},{"kind":"Field","name":{"kind":"Name","value":"descriptionLinkPreviews"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"linkPreview"}}]}}]}}]}}, [LinkPreviewFragmentDoc]);

/**
 * The type condition ModularFeedTileCommunityPost makes this selection apply to that tile kind
 * only, so it can be spread over a mixed list. The list of fragments names LinkPreviewFragmentDoc
 * too, although the tile reaches it only through communityPost: the lists here are complete and
 * flat, with a fragment placed after those it depends on. A new spread inside communityPost would
 * therefore have to be added to this list and to the query documents below.
 */
export const CommunityPostTileFragmentDoc = /* @__PURE__ */ createDocument<CommunityPostTileFragment, never>({"kind":"FragmentDefinition","name":{"kind":"Name","value":"communityPostTile"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedTileCommunityPost"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"baseTileParams"}},{"kind":"Field","name":{"kind":"Name","value":"post"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"communityPost"}}]}}]}}, [BaseTileParamsFragmentDoc, LinkPreviewFragmentDoc, CommunityPostFragmentDoc]);

/**
 * The two variables become fields of an object literal passed as the input argument; there is no
 * input variable for callers to fill. With pageCursor not supplied, GraphQL omits that field from
 * the object. post and replies both spread communityPost, so a field added to the fragment is
 * fetched for the post and for every reply, which makes each page larger.
 */
export const GetCommunityPostDocument = /* @__PURE__ */ createDocument<GetCommunityPostQuery, GetCommunityPostQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetCommunityPost"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"communityPostId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}},{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"pageCursor"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"String"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"communityPostDetails"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"ObjectValue","fields":[{"kind":"ObjectField","name":{"kind":"Name","value":"communityPostId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"communityPostId"}}},{"kind":"ObjectField","name":{"kind":"Name","value":"pageCursor"},"value":{"kind":"Variable","name":{"kind":"Name","value":"pageCursor"}}}]}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"post"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"communityPost"}}]}},{"kind":"Field","name":{"kind":"Name","value":"replies"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"communityPost"}}]}},{"kind":"Field","name":{"kind":"Name","value":"pageCursor"}}]}}]}}, [LinkPreviewFragmentDoc, CommunityPostFragmentDoc]);
/**
 * options is a required parameter because the query can't run without a communityPostId. Variables
 * are flat, for example { communityPostId: '42' }, and a pageCursor is added alongside to ask for
 * a further page.
 */
export const useGetCommunityPostQuery = (options: QueryOptions<GetCommunityPostQuery, GetCommunityPostQueryVariables>) =>
  useDocumentQuery(GetCommunityPostDocument, options);
/**
 * Here options may be left out, which suits a component that doesn't yet know the post id when it
 * renders. The document is the same one, so both hooks give the same data shape.
 */
export const useGetCommunityPostLazyQuery = (options?: LazyQueryOptions<GetCommunityPostQuery, GetCommunityPostQueryVariables>) =>
  useDocumentLazyQuery(GetCommunityPostDocument, options);

/**
 * The server field is communityFeed, but the alias makes it arrive as data.modularFeed. Apart from
 * looseTiles, the fields of the result come from the feedAnswer spread. baseTileParams is spread
 * on every tile so that kinds without further fields still have tileId and tileType; community
 * posts receive it again through communityPostTile, and GraphQL merges the repeated fields into
 * one. The filter fragments are listed ahead of feedAnswer because definitions reached through
 * nested spreads must be supplied as well.
 */
export const GetCommunityFeedDocument = /* @__PURE__ */ createDocument<GetCommunityFeedQuery, GetCommunityFeedQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetCommunityFeed"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"modularFeed"},"name":{"kind":"Name","value":"communityFeed"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"feedAnswer"}},{"kind":"Field","name":{"kind":"Name","value":"looseTiles"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"baseTileParams"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"communityPostTile"}}]}}]}}]}}, [BaseFilterParamsFragmentDoc, ModularFilterNumericRangeBoundFragmentDoc, ModularFilterNumericRangeFragmentDoc, ModularFilterSelectionListFragmentDoc, FeedAnswerFragmentDoc, BaseTileParamsFragmentDoc, LinkPreviewFragmentDoc, CommunityPostFragmentDoc, CommunityPostTileFragmentDoc]);
/**
 * Variables are nested one level, as { input: ... }, unlike the flat ones of
 * useGetCommunityPostQuery. The tiles are then read from data.modularFeed.looseTiles, after null
 * checks on both modularFeed and the list.
 */
export const useGetCommunityFeedQuery = (options: QueryOptions<GetCommunityFeedQuery, GetCommunityFeedQueryVariables>) =>
  useDocumentQuery(GetCommunityFeedDocument, options);
/**
 * Fits loading that starts from an event and not from the first render, since no options are
 * needed when the hook is called.
 */
export const useGetCommunityFeedLazyQuery = (options?: LazyQueryOptions<GetCommunityFeedQuery, GetCommunityFeedQueryVariables>) =>
  useDocumentLazyQuery(GetCommunityFeedDocument, options);

/**
 * Differs from the community feed document in its operation name and in the aliased field,
 * communitySearch; selection and fragment list are the same. The alias hides that difference from
 * the components, so look at the tree, not at the result, to see which server field is asked. A
 * selection change meant for all feeds has to be repeated in each of the five documents.
 */
export const GetCommunitySearchFeedDocument = /* @__PURE__ */ createDocument<GetCommunitySearchFeedQuery, GetCommunitySearchFeedQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetCommunitySearchFeed"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"modularFeed"},"name":{"kind":"Name","value":"communitySearch"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"feedAnswer"}},{"kind":"Field","name":{"kind":"Name","value":"looseTiles"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"baseTileParams"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"communityPostTile"}}]}}]}}]}}, [BaseFilterParamsFragmentDoc, ModularFilterNumericRangeBoundFragmentDoc, ModularFilterNumericRangeFragmentDoc, ModularFilterSelectionListFragmentDoc, FeedAnswerFragmentDoc, BaseTileParamsFragmentDoc, LinkPreviewFragmentDoc, CommunityPostFragmentDoc, CommunityPostTileFragmentDoc]);
/**
 * Takes the same kind of input as the plain feed hook. Mixing up the two compiles without
 * complaint and would simply query the other server field, so check the hook's name when results
 * look unrelated to the search.
 */
export const useGetCommunitySearchFeedQuery = (options: QueryOptions<GetCommunitySearchFeedQuery, GetCommunitySearchFeedQueryVariables>) =>
  useDocumentQuery(GetCommunitySearchFeedDocument, options);
/**
 * Useful for a search box, where the input exists only after the user has typed something: options
 * can be omitted at render time.
 */
export const useGetCommunitySearchFeedLazyQuery = (options?: LazyQueryOptions<GetCommunitySearchFeedQuery, GetCommunitySearchFeedQueryVariables>) =>
  useDocumentLazyQuery(GetCommunitySearchFeedDocument, options);

/**
 * Asks the server field myCommunityPosts and aliases it to modularFeed. The input variable is
 * declared non-null, so a request without it fails GraphQL validation before any feed is resolved.
 * Because the last fragment in the list, CommunityPostTileFragmentDoc, is read while the module
 * loads, moving that constant below this one would throw a ReferenceError at import.
 */
export const GetMyCommunityPostsDocument = /* @__PURE__ */ createDocument<GetMyCommunityPostsQuery, GetMyCommunityPostsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetMyCommunityPosts"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"modularFeed"},"name":{"kind":"Name","value":"myCommunityPosts"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"feedAnswer"}},{"kind":"Field","name":{"kind":"Name","value":"looseTiles"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"baseTileParams"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"communityPostTile"}}]}}]}}]}}, [BaseFilterParamsFragmentDoc, ModularFilterNumericRangeBoundFragmentDoc, ModularFilterNumericRangeFragmentDoc, ModularFilterSelectionListFragmentDoc, FeedAnswerFragmentDoc, BaseTileParamsFragmentDoc, LinkPreviewFragmentDoc, CommunityPostFragmentDoc, CommunityPostTileFragmentDoc]);
/**
 * The loaded posts are a snapshot. Creating or removing a post returns no feed data, so this list
 * needs a new fetch or a manual update after those mutations.
 */
export const useGetMyCommunityPostsQuery = (options: QueryOptions<GetMyCommunityPostsQuery, GetMyCommunityPostsQueryVariables>) =>
  useDocumentQuery(GetMyCommunityPostsDocument, options);
/**
 * Returns whatever the shared lazy hook gives for this document; nothing is added here, so changes
 * to lazy behavior belong in the hooks module, where they affect every lazy query.
 */
export const useGetMyCommunityPostsLazyQuery = (options?: LazyQueryOptions<GetMyCommunityPostsQuery, GetMyCommunityPostsQueryVariables>) =>
  useDocumentLazyQuery(GetMyCommunityPostsDocument, options);

/**
 * myAnswersNeeded is the server field behind this alias. Which posts count as needing an answer is
 * decided there: the tree holds no condition about replies, only the input passed through
 * unchanged. A client-side filter on replyCount would be an extra rule, and would have to treat
 * null separately from 0.
 */
export const GetMyAnswersNeededDocument = /* @__PURE__ */ createDocument<GetMyAnswersNeededQuery, GetMyAnswersNeededQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetMyAnswersNeeded"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"modularFeed"},"name":{"kind":"Name","value":"myAnswersNeeded"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"feedAnswer"}},{"kind":"Field","name":{"kind":"Name","value":"looseTiles"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"baseTileParams"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"communityPostTile"}}]}}]}}]}}, [BaseFilterParamsFragmentDoc, ModularFilterNumericRangeBoundFragmentDoc, ModularFilterNumericRangeFragmentDoc, ModularFilterSelectionListFragmentDoc, FeedAnswerFragmentDoc, BaseTileParamsFragmentDoc, LinkPreviewFragmentDoc, CommunityPostFragmentDoc, CommunityPostTileFragmentDoc]);
/**
 * After a reply is posted, this feed isn't changed by the reply's response, which holds an id
 * alone; fetch it again if the answered post should be reconsidered.
 */
export const useGetMyAnswersNeededQuery = (options: QueryOptions<GetMyAnswersNeededQuery, GetMyAnswersNeededQueryVariables>) =>
  useDocumentQuery(GetMyAnswersNeededDocument, options);
/**
 * The type arguments tie variables and data to this one operation, so callers get a typed result
 * without writing any generics themselves.
 */
export const useGetMyAnswersNeededLazyQuery = (options?: LazyQueryOptions<GetMyAnswersNeededQuery, GetMyAnswersNeededQueryVariables>) =>
  useDocumentLazyQuery(GetMyAnswersNeededDocument, options);

/**
 * Uses mySavedCommunityPosts, again under the name modularFeed. The nine listed fragments cover
 * two branches: five for feedAnswer and its filters, four for the tiles down to link previews. If
 * a fragment in either branch gains a new spread, its document has to join this list, or the sent
 * operation would refer to an undefined fragment.
 */
export const GetMySavedCommunityPostsDocument = /* @__PURE__ */ createDocument<GetMySavedCommunityPostsQuery, GetMySavedCommunityPostsQueryVariables>({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"GetMySavedCommunityPosts"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ModularFeedInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","alias":{"kind":"Name","value":"modularFeed"},"name":{"kind":"Name","value":"mySavedCommunityPosts"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"feedAnswer"}},{"kind":"Field","name":{"kind":"Name","value":"looseTiles"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"baseTileParams"}},{"kind":"FragmentSpread","name":{"kind":"Name","value":"communityPostTile"}}]}}]}}]}}, [BaseFilterParamsFragmentDoc, ModularFilterNumericRangeBoundFragmentDoc, ModularFilterNumericRangeFragmentDoc, ModularFilterSelectionListFragmentDoc, FeedAnswerFragmentDoc, BaseTileParamsFragmentDoc, LinkPreviewFragmentDoc, CommunityPostFragmentDoc, CommunityPostTileFragmentDoc]);
/**
 * Pairs with useSaveCommunityPostMutation, whose response contains no post; a newly saved post
 * therefore shows up in this result only after a refetch or an update made by the caller.
 */
export const useGetMySavedCommunityPostsQuery = (options: QueryOptions<GetMySavedCommunityPostsQuery, GetMySavedCommunityPostsQueryVariables>) =>
  useDocumentQuery(GetMySavedCommunityPostsDocument, options);
/**
 * With the lazy form a saved-posts view can wait to load until it is opened, as the hook itself
 * can be called without an input.
 */
export const useGetMySavedCommunityPostsLazyQuery = (options?: LazyQueryOptions<GetMySavedCommunityPostsQuery, GetMySavedCommunityPostsQueryVariables>) =>
  useDocumentLazyQuery(GetMySavedCommunityPostsDocument, options);

/**
 * Selects communityPostId alone from the returned reference. Asking for more here requires that
 * CommunityPostReference offers the field, and that the result type above is extended to match.
 */
export const CreateCommunityPostDocument = /* @__PURE__ */ createDocument<CreateCommunityPostMutation, CreateCommunityPostMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreateCommunityPost"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"CreateCommunityPostInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createCommunityPost"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"communityPostId"}}]}}]}});
/**
 * From here on the hooks use useDocumentMutation from the shared hooks module and not Apollo's
 * useMutation directly, so common mutation behavior has one place to live. options is optional,
 * which allows the input to be given later, when the form is submitted.
 */
export const useCreateCommunityPostMutation = (options?: MutationOptions<CreateCommunityPostMutation, CreateCommunityPostMutationVariables>) =>
  useDocumentMutation(CreateCommunityPostDocument, options);

/**
 * Structured like the create document, but the variable must be declared as
 * ReplyToCommunityPostInput, because GraphQL checks a variable's type by name against the argument
 * it fills. Sharing one input type between the two operations isn't possible on this side alone.
 */
export const ReplyToCommunityPostDocument = /* @__PURE__ */ createDocument<ReplyToCommunityPostMutation, ReplyToCommunityPostMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ReplyToCommunityPost"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ReplyToCommunityPostInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"replyToCommunityPost"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"communityPostId"}}]}}]}});
/**
 * The returned id is that of a CommunityPostReference, and replies are posts too, so it can be
 * passed to GetCommunityPost once it is known not to be null.
 */
export const useReplyToCommunityPostMutation = (options?: MutationOptions<ReplyToCommunityPostMutation, ReplyToCommunityPostMutationVariables>) =>
  useDocumentMutation(ReplyToCommunityPostDocument, options);

/**
 * success must be selected explicitly, as GraphQL doesn't allow an object field without a
 * subselection. No count is requested, so two people voting at once can leave a locally
 * incremented number out of date: 5 shown as 6 may be 7 on the server.
 */
export const VoteOnCommunityPostDocument = /* @__PURE__ */ createDocument<VoteOnCommunityPostMutation, VoteOnCommunityPostMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"VoteOnCommunityPost"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"VoteOnCommunityPostInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"voteOnCommunityPost"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}});
/**
 * If the interface changes the vote at once, keep the previous upVoteCount and hasUpVoted so they
 * can be put back when success is false, null or the request fails.
 */
export const useVoteOnCommunityPostMutation = (options?: MutationOptions<VoteOnCommunityPostMutation, VoteOnCommunityPostMutationVariables>) =>
  useDocumentMutation(VoteOnCommunityPostDocument, options);

/**
 * The input variable passes straight to the argument of the same name, without picking out single
 * fields. New fields in SaveCommunityPostInput thus reach the server with no edit to this tree.
 */
export const SaveCommunityPostDocument = /* @__PURE__ */ createDocument<SaveCommunityPostMutation, SaveCommunityPostMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SaveCommunityPost"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"SaveCommunityPostInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"saveCommunityPost"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}});
/**
 * Affects two places a user may have open: the hasSaved flag on the post and the saved-posts feed.
 * Neither is refreshed by the data this mutation returns.
 */
export const useSaveCommunityPostMutation = (options?: MutationOptions<SaveCommunityPostMutation, SaveCommunityPostMutationVariables>) =>
  useDocumentMutation(SaveCommunityPostDocument, options);

/**
 * The operation name RemoveCommunityPost and the field removeCommunityPost differ in the first
 * letter's case. The field name has to match the schema exactly and is also the result key, while
 * the operation name is a label for the request.
 */
export const RemoveCommunityPostDocument = /* @__PURE__ */ createDocument<RemoveCommunityPostMutation, RemoveCommunityPostMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RemoveCommunityPost"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"RemoveCommunityPostInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"removeCommunityPost"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}});
/**
 * Nothing here asks for confirmation or looks at who wrote the post; a component should do any
 * prompting before it calls the mutation.
 */
export const useRemoveCommunityPostMutation = (options?: MutationOptions<RemoveCommunityPostMutation, RemoveCommunityPostMutationVariables>) =>
  useDocumentMutation(RemoveCommunityPostDocument, options);

/**
 * A separate document from the user report, although both return a SuccessResponse, since they
 * call different fields with differently named input types.
 */
export const ReportCommunityPostDocument = /* @__PURE__ */ createDocument<ReportCommunityPostMutation, ReportCommunityPostMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ReportCommunityPost"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ReportCommunityPostInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reportCommunityPost"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}});
/**
 * Wait for success to be true before thanking the user: a completed request can still contain
 * false or a null object.
 */
export const useReportCommunityPostMutation = (options?: MutationOptions<ReportCommunityPostMutation, ReportCommunityPostMutationVariables>) =>
  useDocumentMutation(ReportCommunityPostDocument, options);

/**
 * Completes the pair with the post report. It lists no fragments, like the other mutations here,
 * because success is a plain scalar and needs no shared selection.
 */
export const ReportCommunityUserDocument = /* @__PURE__ */ createDocument<ReportCommunityUserMutation, ReportCommunityUserMutationVariables>({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"ReportCommunityUser"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ReportCommunityUserInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"reportCommunityUser"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"success"}}]}}]}});
/**
 * Posts by the reported user that are already loaded stay in the feeds, as the response says
 * nothing about them; hiding them is up to the caller.
 */
export const useReportCommunityUserMutation = (options?: MutationOptions<ReportCommunityUserMutation, ReportCommunityUserMutationVariables>) =>
  useDocumentMutation(ReportCommunityUserDocument, options);
