/*
 * Answers the app's requests for support texts, contact details, chat rooms, advertisements,
 * videos and country lists, reading its data without changing it. Two tables with five languages
 * per row are parsed once, when the module loads, and each call then picks the caller's language
 * through its `text` function. The content table feeds both content calls and also benefitTexts,
 * which hands out untranslated texts so that the web page can choose the language itself. The full
 * content call joins that table to the fixed links and to lists built by other modules. Stores,
 * products and markets supply the remaining answers.
 */
import type { Call, Calls } from '../call';
import { chatKey } from '../chat/widget';
import { upgradeContent } from '../forms/loyalty-texts';
import { formContent } from '../forms/static-content';
import { campaigns } from '../layouts/campaigns';
import { advertisements } from '../layouts/home-advertisements';
import { appLink } from '../layouts/layout';
import { offerTopBanner } from '../layouts/promotions';
import { receiptStory } from '../orders/store-purchases';
import { accountContent } from '../shop/account-content';
import { cardTerms } from '../shop/card-terms';
import { partOf, type Text } from '../shop/languages';
import { markets } from '../shop/markets';
import { products } from '../shop/products';
import { storesOf } from '../shop/stores';
import { readTable } from '../shop/table';
import { terms } from './config';
import { redemptionAdvertisements } from './rewards/redemption-centre';
import { hoursBetween, storeRecord } from './stores';

// Key, category, then title and text (separated by "/"; a text alone has no title) in English, Chinese, Thai,
// Indonesian and Vietnamese.
const entries = readTable(`
ACCOUNT_DELETE_CONTENT|ACCOUNT|<h3 class="ql-align-center">We are sorry to see you go</h3><p>Your points and coupons are lost when you delete the account.</p><p>Orders that are on their way are still delivered.</p>|<h3 class="ql-align-center">很遺憾你要離開</h3><p>刪除帳戶後，積分及優惠券將會失效。</p><p>已寄出的訂單仍會如常送達。</p>|<h3 class="ql-align-center">เสียดายที่คุณจะไป</h3><p>คะแนนและคูปองจะหายไปเมื่อลบบัญชี</p><p>คำสั่งซื้อที่กำลังจัดส่งจะยังส่งถึงคุณ</p>|<h3 class="ql-align-center">Sayang sekali Anda pergi</h3><p>Poin dan kupon hilang saat akun dihapus.</p><p>Pesanan yang sedang dikirim tetap diantar.</p>|<h3 class="ql-align-center">Rất tiếc khi bạn rời đi</h3><p>Điểm và mã ưu đãi sẽ mất khi xóa tài khoản.</p><p>Đơn đang giao vẫn được giao đến bạn.</p>
BENEFIT_POINTS|memberbenefit|Points / Collect points with every purchase.|積分 / 每次購物均可賺取積分。|คะแนน / สะสมคะแนนทุกครั้งที่ซื้อ|Poin / Kumpulkan poin di setiap pembelian.|Điểm / Tích điểm với mỗi lần mua.
BENEFIT_BIRTHDAY|memberbenefit|Birthday treat / Double points in your birthday month.|生日禮遇 / 生日月份雙倍積分。|ของขวัญวันเกิด / คะแนนคูณสองในเดือนเกิด|Hadiah ulang tahun / Poin ganda di bulan ulang tahun.|Quà sinh nhật / Nhân đôi điểm trong tháng sinh nhật.
BENEFIT_PRICES|memberbenefit|Member prices / Special prices on a hundred products each month.|會員價 / 每月過百款產品獨享優惠。|ราคาสมาชิก / สินค้าร้อยรายการราคาพิเศษทุกเดือน|Harga member / Harga khusus untuk seratus produk tiap bulan.|Giá thành viên / Giá ưu đãi cho trăm sản phẩm mỗi tháng.
CARD_INFO_1|CARD_PURCHASE_INFO|The card is yours for two years.|會員卡有效期為兩年。|บัตรมีอายุสองปี|Kartu berlaku dua tahun.|Thẻ có hạn hai năm.
CARD_INFO_2|CARD_PURCHASE_INFO|You can use it at once, online and in store.|即時生效，網店及分店通用。|ใช้ได้ทันที ทั้งออนไลน์และที่ร้าน|Langsung dapat dipakai, online dan di toko.|Dùng được ngay, cả online và tại cửa hàng.
FACEBOOK|followUs|Facebook|Facebook|Facebook|Facebook|Facebook
INSTAGRAM|followUs|Instagram|Instagram|Instagram|Instagram|Instagram
YOUTUBE|followUs|YouTube|YouTube|YouTube|YouTube|YouTube
PAY_1|CHECK_OUT_THANK_YOU_PAGE|Open your bank’s app. / Choose "pay a bill".|開啟銀行應用程式 / 選擇「繳付帳單」。|เปิดแอปธนาคาร / เลือก "จ่ายบิล"|Buka aplikasi bank Anda. / Pilih "bayar tagihan".|Mở ứng dụng ngân hàng. / Chọn "thanh toán hóa đơn".
PAY_2|CHECK_OUT_THANK_YOU_PAGE|Enter the payment code. / It is in your order and on your <a href="#">pay-in slip</a>.|輸入付款編號 / 編號載於訂單及<a href="#">繳費單</a>。|กรอกรหัสชำระเงิน / รหัสอยู่ในคำสั่งซื้อและใน<a href="#">ใบชำระเงิน</a>|Masukkan kode pembayaran. / Tertera pada pesanan dan <a href="#">slip pembayaran</a> Anda.|Nhập mã thanh toán. / Mã nằm trong đơn hàng và trên <a href="#">phiếu nộp tiền</a> của bạn.
`);

