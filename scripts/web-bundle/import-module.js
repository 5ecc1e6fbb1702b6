// Replaces `import()` in the exported browser app. Expo's own helper supports one file for each module only, and would
// run a module before the files of its imports have loaded.

const fetched = new Map();

/** The file that last threw an error while it ran. */
let faulty;
addEventListener('error', ({ filename }) => {
  faulty = filename;
});

function fetchScript(address) {
  const arrival = new Promise((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), { src: address });
    script.onerror = () => {
      // Removed, so that the next attempt requests it again.
      fetched.delete(address);
      script.remove();
      reject(new Error(`${address} did not arrive`));
    };
    script.onload = () => {
      if (faulty !== script.src) return resolve();
      faulty = undefined;
      // Cut off, or a page of the server in its place. The browser may have stored it, and would use it again.
      const reply = fetch(address, { cache: 'reload' });
      reply.then((one) => one.text()).then(script.onerror, script.onerror);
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
  // The frame loads first, alone: it is rendered while the first screen's file follows.
  const frame = addresses.find((address) => address.includes('/frame-'));
  if (frame) await arrival(frame);
  await Promise.all(addresses.map(arrival));
  return require.importAll(id);
}

/** The module of the language that was requested last. */
let language;
let wantsLaterTexts = false;

/** Merges the later texts into the record from which the app reads the early ones: see split-texts.js. */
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
