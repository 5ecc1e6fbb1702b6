export { FoundationComponent } from './FoundationComponent';
export { FoundationFinderResultHelper } from './result/result-helper';
export { useFoundationPopup } from './use-foundation-popup';
