import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { StillCamera, type StillCameraHandle } from '@/platform/still-camera';
import { Button } from '../buttons/Button';
import { Barcode } from '../codes/Barcode';
import { QrCode } from '../codes/QrCode';
import { Countdown } from '../countdown/Countdown';
import { HtmlContentView } from '../html/HtmlContentView';
import { HtmlFrame } from '../html/HtmlFrame';
import { Switch } from '../inputs/Switch';
import { Card } from '../layout/Card';
import { AppMap } from '../map/AppMap';
import { type Region, regionOf } from '../map/region';
import { ResendCode } from '../one-time-code/ResendCode';
import { useOneTimeCode } from '../one-time-code/use-one-time-code';
import { VerificationCodeInput } from '../one-time-code/VerificationCodeInput';
import { RisingToast } from '../overlays/RisingToast';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing } from '../tokens/design-tokens';
import { VideoPlayer } from '../video/VideoPlayer';

const markup = `<h3>Night cream</h3><p><b>Rich</b>, <i>calming</i> &amp; <u>fragrance&nbsp;free</u>.<br>
Read the <a href="https://brand.example/terms">terms of the offer</a>.</p><ol><li>Cleanse<li>Apply<ul><li>to face and neck</ul></ol>`;

const hostile = `<p>Hostile content</p><script>window.ReactNativeWebView.postMessage('{"text":"script"}'); document.body.append('Ran')</script>
<img src="data:," alt="" onerror="document.body.append('Ran')"><meta http-equiv="refresh" content="0;url=https://evil.example">
<a href="javascript:document.body.append('Ran')">A trap</a><details><summary>More</summary><div style="height:300px">Tall</div></details>`;

function Html() {
  const [isHostile, setIsHostile] = useState(false);
  const [heard, setHeard] = useState<string[]>([]);
  const addEvent = (text: string) => setHeard((before) => [...before, text]);
  return (
    <Card title="HTML as native text, and in a frame">
      <HtmlContentView source={markup} onLinkPress={addEvent} />
      <Switch label="With scripts in the content" isOn={isHostile} onChange={setIsHostile} />
      <HtmlFrame
        aria-label="Framed content"
        html={isHostile ? hostile + markup : markup}
        customScript={isHostile ? 'postToApp("own script")' : undefined}
        onLinkPress={addEvent}
        onMessage={addEvent}
      />
      <CustomText variant="caption">{`Heard: ${heard.join(', ')}`}</CustomText>
    </Card>
  );
}

function OneTimeCode() {
  const [until] = useState(() => Date.now() + 2 * 3600_000);
  const [code, setCode] = useState('');
  const { request, canRequest, secondsLeft } = useOneTimeCode(async () => ({ smsTimespan: 10_000 }));
  return (
    <Card title="Countdown and one-time code">
      <Countdown until={until} now={Date.now} color={Palette.text} />
      <VerificationCodeInput onCodeChange={setCode} isError={code.startsWith('0')} />
      <ResendCode canResend={canRequest} secondsLeft={secondsLeft} onResend={request} />
    </Card>
  );
}

const stores = [
  { title: 'Harbour store', coordinate: { latitude: 22.2951, longitude: 114.1694 } },
  { title: 'Park store', coordinate: { latitude: 22.3009, longitude: 114.1718 } },
  { title: 'Station store', coordinate: { latitude: 22.2975, longitude: 114.1762 } },
].map((store, index) => ({ ...store, id: store.title, label: String(index + 1) }));
const allStores = regionOf(stores.map(({ coordinate }) => coordinate));

function Maps() {
  const [selectedId, select] = useState<string>();
  const [moved, setMoved] = useState<Region>();
  const centre = moved ? `${moved.latitude.toFixed(4)}, ${moved.longitude.toFixed(4)}` : 'not moved';
  return (
    <Card title="Map">
      <AppMap
        aria-label="Stores"
        region={allStores}
        markers={stores}
        selectedId={selectedId}
        onMarkerPress={select}
        onRegionChange={setMoved}
        userPosition={{ latitude: 22.2972, longitude: 114.1722 }}
        style={styles.tall}
      />
      <CustomText variant="caption">{`Centre: ${centre}`}</CustomText>
      <AppMap aria-label="The centre, still" region={moved ?? allStores} hasCentrePin isStill style={styles.low} />
    </Card>
  );
}

function CameraAndVideo() {
  const camera = useRef<StillCameraHandle>(null);
  const [hasCamera, setHasCamera] = useState(false);
  const [hasVideo, setHasVideo] = useState(false);
  const takePicture = () =>
    camera.current?.takePicture({ width: 400 }).then(
      ({ width, height, base64 }) => Toast.show(`${width} × ${height}: ${base64.slice(0, 4)}…`),
      () => Toast.show('No picture'),
    );
  return (
    <Card title="Camera and video">
      <Switch label="Camera" isOn={hasCamera} onChange={setHasCamera} />
      {hasCamera && (
        <>
          <View style={styles.tall}>
            <StillCamera
              ref={camera}
              onReady={() => Toast.show('Camera ready')}
              onError={() => Toast.show('No camera')}
            />
          </View>
          <Button label="Take a picture" onPress={takePicture} />
        </>
      )}
      <Switch label="A video that is missing" isOn={hasVideo} onChange={setHasVideo} />
      {hasVideo && <VideoPlayer url="/missing.mp4" isPlaying isMuted hasControls style={styles.tall} />}
    </Card>
  );
}

function Collected() {
  const [count, setCount] = useState(0);
  return (
    <Card title="Rising toast">
      <Button label="Collect" onPress={() => setCount(count + 1)} />
      <RisingToast text="Collected" count={count} />
    </Card>
  );
}

export const SharedPiecesGallery = () => (
  <>
    <Html />
    <Card title="QR code and barcode">
      <QrCode value="2599 1234 5678" size={140} />
      <Barcode value="M2599123456789" />
    </Card>
    <OneTimeCode />
    <Maps />
    <CameraAndVideo />
    <Collected />
  </>
);

const styles = StyleSheet.create({
  tall: { height: 280, borderRadius: Spacing.rounded.small, overflow: 'hidden' },
  low: { height: 120, borderRadius: Spacing.rounded.small },
});
