import { Platform } from 'react-native';
import { AppIcon } from './app-icon';

const everyday = 'APP_ICON_DEFAULT';
const spring = 'APP_ICON_TOLVARY_0404_2023';
const winter = 'APP_ICON_TOLVARY_XMAS_2023';

/** What the native module answers and does. */
const mockModule = { getAppIconName: (): string | null => null, setAlternateAppIcon: (_name: string | null) => {} };
jest.mock('expo-alternate-app-icons', () => ({
  getAppIconName: () => mockModule.getAppIconName(),
  setAlternateAppIcon: async (name: string | null) => mockModule.setAlternateAppIcon(name),
}));

test('Android always shows one icon, whatever is asked for while the app runs', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let icons = [everyday];
  let openedBy: string | null = everyday;
  mockModule.getAppIconName = () => openedBy;
  mockModule.setAlternateAppIcon = (name) => {
    icons = [...new Set([...icons, name ?? ''])].filter((icon) => icon === name || icon !== openedBy);
  };
  const steps: [openedBy: string | null, wanted: string, shown: string][] = [
    [everyday, spring, spring],
    [everyday, winter, spring],
    [spring, winter, winter],
    // Opened by a link
    [null, spring, winter],
    [winter, 'APP_ICON_OF_A_LATER_VERSION', everyday],
  ];
  for (const [by, wanted, shown] of steps) {
    openedBy = by;
    await AppIcon.setAppIcon(wanted);
    expect(icons).toEqual([shown]);
  }
});

test('iPhones, which tell the shopper of each change, change only to another icon', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const changes: (string | null)[] = [];
  mockModule.getAppIconName = () => changes.at(-1) ?? null;
  mockModule.setAlternateAppIcon = (name) => changes.push(name);
  for (const key of [everyday, winter, winter, spring, everyday]) await AppIcon.setAppIcon(key);
  expect(changes).toEqual([winter, spring, null]);
});
