/** What copies of this app tell each other: a browser's tab can be duplicated, session and all. */
export interface OtherTabs<News> {
  tell(news: News): void;
  onNews(listener: (news: News) => void): void;
  /** Resolves when those that have something to answer have done so. */
  answers(): Promise<void>;
}

/** A phone runs the app once. */
export const createOtherTabs = <News>(_topic: string): OtherTabs<News> => ({
  tell: () => undefined,
  onNews: () => undefined,
  answers: async () => undefined,
});
