import { Config } from '../bundle/buildConfig';

export const connectedServices = Config.PHONE_SERVICES;
