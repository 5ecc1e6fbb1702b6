import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { SwipeRow } from '../gestures/SwipeRow';
import { HtmlFrame } from '../html/HtmlFrame';
import { Chip } from '../inputs/Chip';
import { RadioButton } from '../inputs/RadioButton';
import { RadioButtonGroupWithText } from '../inputs/RadioButtonGroupWithText';
import { Rating } from '../inputs/Rating';
import { WheelPicker } from '../inputs/WheelPicker';
import { Card } from '../layout/Card';
import { Pager } from '../layout/Pager';
import { TabsStrip } from '../layout/TabsStrip';
import { AppWebView } from '../media/AppWebView';
import { Tooltip } from '../overlays/Tooltip';
import { Images } from '../pictures/images';
import { ProgressBar } from '../states/ProgressBar';
import { SkeletonBanner, SkeletonList, SkeletonTiles } from '../states/Skeleton';
import { CustomText } from '../text/CustomText';
import { HighlightTextWithAction } from '../text/HighlightTextWithAction';
import { Colors, Spacing, Theme } from '../tokens/design-tokens';
import { StepperGallery } from './StepperGallery';

const few = ['Online', 'In store'];
const many = ['護膚', 'Make-up', 'ดูแลเส้นผม', 'Fragrance', 'Health', 'Baby', 'Household'];
const sorts = [{ display: 'Best match', selected: true }, { display: 'ราคาต่ำไปสูง' }, { display: '評分' }];
const markets = [
  { display: 'Hong Kong', message: 'Free delivery from HK$399' },
  { display: '台灣', message: '滿 NT$599 免運' },
  { display: 'ไทย' },
];
const settings = [
  { display: 'Notifications', selected: true },
  { display: '語言', rowType: 'delivery', selectedDisplay: '繁體中文' },
  { display: 'Another amount', type: 'eGiftAmount' },
  { display: 'Version', type: 'version', selectedDisplay: '1.0.0' },
];
const months = Array.from({ length: 12 }, (_, index) => String(index + 1).padStart(2, '0'));
const years = Array.from({ length: 60 }, (_, index) => String(1966 + index));
const showToast = (text: string) => () => Toast.show(text, { isDone: true });
const showWay = () => Toast.show('Added', { duration: 3000, way: { label: 'View', onPress: showToast('Opened') } });

function Choices() {
  const [isOn, setIsOn] = useState('true');
  const [market, setMarket] = useState(0);
  return (
    <>
      <View style={styles.row}>
        <RadioButton aria-label="I agree" isSelected={isOn} onPress={setIsOn} />
        <RadioButton aria-label="Not chosen" isSelected={false} />
        <Rating number={3.2} size={16} />
        <Rating isSelectable size={24} onPress={(stars) => Toast.show(`${stars}`)} />
      </View>
      <RadioButtonGroupWithText typeValue="sorting" dataList={sorts} needSeparator />
      <RadioButtonGroupWithText dataList={markets} selectedIndex={market} clickAction={setMarket} />
      <RadioButtonGroupWithText
        dataList={settings}
        settingStyle
        needSeparator
        goToSelectionAction={showToast('Languages')}
      />
    </>
  );
}

function Sliding() {
  const [tab, setTab] = useState(0);
  const [category, setCategory] = useState(1);
  const [birthday, setBirthday] = useState(['1990', '06']);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <TabsStrip titles={few} selected={tab} onSelect={setTab} />
      <TabsStrip titles={many} selected={category} onSelect={setCategory} />
      <Pager aria-label="Offers">
        {[Colors.aqua, Colors.pink, Colors.lightKhaki].map((backgroundColor, index) => (
          <View key={backgroundColor} style={[styles.banner, { backgroundColor }]}>
            <CustomText>{index + 1}</CustomText>
          </View>
        ))}
      </Pager>
      {['Rice Water Foam', '保濕面膜 10 片裝'].map((name) => (
        <SwipeRow
          key={name}
          actions={[
            { label: 'Save for later', onPress: showToast('Saved') },
            {
              label: 'ลบ',
              onPress: showToast('Removed'),
              backgroundColor: Colors.errorRed,
              icon: Images.delete_address_button(),
            },
          ]}
        >
          <View style={styles.line}>
            <CustomText>{name}</CustomText>
          </View>
        </SwipeRow>
      ))}
      <View style={styles.row}>
        <Chip label={`Birthday: ${birthday.join('-')}`} onPress={() => setIsOpen(true)} />
        <Chip label="Toast" onPress={showToast('已加入購物袋')} />
        <Chip label="Toast that leads on" onPress={showWay} />
      </View>
      <WheelPicker
        isOpen={isOpen}
        title="Date of birth"
        names={['Year', 'Month']}
        columns={[years, months]}
        selected={birthday}
        onCancel={() => setIsOpen(false)}
        onConfirm={(chosen) => {
          setBirthday(chosen);
          setIsOpen(false);
        }}
      />
    </>
  );
}

const terms = { ข้อกำหนด: showToast('Terms'), 'Privacy policy': showToast('Privacy') };
const description =
  '<h3>How to use</h3><p>Massage onto wet skin. <a href="https://shop.example/more">More</a></p><ul><li>溫和</li><li>อ่อนโยน</li></ul>';

/** The controls that shoppers press, type into and swipe. */
export const ControlsGallery = () => (
  <>
    <StepperGallery />
    <Card title="Choices">
      <Choices />
    </Card>
    <Card title="Tabs, pages, rows, wheels">
      <Sliding />
    </Card>
    <Card title="Form pages">
      <HighlightTextWithAction
        textToHighlight="By joining you accept the ข้อกำหนด and the Privacy policy."
        arrKeywordWithAction={terms}
      />
      <ProgressBar progress={320} max={1000} accountType="Elite" />
      <Tooltip label="New" />
    </Card>
    <Card title="Loading">
      <SkeletonBanner height={Theme.zeplinSize(90)} />
      <SkeletonTiles isStrip count={3} />
      <SkeletonList count={2} />
    </Card>
    <Card title="Web pages">
      <HtmlFrame html={description} customStyle="*{font-family:sans-serif}" aria-label="How to use" />
      <AppWebView source={{ html: '<h1>A page</h1>' }} style={styles.page} />
    </Card>
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.base },
  banner: { height: Theme.zeplinSize(120), alignItems: 'center', justifyContent: 'center' },
  line: {
    minHeight: Theme.zeplinSize(64),
    justifyContent: 'center',
    paddingHorizontal: Spacing.base,
    backgroundColor: Colors.whiteTwo,
  },
  page: { height: 80 },
});