/**
 * Turns one table row into the record the app reads. The first two cells are the key and the
 * category, and the rest are the same wording in five languages, so a new row needs all five in
 * the order of the table's heading. The same words land in different fields depending on the
 * category, so moving a row to another category changes the shape of its record as well as its
 * group.
 */
function contentRecord({ text, origin }: Call, [key = '', category, ...words]: string[], id: number) {
  // Position 0 takes what stands before the separator and -1 what stands after it. For "Points /
  // Collect points with every purchase." these are "Points" and the sentence; a text without a
  // separator has just one part, so -1 yields the whole of it.
  const part = (at: 0 | -1) => text(partOf(words, at));
  // The English wording alone decides whether there is a title, so a row must use the separator in
  // all languages or in none. The test needs a space on both sides of the slash: the closing tags
  // in ACCOUNT_DELETE_CONTENT, such as "</h3>", do not count, and that entry keeps an empty title.
  const title = words[0]?.includes(' / ') ? part(0) : '';
  // Names of social networks have no separator, so the title rule above would leave them without
  // one. They take the whole name as title instead, and their content becomes an address made from
  // the key in lower case.
  const isSocial = category === 'followUs';
  // The id is the row's position plus one, so inserting a row in the middle renumbers those after
  // it. The eleven rows use 1 to 11, well below the 901 at which the ids of the links begin. For a
  // member benefit, `value` is the address of its web page and `content` holds the text; for
  // CARD_INFO_1 both hold the same sentence.
  return {
    id: id + 1,
    key,
    category,
    title: isSocial ? part(-1) : title,
    value: category === 'memberbenefit' ? `${origin}/member-benefits/${key}` : part(-1),
    content: isSocial ? `https://example.com/${key.toLowerCase()}` : part(-1),
    mediaType: key,
    // The app has its own pictures for the steps of paying a bill.
    image: category === 'CHECK_OUT_THANK_YOU_PAGE' ? '' : `${origin}/medias/icons/${key.toLowerCase()}.svg`,
  };
}

/** The name and the text of a membership's benefit, for its web page. */
export function benefitTexts(id: string): { title: Text; text: Text } | undefined {
  // Both the category and the key must match, so the key of another kind of entry, such as
  // CARD_INFO_1, finds nothing here. The empty list stands in for a missing row and leaves `words`
  // empty.
  const [, , ...words] = entries.find(([key, category]) => category === 'memberbenefit' && key === id) ?? [];
  // Returns all languages rather than one. An unknown id gives undefined, which the caller has to
  // handle.
  return words.length > 0 ? { title: partOf(words, 0), text: partOf(words, -1) } : undefined;
}

/**
 * Builds the records anew for each call, because the texts depend on the caller's language and the
 * addresses on the call's origin.
 */
const contentOf = (call: Call) => entries.map((entry, at) => contentRecord(call, entry, at));

