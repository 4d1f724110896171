import type { Viewer } from '../catalogue/productAnswer';
import type { Department } from '../data/departments';

/** For whom a content page is made, and what it is about. */
export interface PageContext extends Viewer {
  readonly department: Department;
}
