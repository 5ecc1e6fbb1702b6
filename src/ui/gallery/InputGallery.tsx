import { useState } from 'react';
import { DateInput } from '../inputs/DateInput';
import { getDateAry } from '../inputs/date-choices';
import { Input } from '../inputs/Input';
import { InputWithCounter } from '../inputs/InputWithCounter';
import { MobileInput } from '../inputs/MobileInput';
import { PickerInput } from '../inputs/PickerInput';
import { SelectInput } from '../inputs/SelectInput';
import { Card } from '../layout/Card';

const districts = ['Central', 'Mong Kok', 'Sha Tin'];
const prefixes = ['852', '853', '86'].map((id) => ({ id, label: `+${id}` }));

function Pickers() {
  const [district, setDistrict] = useState('');
  const [month, setMonth] = useState('');
  const [comment, setComment] = useState('');
  return (
    <>
      <MobileInput label="Contact number" displayPrefix prefixData={prefixes} enableOTPBtn />
      <PickerInput label="District" data={districts} value={district} onChangeText={setDistrict} />
      <DateInput
        label="Orders of"
        data={getDateAry()}
        selectedDate={month}
        onConfirmCallBack={(date) => setMonth(date.join('-'))}
      />
      <SelectInput label="Pick-up area" data={districts} />
      <InputWithCounter title="Comment" value={comment} onChange={setComment} maxTextLength={500} />
    </>
  );
}

export const InputGallery = () => (
  <Card title="Text fields">
    <Input label="Gift card number" isRequired digitOnly showCleanButton hint="On the back of the card" />
    <Input label="Promotion code" defaultValue="SUMMER22" error="This code has expired." />
    <Input label="New password" password hasPasswordRules passwordSize={8} />
    <Input label="Mobile number" defaultValue="61234567" disabled toolTipsKey="default.mobile.input.tooltip" />
    <Pickers />
  </Card>
);
