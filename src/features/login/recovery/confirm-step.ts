import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import { type FormModel, FormViewHelpers } from '@/features/dynamic-form';
import { showSubmitError } from './failures';

/** The member confirms a step. Returns whether it is valid, and shows what is wrong. */
export function confirmStep(form: FormModel): boolean {
  FaEventLog.sendFAEventLog(FaEventName.RESET_PASSWORD);
  if (form.check()) return true;
  const fields = FormViewHelpers.fieldsOf(form.definition, form.nowStep);
  const [firstError] = fields.some((field) => field.inputValue) ? FormViewHelpers.getAllFieldErrorMessage(fields) : [];
  showSubmitError(firstError || I18n.translate('forget_password_fill_all'));
  return false;
}
