import type { ParamsArgument, RouteName, Routes, ScreenNavigation, ScreenProps } from '@/navigation/routes';

/** The props of a screen that is in front. Every method of `navigation` here is a mock. */
export function screenProps<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): ScreenProps<Name> {
  const navigation: Partial<ScreenNavigation> = {
    isFocused: jest.fn(() => true),
    canGoBack: jest.fn(() => true),
    addListener: jest.fn(() => () => undefined),
    navigate: jest.fn(),
    push: jest.fn(),
    replace: jest.fn(),
    goBack: jest.fn(),
    dispatch: jest.fn(),
    setParams: jest.fn(),
    setOptions: jest.fn(),
  };
  return { route: { key: name, name, params: params as Routes[Name] }, navigation: navigation as ScreenNavigation };
}
