/** For builds without a service. Screens leave out what needs it, so nobody should ever get here. */
export const absentService = (name: string) => async (): Promise<never> => {
  throw new Error(`${name} is not part of this build`);
};
