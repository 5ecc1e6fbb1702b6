interface FramePage {
  html: string;
  customStyle: string;
  customScript: string;
  viewportContent: string;
  /** Marks the messages of our script. Embedded players can post messages too, but don't know it. */
  key: string;
}

interface FrameMessage {
  height?: number;
  link?: string | null;
  text?: string;
}

// The height of the body, not of the page, which is never lower than its frame.
const script = ({ key, customScript }: FramePage) => `(function () {
  document.currentScript.remove();
  function send(message) {
    message.key = ${JSON.stringify(key)};
    window.ReactNativeWebView.postMessage(JSON.stringify(message));
  }
  function postToApp(text) { send({ text: String(text) }); }
  function sendHeight() { send({ height: Math.ceil(document.body.getBoundingClientRect().height) }); }
  window.addEventListener('click', function (event) {
    var link = event.target.closest('a, area');
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    send({ link: link.getAttribute('href') });
  });
  window.addEventListener('load', sendHeight);
  window.addEventListener('DOMContentLoaded', function () {
    new ResizeObserver(sendHeight).observe(document.body);
    sendHeight();
  });
  window.addEventListener('DOMContentLoaded', function () { ${customScript}
  });
})();`;

const policy = "script-src 'none'; object-src 'none'; form-action 'none'; base-uri 'none'";

const baseStyle = `html,body{margin:0!important;height:auto!important;min-height:0!important}html{overflow:hidden}
body{display:flow-root;font-family:Rubik,system-ui,sans-serif;overflow-wrap:break-word}
img,iframe,video{max-width:100%}img{height:auto}`;

/** A meta element could redirect the frame to another site, which no policy forbids. */
const withoutMeta = (html: string) => html.replace(/<meta\b/gi, '<wbr hidden ');

/** The page around a piece of HTML. A policy applies from its position on: our script runs, none after it does. */
export const framePage = (page: FramePage): string =>
  `<!DOCTYPE html><meta charset="utf-8"><meta name="viewport" content="${page.viewportContent}">
<script>${script(page)}</script>
<meta http-equiv="Content-Security-Policy" content="${policy}">
<style>${baseStyle}${page.customStyle}</style><body>${withoutMeta(page.html)}`;

/** A message of our script; undefined for anything else that is posted. */
export function readFrameMessage(data: string, key: string): FrameMessage {
  try {
    const message = JSON.parse(data);
    return message?.key === key ? message : {};
  } catch {
    return {};
  }
}
