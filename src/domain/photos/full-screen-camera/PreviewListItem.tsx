import { useIntl } from 'react-intl';
import { useActionSheet } from '@/frame/useActionSheet';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import type { PhotoFile } from './CameraPhoto';
import { previewMessages as messages } from './preview.messages';

interface PreviewListItemProps {
  photo: PhotoFile;
  side: number;
  /** Makes the photo the cover; absent for the cover itself. */
  onSetCover?: () => void;
  onPreview: () => void;
  onDelete: () => void;
}

/** A small photo with what can be done to it. */
export function PreviewListItem({ photo, side, onSetCover, onPreview, onDelete }: PreviewListItemProps) {
  const { formatMessage } = useIntl();
  const { show } = useActionSheet();

  function openMenu() {
    const choices = [
      ...(onSetCover ? [{ label: messages.setAsCover, run: onSetCover }] : []),
      { label: messages.preview, run: onPreview },
      { label: messages.remove, run: onDelete },
      { label: messages.cancel, run: () => {} },
    ];
    const options = choices.map(({ label }) => formatMessage(label));
    show({ options, destructiveButtonIndex: options.length - 2 }, (index) => choices[index]?.run());
  }

  return (
    <ButtonBase aria-label={formatMessage(messages.thumbnail)} onClick={openMenu}>
      <Image src={photo.path} cx={{ width: side, height: side, borderRadius: 4 }} />
    </ButtonBase>
  );
}
