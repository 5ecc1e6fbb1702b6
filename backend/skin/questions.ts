/*
 * Builds the questions that come with a skin analysis, in the language of the call. The order of
 * choices drives it: a question's place gives its id and its background, and its name and values
 * are the keys by which the texts are found in words. The icons Q1 to Q4 in messages.ts are
 * numbered in the same order, so a question put in between shifts them all.
 */
import type { GlowscanQuestion } from '@/records/skin-analysis';
import type { Call } from '../call';
import { asText } from '../shop/languages';
import { readTable } from '../shop/table';

// Key, then English, Chinese, Thai, Indonesian and Vietnamese.
const words = new Map(
  readTable(`
GENDER.title|About you|關於你|เกี่ยวกับคุณ|Tentang Anda|Về bạn
GENDER.question|What is your gender?|你的性別是？|คุณเป็นเพศใด|Apa jenis kelamin Anda?|Giới tính của bạn là gì?
GENDER.remark|It helps us choose products for you.|有助我們為你挑選產品。|ช่วยให้เราเลือกสินค้าที่เหมาะกับคุณ|Ini membantu kami memilih produk untuk Anda.|Điều này giúp chúng tôi chọn sản phẩm cho bạn.
AGE.title|Your age|你的年齡|อายุของคุณ|Usia Anda|Tuổi của bạn
AGE.question|How old are you?|你今年幾歲？|คุณอายุเท่าไร|Berapa usia Anda?|Bạn bao nhiêu tuổi?
AGE.remark|We compare your skin with others of your age.|我們會與同齡人士的肌膚比較。|เราจะเทียบผิวของคุณกับคนวัยเดียวกัน|Kami membandingkan kulit Anda dengan orang seusia.|Chúng tôi so sánh da bạn với người cùng tuổi.
SKIN_TYPE.title|Your skin type|你的膚質|สภาพผิวของคุณ|Jenis kulit Anda|Loại da của bạn
SKIN_TYPE.question|How does your skin feel?|你的肌膚感覺如何？|ผิวของคุณเป็นอย่างไร|Bagaimana kulit Anda?|Da bạn như thế nào?
SKIN_TYPE.remark|Think of it at midday.|以中午時的狀態為準。|นึกถึงผิวในช่วงกลางวัน|Ingat kondisinya saat siang hari.|Hãy nghĩ đến da vào buổi trưa.
SKIN_TYPE.tips|Not sure of your skin type?|不確定自己的膚質？|ไม่แน่ใจสภาพผิว?|Belum yakin jenis kulit Anda?|Chưa rõ loại da của bạn?
SKIN_SENSITIVE.title|Sensitivity|敏感程度|ความบอบบางของผิว|Sensitivitas|Độ nhạy cảm
SKIN_SENSITIVE.question|Is your skin sensitive?|你的肌膚敏感嗎？|ผิวของคุณแพ้ง่ายไหม|Apakah kulit Anda sensitif?|Da bạn có nhạy cảm không?
SKIN_SENSITIVE.remark|Sensitive skin needs gentler care.|敏感肌膚需要更溫和的護理。|ผิวแพ้ง่ายต้องการการดูแลที่อ่อนโยน|Kulit sensitif perlu perawatan lebih lembut.|Da nhạy cảm cần được chăm sóc dịu nhẹ hơn.
SKIN_SENSITIVE.tips|How can I tell?|如何判斷？|จะรู้ได้อย่างไร|Bagaimana mengetahuinya?|Làm sao để biết?
female|Female|女性|หญิง|Perempuan|Nữ
male|Male|男性|ชาย|Laki-laki|Nam
very_dry|Very dry|極乾性|แห้งมาก|Sangat kering|Rất khô
very_dry.about|Tight all day, with rough or flaky patches.|整天緊繃，局部粗糙或脫皮。|ตึงทั้งวัน มีส่วนที่หยาบหรือลอก|Terasa kencang seharian, kasar atau mengelupas.|Căng cả ngày, có vùng thô ráp hoặc bong tróc.
dry|Dry|乾性|แห้ง|Kering|Khô
dry.about|Tight after washing, and rarely shiny.|洗面後緊繃，很少出油。|ตึงหลังล้างหน้า แทบไม่มัน|Kencang setelah dicuci, jarang berkilap.|Căng sau khi rửa, ít khi bóng dầu.
normal|Normal|中性|ปกติ|Normal|Thường
normal.about|Comfortable: neither tight nor shiny.|感覺舒適，不緊繃也不油亮。|สบายผิว ไม่ตึงและไม่มัน|Nyaman: tidak kencang dan tidak berkilap.|Dễ chịu: không căng, không bóng dầu.
combination|Combination|混合性|ผสม|Kombinasi|Hỗn hợp
combination.about|Shiny on forehead and nose, drier on the cheeks.|額頭和鼻子出油，兩頰偏乾。|มันที่หน้าผากและจมูก แก้มแห้งกว่า|Berkilap di dahi dan hidung, pipi lebih kering.|Bóng ở trán và mũi, khô hơn ở má.
oily|Oily|油性|มัน|Berminyak|Dầu
oily.about|Shiny all over, with visible pores.|全臉油亮，毛孔明顯。|มันทั่วใบหน้า เห็นรูขุมขนชัด|Berkilap di seluruh wajah, pori tampak jelas.|Bóng dầu toàn mặt, lỗ chân lông rõ.
no|Not sensitive|不敏感|ไม่แพ้ง่าย|Tidak sensitif|Không nhạy cảm
yes|Sensitive|敏感|แพ้ง่าย|Sensitif|Nhạy cảm
`).map(([key, ...text]) => [key, asText(text)]),
);

/**
 * Goes out with the age question in place of answers to pick from. Nothing in questionList tests
 * an age against it.
 */
export const ages = { answerLowerLimit: 18, answerUpperLimit: 99 };

/**
 * Each value is also a key in words, for its title and, with ".about" added, its description. AGE
 * has no values, so its list of answers is empty.
 */
export const choices = {
  GENDER: ['female', 'male'],
  AGE: [],
  SKIN_TYPE: ['very_dry', 'dry', 'normal', 'combination', 'oily'],
  SKIN_SENSITIVE: ['no', 'yes'],
};

/**
 * One for each question, by place. A fifth question would need a fifth colour, or its background
 * would be undefined.
 */
const backgrounds = ['#D5F3EF', '#FDEBD9', '#DDEEFA', '#F6E4F1'];

export function questionList(call: Call): GlowscanQuestion[] {
  // A key without a row gives undefined, not an error. This is how GENDER and AGE go without tips,
  // and how answers such as "male" or "yes" go without a description.
  const word = (key: string) => {
    const text = words.get(key);
    return text && call.text(text);
  };
  // SKIN_TYPE is at place 2, so it gets id 3, the background "#DDEEFA" and five answers, the first
  // of them "very_dry" with the title "Very dry". A value that has no row in words is shown as its
  // own title. Spreading false adds nothing, so only AGE gets the limits.
  return Object.entries(choices).map(([type, values], at) => ({
    id: at + 1,
    type,
    title: word(`${type}.title`),
    subTitle: word(`${type}.question`),
    description: word(`${type}.remark`),
    overlapTitle: word(`${type}.title`),
    questionTips: word(`${type}.tips`),
    background: backgrounds[at],
    answer: values.map((value) => ({ value, title: word(value) ?? value, description: word(`${value}.about`) })),
    ...(type === 'AGE' && ages),
  }));
}
