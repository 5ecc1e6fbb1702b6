// The functions that the pages offer to the app, and how they send it commands. `words` is part of the page, `refresh`
// is in views.js.
const query = new URLSearchParams(location.search);
const langId = encodeURIComponent(query.get('langId') ?? '');

async function api(path, body = {}) {
  try {
    const headers = { AppAuthorization: query.get('token') };
    const answer = await fetch(`/SAG/${path}?langId=${langId}`, {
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

async function learnResult(result, isAsking) {
  const answer = await api('Payment/Result', { result });
  if (isAsking && (answer.isOpen || answer.isCancelled || answer.responseCode === '99')) return;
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
    reply({ action: 'addItem', ...(await api('Basket/AddItem', { barcode, type })) });
    refresh();
  },
  updateMemberNumber: (memberNumber, email) => void api('User/UpdateMember', { memberNumber, email }),
  async getPaymentConfig(kind, xToken, cardId, _email, isSaveCard) {
    post(JSON.stringify(await api('Payment/Begin', { kind, xToken, cardId, isSaveCard })));
  },
  updatePaymentResult: (result) => void learnResult(result, false),
  checkStatus: () => void learnResult(undefined, true),
});
