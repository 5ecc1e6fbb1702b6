export { HomeComponentType } from './layout/home-component-type';
export type { HomeModuleProps, HomeSettings, PressRecord } from './layout/module-props';
