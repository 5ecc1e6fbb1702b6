/** The chat service's account, as the stand-in knows it. */
export const chatKey = 'stand-in-chat';

const style = `body{margin:0;font:15px/1.4 system-ui,sans-serif;color:#1B2340}
#mobile-chat-container{position:fixed;inset:0;display:flex;flex-direction:column;background:#F3F5FA}
#log{flex:1;display:flex;flex-direction:column;gap:8px;padding:16px;overflow:auto}
#log p{align-self:flex-start;max-width:75%;margin:0;padding:10px 14px;border-radius:14px;background:#fff;overflow-wrap:anywhere}
#log .VISITOR_MESSAGE{align-self:flex-end;background:#3B4BC8;color:#fff}
form{display:flex;gap:8px;padding:12px;background:#fff}
input{flex:1;min-width:0;padding:11px 12px;border:1px solid #C3C9DC;border-radius:8px;font:16px system-ui,sans-serif}
button{padding:0 18px;border:0;border-radius:8px;background:#3B4BC8;color:#fff;font:600 15px system-ui,sans-serif}`;

const markup = `<style>${style}</style><div id="mobile-chat-container"><i class="fa fa-comments"></i><div id="log" role="log"></div>
<form><input required><button></button></form></div>`;

/** The names of the field and of the button, by the first two letters of the language. */
const words = {
  en: ['Message', 'Send'],
  zh: ['訊息', '傳送'],
  th: ['ข้อความ', 'ส่ง'],
  id: ['Pesan', 'Kirim'],
  vi: ['Tin nhắn', 'Gửi'],
};

/** The web chat's widget. The bot hash names the department and, after a hyphen, the language. */
export const widgetScript = `(()=>{const{src,dataset}=document.currentScript,sessions=new URL('/chat/sessions',src).href;let chat;
const[department,language='en']=dataset.botHash.split('-');
const post=async(url,body)=>{const reply=await fetch(url,{method:'POST',body:JSON.stringify(body)});if(!reply.ok)throw reply;return reply.json()};
function draw(items){const log=document.getElementById('log');
for(const{type,message}of items)log.append(Object.assign(document.createElement('p'),{className:type,textContent:message}));log.scrollTop=log.scrollHeight}
window.Freshbots={
initiateWidget(options,done,failed){post(sessions,{key:dataset.client,department,language}).then((reply)=>{chat=reply;done()},failed)},
showWidget(){document.body.insertAdjacentHTML('beforeend',${JSON.stringify(markup)});draw(chat.items);
const input=document.querySelector('input'),[field,send]=${JSON.stringify(words)}[language.slice(0,2)];
input.ariaLabel=input.placeholder=field;document.querySelector('form button').textContent=send;
document.querySelector('form').onsubmit=(event)=>{event.preventDefault();const message=input.value;input.value='';
post(sessions+'/'+chat.id+'/items',{message}).then(({items})=>draw(items),()=>{input.value=message})}}}})()`;

export const widgetPath = '/assets/share/js/freshbots.min.js';

/** The same widget on a page of the service. */
export const messengerPage = (
  language: string,
) => `<!DOCTYPE html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Messenger</title><body><script src="${widgetPath}" data-client="${chatKey}" data-bot-hash="General-${language}"></script>
<script>Freshbots.initiateWidget({},()=>Freshbots.showWidget(true),()=>{})</script>`;
