import type { MarketCode } from '../markets';

export type Environment = 'sit' | 'uat' | 'preprod' | 'prod';
export type BuildName = `${MarketCode}_${Environment}` | 'SIT' | 'UAT' | 'PREPROD';

export interface WaitingRoom {
  CUSTOMER_ID: string;
  QUEUE_IT_ALIAS_ID: string;
  QUEUE_IT_LAYOUT_NAME: string;
}

export interface Build {
  market?: MarketCode;
  environment: Environment;
  /** The environment name in the crash reports; not always the build's own. */
  crashReports: string;
  waitingRoom: WaitingRoom | Partial<Record<string, WaitingRoom>>;
  /** Account and app group at the marketing service. */
  partnerName: string;
  appGroup: string;
}

const room = (customer: string, event: string, layout: string): WaitingRoom => ({
  CUSTOMER_ID: customer,
  QUEUE_IT_ALIAS_ID: event,
  QUEUE_IT_LAYOUT_NAME: `PoC Layout ${layout}`,
});

/** Crash reports; waiting room: customer, event, layout; marketing service: account, app group. */
type Row = [string, string, string, string, string, string];

const rows: Record<`${MarketCode}_${Environment}`, Row> = {
  hk_sit: ['sit', 'kelbrookuat', 'hkmobileuatsale', 'HK', 'tolvaryhktest', 'hk.uat'],
  hk_uat: ['uat', 'kelbrookuat', 'hkmobileuatsale', 'HK', 'tolvaryhktest', 'hk.uat'],
  hk_preprod: ['preprod', 'kelbrookuat', 'hkmobileuatsale', 'HK', 'tolvaryhktest', 'hk.uat'],
  hk_prod: ['prod', 'kelbrook', 'hkmobilesale', 'HK', 'tolvaryhk', 'hk.prod'],
  tw_sit: ['sit', 'kelbrookuat', 'twmobileuatsale', 'TW UAT', 'tolvarytwtest', 'tw.uat'],
  tw_uat: ['uat', 'kelbrookuat', 'twmobileuatsale', 'TW UAT', 'tolvarytwtest', 'tw.uat'],
  tw_preprod: ['uat', 'kelbrookuat', 'twmobileuatsale', 'TW UAT', 'tolvarytwtest', 'tw.uat'],
  tw_prod: ['prod', 'kelbrook', 'twmobilesale', 'TW', 'tolvarytw', 'tw.appstore'],
  sg_sit: ['sit', 'kelbrook', 'sgmobileuatsale', 'SG', 'tolvarysgtest', 'sg.uat'],
  sg_uat: ['uat', 'kelbrook', 'sgmobileuatsale', 'SG', 'tolvarysgtest', 'sg.uat'],
  sg_preprod: ['preprod', 'kelbrook', 'sgmobileuatsale', 'SG', 'tolvarysgtest', 'sg.uat'],
  sg_prod: ['preprod', 'kelbrook', 'sgmobilesale', 'SG', 'tolvarysg', 'sg.appstore'],
  my_sit: ['sit', 'kelbrookuat', 'sitmyuatsalesapp', 'MY UAT', 'tolvarymytest', 'my.uat'],
  my_uat: ['uat', 'kelbrookuat', 'mymobileuatsale', 'MY UAT', 'tolvarymytest', 'my.uat'],
  my_preprod: ['preprod', 'kelbrook', 'mymobileuatsale', 'MY UAT', 'tolvarymy', 'my.appstore'],
  my_prod: ['prod', 'kelbrook', 'tolvarymymobile', 'MY UAT', 'tolvarymy', 'my.appstore'],
  th_sit: ['sit', 'kelbrookuat', 'thmobileuatsale', 'TH UAT', 'tolvarythtest', 'th.uat'],
  th_uat: ['uat', 'kelbrookuat', 'thmobileuatsale', 'TH UAT', 'tolvarythtest', 'th.uat'],
  th_preprod: ['preprod', 'kelbrookuat', 'thmobileuatsale', 'TH UAT', 'tolvarythtest', 'th.uat'],
  th_prod: ['prod', 'kelbrook', 'thmobilesale', 'TH', 'tolvaryth', 'th.appstore'],
  ph_sit: ['sit', 'kelbrookuat', 'phmobileuatsale', 'MY UAT', 'tolvaryphtest', 'ph.uat'],
  ph_uat: ['uat', 'kelbrookuat', 'phmobileuatsale', 'MY UAT', 'tolvaryphtest', 'ph.uat'],
  ph_preprod: ['preprod', 'kelbrook', 'phmobileuatsale', 'MY UAT', 'tolvaryphtest', 'ph.uat'],
  ph_prod: ['prod', 'kelbrook', 'phmobilesale', 'PH', 'tolvaryph', 'ph.appstore'],
  id_sit: ['sit', 'kelbrookuat', 'idmobileuatsale', 'ID UAT', 'tolvaryidtest', 'id.uat'],
  id_uat: ['uat', 'kelbrookuat', 'idmobileuatsale', 'ID UAT', 'tolvaryidtest', 'id.uat'],
  id_preprod: ['preprod', 'kelbrookuat', 'idmobileuatsale', 'ID UAT', 'tolvaryidtest', 'id.uat'],
  id_prod: ['prod', 'kelbrook', 'idmobilesale', 'ID', 'tolvaryid', 'id.appstore'],
  vn_sit: ['sit', 'kelbrookuat', 'vnmobileuatsale', 'VN', 'tolvaryvnuat', 'vn.uat'],
  vn_uat: ['uat', 'kelbrookuat', 'vnmobileuatsale', 'VN', 'tolvaryvnuat', 'vn.uat'],
  vn_preprod: ['preprod', 'kelbrook', 'tolvaryuatvmmobile', 'VN', 'tolvaryvnuat', 'vn.uat'],
  vn_prod: ['preprod', 'kelbrook', 'vnmobilesale', 'VN', 'tolvaryvn', 'vn.appstore'],
};

const allMarkets = (environment: Environment, crashReports: string): Build => ({
  environment,
  crashReports,
  waitingRoom: {
    tvyth: room('kelbrookuat', 'thmobileuatsale', 'MY UAT'),
    tvyid: room('kelbrookuat', 'idmobileuatsale', 'MY UAT'),
    tvymy: room('kelbrookuat', 'mymobileuatsale', 'MY UAT'),
    tvyph: room('kelbrookuat', 'phmobileuatsale', 'MY UAT'),
    tvysg: room('kelbrook', 'sgmobileuatsale', 'SG'),
  },
  partnerName: 'tolvaryapp',
  appGroup: 'my3.uat',
});

const forOneMarket = Object.entries(rows).map(
  ([name, [crashReports, customer, event, layout, partnerName, appGroup]]) => {
    const [market, environment] = name.split('_') as [MarketCode, Environment];
    return [
      name,
      { market, environment, crashReports, waitingRoom: room(customer, event, layout), partnerName, appGroup },
    ];
  },
);

export const builds: Record<BuildName, Build> = {
  ...Object.fromEntries(forOneMarket),
  SIT: allMarkets('sit', 'sit'),
  UAT: allMarkets('uat', 'uat'),
  PREPROD: allMarkets('preprod', 'uat'),
};

/**
 * The build that an environment names, if there is one. Builds for phones without Google's services share the settings
 * of their market's ordinary build.
 */
export function buildNameOf(environment: string): BuildName | undefined {
  const name = environment.replace(/_huawei_(sit|uat|prod)$/, '_$1');
  return Object.hasOwn(builds, name) ? (name as BuildName) : undefined;
}
