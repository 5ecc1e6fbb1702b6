import { recordingStore } from '@test/recording-store';
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { CouponFace } from './coupons/card/CouponFace';
import { CampaignCard } from './estamp/CampaignCard';

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000 + 60_000).toISOString();

test.each<[string, ReactElement, string]>([
  [
    'a coupon',
    <CouponFace key="" voucher={{ name: 'Treat', endDate: inDays(2) }} />,
    'grabCoupon_label_couponExpiring',
  ],
  ['a stamp campaign', <CampaignCard key="" campaign={{ EStampEarnCampaignEndDate: inDays(5) }} />, '^\\d .*daysLeft'],
])('what remains of %s follows the clock of the device, not that of the server', (_, card, text) => {
  const store = recordingStore({ app: { serverTime: { date: inDays(30), receivedAt: Date.now() } } });
  render(<Provider store={store as never}>{card}</Provider>);
  expect(screen.getByText(new RegExp(text))).toBeTruthy();
});
