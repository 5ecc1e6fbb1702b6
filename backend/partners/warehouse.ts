import { framed } from './page-frame';

const body = `<main><form id="warehouse">
<label>Order number (empty for the newest)<input name="code" autocomplete="off"></label>
<p id="outcome" role="status"></p>
<button>Next stage</button><button class="quiet" value="end">All the way</button></form></main>
<script>warehouse.addEventListener('submit',async(event)=>{event.preventDefault();event.stopImmediatePropagation();
const move={code:warehouse.code.value,isToEnd:event.submitter?.value==='end'};
const answer=await(await fetch('/__control/orders',{method:'POST',body:JSON.stringify(move)})).json();
outcome.textContent=answer.refusal??'The order is now '+answer.status+'.'})</script>`;

/** Lets a tester play warehouse and courier. It handles its own form, before the frame's script. */
export const warehousePage = framed({
  language: 'en',
  provider: 'Warehouse',
  tint: '#5A3E1B',
  summary: '<p>Packs, ships and hands over an order.</p>',
  body,
});
