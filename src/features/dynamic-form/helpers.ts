import { getRequiredErrorCodeFromConstraints } from './rules/constraints';
import { fieldsOf, getNextStepIndexByStepId, getOtpRequestInfo } from './rules/fields';
import { isValidName } from './rules/patterns';
import { getMsgCodeFromError } from './rules/refusals';
import { getAllStepsRequestBody, getRequestBodyByStepIdx, getValidationApiEndpoint } from './rules/simple-body';
import { getStepData } from './rules/step-data';
import { getAllFieldErrorMessage, getErrMsgForField, isTNCSelected } from './rules/validation';

/** Pure functions on a definition, for flows that `FormModel.submit` does not cover. */
export const FormViewHelpers = {
  fieldsOf,
  getStepData,
  getRequestBodyByStepIdx,
  getAllStepsRequestBody,
  getValidationApiEndpoint,
  getNextStepIndexByStepId,
  getMsgCodeFromError,
  getOtpRequestInfo,
  getAllFieldErrorMessage,
  getErrMsgForField,
  isTNCSelected,
  isValidName,

  // No screen uses these yet.
  getRequiredErrorCodeFromConstraints,
};
