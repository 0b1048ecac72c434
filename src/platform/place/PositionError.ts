/** The numbers are those of the web's geolocation, which callers compare with. */
export const positionErrorCodes = { PERMISSION_DENIED: 1, POSITION_UNAVAILABLE: 2, TIMEOUT: 3 } as const;

export type PositionErrorCode = (typeof positionErrorCodes)[keyof typeof positionErrorCodes];

export class PositionError extends Error {
  override name = 'PositionError';
  readonly code: PositionErrorCode;
  constructor(code: PositionErrorCode, message: string) {
    super(message);
    this.code = code;
  }
}
