export interface Place {
  zipcode: string;
  /** Absent where a ZIP code covers no town: geocoders give such places coordinates but no name. */
  city?: string;
  state: string;
  latitude: number;
  longitude: number;
}

/** The town that the seeds live in. */
export const home: Place = {
  zipcode: '62704',
  city: 'Springfield',
  state: 'IL',
  latitude: 39.7781,
  longitude: -89.6867,
};

/** What lies within an hour's drive. */
const AROUND_HOME: readonly Place[] = [
  { zipcode: '62701', city: 'Springfield', state: 'IL', latitude: 39.8, longitude: -89.6495 },
  { zipcode: '62702', city: 'Springfield', state: 'IL', latitude: 39.8227, longitude: -89.6461 },
  { zipcode: '62703', city: 'Springfield', state: 'IL', latitude: 39.762, longitude: -89.6275 },
  { zipcode: '62707', city: 'Springfield', state: 'IL', latitude: 39.8757, longitude: -89.6596 },
  { zipcode: '62711', city: 'Springfield', state: 'IL', latitude: 39.7653, longitude: -89.7402 },
  { zipcode: '62712', city: 'Springfield', state: 'IL', latitude: 39.7032, longitude: -89.6093 },
  { zipcode: '62629', city: 'Chatham', state: 'IL', latitude: 39.6762, longitude: -89.7045 },
  { zipcode: '62563', city: 'Rochester', state: 'IL', latitude: 39.7495, longitude: -89.5318 },
  { zipcode: '62684', city: 'Sherman', state: 'IL', latitude: 39.8936, longitude: -89.6048 },
  { zipcode: '62561', city: 'Riverton', state: 'IL', latitude: 39.8442, longitude: -89.5395 },
  { zipcode: '62615', city: 'Auburn', state: 'IL', latitude: 39.5917, longitude: -89.7465 },
  { zipcode: '62693', city: 'Williamsville', state: 'IL', latitude: 39.9542, longitude: -89.5487 },
  { zipcode: '62613', city: 'Athens', state: 'IL', latitude: 39.9609, longitude: -89.724 },
  { zipcode: '62675', city: 'Petersburg', state: 'IL', latitude: 40.0117, longitude: -89.8482 },
  { zipcode: '62656', city: 'Lincoln', state: 'IL', latitude: 40.1484, longitude: -89.3648 },
  { zipcode: '62650', city: 'Jacksonville', state: 'IL', latitude: 39.7339, longitude: -90.229 },
  { zipcode: '62568', city: 'Taylorville', state: 'IL', latitude: 39.5489, longitude: -89.2945 },
  { zipcode: '62521', city: 'Decatur', state: 'IL', latitude: 39.8403, longitude: -88.9548 },
  { zipcode: '61701', city: 'Bloomington', state: 'IL', latitude: 40.4842, longitude: -88.9937 },
  { zipcode: '61602', city: 'Peoria', state: 'IL', latitude: 40.6936, longitude: -89.589 },
];

