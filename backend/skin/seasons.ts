import { readTable } from '../shop/table';

// Season, the colour of its heading, and its twenty colours.
export const palettes = new Map(
  readTable(`
BLISSFUL_SPRING|B8432E|FF7F6B FF9A7B FFB38A FFC98F FFD966 F6E27A CFE06B 9FD66B 6BCB8B 4FCFB5 5CD0D6 7CC4F0 9DB4F2 BBA4EE E39BE0 F78FC0 FF7C9C F9606B E8A87C F5DEB8
DAZZLING_SUMMER|5560A8|E8A5B8 DD8CA8 C9789B B97FB0 A78BC7 9A9BD8 8CA9E0 7FB8E3 9BCFE8 A7DAD8 8CC9BC 7DB5A6 B5D6BE F2EBB8 E9D5D0 C9B8C4 A8A3B8 7F8BAA 5F739B B5546F
AMBER_FALL|9A4A1B|8C2F23 A8402B C2552E D47334 E0933C DDAE45 C4A643 9C983F 77823B 566E3F 3F6B57 2F6F6F 3B5B6B 5E4660 7A3B47 6B4026 8E5B3B B57F57 D6A77A EAD3A8
ENCHANTED_WINTER|3A2C8F|C8102E E0195F E5399B B5179E 7B2CBF 4B2FB5 2340C8 1565D8 00A0DC 00A8A8 00875F 0B5345 14213D 1B1B22 565B66 AEB4BF DCEBFA E6DEF8 FBDDEB FFF05A
`).map(([season = '', ink, colours = '']) => [
    season,
    { ink: `#${ink}`, colours: colours.split(' ').map((digits) => `#${digits}`) },
  ]),
);

// Texts that the catalogue holds once for each season, though they are the same.
const common = readTable(`
TITLE|My Hueroom|我的 Hueroom|Hueroom ของฉัน|Hueroom Saya|Hueroom của tôi
YOUR_DEFINITELY|You are definitely|你絕對是|คุณคือ|Anda jelas bertipe|Bạn chính là
WE_SUGGEST|Colours we suggest|推介色彩|สีที่เราแนะนำ|Warna yang kami sarankan|Màu gợi ý cho bạn
MAKEUP|Your make-up|你的妝容|เมกอัปของคุณ|Riasan Anda|Trang điểm
HAIR|Your hair colour|你的髮色|สีผมของคุณ|Warna rambut Anda|Màu tóc
OUTFIT|Your wardrobe|你的穿搭|เสื้อผ้าของคุณ|Busana Anda|Trang phục
`);

