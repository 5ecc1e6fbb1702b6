import { face } from '@/features/skin-analysis/stage/face';
import type { Shape } from '@/ui/pictures/drawing';
import { inLanguage, type LanguageCode, languageNames, type Text } from '../shop/languages';

/** Of every photo that the page takes. */
export const SELFIE = { width: 750, height: 1000 };

export const scanWords = {
  hint: [
    'Fit your face into the oval',
    '請把臉對準橢圓框',
    'จัดใบหน้าให้อยู่ในกรอบวงรี',
    'Posisikan wajah di dalam oval',
    'Đưa khuôn mặt vào khung bầu dục',
  ],
  noCamera: [
    'No camera here: a sample face stands in',
    '未有相機，現以示範面孔代替',
    'ไม่มีกล้อง จึงใช้ใบหน้าตัวอย่างแทน',
    'Kamera tidak ada: wajah contoh',
    'Không có camera: dùng khuôn mặt mẫu',
  ],
  take: ['Take the photo', '拍照', 'ถ่ายรูป', 'Ambil foto', 'Chụp ảnh'],
  cancel: ['Cancel', '取消', 'ยกเลิก', 'Batal', 'Hủy'],
} satisfies Record<string, Text>;

function markup([kind, attributes, inside]: Shape): string {
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name.replace(/[A-Z]/g, (capital) => `-${capital.toLowerCase()}`)}="${value}"`);
  return `<${kind} ${written.join(' ')}>${Array.isArray(inside) ? inside.map(markup).join('') : ''}</${kind}>`;
}

export const sampleFaceSvg =
  `<svg xmlns="http://www.w3.org/2000/svg" width="${SELFIE.width}" height="${SELFIE.height}" viewBox="0 0 300 400">` +
  `<rect width="300" height="400" fill="#BFDDD9"/>${face.shapes.map(markup).join('')}</svg>`;
export const sampleFace = `data:image/svg+xml,${encodeURIComponent(sampleFaceSvg)}`;

const style = `html,body{height:100%}body{margin:0;display:flex;flex-direction:column;background:#0C333A;color:#fff;font:500 15px/1.4 system-ui,sans-serif}
main{position:relative;flex:1;overflow:hidden}video,img,svg{position:absolute;width:100%;height:100%;object-fit:cover}video{transform:scaleX(-1)}
p{position:absolute;inset:16px 16px auto;margin:0;text-align:center}
footer{display:grid;grid-template-columns:1fr auto 1fr;align-items:center;padding:20px 20px 28px}button{border:0;color:#fff;font:inherit;cursor:pointer}
#cancel{justify-self:start;min-height:44px;padding:0 12px;background:none}
#take{width:72px;height:72px;border:4px solid #fff;border-radius:50%;background:#35CCC0;box-shadow:inset 0 0 0 4px #0C333A}#take:disabled{opacity:.4}`;

const oval = `<svg viewBox="0 0 300 400" preserveAspectRatio="xMidYMid slice" aria-hidden="true">
<path fill="#0C333A" opacity=".72" fill-rule="evenodd" d="M0 0h300v400H0zM150 66a96 124 0 1 0 .01 0z"/>
<ellipse cx="150" cy="190" rx="96" ry="124" fill="none" stroke="#35CCC0" stroke-width="2" stroke-dasharray="1 6" stroke-linecap="round"/></svg>`;

const script = (
  findings: object,
) => `const {width,height}=${JSON.stringify(SELFIE)},findings=${JSON.stringify(findings)};
const video=document.querySelector('video'),sample=document.querySelector('img'),take=document.getElementById('take'),hint=document.querySelector('p');
const tell=(message)=>{const text=JSON.stringify(message);window.ReactNativeWebView?ReactNativeWebView.postMessage(text):parent.postMessage(text,'*')};
async function start(){try{video.srcObject=await navigator.mediaDevices.getUserMedia({video:{facingMode:'user'}});await video.play()}
catch{video.hidden=true;sample.hidden=false;hint.textContent=hint.dataset.without;await sample.decode()}take.disabled=false}
take.onclick=()=>{const canvas=Object.assign(document.createElement('canvas'),{width,height}),pen=canvas.getContext('2d');
if(video.hidden)pen.drawImage(sample,0,0,width,height);else{
const scale=Math.max(width/video.videoWidth,height/video.videoHeight),w=video.videoWidth*scale,h=video.videoHeight*scale;
pen.setTransform(-1,0,0,1,width,0);pen.drawImage(video,(width-w)/2,(height-h)/2,w,h)}
tell({...findings,status:'SCANNED',imageurl:canvas.toDataURL('image/jpeg',.85).split(',')[1]})};
document.getElementById('cancel').onclick=()=>tell({status:'9000'});start()`;

/** A page that takes a selfie and posts it to the app, together with its service's `findings`. */
export function scanPage(lang: string | undefined, findings: object): string {
  const language = lang && Object.hasOwn(languageNames, lang) ? (lang as LanguageCode) : 'en';
  const say = (text: Text) => inLanguage(text, language);
  return `<!DOCTYPE html><html lang="${language.replace('_', '-')}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${say(scanWords.take)}</title><style>${style}</style>
<main><video muted playsinline></video><img hidden alt="" src="${sampleFace}">${oval}
<p data-without="${say(scanWords.noCamera)}">${say(scanWords.hint)}</p></main>
<footer><button id="cancel">${say(scanWords.cancel)}</button><button id="take" disabled aria-label="${say(scanWords.take)}"></button></footer>
<script>${script(findings)}</script>`;
}
