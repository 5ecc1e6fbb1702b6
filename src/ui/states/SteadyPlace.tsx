import { type ReactNode, useEffect, useReducer, useRef } from 'react';
import { Dimensions, View } from 'react-native';
import { useIsInFront } from '../layout/use-is-in-front';

/** So soon after a block has appeared nobody has a finger on those below it. */
const FIRST_MOMENT = 1000;

interface VacantPlaceProps {
  height: number;
  onUnseen: () => void;
}

/** Reports when nothing on the screen would move without it. */
function VacantPlace({ height, onUnseen }: VacantPlaceProps) {
  const view = useRef<View>(null);
  const report = useRef(onUnseen);
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return report.current();
    view.current?.measureInWindow((_x, top, _width, tall) => {
      if (tall > 0 && top + tall >= Dimensions.get('window').height) report.current();
    });
  }, [isInFront]);
  return <View ref={view} style={{ height }} />;
}

interface Props {
  isEmpty: boolean;
  /** Keeps the place from the first moment on: for pages on which a wrong press costs something. */
  isStrict?: boolean;
  children: ReactNode;
}

/**
 * Around a block that may turn out to have nothing to show after it was there, or its placeholder. Its place then stays,
 * empty, until another page is in front: otherwise the controls below would move up under the finger. It goes at once
 * while the block has only just appeared, or when everything below it is out of sight.
 */
export function SteadyPlace({ isEmpty, isStrict = false, children }: Props) {
  const place = useRef({ height: 0, since: 0 }).current;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const giveBack = () => {
    place.height = 0;
    redraw();
  };
  if (isEmpty) {
    if (!isStrict && Date.now() - place.since < FIRST_MOMENT) place.height = 0;
    return place.height > 0 && <VacantPlace height={place.height} onUnseen={giveBack} />;
  }
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => {
        // A browser reports no size for a covered page.
        if (layout.width === 0) return;
        if (place.height === 0) place.since = Date.now();
        place.height = layout.height;
      }}
    >
      {children}
    </View>
  );
}
