import type { Department } from '../data/departments';
import type { Language, Storefront } from '../storefront';

/** For whom a content page is made. */
export interface PageContext {
  readonly storefront: Storefront;
  readonly language: Language;
  readonly origin: string;
  readonly department: Department;
}
