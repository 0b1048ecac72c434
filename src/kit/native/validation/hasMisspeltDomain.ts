/**
 * The mail domains that most people have, and our own. Those of two letters, such as me.com, aren't here: one letter more
 * makes another company's.
 */
const knownDomains = new Set(
  `lindora.test gmail.com yahoo.com hotmail.com aol.com outlook.com icloud.com live.com msn.com mac.com
  comcast.net att.net sbcglobal.net verizon.net bellsouth.net cox.net charter.net earthlink.net juno.com optonline.net
  ymail.com rocketmail.com mail.com gmx.com protonmail.com proton.me zoho.com fastmail.com
  frontier.com frontiernet.net windstream.net centurylink.net embarqmail.com centurytel.net suddenlink.net
  roadrunner.com tampabay.rr.com nc.rr.com twc.com netzero.net netzero.com peoplepc.com pacbell.net
  ameritech.net swbell.net prodigy.net flash.net snet.net nvbell.net wowway.com mchsi.com insightbb.com
  cableone.net tds.net hughes.net aim.com love.com email.com myself.com consultant.com
  googlemail.com yahoo.co.uk hotmail.co.uk live.co.uk btinternet.com sky.com virginmedia.com
  yahoo.ca hotmail.ca live.ca rogers.com shaw.ca sympatico.ca bell.net telus.net videotron.ca
  yahoo.com.mx hotmail.es yahoo.es outlook.es live.com.mx prodigy.net.mx yahoo.com.br hotmail.fr yahoo.fr
  orange.fr gmx.de web.de yahoo.de t-online.de yahoo.co.in rediffmail.com yahoo.com.au bigpond.com`.split(
    /\s+/,
  ),
);

/** Whether one letter too many, too few or exchanged makes one text the other. */
function isOneLetterOff(text: string, other: string): boolean {
  let start = 0;
  while (start < text.length && text[start] === other[start]) start++;
  const rest = text.slice(start);
  const otherRest = other.slice(start);
  return rest.slice(1) === otherRest.slice(1) || rest.slice(1) === otherRest || rest === otherRest.slice(1);
}

/** Whether an address ends in what is nearly, but not quite, a well-known mail domain. */
export function hasMisspeltDomain(address: string): boolean {
  const domain = address.slice(address.lastIndexOf('@') + 1).toLowerCase();
  return !knownDomains.has(domain) && [...knownDomains].some((known) => isOneLetterOff(domain, known));
}
