import { Hono } from 'hono';
import { sendDrawing } from '../pictures/send-drawing';
import { inLanguage, type LanguageCode, languageNames } from '../shop/languages';
import { sampleFace, sampleFaceSvg, scanWords } from '../skin/scan-page';

const style = `html,body{height:100%}body{margin:0;overflow:hidden;background:#0C333A;color:#fff;font:500 15px/1.4 system-ui,sans-serif}
video,img{position:absolute;width:100%;height:100%;object-fit:cover}video{transform:scaleX(-1)}img{filter:brightness(.8)}
p{position:absolute;inset:20px 20px auto;margin:0;padding:8px 12px;border-radius:12px;background:#0C333Acc;text-align:center}`;

// Nothing is uploaded: the colour of the cheeks is encoded in the file's name, where the suggestion reads it. The page
// listens for messages itself, because an app in a browser cannot inject a script into a page of another host.
const script = `const video=document.querySelector('video'),sample=document.querySelector('img'),hint=document.querySelector('p');
const tell=(status,data)=>{const text=JSON.stringify({status,data});window.ReactNativeWebView?ReactNativeWebView.postMessage(text):parent.postMessage(text,'*')};
let isPending=false;
function captureProfilePic(){if(isPending)return;isPending=true;tell('PROCESSING');
const size=240,canvas=Object.assign(document.createElement('canvas'),{width:size,height:size}),pen=canvas.getContext('2d');
const [source,w,h]=video.hidden?[sample,sample.naturalWidth,sample.naturalHeight]:[video,video.videoWidth,video.videoHeight],side=Math.min(w,h);
pen.drawImage(source,(w-side)/2,(h-side)/2,side,side,0,0,size,size);
const pixels=pen.getImageData(80,110,80,30).data,colour=[0,0,0];
pixels.forEach((value,at)=>{if(at%4<3)colour[at%4]+=value*4/pixels.length});
const hex=colour.map((value)=>Math.round(value).toString(16).padStart(2,'0')).join('');
setTimeout(()=>{if(Math.max(...colour)<30){isPending=false;tell('UNLOAD')}
else tell('SCANNED',{filename:'selfie-'+hex+'.jpg',imageurl:canvas.toDataURL('image/jpeg',.8)})},200)}
addEventListener('message',({data})=>data==='captureProfilePic'&&captureProfilePic());
(async()=>{try{video.srcObject=await navigator.mediaDevices.getUserMedia({video:{facingMode:'user'}});await video.play()}
catch{video.hidden=true;sample.hidden=false;hint.textContent=hint.dataset.without;await sample.decode()}tell('SCANNING')})()`;

/** The foundation finder's scan page, which captures when the app requests it. A dark picture is taken again. */
export const foundationPages = new Hono();

foundationPages.get('/foundation-finder/scanmobile', (c) => {
  const lang = c.req.header('lang') ?? c.req.query('lang') ?? '';
  const language = Object.hasOwn(languageNames, lang) ? (lang as LanguageCode) : 'en';
  const [hint, without] = [scanWords.hint, scanWords.noCamera].map((text) => inLanguage(text, language));
  return c.html(`<!DOCTYPE html><html lang="${language.replace('_', '-')}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${hint}</title><style>${style}</style>
<video muted playsinline></video><img hidden alt="" src="${sampleFace}"><p data-without="${without}">${hint}</p>
<script>${script}</script>`);
});

foundationPages.get('/foundation-finder/sample-portrait.svg', (c) => sendDrawing(c, sampleFaceSvg));
