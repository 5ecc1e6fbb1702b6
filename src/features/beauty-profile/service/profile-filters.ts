export type ActiveButton = 'all' | 'skincare' | 'makeup';

/** Which sections of the page are drawn. */
export type ProfileFilters = Record<'skincare' | 'makeup' | 'other', 'show' | 'hide'>;

const filters: Record<ActiveButton, ProfileFilters> = {
  all: { skincare: 'show', makeup: 'show', other: 'show' },
  skincare: { skincare: 'show', makeup: 'hide', other: 'hide' },
  makeup: { skincare: 'hide', makeup: 'show', other: 'hide' },
};

export const getProfileFilters = (button: ActiveButton): ProfileFilters => filters[button];

export const getProfileFiltersEventLogData = (button: ActiveButton) => ({
  param: button === 'all' ? 'profile' : button,
});
