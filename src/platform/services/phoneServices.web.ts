import type { phoneServices as phones } from './phoneServices';

export const phoneServices: Partial<typeof phones> = {};
