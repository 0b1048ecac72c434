import type { Route } from '../../module';
import { type Html, html } from '../../pages/html';
import { page } from '../../pages/page';
import { findTopic, HELP_ARTICLES } from './helpArticles';
import { LEGAL_TEXTS } from './legalTexts';

const show = (path: string, { title, body }: { title: string; body: Html }): Route => ({
  method: 'GET',
  path,
  handle: () => page(title, body),
});

const HELP = {
  title: 'Help Center',
  body: html`
    <h2>Buying</h2>
    <p>Press "Ask" on a listing to write to its seller. Agree on a public place, and pay once you have seen the item.</p>
    <h2>Selling</h2>
    <p>Clear photos by daylight and an honest description sell fastest.</p>
    <h2>Your account</h2>
    <p>Forgot your password? "Forgot password" on the log-in screen sends you a link.</p>
    <p><a href="/support/contact-us/">Contact us</a></p>`,
};

/** The app names the page that people want, to which the website leads them once it knows them. */
const findArticle = (request: Request) =>
  HELP_ARTICLES[new URL(request.url).searchParams.get('return_to')?.split('/articles/')[1] ?? ''] ?? HELP;

const CONTACT = {
  title: 'Contact us',
  body: html`
    <p>Tell us what has happened, and name the listing or order that it is about.</p>
    <p><a href="mailto:help@lindora.test">help@lindora.test</a></p>`,
};

const ABOUT = {
  title: 'About Lindora',
  body: html`
    <p>Lindora is the marketplace of your town: neighbours sell what they no longer need to neighbours who do.</p>
    <p><a href="/terms/">Terms of Service</a> · <a href="/privacy/">Privacy Policy</a></p>`,
};

const BUSINESS_PORTAL = {
  title: 'Business portal',
  body: html`<p>Here businesses would choose which of their listings are promoted.</p>`,
};

const LOCAL_ADVERTISING = {
  title: 'Advertise in your town',
  body: html`
    <p>Shops and services around the corner show their neighbors what they offer, between the things for sale.</p>
    <p>Who pays to be seen there is marked as an advertiser. It says nothing about how good they are.</p>`,
};

const BUSINESS = {
  title: 'Sell as a business',
  body: html`
    <p>A business account has a page of its own with opening hours, and posts as much as it likes.</p>
    <p><a href="/support/contact-us/business">Talk to our sales team</a></p>`,
};

const DEALERS = {
  title: 'Sell as a dealer',
  body: html`
    <p>A dealer's account shows all of its cars in one place, and every new lead in one inbox.</p>
    <p><a href="/support/contact-us/business">Talk to our sales team</a></p>`,
};

const PROHIBITED = {
  title: 'What can’t be sold',
  body: html`<p>Weapons, medicine, animals, tobacco, counterfeits, and whatever was recalled or stolen.</p>`,
};

/** The pages of the marketplace's website that the app opens inside itself. */
export const websitePages: readonly Route[] = [
  show('/terms', LEGAL_TEXTS.terms),
  show('/privacy', LEGAL_TEXTS.privacy),
  show('/about', ABOUT),
  {
    method: 'GET',
    path: '/app/help/*',
    handle(request) {
      const { title, body } = findTopic(new URL(request.url).pathname) ?? HELP;
      return page(title, body);
    },
  },
  {
    method: 'GET',
    path: '/support/sso',
    handle(request) {
      const { title, body } = findArticle(request);
      return page(title, body);
    },
  },
  show('/support/contact-us', CONTACT),
  show('/support/contact-us/:topic', CONTACT),
  show('/business', BUSINESS),
  show('/join-today', DEALERS),
  show('/prohibited', PROHIBITED),
  show('/business/selling/promotions', BUSINESS_PORTAL),
  show('/advertising/local', LOCAL_ADVERTISING),
  show('/app-store', {
    title: 'App store',
    body: html`<p>Here you would get the newest version of the app.</p>`,
  }),
];
