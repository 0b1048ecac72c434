const PRAISE = ['Friendly', 'On time', 'As described', 'Communicative', 'Reliable', 'Fair prices'];
const COMPLAINTS = ['Late', 'Not as described', 'Hard to reach', 'Changed the price', 'Rude'];

/** Nobody can say these of a buyer. */
const ABOUT_ITEMS = ['As described', 'Fair prices', 'Not as described'];

const goWithStars = [COMPLAINTS, COMPLAINTS, COMPLAINTS, PRAISE, PRAISE];

/** What can be said of a seller or a buyer with each number of stars. Only praise is shown on a profile. */
export const listStarAttributes = ({ isAboutSeller }: { isAboutSeller: boolean }) =>
  goWithStars.map((attributes, index) => ({
    stars: index + 1,
    attributes: attributes.filter((attribute) => isAboutSeller || !ABOUT_ITEMS.includes(attribute)),
  }));

export const isPraise = (attribute: string) => PRAISE.includes(attribute);
