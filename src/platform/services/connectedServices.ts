import { Config } from '../buildConfig';

export const connectedServices = Config.PHONE_SERVICES;
