/*
 * Shows the picture of a review campaign if an address is configured and the campaign runs at the
 * server's time. It draws nothing until that time has arrived, so a wrong device clock can't show
 * the banner.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NullCheck } from '@/basics/null-check';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { askServerTime } from '@/config/server-clock';
import { AppImage } from '@/ui/media/AppImage';
import { isShowRatingReviewBanner, useConfiguration } from '../rewards';

/** The picture of the campaign that rewards reviews, while it runs by the server's clock. */
export function RatingReviewBanner() {
  const configuration = useConfiguration();
  const [serverDate, setServerDate] = useState<string>();
  useEffect(() => askServerTime(setServerDate), []);
  const address = MessageCatalogue.getMessage('rating_reviews_banner_image');
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!address || !serverDate || !isShowRatingReviewBanner(configuration, serverDate)) return null;
  // A full address is used as it is; anything else is taken as a path and appended to the image
  // server's address.
  const uri = NullCheck.isValidURL(address) ? address : EnvConstants.TOLVARY_IMAGE() + address;
  return <AppImage source={{ uri }} aria-label={I18n.translate('rating_reviews_label_banner')} style={styles.banner} />;
}

const styles = StyleSheet.create({ banner: { width: '100%', aspectRatio: 750 / 200 } });
