import type { AppDecorateTab, HomeModuleConfig } from '@/records/home-layout';
import type { Call } from '../call';
import { mainCategories } from '../shop/categories';
import type { Text } from '../shop/languages';
import { flashSessions } from '../shop/prices';
import { products } from '../shop/products';
import { campaigns } from './campaigns';
import { banners, picture, target, texts } from './layout';

const day = 86_400_000;
const words = {
  forYou: ['For you', '為你推介', 'สำหรับคุณ', 'Untuk Anda', 'Cho bạn'],
  beauty: ['Beauty', '美容', 'ความงาม', 'Kecantikan', 'Làm đẹp'],
  health: ['Health', '健康', 'สุขภาพ', 'Kesehatan', 'Sức khỏe'],
  bestSellers: ['Best sellers', '最暢銷', 'ขายดี', 'Terlaris', 'Bán chạy'],
  newIn: ['New in', '最新上架', 'มาใหม่', 'Terbaru', 'Mới về'],
  offers: ['On offer', '優惠產品', 'ลดราคา', 'Promo', 'Khuyến mãi'],
  brands: ['Most loved brands', '最愛品牌', 'แบรนด์ยอดนิยม', 'Merek favorit', 'Thương hiệu được yêu thích'],
  allBrands: ['All brands', '所有品牌', 'ทุกแบรนด์', 'Semua merek', 'Tất cả thương hiệu'],
  brandsLine: [
    'What members put on their lists',
    '會員的心水之選',
    'ที่สมาชิกเก็บไว้ในลิสต์',
    'Yang disimpan para member',
    'Thành viên lưu nhiều nhất',
  ],
  delivery: [
    'Free delivery on orders over our limit. See how',
    '購物滿額即享免運費，了解詳情',
    'ส่งฟรีเมื่อซื้อครบตามกำหนด ดูรายละเอียด',
    'Gratis ongkir dengan minimum belanja. Lihat caranya',
    'Miễn phí giao hàng khi đạt mức tối thiểu. Xem cách nhận',
  ],
  pharmacist: [
    'Ask our pharmacists by chat, every day until 10 pm',
    '藥劑師每日在線解答，直至晚上10時',
    'แชทถามเภสัชกรได้ทุกวันถึง 4 ทุ่ม',
    'Tanya apoteker lewat chat, setiap hari hingga pukul 22.00',
    'Hỏi dược sĩ qua chat, mỗi ngày đến 22 giờ',
  ],
} satisfies Record<string, Text>;

/** Quick links: what each opens, its picture and its name. */
const shortcuts: { link: [path: string, id?: string]; icon: string; name: Text }[] = [
  { link: ['FLASHSALE'], icon: 'fragrance', name: ['Flash sale', '限時搶購', 'แฟลชเซลล์', 'Flash sale', 'Flash sale'] },
  { link: ['GRABCOUPON'], icon: 'personal', name: ['Coupons', '優惠券', 'คูปอง', 'Kupon', 'Phiếu giảm giá'] },
  { link: ['SKIN_ANALYZER'], icon: 'skincare', name: ['Skin check', '膚質檢測', 'ตรวจผิว', 'Cek kulit', 'Soi da'] },
  { link: ['TINTLY'], icon: 'makeup', name: ['Try it on', '試妝', 'ลองสี', 'Coba warna', 'Thử màu'] },
  { link: ['REDEMPTIONMAIN'], icon: 'devices', name: ['Rewards', '積分換領', 'ของรางวัล', 'Hadiah', 'Quà tặng'] },
  { link: ['STORELOCATOR'], icon: 'health', name: ['Stores', '分店', 'สาขา', 'Toko', 'Cửa hàng'] },
  { link: ['LIVECHAT'], icon: 'baby', name: ['Chat', '線上查詢', 'แชท', 'Chat', 'Chat'] },
];

const module = (id: string, config: object = {}, more: Partial<HomeModuleConfig> = {}): HomeModuleConfig => ({
  id,
  config: { ...config },
  ...more,
});

function mainBanners(call: Call): HomeModuleConfig {
  const now = call.shop.now().getTime();
  const itemList = campaigns.map(({ code, path, id, title, line }, rowId) => ({
    uri: banners(call, code, title, line),
    targetConfig: { ...target(call, path, id), rowId, name: code },
    startDate: new Date(now - 3 * day).toISOString(),
    endDate: new Date(now + 11 * day).toISOString(),
    showCountdown: rowId === 0,
  }));
  return module('imageModule', { itemList, height: 172 }, { tvyComponentId: 'homepageSlideBannerSetModule' });
}

