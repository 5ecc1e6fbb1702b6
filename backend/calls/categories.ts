/*
 * Answers questions about the shop's categories and brands from the lists of the shop modules,
 * without keeping any state of its own. The call supplies the language, the origin for absolute
 * picture addresses and the path or query values. The main category tree is built from the top
 * down, while a supplier's tree is worked out from the products it sells upwards. Looking up a
 * single category or brand throws notFound when there is no match, whereas lists just come back
 * empty.
 */
import type { CategoryRecord } from '@/records/catalogue';
import type { Call, Calls } from '../call';
import { categoryNavigation } from '../layouts/category-tab';
import { landingTexts as words } from '../layouts/landing-texts';
import { banner, target } from '../layouts/layout';
import { contentPage } from '../layouts/pages';
import { notFound } from '../refusal';
import { brands } from '../shop/brands';
import { type Category, categories, mainCategories, pathTo } from '../shop/categories';
import type { Text } from '../shop/languages';
import { products } from '../shop/products';

/**
 * Names the extra "bi" node and is also the headline of its banner, so a change shows in both
 * places.
 */
const buyAgain: Text = ['Buy it again', '再次購買', 'ซื้ออีกครั้ง', 'Beli lagi', 'Mua lại'];
const runningLow: Text = ['Running low?', '快用完了？', 'ใกล้หมดแล้วหรือยัง', 'Hampir habis?', 'Sắp hết rồi?'];

/**
 * getBrandDetailApi puts the brand's name in place of {R1}, so the marker has to survive in every
 * language. The text is HTML and its tags go out as they are.
 */
const brandStory: Text = [
  '<p><b>{R1}</b> began with one jar on a kitchen table. Today it is a small laboratory that still makes <i>only what it would use itself</i>.</p>',
  '<p><b>{R1}</b> 始於廚房餐桌上的一瓶面霜。今天雖已成為小型實驗室，仍然<i>只做自己想用的產品</i>。</p>',
  '<p><b>{R1}</b> เริ่มจากครีมหนึ่งกระปุกบนโต๊ะในครัว วันนี้เป็นห้องแล็บเล็ก ๆ ที่ยัง<i>ทำเฉพาะสิ่งที่ตัวเองอยากใช้</i></p>',
  '<p><b>{R1}</b> bermula dari satu stoples di meja dapur. Kini menjadi laboratorium kecil yang <i>hanya membuat apa yang ingin mereka pakai</i>.</p>',
  '<p><b>{R1}</b> bắt đầu từ một hũ kem trên bàn bếp. Nay là phòng thí nghiệm nhỏ vẫn <i>chỉ làm những gì chính mình muốn dùng</i>.</p>',
];

/**
 * A path without an origin. hotBrands puts the origin in front, while brandRecord hands it out as
 * it is.
 */
const logoOf = (code: string) => `/medias/brands/${code}.svg?small=true`;
/**
 * Picks its fields one by one, so that other properties of a brand, such as departments, stay out
 * of the answers.
 */
const brandRecord = ({ code, name }: { code: string; name: string }) => ({
  code,
  name,
  smallLogo: { url: logoOf(code) },
});

/**
 * Without a department no brand is filtered out, so the answer is the first eight of the whole
 * list. With one, the filter runs before the cut: of 20 brands with 10 in the department, the
 * first 8 of those 10 are given.
 */
const hotBrands = (call: Call, department: string | undefined) =>
  brands
    .filter(({ departments }) => !department || departments.includes(department))
    .slice(0, 8)
    .map(({ code, name }) => ({ brandCode: code, name, url: call.origin + logoOf(code) }));

/**
 * Calls itself for the children, so the whole subtree comes back in one answer and a leaf ends
 * with an empty subCategoryList. Only level 1 gets a banner and hot brands; on deeper levels the
 * spread of false adds no fields at all.
 */
function categoryNode(category: Category, call: Call): CategoryRecord {
  const icon = `${call.origin}/medias/categories/${category.code}.svg`;
  return {
    categoryCode: category.code,
    name: call.text(category.name),
    iconUrl: icon,
    selectedIconUrl: `${icon}?selected=true`,
    ...(category.level === 1 && {
      bannerImage: {
        url: call.origin + banner(call, `category-${category.code}`, category.name, words.newIn),
        targetConfig: { ...target(call, 'C', category.code), previewName: call.text(words.newIn) },
      },
      hotBrands: hotBrands(call, category.code),
    }),
    subCategoryList: category.children.map((child) => categoryNode(child, call)),
  };
}

