import { model, number, settable } from '#/utils/model';

export class Pagination extends model('Pagination', {
  currentPage: settable(number('currentPage')),
  pageSize: number('pageSize'),
  totalPages: number('totalPages'),
  totalResults: number('totalResults'),
}) {}
