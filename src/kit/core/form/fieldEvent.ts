/** Event with which every control calls back; the form's own handlers take it as it is. */
export interface FieldEvent<T = string> {
  persist: () => void;
  target: { name?: string; value: T };
}

export const fieldEvent = <T>(name: string | undefined, value: T): FieldEvent<T> => ({
  persist: () => undefined,
  target: { name, value },
});

export const getEventValue = <T>(event: FieldEvent<T>) => event.target.value;

export const setEventValue = <T>(event: FieldEvent<T>, value: T): FieldEvent<T> => ({
  ...event,
  target: { ...event.target, value },
});
