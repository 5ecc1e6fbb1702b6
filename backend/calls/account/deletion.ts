import { endSessions } from '../../accounts/sessions';
import type { Calls } from '../../call';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';
import { asText, type Text } from '../../shop/languages';
import { readTable } from '../../shop/table';

const questionId = 'why-leave';
const question: Text = [
  'Why are you leaving?',
  '你為何想刪除帳戶？',
  'ทำไมคุณจึงต้องการลบบัญชี',
  'Mengapa Anda ingin menghapus akun?',
  'Vì sao bạn muốn xóa tài khoản?',
];

// Id and type, then the answer in English, Chinese, Thai, Indonesian and Vietnamese.
const answers = readTable(`
unused|OPTION|I no longer use the account|我不再使用此帳戶|ฉันไม่ได้ใช้บัญชีนี้แล้ว|Saya tidak lagi memakai akun ini|Tôi không còn dùng tài khoản này
second|OPTION|I have another account|我有另一個帳戶|ฉันมีบัญชีอื่นแล้ว|Saya punya akun lain|Tôi có tài khoản khác
messages|OPTION|I get too many messages|我收到太多訊息|ฉันได้รับข้อความมากเกินไป|Saya menerima terlalu banyak pesan|Tôi nhận quá nhiều tin nhắn
privacy|OPTION|I am concerned about my privacy|我擔心個人私隱|ฉันกังวลเรื่องความเป็นส่วนตัว|Saya khawatir soal privasi|Tôi lo ngại về quyền riêng tư
other|FREE_TEXT|Another reason|其他原因|เหตุผลอื่น|Alasan lain|Lý do khác
`);

export const deletionCalls = {
  accountDeleteQuestionerAPI: (call) => ({
    questionId,
    detail: { value: call.text(question) },
    answerList: answers.map(([answerId, type, ...text]) => ({
      answerId,
      type,
      detail: { value: call.text(asText(text)) },
    })),
  }),
  postAccountDeleteAPI(call) {
    signedIn(call);
    const { body } = call;
    const [, type] = answers.find(([id]) => id === body.answerId) ?? [];
    if (body.questionId !== questionId || !type || (type === 'FREE_TEXT' && !body.freeTextContent?.trim())) {
      throw new Refusal('E130017', 'The answer is not complete');
    }
    return {};
  },
  deleteUsersUserIdAPI(call) {
    const { shop, body } = call;
    const member = signedIn(call);
    if (!body.lang || !body.curr) throw new Refusal('E130018', 'Language and currency are missing');
    endSessions(call, member);
    shop.members = shop.members.filter((one) => one !== member);
    shop.carts = shop.carts.filter(({ owner }) => owner !== member.uid);
    return {};
  },
} satisfies Calls;
