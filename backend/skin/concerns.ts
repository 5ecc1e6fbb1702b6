import { asText } from '../shop/languages';
import { readTable } from '../shop/table';

/**
 * The seven concerns: the code in an analysis, the type of its promotion, its word in catalogue codes, and its name in
 * English, Chinese, Thai, Indonesian and Vietnamese.
 */
export const concerns = readTable(`
finelines|FINE_LINES|FINELINES|Fine Lines|幼紋|ริ้วรอย|Garis Halus|Nếp nhăn nhỏ
wrinkles|WRINKLES|DEEPWRINKLES|Wrinkles|皺紋|ร่องลึก|Kerutan|Nếp nhăn
firmness|FIRMNESS|LACKFIRMNESS|Firmness|緊緻度|ความกระชับ|Kekencangan|Độ săn chắc
pores|PORES|LARGEPORES|Pores|毛孔|รูขุมขน|Pori-pori|Lỗ chân lông
pigmentation|PIGMENTATION|DARKPIGMENTATION|Pigmentation|色斑|จุดด่างดำ|Pigmentasi|Sắc tố da
radiance|RADIANCE|LACKRADIANCE|Radiance|光澤|ความกระจ่างใส|Kecerahan|Độ rạng rỡ
acne|ACNE|ACNE|Acne|暗瘡|สิว|Jerawat|Mụn
`).map(([code = '', promotion = '', word = '', ...name]) => ({ code, promotion, word, name: asText(name) }));

/** The ranges of a score, each up to its bound. */
export const ranges = readTable(`
5|PRIORITY|Priority|優先護理|ควรดูแลก่อน|Prioritas|Cần ưu tiên
7|NORMAL|Fair|一般|ปานกลาง|Cukup|Trung bình
8.5|GOOD|Good|良好|ดี|Baik|Tốt
10|GREAT|Great|極佳|ดีเยี่ยม|Sangat baik|Rất tốt
`).map(([upTo, word = '', ...name]) => ({ upTo: Number(upTo), word, name: asText(name) }));
