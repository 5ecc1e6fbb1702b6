import { readTable } from './table';

// In a table "|" separates the languages, so the points to accept are separated by "¦" here.
const points = (row: string[]) => row.map((cell) => cell.replaceAll('¦', '||'));

/** Rows of the message catalogue: the pages on which an account is deleted. */
export const deletionMessages = readTable(`
ACCOUNT_DELETE_TITLE_PAGE_ONE|Before you go|離開之前|ก่อนที่คุณจะไป|Sebelum Anda pergi|Trước khi bạn rời đi
ACCOUNT_DELETE_TITLE_PAGE_ONE_NEXT|Next|下一步|ถัดไป|Lanjut|Tiếp
ACCOUNT_DELETE_FILL_OTHER_TEXT_ERROR|Please tell us your reason.|請告訴我們你的原因。|โปรดบอกเหตุผลของคุณ|Mohon tuliskan alasan Anda.|Vui lòng cho biết lý do của bạn.
ACCOUNT_DELETE_TITLE_PAGE_TWO|Delete account|刪除帳戶|ลบบัญชี|Hapus akun|Xóa tài khoản
ACCOUNT_DELETE_TITLE_PAGE_TWO_SUBMIT|Delete my account for good|永久刪除我的帳戶|ลบบัญชีของฉันถาวร|Hapus akun saya selamanya|Xóa vĩnh viễn tài khoản
ACCOUNT_DELETE_TITLE_PAGE_TWO_CANCEL|Keep my account|保留我的帳戶|เก็บบัญชีของฉันไว้|Pertahankan akun saya|Giữ tài khoản của tôi
ACCOUNT_DELETE_CB_DESC|I give up my points, coupons and stamps.¦I understand that this cannot be undone.|我同意放棄積分、優惠券及印花。¦我明白此操作無法復原。|ฉันยอมสละคะแนน คูปอง และแสตมป์¦ฉันเข้าใจว่าไม่สามารถย้อนกลับได้|Saya melepaskan poin, kupon, dan stamp saya.¦Saya paham ini tidak dapat dibatalkan.|Tôi từ bỏ điểm, mã ưu đãi và tem của mình.¦Tôi hiểu rằng không thể hoàn tác.
ACCOUNT_DELETE_AGREE_CHECK_BOX_ERROR|Please tick every box to continue.|請剔選所有方格以繼續。|โปรดทำเครื่องหมายทุกช่องเพื่อดำเนินการต่อ|Centang semua kotak untuk melanjutkan.|Vui lòng đánh dấu tất cả các ô để tiếp tục.
ACCOUNT_DELETE_THANKS|Your account has been deleted|你的帳戶已刪除|ลบบัญชีของคุณแล้ว|Akun Anda telah dihapus|Tài khoản của bạn đã được xóa
ACCOUNT_DELETE_THANKS_DESC|Thank you for shopping with us. You are welcome back at any time.|多謝惠顧，隨時歡迎你回來。|ขอบคุณที่ใช้บริการ ยินดีต้อนรับกลับมาเสมอ|Terima kasih telah berbelanja. Kami selalu menanti Anda kembali.|Cảm ơn bạn đã mua sắm. Chúng tôi luôn chào đón bạn trở lại.
`).map(points);
