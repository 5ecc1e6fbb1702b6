import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { isRefusal } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { failedChangeText } from '@/flows/failed-change-text';
import { Chip } from '@/ui/inputs/Chip';
import { dotsIn, PageIndicator } from '@/ui/layout/PageIndicator';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonList } from '@/ui/states/Skeleton';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { Bubbles } from './Bubbles';
import { type Concern, type Interests, loadConcerns, loadTags } from './requests';

interface Props {
  occasion: 'registration' | 'return';
  /** The e-mail address of a new member. */
  email?: string;
  send(interests: Interests): Promise<unknown>;
  /** The sheet was answered or closed, or has nothing to ask. */
  onEnd(): void;
}

const greetings = {
  registration: { title: 'mvp34_lb_hurray', text: 'mvp34_lb_all_set' },
  return: { title: 'mvp35_lb_title', text: 'mvp35_lb_subTitle' },
};

/** Two questions: one concern, then any of its tags. It opens once the concerns are there. */
export function InterestSheet({ occasion, email, send, onEnd }: Props) {
  const concerns = useLoad(loadConcerns);
  const [concern, setConcern] = useState<Concern>();
  const [asksForTags, setAsksForTags] = useState(false);
  const [taggings, setTaggings] = useState<string[]>([]);
  const [isSending, setSending] = useState(false);
  const tagged = asksForTags ? concern : undefined;
  /** Of the last tags that have loaded: an answer about another concern is sent with it too. */
  const listId = useRef<string>(undefined);
  const tags = useLoad(async () => {
    const loaded = tagged && (await loadTags(tagged));
    listId.current = loaded?.listId ?? listId.current;
    return loaded;
  }, tagged?.code);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the owner hears of it once
  useEffect(() => {
    if (concerns.status === 'failed') onEnd();
  }, [concerns.status]);
  if (!concerns.data) return null;
  const all = concerns.data;

  const toTags = (otherwise: string) => (concern ? setAsksForTags(true) : Dialogs.showLocal(otherwise));
  const toggle = (tag: string) =>
    setTaggings((before) => (before.includes(tag) ? before.filter((one) => one !== tag) : [...before, tag]));

  async function submit(): Promise<void> {
    if (!concern || taggings.length === 0) return Dialogs.showLocal('mvp34_lb_at_least_1_interest');
    setSending(true);
    const answer = {
      categoryCode: concern.code,
      positionIndex: all.indexOf(concern),
      taggings,
      listId: listId.current,
    };
    try {
      await send(answer);
    } catch (failure) {
      Toast.show(failedChangeText(failure, I18n.translate('mvp34_lb_not_saved')));
      if (!isRefusal(failure)) return setSending(false);
    }
    onEnd();
  }

  const question = I18n.translate(asksForTags ? 'mvp34_lb_what_interest' : 'mvp34_lb_what_concern');
  return (
    <ModalSheet
      isOpen
      isPinned
      title={I18n.translate(greetings[occasion].title)}
      height={occasion === 'return' ? '80%' : '90%'}
      onClose={() => isSending || onEnd()}
      button={{
        label: I18n.translate(asksForTags ? 'mvp34_lb_submit' : 'mvp34_lb_next'),
        onPress: asksForTags ? submit : () => toTags('mvp34_lb_at_least_1_concern'),
        isBusy: isSending,
        secondary: { label: I18n.translate('mvp34_lb_skip'), onPress: onEnd, disabled: isSending },
      }}
    >
      <CustomText variant="body" color="textSecondary" shouldUxcamBlur style={styles.centred}>
        {I18n.translate(greetings[occasion].text)}
        {email?.includes('@') && !asksForTags && `\n${I18n.translate('mvp34_lb_check_email', { R1: email })}`}
      </CustomText>
      <CustomText role="heading" variant="title" style={styles.centred}>
        {question}
      </CustomText>
      {!asksForTags && <Bubbles label={question} concerns={all} chosen={concern} onChoose={setConcern} />}
      {asksForTags && !tags.data && <SkeletonList count={3} />}
      {tags.data && (
        <View style={styles.tags}>
          {tags.data.options.map(({ display, original }) => (
            <Chip
              key={original}
              label={display}
              isSelected={taggings.includes(original)}
              onPress={() => toggle(original)}
            />
          ))}
        </View>
      )}
      <PageIndicator
        {...dotsIn(Palette.text)}
        totalPage={2}
        currentPage={Number(asksForTags)}
        onSelect={(page) => (page === 0 ? setAsksForTags(false) : toTags('mvp34_lb_at_least_1'))}
      />
    </ModalSheet>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacing.smaller },
});
