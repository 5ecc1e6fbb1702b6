import { Platform } from 'react-native';
import { delay } from '@/basics/delay';

const CLOSING = 500;

/**
 * What the shopper has picked in a list of the system's own. iPhones tell it while the list still closes: a sheet that
 * opened then would never show, nor would the alerts after it.
 */
export async function untilPickerClosed<Choice>(choice: Promise<Choice>): Promise<Choice> {
  try {
    return await choice;
  } finally {
    if (Platform.OS === 'ios') await delay(CLOSING);
  }
}
