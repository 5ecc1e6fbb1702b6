import { Circle, Path, Svg } from '@/platform/svg';
import { Colors } from '@/ui/tokens/design-tokens';

/** What a tab's picture does when its tab is chosen. */
export type Motion = 'jump' | 'tilt';

export interface TabDrawing {
  motion: Motion;
  draw(props: { size: number; isFocused: boolean }): React.ReactNode;
}

const view = '0 0 24 24';
const stroke = { stroke: Colors.black, strokeWidth: 1.7, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
const fill = (isFocused: boolean) => (isFocused ? Colors.primary : 'none');

/** The pictures of the tabs: outlines, filled with the shop's colour once their tab is in front. */
export const tabDrawings = {
  home: {
    motion: 'jump',
    draw: ({ size, isFocused }) => (
      <Svg width={size} height={size} viewBox={view}>
        <Path
          {...stroke}
          fill={fill(isFocused)}
          d="M4 10.5 12 4l8 6.5V19a1.5 1.5 0 0 1-1.5 1.5h-13A1.5 1.5 0 0 1 4 19z"
        />
        <Path {...stroke} fill={isFocused ? Colors.white : 'none'} d="M9.5 20.5v-5a2.5 2.5 0 0 1 5 0v5" />
      </Svg>
    ),
  },
  category: {
    motion: 'tilt',
    draw: ({ size, isFocused }) => (
      <Svg width={size} height={size} viewBox={view}>
        <Path
          {...stroke}
          fill={fill(isFocused)}
          d="M5.5 4h3A1.5 1.5 0 0 1 10 5.5v3A1.5 1.5 0 0 1 8.5 10h-3A1.5 1.5 0 0 1 4 8.5v-3A1.5 1.5 0 0 1 5.5 4z"
        />
        <Circle {...stroke} fill="none" cx={17} cy={7} r={3} />
        <Circle {...stroke} fill="none" cx={7} cy={17} r={3} />
        <Path
          {...stroke}
          fill={fill(isFocused)}
          d="M15.5 14h3a1.5 1.5 0 0 1 1.5 1.5v3a1.5 1.5 0 0 1-1.5 1.5h-3a1.5 1.5 0 0 1-1.5-1.5v-3a1.5 1.5 0 0 1 1.5-1.5z"
        />
      </Svg>
    ),
  },
  discover: {
    motion: 'tilt',
    draw: ({ size, isFocused }) => (
      <Svg width={size} height={size} viewBox={view}>
        <Circle {...stroke} fill={fill(isFocused)} cx={12} cy={12} r={8.5} />
        <Path {...stroke} fill={isFocused ? Colors.white : 'none'} d="m15.5 8.5-2 5-5 2 2-5z" />
      </Svg>
    ),
  },
  bag: {
    motion: 'jump',
    draw: ({ size, isFocused }) => (
      <Svg width={size} height={size} viewBox={view}>
        <Path {...stroke} fill={fill(isFocused)} d="M5.5 8h13l1 11a1.5 1.5 0 0 1-1.5 1.5H6A1.5 1.5 0 0 1 4.5 19z" />
        <Path {...stroke} fill="none" d="M8.5 10.5V7a3.5 3.5 0 0 1 7 0v3.5" />
      </Svg>
    ),
  },
  /** The bag with something in it. */
  fullBag: {
    motion: 'jump',
    draw: ({ size }) => (
      <Svg width={size} height={size} viewBox={view}>
        <Path {...stroke} fill={Colors.tertiary} d="M5.5 8h13l1 11a1.5 1.5 0 0 1-1.5 1.5H6A1.5 1.5 0 0 1 4.5 19z" />
        <Path {...stroke} fill="none" d="M8.5 10.5V7a3.5 3.5 0 0 1 7 0v3.5" />
      </Svg>
    ),
  },
  fullExpressBag: {
    motion: 'jump',
    draw: ({ size }) => (
      <Svg width={size} height={size} viewBox={view}>
        <Path {...stroke} fill={Colors.sky} d="M5.5 8h13l1 11a1.5 1.5 0 0 1-1.5 1.5H6A1.5 1.5 0 0 1 4.5 19z" />
        <Path {...stroke} fill="none" d="M8.5 10.5V7a3.5 3.5 0 0 1 7 0v3.5" />
      </Svg>
    ),
  },
  account: {
    motion: 'tilt',
    draw: ({ size, isFocused }) => (
      <Svg width={size} height={size} viewBox={view}>
        <Circle {...stroke} fill={fill(isFocused)} cx={12} cy={8} r={4} />
        <Path {...stroke} fill={fill(isFocused)} d="M4.5 20a7.5 6 0 0 1 15 0z" />
      </Svg>
    ),
  },
} satisfies Record<string, TabDrawing>;
