/*
 * Builds the catalogue rows for the pages that show a skin analysis and its routine. The tables
 * leave out the category, and section puts it in front of each row after turning every "~" into a
 * blank. The rows from concernMessages and acneMessages are added without passing through section,
 * so they have to bring their own category and real blanks. Nothing here removes duplicates: a
 * code that appears twice in one category becomes two records.
 */
import { readTable } from '../shop/table';
import { acneMessages } from './acne';
import { concernMessages } from './concern-messages';

/** A "~" is a blank at the end of a text. */
const section = (category: string, table: string) =>
  readTable(table).map((row) => [category, ...row.map((cell) => cell.replaceAll('~', ' '))]);

/**
 * The titles with " / " are split by skinMessages into a heading and a message, after the language
 * has been picked. The blanks around the slash belong to the separator and disappear, so a blank
 * that has to remain needs a "~" of its own: "Your skin’s~ / strengths" becomes the heading "Your
 * skin’s " with its blank and the message "strengths". Chinese and Thai have no "~" there. Each
 * translation is split by itself, so each needs its own slash. ICON_BUTTON and STRIP_INFO are
 * paths and get the call's origin.
 */
const overall = `
PAGE_TITLE|Overall|總覽|ภาพรวม|Keseluruhan|Tổng quan
ICON_BUTTON|/medias/skin/overall.svg
STRIP_INFO|/medias/skin/sensitivity.svg
SKIN_STRENGTH|One of your strengths|你的肌膚優勢|จุดเด่นของผิวคุณ|Salah satu keunggulan Anda|Một điểm mạnh của bạn
SKIN_NORMAL|Doing fine|狀態不錯|อยู่ในเกณฑ์ดี|Cukup baik|Đang ổn
SKIN_PRIORITY|Needs your care|需要多加護理|ต้องการการดูแล|Perlu perawatan|Cần được chăm sóc
STRENGTH_TITLE|Your skin’s~ / strengths|你的肌膚 / 優勢|ผิวของคุณ / มีจุดเด่น|Keunggulan~ / kulit Anda|Điểm mạnh~ / của làn da
STRENGTH_DESCRIPTION|Keep up what you are doing here.|這些方面請繼續保持。|ดูแลแบบนี้ต่อไปได้เลย|Pertahankan perawatan Anda di sini.|Hãy duy trì cách chăm sóc hiện tại.
FOCUS_TITLE|Your skin’s~ / priorities|你的護理 / 重點|สิ่งที่ควร / ดูแลก่อน|Prioritas~ / kulit Anda|Ưu tiên~ / chăm sóc
FOCUS_DESCRIPTION|A little care goes furthest here.|在這些方面多花心思，效果最明顯。|ดูแลจุดเหล่านี้แล้วจะเห็นผลชัดที่สุด|Di sinilah perawatan paling terasa hasilnya.|Chăm sóc ở đây sẽ thấy hiệu quả rõ nhất.
FOCUS_AREA|Focus|重點|อันดับ|Fokus|Ưu tiên
STRIP_DIAGNOSTIC|This analysis is a beauty guide, not a medical diagnosis.|本分析僅供美容參考，並非醫學診斷。|ผลนี้เป็นคำแนะนำด้านความงาม ไม่ใช่การวินิจฉัยทางการแพทย์|Analisis ini adalah panduan kecantikan, bukan diagnosis medis.|Phân tích này là gợi ý làm đẹp, không phải chẩn đoán y khoa.
FOOTER_BUTTON|Discover my routine|查看我的護膚程序|ดูขั้นตอนดูแลผิวของฉัน|Lihat rutinitas saya|Xem chu trình của tôi
`;

/**
 * These share their category with the CONCERN_FLAG_ and CONCERN_RANGE_ rows in messages.ts, so a
 * new code must differ from those too. skin_care and skin_tips are two halves of one phrase, "Skin
 * care " and "tips". Thai, Indonesian and Vietnamese have the word for tips in the first half, so
 * the halves can't be translated one by one. {priority1} is left unfilled by skinMessages and has
 * to stay in every translation, with or without blanks around it as the language needs.
 * SLIDER_STEP goes out as the text "10", not as a number.
 */
