import { asText, type Text } from './languages';
import { readTable } from './table';

export interface Article {
  /** The category whose products it is about. */
  category: string;
  title: Text;
  text: Text;
}

export interface ArticleSection {
  title: Text;
  articles: Article[];
}

// SECTION, or the category of an article, then the title in each language; the next line is an article's text.
const rows = readTable(`
SECTION|Skin school|護膚學堂|ห้องเรียนผิว|Kelas kulit|Lớp học làn da
serums|How to layer serums|精華疊擦次序|ลงเซรั่มอย่างไรให้ถูกลำดับ|Cara menumpuk serum|Cách dùng nhiều lớp tinh chất
TEXT|Start with the thinnest serum and end with the richest. Give each a minute to sink in, and close with a cream. In the morning, sunscreen comes last.|先用質地最稀薄的精華，最後才用最滋潤的。每層等一分鐘吸收，再以面霜鎖住。早上最後一步是防曬。|เริ่มจากเซรั่มเนื้อบางที่สุดไปหาเนื้อเข้มข้นที่สุด เว้นชั้นละหนึ่งนาทีให้ซึม แล้วปิดท้ายด้วยครีม ตอนเช้าให้ทากันแดดเป็นขั้นตอนสุดท้าย|Mulailah dari serum yang paling ringan, lalu yang paling kental. Beri waktu satu menit agar tiap lapisan meresap, lalu tutup dengan krim. Di pagi hari, tabir surya dipakai paling akhir.|Bắt đầu với tinh chất lỏng nhất rồi đến loại đặc nhất. Chờ một phút cho mỗi lớp thấm, sau đó khóa ẩm bằng kem dưỡng. Buổi sáng, kem chống nắng là bước cuối cùng.
suncare|Sunscreen in the rainy season|雨季也要防曬|กันแดดในหน้าฝน|Tabir surya di musim hujan|Chống nắng mùa mưa
TEXT|Most UV rays pass through clouds. Use two finger lengths for face and neck, and apply again after rain or sweat.|大部分紫外線都能穿透雲層。面部和頸部用兩指長的份量，淋雨或出汗後要補擦。|รังสียูวีส่วนใหญ่ทะลุเมฆลงมาได้ ใช้กันแดดปริมาณสองนิ้วมือสำหรับใบหน้าและลำคอ แล้วทาซ้ำหลังโดนฝนหรือเหงื่อ|Sebagian besar sinar UV menembus awan. Pakai sepanjang dua jari untuk wajah dan leher, lalu oles ulang setelah terkena hujan atau keringat.|Phần lớn tia UV xuyên qua mây. Dùng lượng kem dài bằng hai ngón tay cho mặt và cổ, rồi thoa lại sau khi dính mưa hoặc mồ hôi.
skincare|A calm face in five minutes|五分鐘舒緩肌膚|ผิวสงบใน 5 นาที|Wajah tenang dalam lima menit|Da dịu lại trong năm phút
TEXT|Rinse with lukewarm water, never hot. Pat dry, press in a light toner, and leave out scrubs until the redness has gone.|用微溫水洗臉，不要用熱水。輕輕印乾，拍上清爽的爽膚水；泛紅消退前先別用磨砂產品。|ล้างหน้าด้วยน้ำอุ่นเล็กน้อย ไม่ใช้น้ำร้อน ซับให้แห้ง กดโทนเนอร์เนื้อบางเบาลงบนผิว และงดสครับจนกว่ารอยแดงจะหาย|Bilas dengan air suam-suam kuku, jangan air panas. Tepuk hingga kering, tekan toner ringan ke kulit, dan hindari scrub sampai kemerahan hilang.|Rửa mặt bằng nước ấm nhẹ, không dùng nước nóng. Thấm khô, vỗ nhẹ nước cân bằng và ngưng tẩy da chết cho đến khi hết đỏ.
SECTION|Feeling well|健康生活|สุขภาพดี|Hidup sehat|Sống khỏe
vitamins|Which vitamin when?|維他命何時吃？|วิตามินไหนกินตอนไหน|Vitamin apa, kapan?|Uống vitamin nào, lúc nào?
TEXT|Vitamins A, D, E and K need some fat: take them with a meal. B and C suit the morning. If you take medicine, ask our pharmacists first.|維他命 A、D、E、K 需要油脂，宜隨餐服用；B 和 C 適合早上。如正在服藥，請先問我們的藥劑師。|วิตามินเอ ดี อี และเค ต้องอาศัยไขมัน ควรกินพร้อมอาหาร ส่วนบีและซีเหมาะกับตอนเช้า หากกินยาอยู่ โปรดปรึกษาเภสัชกรของเราก่อน|Vitamin A, D, E, dan K butuh lemak, jadi minumlah saat makan. Vitamin B dan C cocok di pagi hari. Jika sedang minum obat, tanyakan dulu kepada apoteker kami.|Vitamin A, D, E và K cần chất béo, nên uống cùng bữa ăn. Vitamin B và C hợp với buổi sáng. Nếu đang dùng thuốc, hãy hỏi dược sĩ của chúng tôi trước.
body|Sleep better tonight|今晚睡得更好|คืนนี้หลับให้สบายขึ้น|Tidur lebih nyenyak malam ini|Ngủ ngon hơn tối nay
TEXT|A warm shower an hour before bed helps the body to cool down and get sleepy. Put the phone away, dim the light, and take a minute for your hands and feet.|睡前一小時洗個暖水澡，身體隨後降溫，便會有睡意。放下手機、調暗燈光，花一分鐘護理手腳。|อาบน้ำอุ่นหนึ่งชั่วโมงก่อนนอนช่วยให้ร่างกายค่อย ๆ เย็นลงและง่วง วางโทรศัพท์ หรี่ไฟ แล้วใช้เวลาหนึ่งนาทีบำรุงมือและเท้า|Mandi air hangat satu jam sebelum tidur membantu tubuh mendingin dan mengantuk. Simpan ponsel, redupkan lampu, dan luangkan semenit untuk tangan dan kaki.|Tắm nước ấm một giờ trước khi ngủ giúp cơ thể hạ nhiệt và dễ buồn ngủ. Cất điện thoại, giảm ánh sáng và dành một phút chăm sóc tay chân.
health|A first-aid kit for holidays|旅行急救包|ชุดปฐมพยาบาลสำหรับเที่ยว|Kotak P3K untuk liburan|Túi sơ cứu cho kỳ nghỉ
TEXT|Pack plasters, something to clean a wound, a thermometer, and your own medicine for two days longer than the trip. Keep it all in your hand luggage.|帶備膠布、傷口清潔用品、體溫計，以及比行程多兩天份量的個人藥物，全部放在手提行李。|เตรียมพลาสเตอร์ ของทำความสะอาดแผล เทอร์โมมิเตอร์ และยาประจำตัวเผื่อไว้อีกสองวัน เก็บทั้งหมดไว้ในกระเป๋าถือขึ้นเครื่อง|Siapkan plester, pembersih luka, termometer, dan obat pribadi untuk dua hari lebih lama dari perjalanan. Simpan semuanya di tas kabin.|Mang theo băng cá nhân, đồ rửa vết thương, nhiệt kế và thuốc riêng đủ thêm hai ngày so với chuyến đi. Để tất cả trong hành lý xách tay.
`);

export const articleSections: ArticleSection[] = [];
for (const [kind = '', ...words] of rows) {
  const text = asText(words);
  const articles = articleSections.at(-1)?.articles;
  if (kind === 'SECTION') articleSections.push({ title: text, articles: [] });
  else if (kind === 'TEXT') Object.assign(articles?.at(-1) ?? {}, { text });
  else articles?.push({ category: kind, title: text, text });
}
