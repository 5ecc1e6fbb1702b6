import { asText, type Text } from './languages';
import { readTable } from './table';

export interface Shade {
  hex: string;
  name: Text;
}

// Range, colour, then the name in English, Chinese, Thai, Indonesian and Vietnamese.
const rows = readTable(`
skin|F3D9C3|10 Porcelain|10 瓷白|10 พอร์ซเลน|10 Porselen|10 Trắng sứ
skin|EBC7A8|17 Ivory|17 象牙白|17 ไอวอรี่|17 Gading|17 Trắng ngà
skin|DFB38E|21 Natural|21 自然膚色|21 ธรรมชาติ|21 Natural|21 Tự nhiên
skin|CF9C74|23 Sand|23 沙色|23 แซนด์|23 Pasir|23 Màu cát
skin|B57F57|27 Honey|27 蜜糖|27 น้ำผึ้ง|27 Madu|27 Mật ong
skin|8E5B3B|33 Caramel|33 焦糖|33 คาราเมล|33 Karamel|33 Caramel
lips|C8324A|01 Cherry|01 車厘子紅|01 เชอร์รี่|01 Ceri|01 Đỏ anh đào
lips|E0566B|02 Watermelon|02 西瓜紅|02 แตงโม|02 Semangka|02 Đỏ dưa hấu
lips|B5545A|03 Dusty Rose|03 乾燥玫瑰|03 กุหลาบแห้ง|03 Mawar Kering|03 Hồng khô
lips|D98873|04 Peach|04 蜜桃|04 พีช|04 Persik|04 Cam đào
lips|8C2F39|05 Mulled Wine|05 熱紅酒|05 ไวน์แดง|05 Anggur Merah|05 Đỏ rượu vang
lips|A8614B|06 Brick|06 磚紅|06 อิฐแดง|06 Bata|06 Đỏ gạch
blush|F2A7A0|01 Apricot|01 杏桃|01 แอปริคอต|01 Aprikot|01 Hồng mơ
blush|E98BA0|02 Peony|02 牡丹|02 พีโอนี|02 Peoni|02 Mẫu đơn
blush|D9797E|03 Fig|03 無花果|03 มะเดื่อ|03 Ara|03 Quả sung
eyes|B98563|01 Desert Walk|01 漫步沙漠|01 ทะเลทราย|01 Gurun|01 Sa mạc
eyes|B77C8C|02 Rose Garden|02 玫瑰園|02 สวนกุหลาบ|02 Taman Mawar|02 Vườn hồng
eyes|7B6D8D|03 Evening Sky|03 暮色|03 ท้องฟ้ายามเย็น|03 Langit Senja|03 Chiều tà
liner|26201E|01 Black|01 黑色|01 ดำ|01 Hitam|01 Đen
liner|5A3B2B|02 Brown|02 棕色|02 น้ำตาล|02 Cokelat|02 Nâu
nails|D7263D|01 Poppy|01 罌粟紅|01 ป๊อปปี้|01 Popi|01 Đỏ anh túc
nails|F4B6C2|02 Ballet|02 芭蕾粉|02 บัลเลต์|02 Balet|02 Hồng ballet
nails|6C8EAD|03 Rainy Day|03 雨天藍|03 วันฝนพรำ|03 Hari Hujan|03 Xanh ngày mưa
nails|3F3351|04 Plum|04 梅子紫|04 พลัม|04 Plum|04 Tím mận
hair|2E211C|4N Espresso|4N 濃縮咖啡|4N เอสเปรสโซ|4N Espreso|4N Nâu espresso
hair|6B4026|5G Chestnut|5G 栗子棕|5G เกาลัด|5G Kastanye|5G Nâu hạt dẻ
hair|8C4B32|6R Copper|6R 銅紅|6R ทองแดง|6R Tembaga|6R Đỏ đồng
hair|A98A6D|8A Ash Beige|8A 灰米色|8A เบจหม่น|8A Krem Abu|8A Be khói
`);

export const shadesOf = (range: string): Shade[] =>
  rows.filter(([name]) => name === range).map(([, hex, ...name]) => ({ hex: `#${hex}`, name: asText(name) }));
