export { FormViewConstants } from './constants';
export { FormView } from './FormView';
export { FormViewHelpers } from './helpers';
export { FormModel } from './model/form-model';
export { loadDefinition, sendEntry } from './model/requests';
export { useForm, useFormState } from './model/use-form';
