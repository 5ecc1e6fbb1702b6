import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { MatchBrand, MatchProduct } from '@/records/foundation-finder';
import { Input } from '@/ui/inputs/Input';
import { useLoad } from '@/ui/states/page-load';
import { Spacing } from '@/ui/tokens/design-tokens';
import { LoadedOptions, type OptionsProps } from './Options';
import { getBrandList, getProductAndColorListByBrandCode } from './requests';

const DEBOUNCE = 300;

export function BrandList(props: OptionsProps<MatchBrand>) {
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setKeyword(text.trim()), DEBOUNCE);
    return () => clearTimeout(timer);
  }, [text]);
  const load = useLoad(() => getBrandList(keyword), keyword);
  return (
    <>
      <View style={{ paddingHorizontal: Spacing.base }}>
        <Input
          label={I18n.translate('foundation_match_searchBrand')}
          autoCorrect={false}
          value={text}
          onChange={setText}
        />
      </View>
      <LoadedOptions key={keyword} load={load} {...props} />
    </>
  );
}

export function ProductList({ brand, ...props }: OptionsProps<MatchProduct> & { brand: MatchBrand }) {
  const load = useLoad(() => getProductAndColorListByBrandCode(brand.code), brand.code);
  return <LoadedOptions load={load} {...props} />;
}
