export { FoundationComponent } from './FoundationComponent';
export { offerFoundationPopup } from './offer-popup';
