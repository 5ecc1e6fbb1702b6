import type { Call } from '../call';
import type { Text } from '../shop/languages';
import { readTable } from '../shop/table';

// Only shown in Hong Kong, so they are in English and Chinese only.
export const inHongKong = (english: string, chinese: string): Text => [english, chinese, english, english, english];

/** The rows of the message catalogue for the loyalty programme's forms. */
export const loyaltyFormMessages = readTable(`
RC_E130080|This request has expired. Please sign in again to start over.|此要求已過期，請重新登入再試。
RC_E130081|Please tap “Get code” and verify your number first.|請先按「獲取驗證碼」完成驗證。
RC_E130082|This is not your Pointrove password.|Pointrove 密碼不正確。
RC_E130083|Please enter the address that our email went to.|請輸入收到驗證電郵的地址。
pointrove.register.haveAccount|I already have a Pointrove account|我已有 Pointrove 帳戶
pointrove.linkCard.errorPage.title|We could not link your card|未能連結你的會員卡
pointrove.linkCard.errorPage.subtitle|The name on your Pointrove card differs from the name of your account.|Pointrove 會員卡上的姓名與你的帳戶不符。
pointrove.linkCard.errorPage.wording|Our customer service will put it right, every day from 9:00 to 21:00.|請聯絡客戶服務部，服務時間為每日 9:00 至 21:00。
pointrove.linkCard.errorPage.contactPhoneLink|tel:+85255550100|tel:+85255550100
pointrove.linkCard.errorPage.contactPhoneText|Call 5555 0100|致電 5555 0100
pointrove.forceupgrade.email.text1|Check your inbox|請查看你的電郵
pointrove.forceupgrade.email.text2|We have sent you an email.|我們已向你發送電郵。
pointrove.forceupgrade.email.text3|Open its link on this phone to upgrade your account.|請在此手機開啟電郵內的連結以升級帳戶。
pointrove.forceupgrade.email.text4|The upgrade is free, and brings you:|升級費用全免，更可享：
`).map(([code = '', english = '', chinese = '']) => [code, ...inHongKong(english, chinese)]);

/** What the page that waits for the upgrade e-mail shows. */
export const upgradeContent = ({ text, origin }: Call) =>
  [
    { key: 'img1', title: inHongKong('Points with every order', '每次購物均賺積分'), image: 'categories/skincare.svg' },
    { key: 'img2', title: inHongKong('Member prices', '會員專享價'), image: 'categories/makeup.svg' },
    {
      key: 'img3',
      title: inHongKong('One account, online and in our stores', '一個帳戶，網店分店通用'),
      image: 'banners/glow.svg?height=110&title=&line=',
    },
    { key: 'tnc', title: inHongKong('Terms and Conditions', '條款及細則'), value: `${origin}/terms-conditions` },
  ].map(({ key, title, image, value = '' }, at) => ({
    id: 9610 + at,
    category: 'REGISTRATION',
    key: `pointrove.forceupgrade.email.${key}`,
    title: text(title),
    image: image && `${origin}/medias/${image}`,
    value,
  }));