const prescription = `
SLIDER_STEP|10
skin_issue|See it on my photo|在相片上查看|ดูบนรูปของฉัน|Lihat di foto saya|Xem trên ảnh của tôi
skin_priority|Priority|優先護理|ควรดูแลก่อน|Prioritas|Cần ưu tiên
skin_good|Fair|一般|ปานกลาง|Cukup|Trung bình
skin_great|Great|極佳|ดีเยี่ยม|Sangat baik|Rất tốt
skin_care|Skin care~|護膚|เคล็ดลับ|Tips~|Mẹo~
skin_tips|tips|小貼士|ดูแลผิว|perawatan kulit|chăm sóc da
skin_age|Skin age|肌膚年齡|อายุผิว|Usia kulit|Tuổi da
skin_overall_score|Overall score|總分|คะแนนรวม|Skor total|Điểm tổng
glowscan_care_tips_1|Suitable for use in the morning or evening|早晚均可使用|ใช้ได้ทั้งเช้าและเย็น|Dapat dipakai pagi atau malam|Dùng được cả sáng và tối
glowscan_care_tips_2|Smooth a small amount over a freshly cleansed face and neck.|潔面後取少量塗於面部及頸部。|ทาเล็กน้อยให้ทั่วใบหน้าและลำคอหลังล้างหน้า|Oleskan sedikit pada wajah dan leher yang sudah bersih.|Thoa một lượng nhỏ lên mặt và cổ vừa rửa sạch.
glowscan_care_tips_3|Follow with moisturiser.|之後塗上保濕霜。|ตามด้วยมอยส์เจอไรเซอร์|Lanjutkan dengan pelembap.|Sau đó dùng kem dưỡng ẩm.
ROUTINE_HEADER|Made for your skin|為你的肌膚而設|เพื่อผิวของคุณ|Khusus untuk kulit Anda|Dành riêng cho da bạn
ROUTINE_SUBTITLE|A few steps, morning and night, with your {priority1} score in mind.|早晚幾個步驟，助你提升{priority1}分數。|ไม่กี่ขั้นตอนเช้าและก่อนนอน เพื่อคะแนน{priority1}ที่ดีขึ้น|Beberapa langkah pagi dan malam, sesuai skor {priority1} Anda.|Vài bước sáng và tối, dựa trên điểm {priority1} của bạn.
skin_need_advice_title|Need advice?|需要建議？|ต้องการคำแนะนำ?|Perlu saran?|Cần tư vấn?
skin_need_advice_message|Talk your routine through with a beauty advisor.|與美容顧問談談你的護膚程序。|ปรึกษาขั้นตอนดูแลผิวกับที่ปรึกษาความงาม|Bahas rutinitas Anda dengan konsultan kecantikan.|Trao đổi về chu trình với chuyên viên làm đẹp.
skin_chat_now_button|Chat now|立即對話|แชทเลย|Chat sekarang|Chat ngay
`;

/**
 * These have no category, like the rows of the beauty profile and the product cards, so their
 * codes have to be different from those as well. Some texts are pieces of a sentence: "Care
 * products for " ends in a blank so that something can follow, where Chinese has a colon and Thai
 * needs no blank, and "people buy" begins in lower case. The banner's link has a scheme of its own
 * and doesn't begin with a slash, so it goes out without the origin, while the advisor's picture
 * gets it. Even "OK" is given five times, since a row has one text or five.
 */
