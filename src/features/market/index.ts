export { languageChoice } from './languages';
