import { readTable } from '../shop/table';
import { concerns } from './concerns';

/** For each concern: praise for a good score, the causes of a low one, and what helps. */
const own = readTable(`
FINELINES|praise|Your skin is smooth and holds its moisture well.|你的肌膚平滑，鎖水力佳。|ผิวของคุณเรียบเนียนและกักเก็บความชุ่มชื้นได้ดี|Kulit Anda halus dan mampu menjaga kelembapannya.|Làn da bạn mịn màng và giữ ẩm tốt.
FINELINES|cause|Fine lines show first around the eyes and mouth, where thin skin loses water quickly.|眼周和嘴角皮膚較薄，水分易流失，幼紋最先在此出現。|ริ้วรอยมักเริ่มรอบดวงตาและปาก ซึ่งผิวบางและเสียน้ำง่าย|Garis halus muncul lebih dulu di sekitar mata dan mulut, tempat kulit cepat kehilangan air.|Nếp nhăn nhỏ xuất hiện trước ở quanh mắt và miệng, nơi da mỏng dễ mất nước.
FINELINES|advice|Press a hyaluronic acid serum into damp skin, then seal it in with a cream.|趁肌膚微濕時按上透明質酸精華，再以面霜鎖水。|กดเซรั่มไฮยาลูรอนลงบนผิวหมาด แล้วทาครีมตาม|Tepukkan serum asam hialuronat pada kulit lembap, lalu kunci dengan krim.|Vỗ serum axit hyaluronic lên da còn ẩm, rồi khóa ẩm bằng kem.
DEEPWRINKLES|praise|Your skin springs back well, with hardly any deeper lines.|你的肌膚彈性良好，幾乎沒有深紋。|ผิวของคุณคืนตัวได้ดี แทบไม่มีร่องลึก|Kulit Anda kenyal dan hampir tanpa kerutan dalam.|Da bạn đàn hồi tốt, hầu như không có nếp nhăn sâu.
DEEPWRINKLES|cause|Wrinkles deepen as collagen declines, and sunlight speeds that up.|膠原蛋白流失令皺紋加深，日曬更會加快這過程。|ร่องลึกชัดขึ้นเมื่อคอลลาเจนลดลง และแสงแดดยิ่งเร่งให้เร็วขึ้น|Kerutan makin dalam saat kolagen berkurang, dan sinar matahari mempercepatnya.|Nếp nhăn sâu dần khi collagen suy giảm, và ánh nắng đẩy nhanh điều đó.
DEEPWRINKLES|advice|Start with retinol two nights a week, and wear sunscreen every day.|先每週兩晚使用視黃醇，並每天塗防曬。|เริ่มใช้เรตินอลสัปดาห์ละสองคืน และทากันแดดทุกวัน|Mulailah dengan retinol dua malam seminggu dan pakai tabir surya setiap hari.|Bắt đầu với retinol hai tối mỗi tuần và thoa kem chống nắng hằng ngày.
LACKFIRMNESS|praise|Your cheeks and jawline are firm and well defined.|你的雙頰和下顎線緊緻分明。|แก้มและกรอบหน้าของคุณกระชับชัดเจน|Pipi dan garis rahang Anda kencang dan tegas.|Má và đường viền hàm của bạn săn chắc, rõ nét.
LACKFIRMNESS|cause|Skin loses its bounce as the elastic fibres beneath it weaken.|彈性纖維變弱，肌膚便會失去彈力。|ผิวจะหย่อนลงเมื่อเส้นใยอีลาสตินอ่อนแอ|Kulit mengendur saat serat elastis di bawahnya melemah.|Da mất độ căng khi các sợi đàn hồi bên dưới yếu đi.
LACKFIRMNESS|advice|Massage a peptide cream upwards, from the neck to the temples.|以胜肽面霜由頸部向上按摩至太陽穴。|นวดครีมเปปไทด์ขึ้นจากลำคอถึงขมับ|Pijatkan krim peptida ke atas, dari leher hingga pelipis.|Mát-xa kem peptide theo chiều từ cổ lên thái dương.
LARGEPORES|praise|Your pores are fine and your skin has an even texture.|你的毛孔細緻，膚質均勻。|รูขุมขนของคุณเล็กและผิวเรียบสม่ำเสมอ|Pori-pori Anda halus dan tekstur kulit merata.|Lỗ chân lông của bạn nhỏ và bề mặt da đều mịn.
LARGEPORES|cause|Pores look larger when oil and dead skin collect in them, above all on the nose and cheeks.|油脂和角質積聚會令毛孔顯大，鼻子和雙頰尤其明顯。|รูขุมขนดูกว้างขึ้นเมื่อมีน้ำมันและเซลล์ผิวเก่าอุดตัน โดยเฉพาะจมูกและแก้ม|Pori tampak besar saat minyak dan sel kulit mati menumpuk, terutama di hidung dan pipi.|Lỗ chân lông trông to hơn khi dầu và da chết tích tụ, nhất là ở mũi và má.
LARGEPORES|advice|Cleanse gently twice a day, use niacinamide, and add a clay mask once a week.|早晚溫和潔面，配合煙酰胺，每週敷一次泥膜。|ล้างหน้าเบา ๆ วันละสองครั้ง ใช้ไนอาซินาไมด์ และมาสก์โคลนสัปดาห์ละครั้ง|Cuci muka dua kali sehari, pakai niasinamida, dan masker tanah liat seminggu sekali.|Rửa mặt nhẹ nhàng hai lần mỗi ngày, dùng niacinamide và đắp mặt nạ đất sét mỗi tuần.
DARKPIGMENTATION|praise|Your skin tone is even, with very few dark spots.|你的膚色均勻，色斑很少。|สีผิวของคุณสม่ำเสมอ มีจุดด่างดำน้อยมาก|Warna kulit Anda merata, dengan sedikit sekali noda hitam.|Da bạn đều màu và rất ít đốm nâu.
DARKPIGMENTATION|cause|Dark spots form where sun or old blemishes have made the skin produce more melanin.|日曬或舊痘印令黑色素增加，形成色斑。|จุดด่างดำเกิดเมื่อแดดหรือรอยสิวกระตุ้นให้ผิวสร้างเมลานินมากขึ้น|Noda hitam muncul saat matahari atau bekas jerawat memicu melanin berlebih.|Đốm nâu hình thành khi nắng hoặc vết mụn cũ khiến da tạo thêm melanin.
DARKPIGMENTATION|advice|Use vitamin C in the morning under SPF 50, and reapply it outdoors.|早上先用維他命C再塗SPF 50，戶外記得補塗。|ใช้วิตามินซีตอนเช้าตามด้วย SPF 50 และทาซ้ำเมื่ออยู่กลางแจ้ง|Pakai vitamin C di pagi hari sebelum SPF 50, dan oleskan ulang di luar ruangan.|Dùng vitamin C buổi sáng trước SPF 50 và thoa lại khi ra ngoài.
LACKRADIANCE|praise|Your skin looks fresh and catches the light.|你的肌膚清新透亮。|ผิวของคุณดูสดใสเปล่งปลั่ง|Kulit Anda tampak segar dan bercahaya.|Làn da bạn tươi tắn và rạng rỡ.
LACKRADIANCE|cause|Short nights, dry air and a build-up of dead cells make skin look dull.|睡眠不足、空氣乾燥和角質堆積令肌膚暗啞。|การนอนน้อย อากาศแห้ง และเซลล์ผิวเก่าทำให้ผิวหมองคล้ำ|Kurang tidur, udara kering, dan sel kulit mati membuat kulit kusam.|Thiếu ngủ, không khí khô và da chết tích tụ khiến da xỉn màu.
LACKRADIANCE|advice|Exfoliate gently once a week and follow with a hydrating mask.|每週溫和去角質一次，再敷保濕面膜。|ผลัดเซลล์ผิวอย่างอ่อนโยนสัปดาห์ละครั้ง แล้วมาสก์เติมความชุ่มชื้น|Lakukan eksfoliasi lembut seminggu sekali, lalu pakai masker pelembap.|Tẩy da chết nhẹ mỗi tuần một lần rồi đắp mặt nạ cấp ẩm.
ACNE|praise|Your skin is calm and mostly clear of blemishes.|你的肌膚穩定，很少暗瘡。|ผิวของคุณแข็งแรงและแทบไม่มีสิว|Kulit Anda tenang dan hampir bebas jerawat.|Da bạn ổn định và hầu như không có mụn.
ACNE|cause|Blemishes appear when a pore is blocked and becomes inflamed.|毛孔堵塞並發炎，便會形成暗瘡。|สิวเกิดขึ้นเมื่อรูขุมขนอุดตันและอักเสบ|Jerawat muncul saat pori tersumbat dan meradang.|Mụn xuất hiện khi lỗ chân lông bị tắc và viêm.
ACNE|advice|Try salicylic acid and don’t squeeze. If spots hurt or last, ask our pharmacist.|可試用水楊酸，切勿擠壓。如疼痛或持續，請諮詢藥劑師。|ลองใช้กรดซาลิไซลิกและอย่าบีบสิว หากเจ็บหรือไม่หายควรปรึกษาเภสัชกร|Coba asam salisilat dan jangan dipencet. Jika nyeri atau menetap, tanyakan kepada apoteker.|Hãy thử axit salicylic và đừng nặn. Nếu mụn đau hoặc kéo dài, hãy hỏi dược sĩ.
`);

