const style = `*{box-sizing:border-box}body{margin:0;font:15px/1.45 system-ui,sans-serif;color:#1B2340;background:#F3F5FA}
header{padding:18px 20px 44px;background:var(--tint);color:#fff}h1{margin:0;font-size:18px}
header p{margin:2px 0 14px;font-size:13px}header b{display:block;font-size:30px;line-height:1.2}
header small{font-size:13px}main{margin:-28px 14px 14px;padding:18px;border-radius:14px;background:#fff;box-shadow:0 4px 18px #1B234018}
h2{margin:4px 0 16px;font-size:18px;text-align:center}main>form>p{margin:0 0 14px}
label{display:block;flex:1;margin-bottom:12px;font-size:13px;color:#525B7A}.pair{display:flex;gap:12px;align-items:end}
input{display:block;width:100%;margin-top:4px;padding:11px 12px;border:1px solid #C3C9DC;border-radius:8px;font:16px system-ui,sans-serif;color:#1B2340}
input:focus{outline:2px solid var(--tint);outline-offset:-1px}input[readonly]{background:#F3F5FA}
button,.button{display:block;width:100%;min-height:46px;margin-top:6px;padding:12px;border:0;border-radius:8px;background:var(--tint);color:#fff;font:600 16px system-ui,sans-serif;text-align:center;text-decoration:none;cursor:pointer}
button:disabled{opacity:.5}.quiet{background:none;color:#525B7A;font-size:14px}
#problem{margin:0 0 10px;color:#B3261E;font-size:14px}#problem:empty{margin:0}
aside{margin:0 18px 18px;font-size:13px;color:#525B7A}aside div{display:flex;flex-wrap:wrap;gap:8px;margin-top:6px}
aside button{width:auto;min-height:36px;margin:0;padding:6px 12px;border:1px solid #C3C9DC;border-radius:18px;background:#fff;color:#1B2340;font:13px system-ui,sans-serif}`;

// Pages replace each other: an entry in the browser's history would outlive the app's frame.
const script = `const form=document.querySelector('form'),problem=document.getElementById('problem');
form?.addEventListener('submit',async(event)=>{event.preventDefault();
const body=JSON.stringify({...Object.fromEntries(new FormData(form)),outcome:event.submitter?.value??'paid'});
const busy=(is)=>form.querySelectorAll('button').forEach((button)=>{button.disabled=is});busy(true);
try{const answer=await(await fetch(form.action,{method:'POST',body})).json();
if(answer.url)return location.replace(answer.url);problem.textContent=answer.problem}
catch{problem.textContent=problem.dataset.offline}busy(false)});
document.querySelectorAll('[data-card]').forEach((chip)=>chip.addEventListener('click',()=>{
form.card.value=chip.dataset.card;form.expiry.value='12/39';form.cvc.value='123'}));
function updatePaymentResult(){}`;

interface Frame {
  language: string;
  provider: string;
  tint: string;
  /** The lines of the header below the provider's name. */
  summary: string;
  body: string;
}

/** The common look of the providers' pages, deliberately different from the shop's own. */
export const framed = ({ language, provider, tint, summary, body }: Frame): string =>
  `<!DOCTYPE html><html lang="${language.replace('_', '-')}" style="--tint:${tint}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${provider}</title><style>${style}</style>
<header><h1>${provider}</h1>${summary}</header>${body}<script>${script}</script>`;
