export { FoundationComponent } from './FoundationComponent';
export { useFoundationPopup } from './use-foundation-popup';
