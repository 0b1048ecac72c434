import { Config } from '../bundle/buildConfig';

export const connectedServices = Config.BROWSER_SERVICES;
