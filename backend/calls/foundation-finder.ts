import { randomUUID } from 'node:crypto';
import { Bare, type Call, type Calls } from '../call';
import type { Text } from '../shop/languages';
import { pricesOf } from '../shop/prices';
import { products, type Variant } from '../shop/products';
import { readTable } from '../shop/table';

const foundations = products.filter(({ kind }) => kind.shades === 'skin');

// Question or answer, its key, how many answers it takes, then its text in English, Chinese, Thai, Indonesian and
// Vietnamese.
const rows = readTable(`
Q|skin_type|1|What is your skin like?|你的膚質如何？|ผิวของคุณเป็นแบบไหน|Seperti apa kulit Anda?|Da của bạn thế nào?
A|dry||Dry|乾性|แห้ง|Kering|Khô
A|combination||Combination|混合性|ผสม|Kombinasi|Hỗn hợp
A|oily||Oily|油性|มัน|Berminyak|Dầu
Q|treatment_benefits|2|What shall it do for you?|你希望有什麼效果？|อยากได้คุณสมบัติอะไร|Apa manfaat yang diinginkan?|Bạn muốn hiệu quả gì?
A|moisture||Moisture|保濕|ชุ่มชื้น|Lembap|Dưỡng ẩm
A|sun_care||Sun care|防曬|กันแดด|Perlindungan matahari|Chống nắng
A|long_wear||Long wear|持久|ติดทน|Tahan lama|Bền màu
Q|style|1|How much cover?|遮瑕程度？|ปกปิดแค่ไหน|Seberapa menutup?|Độ che phủ?
A|natural||Natural|自然|ธรรมชาติ|Natural|Tự nhiên
A|full||Full|全面|ปกปิดสูง|Penuh|Che phủ cao
`);

function questionList({ text, origin }: Call) {
  const list: { answerList: object[] }[] = [];
  for (const [id, [kind, key = '', limit, ...words]] of rows.entries()) {
    const title = text(words as unknown as Text);
    const image = `${origin}/medias/icons/${key}.svg`;
    if (kind === 'A') list.at(-1)?.answerList.push({ id, key, title, description: '', image, bottomBarMessage: [] });
    else {
      const limits = { answerLowerLimit: 1, answerUpperLimit: Number(limit), isMandatory: true };
      list.push(Object.assign({ key, type: title, title, description: '', ...limits }, { answerList: [] }));
    }
  }
  return list;
}

function match(call: Call, variant: Variant | undefined) {
  if (!variant) return {};
  const { product, shade } = variant;
  const { regular, selling } = pricesOf(variant, call.market);
  return {
    product_code: variant.code,
    base_product_code: product.code,
    brand: product.brand.name,
    brandCode: Number(product.brand.code.slice(1)),
    title: call.text(product.name),
    hexcolor: shade?.hex.slice(1),
    color_code: shade && call.text(shade.name),
    image: `/medias/products/${variant.code}-front.svg`,
    original_price: call.price(regular).formattedValue,
    discount_price: selling < regular ? call.price(selling).formattedValue : '',
    tags: [],
    sensitive_skin: { active: true, title: '' },
  };
}

/** The shade follows from the picture's name, so that the same selfie always gets the same answer. */
function suggest(call: Call) {
  const { image = '', brand_id: brandId } = call.body;
  const product = foundations.find(({ brand }) => Number(brand.code.slice(1)) === Number(brandId)) ?? foundations[0];
  const at = 1 + (String(image).length % 4);
  const [light, best, darker] = [at - 1, at, at + 1].map((place) => match(call, product?.variants[place]));
  return new Bare({
    status: 1000,
    success: true,
    light,
    best,
    darker,
    promotion_code: 'GLOW50',
    sensitiveSkin: false,
    tips: '',
    other_available_brands: [...new Set(foundations.map(({ brand }) => brand))].map(({ code, name }) => ({
      id: Number(code.slice(1)),
      name,
      img_url: `/medias/brands/${code}.svg`,
    })),
  });
}

export const foundationFinderCalls: Calls = {
  getFoundationFinderCampaign: ({ shop, origin }) => {
    const year = shop.now().getFullYear();
    const image = `${origin}/medias/banners/foundation.svg`;
    return [
      {
        campaign: { id: 12, startDate: `${year}0101000000`, endDate: `${year + 1}0101000000` },
        staticContent: ['LANDING_IMAGE', 'SELFIE_REMINDER_BG_IMAGE', 'RESULT_TIPS_IMAGE'].map((key) => ({
          key,
          value: image,
        })),
      },
    ];
  },
  getFoundationQuestionList: questionList,
  postFoundationFinderMobileSuggestion: suggest,
  postFoundationFinderAnswer: () => ({}),
  postFoudationResultSave: () => ({ resultId: randomUUID() }),
  postFoundationFinderResultEmail: () => ({}),
  postFoundationFinderFeedback: () => ({}),
  postFoundationProductLike: () => ({}),
  postFoundationFinderUserUpdate: () => ({}),
};