const shared = readTable(`
SCORE_TITLE|Your result|你的結果|ผลของคุณ|Hasil Anda|Kết quả của bạn
SCORE_SUBTITLE|The higher the score, the better.|分數越高，狀態越好。|คะแนนยิ่งสูงยิ่งดี|Makin tinggi skor, makin baik.|Điểm càng cao càng tốt.
ADVICE_TITLE|Our expert’s advice|專家建議|คำแนะนำจากผู้เชี่ยวชาญ|Saran ahli kami|Lời khuyên của chuyên gia
`);

/** Where the app looks for each kind of text: category and prefix. */
const places: Record<string, [string, string][]> = {
  praise: [['GLOWSCAN_OVERALL', 'STRENGTH']],
  cause: [
    ['GLOWSCAN_OVERALL', 'FOCUS'],
    ['GLOWSCAN_CONCERN', 'SCORE_DESC'],
    ['GLOWSCAN_CONCERN', 'DESCRIPTION'],
  ],
  advice: [['GLOWSCAN_CONCERN', 'ADVICE_DESC']],
};

export const concernMessages = [
  ...own.flatMap(([word, kind = '', ...texts]) =>
    (places[kind] ?? []).map(([category, prefix]) => [category, `${prefix}_${word}`, ...texts]),
  ),
  ...concerns.flatMap(({ word }) =>
    shared.map(([prefix, ...texts]) => ['GLOWSCAN_CONCERN', `${prefix}_${word}`, ...texts]),
  ),
];
