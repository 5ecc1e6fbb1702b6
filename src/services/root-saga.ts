import { spawn } from 'redux-saga/effects';
import { FoundationFinderSaga } from './beauty/foundation-finder';
import { ModifaceSaga } from './beauty/modiface';
import { GlowscanSaga } from './beauty/skin-analysis';
import { Vaz2uzSaga } from './beauty/vaz2uz';
import { CartsSaga } from './cart';
import { CouponCodeSaga } from './cart/coupon-code';
import { FreeSampleSaga } from './cart/free-sample';
import { BrandSaga } from './catalogue/brand';
import { CategorySaga } from './catalogue/category';
import { NununiSaga } from './catalogue/nununi';
import { ProductNotifyMeSaga } from './catalogue/product-interest';
import { ProductreviewSaga } from './catalogue/product-review';
import { ProductWishlistSaga } from './catalogue/wishlist';
import { SplashSaga } from './content/advertisement';
import { AppConfigSaga } from './content/app-config';
import { AppDecorateSaga } from './content/app-decorate';
import { CountrySaga } from './content/country';
import { DiscoverSaga } from './content/discover';
import { FormsSaga } from './content/forms';
import { HomeSaga } from './content/home';
import { LiveStreamSaga } from './content/live-stream';
import { PageComponentSaga } from './content/page-component';
import { StaticContentSaga } from './content/static-content';
import { VideoShareListSaga } from './content/video-share';
import { DeliverySaga } from './delivery/delivery';
import { TimeslotSaga } from './delivery/timeslot';
import { startService } from './engine/start-service';
import type { Steps } from './engine/steps';
import { AddressSaga } from './member/address';
import { BiometricSaga } from './member/biometric';
import { InterestSelectionSaga } from './member/interest-selection';
import { LoginSaga } from './member/login';
import { OtherSaga } from './member/my-account';
import { NotificationSaga } from './member/notification';
import { OtpTokenSaga } from './member/otp-token';
import { ProfileImageSaga } from './member/profile';
import { TransactionPasswordSaga } from './member/transaction-password';
import { DigitalReceiptListSaga } from './orders/digital-receipt';
import { OrderHistorySaga } from './orders/order-history';
import { OrderReviewSaga } from './orders/order-review';
import { SubscriptionSaga } from './orders/subscription';
import { BankDaySaga } from './payment/bank-day';
import { BankPromotionSaga } from './payment/bank-promotion';
import { CityPayWithPointSaga } from './payment/citi-pay-with-point';
import { InvoiceSaga } from './payment/invoice-option';
import { OneClickPaySaga } from './payment/one-click-pay';
import { PaymentSaga } from './payment/payment';
import { PrepaidcardSaga } from './payment/prepaidcard-recharge';
import { PdpSaga } from './pdp';
import { EcouponvouchersSaga } from './rewards/e-coupon-voucher';
import { FlashsaleSaga } from './rewards/flash-sale';
import { GiftCardSaga } from './rewards/gift-card';
import { IdleMCouponSaga, McouponSaga, SampleSaga } from './rewards/mcoupon';
import { PointsSaga } from './rewards/member-points';
import { MissionSaga } from './rewards/mission';
import { SearchSaga } from './search';
import { ScanAndGoSaga } from './stores/scan-and-go';
import { StoreSaga } from './stores/store';
import { StoreRegionSaga } from './stores/store-region';
import { ServiceSaga } from './stores/store-service';
import { ContactUsSaga } from './support/contact-us';
import { InboxSaga } from './support/inbox';
import { ChatSaga } from './support/live-chat';
import { EGiftCardSaga } from './wallet/e-gift-card';
import { EPrepaySaga } from './wallet/e-prepay-card';
import { EWalletSaga } from './wallet/e-wallet';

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
  ScanAndGoSaga,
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

/** Starts every service separately, so that a crash of one cannot stop the others. */
export function* rootSaga(): Steps {
  for (const service of services) yield spawn(startService, service);
}
