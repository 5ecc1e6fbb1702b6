import type { WhatsNewEntry } from '@/records/whats-new';
import type { Call } from '../call';
import { asText } from '../shop/languages';
import { readTable } from '../shop/table';

// Look of the picture, then title and text (separated by "/") in English, Chinese, Thai, Indonesian and Vietnamese.
const news = readTable(`
glow|Know your skin / One selfie tells you what your skin needs, and which routine suits it.|了解你的肌膚 / 一張自拍就知道肌膚需要甚麼。|รู้จักผิวของคุณ / เซลฟี่เดียวก็รู้ว่าผิวต้องการอะไร|Kenali kulit Anda / Satu selfie menunjukkan kebutuhan kulit Anda.|Hiểu làn da của bạn / Chỉ một tấm ảnh là biết da cần gì và hợp với chu trình nào.
sun|Never miss a flash sale / Set a reminder, and we tell you before it begins.|不再錯過限時搶購 / 設定提醒，開售前通知你。|ไม่พลาดแฟลชเซล / ตั้งเตือนไว้ แล้วเราจะบอกก่อนเริ่ม|Tak ketinggalan flash sale / Pasang pengingat, kami kabari sebelum dimulai.|Không lỡ flash sale / Đặt lời nhắc, chúng tôi sẽ báo trước khi bắt đầu.
family|Buy it again / Your favourites from earlier orders are one tap away.|再次購買 / 一按即可再買曾訂購的產品。|ซื้ออีกครั้ง / สินค้าที่เคยสั่งอยู่ใกล้แค่แตะเดียว|Beli lagi / Favorit dari pesanan sebelumnya cukup satu ketukan.|Mua lại / Sản phẩm yêu thích từ đơn trước chỉ cách một chạm.
`);

/** The news of this release. It opens automatically, so only the member who also gets the advertisements has it. */
export function whatsNew(call: Call): WhatsNewEntry[] {
  if (call.member?.email !== 'arun@example.com') return [];
  return news.map(([look, ...words]) => {
    const [title, content] = call.text(asText(words)).split(' / ');
    const image = `${call.origin}/medias/banners/${look}.svg?height=600`;
    return { title, content, image, appVersion: '1.0.0', publishTimeString: '2026-01-15 09:00:00' };
  });
}
