import type { PageComponentEntry, PageComponentVO } from '@/records/page-component';
import type { AppAction } from '../create-actions';
import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

/** The discover tab's page, sorted by kind. */
export interface DiscoverState {
  componentList: PageComponentVO[];
  bannerImageList: PageComponentEntry[];
  linkTopList: PageComponentEntry[];
  /** Whole components: each blog category is a section with a title of its own. */
  blogInfo: PageComponentVO[];
  liveStreamList: PageComponentEntry[];
}

export const initialState: DiscoverState = {
  componentList: [],
  bannerImageList: [],
  linkTopList: [],
  blogInfo: [],
  liveStreamList: [],
};

// A reply without a page throws: the service that dispatched it then reports a failure, and the old page stays.
function sortComponents(_: DiscoverState, { data }: AppAction): DiscoverState {
  const componentList: PageComponentVO[] = [...data.data[0].pageComponentVOList];
  const entriesOfLast = (type: string) =>
    componentList.findLast((component) => component.type === type)?.subComponent ?? [];
  return {
    componentList,
    bannerImageList: entriesOfLast('TOP_BANNER'),
    linkTopList: entriesOfLast('QUICK_LINK'),
    blogInfo: componentList.filter((component) => component.type === 'BLOG_CATEGORY'),
    liveStreamList: entriesOfLast('LIVE_STREAM'),
  };
}

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_DISCOVER_COMPONENT_LIST_SUCCESS]: sortComponents,
});
