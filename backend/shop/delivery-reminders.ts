import { readTable } from './table';

/** Rows of the message catalogue: the line under each delivery method. */
export const deliveryReminders = readTable(`
mybag.deliveryMethod.reminderMessage.hd|At your door in two to four days|二至四日內送貨上門|ส่งถึงบ้านใน 2-4 วัน|Tiba di rumah dalam dua sampai empat hari|Giao tận nhà trong hai đến bốn ngày
mybag.deliveryMethod.reminderMessage.hdxborder|To addresses in Macau|送往澳門地址|ส่งไปยังที่อยู่ในมาเก๊า|Ke alamat di Makau|Giao đến địa chỉ ở Ma Cao
mybag.deliveryMethod.reminderMessage.cc|Collect it free of charge from a Tolvary store|到分店免費取貨|รับฟรีที่ร้าน Tolvary|Ambil gratis di toko Tolvary|Nhận miễn phí tại cửa hàng Tolvary
mybag.deliveryMethod.reminderMessage.mocc|Collect it from a store in Macau|到澳門分店取貨|รับที่ร้านในมาเก๊า|Ambil di toko di Makau|Nhận tại cửa hàng ở Ma Cao
mybag.deliveryMethod.reminderMessage.cvs|The store keeps your parcel for seven days|包裹於超商保留七天|ร้านเก็บพัสดุไว้ให้ 7 วัน|Paket disimpan selama tujuh hari|Cửa hàng giữ bưu kiện trong bảy ngày
mybag.deliveryMethod.reminderMessage.sf|Collect it at any hour with a code|憑取件碼隨時取貨|รับได้ทุกเวลาด้วยรหัส|Ambil kapan saja dengan kode|Nhận bất cứ lúc nào bằng mã
`);
