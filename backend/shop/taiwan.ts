// The stand-in's Chinese is Hong Kong's. Taiwan writes the same characters but has words of its own for many things.
const words = `
風筒=吹風機 直髮夾=直髮器 啫喱面霜=凝凍面霜 啫喱=凝膠 啞光=霧面 暗啞=暗沉 暗瘡=痘痘 色斑=斑點 幼紋=細紋 胭脂=腮紅 定妝粉=蜜粉
潔面乳=洗面乳 潔面凝膠=洗面凝膠 潔面泡沫=洗面慕斯 潔面儀=洗臉機 潔面=潔顏 洗面=洗臉 面部=臉部 爽膚水=化妝水 爽膚=化妝水
面膜貼=片狀面膜 磨砂膏=去角質霜 潤唇膏=護唇膏 化妝掃=化妝刷 洗髮露=洗髮精 沐浴露=沐浴乳 剃鬚泡沫=刮鬍泡 剃鬚=刮鬍 暖水=溫水 透明質酸=玻尿酸
搓手液=乾洗手 膠布=OK繃 尿片=尿布 紙巾=面紙 衛生巾=衛生棉 補充裝=補充包 朱古力=巧克力 車厘子=櫻桃 深啡=深咖啡
護膚程序=保養步驟 護膚=保養 貼士=訣竅 推介=推薦 心水之選=最愛 心水好物=喜愛的好物 至愛=最愛 最襯你=最適合您 更襯你=更適合您 你=您
積分=點數 換領=兌換 獎賞=獎勵 現金券=抵用券 禮品卡=禮物卡 尊尚=尊榮 會籍=會員資格 迎新禮物=入會禮 出糧日=發薪日
件價錢=件 減10%=享9折 減20%=享8折 分店=門市 網店=網路商店 網上銀行=網路銀行 網上=線上 網絡=網路 便利店=超商 收銀處=櫃檯 收銀員=結帳人員
直送貨品=直送商品 貨品=商品 產品=商品 售罄=售完 落單=下單 結賬=結帳 扣帳卡=金融卡 扣賬卡=金融卡 賬=帳 找續=找零 送貨上門=宅配到府 送貨=配送 自取=取貨
速遞員=送貨員 速遞=快遞 即日=當天 藥劑師=藥師 藥房=藥局 電郵地址=電子郵件 電郵=電子郵件 短訊=簡訊 私隱政策=隱私權政策 私隱=隱私 相片=照片
二維碼=QR碼 郵政編碼=郵遞區號 剔選=勾選 甚麼=什麼 度身=量身 多謝惠顧=謝謝光臨 多謝=謝謝 逢星期=每週 星期日=週日 尚餘=還剩 毋須=無須 過百=上百
`;

const taiwans = new Map(words.match(/[^\s=]+=[^\s=]+/g)?.map((pair) => pair.split('=') as [string, string]));
// The longest first, as some begin with another.
const known = new RegExp([...taiwans.keys()].sort((a, b) => b.length - a.length).join('|'), 'g');

export const asInTaiwan = (text: string): string => text.replace(known, (word) => taiwans.get(word) ?? word);
