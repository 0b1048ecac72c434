interface Answer {
  data?: unknown;
  error?: unknown;
}

const isEmpty = (data: unknown) => !data || (Array.isArray(data) && data.length === 0);

/** A failed reload leaves what is there on the screen; the error takes its place only where nothing is. */
export const useShouldShowErrorState = ({ data, error }: Answer) => ({
  showErrorState: Boolean(error) && isEmpty(data),
});