const quickLinks = (call: Call) =>
  module('navigationModule', {
    itemList: shortcuts.map(({ link: [path, id], icon, name }) => ({
      uri: picture(call, `icons/${icon}`),
      text: texts(call, name),
      targetConfig: target(call, path, id),
    })),
  });

const announcements = (call: Call) =>
  module('textNavModule', {
    itemList: [
      { text: texts(call, words.delivery), targetConfig: target(call, 'PMLAND', 'promo-delivery') },
      { text: texts(call, words.pharmacist), targetConfig: target(call, 'LIVECHAT') },
    ],
  });

function flashSales(call: Call): HomeModuleConfig {
  const sessions = flashSessions(call.shop.now());
  const ovraFlashSales = (['running', 'coming'] as const).map((state) => ({
    startDate: sessions[state].startDate,
    endDate: sessions[state].endDate,
    products: products.filter(({ flashSale }) => flashSale === state).map(({ code }) => code),
  }));
  return module('flashSalesModule', { ovraFlashSales, targetConfig: target(call, 'FLASHSALE') });
}

/** One large picture on the left, two small ones on the right. */
const offersGrid = (call: Call) =>
  module('magicModule', {
    name: '1left2right',
    height: 200,
    itemSpace: 8,
    radius: 8,
    itemList: campaigns.slice(1, 4).map(({ code, path, id, title, line }) => ({
      uri: banners(call, `${code}-tile`, title, line),
      text: texts(call, title),
      targetConfig: target(call, path, id),
    })),
  });

const categoryTiles = (call: Call) =>
  module('posterModule', {
    itemList: mainCategories.map(({ code, name }) => ({
      goods: { url: `${call.origin}/medias/categories/${code}.svg` },
      classify: { ...target(call, 'C', code), categoryName: texts(call, name) },
    })),
  });

const productTab = (call: Call, title: Text, queryString: string) => ({ title: texts(call, title), queryString });

const productStrip = (call: Call, category?: string) =>
  module('horizonalProductModule', {
    itemList: [
      productTab(call, words.bestSellers, category ? `:bestSeller:category:${category}` : ':bestSeller'),
      productTab(call, words.newIn, category ? `:newest:category:${category}` : ':newest'),
    ],
  });

const lovedBrands = (call: Call) =>
  module('mostFavouritedBrandModule', {
    dataSource: 'O2AI',
    title: texts(call, words.brands),
    btnText: texts(call, words.allBrands),
    description: texts(call, words.brandsLine),
  });

/** The list that the page ends in. */
const productList = (call: Call, category?: string) =>
  module('verticalProductModule', {
    itemList: [
      productTab(call, words.forYou, category ? `:mostRelevant:category:${category}` : ':mostRelevant'),
      productTab(call, words.offers, category ? `:price-asc:category:${category}` : ':price-asc'),
    ],
  });

const tab = (call: Call, templetName: string, title: Text, modules: HomeModuleConfig[]): AppDecorateTab => ({
  templetName,
  tabName: call.text(title),
  configJson: JSON.stringify(modules),
});

/** The home page: a tab for everything, one for beauty and one for health. */
export const homeLayout = (call: Call): AppDecorateTab[] => [
  tab(call, 'home', words.forYou, [
    mainBanners(call),
    quickLinks(call),
    announcements(call),
    flashSales(call),
    offersGrid(call),
    productStrip(call),
    categoryTiles(call),
    lovedBrands(call),
    module(
      'insiderProductModule',
      {},
      { tvyComponentId: 'InsiderProductModule', insiderKeyType: 'insiderRecommendation' },
    ),
    productList(call),
  ]),
  tab(call, 'beauty', words.beauty, [offersGrid(call), productStrip(call, 'makeup'), productList(call, 'skincare')]),
  tab(call, 'health', words.health, [announcements(call), productStrip(call, 'vitamins'), productList(call, 'health')]),
];

const expressTitle: Text = ['Express', '快速送貨', 'ส่งด่วน', 'Kilat', 'Giao nhanh'];
const expressLine: Text = [
  'At your door in two hours',
  '兩小時內送到府上',
  'ถึงบ้านใน 2 ชั่วโมง',
  'Tiba dalam dua jam',
  'Giao tận nơi trong 2 giờ',
];

/** The home page of the quick delivery, in the markets that have one. */
export const expressLayout = (call: Call): AppDecorateTab[] =>
  call.market.express
    ? [
        tab(call, 'express', expressTitle, [
          module('expressEntryPointModule', { uri: banners(call, 'express', expressTitle, expressLine) }),
          categoryTiles(call),
          productList(call),
        ]),
      ]
    : [];
