import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogHeader } from '@/kit/core/dialog/DialogHeader';
import { IconButton } from '@/kit/core/IconButton';
import { Ellipsis } from '@/kit/core/icons/Ellipsis';
import { ReportFlagOutlined } from '@/kit/core/icons/ReportFlagOutlined';
import { ShareOutlined } from '@/kit/core/icons/ShareOutlined';
import { ListItem, ListItemText } from '@/kit/core/list/ListItem';
import { profileCardMessages as messages } from './profileCard.messages';

export interface ProfileCardActionsProps {
  onShare: () => void;
  onReport: () => void;
}

const TITLE_ID = 'profile-card-dialog-title';

/** Offers to share the profile and to report the person. */
export function ProfileCardActions({ onShare, onReport }: ProfileCardActionsProps) {
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const choose = (act: () => void) => () => {
    close();
    act();
  };
  return (
    <>
      <IconButton aria-label={formatMessage(messages.shareOrReport)} onClick={() => setIsOpen(true)}>
        <Ellipsis />
      </IconButton>
      <Dialog open={isOpen} onClose={close} variant="drawer" aria-labelledby={TITLE_ID}>
        <DialogHeader
          title={formatMessage(messages.drawerTitle)}
          DialogTitleProps={{ id: TITLE_ID }}
          closeAction={{ onClick: close }}
        />
        <ListItem divider onClick={choose(onShare)}>
          <ShareOutlined />
          <ListItemText primary={formatMessage(messages.share)} />
        </ListItem>
        <ListItem onClick={choose(onReport)}>
          <ReportFlagOutlined />
          <ListItemText primary={formatMessage(messages.report)} />
        </ListItem>
      </Dialog>
    </>
  );
}
