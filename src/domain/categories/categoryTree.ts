import { parseCategoryId } from '@/config/categories/parseCategoryId';

export enum CategoryLevel {
  L1 = 1,
  L2 = 2,
  L3 = 3,
}

/** A category's id begins with those of its ancestors: "5.12.3" lies in "5.12", which lies in "5". */
export type CategoryNode = {
  id: string;
  currentLevelId?: string | null;
  level?: number | null;
  label?: string | null;
  order?: number | null;
  path?: string | null;
  children?: CategoryNode[] | null;
};

export type CategoryTree = { children?: CategoryNode[] | null };

export const getCategoryLevel = (id: string): CategoryLevel => parseCategoryId(id).length;

/** The category's ancestor on a level, or the category itself; nothing above its own level. */
export const extractCategoryIdByLevel = (level: CategoryLevel, id: string) =>
  getCategoryLevel(id) < level ? undefined : parseCategoryId(id).slice(0, level).join('.');

/** Ancestors from the first level down to the category; empty for an id that isn't in the tree. */
export function getCategoryAncestorList(tree: CategoryTree | undefined, id: string): CategoryNode[] {
  const line: CategoryNode[] = [];
  let siblings = tree?.children ?? [];
  for (const [index] of parseCategoryId(id).entries()) {
    const ancestorId = extractCategoryIdByLevel(index + 1, id);
    const node = siblings.find((sibling) => sibling.id === ancestorId);
    if (!node) return [];
    line.push(node);
    siblings = node.children ?? [];
  }
  return line;
}

/** The category and its parent, each absent where there is none. */
export function getCategory(tree: CategoryTree | undefined, id: string) {
  const line = getCategoryAncestorList(tree, id);
  return [line.at(-1), line.at(-2)] as const;
}

export function isCategoryLeafNode(tree: CategoryTree | undefined, id: string) {
  const [node] = getCategory(tree, id);
  return node !== undefined && !node.children?.length;
}

/** Category ids are sorted level by level, by number: "5.2" stands before "5.12". */
export const sortCategoriesById = (one: string, other: string) =>
  one.localeCompare(other, 'en', { numeric: true });
