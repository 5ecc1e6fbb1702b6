import { partOf, type Text } from '../shop/languages';
import { readTable } from '../shop/table';

export interface Campaign {
  code: string;
  /** The kind of link and its id. */
  path: string;
  id: string;
  title: Text;
  line: Text;
}

// Code, link, then title and line (separated by "/") in English, Chinese, Thai, Indonesian and Vietnamese.
const rows = readTable(`
glow|PMLAND promo-glow|Glow week / Up to 40% off serums and masks|煥亮肌膚週 / 精華及面膜低至六折|สัปดาห์ผิวโกลว์ / เซรั่มและมาสก์ลดสูงสุด 40%|Pekan glowing / Serum dan masker diskon hingga 40%|Tuần lễ rạng rỡ / Tinh chất và mặt nạ giảm đến 40%
sun|PMLAND promo-sun|Ready for the sun / Buy 2 sun care, save 20%|迎接陽光 / 防曬產品買2件減20%|พร้อมรับแดด / กันแดด 2 ชิ้นลด 20%|Siap hadapi matahari / Beli 2 tabir surya hemat 20%|Sẵn sàng đón nắng / Mua 2 chống nắng giảm 20%
lips|PMLAND promo-lips|New lip colours / Try them on in the app|全新唇彩 / 在應用程式試妝|ลิปสีใหม่ / ลองสีได้ในแอป|Warna bibir baru / Coba langsung di aplikasi|Màu son mới / Thử ngay trong ứng dụng
family|PMLAND promo-family|Family favourites / Everyday care in big packs|家庭至愛 / 日常護理大包裝優惠|ของโปรดทั้งบ้าน / ของใช้ประจำวันแพ็กใหญ่|Favorit keluarga / Perawatan harian kemasan besar|Cả nhà yêu thích / Chăm sóc hằng ngày gói lớn
wellness|PMLAND promo-wellness|Feel good inside / Vitamins from our pharmacists|由內而外的健康 / 藥劑師推介維他命|สุขภาพดีจากภายใน / วิตามินที่เภสัชกรแนะนำ|Sehat dari dalam / Vitamin pilihan apoteker kami|Khỏe từ bên trong / Vitamin dược sĩ chọn
`);

/** The shop's campaigns, on every page with banners. */
export const campaigns: Campaign[] = rows.map(([code = '', link = '', ...text]) => {
  const [path = '', id = ''] = link.split(' ');
  return { code, path, id, title: partOf(text, 0), line: partOf(text, 1) };
});
