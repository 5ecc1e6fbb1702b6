export { languageChoice, speak } from './languages';
export { initialiseApp } from './requests';
