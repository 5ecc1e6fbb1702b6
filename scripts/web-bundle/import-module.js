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

module.exports = (id) => {
  const { files, needs } = globalThis.__scriptFiles;
  const addresses = (needs[id] ?? []).map((index) => `/_expo/static/js/web/${files[index]}`);
  return Promise.all(addresses.map((one) => fetched.get(one) ?? fetchScript(one))).then(() => require.importAll(id));
};
