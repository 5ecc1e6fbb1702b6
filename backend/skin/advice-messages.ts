import { readTable } from '../shop/table';

const rows = readTable(`
BP_HOMEPAGE_PRODUCTS_TEXT|products|件產品|รายการ|produk|sản phẩm
BP_BEAUTY_TIPS_TITLE|Beauty tips|美容貼士|เคล็ดลับความงาม|Tips kecantikan|Mẹo làm đẹp
BP_BEAUTY_TIPS_SUBTITLE|For today’s weather|配合今日天氣|สำหรับอากาศวันนี้|Untuk cuaca hari ini|Cho thời tiết hôm nay
BP_ADVISOR_DESC_BEFORE_LOGIN|Whatever the weather, cleanse, moisturise and wear sunscreen. Sign in for advice that fits your own skin.|無論天氣如何，都要潔面、保濕及防曬。登入即可獲取切合你肌膚的建議。|ไม่ว่าอากาศแบบไหน ควรล้างหน้า บำรุง และทากันแดด เข้าสู่ระบบเพื่อรับคำแนะนำที่เหมาะกับผิวคุณ|Apa pun cuacanya, bersihkan, lembapkan, dan pakai tabir surya. Masuk untuk saran yang sesuai kulit Anda.|Dù thời tiết thế nào, hãy làm sạch, dưỡng ẩm và chống nắng. Đăng nhập để nhận lời khuyên hợp với da bạn.
BP_ADVISOR_IMG_BEFORE_LOGIN|/medias/profile/adviser.svg
BP_ADVISRO_URL_BEFORE_LOGIN|/blog/skincare
BP_MORE_TEXT|More|更多|เพิ่มเติม|Selengkapnya|Thêm
BP_LESS_TEXT|Less|收起|ย่อ|Ringkas|Thu gọn
BP_UV_HOT|UV / #B3261E / Very high UV|UV / #B3261E / 紫外線甚高|UV / #B3261E / ยูวีสูงมาก|UV / #B3261E / UV sangat tinggi|UV / #B3261E / UV rất cao
BP_UV_HIGH|UV / #A85400 / High UV|UV / #A85400 / 紫外線高|UV / #A85400 / ยูวีสูง|UV / #A85400 / UV tinggi|UV / #A85400 / UV cao
BP_UV_COOL|UV / #00756D / Low UV|UV / #00756D / 紫外線低|UV / #00756D / ยูวีต่ำ|UV / #00756D / UV rendah|UV / #00756D / UV thấp
BP_GLOWSCAN_LAB_TITLE|Glowscan Lab
BP_CHECK_HISTORY|Check history|查看紀錄|ดูประวัติ|Lihat riwayat|Xem lịch sử
BP_BEFORE_LOGIN_GLOWSCAN_DESC|See what your skin needs, from a single selfie.|一張自拍，了解肌膚所需。|รู้ว่าผิวต้องการอะไรจากเซลฟี่รูปเดียว|Ketahui kebutuhan kulit dari satu selfie.|Biết làn da cần gì chỉ từ một ảnh selfie.
BP_BEFORE_LOGIN_START_QUIZ_BTN|Analyse my skin|分析我的肌膚|วิเคราะห์ผิว|Analisis kulit|Phân tích da
BP_SIMILAR_CONCERNS_TITLE|Bought by members with|膚況相近的會員|ยอดฮิตของสมาชิกที่มี|Dibeli member dengan|Thành viên cùng vấn đề da
BP_SIMILAR_CONCERNS_TITLE_BOLD|similar concerns|都在買|ปัญหาผิวคล้ายกัน|masalah serupa|thường mua
BP_COLUD_INTRO_TEXT|Each test that you take fills in a part of your profile.|每完成一項測試，你的檔案就更完整。|ทุกแบบทดสอบช่วยเติมโปรไฟล์ของคุณให้ครบ|Setiap tes melengkapi satu bagian profil Anda.|Mỗi bài kiểm tra hoàn thiện một phần hồ sơ của bạn.
BP_COLUD_BUTTON_TEXT|See how it works|了解運作方式|ดูวิธีการทำงาน|Lihat cara kerjanya|Xem cách hoạt động
BP_COLUD_BUTTON_URL|/beauty-profile
BP_HOW_IT_WORK_TITLE|How it works|運作方式|วิธีการทำงาน|Cara kerja|Cách hoạt động
BP_mainpage_skin_tone_title|Your Skin Tone|你的膚色|สีผิวของคุณ|Warna Kulit Anda|Tông da của bạn
BP_SKIN_TONE_DESC|The right foundation disappears on your jawline. Check again when the season changes.|合適的粉底會與下顎膚色融為一體。轉季時不妨再測一次。|รองพื้นที่ใช่จะกลืนกับผิวบริเวณกราม ลองทดสอบอีกครั้งเมื่อเปลี่ยนฤดู|Foundation yang tepat menyatu di garis rahang. Periksa lagi saat musim berganti.|Kem nền đúng tông sẽ tiệp với da vùng quai hàm. Hãy kiểm tra lại khi giao mùa.
BP_SKIN_LEVEL_1|Fair|白皙|ขาว|Sangat terang|Rất sáng
BP_SKIN_LEVEL_2|Light|淺色|สว่าง|Terang|Sáng
BP_SKIN_LEVEL_3|Medium|自然|ปานกลาง|Sedang|Trung bình
BP_SKIN_LEVEL_4|Tan|小麥|สีน้ำผึ้ง|Sawo matang|Bánh mật
BP_SKIN_LEVEL_5|Bronze|古銅|สีแทน|Cokelat|Nâu
BP_SKIN_LEVEL_6|Deep|深色|เข้ม|Gelap|Sẫm
BP_mainpage_skin_type_title|Your Skin Type|你的膚質|สภาพผิวของคุณ|Jenis Kulit Anda|Loại da của bạn
BP_SKIN_TYPE_DESC_VERY_DRY|Your skin feels tight and may flake. Choose balms and rich creams.|肌膚繃緊甚至脫皮，宜選用滋潤的修護霜。|ผิวตึงและอาจลอก ควรใช้บาล์มและครีมเข้มข้น|Kulit terasa kencang dan bisa mengelupas. Pilih balsam dan krim pekat.|Da căng và dễ bong. Hãy chọn sáp và kem dưỡng đậm đặc.
BP_SKIN_TYPE_DESC_DRY|Your skin loses moisture quickly. Cleanse gently and moisturise twice a day.|肌膚容易流失水分，宜溫和潔面，早晚保濕。|ผิวเสียความชุ่มชื้นง่าย ควรล้างอย่างอ่อนโยนและบำรุงเช้าเย็น|Kulit cepat kehilangan kelembapan. Bersihkan dengan lembut dan lembapkan dua kali sehari.|Da nhanh mất ẩm. Hãy rửa dịu nhẹ và dưỡng ẩm ngày hai lần.
BP_SKIN_TYPE_DESC_NORMAL|Your skin is in balance. A simple routine and sunscreen keep it so.|肌膚水油平衡，簡單護理加防曬即可。|ผิวสมดุลดี เพียงดูแลง่าย ๆ และทากันแดด|Kulit Anda seimbang. Rutinitas sederhana dan tabir surya sudah cukup.|Da bạn cân bằng. Chỉ cần chăm sóc đơn giản và chống nắng.
BP_SKIN_TYPE_DESC_COMBINATION|Your forehead and nose shine while your cheeks stay dry. Light, layered moisture suits both.|T 字位偏油而兩頰偏乾，宜以清爽質地分層保濕。|ทีโซนมันแต่แก้มแห้ง ควรบำรุงด้วยเนื้อบางเบาเป็นชั้น ๆ|Dahi dan hidung berminyak, pipi kering. Pelembap ringan cocok untuk keduanya.|Vùng chữ T bóng dầu còn má khô. Dưỡng ẩm mỏng nhẹ hợp với cả hai.
BP_SKIN_TYPE_DESC_OILY|Your skin shines soon after washing. Choose gels and oil-free care.|洗面後很快泛油，宜選用啫喱及無油配方。|ผิวมันเร็วหลังล้างหน้า ควรใช้เจลและสูตรไม่มีน้ำมัน|Kulit cepat mengilap setelah dicuci. Pilih gel dan produk bebas minyak.|Da nhanh bóng sau khi rửa. Hãy chọn gel và sản phẩm không dầu.
BP_SKIN_TYPE_DESC_SENSITIVE|Your skin reacts easily. Choose care without fragrance, and try it on a small spot first.|肌膚容易敏感，宜選無香料配方並先作局部測試。|ผิวแพ้ง่าย ควรเลือกสูตรไม่มีน้ำหอมและทดสอบก่อนใช้|Kulit mudah bereaksi. Pilih produk tanpa pewangi dan uji dahulu.|Da dễ kích ứng. Hãy chọn loại không hương liệu và thử trước.
BP_SKINCARE_ADVICE_1|Massage onto damp skin, then rinse with lukewarm water.|於濕潤肌膚上按摩，再以暖水洗淨。|นวดบนผิวที่เปียก แล้วล้างด้วยน้ำอุ่น|Pijat pada kulit basah, lalu bilas dengan air hangat.|Mát-xa trên da ướt rồi rửa lại bằng nước ấm.
BP_SKINCARE_ADVICE_2|Pat in with your palms while your skin is still damp.|趁肌膚微濕，以掌心輕拍至吸收。|ตบเบา ๆ ด้วยฝ่ามือขณะผิวยังหมาด|Tepuk dengan telapak tangan selagi kulit lembap.|Vỗ nhẹ bằng lòng bàn tay khi da còn ẩm.
BP_SKINCARE_ADVICE_3|Smooth over face and neck to seal in moisture.|均勻塗於面部及頸部，鎖住水分。|ทาให้ทั่วใบหน้าและลำคอเพื่อล็อกความชุ่มชื้น|Ratakan di wajah dan leher untuk mengunci kelembapan.|Thoa đều lên mặt và cổ để khóa ẩm.
`);

/** The beauty profile's tips, lab card, pop-ups and steps. Rows as in messages.ts; none has a category. */
export const adviceMessages = rows.map((row) => ['', ...row]);
