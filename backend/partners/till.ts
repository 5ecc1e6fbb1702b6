import { framed } from './page-frame';

const body = `<main><form id="till">
<label>Code (empty for the newest)<input name="code" autocomplete="off"></label>
<label>Amount<input name="amount" type="number" min="1" step="any" value="10" required></label>
<p id="receipt" role="status"></p>
<button>Take payment</button><button class="quiet" value="topUp">Top up the prepaid card</button></form></main>
<script>till.addEventListener('submit',async(event)=>{event.preventDefault();event.stopImmediatePropagation();
const scan={code:till.code.value||undefined,amount:Number(till.amount.value),isTopUp:event.submitter?.value==='topUp'};
const answer=await(await fetch('/__control/till',{method:'POST',body:JSON.stringify(scan)})).json();
receipt.textContent=answer.refusal??'Done.'})</script>`;

/** Lets a tester play the cashier. It handles its own form, before the frame's script. */
export const tillPage = framed({
  language: 'en',
  provider: 'Store till',
  tint: '#0C333A',
  summary: '<p>Scans the pay code or voucher code that the app shows.</p>',
  body,
});
