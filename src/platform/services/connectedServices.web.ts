import { Config } from '../buildConfig';

export const connectedServices = Config.BROWSER_SERVICES;
