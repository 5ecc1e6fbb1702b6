export { DescriptionModule } from './blocks/description/DescriptionModule';
export { MainBigImageModule } from './blocks/pictures/MainBigImageModule';
export { MemberLabelModule } from './blocks/price/MemberLabelModule';
export { productFields } from './page/fields';
