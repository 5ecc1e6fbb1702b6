import { spawn } from 'redux-saga/effects';
import { AddressSaga } from './address';
import { SplashSaga } from './advertisement';
import { AppConfigSaga } from './app-config';
import { AppDecorateSaga } from './app-decorate';
import { BankDaySaga } from './bank-day';
import { BankPromotionSaga } from './bank-promotion';
import { BiometricSaga } from './biometric';
import { BrandSaga } from './brand';
import { CartsSaga } from './cart';
import { CategorySaga } from './category';
import { CityPayWithPointSaga } from './citi-pay-with-point';
import { ContactUsSaga } from './contact-us';
import { CountrySaga } from './country';
import { CouponCodeSaga } from './coupon-code';
import { SampleSaga } from './coupon-list';
import { DeliverySaga } from './delivery';
import { DigitalReceiptListSaga } from './digital-receipt';
import { DiscoverSaga } from './discover';
import { EcouponvouchersSaga } from './e-coupon-voucher';
import { EGiftCardSaga } from './e-gift-card';
import { EPrepaySaga } from './e-prepay-card';
import { EWalletSaga } from './e-wallet';
import { startService } from './engine/start-service';
import type { Steps } from './engine/steps';
import { FlashsaleSaga } from './flash-sale';
import { FormsSaga } from './forms';
import { FoundationFinderSaga } from './foundation-finder';
import { FreeSampleSaga } from './free-sample';
import { GiftCardSaga } from './gift-card';
import { HomeSaga } from './home';
import { IdleMCouponSaga } from './idle-mcoupon';
import { InboxSaga } from './inbox';
import { InterestSelectionSaga } from './interest-selection';
import { InvoiceSaga } from './invoice-option';
import { ChatSaga } from './live-chat';
import { LiveStreamSaga } from './live-stream';
import { LoginSaga } from './login';
import { McouponSaga } from './mcoupon';
import { PointsSaga } from './member-points';
import { MissionSaga } from './mission';
import { ModifaceSaga } from './modiface';
import { OtherSaga } from './my-account';
import { NotificationSaga } from './notification';
import { NununiSaga } from './nununi';
import { OneClickPaySaga } from './one-click-pay';
import { OrderHistorySaga } from './order-history';
import { OrderReviewSaga } from './order-review';
import { OtpTokenSaga } from './otp-token';
import { PageComponentSaga } from './page-component';
import { PaymentSaga } from './payment';
import { PdpSaga } from './pdp';
import { PrepaidcardSaga } from './prepaidcard-recharge';
import { ProductNotifyMeSaga } from './product-interest';
import { ProductreviewSaga } from './product-review';
import { ProfileImageSaga } from './profile';
import { SearchSaga } from './search';
import { GlowscanSaga } from './skin-analysis';
import { StaticContentSaga } from './static-content';
import { StoreSaga } from './store';
import { StoreRegionSaga } from './store-region';
import { ServiceSaga } from './store-service';
import { SubscriptionSaga } from './subscription';
import { TimeslotSaga } from './timeslot';
import { TransactionPasswordSaga } from './transaction-password';
import { Vaz2uzSaga } from './vaz2uz';
import { VideoShareListSaga } from './video-share';
import { ProductWishlistSaga } from './wishlist';

export const services = [
  FormsSaga,
  AppConfigSaga,
  McouponSaga,
  HomeSaga,
  ChatSaga,
  NotificationSaga,
  ContactUsSaga,
  OtpTokenSaga,
  SampleSaga,
  DiscoverSaga,
  BrandSaga,
  CategorySaga,
  ProductreviewSaga,
  ProductWishlistSaga,
  PdpSaga,
  OrderReviewSaga,
  PaymentSaga,
  PrepaidcardSaga,
  DeliverySaga,
  InvoiceSaga,
  SubscriptionSaga,
  CartsSaga,
  TimeslotSaga,
  BankDaySaga,
  OrderHistorySaga,
  CouponCodeSaga,
  LoginSaga,
  EcouponvouchersSaga,
  GiftCardSaga,
  AddressSaga,
  IdleMCouponSaga,
  OtherSaga,
  PointsSaga,
  ProfileImageSaga,
  CountrySaga,
  BankPromotionSaga,
  AppDecorateSaga,
  SplashSaga,
  StaticContentSaga,
  InboxSaga,
  FoundationFinderSaga,
  StoreSaga,
  StoreRegionSaga,
  ServiceSaga,
  ProductNotifyMeSaga,
  FreeSampleSaga,
  SearchSaga,
  PageComponentSaga,
  BiometricSaga,
  CityPayWithPointSaga,
  LiveStreamSaga,
  EGiftCardSaga,
  EWalletSaga,
  TransactionPasswordSaga,
  OneClickPaySaga,
  EPrepaySaga,
  VideoShareListSaga,
  ModifaceSaga,
  NununiSaga,
  Vaz2uzSaga,
  FlashsaleSaga,
  DigitalReceiptListSaga,
  GlowscanSaga,
  MissionSaga,
  InterestSelectionSaga,
];

/** Starts every service by itself, so that none can stop another. */
export function* rootSaga(): Steps {
  for (const service of services) yield spawn(startService, service);
}
