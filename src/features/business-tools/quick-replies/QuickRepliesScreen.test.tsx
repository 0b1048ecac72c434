import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import {
  CreateQuickReplyDocument,
  DeleteQuickReplyDocument,
  EditQuickReplyDocument,
  GetQuickRepliesDocument,
} from '@/graphql/generated/quick-replies';
import { BusinessAccountRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { CreateEditQuickReplyScreen } from './CreateEditQuickReplyScreen';
import { QuickRepliesScreen } from './QuickRepliesScreen';

let replies: { replyId: string; title: string; message: string }[];

beforeEach(() => {
  replies = [{ replyId: '1', title: 'Hours', message: 'From nine to six.' }];
  server.answer(GetQuickRepliesDocument, () => ({ quickReplies: replies }));
  server.answer(CreateQuickReplyDocument, ({ input: { title, message } }) => {
    replies = [...replies, { replyId: '2', title: title ?? '', message: message ?? '' }];
    return { createQuickReply: replies.at(-1) };
  });
  server.answer(EditQuickReplyDocument, ({ input }) => {
    replies = replies.map((reply) => ({ ...reply, message: input.message ?? '' }));
    return { editQuickReply: replies[0] };
  });
  server.answer(DeleteQuickReplyDocument, ({ input }) => {
    replies = replies.filter(({ replyId }) => replyId !== input.replyId);
    return { deleteQuickReply: { replyId: input.replyId } };
  });
});

const open = () =>
  openScreen(QuickRepliesScreen, {
    user: {},
    screens: { [BusinessAccountRoute.CreateEditQuickReply]: CreateEditQuickReplyScreen },
    leadsTo: [LDNavigableRoute.ErrorDialog],
  });

const press = async (name: string | RegExp) => {
  await routerIsFree();
  await userEvent.press(await screen.findByRole('button', { name }));
};
it('adds an answer to the list, and sends nothing without a label', async () => {
  await open();
  await press('Create');
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await userEvent.type(screen.getByLabelText('Label (required)'), 'Price');
  await userEvent.type(screen.getByLabelText('Message (required)'), 'It is firm.');
  await press('Save');
  expect(await screen.findByText('It is firm.')).toBeVisible();
  expect(server.sent('CreateQuickReply')[0]?.variables).toEqual({
    input: { title: 'Price', message: 'It is firm.' },
  });
});

it('shows a new answer also if the list that has it is lost on its way', async () => {
  await open();
  await press('Create');
  await userEvent.type(screen.getByLabelText('Label (required)'), 'Price');
  await userEvent.type(screen.getByLabelText('Message (required)'), 'It is firm.');
  const { GetQuickReplies } = server.handlers;
  server.handlers.GetQuickReplies = () => {
    Object.assign(server.handlers, { GetQuickReplies });
    throw new TypeError('Network request failed');
  };
  await press('Save');
  expect(await screen.findByText('It is firm.', undefined, { timeout: 3000 })).toBeVisible();
});

it('keeps what was typed when the server refuses it, and says why', async () => {
  server.handlers.EditQuickReply = () => refusal('TOO_MANY_QUICK_REPLIES');
  await open();
  await press('Edit or delete "Hours"');
  await press('Edit');
  const message = await screen.findByLabelText('Message (required)');
  await userEvent.clear(message);
  await userEvent.type(message, 'Until noon.');
  await press('Save');
  expect(await screen.findByText(new RegExp(`^${LDNavigableRoute.ErrorDialog}`))).toBeVisible();
  expect(screen.getByDisplayValue('Until noon.', { includeHiddenElements: true })).toBeOnTheScreen();
});

const deleteHours = async () => {
  await press('Edit or delete "Hours"');
  await press('Delete');
  expect(await screen.findByText('Delete Quick Reply?')).toBeOnTheScreen();
  expect(server.sent('DeleteQuickReply')).toHaveLength(0);
  const confirm = screen.getAllByRole('button', { name: 'Delete' }).at(-1);
  if (confirm) await userEvent.press(confirm);
};

it('deletes an answer after a question', async () => {
  await open();
  await deleteHours();
  await waitFor(() => expect(screen.queryByText('From nine to six.')).not.toBeOnTheScreen());
});

it('calls deleted what is gone, although the connection was lost on the way back', async () => {
  server.handlers.DeleteQuickReply = () => {
    replies = [];
    throw new TypeError('Network request failed');
  };
  await open();
  await deleteHours();
  expect(await screen.findByText('Success')).toBeOnTheScreen();
  expect(screen.queryByText('From nine to six.')).not.toBeOnTheScreen();
});

it('doesn’t pass for empty when it couldn’t be loaded, and can be asked for again', async () => {
  const { GetQuickReplies } = server.handlers;
  server.handlers.GetQuickReplies = () => refusal(500);
  await open();
  const retry = await screen.findByTestId('EmptyStateActionButton0');
  Object.assign(server.handlers, { GetQuickReplies });
  await userEvent.press(retry);
  expect(await screen.findByText('From nine to six.')).toBeVisible();
});
