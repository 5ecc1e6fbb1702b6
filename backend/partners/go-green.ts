import { Hono } from 'hono';
import { inLanguage, type LanguageCode, languageNames, type Text } from '../shop/languages';

const words = {
  title: ['My green pledge', '我的綠色承諾', 'คำสัญญารักษ์โลกของฉัน', 'Janji hijau saya', 'Lời hứa xanh của tôi'],
  close: ['Close', '關閉', 'ปิด', 'Tutup', 'Đóng'],
  guest: [
    'Sign in to put your name to it.',
    '登入以簽署承諾。',
    'เข้าสู่ระบบเพื่อลงชื่อ',
    'Masuk untuk menandatanganinya.',
    'Đăng nhập để ký tên.',
  ],
  member: ['Thank you, %!', '%，謝謝你！', 'ขอบคุณ %!', 'Terima kasih, %!', 'Cảm ơn %!'],
  pledge: [
    'I bring my own bag, buy refills and return my empties.',
    '我會自備購物袋、選購補充裝並回收空瓶。',
    'ฉันจะพกถุงมาเอง ซื้อแบบรีฟิล และคืนขวดเปล่า',
    'Saya membawa tas sendiri, membeli isi ulang, dan mengembalikan botol kosong.',
    'Tôi mang túi riêng, mua túi refill và trả vỏ chai rỗng.',
  ],
  login: ['Sign in', '登入', 'เข้าสู่ระบบ', 'Masuk', 'Đăng nhập'],
  register: ['Become a member', '成為會員', 'สมัครสมาชิก', 'Jadi member', 'Đăng ký thành viên'],
  share: ['Share my badge', '分享我的徽章', 'แชร์ตราของฉัน', 'Bagikan lencana saya', 'Chia sẻ huy hiệu'],
  stickers: ['Get the stickers', '下載貼圖', 'รับสติกเกอร์', 'Ambil stiker', 'Nhận nhãn dán'],
  more: ['How we recycle', '我們如何回收', 'เรารีไซเคิลอย่างไร', 'Cara kami mendaur ulang', 'Cách chúng tôi tái chế'],
} satisfies Record<string, Text>;

const wordsByLanguage = Object.fromEntries(
  (Object.keys(languageNames) as LanguageCode[]).map((language) => [
    language,
    Object.fromEntries(Object.entries(words).map(([key, text]) => [key, inLanguage(text, language)])),
  ]),
);

const style = `body{margin:0;padding:12px 24px 24px;font:15px/1.5 system-ui,sans-serif;color:#12432A;background:#EEFAD7;text-align:center}
h1{margin:8px 0;font-size:24px}img{display:block;width:140px;margin:8px auto 16px}#greeting{font-weight:600}
a,button{display:block;box-sizing:border-box;width:100%;margin-top:10px;padding:12px;border:1px solid #12432A;border-radius:24px;background:none;color:inherit;font:600 15px system-ui,sans-serif;text-decoration:none;cursor:pointer}
#login,#share{background:#12432A;color:#fff}#more,#close{border:0}#close{width:auto;margin:0 -12px 0 auto}[hidden]{display:none}`;

// In a browser the data only arrives after the page has loaded, in the storage that it shares with the app: the page
// waits for it, and deletes it.
const script = `const words=${JSON.stringify(wordsByLanguage)},$=(id)=>document.getElementById(id);let say=words.en;
const post=(message)=>{const text=JSON.stringify(message);
window.ReactNativeWebView?ReactNativeWebView.postMessage(text):parent.postMessage(text,'*')};
function draw(user){say=words[user.language]??words.en;document.documentElement.lang=user.language.replace('_','-');
for(const id of['title','close','pledge','login','register','share','stickers','more'])$(id).textContent=say[id];
const isMember='cardNumber' in user;$('guest').hidden=isMember;$('member').hidden=!isMember;
$('greeting').textContent=isMember?say.member.replace('%',()=>user.firstName):say.guest;
$('login').href=user.loginDeepLink;$('register').href=user.registerDeepLink;
$('more').href=user.externalLink+encodeURIComponent(location.origin+'/blog/1');document.querySelector('main').hidden=false}
function look(){const data=localStorage.getItem('userData');if(data){localStorage.removeItem('userData');draw(JSON.parse(data))}}
look();setInterval(look,50);
$('close').onclick=()=>post({action:'closeWebview'});
$('stickers').onclick=()=>post({action:'addWhatsAppStickerPack',url:location.origin+'/go-green/stickers.json'});
$('share').onclick=()=>{const canvas=Object.assign(document.createElement('canvas'),{width:512,height:512});
canvas.getContext('2d').drawImage($('badge'),0,0,512,512);
post({action:'share',type:'image',title:say.title,text:say.pledge,url:canvas.toDataURL('image/png')})};`;

const page = `<!DOCTYPE html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Go green</title><style>${style}</style><button id="close">Close</button>
<main hidden><img id="badge" src="/medias/quick-links/leaf.svg" alt=""><h1 id="title"></h1><p id="pledge"></p><p id="greeting"></p>
<div id="guest"><a id="login"></a><a id="register"></a></div>
<div id="member"><button id="share"></button><button id="stickers"></button></div><a id="more"></a></main>
<script>${script}</script>`;

/** The agency's page of the go-green campaign, and its sticker pack. */
export const goGreen = new Hono()
  .get('/', (c) => c.html(page))
  .get('/stickers.json', (c) => {
    const pictureOf = (name: string) => new URL(`/medias/quick-links/${name}.svg`, c.req.url).href;
    const stickers = Object.entries({ leaf: '🌱', parcel: '📦', gift: '🎁' }).map(([name, emoji]) => ({
      image_file: pictureOf(name),
      emojis: [emoji],
    }));
    const pack = { identifier: 'go-green', name: 'Go green', publisher: 'Tolvary', tray_image_file: pictureOf('leaf') };
    return c.json({ sticker_packs: [{ ...pack, stickers }] });
  });
