/** State codes end the names of places: "Springfield, IL". */
export const stateIn = (placeName: string | null | undefined) => (placeName ?? '').slice(-2);
