import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { ScreenProvider } from '@/kit/core/screen/ScreenContext';
import { BottomSheet, type BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import type { LibraryAlbum } from '@/platform/photos/photoLibrary';
import { imagePickerMessages as messages } from './imagePicker.messages';
import { LDImagePickerAlbumList } from './LDImagePickerAlbumList';

interface Props {
  onSelectAlbum: (album: LibraryAlbum) => void;
  onOpen?: () => void;
  onClose?: () => void;
  ref: Ref<BottomSheetHandle>;
}

/** Albums of the phone. What was read of them stays while the sheet closes and opens again. */
export function ImagePickerAlbumListModal({ onSelectAlbum, onOpen, onClose, ref }: Props) {
  const { formatMessage } = useIntl();
  const sheet = useRef<BottomSheetHandle>(null);
  const [wasOpened, setWasOpened] = useState(false);
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({
    expand: () => {
      setWasOpened(true);
      onOpen?.();
      sheet.current?.expand();
    },
    close,
  }));

  return (
    <BottomSheet
      ref={sheet}
      index={-1}
      snapPoints={['90%']}
      enableDynamicSizing={false}
      onClose={onClose}
      aria-label={formatMessage(messages.selectAlbum)}
    >
      {wasOpened && (
        <ScreenProvider name="ImagePickerAlbumListModal">
          <LDImagePickerAlbumList
            onClose={close}
            onSelectAlbum={(album) => {
              onSelectAlbum(album);
              close();
            }}
          />
        </ScreenProvider>
      )}
    </BottomSheet>
  );
}
