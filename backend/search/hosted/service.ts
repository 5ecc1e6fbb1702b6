import type { Call } from '../../call';
import type { Route } from '../../routes';
import { inLanguage, languagesOf } from '../../shop/languages';
import { isMarket, markets, price } from '../../shop/markets';
import { searchTexts } from '../../shop/texts';
import { sortCodes } from '../search';
import { type Index, IndexError, type Query, searchIndex } from './engine';
import { helpIndex, productIndex, suggestionIndex } from './indices';

/** A search-only key: the middleware sends it to every app. */
const account = { id: 'STANDIN001', searchKey: 'search-only-key' };

/** An index belongs to a market and a language: `tvyth.th.mostRelevant`, `tvyth.th.help`. */
const nameOf = ({ market, language }: Call, kind: string) => `${market.id}.${language}.${kind}`;

/** What the middleware tells the app about the index. */
export function indexSettings(call: Call) {
  return {
    algoliaID: account.id,
    algoliaApiKey: account.searchKey,
    algoliaSearchIndexList: sortCodes.map((code) => ({
      index: nameOf(call, code),
      displayName: call.text(searchTexts[code] ?? [code, code, code, code, code]),
    })),
    algoliaQuerySuggestionIndex: nameOf(call, 'suggestions'),
    algoliaFAQIndex: nameOf(call, 'help'),
  };
}

function indexNamed(name: string, request: Call): Index {
  const [id, code, kind = ''] = String(name).split('.');
  const language = isMarket(id) && languagesOf(id).find(({ plain }) => plain === code)?.plain;
  if (isMarket(id) && language) {
    const market = markets[id];
    const call: Call = {
      ...request,
      market,
      language,
      text: (text) => inLanguage(text, language),
      price: (value) => price(market, value),
    };
    if (kind === 'suggestions') return suggestionIndex(call, nameOf(call, 'mostRelevant'));
    if (kind === 'help') return helpIndex(call);
    if (sortCodes.includes(kind)) return productIndex(call, kind);
  }
  throw new IndexError(404, `Index ${name} does not exist`);
}

function answerQueries(call: Call) {
  // Browsers send these as parameters, servers as headers.
  const sent = (name: string) => call.query[name] ?? call.headers.get(name);
  if (sent('x-algolia-application-id') !== account.id || sent('x-algolia-api-key') !== account.searchKey) {
    throw new IndexError(403, 'Invalid Application-ID or API key');
  }
  const requests: Query[] = call.body?.requests;
  if (!Array.isArray(requests)) throw new IndexError(400, 'Expecting an array of requests');
  return { results: requests.map((query) => searchIndex(indexNamed(query.indexName, call), query)) };
}

/** The hosted search service, which its published client calls directly: no endpoint record describes it. */
export const hostedIndexRoute: Route = {
  method: 'post',
  path: '/1/indexes/:all/queries',
  // Its answers have no envelope, like the commerce backend's.
  instance: 'hybrisApi',
  names: [],
  answer(call) {
    try {
      return answerQueries(call);
    } catch (error) {
      if (!(error instanceof IndexError)) throw error;
      return Response.json({ message: error.message, status: error.status }, { status: error.status });
    }
  },
};
