// Hermes knows numbers and dates of all languages, but no plural forms.
import '@formatjs/intl-pluralrules/polyfill.js';
import '@formatjs/intl-pluralrules/locale-data/en.js';
