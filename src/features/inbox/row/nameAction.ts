/** "Delete, Olivia Reed": every row has the same buttons, and screen readers come upon them without seeing the row. */
export const nameAction = (action: string, title: string) => [action, title].filter(Boolean).join(', ');