const advice = readTable(`
MAKEUP_DESC_BLISSFUL_SPRING|Keep it light and dewy: peach on the cheeks, champagne on the lids and a glossy coral lip. Brown liner is kinder to you than black, and a sheer base lets your own glow through.|妝感宜輕透水潤：蜜桃色胭脂、香檳色眼影，配亮澤珊瑚唇。棕色眼線比黑色更襯你，輕薄底妝更能透出自然光澤。|เน้นบางเบาฉ่ำวาว แก้มสีพีช เปลือกตาสีแชมเปญ และปากสีคอรัล|Riasan ringan dan segar: pipi persik, kelopak sampanye, dan bibir koral.|Nhẹ và căng bóng: má cam đào, mắt sâm panh, môi san hô.
HAIR_DESC_BLISSFUL_SPRING|Honey, caramel and golden brown bring out your warmth.|蜜糖、焦糖與金棕色最能帶出你的暖調。|สีน้ำผึ้ง คาราเมล และน้ำตาลทองช่วยขับผิว|Madu, karamel, dan cokelat keemasan menonjolkan kehangatan Anda.|Mật ong, caramel và nâu vàng tôn nét ấm của bạn.
OUTFIT_DESC_BLISSFUL_SPRING|Wear ivory rather than white, with coral and fine gold.|以象牙白代替純白，配珊瑚色與幼細金飾。|เลือกสีงาช้าง คู่กับคอรัลและเครื่องประดับทอง|Pilih warna gading, dengan koral dan perhiasan emas.|Chọn trắng ngà, phối san hô và trang sức vàng.
MAKEUP_DESC_DAZZLING_SUMMER|Blend softly: rose cheeks, mauve lids and a pink lip.|柔和暈染：玫瑰胭脂、藕紫眼影與粉紅唇。|เกลี่ยให้นุ่ม แก้มสีกุหลาบ ตาสีม่วงหม่น ปากชมพู|Baurkan lembut: pipi mawar, kelopak ungu muda, bibir merah muda.|Tán nhẹ: má hồng, mắt tím nhạt, môi hồng.
HAIR_DESC_DAZZLING_SUMMER|Ash brown and cool beige keep your look calm.|灰棕與冷米色令你更顯柔和。|สีน้ำตาลหม่นและเบจโทนเย็นให้ลุคละมุน|Cokelat abu dan krem sejuk membuat Anda tampak lembut.|Nâu khói và be lạnh cho vẻ dịu dàng.
OUTFIT_DESC_DAZZLING_SUMMER|Powder blue, lavender and grey, with silver or pearls.|粉藍、薰衣草與灰色，配銀飾或珍珠。|ฟ้าอ่อน ลาเวนเดอร์ และเทา คู่กับเงินหรือไข่มุก|Biru muda, lavendel, dan abu-abu, dengan perak atau mutiara.|Xanh phấn, oải hương và xám, phối bạc hoặc ngọc trai.
MAKEUP_DESC_AMBER_FALL|Go earthy: bronze lids, terracotta cheeks and a brick lip.|大地色系：古銅眼影、陶土色胭脂與磚紅唇。|เอิร์ธโทน ตาสีบรอนซ์ แก้มสีดินเผา ปากสีอิฐ|Warna bumi: kelopak perunggu, pipi terakota, bibir bata.|Tông đất: mắt ánh đồng, má cam đất, môi đỏ gạch.
HAIR_DESC_AMBER_FALL|Chestnut, copper and chocolate give you depth.|栗子、銅紅與朱古力色更添層次。|สีเกาลัด ทองแดง และช็อกโกแลตเพิ่มมิติ|Kastanye, tembaga, dan cokelat memberi kedalaman.|Hạt dẻ, đỏ đồng và sô-cô-la tạo chiều sâu.
OUTFIT_DESC_AMBER_FALL|Olive, mustard and camel, with matt gold.|橄欖、芥末與駝色，配啞光金飾。|เขียวมะกอก มัสตาร์ด และคาเมล คู่กับทองด้าน|Zaitun, mustar, dan cokelat unta, dengan emas doff.|Ô liu, mù tạt và lạc đà, phối vàng mờ.
MAKEUP_DESC_ENCHANTED_WINTER|Choose contrast: sharp black liner and a ruby lip.|突出對比：俐落黑眼線配寶石紅唇。|เน้นความตัดกัน อายไลเนอร์ดำคมกับปากแดงทับทิม|Pilih kontras: garis mata hitam tegas dan bibir merah delima.|Chọn tương phản: kẻ mắt đen sắc nét, môi đỏ ruby.
HAIR_DESC_ENCHANTED_WINTER|Blue-black and espresso frame your face best.|藍黑與深啡色最能突顯輪廓。|สีดำอมน้ำเงินและเอสเปรสโซขับใบหน้าที่สุด|Hitam kebiruan dan espreso paling pas membingkai wajah.|Xanh đen và nâu espresso tôn gương mặt nhất.
OUTFIT_DESC_ENCHANTED_WINTER|Black and white with one jewel colour, and bright silver.|黑白配一抹寶石色，再加亮銀飾。|ขาวดำกับสีอัญมณีหนึ่งสี และเครื่องเงิน|Hitam putih dengan satu warna permata, serta perak.|Đen trắng với một màu đá quý, phối bạc sáng.
`);

/** The catalogue's rows for the Hueroom's result page: a code, then one text or five. */
export const seasonMessages = [
  ...advice,
  ...[...palettes].flatMap(([season, { ink, colours }]) => [
    ...common.map(([name, ...texts]) => [`${name}_${season}`, ...texts]),
    ...['MAKEUP', 'HAIR', 'OUTFIT'].map((type) => [
      `${type}_IMAGE_${season}`,
      `/medias/advice/${type}.svg?season=${season}`,
    ]),
    [`WE_SUGGEST_COLOR_${season}`, ink],
    ...colours.map((colour, at) => [`WE_SUGGEST_COLOR_${at + 1}_${season}`, colour]),
  ]),
].map(([name, ...texts]) => [`BP.HUEROOM_${name}`, ...texts]);
