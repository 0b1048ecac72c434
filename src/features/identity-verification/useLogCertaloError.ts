import { messageOf } from '@/data/errors/messageOf';
import { useErrorLogger } from '@/data/errors/useErrorLogger';

/** Reports failures of the check under one name, whatever their cause. */
export function useLogCertaloError() {
  const { logError } = useErrorLogger();
  return (error: unknown) => {
    const report = new Error(messageOf(error));
    report.name = 'VerifyOfficialIDError';
    logError(report);
  };
}
