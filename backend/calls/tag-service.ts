/*
 * Plays the outside tagging service: it finds the tags of products, and products by their tags. A
 * tag is a text in several languages, taken from the words of a product's flavour, and it is
 * translated only when an answer is written. Each call passes through withToken first, so no
 * product is looked up before the token has been checked.
 */
import type { Answer, Call, Calls } from '../call';
import { lookup } from '../lookup';
import { Refusal } from '../refusal';
import { listPrice } from '../search/facets';
import { pathTo } from '../shop/categories';
import type { Text } from '../shop/languages';
import { pricesOf } from '../shop/prices';
import { findVariant, type Product, products } from '../shop/products';
import { tagName } from '../shop/words';

/** Tags are the words in the products' names: "Green Tea", "Soothing". */
const tagsOf = (found: Product[]): Text[] => [...new Set(found.flatMap(({ flavour }) => flavour.words))];
/**
 * Puts tags in the shape the answers use, named in the caller's language.
 */
const written = (call: Call, tags: Text[]) => tags.map((tag) => ({ text: tagName(call, tag) }));

/**
 * Prices come from the first variant. The sale price is left undefined unless it is lower: 100 and
 * 80 give both prices, 100 and 100 just the regular one. The id loses its "BP_" prefix, but the
 * address keeps the full code.
 */
function tagProduct(call: Call, product: Product) {
  const { regular, selling } = pricesOf(product.variants[0], call.market);
  return {
    productId: product.code.replace('BP_', ''),
    productName: call.text(product.name),
    productBrand: product.brand.name,
    productPrice: call.price(regular),
    productSalePrice: selling < regular ? call.price(selling) : undefined,
    productType: call.text(product.kind.category.name),
    url: `/p/${product.code}`,
  };
}

/**
 * `word` is a list of translations, so `includes` compares whole entries: "Green Tea" matches in
 * any language, "Green" alone does not.
 */
const withTag = (call: Call, tag: string) =>
  products.filter(({ flavour }) => flavour.words.some((word) => word.includes(tag) || tagName(call, word) === tag));

const directions = lookup<Record<string, number>>({ price_asc: 1, price_desc: -1 });

/** The shop's configuration gives it to the app. */
export const tagServiceToken = 'stand-in-tags';

/**
 * Wraps an answer so that a wrong or missing token is refused with status 401 before the answer
 * runs.
 */
const withToken =
  <Body>(answer: Answer<Body>): Answer<Body> =>
  (call) => {
    if (call.headers.get('authorization') === `Bearer ${tagServiceToken}`) return answer(call);
    throw new Refusal('E401', 'Unknown token', 401);
  };

/** The outside service that tags products. */
export const tagServiceCalls = {
  getProductTags: withToken((call) => {
    // An unknown product gives empty lists, not an error.
    const product = findVariant(call.path.productId)?.product;
    const relatedProducts = tagsOf(product ? [product] : []).map((tag) => ({
      tag: tagName(call, tag),
      products: withTag(call, tag[0])
        .slice(0, 10)
        .map((one) => tagProduct(call, one)),
    }));
    return { result: { tags: relatedProducts.map(({ tag }) => ({ text: tag })), relatedProducts } };
  }),
  postClassifyProductType: withToken((call) => {
    // Keeps the last step of a path: "Skin > Face > Masks" becomes "Masks".
    const type = String(call.body.productType ?? '')
      .split(' > ')
      .at(-1);
    // Any category along the product's path may match, so a broad category also finds the products
    // beneath it.
    const found = products.filter(({ kind }) => pathTo(kind.category).some(({ name }) => call.text(name) === type));
    return { result: { tags: written(call, tagsOf(found).slice(0, 12)) } };
  }),
  postNununiPage: withToken((call) => {
    // Accepts one string or a list, each with commas: "a,b" and ["a", "b"] give the same two tags.
    const wanted = [call.body.tags ?? []].flat().flatMap((tags: string) => tags.split(','));
    // A product with several of the wanted tags is kept once.
    const found = [...new Set(wanted.flatMap((tag) => withTag(call, tag)))];
    // An unknown or missing sort gives 0, which makes all products equal, and the stable sort then
    // leaves their order alone.
    const direction = directions[call.body.sort] ?? 0;
    found.sort((a, b) => direction * (listPrice(a, call) - listPrice(b, call)));
    // Missing, zero or unreadable numbers fall back to page 1 and 20 products; page 2 then covers
    // positions 20 to 39.
    const [page, limit] = [Number(call.body.page) || 1, Number(call.body.limit) || 20];
    return {
      result: {
        products: found.slice((page - 1) * limit, page * limit).map((one) => tagProduct(call, one)),
        productsTotal: found.length,
        tags: wanted.map((text) => ({ text })),
        suggestionTags: written(call, tagsOf(found)).filter(({ text }) => !wanted.includes(text)),
      },
    };
  }),
  getNununiProduct: withToken((call) => ({
    result: { products: products.slice(0, 20).map((one) => tagProduct(call, one)) },
  })),
} satisfies Calls;
