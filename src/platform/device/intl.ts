// Hermes knows numbers and dates of all languages, but no plural forms. For a second language it needs
// @formatjs/intl-locale as well, loaded first.
import '@formatjs/intl-pluralrules/polyfill.js';
import '@formatjs/intl-pluralrules/locale-data/en.js';
