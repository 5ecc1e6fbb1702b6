import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { NavigationService } from '@/navigation/navigation-service';
import { Button } from '../buttons/Button';
import { DockedButton } from '../buttons/DockedButton';
import { Checkbox } from '../inputs/Checkbox';
import { Chip, ChipGroup } from '../inputs/Chip';
import { Input } from '../inputs/Input';
import { Switch } from '../inputs/Switch';
import { Card } from '../layout/Card';
import { Divider } from '../layout/Divider';
import { ListRow } from '../layout/ListRow';
import { ScreenBar } from '../layout/ScreenBar';
import { ModalSheet } from '../overlays/ModalSheet';
import { Images } from '../pictures/images';
import { PageImages } from '../pictures/page-images';
import { ViewAllLink } from '../text/SectionHeading';
import { Spacing } from '../tokens/design-tokens';

const pressed = () => Toast.show('Pressed');
const search = { icon: Images.icon_search(), label: 'Search', onPress: pressed };
const skinTypes = ['Dry', '敏感肌', 'ผิวมัน'];

function Pages() {
  const [isOpen, setIsOpen] = useState(false);
  const [code, setCode] = useState('');
  return (
    <>
      <Card title="Pages" isList>
        <ListRow
          title="Sample page"
          description="A form in four states"
          onPress={() => NavigationService.navigate('SamplePage', { productCode: 'BP_400020' })}
        />
        <ListRow
          title="Promo code"
          value={code}
          icon={PageImages.coupon_empty_icon()}
          onPress={() => setIsOpen(true)}
        />
      </Card>
      <ModalSheet
        isOpen={isOpen}
        title="Enter a code"
        onClose={() => setIsOpen(false)}
        button={{ label: 'Redeem', disabled: !code, onPress: () => Dialogs.showApiError('This code has expired.') }}
      >
        <Input label="Code" value={code} onChange={setCode} />
      </ModalSheet>
    </>
  );
}

function Selection() {
  const [skin, setSkin] = useState('Dry');
  const [wantsNews, setWantsNews] = useState(true);
  const [wantsPush, setWantsPush] = useState(true);
  return (
    <Card title="Chips, checkbox, switch" action={<ViewAllLink onPress={pressed} />}>
      <ChipGroup role="radiogroup" aria-label="Skin type">
        {skinTypes.map((type) => (
          <Chip key={type} role="radio" label={type} isSelected={type === skin} onPress={() => setSkin(type)} />
        ))}
      </ChipGroup>
      <ChipGroup>
        <Chip label="Under $100" isSelected isRemovable onPress={pressed} />
        <Chip label="Sold out" disabled onPress={pressed} />
      </ChipGroup>
      <Divider />
      <View>
        <Checkbox
          label="Send me news and offers by e-mail, at most once a week"
          isChecked={wantsNews}
          onChange={setWantsNews}
        />
        <Checkbox label="Required" isChecked={false} hasError onChange={pressed} />
        <Switch
          label="Order updates"
          description="When a parcel is on its way"
          isOn={wantsPush}
          onChange={setWantsPush}
        />
      </View>
    </Card>
  );
}

/** The building blocks of nearly every page. */
export const BasicsGallery = () => (
  <>
    <Pages />
    <Card title="Buttons">
      <Button label="Add to bag" icon={Images.icon_shoppingbag()} onPress={pressed} />
      <View style={styles.row}>
        <Button label="Secondary" kind="secondary" onPress={pressed} />
        <Button label="Plain" kind="plain" onPress={pressed} />
        <Button label="Small" isSmall onPress={pressed} />
        <Button label="Disabled" disabled />
        <Button label="Busy" isBusy />
      </View>
      <View style={styles.wide}>
        <DockedButton label="ชำระเงิน" disabled />
        <DockedButton label="Checkout" secondary={{ label: 'Not now', onPress: pressed }} onPress={pressed} />
      </View>
    </Card>
    <Selection />
    <Card title="Top bars">
      <View style={styles.wide}>
        <ScreenBar title="一個很長很長很長很長很長很長的標題" back="close" />
        <ScreenBar title="ตะกร้าสินค้า" tone="aqua" showBag />
        <ScreenBar title="Skin care" tone="petrol" actions={[search]} showBag />
      </View>
    </Card>
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.smaller },
  wide: { marginHorizontal: -Spacing.base, gap: Spacing.smaller },
});
