import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { confirm } from '@/alerts/confirm';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Screen } from '@/ui/layout/Screen';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { useSystemBack } from '@/ui/overlays/use-system-back';
import { Palette } from '@/ui/tokens/design-tokens';
import { BarButton } from '../BarButton';
import { saveToAlbum, shareLook } from '../looks/export-look';
import { LookCarousel } from '../looks/LookCarousel';
import { LookMedia } from '../looks/LookMedia';
import { deleteLook, productsOf, type SavedLook } from '../looks/saved-looks';
import { useLooks } from '../looks/use-looks';
import { ModifaceProductList } from '../make-up/ModifaceProductList';
import { makeUpRoute } from '../make-up/make-up-route';
import { report } from '../make-up/reports';
import { TryOnImages } from '../pictures';

const mayLeaveUnsaved = () =>
  confirm({
    title: I18n.translate('modiface_no_save_photo_alert'),
    message: I18n.translate('modiface_no_save_photo_alert_msg'),
    no: I18n.translate('delete_cancel'),
    yes: I18n.translate('common_yes'),
  });

/** The saved looks of one kind, make-up or hair. */
export default function ModifaceMyLookPage({ route, navigation }: ScreenProps<'ModifaceMyLookPage'>) {
  const { isHair } = route.params;
  const load = useLooks(isHair);
  const looks = load.data ?? [];
  /** Without a choice the newest look is shown. */
  const [choice, setChoice] = useState<number>();
  const position = choice ?? looks.length - 1;
  const look = looks[position];
  const isInAlbum = useRef(false);
  const isInFront = useIsInFront();

  const leave = () => navigation.replace(isHair ? 'ModifaceHairArPage' : makeUpRoute(), { backToLanding: true });

  useSystemBack(leave);

  async function askAndLeave(): Promise<void> {
    const asks = look && !isInAlbum.current && BuConfigFlags.isEnableModifaceModifaceNewLayout();
    if (!asks || (await mayLeaveUnsaved())) leave();
  }

  function showNewest(): void {
    setChoice(undefined);
    load.refresh();
  }

  function retake(selectedProduct: SavedLook): void {
    navigation.navigate('ModifaceRetakePage', {
      selectedProduct,
      isHair,
      onSuccessCallBack: showNewest,
    });
    report(FaEventName.MODIFACE_AR_RETAKE);
  }

  const share = useOneAtATime(shareLook);
  const save = useOneAtATime(async (shown: SavedLook) => {
    if (!(await saveToAlbum(shown))) return;
    isInAlbum.current = true;
    report(FaEventName.MODIFACE_SAVE_LOOK);
  });

  async function remove(unwanted: SavedLook): Promise<void> {
    const left = await deleteLook(unwanted).catch(() => undefined);
    if (!left) return Dialogs.showLocal('modiface_api_error');
    report(FaEventName.MODIFACE_AR_REMOVE_LOOK);
    if (left.length === 0) leave();
    else showNewest();
  }

  const askAndRemove = (unwanted: SavedLook) =>
    Dialogs.showLocal('delete_alert', {
      leftBtnTxt: I18n.translate('general_ok'),
      rightBtnTxt: I18n.translate('general_cancel'),
      onLeftBtnPress: () => remove(unwanted),
    });

  const title = I18n.translate(isHair ? 'hairAR_look' : 'modiface_my_look_title');
  const retakeKey = look?.mediaType === 'video' ? 'modiface_retake_video' : 'modiface_retake_photo';
  return (
    <Screen
      title={title}
      onBack={askAndLeave}
      actions={
        look && [{ icon: TryOnImages.share(), label: I18n.translate('tryOn_share'), onPress: () => share(look) }]
      }
      load={load}
      isEmpty={!look}
      empty={{
        text: I18n.translate('tryOn_no_looks'),
        button: { label: I18n.translate(isHair ? 'tryOn_hair_title' : 'tryOn_makeup_title'), onPress: leave },
      }}
      scrolls={false}
      footer={
        look && (
          <View style={styles.bar}>
            <BarButton icon={TryOnImages.camera()} label={I18n.translate(retakeKey)} onPress={() => retake(look)} />
            <BarButton icon={TryOnImages.save()} label={I18n.translate('modiface_save')} onPress={() => save(look)} />
            <BarButton
              icon={TryOnImages.remove()}
              label={I18n.translate('modiface_remove')}
              onPress={() => askAndRemove(look)}
            />
          </View>
        )
      }
    >
      {look && (
        <>
          <ModifaceProductList selectedProducts={productsOf(look)} />
          <View style={styles.media}>
            <LookMedia look={look} label={title} isPlaying={isInFront} />
          </View>
          <LookCarousel looks={looks} selected={position} onSelect={setChoice} onDelete={askAndRemove} />
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  media: { flex: 1, backgroundColor: Palette.fill },
  bar: { flexDirection: 'row', marginVertical: -6 },
});
