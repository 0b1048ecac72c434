/** The id of the element that names a filter, as the browser's own rules for ids allow it. */
export const getFilterTitleId = (filterId = '') =>
  `${filterId.toLowerCase().replace(/[^a-z0-9]+/g, '-')}-title`;
