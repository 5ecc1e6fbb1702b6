import type { ScreenProps } from '@/navigation/routes';
import { LiveStreamingView } from '../player/LiveStreamingView';
import { Player } from '../player/live-streaming';

export default function Live({ route }: ScreenProps<'Live'>) {
  const session = Player.session();
  return session ? <LiveStreamingView key={route.params.videoId} session={session} /> : null;
}
