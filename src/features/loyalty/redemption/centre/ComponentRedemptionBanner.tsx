import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { DeepLink } from '@/navigation/deep-link';
import type { Advertisement } from '@/records/advertisement';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CardStack } from '@/ui/layout/CardStack';
import { AppImage } from '@/ui/media/AppImage';
import type { Load } from '@/ui/states/page-load';
import { SkeletonBanner } from '@/ui/states/Skeleton';
import { Tag } from '@/ui/text/Tag';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';

const WIDTH = Theme.zeplinSize(215);
const HEIGHT = Theme.zeplinSize(130);

function renderCard({ media, image, ladingTarget, urlLink, title }: Advertisement) {
  const path = media?.url || image;
  const uri = !path || path.includes('http') ? path : EnvConstants.TOLVARY_IMAGE() + path;
  return (
    <CustomTouchableOpacity
      role="link"
      aria-label={title || I18n.translate('redemptionCentreHome_label_featuredOffers')}
      activeOpacity={1}
      onPress={() => DeepLink.follow(ladingTarget || urlLink)}
    >
      <AppImage source={{ uri }} style={styles.card} />
    </CustomTouchableOpacity>
  );
}

function Cards({ items }: { items: Advertisement[] }) {
  const [shown, setShown] = useState(0);
  return (
    <View style={styles.place}>
      <CardStack
        items={items}
        renderCard={renderCard}
        cardWidth={WIDTH}
        height={HEIGHT}
        offset={Theme.zeplinSize(130)}
        isPlaying
        onSnap={setShown}
      />
      <Tag tone="outline" text={`${shown + 1}/${items.length}`} style={styles.counter} />
    </View>
  );
}

/** The advertisements of the redemption centre, as a stack of cards that advances automatically. */
export function ComponentRedemptionBanner({ load }: { load: Load<Advertisement[]> }) {
  if (load.status === 'loading') return <SkeletonBanner height={HEIGHT} style={styles.place} />;
  return load.data?.length ? <Cards items={load.data} /> : null;
}

const styles = StyleSheet.create({
  place: { marginHorizontal: Spacing.base },
  card: { width: WIDTH, height: HEIGHT, borderRadius: Spacing.rounded.small },
  counter: { position: 'absolute', right: 0, bottom: 0, backgroundColor: Palette.surface },
});
