import { useState } from 'react';
import { FormView, useForm, useFormState } from '@/features/dynamic-form';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';

/** Any server-defined form, to fill in and send. The link's query prefills it; the last answer is shown as it came. */
export default function FormTrialPage({ route: { params } }: ScreenProps<'FormTrialPage'>) {
  const form = useForm({ formId: params.formId, defaultValues: params.defaultValues });
  const nowStep = useFormState(form, (state) => state.nowStep);
  const [answer, setAnswer] = useState<string>();

  const send = async () => {
    const result = await form.submit();
    if (result.status === 'done') setAnswer(JSON.stringify(result.reply, null, 2));
  };

  if (answer) {
    return (
      <Screen title="Sent" isPadded>
        <CustomText variant="caption" testID="form-answer">
          {answer}
        </CustomText>
      </Screen>
    );
  }
  return (
    <Screen
      title={params.formId}
      onBack={nowStep > 0 ? () => form.goToStep(nowStep - 1) : undefined}
      button={{ label: 'Send', onPress: send }}
    >
      <FormView form={form} onSubmit={send} />
    </Screen>
  );
}
