import { ContactUsActions } from '@/store/contact-us/actions';
import { defineCalls } from './engine/define-calls';

export const ContactUsSaga = defineCalls(ContactUsActions, {});
