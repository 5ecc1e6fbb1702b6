// Renders the page for the body's class.
function el(tag, properties, ...children) {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...children.filter((child) => child || child === 0));
  return element;
}

const button = (label, onclick, more) => el('button', { onclick, ...more }, label);
const backButton = () => button(words.scanMore, () => command('backToIndex'), { className: 'quiet back' });
const payButton = ({ count, total, amount }) =>
  count > 0 && button(`${words.pay} ${total}`, () => command(`payment?amount=${amount}`));
const row = (name, value, className = 'row') => el('p', { className }, el('span', {}, name), el('span', {}, value));

async function change({ code }, quantity) {
  // From now on a scan is a new one.
  openScans.clear();
  const { responseCode, message } = await api('Basket/SetQuantity', { code, quantity });
  if (responseCode === '00') refresh();
  else command(`error?message=${encodeURIComponent(message)}`);
}

const offerRow = ({ offer }) => offer && row(offer.name, offer.discount, 'row offer');

function basketLine(line) {
  const step = (sign, name, by) =>
    button(sign, () => change(line, line.quantity + by), { ariaLabel: `${name}: ${line.name}` });
  const stepper = el(
    'span',
    { className: 'stepper' },
    step('−', words.fewer, -1),
    line.quantity,
    step('+', words.more, 1),
  );
  const name = el('p', {}, line.name, ' ', el('small', {}, line.size));
  return el(
    'li',
    {},
    el('img', { src: `/medias/products/${line.code}-front.svg`, alt: '' }),
    el('div', {}, name, offerRow(line), row(el('b', {}, line.total), stepper)),
  );
}

const basketLines = ({ lines }) =>
  lines.length > 0 ? el('ul', {}, ...lines.map(basketLine)) : el('p', { className: 'empty' }, words.empty);

const receipt = ({ orderId, storeName, date, lines, total, points }) =>
  el(
    'article',
    {},
    el('h2', {}, `${words.order} ${orderId}`, el('mark', {}, words.paid)),
    el(
      'small',
      {},
      `${storeName} · ${new Date(date).toLocaleString(document.documentElement.lang, { dateStyle: 'medium', timeStyle: 'short' })}`,
    ),
    ...lines.flatMap((line) => [row(`${line.quantity} × ${line.name}`, line.total), offerRow(line)]),
    row(words.total, total, 'row total'),
    points > 0 && row(words.points, points),
  );

const notice = (result, text) =>
  query.get('result') === result && el('p', { className: `notice ${result}`, role: 'status' }, text);

/** Each returns its content and its foot. The index is shown under the scanner; on the whole screen, it is the help. */
const views = {
  index: (data) => [
    [
      el(
        'section',
        { className: 'help' },
        el('h1', {}, words.howTitle),
        el('ol', {}, ...[words.how1, words.how2, words.how3].map((text) => el('li', {}, text))),
      ),
      data.storeName && basketLines(data),
    ],
    [payButton(data), backButton()],
  ],
  basket: (data) => [
    [el('h1', {}, words.basket), el('small', {}, data.storeName), notice('fail', words.failed), basketLines(data)],
    [payButton(data), backButton()],
  ],
  order: ({ receipts }) => [
    [
      el('h1', {}, words.receipts),
      notice('thanks', words.thanks),
      ...receipts.map(receipt),
      receipts.length === 0 && el('p', { className: 'empty' }, words.noReceipts),
    ],
    [backButton()],
  ],
};

async function refresh() {
  const data = await api('Basket/Get');
  const isRead = data.responseCode === '00';
  const [content, foot] = isRead
    ? views[document.body.className](data)
    : [[el('p', { className: 'empty' }, data.message)], [backButton()]];
  document.body.replaceChildren(el('main', {}, ...content), el('footer', {}, ...foot));
  if (!isRead) return;
  command(`updateQty?${data.count}`);
  command(`updateOrderQty?${data.receipts.length}`);
}

addEventListener('load', refresh);
