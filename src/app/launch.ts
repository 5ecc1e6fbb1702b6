/** Phones carry all code, and also run it without a screen, for a message or a place: the start waits for its page. */
export { mount as launch } from './mount';
