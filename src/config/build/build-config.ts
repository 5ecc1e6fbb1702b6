import { currentStore } from '@/store/current-store';
import { type MarketCode, type MarketFacts, marketOf, markets } from '../markets';
import { backendUrl, buildSettings } from './build-settings';
import { type BuildName, buildNameOf, builds, type Environment, type WaitingRoom } from './builds';

export { backendUrl } from './build-settings';

/**
 * The name of the build: `hk_sit`, `tw_huawei_prod` and so on, or one of the three test builds for all markets. Only
 * this room reads it: everywhere else the chosen market counts, and `BuildConfig` tells the stage.
 */
export const APP_ENVIRONMENT: string = process.env.EXPO_PUBLIC_APP_ENVIRONMENT ?? 'hk_sit';

/** The settings of one build. A service that a build does not use has empty texts, not missing fields. */
export interface MarketBuildConfig {
  environment: { appVersion: string; appEnvironment: Environment; appTarget: string; country: string };
  config: {
    general: { language?: string; currency?: string; insider: { partnerName: string; appGroup: string } };
    applePay: { checkout: { merchantId: string; countryCode: string; currencyCode: string; buLabel: string } };
    androidPay: {
      checkout: {
        gatewayName: string;
        homeDeliveryMerchantId: string;
        cvsMerchantId: string;
        clickAndCollectMerchantId: string;
      };
    };
    momoPay: {
      checkout: {
        merchantname: string;
        merchantcode: string;
        merchantnamelabel: string;
        description: string;
        appScheme: string;
        action: string;
      };
    };
    sentry: { dsn: string; environment: string };
    /** By market id in the test builds for all markets. */
    queue_it: WaitingRoom | Partial<Record<string, WaitingRoom>>;
    aes: { key: string; salt: string };
    applFlyer: { devKey: string; appId: string };
  };
}

const momoMerchant = 'Tolvary Vietnam E-Store';

function wallets(market: MarketCode | undefined, environment: Environment) {
  const { currency = '', applePayLabel = '' }: Partial<MarketFacts> = market ? markets[market] : {};
  // Taiwan's preprod build has the merchant id alone.
  const applePay = applePayLabel !== '' && !(market === 'tw' && environment === 'preprod');
  const cards = market === 'sg' || ((market === 'hk' || market === 'tw') && environment !== 'preprod');
  const cardIds = cards ? buildSettings.cardGatewayMerchantIds : undefined;
  const momo = market === 'vn';
  const momoCode = (momo && buildSettings.momoMerchantCode) || '';
  return {
    applePay: {
      checkout: {
        merchantId: (applePayLabel && buildSettings.applePayMerchantId) || '',
        countryCode: applePay && market ? market.toUpperCase() : '',
        currencyCode: applePay ? currency : '',
        buLabel: applePay ? applePayLabel : '',
      },
    },
    androidPay: {
      checkout: {
        gatewayName: cards ? 'cybersource' : '',
        homeDeliveryMerchantId: cardIds?.homeDelivery ?? '',
        cvsMerchantId: cardIds?.cvs ?? '',
        clickAndCollectMerchantId: cardIds?.clickAndCollect ?? '',
      },
    },
    momoPay: {
      checkout: {
        merchantname: momo ? momoMerchant : '',
        merchantcode: momoCode,
        merchantnamelabel: momo ? momoMerchant : '',
        description: momo ? 'TVYVN E-Store Orders' : '',
        appScheme: momoCode.toLowerCase(),
        action: momo ? 'gettoken' : '',
      },
    },
  };
}

function createBuild(name: BuildName): MarketBuildConfig {
  const { market, environment, crashReports, waitingRoom, partnerName, appGroup } = builds[name];
  const facts = market && markets[market];
  return {
    environment: {
      appVersion: name === 'ph_prod' ? '3.0.1' : (facts?.appVersion ?? '10.0.0'),
      appEnvironment: environment,
      appTarget: market ? `tolvar_${market}` : 'tolvary',
      country: market?.toUpperCase() ?? 'my',
    },
    config: {
      general: {
        language: facts?.language,
        currency: facts?.currency,
        insider: { partnerName, appGroup: `group.com.kbk.useinsider.${appGroup}` },
      },
      ...wallets(market, environment),
      sentry: { dsn: buildSettings.sentryDsn ?? '', environment: crashReports },
      queue_it: waitingRoom,
      aes: buildSettings.aes,
      applFlyer: { devKey: buildSettings.attributionKey ?? '', appId: buildSettings.attributionAppId ?? '' },
    },
  };
}

const created = new Map<BuildName, MarketBuildConfig>();

/** Unknown environments get the test build for all markets. */
export function findBuild(environment: string): MarketBuildConfig {
  const name = buildNameOf(environment) ?? 'UAT';
  const build = created.get(name) ?? createBuild(name);
  created.set(name, build);
  return build;
}

export const BuildConfig = {
  SIT: 'SIT',
  UAT: 'UAT',
  PREPROD: 'PREPROD',
  /** The settings of this build, the same object at every call. */
  getConfig: (): MarketBuildConfig['config'] => findBuild(APP_ENVIRONMENT).config,
  /** The settings of the chosen market at this build's stage: its wallets and its waiting room. */
  getMarketConfig: (): MarketBuildConfig['config'] => {
    const market = marketOf(currentStore.region());
    return market ? findBuild(`${market}_${BuildConfig.getStage()}`).config : BuildConfig.getConfig();
  },
  getStage: (): Environment => findBuild(APP_ENVIRONMENT).environment.appEnvironment,
  isForAllMarkets: (): boolean => findBuild(APP_ENVIRONMENT).environment.appTarget === 'tolvary',
  /** The splash page of this one build lists the steps of the start. */
  isTraced: (): boolean => APP_ENVIRONMENT === BuildConfig.SIT,
  /** The first start of some builds does not ask for the market. */
  asksForMarket: (): boolean => !EnvConstants.env.skipRegionSelection.includes(APP_ENVIRONMENT),
} as const;

/** Constants of the build. */
export const EnvConstants = {
  env: {
    /** Builds that do not ask for the market at their first start. */
    skipRegionSelection: [] as string[],
    production: Object.keys(markets).flatMap((market) => [`${market}_prod`, `${market}_huawei_prod`]),
  },
  /** Base of the links that shoppers share; `{bu}` is replaced by the market id. */
  get INTERNAL_SHARE_API() {
    return `${backendUrl('share')}/{bu}`;
  },
  /** Base of the images and documents whose paths the commerce backend sends. */
  TOLVARY_IMAGE: () => backendUrl('media'),
  get FOUNDATION_FINDER_KOLT_API_DOMAIN() {
    return `${backendUrl('foundationFinder')}/`;
  },
};
