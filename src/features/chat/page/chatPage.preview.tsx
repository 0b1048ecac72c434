import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Chat, type ChatProps } from './Chat';
import { SendMessageDialog } from './SendMessageDialog';

const dateSent = new Date(2026, 2, 1, 18);
const profile = { id: '2', name: 'Anna Miller', variant: 'consumer' } as const;
const item = { alt: 'Oak table' };
const first: ChatProps['messages'] = [
  {
    variant: 'chat',
    item: { id: '1', variant: 'recipient', message: 'Is the table still there?', dateSent },
  },
  {
    variant: 'chat',
    item: { id: '2', variant: 'sender', message: 'Yes, come by.', dateSent, status: 'seen' },
  },
];
const suggestions = ['Is it still there?', 'When can I see it?'].map((message) => ({ message }));
const opener = 'Send a message';

function Page() {
  const [messages, setMessages] = useState(first);
  const [open, setOpen] = useState(false);
  const send = async (message: string) => {
    const id = String(messages.length + 1);
    setMessages([...messages, { variant: 'chat', item: { id, variant: 'sender', message, dateSent } }]);
    return {};
  };
  return (
    <>
      <Button onClick={() => setOpen(true)}>{opener}</Button>
      <SendMessageDialog
        open={open}
        suggestedMessages={suggestions}
        onSubmit={({ message }) => send(message)}
        onClose={() => setOpen(false)}
        ProfileProps={profile}
        onProfileClick={() => undefined}
        ItemProps={item}
      />
      <Box cx={{ height: 560 }}>
        <Chat
          messages={messages}
          ProfileProps={profile}
          ItemProps={item}
          showReadyToBuy
          onSend={({ textInput }) => send(textInput)}
        />
      </Box>
    </>
  );
}

export const preview = { title: 'Conversation on a page', Component: Page };
