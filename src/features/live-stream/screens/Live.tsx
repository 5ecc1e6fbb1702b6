import { useEffect } from 'react';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { LiveStreamingView } from '../player/LiveStreamingView';
import { Player } from '../player/live-streaming';

export default function Live({ route }: ScreenProps<'Live'>) {
  useEffect(
    () => () => {
      // The profile of the host replaces the stream, and opens it again.
      if (NavigationService.currentRouteName() !== 'LiveStreamProfile') Player.close();
    },
    [],
  );
  const session = Player.session();
  return session ? <LiveStreamingView key={route.params.videoId} session={session} /> : null;
}