/** Entries that other pages find by their key. */
const links = (call: Call) => [
  { id: 901, key: 'homepage_live_chat_icon', category: 'LINK', title: '', value: appLink(call, 'LIVECHAT') },
  { id: 902, key: 'homepage_store_locator_icon', category: 'LINK', title: '', value: appLink(call, 'STORELOCATOR') },
  { id: 904, key: 'ContactUSWebViewPath', category: 'LINK', title: '', value: `${call.origin}/faq` },
  { id: 921, key: 'Crossborder_DeliveryFee_URL', category: 'LINK', title: '', value: `${call.origin}/faq` },
  {
    id: 941,
    key: 'ORDER_STATUS_PENDING_MESSAGE_DETAILS_LABEL',
    category: 'LINK',
    title: '',
    // The path of the order's slip follows.
    value: call.origin,
  },
  { id: 2903, key: 'E_WALLET_COUPON_TNC', category: 'LINK', title: '', value: `${call.origin}/terms-conditions` },
  { id: 931, key: 'CITI_PAY_AUTH_TNC', category: 'LINK', title: '', value: `${call.origin}/terms-conditions` },
  { id: 932, key: 'CITI_PAY_REDEMPTION_TNC', category: 'LINK', title: '', value: `${call.origin}/terms-conditions` },
  { id: 903, key: 'SCAN_N_GO_PAYMENT_TNC', category: 'SCAN_AND_GO', title: '', value: call.text(terms) },
];

// Question and answer (separated by "/") in English, Chinese, Thai, Indonesian and Vietnamese.
const questions = readTable(`
When will my order arrive? / Within two to four days; express orders on the same day.|訂單何時送達？ / 二至四日內送達，快速送貨即日到達。|จะได้รับสินค้าเมื่อไร / ภายใน 2-4 วัน ส่งด่วนถึงวันเดียวกัน|Kapan pesanan saya tiba? / Dua sampai empat hari; pesanan ekspres di hari yang sama.|Khi nào tôi nhận được hàng? / Trong 2-4 ngày; giao nhanh trong ngày.
How do I return a product? / Open the order and choose "return" within 14 days.|如何退貨？ / 於14日內在訂單頁選擇「退貨」。|คืนสินค้าอย่างไร / เปิดคำสั่งซื้อแล้วเลือก "คืนสินค้า" ภายใน 14 วัน|Bagaimana cara mengembalikan produk? / Buka pesanan dan pilih "Kembalikan" dalam 14 hari.|Trả hàng thế nào? / Mở đơn hàng và chọn "trả hàng" trong 14 ngày.
Where can I see my points? / On the Account tab, beside your card.|在哪裡查看積分？ / 在「帳戶」頁的會員卡旁。|ดูคะแนนได้ที่ไหน / ที่แท็บบัญชี ข้างบัตรสมาชิก|Di mana melihat poin saya? / Di tab Akun, di samping kartu Anda.|Xem điểm ở đâu? / Ở mục Tài khoản, cạnh thẻ của bạn.
`);

/**
 * One text shared by all the contact entries, in the language order of the tables above.
 */
const careDesk: Text = [
  'Our care desk helps with orders, returns and member cards.',
  '客戶服務台可處理訂單、退貨及會員卡事宜。',
  'เคาน์เตอร์บริการช่วยเรื่องคำสั่งซื้อ การคืนสินค้า และบัตรสมาชิก',
  'Meja layanan kami membantu urusan pesanan, pengembalian, dan kartu member.',
  'Quầy dịch vụ hỗ trợ về đơn hàng, trả hàng và thẻ thành viên.',
];

/**
 * The title is translated for the caller, while `department` is a fixed key that goes out
 * unchanged and also forms part of the bot's key. `sign` is the file name of the room's picture,
 * so a new room needs a picture of that name.
 */
const rooms: { title: Text; department: string; color: string; sign: string }[] = [
  {
    title: ['Orders', '訂單查詢', 'คำสั่งซื้อ', 'Pesanan', 'Đơn hàng'],
    department: 'Orders',
    color: '#00756D',
    sign: 'parcel',
  },
  {
    title: ['Beauty advice', '美容諮詢', 'ปรึกษาความงาม', 'Saran kecantikan', 'Tư vấn làm đẹp'],
    department: 'Beauty',
    color: '#B8236A',
    sign: 'lipstick',
  },
  {
    title: ['Pharmacist', '藥劑師', 'เภสัชกร', 'Apoteker', 'Dược sĩ'],
    department: 'Pharmacy',
    color: '#1F5FA8',
    sign: 'pharmacy',
  },
];

