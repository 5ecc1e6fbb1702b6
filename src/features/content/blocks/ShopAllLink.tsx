import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import { BannerStyles } from '../banner-styles';
import { type BlockProps, isTemplate } from '../page-context';
import { PurpleArrowBtn, WhiteArrowBtn } from '../pieces/ArrowButton';
import { ownProducts, shopAllOf } from './shop-all';

export function ShopAllLink_Components({ components: [link], page }: BlockProps) {
  if (!link) return null;
  const { title, name, target } = shopAllOf(link, page);
  const follow = () => {
    const { brandPageShopAll, categoryPageShopAll } = InsiderStringKey;
    if (isTemplate(page, 'brandlanding')) InsiderTracker.sendEvent(brandPageShopAll, { brand_type: name });
    if (isTemplate(page, 'category')) InsiderTracker.sendEvent(categoryPageShopAll, { category_type: name });
    const own = ownProducts(page);
    if (own) return NavigationService.push('GeneralProductListPage', { ...own, title: name });
    DeepLink.follow(target || link.url, { title: name });
  };
  const Button = isTemplate(page, 'categorylanding') ? PurpleArrowBtn : WhiteArrowBtn;
  const { baseMargin, baseShadow } = BannerStyles.styles;
  return <Button title={title} onClickEvent={page.onPressShopAll ?? follow} style={[baseMargin, baseShadow]} />;
}
