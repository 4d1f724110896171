/*
 * Describes an error on one basket line: a key paired with a value that holds the line, the
 * quantities and a status code.
 */
import { many, model, number, one, required, text } from '#/utils/model';
import { Entry } from './Entry';
import { ProductQuantityEntire } from './ProductQuantityEntire';

/**
 * Wraps the list, so the quantities are reached through productsQuantity.entries.
 */
export class ProductsQuantity extends model('ProductsQuantity', {
  entries: many(() => ProductQuantityEntire, 'entries'),
}) {}

/**
 * Compare quantity with quantityAdded to see how much was accepted.
 */
export class CartEntryErrorsValue extends model('CartEntryErrorsValue', {
  entry: required(one(() => Entry, 'entry')),
  productsQuantity: required(one(() => ProductsQuantity, 'productsQuantity')),
  quantity: number('quantity'),
  quantityAdded: number('quantityAdded'),
  /** An error key such as "product.outofstock.error.msg". */
  statusCode: text('statusCode'),
}) {}

/** What is wrong with one line. */
export class CartEntryErrors extends model('CartEntryErrors', {
  key: number('key'),
  value: one(() => CartEntryErrorsValue, 'value'),
}) {}
