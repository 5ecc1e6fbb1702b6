import type { Context } from 'hono';

// The player's own protocol: the app starts and stops a video with messages.
const script = `const video=document.querySelector('video');addEventListener('message',({data})=>{
try{const {func}=JSON.parse(data);if(func==='playVideo')video.play();if(func==='pauseVideo')video.pause()}catch{}})`;

/** Stands in for YouTube's player. All videos play one film, behind the banner that has the video's id. */
export function videoPlayer(c: Context): Response {
  const isOn = (name: string) => c.req.query(name) === '1';
  const options = [
    c.req.query('controls') !== '0' && 'controls',
    isOn('autoplay') && 'autoplay',
    isOn('mute') && 'muted',
    isOn('loop') && 'loop',
  ];
  const poster = `/medias/banners/${encodeURIComponent(c.req.param('id') ?? '')}.svg`;
  return c.html(`<!DOCTYPE html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>Video</title>
<style>body{margin:0;background:#000}video{display:block;width:100%;height:100vh;object-fit:cover}</style>
<video src="/medias/videos/stream.mp4" poster="${poster}" playsinline preload="none" ${options.filter(Boolean).join(' ')}></video>
<script>${script}</script>`);
}
