import { type MarketCode, markets } from '../markets';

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

const allMarkets = (environment: Environment, crashReports: string): Build => ({
  environment,
  crashReports,
  // Shoppers of the other markets do not wait.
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

const forOneMarket = (Object.keys(markets) as MarketCode[]).flatMap((market) =>
  Object.entries(markets[market].builds).map(([environment, facts]) => {
    const [crashReports, customer, event, layout, partnerName, appGroup] = facts;
    const waitingRoom = room(customer, event, layout);
    return [`${market}_${environment}`, { market, environment, crashReports, waitingRoom, partnerName, appGroup }];
  }),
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
