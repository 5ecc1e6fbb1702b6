import { Input } from '../inputs/Input';
import { Card } from '../layout/Card';

export const InputGallery = () => (
  <Card title="Text fields">
    <Input label="Gift card number" isRequired digitOnly showCleanButton hint="On the back of the card" />
    <Input label="Promotion code" defaultValue="SUMMER22" error="This code has run out." />
    <Input label="New password" password hasPasswordRules passwordSize={8} />
    <Input label="Mobile number" defaultValue="61234567" disabled toolTipsKey="default.mobile.input.tooltip" />
  </Card>
);
