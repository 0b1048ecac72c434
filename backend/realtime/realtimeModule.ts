import type { RequestContext } from '../context';
import type { BackendModule } from '../module';

export const realtimeModule: BackendModule = {
  name: 'realtime',
  resolvers: {
    Query: {
      channel: (_: unknown, __: unknown, { realtime, requireUser, sessionId = '' }: RequestContext) =>
        realtime.tokens.createRequest(requireUser().id, sessionId),
    },
  },
};
