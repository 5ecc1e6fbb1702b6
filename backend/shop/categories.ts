import { asText, type Text } from './languages';
import { readTable } from './table';

export interface Category {
  code: string;
  level: 1 | 2 | 3;
  name: Text;
  parent?: Category;
  children: Category[];
}

// Level, code, then the name in English, Chinese, Thai, Indonesian and Vietnamese.
const tree = readTable(`
1|skincare|Skincare|護膚|สกินแคร์|Perawatan Kulit|Chăm sóc da
2|cleansers|Cleansers|潔面|ทำความสะอาดผิวหน้า|Pembersih Wajah|Làm sạch da
2|toners|Toners & Mists|爽膚水|โทนเนอร์และสเปรย์|Toner & Face Mist|Nước hoa hồng
2|serums|Serums|精華|เซรั่ม|Serum|Tinh chất
2|moisturisers|Moisturisers|面霜及乳液|มอยส์เจอไรเซอร์|Pelembap|Kem dưỡng
2|masks|Face Masks|面膜|มาสก์หน้า|Masker Wajah|Mặt nạ
2|suncare|Sun Care|防曬|กันแดด|Tabir Surya|Chống nắng
1|makeup|Make-up|彩妝|เมกอัป|Makeup|Trang điểm
2|face|Face|面部底妝|ผิวหน้า|Wajah|Mặt
2|eyes|Eyes|眼妝|ดวงตา|Mata|Mắt
2|lips|Lips|唇妝|ริมฝีปาก|Bibir|Môi
2|nails|Nails & Tools|美甲及工具|เล็บและอุปกรณ์|Kuku & Alat|Móng & Dụng cụ
1|hair|Hair|護髮|ผม|Rambut|Chăm sóc tóc
2|hairwash|Shampoo & Conditioner|洗髮護髮|แชมพูและครีมนวด|Sampo & Kondisioner|Dầu gội & Dầu xả
2|treatments|Treatments|髮膜及護理|ทรีตเมนต์|Perawatan Rambut|Dưỡng tóc
2|styling|Styling & Colour|造型及染髮|จัดแต่งทรงและสีผม|Styling & Pewarna|Tạo kiểu & Nhuộm
1|body|Bath & Body|沐浴及身體|อาบน้ำและผิวกาย|Mandi & Tubuh|Tắm & Cơ thể
2|bath|Bath & Shower|沐浴|อาบน้ำ|Mandi|Tắm gội
2|bodycare|Body Care|身體護理|บำรุงผิวกาย|Perawatan Tubuh|Dưỡng thể
2|handfoot|Hands & Feet|手足護理|มือและเท้า|Tangan & Kaki|Tay & Chân
1|baby|Mother & Baby|母嬰|แม่และเด็ก|Ibu & Bayi|Mẹ & Bé
2|diapers|Nappies & Wipes|尿片及濕巾|ผ้าอ้อมและทิชชู่เปียก|Popok & Tisu Basah|Tã & Khăn ướt
2|babycare|Baby Bath & Care|嬰兒沐浴護理|อาบน้ำและดูแลผิวเด็ก|Mandi & Perawatan Bayi|Tắm & Chăm sóc bé
1|vitamins|Vitamins & Wellness|營養保健|วิตามินและสุขภาพ|Vitamin & Kesehatan|Vitamin & Sức khỏe
2|daily|Daily Vitamins|每日維他命|วิตามินประจำวัน|Vitamin Harian|Vitamin hằng ngày
2|supplements|Beauty Supplements|美容補充品|อาหารเสริมความงาม|Suplemen Kecantikan|Thực phẩm làm đẹp
1|health|Health & Pharmacy|健康及藥房|สุขภาพและยา|Kesehatan & Farmasi|Sức khỏe & Nhà thuốc
2|firstaid|First Aid|急救用品|ปฐมพยาบาล|Pertolongan Pertama|Sơ cứu
2|protection|Masks & Hygiene|口罩及衛生用品|หน้ากากและสุขอนามัย|Masker & Higienitas|Khẩu trang & Vệ sinh
1|personal|Personal Care|個人護理|ของใช้ส่วนตัว|Perawatan Pribadi|Chăm sóc cá nhân
2|oral|Oral Care|口腔護理|ดูแลช่องปาก|Perawatan Mulut|Chăm sóc răng miệng
2|feminine|Feminine Care|女性護理|ผลิตภัณฑ์สำหรับสตรี|Perawatan Wanita|Chăm sóc phụ nữ
2|essentials|Daily Essentials|日常用品|ของใช้ประจำวัน|Kebutuhan Harian|Đồ dùng hằng ngày
1|men|Men|男士|ผู้ชาย|Pria|Nam giới
2|mencare|Face & Body|面部及身體|ผิวหน้าและผิวกาย|Wajah & Tubuh|Mặt & Cơ thể
2|shaving|Shaving|剃鬚|โกนหนวด|Cukur|Cạo râu
1|devices|Beauty Devices|美容儀器|เครื่องมือความงาม|Alat Kecantikan|Thiết bị làm đẹp
2|facedevices|Face Devices|面部儀器|เครื่องมือสำหรับผิวหน้า|Alat Wajah|Thiết bị cho da mặt
2|hairdevices|Hair Devices|美髮儀器|เครื่องมือสำหรับผม|Alat Rambut|Thiết bị cho tóc
1|fragrance|Fragrance|香水|น้ำหอม|Parfum|Nước hoa
2|perfume|Perfume|香水及香霧|น้ำหอมและบอดี้มิสต์|Parfum & Body Mist|Nước hoa & Xịt thơm
`);

export const categories = new Map<string, Category>();

export function addCategory(level: Category['level'], code: string, name: Text, parent?: Category): Category {
  const category: Category = { code, level, name, parent, children: [] };
  categories.set(code, category);
  parent?.children.push(category);
  return category;
}

let top: Category | undefined;
for (const [level, code = '', ...name] of tree) {
  if (level === '1') top = addCategory(1, code, asText(name));
  else addCategory(2, code, asText(name), top);
}

export const mainCategories = [...categories.values()].filter(({ level }) => level === 1);

/** The category and those above it, the main one first. */
export function pathTo(category: Category): Category[] {
  return category.parent ? [...pathTo(category.parent), category] : [category];
}
