import { inFinderFolder } from '../addresses';

const SAMPLE = 'sample-portrait.svg';

/** Implements the scan page's protocol without a camera: three captures fail, the fourth works. */
export const testPage = (): string => `<!DOCTYPE html><meta name="viewport" content="width=device-width">
<body style="font-family:sans-serif;text-align:center"><h1>Emulation</h1><p id="status"></p>
<p>Please wait for a few seconds</p><img alt="" width="200" src="${inFinderFolder(SAMPLE)}"><p id="debug"></p>
<script>
var captures = 0, isPending = false;
function tell(status, wait, data) {
  setTimeout(function () {
    isPending = false;
    document.getElementById('status').textContent = status;
    window.ReactNativeWebView.postMessage(JSON.stringify({ status: status, data: data }));
  }, wait);
}
function captureProfilePic() {
  if (isPending) return;
  isPending = true;
  document.getElementById('debug').textContent = 'Capture ' + ++captures;
  if (captures <= 3) tell('UNLOAD', 1000);
  else tell('SCANNED', 200, { filename: '${SAMPLE}', imageurl: '${SAMPLE}' });
}
tell('SCANNING', 200);
tell('PROCESSING', 400);
</script>`;
