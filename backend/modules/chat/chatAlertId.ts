import type { Discussion } from './discussion';

/** The inbox row of a discussion, for each of its members. */
export const chatAlertId = ({ id }: Discussion) => `chat-${id}`;
