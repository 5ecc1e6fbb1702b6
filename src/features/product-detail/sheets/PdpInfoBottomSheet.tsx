import type { ReactNode } from 'react';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { SilentErrorBoundary } from '@/ui/states/SilentErrorBoundary';

interface Props {
  /** Absent while the sheet is closed. */
  info?: { heading: string; content: ReactNode };
  onClose: () => void;
}

/** Shows the explanation of a block. */
export const PdpInfoBottomSheet = ({ info, onClose }: Props) => (
  <ModalSheet isOpen={Boolean(info)} title={info?.heading ?? ''} height="80%" onClose={onClose}>
    <SilentErrorBoundary>{info?.content}</SilentErrorBoundary>
  </ModalSheet>
);
