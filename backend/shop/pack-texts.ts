import type { Call } from '../call';
import { pathTo } from './categories';
import { asText, type Text } from './languages';
import type { Product } from './products';
import { readTable } from './table';

// The text, the kinds, groups and main categories to which it applies ("*" for all others), then English, Chinese,
// Thai, Indonesian and Vietnamese. "-" means that they need none.
const table = readTable(`
description|skincare|A light formula that sinks in quickly and leaves skin calm and comfortable all day. Suits sensitive skin.|質地輕盈，迅速吸收，令肌膚整天舒適平靜。敏感肌膚亦適用。|เนื้อบางเบา ซึมซาบเร็ว ให้ผิวรู้สึกสบายตลอดวัน เหมาะกับผิวบอบบาง|Formula ringan yang cepat meresap dan membuat kulit nyaman sepanjang hari. Cocok untuk kulit sensitif.|Kết cấu nhẹ, thấm nhanh, giúp da dễ chịu suốt ngày dài. Phù hợp với da nhạy cảm.
description|makeup|Buildable colour that stays put from the first coffee to the last train, without feeling heavy.|顯色度可層層疊加，由清晨到深夜持久貼服，毫不厚重。|สีสวยชัด เกลี่ยง่าย ติดทนตั้งแต่เช้าจรดค่ำโดยไม่หนักผิว|Warna yang mudah dibaurkan dan tahan dari pagi hingga malam tanpa terasa berat.|Màu lên chuẩn, bền từ sáng đến tối mà không nặng mặt.
description|hair|Cares for hair from root to tip and rinses out clean. Free from silicones.|由髮根呵護至髮尾，易於沖淨。不含矽靈。|ดูแลเส้นผมตั้งแต่โคนจรดปลาย ล้างออกง่าย ปราศจากซิลิโคน|Merawat rambut dari akar hingga ujung dan mudah dibilas. Tanpa silikon.|Chăm sóc tóc từ gốc đến ngọn, dễ xả sạch. Không chứa silicone.
description|body|Soft on skin and lightly scented, for every day and the whole family.|溫和親膚，氣味清淡，全家每日適用。|อ่อนโยนต่อผิว กลิ่นหอมอ่อน ๆ ใช้ได้ทุกวันทั้งครอบครัว|Lembut di kulit dengan aroma ringan, untuk seluruh keluarga setiap hari.|Dịu nhẹ với da, hương thơm thoảng, dùng hằng ngày cho cả nhà.
description|baby|Made for delicate skin from the first day on. Tested by dermatologists.|專為初生嬰兒的幼嫩肌膚而設，經皮膚科醫生測試。|สำหรับผิวบอบบางตั้งแต่แรกเกิด ผ่านการทดสอบโดยแพทย์ผิวหนัง|Untuk kulit halus sejak hari pertama. Teruji secara dermatologis.|Dành cho làn da mỏng manh từ ngày đầu tiên. Đã kiểm nghiệm da liễu.
description|vitamins|Take with a meal. A food supplement does not replace a varied diet.|建議隨餐服用。補充品不能代替均衡飲食。|รับประทานพร้อมอาหาร ผลิตภัณฑ์เสริมอาหารไม่ทดแทนมื้ออาหารหลัก|Konsumsi bersama makanan. Suplemen tidak menggantikan pola makan seimbang.|Dùng trong bữa ăn. Thực phẩm bổ sung không thay thế chế độ ăn đa dạng.
description|health|For the medicine cabinet and the travel bag. Read the leaflet before use.|家居及旅行必備。使用前請細閱說明書。|สำหรับตู้ยาที่บ้านและกระเป๋าเดินทาง โปรดอ่านฉลากก่อนใช้|Untuk kotak obat dan tas perjalanan. Baca petunjuk sebelum digunakan.|Cho tủ thuốc gia đình và túi du lịch. Đọc hướng dẫn trước khi dùng.
description|personal|Everyday care that does its job and is kind to skin.|日常護理之選，效用可靠，溫和親膚。|ของใช้ประจำวันที่ไว้ใจได้และอ่อนโยนต่อผิว|Perawatan harian yang andal dan lembut di kulit.|Chăm sóc hằng ngày, hiệu quả và dịu nhẹ với da.
description|men|One step, no fuss: cleans or cares and leaves skin fresh.|簡單一步，潔淨護理，令肌膚清爽。|ขั้นตอนเดียวจบ ให้ผิวสะอาดสดชื่น|Satu langkah praktis untuk kulit bersih dan segar.|Chỉ một bước, da sạch và tươi mát.
description|devices|Rechargeable and easy to clean, with a two-year warranty.|可充電，易於清潔，附兩年保養。|ชาร์จไฟได้ ทำความสะอาดง่าย รับประกัน 2 ปี|Dapat diisi ulang, mudah dibersihkan, bergaransi dua tahun.|Sạc được, dễ vệ sinh, bảo hành hai năm.
description|fragrance|Opens bright, settles warm and stays close for hours.|前調明亮，尾調溫暖，縈繞數小時。|เปิดด้วยกลิ่นสดใส ตามด้วยความอบอุ่น ติดทนหลายชั่วโมง|Dibuka dengan aroma cerah, lalu hangat dan tahan berjam-jam.|Mở đầu tươi sáng, lắng lại ấm áp và lưu hương nhiều giờ.
description|cleansers men-wash|Lifts off sunscreen, make-up and the day, and leaves skin soft, not tight.|溫和卸除防曬、彩妝及污垢，洗後柔軟不緊繃。|ล้างกันแดด เมกอัป และสิ่งสกปรกได้หมดจด ผิวนุ่มไม่แห้งตึง|Mengangkat tabir surya, riasan, dan kotoran. Kulit tetap lembut, tidak kencang.|Làm sạch kem chống nắng, lớp trang điểm và bụi bẩn mà da vẫn mềm, không căng rát.
description|masks|A quiet break for tired skin, which feels fresh and rested afterwards.|為疲倦肌膚而設，用後清新有神。|ช่วงเวลาพักผ่อนของผิวที่เหนื่อยล้า ให้ผิวสดชื่นขึ้น|Jeda tenang untuk kulit lelah, yang terasa segar sesudahnya.|Phút nghỉ ngơi cho làn da mệt mỏi, giúp da tươi tỉnh trở lại.
description|makeup-brush|Soft, dense hair that picks up powder well and is easy to wash.|刷毛柔軟濃密，抓粉力佳，易於清洗。|ขนแปรงนุ่มแน่น จับแป้งได้ดี และล้างง่าย|Bulu lembut dan rapat, mengambil bedak dengan baik dan mudah dicuci.|Lông cọ mềm, dày, bắt phấn tốt và dễ giặt.
description|hair-oil|Tames frizz and adds shine without weighing hair down. Stays in.|撫平毛躁，增添光澤而不厚重，毋須沖洗。|ลดผมชี้ฟู เพิ่มความเงางาม ไม่หนักผม ไม่ต้องล้างออก|Menjinakkan rambut kusut dan menambah kilau tanpa terasa berat. Tidak perlu dibilas.|Giảm xơ rối, thêm bóng mượt mà không nặng tóc. Không cần xả.
description|lip-balm|Softens dry lips and leaves a hint of shine. Fits into any pocket.|滋潤乾唇，帶來自然光澤。體積小巧，隨身攜帶。|บำรุงริมฝีปากแห้ง ให้ความเงางามเบา ๆ พกพาสะดวก|Melembutkan bibir kering dengan sedikit kilau. Muat di saku mana pun.|Làm mềm môi khô, thêm chút bóng nhẹ. Gọn trong mọi túi áo.
description|hair-colour|Covers grey evenly and lasts for weeks. Gloves are in the box.|均勻遮蓋白髮，持色數星期。附手套。|ปิดผมขาวได้สม่ำเสมอ สีติดทนหลายสัปดาห์ มีถุงมือในกล่อง|Menutup uban secara merata dan tahan berminggu-minggu. Sarung tangan tersedia.|Phủ bạc đều, giữ màu nhiều tuần. Có sẵn găng tay trong hộp.
description|hair-spray|Holds a style all day without sticking, and brushes out easily.|全日定型不黏膩，一梳即去。|อยู่ทรงทั้งวันไม่เหนียว หวีออกง่าย|Menjaga tatanan seharian tanpa lengket dan mudah disisir.|Giữ nếp cả ngày không bết dính, dễ chải sạch.
description|nappies|Soft, quick to absorb, and dry for a whole night.|柔軟透氣，瞬間吸收，整夜乾爽。|นุ่ม ซึมซับไว แห้งสบายตลอดคืน|Lembut, cepat menyerap, dan kering sepanjang malam.|Mềm mại, thấm hút nhanh, khô thoáng suốt đêm.
description|face-mask|Three layers, soft ear loops, and easy to breathe through.|三層過濾，耳帶柔軟，呼吸順暢。|กรอง 3 ชั้น สายคล้องหูนุ่ม หายใจสะดวก|Tiga lapis, tali telinga lembut, dan nyaman untuk bernapas.|Ba lớp lọc, quai đeo mềm, dễ thở.
description|hand-sanitiser|Clean hands within seconds, without water or a towel.|數秒潔淨雙手，無需用水或毛巾。|มือสะอาดในไม่กี่วินาที ไม่ต้องใช้น้ำหรือผ้าเช็ด|Tangan bersih dalam hitungan detik, tanpa air atau handuk.|Sạch tay trong vài giây, không cần nước hay khăn.
description|toothpaste|Protects teeth from decay and keeps breath fresh.|預防蛀牙，保持口氣清新。|ป้องกันฟันผุ ให้ลมหายใจสดชื่น|Melindungi gigi dari lubang dan menjaga napas tetap segar.|Ngừa sâu răng và giữ hơi thở thơm mát.
description|toothbrush|A small head with soft, rounded bristles that reach the back teeth too.|小刷頭配柔軟圓頭刷毛，後排牙齒亦能刷淨。|หัวแปรงเล็ก ขนแปรงนุ่มปลายมน เข้าถึงฟันซี่ใน|Kepala kecil dengan bulu lembut membulat, menjangkau gigi belakang.|Đầu chải nhỏ, lông mềm đầu tròn, chạm tới răng trong cùng.
description|mouthwash|Reaches where the brush does not, without alcohol.|清潔牙刷難及之處，不含酒精。|ทำความสะอาดจุดที่แปรงเข้าไม่ถึง ปราศจากแอลกอฮอล์|Menjangkau yang tidak terjangkau sikat, tanpa alkohol.|Làm sạch nơi bàn chải không tới, không chứa cồn.
description|razor|Three blades that follow the face, and a handle that does not slip.|三層刀片貼合面部輪廓，手柄防滑。|ใบมีด 3 ชั้นโค้งรับใบหน้า ด้ามจับไม่ลื่น|Tiga mata pisau yang mengikuti wajah, gagang anti-selip.|Ba lưỡi dao ôm theo khuôn mặt, tay cầm chống trượt.
description|face-roller|Cool stone that wakes up tired skin in the morning. It needs no battery.|冰涼玉石，喚醒早晨疲倦肌膚。無需電池。|หินเย็นช่วยปลุกผิวยามเช้า ไม่ต้องใช้แบตเตอรี่|Batu sejuk yang menyegarkan kulit lelah di pagi hari. Tanpa baterai.|Đá mát đánh thức làn da mệt mỏi buổi sáng. Không cần pin.
description|hair-dryer|Dries quickly and gently, with two speeds and a cool setting.|快速溫和吹乾，兩段風速，附冷風。|แห้งไวและอ่อนโยน ปรับแรงลมได้ 2 ระดับ พร้อมลมเย็น|Mengeringkan cepat dan lembut, dengan dua kecepatan dan angin dingin.|Sấy nhanh và dịu nhẹ, hai tốc độ và chế độ gió mát.
description|hair-straightener|Hot within half a minute, and glides without pulling.|半分鐘內升溫，順滑不拉扯。|ร้อนในครึ่งนาที ลื่นไม่ดึงผม|Panas dalam setengah menit dan meluncur tanpa menarik rambut.|Nóng trong nửa phút, lướt êm không kéo tóc.
description|perfume-gift bath-gift skincare-gift|Ready to give: three favourites in a box with a bow and a card to write on.|送禮之選：三件人氣產品，禮盒附蝴蝶結及心意卡。|พร้อมมอบให้: 3 ชิ้นยอดนิยมในกล่องผูกโบว์ พร้อมการ์ด|Siap diberikan: tiga produk favorit dalam kotak berpita dengan kartu ucapan.|Sẵn sàng để tặng: ba món được yêu thích trong hộp thắt nơ kèm thiệp.
use|*|Use a small amount, as often as the pack says.|按包裝指示，每次取適量使用。|ใช้ในปริมาณเล็กน้อยตามที่ระบุบนฉลาก|Gunakan sedikit, sesuai petunjuk kemasan.|Dùng một lượng nhỏ theo hướng dẫn trên bao bì.
use|skincare|Smooth onto clean skin in the morning and the evening.|早晚塗抹於潔淨肌膚。|ทาบนผิวที่สะอาด เช้าและเย็น|Oleskan pada kulit bersih, pagi dan malam.|Thoa lên da sạch, sáng và tối.
use|suncare|Put it on generously before you go out, and again every two hours.|外出前塗抹足量，每兩小時補塗。|ทาให้ทั่วก่อนออกแดด และทาซ้ำทุก 2 ชั่วโมง|Oleskan cukup banyak sebelum keluar, ulangi tiap dua jam.|Thoa đủ lượng trước khi ra ngoài và thoa lại sau mỗi hai giờ.
use|makeup|Begin with a thin layer, and add more where you like.|先薄塗一層，再按喜好疊加。|เริ่มจากชั้นบาง ๆ แล้วเติมได้ตามชอบ|Mulai dengan lapisan tipis, lalu tambahkan sesuai selera.|Bắt đầu với một lớp mỏng rồi thêm tùy ý.
use|hair-spray|Spray onto dry hair from an arm’s length away.|於一臂距離外噴於乾髮。|ฉีดบนผมแห้ง ห่างหนึ่งช่วงแขน|Semprotkan pada rambut kering dari jarak satu lengan.|Xịt lên tóc khô, cách một cánh tay.
use|antiseptic|Rinse the wound, spray it once, and let it dry.|沖洗傷口，噴一下，待乾。|ล้างแผล ฉีดหนึ่งครั้ง แล้วปล่อยให้แห้ง|Bilas luka, semprot sekali, dan biarkan kering.|Rửa vết thương, xịt một lần và để khô.
use|deodorant|Roll onto clean, dry underarms.|塗抹於潔淨乾爽的腋下。|ทาใต้วงแขนที่สะอาดและแห้ง|Oleskan pada ketiak yang bersih dan kering.|Lăn lên vùng nách sạch và khô.
use|shaving-foam|Spread over wet skin, shave, and rinse.|塗於濕潤皮膚，剃鬚後沖淨。|ทาบนผิวเปียก โกน แล้วล้างออก|Ratakan pada kulit basah, cukur, lalu bilas.|Thoa lên da ướt, cạo rồi rửa sạch.
use|vitamins|Adults take one a day with water.|成人每日一粒，以清水送服。|ผู้ใหญ่รับประทานวันละ 1 เม็ดพร้อมน้ำ|Dewasa satu kali sehari dengan air.|Người lớn uống mỗi ngày một viên với nước.
use|probiotics collagen|Adults stir one sachet a day into water.|成人每日一包，以清水沖調。|ผู้ใหญ่ชงน้ำดื่มวันละ 1 ซอง|Dewasa melarutkan satu sachet sehari dalam air.|Người lớn pha một gói mỗi ngày với nước.
use|biotin|Adults chew two a day.|成人每日咀嚼兩粒。|ผู้ใหญ่เคี้ยววันละ 2 เม็ด|Dewasa mengunyah dua butir sehari.|Người lớn nhai hai viên mỗi ngày.
use|cleansers men-wash hairwash bath baby-wash intimate-wash|Massage in with water, then rinse well.|以水按摩，再徹底沖淨。|นวดกับน้ำแล้วล้างออกให้สะอาด|Pijat dengan air, lalu bilas bersih.|Mát-xa với nước rồi rửa sạch.
use|micellar-water|Wipe over the face with a cotton pad. There is no need to rinse.|以化妝棉抹拭面部，無需沖洗。|เช็ดใบหน้าด้วยสำลี ไม่ต้องล้างออก|Usapkan ke wajah dengan kapas. Tidak perlu dibilas.|Lau mặt bằng bông tẩy trang, không cần rửa lại.
use|bath-salts|Dissolve a handful in a warm bath.|取一把溶於溫水浸浴。|ละลายหนึ่งกำมือในน้ำอุ่นแล้วแช่ตัว|Larutkan segenggam dalam air hangat.|Hòa một nắm vào bồn nước ấm.
use|masks hair-mask hair-colour|Leave on as long as the pack says.|按包裝指示時間敷用。|ทิ้งไว้ตามเวลาที่ระบุบนฉลาก|Diamkan selama yang tertulis di kemasan.|Để yên theo thời gian ghi trên bao bì.
use|makeup-brush|Wash it every week with mild soap, and dry it lying flat.|每星期以溫和肥皂清洗，平放晾乾。|ซักด้วยสบู่อ่อนทุกสัปดาห์ แล้ววางราบให้แห้ง|Cuci tiap minggu dengan sabun lembut, keringkan mendatar.|Giặt mỗi tuần bằng xà phòng dịu nhẹ và phơi nằm ngang.
use|nappies|Choose the size by your baby’s weight, and change often.|按寶寶體重選擇尺碼，並經常更換。|เลือกขนาดตามน้ำหนักของลูก และเปลี่ยนบ่อย ๆ|Pilih ukuran sesuai berat bayi, dan ganti sesering mungkin.|Chọn cỡ theo cân nặng của bé và thay thường xuyên.
use|baby-wipes tissues cotton|Take out one at a time, and put it into the bin after use.|每次取用一張，用後棄於垃圾桶。|หยิบใช้ทีละแผ่น และทิ้งลงถังขยะหลังใช้|Ambil satu per satu, dan buang ke tempat sampah setelah dipakai.|Lấy từng tờ và bỏ vào thùng rác sau khi dùng.
use|plasters pain-patch|Stick onto clean, dry skin, and change it every day.|貼於清潔乾爽的皮膚，每日更換。|แปะบนผิวที่สะอาดและแห้ง เปลี่ยนทุกวัน|Tempelkan pada kulit bersih dan kering, ganti setiap hari.|Dán lên da sạch, khô và thay mỗi ngày.
use|face-mask|Cover nose and mouth, and take a new one every day.|遮蓋口鼻，每日更換。|ปิดจมูกและปาก เปลี่ยนใหม่ทุกวัน|Tutupi hidung dan mulut, ganti setiap hari.|Che kín mũi miệng và thay mới mỗi ngày.
use|hand-sanitiser|Rub into your hands until they are dry.|搓揉雙手至乾爽。|ถูให้ทั่วมือจนแห้ง|Gosokkan ke tangan sampai kering.|Xoa đều hai tay đến khi khô.
use|toothpaste|Brush twice a day for two minutes.|每日刷牙兩次，每次兩分鐘。|แปรงฟันวันละ 2 ครั้ง ครั้งละ 2 นาที|Sikat gigi dua kali sehari selama dua menit.|Chải răng ngày hai lần, mỗi lần hai phút.
use|toothbrush|Brush twice a day for two minutes, and take a new one after three months.|每日刷牙兩次，每次兩分鐘；每三個月更換牙刷。|แปรงฟันวันละ 2 ครั้ง ครั้งละ 2 นาที และเปลี่ยนแปรงทุก 3 เดือน|Sikat gigi dua kali sehari selama dua menit, ganti setelah tiga bulan.|Chải răng ngày hai lần, mỗi lần hai phút; thay bàn chải sau ba tháng.
use|mouthwash|Rinse for half a minute, then spit it out.|漱口半分鐘後吐出。|กลั้วปากครึ่งนาทีแล้วบ้วนทิ้ง|Berkumur setengah menit, lalu buang.|Súc miệng nửa phút rồi nhổ ra.
use|pads|Change every four to six hours.|每四至六小時更換。|เปลี่ยนทุก 4-6 ชั่วโมง|Ganti setiap empat sampai enam jam.|Thay sau mỗi 4-6 giờ.
use|razor|Shave wet skin with foam, and rinse the blades afterwards.|塗上泡沫後於濕潤皮膚剃鬚，用後沖洗刀片。|โกนบนผิวเปียกพร้อมโฟม แล้วล้างใบมีด|Cukur kulit basah dengan busa, lalu bilas mata pisau.|Cạo trên da ướt với bọt rồi rửa lưỡi dao.
use|cleansing-brush|Charge fully before the first use.|首次使用前請先充滿電。|ชาร์จให้เต็มก่อนใช้ครั้งแรก|Isi daya penuh sebelum dipakai pertama kali.|Sạc đầy trước lần dùng đầu tiên.
use|face-roller|Roll upwards over clean skin for five minutes.|於潔淨肌膚上由下而上滾動五分鐘。|กลิ้งขึ้นบนผิวที่สะอาดนาน 5 นาที|Gulirkan ke atas pada kulit bersih selama lima menit.|Lăn từ dưới lên trên da sạch trong năm phút.
use|hair-dryer|Keep it a hand’s width away from your hair.|與頭髮保持一掌距離。|ถือห่างจากผมหนึ่งฝ่ามือ|Jaga jarak selebar telapak tangan dari rambut.|Giữ cách tóc một gang tay.
use|hair-straightener|Use it on dry hair only, one strand at a time.|只用於乾髮，逐束拉直。|ใช้กับผมแห้งเท่านั้น ทีละช่อ|Gunakan hanya pada rambut kering, helai demi helai.|Chỉ dùng trên tóc khô, từng lọn một.
use|fragrance|Spray onto wrists and neck, and do not rub.|噴於手腕及頸項，毋須搓揉。|ฉีดที่ข้อมือและคอ ไม่ต้องถู|Semprotkan ke pergelangan tangan dan leher, jangan digosok.|Xịt lên cổ tay và cổ, không chà xát.
use|perfume-gift bath-gift skincare-gift|Every piece in the box has its own instructions.|禮盒內每件產品均附使用說明。|สินค้าแต่ละชิ้นในกล่องมีวิธีใช้กำกับ|Setiap isi kotak memiliki petunjuk sendiri.|Mỗi món trong hộp có hướng dẫn riêng.
warning|*|For external use only. Stop using it if it does not agree with you.|只供外用。如有不適，請停止使用。|ใช้ภายนอกเท่านั้น หยุดใช้หากมีอาการผิดปกติ|Hanya untuk pemakaian luar. Hentikan jika tidak cocok.|Chỉ dùng ngoài da. Ngưng dùng nếu thấy khó chịu.
warning|vitamins health nail-polish hair-colour hair-spray mouthwash fragrance shaving-foam|<b>Keep away from children.</b> Stop using it if it does not agree with you.|<b>避免兒童接觸。</b>如有不適，請停止使用。|<b>เก็บให้พ้นมือเด็ก</b> หยุดใช้หากมีอาการผิดปกติ|<b>Jauhkan dari anak-anak.</b> Hentikan jika tidak cocok.|<b>Để xa tầm tay trẻ em.</b> Ngưng dùng nếu thấy khó chịu.
warning|toothpaste|Spit it out after brushing. Children under six need help.|刷牙後吐出。六歲以下兒童需由成人協助。|บ้วนทิ้งหลังแปรงฟัน เด็กต่ำกว่า 6 ขวบควรมีผู้ใหญ่ช่วย|Buang setelah menyikat. Anak di bawah enam tahun perlu dibantu.|Nhổ ra sau khi chải. Trẻ dưới sáu tuổi cần người lớn giúp.
warning|diapers|<b>Keep the empty bag away from babies.</b> It can cover their nose and mouth.|<b>切勿讓嬰兒接觸空袋。</b>膠袋可能蓋住口鼻。|<b>เก็บถุงเปล่าให้ห่างจากเด็กทารก</b> ถุงอาจปิดจมูกและปาก|<b>Jauhkan kantong kosong dari bayi.</b> Kantong bisa menutup hidung dan mulut.|<b>Để túi rỗng xa tầm tay trẻ sơ sinh.</b> Túi có thể che mũi và miệng.
warning|razor|<b>The blades are sharp.</b> Keep them away from children.|<b>刀片鋒利。</b>避免兒童接觸。|<b>ใบมีดคม</b> เก็บให้พ้นมือเด็ก|<b>Mata pisau tajam.</b> Jauhkan dari anak-anak.|<b>Lưỡi dao sắc.</b> Để xa tầm tay trẻ em.
warning|devices|<b>Keep it away from water</b> while it is plugged in.|<b>接駁電源時切勿接觸水。</b>|<b>ห้ามโดนน้ำ</b>ขณะเสียบปลั๊ก|<b>Jauhkan dari air</b> selama tercolok listrik.|<b>Tránh xa nước</b> khi đang cắm điện.
warning|makeup-brush toothbrush face-roller pads tissues cotton face-mask plasters|-
storage|*|Keep cool, dry and out of the sun.|存放於陰涼乾爽處，避免陽光直射。|เก็บในที่แห้งและเย็น พ้นแสงแดด|Simpan di tempat sejuk dan kering.|Bảo quản nơi khô mát, tránh nắng.
storage|makeup-brush toothbrush razor devices|-
`);

const texts = new Map(
  table.flatMap(([name, codes = '', ...text]) =>
    // "-" where the pack says nothing
    codes.split(' ').map((code): [string, Text | ''] => [`${name} ${code}`, text[0] === '-' ? '' : asText(text)]),
  ),
);

/** What a pack says of its content: the closest text, from the kind of product up to its main category. */
export function packText(call: Call, name: 'description' | 'use' | 'warning' | 'storage', product: Product): string {
  const { kind, traits } = product;
  // Codes and cards have no pack.
  if (traits.isVirtual || traits.isMemberCard) return name === 'description' ? call.text(product.name) : '';
  const codes = ['*', ...pathTo(kind.category).map(({ code }) => code)].reverse();
  const text = codes.map((code) => texts.get(`${name} ${code}`)).find((one) => one !== undefined);
  return text ? call.text(text) : '';
}