const others = `
glowscan_advisor_image|/medias/skin/gender.svg
glowscan_download_button_label|Download my skin record|下載我的肌膚紀錄|ดาวน์โหลดบันทึกผิวของฉัน|Unduh catatan kulit saya|Tải hồ sơ da của tôi
glowscan_care_products_for|Care products for~|護理產品：|ผลิตภัณฑ์สำหรับ|Produk untuk~|Sản phẩm cho~
glowscan_send_label|Send|傳送|ส่ง|Kirim|Gửi
glowscan_routine_email_button|OK|確定|ตกลง|OK|OK
glowscan_routine_email_wrong_title|Incorrect email format|電郵格式不正確|รูปแบบอีเมลไม่ถูกต้อง|Format email salah|Email sai định dạng
glowscan_routine_email_wrong_message|Please enter a valid email.|請輸入有效的電郵地址。|โปรดกรอกอีเมลที่ถูกต้อง|Masukkan email yang valid.|Vui lòng nhập email hợp lệ.
glowscan_routine_email_failure_title|Sorry! Email service not available|抱歉，電郵服務暫停|ขออภัย บริการอีเมลไม่พร้อมใช้งาน|Maaf, layanan email tidak tersedia|Rất tiếc, dịch vụ email đang gián đoạn
glowscan_routine_email_failure_message|We cannot deliver email at the moment. Please try again later.|暫時無法傳送電郵，請稍後再試。|ยังส่งอีเมลไม่ได้ในขณะนี้ โปรดลองใหม่ภายหลัง|Email belum dapat dikirim. Coba lagi nanti.|Hiện chưa gửi được email. Vui lòng thử lại sau.
glowscan_report_title|Your Glowscan Report|你的 Glowscan 報告|รายงาน Glowscan ของคุณ|Laporan Glowscan Anda|Báo cáo Glowscan của bạn
glowscan_report_bottom_title|Elevate your beauty routine|升級你的護膚程序|ยกระดับการดูแลผิวของคุณ|Tingkatkan rutinitas kecantikan Anda|Nâng tầm chu trình làm đẹp
glowscan_report_bottom_message|We’ve created a personalised beauty routine that is right for your skin.|我們已為你的肌膚度身設計護膚程序。|เราจัดขั้นตอนดูแลที่เหมาะกับผิวคุณไว้แล้ว|Kami telah menyusun rutinitas yang tepat untuk kulit Anda.|Chúng tôi đã tạo chu trình phù hợp với làn da bạn.
glowscan_report_bottom_button_label|Recommended Products|推介產品|สินค้าแนะนำ|Produk rekomendasi|Sản phẩm gợi ý
BP.HUEROOM_SAVED_PROFILE|Saved to your beauty profile.|已儲存至你的美妝檔案。|บันทึกในโปรไฟล์ความงามแล้ว|Tersimpan di profil kecantikan Anda.|Đã lưu vào hồ sơ làm đẹp.
BP.HUEROOM_VIEW_PROFILE|View profile|查看檔案|ดูโปรไฟล์|Lihat profil|Xem hồ sơ
BP.HUEROOM_SAVE_NOW|Keep this result in your beauty profile.|將結果儲存至你的美妝檔案。|เก็บผลนี้ไว้ในโปรไฟล์ความงาม|Simpan hasil ini di profil kecantikan.|Lưu kết quả vào hồ sơ làm đẹp.
BP.HUEROOM_LOGIN_NOW|Sign in now|立即登入|เข้าสู่ระบบเลย|Masuk sekarang|Đăng nhập ngay
BP_START_OVER|Start Over|重新分析|เริ่มใหม่|Mulai lagi|Làm lại
BP_PROMOTION_BANNER_PROMOTION_CODE|WELCOME10
BP_PROMOTION_BANNER_DESC|Save on your routine with this code.|用此優惠碼選購更划算。|ใช้โค้ดนี้รับส่วนลด|Hemat dengan kode ini.|Tiết kiệm với mã này.
BP_PROMOTION_BANNER_CTA_MSG|Shop serums|選購精華|ช้อปเซรั่ม|Belanja serum|Mua serum
BP_PROMOTION_BANNER_CTA_URL|tolvary://SEARCH/serum
BP_PROMOTION_BANNER_SHOP_SKIN_CARE|Shop skin care|選購護膚產品|ช้อปสกินแคร์|Belanja perawatan kulit|Mua sản phẩm dưỡng da
GLOWSCAN_SIMILARCONCERNS_HAVING_ACNE|Among members with acne|在有暗瘡的會員之中|ในกลุ่มสมาชิกที่เป็นสิว|Di antara member yang berjerawat|Trong số thành viên bị mụn
GLOWSCAN_SIMILARCONCERNS_HAVING_FINELINES|Among members with fine lines|在有幼紋的會員之中|ในกลุ่มสมาชิกที่มีริ้วรอย|Di antara member dengan garis halus|Trong số thành viên có nếp nhăn nhỏ
GLOWSCAN_SIMILARCONCERNS_HAVING_PIGMENTATION|Among members with dark spots|在有色斑的會員之中|ในกลุ่มสมาชิกที่มีจุดด่างดำ|Di antara member dengan noda hitam|Trong số thành viên có đốm nâu
GLOWSCAN_SIMILARCONCERNS_LARGE_PORES|Among members with large pores|在毛孔粗大的會員之中|ในกลุ่มสมาชิกที่รูขุมขนกว้าง|Di antara member dengan pori besar|Trong số thành viên có lỗ chân lông to
GLOWSCAN_SIMILARCONCERNS_HAVING_WRINKLES|Among members with wrinkles|在有皺紋的會員之中|ในกลุ่มสมาชิกที่มีร่องลึก|Di antara member dengan kerutan|Trong số thành viên có nếp nhăn
GLOWSCAN_SIMILARCONCERNS_SKIN_DULLNESS|Among members with dull skin|在肌膚暗啞的會員之中|ในกลุ่มสมาชิกที่ผิวหมองคล้ำ|Di antara member dengan kulit kusam|Trong số thành viên có da xỉn màu
GLOWSCAN_SIMILARCONCERNS_SKIN_SAGGING|Among members with sagging skin|在肌膚鬆弛的會員之中|ในกลุ่มสมาชิกที่ผิวหย่อนคล้อย|Di antara member dengan kulit kendur|Trong số thành viên có da chảy xệ
GLOWSCAN_SIMILARCONCERNS_PEOPLE_BUY|people buy|人購買|คนซื้อ|orang membeli|người mua
GLOWSCAN_SIMILARCONCERNS_OTHER_REDCOMMENDATIONS|Other recommendations|其他推介|สินค้าแนะนำอื่น ๆ|Rekomendasi lainnya|Gợi ý khác
`;

/** The words of the result pages. See messages.ts for the columns. */
export const resultMessages = [
  ...section('GLOWSCAN_OVERALL', overall),
  ...section('GLOWSCAN_PRESCRIPTION', prescription),
  ...section(
    'GLOWSCAN_CONCERN',
    'TITLE_DISCOVER|A closer look at|深入了解|เจาะลึกเรื่อง|Lebih dekat dengan|Tìm hiểu kỹ về',
  ),
  ...section('', others),
  ...concernMessages,
  ...acneMessages,
];
