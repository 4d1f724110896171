import { readFileSync } from 'node:fs';
import { join } from 'node:path';

const read = (name: string): string => readFileSync(join(__dirname, name), 'utf8');

/** What the page needs to show the shop at a desk: in a wide window, with a mouse. */
export const deskHead = `<style>${read('desk.css')}</style><script>${read('phone.js')}${read('mouse.js')}</script>`;
