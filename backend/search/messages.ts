import { readTable } from '../shop/table';

const everywhere = (text: string) => Array(5).fill(text).join('|');

/** The banner under the empty search bar: code, then English, Chinese, Thai, Indonesian and Vietnamese. */
export const searchMessages = readTable(`
SEARCH_BANNER_IMAGE|${everywhere('/medias/products/401120-front.svg')}
SEARCH_BANNER_TITLE|Find your foundation|找出你的粉底色號|ค้นหารองพื้นที่ใช่|Temukan foundation Anda|Tìm kem nền của bạn
SEARCH_BANNER_SUBTITLE|One selfie, and we match your shade.|一張自拍，即時配對色號。|เซลฟี่ครั้งเดียว เราจับคู่เฉดสีให้|Cukup satu selfie untuk menemukan warna Anda.|Chỉ một ảnh selfie để tìm đúng tông da.
`);
