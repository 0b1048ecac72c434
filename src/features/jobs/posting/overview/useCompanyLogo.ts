import { useRef, useState } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { LONGEST_UPLOAD } from '@/domain/photos/useStartPhotoUploads';
import { useGetEmployerImageUrlLazyQuery } from '@/graphql/generated/jobs';
import { LDErrorIcon } from '@/kit/native/icons/LDErrorIcon';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import type { PickedPhoto } from '@/platform/photos/photoPicker';
import { NativeLDPhotoUpload } from '@/platform/photos/photoUpload';
import { withinTime } from '@/platform/withinTime';
import type { CompanyLogo } from '../JobPost';
import { postJobOverviewMessages as messages } from './overview.messages';

const LARGEST = 5_000_000;
const FORMATS = ['image/jpg', 'image/jpeg'];

/** What is wrong with a picture, as far as the phone tells its size and format. */
export const findLogoProblem = ({ size, type }: Partial<PickedPhoto>): MessageDescriptor | undefined => {
  if (size && size > LARGEST) return messages.imageSizeTooLarge;
  return type && !FORMATS.includes(type) ? messages.invalidImageFormat : undefined;
};

/** Sends the company's logo as soon as it is picked. Of several picks the last one counts. */
export function useCompanyLogo(onChange: (logo: CompanyLogo) => void) {
  const { formatMessage } = useIntl();
  const [askForPlace] = useGetEmployerImageUrlLazyQuery({ fetchPolicy: 'no-cache' });
  const openOnTop = useOpenOnTop();
  const [uploadingLogo, setUploadingLogo] = useState(false);
  const running = useRef<Promise<CompanyLogo | undefined>>(undefined);

  const explain = (problem: MessageDescriptor) =>
    openOnTop(() => {
      LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
        title: formatMessage(messages.imageSelectionError),
        body: formatMessage(problem),
        affirmText: formatMessage(messages.ok),
        icon: LDErrorIcon,
      });
    });

  /** Upload addresses take one picture, and not for long: each picked logo gets its own. */
  async function send({ uri }: PickedPhoto): Promise<CompanyLogo | undefined> {
    try {
      const { data } = await askForPlace();
      const place = data?.employerImageUrl;
      if (!place) throw new Error('There is no place for the logo');
      await withinTime(
        NativeLDPhotoUpload.upload({ s3PreSignedUrl: place.url, filePath: uri }),
        LONGEST_UPLOAD,
      );
      return { id: place.id, url: place.url, localUrl: uri };
    } catch {
      return undefined;
    }
  }

  async function uploadLogoImage(photo: PickedPhoto) {
    const problem = findLogoProblem(photo);
    if (problem) return explain(problem);
    const upload = send(photo);
    running.current = upload;
    setUploadingLogo(true);
    const logo = await upload;
    if (running.current !== upload) return;
    running.current = undefined;
    setUploadingLogo(false);
    if (logo) onChange(logo);
    else explain(messages.tryAgain);
  }

  return {
    uploadLogoImage,
    uploadingLogo,
    /** Answers false if the logo on its way didn't arrive: nobody may post without it unawares. */
    waitForLogo: async (): Promise<{ hasFailed: boolean; logo?: CompanyLogo }> => {
      if (!running.current) return { hasFailed: false };
      const logo = await running.current;
      return { hasFailed: !logo, logo };
    },
  };
}
