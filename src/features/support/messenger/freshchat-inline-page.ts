import type { ChatRoomConfig } from '@/records/chat-room';

/** As a literal that can end neither itself nor the script around it. */
const literal = (text = '') => JSON.stringify(text ?? '').replace(/</g, '\\u003c');

/** A page that loads the chat bot's widget from `host` and opens it, without the widget's own launcher icon. */
export const FreshchatInlinePage = (room: ChatRoomConfig, host: string): string => `<!DOCTYPE html>
<html lang="en">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<title>Document</title>
</head>
<body>
<script>
(function (d, w, start) {
  function removeIcons() {
    var icons = d.querySelectorAll('#mobile-chat-container i.fa.fa-comments');
    icons.forEach(function (icon) { icon.remove(); });
    return icons.length > 0;
  }
  d.addEventListener('DOMContentLoaded', function () {
    var timer = w.setInterval(function () { if (removeIcons()) w.clearInterval(timer); }, 100);
  });
  if (d.getElementById('spd-busns-spt')) return;
  var widget = d.createElement('script');
  widget.id = 'spd-busns-spt';
  widget.async = true;
  widget.src = ${literal(`${host}/assets/share/js/freshbots.min.js`)};
  widget.setAttribute('data-self-init', 'false');
  widget.setAttribute('data-init-type', 'opt');
  widget.setAttribute('data-client', ${literal(room.dataHash)});
  widget.setAttribute('data-bot-hash', ${literal(room.dataBotHash)});
  widget.setAttribute('data-env', ${literal(room.chatroomEnv)});
  widget.setAttribute('data-region', ${literal(room.chatroomRegion)});
  widget.addEventListener('load', start, { once: true });
  var first = d.getElementsByTagName('script')[0];
  first.parentNode.insertBefore(widget, first);
})(document, window, function () {
  Freshbots.initiateWidget(
    { autoInitChat: false, getClientParams: function () { return {}; } },
    function () { Freshbots.showWidget(true); },
    function () {}
  );
});
</script>
</body>
</html>`;
