import { features } from '@/features';
import { enterRegion } from '@/flows/store-regions/greeting';
import { registerFeatures } from '@/navigation/features';
import { TessapassModule } from '@/platform/geofencing';
import { NotificationService } from '@/platform/notifications';
import { launch } from './src/app/launch';

registerFeatures(features);
launch();
NotificationService.setRegionTask((data) => enterRegion(data));
NotificationService.registerHeadlessTask('TESSAPASS_NOTIFICATION');
TessapassModule.onEnter(NotificationService.tessapassNotificationTask);
