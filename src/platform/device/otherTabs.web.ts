import type { OtherTabs } from './otherTabs';

const TIME_TO_ANSWER = 100;

/** Reaches pages of this app only, and none where there is no page. */
export function createOtherTabs<News>(topic: string): OtherTabs<News> {
  const isPage = 'document' in globalThis && 'BroadcastChannel' in globalThis;
  const channel = isPage ? new BroadcastChannel(topic) : undefined;
  return {
    tell: (news) => channel?.postMessage(news),
    onNews: (listener) => channel?.addEventListener('message', ({ data }) => listener(data)),
    answers: async () => {
      if (channel) await new Promise((resolve) => setTimeout(resolve, TIME_TO_ANSWER));
    },
  };
}
