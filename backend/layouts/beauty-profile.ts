import type { Call } from '../call';
import { asText, type Text } from '../shop/languages';
import { readTable } from '../shop/table';
import { module } from './home-modules';
import { texts } from './layout';

// A name, then its words in English, Chinese, Thai, Indonesian and Vietnamese.
const words = new Map(
  readTable(`
title|Your Beauty Profile|你的美妝檔案|โปรไฟล์ความงามของคุณ|Profil Kecantikan Anda|Hồ sơ làm đẹp của bạn
description|Find what suits your skin.|找出最適合你的選擇。|ค้นหาสิ่งที่เหมาะกับผิวคุณ|Temukan yang cocok.|Tìm điều hợp với da bạn.
summary|All your results in one place|所有結果，一目了然|รวมทุกผลไว้ที่เดียว|Semua hasil di satu tempat|Mọi kết quả ở một nơi
view|View|查看|ดู|Lihat|Xem
start|Start|開始|เริ่ม|Mulai|Bắt đầu
glowscanLab|Analyse your skin|分析你的肌膚|วิเคราะห์ผิวของคุณ|Analisis kulit Anda|Phân tích làn da
glowscanLab.name|Glowscan Lab|Glowscan Lab|Glowscan Lab|Glowscan Lab|Glowscan Lab
glowscanLab.result|Picked for your skin|為你的肌膚挑選|เลือกเพื่อผิวคุณ|Untuk kulit Anda|Chọn cho da bạn
foundationFinder|Find your shade|找出你的色號|หาเฉดของคุณ|Cari warna Anda|Tìm tông của bạn
foundationFinder.name|Foundation|粉底|รองพื้น|Foundation|Kem nền
foundationFinder.result|Your skin tone|你的膚色|สีผิวของคุณ|Warna kulit Anda|Tông da của bạn
tintly|Try on a colour|試試新色彩|ลองสีใหม่|Coba warna baru|Thử màu mới
tintly.name|Tintly|Tintly|Tintly|Tintly|Tintly
tintly.result|You have tried on|你已試過|คุณลองแล้ว|Sudah dicoba|Bạn đã thử
myHueroom|Find your season|找出你的季節色彩|ค้นหาฤดูของคุณ|Temukan musim Anda|Tìm mùa của bạn
myHueroom.name|Hueroom|Hueroom|Hueroom|Hueroom|Hueroom
myHueroom.result|Your season|你的季節|ฤดูของคุณ|Musim Anda|Mùa của bạn
`).map(([name, ...text]) => [name, asText(text)]),
);

// The backgrounds of the first two brief cards are dark, because the app's texts on them are white.
const services = [
  { id: 'glowscanLab', motif: 'lab', colour: 'CFEAFB', brief: '1F6C8E', glowscanStep: ['activate', 'moisturize'] },
  { id: 'foundationFinder', motif: 'foundation', colour: 'F9E3D3', brief: '96623F' },
  { id: 'tintly', motif: 'tintly', colour: 'FFE3EE', brief: 'FFD3E4' },
  { id: 'myHueroom', motif: 'hueroom', colour: 'E9E4FA', brief: 'E9E4FA' },
];

/** The card that leads to the beauty services. Only Hong Kong has Hueroom. */
export function beautyProfileCard(call: Call) {
  const say = (name: string) => texts(call, words.get(name) as Text);
  const drawn = (file: string) => {
    const uri = `${call.origin}/medias/profile/${file}`;
    return texts(call, [uri, uri, uri, uri, uri]);
  };
  const offered = services.filter(({ id }) => id !== 'myHueroom' || call.market.id === 'tvyhk');
  return module('beautyProfileModule', {
    title: say('title'),
    description: say('description'),
    summaryTitle: say('title'),
    summaryTitleIconUri: drawn('summary.svg'),
    summaryDescription: say('summary'),
    summaryBtnText: say('view'),
    itemList: offered.map(({ id, motif, colour, brief, glowscanStep }) => ({
      id,
      glowscanStep,
      uri: drawn(`capsule.svg?colour=${colour}&motif=${motif}`),
      btnText: say(id),
      briefIconUri: drawn(`badge.svg?motif=${motif}`),
      briefBackgroundUri: drawn(`field.svg?colour=${brief}`),
      briefTitle: say(id),
      briefBtnText: say('start'),
      summaryTitle: say(`${id}.name`),
      summaryIconUri: drawn(`${motif}.svg`),
      summaryBackgroundUri: drawn(`ground.svg?colour=${colour}`),
      summaryDescription: say(`${id}.result`),
    })),
  });
}
