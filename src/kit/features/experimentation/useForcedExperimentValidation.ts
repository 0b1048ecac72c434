import { boolean, object, string } from 'yup';

/** An experiment without variations can be switched on, too. */
export const useForcedExperimentValidation = () =>
  object({ enabled: boolean().required(), variation: string(), experimentKey: string().required() });
