/** Label colours that are the same in every country. */
export const labelColors = {
  blue: '#1EB4E1',
  pink: '#F39696',
  'pink-percentage': '#ec765d',
  'green-new': '#31b66a',
  'blue-season': '#48b3e6',
  'blue-online': '#4573c7',
  'orange-clearance': '#f39c12',
  'green-bestbuy': '#55a4ac',
  'red-sale': '#f93434',
  silver: '#ccc',
  gold: '#d4af37',
  purple: '#ae6fc8',
  'grey-dark': '#3d464d',
  grey: '#a6a6a6',
  'grey-light': '#bdc3c7',
  'red-light': '#e74c3c',
  'orange-light': '#e67e22',
  'yellow-light': '#f1c40f',
  'pink-light': '#9b59b6',
  'dingy-dark': '#2c3e50',
  'blue-light': '#3498db',
  'green-dark2': '#27ae60',
  'green-dark': '#16a085',
  'green-light': '#1abc9c',
  beige: '#cfb994',
  cream: '#ffd83d',
  brown: '#7f5a4b',
  black: '#000000',
  black3: '#1F2123',
};

/**
 * Turns a plain style-to-background map into badge entries with white text: default: '#9dbae7'
 * becomes default: { bgColor: '#9dbae7', txtColor: '#FFFFFF' }. Because labelColors is spread into
 * its argument below, a colour added there becomes a badge style too. Styles with other text
 * colours cannot go through here, so they are written out after the spread. The result is typed by
 * string key, which loses the separate style names.
 */
const white = (colours: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(colours).map(([style, bgColor]) => [style, { bgColor, txtColor: '#FFFFFF' }]),
  );

/** Badge style to its colours; white text unless given. */
export const badgeColors = {
  ...white({
    default: '#9dbae7',
    red: '#f34723',
    green: '#00ae42',
    orange: '#f96c4f',
    ...labelColors,
    yellow: '#fcd361',
    dingy: '#34495e',
    'blue-cobalt': '#b5d100',
    peach: '#ffdab9',
    teal: '#008080',
    copper: '#b87333',
  }),
  'white-black': { bgColor: '#FFFFFF', txtColor: '#000000' },
  'white-red': { bgColor: '#FFFFFF', txtColor: '#f25139' },
  'white-green': { bgColor: '#FFFFFF', txtColor: '#46b275' },
};
