import { colorLayers, guideLayers, MODEL_GROUND, modelLayers } from './face';
import { FRAME, frameWithin, type Layer, WATERMARK } from './layers';
import type { Look, Source } from './types';

/** Canvas pixels for one unit of the frame. */
export const SCALE = 2;

export interface Scene {
  source: Source;
  video?: HTMLVideoElement;
  look: Look;
  isComparing?: boolean;
  /** For a photo or a recording: the watermark instead of the guide. */
  isKept?: boolean;
}

function drawLayers(pen: CanvasRenderingContext2D, layers: Layer[]): void {
  for (const { d, color, opacity, width } of layers) {
    Object.assign(pen, { globalAlpha: opacity, fillStyle: color, strokeStyle: color, lineCap: 'round' });
    pen.lineWidth = width ?? 1;
    if (width) pen.stroke(new Path2D(d));
    else pen.fill(new Path2D(d));
  }
  pen.globalAlpha = 1;
}

function drawVideo(pen: CanvasRenderingContext2D, video: HTMLVideoElement, isMirrored: boolean): void {
  const { x, y, width, height } = frameWithin({ width: video.videoWidth, height: video.videoHeight });
  pen.save();
  if (isMirrored) pen.transform(-1, 0, 0, 1, FRAME.width, 0);
  pen.drawImage(video, x, y, width, height, 0, 0, FRAME.width, FRAME.height);
  pen.restore();
}

export function drawScene(canvas: HTMLCanvasElement, { source, video, look, isComparing, isKept }: Scene): void {
  const pen = canvas.getContext('2d');
  if (!pen) return;
  const wearing = (worn: Look) => (source === 'model' ? [...MODEL_GROUND, ...modelLayers(worn)] : colorLayers(worn));
  pen.setTransform(SCALE, 0, 0, SCALE, 0, 0);
  if (source !== 'model') {
    if (!video?.videoWidth) return;
    drawVideo(pen, video, source === 'front');
  }
  pen.save();
  if (isComparing) {
    drawLayers(pen, wearing({}));
    pen.clip(new Path2D(`M${FRAME.width / 2} 0H${FRAME.width}V${FRAME.height}H${FRAME.width / 2}Z`));
  }
  drawLayers(pen, wearing(look));
  pen.restore();
  if (isKept) {
    Object.assign(pen, { font: '9px sans-serif', textAlign: 'center', fillStyle: '#8A7F80' });
    // Along the right edge: the saved looks crop an image's top and bottom.
    pen.transform(0, -1, 1, 0, FRAME.width - 16, FRAME.height / 2);
    pen.fillText(WATERMARK, 0, 0);
  } else if (source === 'front') drawLayers(pen, guideLayers);
}

export async function photoOf(scene: Scene): Promise<string> {
  if (scene.source !== 'model' && !scene.video?.videoWidth) throw new Error('The camera is not ready');
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: FRAME.width * SCALE, height: FRAME.height * SCALE });
  drawScene(canvas, { ...scene, isComparing: false, isKept: true });
  return canvas.toDataURL('image/jpeg', 0.9);
}

const LONGEST_RECORDING = 60_000;

/** Records a canvas. Returns the function that stops it and resolves with the video. */
export function record(canvas: HTMLCanvasElement, onEnd: () => void): () => Promise<Blob> {
  const recorder = new MediaRecorder(canvas.captureStream(24));
  const film = new Promise<Blob>((resolve) => {
    recorder.ondataavailable = ({ data }) => resolve(data);
  });
  recorder.onerror = onEnd;
  recorder.start();
  const limit = setTimeout(onEnd, LONGEST_RECORDING);
  return () => {
    clearTimeout(limit);
    if (recorder.state !== 'inactive') recorder.stop();
    for (const track of recorder.stream.getTracks()) track.stop();
    return film;
  };
}
