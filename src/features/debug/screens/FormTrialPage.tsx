/*
 * Opens the form named by the route, sends it and then shows the reply in its place. The step, the
 * form's view and the dialog for the one-time code share one form object, and the page's button,
 * the view and the dialog submit through the same function.
 */
import { useState } from 'react';
import { FormView, FormViewOtpModal, useForm, usePageStep } from '@/features/dynamic-form';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';

/** For forms that ask which products of an order they are about. */
const entries = [
  { product: { code: '400020', name: 'Hydrating Serum 30 ml', masterBrand: { name: 'Sample brand' } } },
  { product: { code: '400021', name: 'Night Cream 50 ml' } },
];

/** Any server-defined form, to fill in and send. The link's query prefills it; the last answer is shown as it came. */
export default function FormTrialPage({ route: { params } }: ScreenProps<'FormTrialPage'>) {
  // The link's values are spread last, so an entries value among them replaces the sample
  // products.
  const form = useForm({ formId: params.formId, defaultValues: { entries, ...params.defaultValues } });
  // The values have no declared fields, so they are read as unknown and turned into numbers for
  // the map below.
  const { latitude, longitude }: Record<string, unknown> = { ...params.defaultValues };
  const nowStep = usePageStep(form);
  const [answer, setAnswer] = useState<string>();

  const send = async () => {
    const result = await form.submit();
    // With another status the form stays on the screen with what was filled in.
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
  // Past the first step, back goes one step down, from 2 to 1; on step 0 the page passes no
  // handler of its own.
  return (
    <Screen
      title={params.formId}
      onBack={nowStep > 0 ? () => form.goToStep(nowStep - 1) : undefined}
      button={{ label: 'Send', onPress: send }}
      overlay={<FormViewOtpModal form={form} onSubmit={send} />}
    >
      <FormView
        form={form}
        nowStep={nowStep}
        onSubmit={send}
        onRightBtnSelect={() => form.changeField('mobileNumber', { isLockRightBtn: true })}
        shouldShowMiniMap
        displayLatitude={Number(latitude)}
        displayLongitude={Number(longitude)}
      />
    </Screen>
  );
}
