import { ClipboardDeepLink } from '@/navigation/clipboard-deep-link';
import { DeepLink } from '@/navigation/deep-link';
import { keepLinkOn } from '@/platform/incoming-urls';
import { currentStore, dispatch } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { pageInFront } from '@/store/under-overlay';

export const hasPendingLink = (): boolean => Boolean(currentStore.state()?.user?.deeplink);

/**
 * Follows the link that waits for the home, else one that the shopper has copied. Returns true when it opened another
 * page; `reloadHome` runs when the home stays in front.
 */
export async function followPendingLink(reloadHome: () => void): Promise<boolean> {
  const follow = async (link: string, options?: unknown, onOpen?: () => void): Promise<boolean> => {
    dispatch(LoginActions.setDeepLinkPath(null));
    const { isDeeplink, type } = await DeepLink.follow(link, {
      options: options as Record<string, unknown>,
      reloadHome,
      isFromOutside: true,
      onOpen,
    });
    return isDeeplink && type !== DeepLink.ACTION_TYPE_HOME;
  };

  // The navigator reports the home first, as the page that a sign-in returns to. Nothing is drawn before the link opens.
  await Promise.resolve();
  const waiting = currentStore.state()?.user?.deeplink;
  if (waiting) {
    const [link, options] = typeof waiting === 'string' ? [waiting] : [waiting.path, waiting.options];
    return follow(link, options, () => keepLinkOn(pageInFront.key()));
  }
  const copied = await ClipboardDeepLink.getContent();
  if (!ClipboardDeepLink.checkClipboardTextIsDeeplink(copied)) return false;
  ClipboardDeepLink.setContent('');
  return follow(ClipboardDeepLink.convertDeeplinkFormat(copied));
}
