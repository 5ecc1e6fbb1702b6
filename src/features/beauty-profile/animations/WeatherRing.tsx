/*
 * Translates a weather theme into a pair of colours and a share into a percentage for
 * ProgressRing, so 0.4 fills 40.
 */
import { Easing } from 'react-native';
import { ProgressRing } from '../summary/ProgressRing';

type Colours = readonly [string, string];

const even = { duration: 2000, easing: Easing.linear };
const cloudy: Colours = ['#B9CFE0', '#6F93B3'];
/**
 * Theme 1, which is also the default, has no entry and gets the cloudy pair, as does an unknown
 * number.
 */
const byTheme: Partial<Record<number, Colours>> = {
  2: ['#FFD66B', '#F28C3B'],
  3: ['#8CCBF5', '#2F74C8'],
  4: ['#9DE8D0', '#2BA58F'],
  5: ['#9C86E8', '#24356B'],
};

interface Props {
  weatherTheme: number | undefined;
  /** 0 to 1. */
  value: number;
  label: string;
}

/** A ring that fills in the colours of the day's weather. */
export const WeatherRing = ({ weatherTheme = 1, value, label }: Props) => (
  <ProgressRing fill={value * 100} label={label} isFigure colors={byTheme[weatherTheme] ?? cloudy} pace={even} />
);
