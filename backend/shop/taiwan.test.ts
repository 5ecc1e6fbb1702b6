import { inLanguage } from './languages';

test.each([
  ['男士潔面乳', '男士洗面乳'],
  ['潔面後塗上爽膚水', '潔顏後塗上化妝水'],
  ['請輸入電郵地址', '請輸入電子郵件'],
])('%s is %s in Taiwan', (hongKongs, taiwans) => {
  const text = ['', hongKongs, '', '', ''] as const;
  expect(inLanguage(text, 'zh_TW')).toBe(taiwans);
  expect(inLanguage(text, 'zh_HK')).toBe(hongKongs);
});
