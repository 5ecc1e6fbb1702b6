// The functions that the pages offer to the app, and how they send it commands. `words` is part of the page, `refresh`
// is in views.js.
const query = new URLSearchParams(location.search);
const langId = encodeURIComponent(query.get('langId') ?? '');

async function api(path, body = {}, options = {}) {
  try {
    const headers = { AppAuthorization: query.get('token'), ...options.headers };
    const answer = await fetch(`/SAG/${path}?langId=${langId}`, {
      ...options,
      method: 'POST',
      headers,
      body: JSON.stringify(body),
    });
    return await answer.json();
  } catch {
    return { responseCode: '99', message: words.offline };
  }
}

let commands = Promise.resolve();

/**
 * As a link, which also works in a browser's frame. One after the other: a phone ignores an address that is replaced at
 * once.
 */
// biome-ignore lint/correctness/noUnusedVariables: views.js calls it
function command(address) {
  commands = commands.then(() => {
    const link = Object.assign(document.createElement('a'), { href: `sag://${address}` });
    document.body.append(link);
    link.click();
    link.remove();
    return new Promise((resolve) => setTimeout(resolve, 30));
  });
}

const post = (text) => window.postMessage(btoa(String.fromCharCode(...new TextEncoder().encode(text))), '*');
const reply = (message) => post(encodeURIComponent(JSON.stringify(message)));

/** The keys of scans without an answer yet, by barcode. */
const openScans = new Map();
const pauses = [0, 1000, 2000, 4000];

/**
 * A scan counts once, however often it is sent: whoever sees nothing happen scans the product again. The backend knows
 * it by its key.
 */
async function scan(barcode, type) {
  const key = openScans.get(barcode) ?? `${Date.now()}-${Math.random()}`;
  openScans.set(barcode, key);
  for (const pause of pauses) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    const signal = AbortSignal.timeout?.(5000);
    const answer = await api('Basket/AddItem', { barcode, type }, { headers: { 'Idempotency-Key': key }, signal });
    if (answer.responseCode === '99') continue;
    openScans.delete(barcode);
    return answer;
  }
  return { responseCode: '99', message: words.notCounted };
}

async function learnResult(result, isAsking) {
  const answer = await api('Payment/Result', { result });
  if (isAsking && (answer.isOpen || answer.responseCode === '99')) return;
  if (answer.isOpen) return reply({ responseCode: '09', message: words.failed });
  reply(answer);
  if (answer.responseCode === '99') return;
  const [page, outcome] = answer.orderId ? ['order', 'thanks'] : ['basket', 'fail'];
  // Delayed, so that the reply arrives first.
  setTimeout(
    () => location.replace(`${page}.html?token=${query.get('token')}&langId=${langId}&result=${outcome}`),
    100,
  );
}

Object.assign(window, {
  async addItem(barcode, type) {
    reply({ action: 'addItem', ...(await scan(barcode, type)) });
    refresh();
  },
  updateMemberNumber: (memberNumber, email) => void api('User/UpdateMember', { memberNumber, email }),
  async getPaymentConfig(kind, xToken, cardId, _email, isSaveCard) {
    post(JSON.stringify(await api('Payment/Begin', { kind, xToken, cardId, isSaveCard })));
  },
  updatePaymentResult: (result) => void learnResult(result, false),
  checkStatus: () => void learnResult(undefined, true),
});
