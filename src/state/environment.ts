import { getGraphQLUrl, getWebsiteUrl } from '@/config/environment';
import { selectEnvironment } from './slices/core';
import { store, useAppSelector } from './store';

/** The environment in use, for code outside components. Ask at each request: developer tools switch it. */
export const loadEnvironment = () => selectEnvironment(store.getState());

export const useEnvironment = () => useAppSelector(selectEnvironment);

export const useGraphQlUrl = () => getGraphQLUrl(useEnvironment());

export const useWebsiteUrl = () => getWebsiteUrl(useEnvironment());
