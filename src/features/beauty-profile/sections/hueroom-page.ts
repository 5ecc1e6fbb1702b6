/** The web shop's page about Hueroom. Hong Kong's serves every market. */
export const HUEROOM_PAGE = '/zh-hk/my_hueroom?appwebview=true';
