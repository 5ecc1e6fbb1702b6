import { requestOwner } from '@/network/request-owner';

/**
 * What a request asks for, and for whom: the request without its callbacks. A payload that holds nothing else is left
 * out too, because JSON drops functions.
 */
export const requestKey = (request: object): string =>
  requestOwner() + JSON.stringify(request).replace(/,"\w+":(\{\}|null)/g, '');
