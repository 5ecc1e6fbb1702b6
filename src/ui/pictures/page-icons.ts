// All icons that the app uses: those of the start, and more for the pages after it.

export { default as ban } from 'lucide/dist/esm/icons/ban.mjs';
export { default as brush } from 'lucide/dist/esm/icons/brush.mjs';
export { default as contrast } from 'lucide/dist/esm/icons/contrast.mjs';
export { default as droplet } from 'lucide/dist/esm/icons/droplet.mjs';
export { default as droplets } from 'lucide/dist/esm/icons/droplets.mjs';
export { default as egg } from 'lucide/dist/esm/icons/egg.mjs';
export { default as smile } from 'lucide/dist/esm/icons/face-slightly-smiling.mjs';
export { default as fileText } from 'lucide/dist/esm/icons/file-text.mjs';
export { default as flask } from 'lucide/dist/esm/icons/flask-conical.mjs';
export { default as flower } from 'lucide/dist/esm/icons/flower-2.mjs';
export { default as lightbulb } from 'lucide/dist/esm/icons/lightbulb.mjs';
export { default as moon } from 'lucide/dist/esm/icons/moon.mjs';
export { default as package } from 'lucide/dist/esm/icons/package.mjs';
export { default as palette } from 'lucide/dist/esm/icons/palette.mjs';
export { default as party } from 'lucide/dist/esm/icons/party-popper.mjs';
export { default as scanFace } from 'lucide/dist/esm/icons/scan-face.mjs';
export { default as signature } from 'lucide/dist/esm/icons/signature.mjs';
export { default as soap } from 'lucide/dist/esm/icons/soap-dispenser-droplet.mjs';
export { default as sparkles } from 'lucide/dist/esm/icons/sparkles.mjs';
export { default as spray } from 'lucide/dist/esm/icons/spray-can.mjs';
export { default as stethoscope } from 'lucide/dist/esm/icons/stethoscope.mjs';
export { default as sun } from 'lucide/dist/esm/icons/sun.mjs';
export { default as trophy } from 'lucide/dist/esm/icons/trophy.mjs';
export { default as userPlus } from 'lucide/dist/esm/icons/user-plus.mjs';
export { default as userRound } from 'lucide/dist/esm/icons/user-round.mjs';
export { default as video } from 'lucide/dist/esm/icons/video.mjs';
export * from './icons';