/** Support, advertisements and short lists. */
export const supportCalls = {
  // Joins all the content into one flat list. The two entries without a spread, receiptStory and
  // offerTopBanner, are single records; the others are lists. A new source that returns a list
  // must be spread too, or the app would get a list nested within the list.
  getStaticContent: (call) => [
    ...contentOf(call),
    ...links(call),
    ...accountContent(call),
    ...formContent(call),
    receiptStory(call),
    ...upgradeContent(call),
    offerTopBanner(call),
    ...cardTerms(call),
  ],
  // Searches just the table above, so asking for LINK gives an empty list although
  // getStaticContent has such entries. The comparison is exact, including capitals: "followUs"
  // finds three entries and "followus" none. A request without a category also gets an empty list.
  staticContentListAPI: (call) => contentOf(call).filter(({ category }) => category === call.query.category),
  // Shows the first three stores of the caller's market, in the order storesOf gives them. A
  // market with fewer stores simply gets a shorter list.
  contactUsListAPI: (call) =>
    storesOf(call.market.id)
      .slice(0, 3)
      .map((store, at) => {
        // The address, position and pharmacy hours come from the same store record that the store
        // calls use, so both places show the same details.
        const { displayName, address, geoPoint, ohPharmacy } = storeRecord(call, store);
        // The fields of geoPoint are spread in near the top, so any field written below them would
        // win over one of the same name. Empty address lines are dropped before joining, which
        // avoids a stray comma when a store has just one line. The sequence starts at 1.
        return {
          sequence: at + 1,
          ...geoPoint,
          title: displayName,
          description: call.text(careDesk),
          address: [address.displayAddress1, address.displayAddress2].filter(Boolean).join(', '),
          operatingHours: hoursBetween(store.opens, store.closes),
          ohPharmacy,
          contactNumber: address.phone,
          email: 'care@example.com',
        };
      }),
  // Here the ids start at 0, unlike those of the content records. Each row holds exactly one
  // separator: part 0 is the question and part 1 the answer, so neither may contain a slash with
  // spaces around it.
  faqAPI: ({ text }) =>
    questions.map((words, id) => ({ id, question: text(partOf(words, 0)), answer: text(partOf(words, 1)) })),
  // Each room gets a bot key made of its department and the caller's language, for example
  // "Orders-en" when the language is "en". The pharmacist's room uses "General" in place of its
  // own department, while its departmentKey stays "Pharmacy".
  chatroomConfigListApi: ({ text, origin, language }) =>
    rooms.map(({ title, department, color, sign }) => ({
      title: text(title),
      icon: `${origin}/medias/chat-rooms/${sign}.svg`,
      color,
      departmentKey: department,
      dataHash: chatKey,
      // A bot is never away.
      dataBotHash: `${department === 'Pharmacy' ? 'General' : department}-${language}`,
      chatroomRegion: 'ap',
      chatroomEnv: 'test',
    })),
  // Redemption advertisements come from their own source and appear only when asked for by that
  // type. Without a type the caller gets all the ordinary ones; with another type, just those
  // whose type is equal to it.
  advertisementListAPI: (call) =>
    call.query.type === 'REDEMPTION_AD'
      ? redemptionAdvertisements(call)
      : advertisements(call).filter(({ type }) => !call.query.type || type === call.query.type),
  // Each campaign is paired with the next three products by position: the first gets products 0 to
  // 2, the second 3 to 5. Reordering either list therefore changes the pairs. When the products
  // run out, productCodes is an empty string. The campaign's code serves as both the id and the
  // last part of the video's address.
  getVideoShareList: ({ text }) =>
    campaigns.map(({ code, title }, at) => ({
      id: code,
      url: `https://www.youtube.com/embed/${code}`,
      title: text(title),
      productCodes: products
        .slice(at * 3, at * 3 + 3)
        .map((product) => product.variants[0].code)
        .join(','),
    })),
  // Takes the first name of each market, whatever the caller's language is.
  getContryListApi: () => Object.values(markets).map(({ country, name: [name] }) => ({ isocode: country, name })),
  // The regions are those of the stores in the caller's market, each listed once in the order of
  // first appearance; the path supplies just the country code. The numbers are positions: stores
  // in North, South and North give North 1 and South 2. A new store in a new region can shift the
  // numbers of later regions if it comes earlier in the list.
  getContryRegionListApi: ({ market, path }) =>
    [...new Set(storesOf(market.id).map(({ region }) => region))].map((name, at) => ({
      countryIso: path.countyIsoCode,
      isocode: `${path.countyIsoCode}-${at + 1}`,
      isocodeShort: String(at + 1),
      name,
    })),
  // One market delivers across the border, to a single place. The others get an empty list, not a
  // missing field.
  xborderSupportedcountriesAPI: ({ market }) => ({
    countries: market.id === 'tvyhk' ? [{ isocode: 'MO', name: 'Macau' }] : [],
  }),
} satisfies Calls;
