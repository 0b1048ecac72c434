import type { BackendModule } from '../module';

export const realtimeModule: BackendModule = {
  name: 'realtime',
  resolvers: {
    Query: {
      channel: (_, __, { realtime, requireUser, sessionId = '' }) =>
        realtime.tokens.createRequest(requireUser().id, sessionId),
    },
  },
};