export const categoryCalls = {
  // The last node is no category of the shop but is written out here, so categories need not know
  // "bi". Its banner has no targetConfig, unlike those of the main categories.
  productCategoryListApi: (call) => [
    ...mainCategories.map((category) => categoryNode(category, call)),
    {
      categoryCode: 'bi',
      name: call.text(buyAgain),
      iconUrl: `${call.origin}/medias/categories/bi.svg`,
      selectedIconUrl: `${call.origin}/medias/categories/bi.svg?selected=true`,
      bannerImage: { url: call.origin + banner(call, 'family-again', buyAgain, runningLow) },
      subCategoryList: [],
    },
  ],
  productHotBrandListApi: (call) => hotBrands(call, call.query.categoryCode),
  categoryBreadcrumbListApi({ path, text }) {
    const category = categories.get(path.categoryCode ?? '');
    if (!category) throw notFound('Category');
    return { breadcrumbs: pathTo(category).map(({ code, name }) => ({ categoryCode: code, name: text(name) })) };
  },
  // Finds the supplier's products, collects the parents of their categories as groups, then lists
  // under each group the categories in which the supplier sells something. A supplier without
  // products gets an empty list, not a refusal.
  getSupplierCategoryTree(call) {
    const own = products.filter(({ traits }) => traits.supplier === call.path.supplierCode);
    const link = ({ code, name }: Category) => ({
      category: code,
      linkName: call.text(name),
      url: `/search?q=:mostRelevant:supplierName:${call.path.supplierCode}:category:${code}`,
    });
    // A category without a parent yields an empty array, which flatMap drops, so products directly
    // in such a category appear in no group. The Set compares objects by identity, which works as
    // long as categories share one parent object.
    const groups = [...new Set(own.flatMap(({ kind }) => kind.category.parent ?? []))];
    return {
      secondLevelLinks: groups.map((group) => {
        // The count is of products, not of categories: three products spread over two categories
        // of this group give a count of 3 and a childList of two links.
        const sold = own.filter(({ kind }) => kind.category.parent === group);
        const childList = [...new Set(sold.map(({ kind }) => kind.category))].map(link);
        return { ...link(group), count: sold.length, childList };
      }),
    };
  },
  // The content pages of the category tab and of the home, in one.
  cmsContentPagesAPI: (call) => ({
    contentSlots: {
      contentSlot: [categoryNavigation(), contentPage(call, 'homepage')].flatMap(
        (page) => page.contentSlots?.contentSlot ?? [],
      ),
    },
  }),

  getBrandListApi: () => ({ brands: brands.map(brandRecord) }),
  getProductBrandsApi: () => ({ brands: brands.map(brandRecord) }),
  // Takes the code exactly as written, unlike getBrandDetailApi, which ignores case and accepts
  // the name too.
  getProductBrandDetailApi({ path }) {
    const brand = brands.find(({ code }) => code === path.brandCode);
    if (!brand) throw notFound('Brand');
    return brandRecord(brand);
  },
  getBrandDetailApi({ path, origin, text }) {
    const wanted = path.name?.toLowerCase();
    // This includes is that of an array, so the whole code or the whole name has to match; part of
    // a name finds nothing.
    const brand = brands.find(({ code, name }) => [code.toLowerCase(), name.toLowerCase()].includes(wanted ?? ''));
    if (!brand) throw notFound('Brand');
    return {
      ...brandRecord(brand),
      brandUrl: `/all-brands/b/${brand.code}/${encodeURIComponent(brand.name)}`,
      description: text(words.story).replace('{R1}', brand.name),
      ovraDescription: text(brandStory).replaceAll('{R1}', brand.name),
      smallLoge: { uri: `${origin}/medias/brands/${brand.code}.svg` },
    };
  },
  getKoltBrandList: ({ query }) =>
    brands
      // The suggestions before anything is typed: brands of foundations.
      .filter((brand) =>
        query.keyword
          ? brand.name.toLowerCase().includes(query.keyword.toLowerCase())
          : products.some((product) => product.brand === brand && product.kind.shades === 'skin'),
      )
      .map(({ code, name }) => ({ code, name })),
  // Lists the products of one brand that come in skin shades. The productCode of a colour is that
  // of its variant, not of the product, and variants without a shade are left out. Without a
  // brandCode no product matches and the list is empty.
  getProductAndColorListByBrandCode: ({ query, text }) =>
    products
      .filter(({ brand, kind }) => brand.code === query.brandCode && kind.shades === 'skin')
      .map((product) => ({
        productCode: product.code,
        name: text(product.name),
        colors: product.variants.flatMap(({ code, shade }) =>
          shade ? [{ productCode: code, hexcolor: shade.hex, name: text(shade.name) }] : [],
        ),
      })),
} satisfies Calls;
