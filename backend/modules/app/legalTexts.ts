import { html } from '../../pages/html';

/** Legal texts, short and plain: this marketplace exists on a developer's machine only. */
export const LEGAL_TEXTS = {
  terms: {
    title: 'Terms of Service',
    body: html`
      <h2>Your account</h2>
      <p>Use your own name, keep your password to yourself, and tell us when somebody else has used your account.</p>
      <h2>Buying and selling</h2>
      <p>Describe what you sell as it is, and show photos of the very thing. A deal is made between buyer and seller.</p>
      <p>Meet in a public place, and look at the item before you pay.</p>
      <h2>What isn't allowed</h2>
      <ul>
        <li>Weapons, medicines, animals and stolen goods</li>
        <li>Insults, threats and advertising in chats</li>
        <li>Several accounts for one person</li>
      </ul>
      <h2>When something goes wrong</h2>
      <p>Report the listing or the person. We may remove listings and close accounts that break these rules.</p>`,
  },
  privacy: {
    title: 'Privacy Policy',
    body: html`
      <h2>What we keep</h2>
      <p>Your name, email address and phone number, the town that you search in, your listings and your messages.</p>
      <h2>What others see</h2>
      <p>Your name, picture, town and ratings. Never your email address, phone number or exact place.</p>
      <h2>Your choice</h2>
      <p>You can change or delete all of it in the app's account settings.</p>`,
  },
};
