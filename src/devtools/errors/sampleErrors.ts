import type { ClientError } from '@/data/errors/toClientError';
import { AccountVerificationActionPath } from '@/navigation/routes/account';

const exception = {
  title: 'Verify your phone to continue',
  message: 'Before you can send a message, please verify your mobile number.',
  dismissible: true,
  actions: [{ label: 'Verify phone', action_path: AccountVerificationActionPath.VerifyPhone }],
};

/** A refusal as the server words it, with a picture if it has one. */
export const createSampleError = (iconUrl?: string): ClientError => ({
  message: exception.message,
  graphQLErrors: [
    {
      message: exception.message,
      extensions: {
        code: '10019',
        exception: {
          originalError: {
            code: 400,
            error: {
              title: exception.title,
              description: exception.message,
              error_code: '10019',
              context: { ...exception, ...(iconUrl && { icon: { url: iconUrl, visible: true } }) },
            },
          },
        },
      },
    },
  ],
});
