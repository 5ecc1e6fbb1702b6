// What `import()` becomes in the exported browser app. Expo's own helper knows one file a module, and would run a
// module before the files of its imports have come.

const fetched = new Map();

function fetchScript(address) {
  const arrival = new Promise((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), { src: address, onload: resolve });
    script.onerror = () => {
      // Forgotten, so that the next try asks again.
      fetched.delete(address);
      script.remove();
      reject(new Error(`${address} did not arrive`));
    };
    document.head.append(script);
  });
  fetched.set(address, arrival);
  return arrival;
}

async function load(id) {
  const { files, needs } = globalThis.__scriptFiles;
  const addresses = (needs[id] ?? []).map((index) => `/_expo/static/js/web/${files[index]}`);
  const arrival = (address) => fetched.get(address) ?? fetchScript(address);
  // The frame has the link to itself: it is drawn while the first screen's file follows.
  const frame = addresses.find((address) => address.includes('/frame-'));
  if (frame) await arrival(frame);
  await Promise.all(addresses.map(arrival));
  return require.importAll(id);
}

/** The module of the language that was asked for last. */
let language;
let wantsLaterTexts = false;

/** The later texts join the record that the app reads the early ones from: see split-texts.js. */
async function completeTexts(id) {
  const [early, later] = await Promise.all([load(id), load(globalThis.__scriptFiles.laterTexts[id])]);
  Object.assign(early.default, later.default);
}

module.exports = async (id) => {
  const { laterTexts, showLaterTexts } = globalThis.__scriptFiles;
  const isLanguage = id in laterTexts;
  const showsLaterTexts = showLaterTexts.includes(id);
  if (isLanguage) language = id;
  wantsLaterTexts ||= showsLaterTexts;
  const completes = wantsLaterTexts && language !== undefined && (isLanguage || showsLaterTexts);
  const [loaded] = await Promise.all([load(id), completes && completeTexts(language)]);
  return loaded;
};
