import { Dialogs } from '@/alerts/dialogs';
import { GalleryHelper, type ImageRecord } from '@/flows/gallery-helper';
import { useAppSelector } from '@/store/use-app-selector';
import { PhotoTiles } from '@/ui/inputs/PhotoTiles';
import { attachmentLimits, refusalOf } from './attachment-rules';

interface Props {
  photos: ImageRecord[];
  onChange: (photos: ImageRecord[]) => void;
}

const SHRINK_TO = 0.3;

/** The photos of an enquiry, and a tile that adds one while the market allows more. */
export function Attachments({ photos, onChange }: Props) {
  const limits = attachmentLimits(useAppSelector(({ store }) => store.region) ?? '');

  function handlePhoto([photo]: ImageRecord[]): void {
    const refusal = refusalOf(photo, photos, limits);
    if (refusal) Dialogs.showLocal(refusal);
    else if (photo) onChange([...photos, photo]);
  }

  function pick(): void {
    let wasPicked = false;
    const onPicked = () => {
      wasPicked = true;
    };
    // Cancelling rejects too, but before a photo was picked.
    const fail = () => wasPicked && Dialogs.showLocal('form_photo_unreadable');
    void GalleryHelper.openGallery(1, limits.shrinkAbove, onPicked, handlePhoto, fail, SHRINK_TO);
  }

  return (
    <PhotoTiles
      photos={photos}
      limit={limits.count}
      onAdd={pick}
      onRemove={(index) => onChange(photos.filter((_, at) => at !== index))}
    />
  );
}
