import { defineMessage } from 'react-intl';

export const resultsMessages = {
  inCategory: defineMessage<{ categoryName: string }>({
    id: 'search.SearchFeedScreen.inCategorySuffix',
    defaultMessage: 'in {categoryName}',
    description: 'Stands after the keyword in the search field: "lamp in Furniture"',
  }),
  imageSearch: defineMessage({
    id: 'search.SearchFeedScreen.imageSearchPlaceholder',
    defaultMessage: '(Image search)',
    description: 'Text in the search field above things that look like a photo',
  }),
  searchInCategory: defineMessage<{ categoryName: string }>({
    id: 'search.SearchFeedScreen.searchInCategory',
    defaultMessage: 'Search in {categoryName}',
    description: 'Text in the search field above the things of a category',
  }),
  searchJobsInCategory: defineMessage<{ categoryName: string }>({
    id: 'search.SearchFeedScreen.searchJobsInCategory',
    defaultMessage: 'Search jobs in {categoryName}',
    description: 'Text in the search field above the jobs of a category',
  }),
  searchJobs: defineMessage({
    id: 'search.SearchFeedScreen.searchJobs',
    defaultMessage: 'Search jobs',
    description: 'Text in the search field above jobs',
  }),
  thumbnail: defineMessage({
    id: 'search.SearchFeedScreen.imageSearchThumbnail',
    defaultMessage: 'image search thumbnail',
    description: 'Screen reader name of the photo that was searched for',
  }),
  count: defineMessage<{ count: number }>({
    id: 'search.SearchFeedScreen.count',
    defaultMessage: '{count, plural, =0 {No results} one {# result} other {# results}}',
    description: 'Read out when the results of a search have arrived',
  }),
  firstOfMany: defineMessage<{ count: number }>({
    id: 'search.SearchFeedScreen.firstOfMany',
    defaultMessage: 'More than {count} results',
    description: 'Read out when the first results of a search have arrived and further ones follow',
  }),
};
