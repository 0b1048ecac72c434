import { createWebViewLinks } from '@/navigation/url/createWebViewLinks';
import { useWebsiteUrl } from '@/state/environment';

/** The website's pages about the marketplace and its rules, in the environment in use. */
export const useSettingsWebViewLinks = () => createWebViewLinks(useWebsiteUrl());
