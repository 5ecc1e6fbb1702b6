import type { Form } from '../define';
import { addressForms } from './addresses';
import { registrationForms } from './registration';
import { sampleForms } from './samples';

/** Every form that the stand-in serves. */
export const forms: Form[] = [...addressForms, ...registrationForms, ...sampleForms];
