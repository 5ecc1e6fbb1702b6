import type { FoundationFinderQuestion } from '@/records/foundation-finder';
import type { Call } from '../call';
import { asText, type Text } from '../shop/languages';
import { readTable } from '../shop/table';

// A question: its key, the minimum and the maximum number of answers, then "label / question / hint". An answer: its
// key, then "label / tip". Texts in English, Chinese, Thai, Indonesian and Vietnamese.
const rows = readTable(`
skin_type|1|1|Skin / What is your skin like? / Choose one.|膚質 / 你的膚質如何？ / 請選一項。|ผิว / ผิวของคุณเป็นแบบไหน / เลือกหนึ่งข้อ|Kulit / Seperti apa kulit Anda? / Pilih satu.|Da / Da của bạn thế nào? / Chọn một.
dry|||Dry / Moisturise first, and your base will glide on.|乾性 / 先保濕，底妝更貼服。|แห้ง / ทามอยส์เจอไรเซอร์ก่อน รองพื้นจะเนียนขึ้น|Kering / Pakai pelembap dulu agar riasan merata.|Khô / Dưỡng ẩm trước để lớp nền mịn hơn.
normal|||Normal / Almost every finish will suit you.|中性 / 幾乎任何妝效都適合你。|ธรรมดา / เหมาะกับแทบทุกฟินิช|Normal / Hampir semua hasil akhir cocok untuk Anda.|Thường / Hầu như lớp nền nào cũng hợp với bạn.
combination|||Combination / Powder only where you shine.|混合性 / 只在出油位置掃碎粉。|ผสม / ลงแป้งเฉพาะจุดที่มัน|Kombinasi / Bedaki bagian yang mengilap saja.|Hỗn hợp / Chỉ phủ phấn ở vùng bóng dầu.
oily|||Oily / Thin layers last longer.|油性 / 薄塗更持久。|มัน / ทาบาง ๆ จะติดทนกว่า|Berminyak / Lapisan tipis lebih tahan lama.|Dầu / Lớp mỏng sẽ bền hơn.
skin_concerns|0|2|Concern / Does anything bother you? / Choose up to two, or none.|困擾 / 你有甚麼肌膚困擾？ / 最多選兩項，亦可不選。|ปัญหา / มีปัญหาผิวอะไรบ้าง / เลือกได้ไม่เกินสองข้อ หรือข้ามไป|Masalah / Ada masalah kulit? / Pilih hingga dua, atau lewati.|Vấn đề / Da bạn gặp vấn đề gì? / Chọn tối đa hai, hoặc bỏ qua.
sensitive|||Sensitivity / Try a new product on your jaw first.|敏感 / 新產品先在下顎試用。|แพ้ง่าย / ลองผลิตภัณฑ์ใหม่ที่กรามก่อน|Sensitif / Coba produk baru di rahang dulu.|Nhạy cảm / Hãy thử sản phẩm mới ở quai hàm trước.
pores|||Pores|毛孔|รูขุมขน|Pori-pori|Lỗ chân lông
spots|||Dark spots|色斑|จุดด่างดำ|Noda hitam|Đốm nâu
lines|||Fine lines|幼紋|ริ้วรอย|Garis halus|Nếp nhăn
acne|||Blemishes|暗瘡|สิว|Jerawat|Mụn
treatment_benefits|1|2|Benefit / What should it do for you? / Choose up to two.|功效 / 你希望有甚麼功效？ / 最多選兩項。|คุณสมบัติ / อยากได้คุณสมบัติอะไร / เลือกได้ไม่เกินสองข้อ|Manfaat / Manfaat apa yang Anda cari? / Pilih hingga dua.|Công dụng / Bạn muốn công dụng gì? / Chọn tối đa hai.
moisture|||Moisture|保濕|ชุ่มชื้น|Lembap|Dưỡng ẩm
sun_care|||Sun care / Wear sunscreen under it all the same.|防曬 / 底妝前仍要塗防曬。|กันแดด / ควรทากันแดดก่อนอยู่ดี|Tabir surya / Tetap pakai tabir surya sebelumnya.|Chống nắng / Vẫn nên thoa kem chống nắng trước.
long_wear|||Long wear|持久|ติดทน|Tahan lama|Bền màu
oil_control|||Oil control|控油|คุมมัน|Bebas kilap|Kiềm dầu
style|1|1|Look / Which look do you like? / Choose one.|妝感 / 你喜歡哪種妝感？ / 請選一項。|ลุค / คุณชอบลุคแบบไหน / เลือกหนึ่งข้อ|Tampilan / Tampilan apa yang Anda suka? / Pilih satu.|Phong cách / Bạn thích phong cách nào? / Chọn một.
bright|||Bright|明亮|สว่างใส|Cerah|Tươi sáng
natural|||Natural|自然|ธรรมชาติ|Natural|Tự nhiên
sun_kissed|||Sun-kissed|陽光|บ่มแดด|Eksotis|Rám nắng
`).map(([key = '', least, most, ...text], id) => ({ id, key, least, most, text: asText(text) }));

/** The answers of all questions. */
export const answers = rows.filter(({ most }) => !most);

export const partsOf = (call: Call, text: Text) => call.text(text).split(' / ');

export function questionList(call: Call): FoundationFinderQuestion[] {
  const list: FoundationFinderQuestion[] = [];
  for (const { id, key, least, most, text } of rows) {
    const [label = '', ...more] = partsOf(call, text);
    if (most) {
      const limits = { answerLowerLimit: Number(least), answerUpperLimit: Number(most), isMandatory: least !== '0' };
      list.push({ key, type: label, title: more[0] ?? '', description: more[1], ...limits, answerList: [] });
    } else {
      const image = `medias/foundation/${key}.svg`;
      list.at(-1)?.answerList.push({ id, key, title: label, description: '', image, bottomBarMessage: more });
    }
  }
  return list;
}
