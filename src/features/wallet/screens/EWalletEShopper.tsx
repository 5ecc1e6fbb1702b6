import { MemberCardPopUps } from '@/features/account';
import { EShopperHead } from '../home/MemberHead';
import { SampleWallet } from '../samples/SampleWallet';

export default function EWalletEShopper() {
  return <SampleWallet audience="eShopper" head={<EShopperHead />} onAdd={MemberCardPopUps.orvelleOnlyPopUp} />;
}
