import { useIntl } from 'react-intl';
import { getLdSessionId } from '@/config/analyticsSession';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useAction } from '@/frame/useAction';
import {
  useUpdateServiceListingMutation,
  useValidateServiceListingMutation,
} from '@/graphql/generated/services';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { useServicePostingNavigation } from '../entry/useServicePostingNavigation';
import type { ServicePhotoUpload } from '../photo/useServicePhotoUpload';
import type { ServicePostFormValues } from '../ServicePostFormValues';
import { PostServicePurchaseScreenVariant, PostServiceSuccessScreenVariant } from '../ServicePostKeys';
import { refuseServiceErrors } from './refuseServiceErrors';
import { submitMessages as messages } from './submit.messages';
import { transformPostServiceForm } from './transformPostServiceForm';
import { useServiceInput } from './useServiceInput';

const VERSION = 1;

interface SubmitServiceOptions extends Pick<ServicePhotoUpload, 'completePhoto'> {
  /** What the form began with. */
  initialValues: ServicePostFormValues;
  openOnTop: (open: () => void) => void;
}

/** Has the server look through a new service, or saves a changed one, and goes on. */
export function useSubmitService({ initialValues, completePhoto, openOnTop }: SubmitServiceOptions) {
  const { formatMessage } = useIntl();
  const { refetchUser } = useCurrentUser();
  const { navigateToPostServicePurchase, navigateToPostServiceSuccess } = useServicePostingNavigation();
  const [validate] = useValidateServiceListingMutation();
  const [update] = useUpdateServiceListingMutation();
  const createInput = useServiceInput(initialValues);

  const { run: validateService } = useAction(async (values: ServicePostFormValues) => {
    const input = { analyticsId: getLdSessionId(), formValues: transformPostServiceForm(values) };
    const { data } = await validate({ variables: { input } });
    refuseServiceErrors(data.validateServiceListing.errors, formatMessage(messages.validateError));
    openOnTop(() => navigateToPostServicePurchase({ variant: PostServicePurchaseScreenVariant.Post }));
  });

  const { run: updateService } = useAction(async (values: ServicePostFormValues) => {
    // The form takes the earlier photo back, and says so.
    const complete = await completePhoto(values).catch(() => undefined);
    if (!complete) return;
    const input = {
      servicePostId: complete.id ?? '',
      analyticsId: getLdSessionId(),
      formValues: await createInput(complete),
      version: VERSION,
    };
    const { data } = await update({ variables: { input } });
    refuseServiceErrors(data.updateServiceListing.errors, formatMessage(messages.updateError));
    if (complete.servicePhotoId) refetchUser(AccountRefreshSource.SERVICE_POST_UPDATE);
    openOnTop(() =>
      navigateToPostServiceSuccess({
        variant: PostServiceSuccessScreenVariant.Update,
        service: { ...values },
      }),
    );
  });

  return { validateService, updateService };
}
