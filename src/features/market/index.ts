export { chooseLanguage, languageChoice } from './languages';
export { initialiseApp } from './requests';
