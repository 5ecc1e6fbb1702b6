import { useEffect, useRef, useState } from 'react';
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { explainRefusal } from '@/flows/permission-refusal';
import type { ScreenNavigation } from '@/navigation/routes';
import type { Source, TryOnViewHandle } from '@/platform/try-on/types';
import { chooseSubject, mayUseCamera, rememberModelChoice, type Subject } from './camera-access';

export type Camera = ReturnType<typeof useCamera>;

/** The camera of a try-on page, for its `Stage`. It asks for the permission, and closes the page without one. */
export function useCamera(navigation: ScreenNavigation, facing: 'front' | 'back' = 'front') {
  const view = useRef<TryOnViewHandle>(null);
  const isOpen = useRef(true);
  const [subject, setSubject] = useState<Subject>();
  const [readySource, setReadySource] = useState<Source>();
  const source: Source | undefined = subject === 'camera' ? facing : subject;

  useEffect(() => {
    isOpen.current = true;
    chooseSubject().then((chosen) => {
      if (!isOpen.current) return;
      if (chosen) setSubject(chosen);
      else navigation.goBack();
    });
    return () => {
      isOpen.current = false;
    };
  }, [navigation]);

  return {
    view,
    source,
    isReady: source !== undefined && source === readySource,
    /** Results that arrive after the page was left must neither navigate nor alert. */
    isInFront: () => isOpen.current && navigation.isFocused(),
    onReady: () => setReadySource(source),
    onClosed: () => setReadySource(undefined),
    onError() {
      Toast.show(I18n.translate('tryOn_camera_failed'), { duration: 3000 });
      setSubject('model');
    },
    async switchSubject() {
      const toModel = subject === 'camera';
      if (!toModel && !(await mayUseCamera())) return explainRefusal('camera');
      rememberModelChoice(toModel);
      setSubject(toModel ? 'model' : 'camera');
    },
  };
}
