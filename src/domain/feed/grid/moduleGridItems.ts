import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { ModularFeedModuleFormFactor, ModularFeedTileType } from '@/graphql/generated/schema';
import { device } from '@/platform/device/device';
import { OS } from '@/platform/device/os';
import type { FeedModule, FeedTile } from '../tiles';
import { defaultFeedColumnCount } from './defaultFeedColumnCount';
import {
  getFeedCarouselRowHeight,
  MODULE_FOOTER_HEIGHT,
  MODULE_HEADER_HEIGHT_WITH_SUBTITLE,
  MODULE_HEADER_HEIGHT_WITHOUT_SUBTITLE,
  SHELF_ROW_HEIGHT,
  SHELF_ROW_HEIGHT_WITHOUT_TITLE,
} from './sizes';
import { type FeedGridItem, type ResolvedGridOptions, transformTileToGridItem } from './tileGridItem';

/** The kinds of entries that a module adds to the grid, beside its tiles. No server tile has such a type. */
export enum ModularFeedModuleTileTypes {
  ModularFeedModuleHeader = 'moduleHeader',
  ModularFeedModuleFooter = 'moduleFooter',
  ModularFeedModuleCarousel = 'moduleCarousel',
  ModularFeedModuleShelf = 'moduleShelf',
}

type Frame =
  ModularFeedModuleTileTypes.ModularFeedModuleHeader | ModularFeedModuleTileTypes.ModularFeedModuleFooter;

/** The title above a module's tiles, or the way to all of them below. */
export interface ModuleFrameItem {
  tileId: string;
  tileType: Frame;
  module: FeedModule;
}

/** A module that is one entry of the grid and draws its tiles itself. */
export type ModuleBlockItem = FeedModule & {
  tileId: string;
  tileType: Exclude<ModularFeedModuleTileTypes, Frame>;
  tiles: FeedGridItem[];
};

export type ModuleItem = ModuleFrameItem | ModuleBlockItem;

export const ModularFeedModuleTypeShelf = 'AD_SHELF';
const SHELF_TILES = 3;

export const isSingleRowModule = ({ formFactor }: FeedModule) =>
  device.isTablet || formFactor === ModularFeedModuleFormFactor.OneRow;

export const getGridModuleRowCount = (module: FeedModule) =>
  isSingleRowModule(module) ? 1 : Math.floor((module.grid?.tiles?.length ?? 0) / defaultFeedColumnCount());

export const isSelfContainedModule = ({ formFactor }: FeedModule) =>
  formFactor === ModularFeedModuleFormFactor.Carousel;

export const isSingleRowAdModule = ({ formFactor, moduleType }: FeedModule) =>
  formFactor === ModularFeedModuleFormFactor.OneRow && moduleType === ModularFeedModuleTypeShelf;

export function isModuleFeedModule(module: FeedModule) {
  if (isSelfContainedModule(module) && OS === 'android') {
    LdAnalyticsDebug.logError(new Error('Unsupported carousel module formFactor for Android'));
    return false;
  }
  return Object.values<unknown>(ModularFeedModuleFormFactor).includes(module.formFactor);
}

export const isModuleFeedGridModule = (module: FeedModule) =>
  isModuleFeedModule(module) && Boolean(module.grid);

const tileItems = (tiles: readonly FeedTile[], options: ResolvedGridOptions) =>
  tiles.flatMap((tile, index) => transformTileToGridItem(tile, index, options) ?? []);

const frameItem = (tileType: Frame, module: FeedModule, columns: number, height: number): FeedGridItem => ({
  item: { tileId: module.moduleId, tileType, module },
  rowSpan: 1,
  colSpan: columns,
  noBackfill: true,
  fullRowHeight: height,
});

const carouselItem = (module: FeedModule, options: ResolvedGridOptions): FeedGridItem => ({
  item: {
    ...module,
    tileId: module.moduleId,
    tileType: ModularFeedModuleTileTypes.ModularFeedModuleCarousel,
    tiles: tileItems(module.grid?.tiles ?? [], options),
  },
  rowSpan: 1,
  colSpan: options.columns,
  noBackfill: false,
  fullRowHeight: getFeedCarouselRowHeight(),
});

/** A module with its title, whole rows of its tiles and the way to the rest. */
export function transformModuleToGridItems(module: FeedModule, options: ResolvedGridOptions): FeedGridItem[] {
  if (!isModuleFeedGridModule(module)) return [];
  if (isSingleRowAdModule(module)) return buildAdModule(module, options);
  if (isSelfContainedModule(module)) return [carouselItem(module, options)];
  const { columns } = options;
  const tiles = module.grid?.tiles ?? [];
  const headerHeight = module.subTitle
    ? MODULE_HEADER_HEIGHT_WITH_SUBTITLE
    : MODULE_HEADER_HEIGHT_WITHOUT_SUBTITLE;
  const { ModularFeedModuleHeader, ModularFeedModuleFooter } = ModularFeedModuleTileTypes;
  const hasFooter = options.includeModuleSeeMoreFooter && module.grid?.actionPath;
  return [
    ...(module.title ? [frameItem(ModularFeedModuleHeader, module, columns, headerHeight)] : []),
    ...tileItems(takeWholeRows(tiles, columns, isSingleRowModule(module)), options),
    ...(hasFooter ? [frameItem(ModularFeedModuleFooter, module, columns, MODULE_FOOTER_HEIGHT)] : []),
  ];
}

/** Whole rows of a module's tiles. Product ads are two cells high, so each leaves room for one tile less. */
function takeWholeRows(tiles: readonly FeedTile[], columns: number, isSingleRow: boolean) {
  let count = isSingleRow ? columns : Math.max(columns, Math.floor(tiles.length / columns) * columns);
  return tiles.filter((tile, index) => {
    if (index >= count) return false;
    if (!isSingleRow && tile.tileType === ModularFeedTileType.Ad_3PBing) count--;
    return true;
  });
}

/** Ad module: three ads in a row, or nothing. */
export function buildAdModule(module: FeedModule, options: ResolvedGridOptions): FeedGridItem[] {
  const tiles = tileItems(module.grid?.tiles ?? [], options);
  if (tiles.length !== SHELF_TILES) return [];
  const shelf: FeedGridItem = {
    item: {
      ...module,
      tileId: module.moduleId,
      tileType: ModularFeedModuleTileTypes.ModularFeedModuleShelf,
      tiles,
    },
    rowSpan: 1,
    colSpan: options.columns,
    noBackfill: false,
    fullRowHeight: module.title ? SHELF_ROW_HEIGHT : SHELF_ROW_HEIGHT_WITHOUT_TITLE,
  };
  return [shelf];
}