/** Places to try a search from where nobody sells anything nearby. */
const ELSEWHERE: readonly Place[] = [
  { zipcode: '61820', city: 'Champaign', state: 'IL', latitude: 40.1164, longitude: -88.2434 },
  { zipcode: '60601', city: 'Chicago', state: 'IL', latitude: 41.8853, longitude: -87.6216 },
  { zipcode: '63101', city: 'St. Louis', state: 'MO', latitude: 38.6312, longitude: -90.1922 },
  { zipcode: '64106', city: 'Kansas City', state: 'MO', latitude: 39.1052, longitude: -94.5699 },
  { zipcode: '46204', city: 'Indianapolis', state: 'IN', latitude: 39.7717, longitude: -86.1579 },
  { zipcode: '53703', city: 'Madison', state: 'WI', latitude: 43.0766, longitude: -89.3764 },
  { zipcode: '55401', city: 'Minneapolis', state: 'MN', latitude: 44.9835, longitude: -93.2693 },
  { zipcode: '48226', city: 'Detroit', state: 'MI', latitude: 42.3314, longitude: -83.0458 },
  { zipcode: '43215', city: 'Columbus', state: 'OH', latitude: 39.9663, longitude: -83.0044 },
  { zipcode: '37203', city: 'Nashville', state: 'TN', latitude: 36.1508, longitude: -86.7903 },
  { zipcode: '38103', city: 'Memphis', state: 'TN', latitude: 35.1466, longitude: -90.0535 },
  { zipcode: '70112', city: 'New Orleans', state: 'LA', latitude: 29.9563, longitude: -90.0767 },
  { zipcode: '10001', city: 'New York', state: 'NY', latitude: 40.7506, longitude: -73.9972 },
  { zipcode: '02108', city: 'Boston', state: 'MA', latitude: 42.3576, longitude: -71.0684 },
  { zipcode: '19103', city: 'Philadelphia', state: 'PA', latitude: 39.9529, longitude: -75.1746 },
  { zipcode: '20001', city: 'Washington', state: 'DC', latitude: 38.9122, longitude: -77.0177 },
  { zipcode: '28202', city: 'Charlotte', state: 'NC', latitude: 35.2271, longitude: -80.8442 },
  { zipcode: '30303', city: 'Atlanta', state: 'GA', latitude: 33.7525, longitude: -84.3888 },
  { zipcode: '33130', city: 'Miami', state: 'FL', latitude: 25.767, longitude: -80.2043 },
  { zipcode: '75201', city: 'Dallas', state: 'TX', latitude: 32.7877, longitude: -96.7988 },
  { zipcode: '77002', city: 'Houston', state: 'TX', latitude: 29.7569, longitude: -95.3655 },
  { zipcode: '78701', city: 'Austin', state: 'TX', latitude: 30.2713, longitude: -97.7426 },
  { zipcode: '80202', city: 'Denver', state: 'CO', latitude: 39.7496, longitude: -104.9996 },
  { zipcode: '84101', city: 'Salt Lake City', state: 'UT', latitude: 40.7559, longitude: -111.8967 },
  { zipcode: '83702', city: 'Boise', state: 'ID', latitude: 43.6322, longitude: -116.2052 },
  { zipcode: '85004', city: 'Phoenix', state: 'AZ', latitude: 33.451, longitude: -112.0686 },
  { zipcode: '89101', city: 'Las Vegas', state: 'NV', latitude: 36.1729, longitude: -115.1224 },
  { zipcode: '90012', city: 'Los Angeles', state: 'CA', latitude: 34.0614, longitude: -118.2385 },
  { zipcode: '92101', city: 'San Diego', state: 'CA', latitude: 32.7185, longitude: -117.1593 },
  { zipcode: '94103', city: 'San Francisco', state: 'CA', latitude: 37.7726, longitude: -122.4099 },
  { zipcode: '97204', city: 'Portland', state: 'OR', latitude: 45.5184, longitude: -122.6739 },
  { zipcode: '98101', city: 'Seattle', state: 'WA', latitude: 47.6114, longitude: -122.3305 },
  // No parcel reaches these three states.
  { zipcode: '99501', city: 'Anchorage', state: 'AK', latitude: 61.2116, longitude: -149.8761 },
  { zipcode: '96813', city: 'Honolulu', state: 'HI', latitude: 21.3179, longitude: -157.8521 },
  { zipcode: '72201', city: 'Little Rock', state: 'AR', latitude: 34.7483, longitude: -92.2819 },
  { zipcode: '82190', state: 'WY', latitude: 44.6605, longitude: -110.5114 },
];

export const places: readonly Place[] = [home, ...AROUND_HOME, ...ELSEWHERE];

export const STATE_NAMES: Record<string, string> = {
  AK: 'Alaska',
  AR: 'Arkansas',
  AZ: 'Arizona',
  CA: 'California',
  CO: 'Colorado',
  DC: 'District of Columbia',
  FL: 'Florida',
  GA: 'Georgia',
  HI: 'Hawaii',
  ID: 'Idaho',
  IL: 'Illinois',
  IN: 'Indiana',
  LA: 'Louisiana',
  MA: 'Massachusetts',
  MI: 'Michigan',
  MN: 'Minnesota',
  MO: 'Missouri',
  NC: 'North Carolina',
  NV: 'Nevada',
  NY: 'New York',
  OH: 'Ohio',
  OR: 'Oregon',
  PA: 'Pennsylvania',
  TN: 'Tennessee',
  TX: 'Texas',
  UT: 'Utah',
  WA: 'Washington',
  WI: 'Wisconsin',
  WY: 'Wyoming',
};
