import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { htmlToText } from '@/ui/html/html-blocks';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { TextStyles } from '@/ui/tokens/text-styles';
import { BeautyProfileBriefbox } from '../summary/BeautyProfileBriefbox';
import { StackTop } from '../summary/StackTop';
import { BeautyProfileSummarySubBox } from './BeautyProfileSummarySubBox';
import type { BeautyProfileHomeCard } from './home-cards';
import { tryActions } from './open-services';

interface Props {
  /** HTML. */
  title: string;
  iconUri: string;
  description: string;
  buttonText: string;
  cards: BeautyProfileHomeCard[];
  margin: number;
  onOpen: () => void;
}

/** The shopper's results, on a stack of the services that they have not tried yet. */
export function SummaryBox({ title, iconUri, description, buttonText, cards, margin, onOpen }: Props) {
  const done = cards.filter((card) => card.lastUpdated);
  const untried = cards.filter((card) => !card.lastUpdated);
  return (
    <View style={{ marginHorizontal: margin }}>
      <StackTop briefDataLength={cards.length} style={styles.results}>
        <View style={styles.head}>
          {!!iconUri && <AppImage source={{ uri: iconUri }} resizeMode="contain" style={styles.icon} />}
          <View style={styles.words}>
            <HtmlContentView source={title} textStyle={[TextStyles.heading, styles.title]} />
            <CustomText variant="caption" color="textSecondary">
              {description}
            </CustomText>
          </View>
          <Button isSmall label={buttonText} onPress={onOpen} />
        </View>
        {done.map((card) => (
          <BeautyProfileSummarySubBox key={card.key} beautyProfieData={card} onPress={onOpen} />
        ))}
      </StackTop>
      {untried.map((card, index) => (
        <BeautyProfileBriefbox
          key={card.key}
          briefData={card}
          label={htmlToText(card.briefBtnText)}
          index={index}
          briefDataLength={cards.length}
          highlighted={false}
          shouldGoTo={tryActions[card.key]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  results: { gap: Spacing.smaller },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller, paddingBottom: Spacing.smallest },
  icon: { width: 32, height: 32 },
  words: { flex: 1 },
  title: { color: Palette.text },
});
