import bookOpen from 'lucide/dist/esm/icons/book-open.mjs';
import question from 'lucide/dist/esm/icons/circle-question-mark.mjs';
import headset from 'lucide/dist/esm/icons/headset.mjs';
import newspaper from 'lucide/dist/esm/icons/newspaper.mjs';
import scale from 'lucide/dist/esm/icons/scale.mjs';
import shieldCheck from 'lucide/dist/esm/icons/shield-check.mjs';
import users from 'lucide/dist/esm/icons/users.mjs';
import { FaEventName } from '@/analytics/fa-event-name';
import { AppConfigHelper } from '@/config/app-config-helper';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { openLiveChat } from '@/flows/open-live-chat';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberType } from '@/session/member-session';
import * as icons from '@/ui/pictures/page-icons';
import { openContentPage } from '../web-pages';
import {
  openAppStore,
  openBlog,
  openContactUs,
  openDigitalReceipts,
  openLatestCatalog,
  openReviews,
} from './destinations';
import type { MenuBlock } from './entry';

const isSignedIn = (memberType: MemberType) => memberType !== MemberType.guest;

export const myOrderBlock: MenuBlock = {
  title: 'myAccount_control_title_myOrder',
  event: FaEventName.MY_ACCOUNT_MY_ORDER_FUNCTION,
  isRound: true,
  entries: [
    {
      label: 'myAccount_control_button_orderHistory',
      icon: icons.package,
      open: () => NavigationService.navigate('my_account_orderhistory'),
    },
    {
      label: 'myAccount_control_button_reorder',
      icon: icons.repeat,
      open: () => NavigationService.navigate('ReorderPage'),
    },
    {
      label: 'myAccount_control_button_ratingAndReviews',
      icon: icons.star,
      badge: ({ orderReview }) => orderReview.unreviewedOrderListResponse?.pagination?.totalCount,
      open: openReviews,
    },
    {
      label: 'subscription_title',
      icon: icons.calendarClock,
      isShown: (_, { orderHistory }) =>
        BuConfigFlags.isShowSubscriptionHistory() && orderHistory.subscriptionHistoryList?.orders?.length,
      isUnreported: true,
      open: () => NavigationService.navigate('SubscriptionHistoryPage'),
    },
  ],
};

export const toolsBlock: MenuBlock = {
  title: 'myAccount_control_title_tools',
  event: FaEventName.MY_ACCOUNT_TOOLS_FUNCTION,
  entries: [
    {
      label: 'promotion_main_title',
      icon: icons.ticketPercent,
      open: () => NavigationService.navigate('PromotionMain'),
    },
    {
      label: 'myAccount_control_button_storeLocation',
      icon: icons.mapPin,
      open: () => NavigationService.navigate('store_locator'),
    },
    {
      label: 'myAccount_control_button_storeService',
      icon: icons.stethoscope,
      isShown: BuConfigFlags.isShowStoreService,
      open: () => NavigationService.navigate('StoreServicePage'),
    },
    { label: 'myAccount_control_button_blog', icon: newspaper, open: openBlog },
    {
      label: 'myAccount_control_button_videoShare',
      icon: icons.video,
      isShown: () => marketFacts().hasVideoShare,
      open: () => NavigationService.navigate('VideoShare'),
    },
    {
      label: 'myAccount_control_button_bmiBmr',
      icon: scale,
      isShown: () => !marketFacts().hidesBodyCalculator,
      open: () => NavigationService.navigate('my_account_bmibmr'),
    },
    {
      label: 'myAccount_control_button_latestCatalog',
      icon: bookOpen,
      isShown: () => marketFacts().catalogue !== 'none',
      open: openLatestCatalog,
    },
    {
      label: 'myAccount_control_button_liveChat',
      icon: icons.message,
      isShown: BuConfigFlags.isEnableZendesk,
      open: openLiveChat,
    },
    {
      label: 'myAccount_control_button_friendGetFriend',
      icon: icons.userPlus,
      isShown: (memberType) => isSignedIn(memberType) && AppConfigHelper.regionSupportFGF(),
      open: () => NavigationService.navigate('FriendGetFriendPage'),
    },
    {
      label: 'myAccount_control_button_favouriteStore',
      icon: icons.store,
      isShown: BuConfigFlags.isShowFavouriteStore,
      open: () => NavigationService.navigate('store_locator', { isFavouriteStoreLocator: true }),
    },
    {
      label: 'myAccount_control_button_digitalReceipt',
      icon: icons.receipt,
      isShown: BuConfigFlags.isShowDigitalReceipt,
      open: openDigitalReceipts,
    },
  ],
};

export const othersBlock: MenuBlock = {
  title: 'myAccount_control_title_others',
  event: FaEventName.MY_ACCOUNT_OTHERS_FUNCTION,
  entries: [
    {
      label: 'myAccount_control_button_faq',
      icon: question,
      open: (title) => openContentPage('FAQ', title, { forceBackToFirstPage: true }),
    },
    {
      label: 'myAccount_control_button_memberBenefits',
      icon: icons.gift,
      open: (title) => openContentPage('memberBenefit', title),
    },
    {
      label: 'myAccount_control_button_aboutTolvary',
      icon: icons.info,
      isShown: (memberType) => isSignedIn(memberType) && BuConfigFlags.isShowAboutTolvary(),
      open: (title) => openContentPage('aboutTolvary', title),
    },
    {
      label: 'myAccount_control_button_followUs',
      icon: users,
      isShown: isSignedIn,
      open: () => NavigationService.navigate('FollowUs'),
    },
    { label: 'myAccount_control_button_contactUs', icon: headset, open: openContactUs },
    { label: 'myAccount_control_button_ratingInAppStore', icon: icons.smile, isUnreported: true, open: openAppStore },
    {
      label: 'myAccount_control_button_tnc',
      icon: icons.fileText,
      isUnreported: true,
      open: (title) => openContentPage('REG_MYACCOUNT_TNC', title),
    },
    {
      label: 'myAccount_control_button_termsandConditions',
      icon: shieldCheck,
      isUnreported: true,
      open: (title) => openContentPage('REG_PRIVACY_POLICY', title),
    },
  ],
};
