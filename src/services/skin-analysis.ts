import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { defineCalls } from './engine/define-calls';

export const GlowscanSaga = defineCalls(SkinAnalysisActions, {});
