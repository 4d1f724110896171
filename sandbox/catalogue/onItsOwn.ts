import type { Text } from '../data/countries';

/** A word of a product's name as a list of facts writes it: Arabic drops the preposition that ties it to the name. */
export const onItsOwn = ({ en, ar }: Text): Text => ({ en, ar: ar.replace(/^(من |ب)/, '') });
