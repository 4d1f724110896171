export const SiblingStore = null;
