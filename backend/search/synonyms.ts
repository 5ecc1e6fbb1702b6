const gifts = 'present 禮盒 送禮 kado hộp quà';

/** What shoppers also call the products of a category, in any language. */
export const synonyms: Partial<Record<string, string>> = {
  shampoo: '洗頭水 洗髮水',
  nappies: 'diapers 紙尿褲',
  suncare: 'sunblock 太陽油',
  moisturisers: 'moisturizer',
  'men-cream': 'moisturizer',
  masks: 'มาส์ก',
  'lip-tint': 'lip gloss',
  'nail-polish': 'nail varnish',
  'hair-colour': 'hair dye',
  plasters: 'bandages',
  'pain-patch': 'pain relief',
  'perfume-gift': gifts,
  'bath-gift': gifts,
  'skincare-gift': gifts,
};
