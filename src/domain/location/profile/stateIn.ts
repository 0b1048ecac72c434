/** Names of places end in the state's code: "Springfield, IL". */
export const stateIn = (placeName: string | null | undefined) => (placeName ?? '').slice(-2);
