import { addCategory, type Category, categories } from './categories';
import { asText, type Text } from './languages';
import { readTable } from './table';

/** How the packshot of a product is drawn. */
export type Shape =
  | 'tube'
  | 'bottle'
  | 'pump'
  | 'jar'
  | 'dropper'
  | 'spray'
  | 'stick'
  | 'lipstick'
  | 'pencil'
  | 'compact'
  | 'palette'
  | 'polish'
  | 'tint'
  | 'mascara'
  | 'sachet'
  | 'box'
  | 'pack'
  | 'pills'
  | 'brush'
  | 'toothbrush'
  | 'razor'
  | 'device'
  | 'roller'
  | 'dryer'
  | 'straightener'
  | 'giftbox'
  | 'flacon';

/** A kind of product: the third level of the category tree. */
export interface Kind {
  category: Category;
  shape: Shape;
  /** In Hong Kong dollars, for the smallest size. */
  price: number;
  /** Sizes, or the name of a range of shades. */
  sizes: string[];
  shades?: string;
  name: Text;
}

// Code, category, shape, price, sizes or "*" and a range of shades, then the name in English, Chinese, Thai,
// Indonesian and Vietnamese.
const rows = readTable(`
gel-cleanser|cleansers|tube|69|100ml,150ml|Gel Cleanser|潔面凝膠|เจลล้างหน้า|Gel Pembersih|Gel rửa mặt
foam-cleanser|cleansers|pump|79|150ml|Foaming Cleanser|潔面泡沫|โฟมล้างหน้า|Busa Pembersih|Sữa rửa mặt tạo bọt
cleansing-oil|cleansers|pump|118|150ml,200ml|Cleansing Oil|卸妝油|คลีนซิ่งออยล์|Minyak Pembersih|Dầu tẩy trang
micellar-water|cleansers|bottle|75|250ml,400ml|Micellar Water|卸妝水|ไมเซล่าวอเตอร์|Air Micellar|Nước tẩy trang
toner|toners|bottle|98|150ml,300ml|Toner|爽膚水|โทนเนอร์|Toner|Nước cân bằng da
face-mist|toners|spray|68|80ml|Face Mist|保濕噴霧|สเปรย์น้ำแร่|Face Mist|Xịt khoáng
essence|toners|flacon|228|100ml|Essence|精華水|เอสเซนส์|Essence|Nước thần
serum|serums|dropper|188|30ml,50ml|Serum|精華液|เซรั่ม|Serum|Serum
ampoule|serums|dropper|168|20ml|Ampoule|安瓶精華|แอมพูล|Ampul|Tinh chất cô đặc
eye-cream|serums|tube|158|15ml|Eye Cream|眼霜|อายครีม|Krim Mata|Kem mắt
face-cream|moisturisers|jar|148|50ml|Face Cream|面霜|ครีมบำรุงผิวหน้า|Krim Wajah|Kem dưỡng da
gel-cream|moisturisers|jar|138|50ml,80ml|Gel Cream|啫喱面霜|เจลครีม|Krim Gel|Kem dưỡng dạng gel
lotion|moisturisers|pump|128|120ml|Emulsion|乳液|อิมัลชั่น|Emulsi|Sữa dưỡng
sleeping-mask|masks|jar|129|80ml|Sleeping Mask|睡眠面膜|สลีปปิ้งมาสก์|Masker Tidur|Mặt nạ ngủ
sheet-mask|masks|sachet|15|1pc,5pcs,10pcs|Sheet Mask|面膜貼|แผ่นมาสก์หน้า|Sheet Mask|Mặt nạ giấy
clay-mask|masks|tube|89|100ml|Clay Mask|泥膜|มาสก์โคลน|Masker Lumpur|Mặt nạ đất sét
sunscreen|suncare|tube|109|50ml|Sunscreen SPF50+|防曬乳 SPF50+|ครีมกันแดด SPF50+|Tabir Surya SPF50+|Kem chống nắng SPF50+
sun-stick|suncare|stick|119|20g|Sun Stick SPF50+|防曬棒 SPF50+|กันแดดแบบแท่ง SPF50+|Sun Stick SPF50+|Sáp chống nắng SPF50+
foundation|face|pump|168|*skin|Foundation|粉底液|รองพื้น|Foundation|Kem nền
cushion|face|compact|198|*skin|Cushion Compact|氣墊粉底|คุชชั่น|Cushion|Phấn nước
concealer|face|tint|88|*skin|Concealer|遮瑕膏|คอนซีลเลอร์|Concealer|Kem che khuyết điểm
powder|face|compact|118|10g|Setting Powder|定妝粉|แป้งเซ็ตติ้ง|Bedak Tabur|Phấn phủ
blush|face|compact|98|*blush|Blush|胭脂|บลัชออน|Perona Pipi|Phấn má hồng
eyeshadow|eyes|palette|138|*eyes|Eyeshadow Palette|眼影盤|อายแชโดว์พาเลตต์|Palet Eyeshadow|Bảng phấn mắt
mascara|eyes|mascara|108|8ml|Mascara|睫毛膏|มาสคาร่า|Maskara|Mascara
eyeliner|eyes|pencil|78|*liner|Eyeliner|眼線筆|อายไลเนอร์|Eyeliner|Bút kẻ mắt
brow-pencil|eyes|pencil|68|*liner|Brow Pencil|眉筆|ดินสอเขียนคิ้ว|Pensil Alis|Chì kẻ mày
lipstick|lips|lipstick|128|*lips|Lipstick|唇膏|ลิปสติก|Lipstik|Son thỏi
lip-tint|lips|tint|88|*lips|Lip Tint|唇釉|ลิปทินท์|Lip Tint|Son tint
lip-balm|lips|stick|38|4g|Lip Balm|潤唇膏|ลิปบาล์ม|Pelembap Bibir|Son dưỡng môi
nail-polish|nails|polish|48|*nails|Nail Polish|指甲油|สีทาเล็บ|Cat Kuku|Sơn móng tay
makeup-brush|nails|brush|98|1pc|Make-up Brush|化妝掃|แปรงแต่งหน้า|Kuas Makeup|Cọ trang điểm
shampoo|hairwash|bottle|72|300ml,500ml|Shampoo|洗髮露|แชมพู|Sampo|Dầu gội
conditioner|hairwash|bottle|72|300ml,500ml|Conditioner|護髮素|ครีมนวดผม|Kondisioner|Dầu xả
scalp-scrub|hairwash|jar|118|200g|Scalp Scrub|頭皮磨砂膏|สครับหนังศีรษะ|Scrub Kulit Kepala|Tẩy da chết da đầu
hair-mask|treatments|jar|108|250ml|Hair Mask|髮膜|มาสก์ผม|Masker Rambut|Ủ tóc
hair-oil|treatments|dropper|98|80ml|Hair Oil|護髮油|ออยล์บำรุงผม|Minyak Rambut|Dầu dưỡng tóc
hair-spray|styling|spray|85|200ml|Hair Spray|定型噴霧|สเปรย์จัดแต่งทรงผม|Hair Spray|Keo xịt tóc
hair-colour|styling|box|89|*hair|Hair Colour Cream|染髮霜|ครีมเปลี่ยนสีผม|Krim Pewarna Rambut|Kem nhuộm tóc
shower-gel|bath|bottle|55|250ml,500ml|Shower Gel|沐浴露|เจลอาบน้ำ|Sabun Mandi Cair|Sữa tắm
bath-salts|bath|pack|65|400g|Bath Salts|浴鹽|เกลือแช่ตัว|Garam Mandi|Muối tắm
soap-bar|bath|box|25|100g|Soap Bar|香皂|สบู่ก้อน|Sabun Batang|Xà phòng bánh
body-lotion|bodycare|pump|88|200ml,400ml|Body Lotion|身體乳|โลชั่นบำรุงผิวกาย|Losion Tubuh|Sữa dưỡng thể
body-scrub|bodycare|jar|95|250g|Body Scrub|身體磨砂膏|สครับผิวกาย|Lulur Tubuh|Tẩy da chết toàn thân
hand-cream|handfoot|tube|42|30ml,75ml|Hand Cream|護手霜|ครีมทามือ|Krim Tangan|Kem dưỡng da tay
foot-cream|handfoot|tube|58|75ml|Foot Cream|護足霜|ครีมทาเท้า|Krim Kaki|Kem dưỡng da chân
nappies|diapers|pack|158|S 60pcs,M 52pcs,L 44pcs|Baby Nappies|嬰兒尿片|ผ้าอ้อมเด็ก|Popok Bayi|Tã em bé
baby-wipes|diapers|pack|32|80pcs,3 x 80pcs|Baby Wipes|嬰兒濕巾|ทิชชู่เปียกสำหรับเด็ก|Tisu Basah Bayi|Khăn ướt em bé
baby-wash|babycare|pump|79|400ml|Baby Bath & Shampoo|嬰兒沐浴洗髮露|สบู่และแชมพูเด็ก|Sabun & Sampo Bayi|Sữa tắm gội cho bé
baby-lotion|babycare|bottle|72|200ml|Baby Lotion|嬰兒潤膚乳|โลชั่นเด็ก|Losion Bayi|Sữa dưỡng ẩm cho bé
baby-cream|babycare|tube|68|100g|Nappy Cream|護臀膏|ครีมทาผื่นผ้าอ้อม|Krim Ruam Popok|Kem chống hăm
vitamin-c|daily|pills|118|30 tablets,60 tablets|Vitamin C 1000mg|維他命C 1000毫克|วิตามินซี 1000 มก.|Vitamin C 1000mg|Vitamin C 1000mg
multivitamin|daily|pills|168|60 tablets|Multivitamin|複合維他命|วิตามินรวม|Multivitamin|Vitamin tổng hợp
fish-oil|daily|pills|198|90 capsules|Omega-3 Fish Oil|奧米加3魚油|น้ำมันปลาโอเมก้า 3|Minyak Ikan Omega-3|Dầu cá Omega-3
probiotics|daily|box|228|30 sachets|Probiotics|益生菌|โพรไบโอติกส์|Probiotik|Men vi sinh
collagen|supplements|box|288|30 sachets|Collagen Powder|膠原蛋白粉|คอลลาเจนผง|Bubuk Kolagen|Bột collagen
biotin|supplements|pills|138|60 gummies|Biotin Gummies|生物素軟糖|กัมมี่ไบโอติน|Permen Biotin|Kẹo dẻo biotin
plasters|firstaid|box|28|30pcs|Plasters|膠布|พลาสเตอร์ปิดแผล|Plester|Băng cá nhân
antiseptic|firstaid|spray|45|60ml|Antiseptic Spray|消毒噴霧|สเปรย์ฆ่าเชื้อ|Semprotan Antiseptik|Xịt sát khuẩn
pain-patch|firstaid|sachet|58|10pcs|Pain Relief Patch|止痛貼|แผ่นแปะแก้ปวด|Koyo Pereda Nyeri|Miếng dán giảm đau
face-mask|protection|box|79|30pcs,50pcs|Protective Face Masks|防護口罩|หน้ากากอนามัย|Masker Pelindung|Khẩu trang
hand-sanitiser|protection|pump|35|50ml,500ml|Hand Sanitiser|搓手液|เจลล้างมือ|Pembersih Tangan|Gel rửa tay khô
toothpaste|oral|tube|35|120g|Toothpaste|牙膏|ยาสีฟัน|Pasta Gigi|Kem đánh răng
toothbrush|oral|toothbrush|29|1pc,3pcs|Toothbrush|牙刷|แปรงสีฟัน|Sikat Gigi|Bàn chải đánh răng
mouthwash|oral|bottle|59|500ml|Mouthwash|漱口水|น้ำยาบ้วนปาก|Obat Kumur|Nước súc miệng
pads|feminine|pack|32|24cm 16pcs,30cm 12pcs|Sanitary Pads|衛生巾|ผ้าอนามัย|Pembalut|Băng vệ sinh
intimate-wash|feminine|pump|69|200ml|Intimate Wash|私密潔膚露|ผลิตภัณฑ์ทำความสะอาดจุดซ่อนเร้น|Pembersih Kewanitaan|Dung dịch vệ sinh
cotton|essentials|pack|22|100pcs,200pcs|Cotton Pads|化妝棉|สำลีแผ่น|Kapas Wajah|Bông tẩy trang
tissues|essentials|pack|28|4 packs|Soft Tissues|紙巾|กระดาษทิชชู่|Tisu Lembut|Khăn giấy
deodorant|essentials|stick|49|50ml|Deodorant|止汗劑|ระงับกลิ่นกาย|Deodoran|Lăn khử mùi
men-wash|mencare|tube|69|120ml|Face Wash for Men|男士潔面乳|โฟมล้างหน้าผู้ชาย|Pembersih Wajah Pria|Sữa rửa mặt nam
men-cream|mencare|tube|99|50ml|Moisturiser for Men|男士保濕霜|มอยส์เจอไรเซอร์ผู้ชาย|Pelembap Pria|Kem dưỡng da nam
razor|shaving|razor|85|1pc|Razor|剃鬚刀|มีดโกน|Pisau Cukur|Dao cạo râu
shaving-foam|shaving|spray|52|200ml|Shaving Foam|剃鬚泡沫|โฟมโกนหนวด|Busa Cukur|Bọt cạo râu
cleansing-brush|facedevices|device|498|1pc|Cleansing Brush|潔面儀|เครื่องล้างหน้า|Sikat Pembersih Wajah|Máy rửa mặt
face-roller|facedevices|roller|168|1pc|Face Roller|面部按摩滾輪|ลูกกลิ้งนวดหน้า|Rol Pijat Wajah|Cây lăn mặt
hair-dryer|hairdevices|dryer|688|1pc|Hair Dryer|風筒|ไดร์เป่าผม|Pengering Rambut|Máy sấy tóc
hair-straightener|hairdevices|straightener|458|1pc|Hair Straightener|直髮夾|เครื่องหนีบผม|Catok Rambut|Máy duỗi tóc
eau-de-parfum|perfume|flacon|388|30ml,50ml,100ml|Eau de Parfum|香水|น้ำหอม|Eau de Parfum|Nước hoa
body-mist|perfume|spray|98|150ml|Body Mist|身體香霧|บอดี้มิสต์|Body Mist|Xịt thơm toàn thân
perfume-gift|perfume|giftbox|428|1pc|Fragrance Gift Set|香水禮物套裝|ชุดของขวัญน้ำหอม|Set Hadiah Parfum|Bộ quà tặng nước hoa
bath-gift|bath|giftbox|198|1pc|Bath Gift Set|沐浴禮物套裝|ชุดของขวัญสำหรับอาบน้ำ|Set Hadiah Mandi|Bộ quà tặng tắm thư giãn
skincare-gift|moisturisers|giftbox|298|1pc|Skin Care Gift Set|護膚禮物套裝|ชุดของขวัญสกินแคร์|Set Hadiah Skincare|Bộ quà tặng chăm sóc da
`);

const devices = new Set<Shape>(['razor', 'device', 'roller', 'dryer', 'straightener']);
export const isDevice = ({ shape }: Kind) => devices.has(shape);
/** Has no ingredients. */
export const isTool = (kind: Kind) => isDevice(kind) || kind.shape === 'brush' || kind.shape === 'toothbrush';
/** Several products in a box, to give away. */
export const isGiftSet = ({ shape }: Kind) => shape === 'giftbox';

export const kinds: Kind[] = rows.map(([code = '', group = '', shape, price, sizes = '', ...name]) => {
  const text = asText(name);
  const shades = sizes.startsWith('*') ? sizes.slice(1) : undefined;
  return {
    category: addCategory(3, code, text, categories.get(group)),
    shape: shape as Shape,
    price: Number(price),
    sizes: shades ? [] : sizes.split(','),
    shades,
    name: text,
  };
});
