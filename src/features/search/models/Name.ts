import { model, text } from '#/utils/model';

/** A text in both languages, as the search's indexes hold it. */
export type Localised = { readonly [language in 'en' | 'ar']?: string };

export class Name extends model('Name', { en: text('en'), ar: text('ar') }) {}
