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

/** The button of these filters. Throws a text for a combination that belongs to none. */
export function getActiveButton(shown: ProfileFilters): ActiveButton {
  const button = (Object.keys(filters) as ActiveButton[]).find((one) =>
    (Object.keys(filters[one]) as (keyof ProfileFilters)[]).every(
      (section) => filters[one][section] === shown[section],
    ),
  );
  if (!button) throw `No corresponding button for profile filters ${JSON.stringify(shown)}`;
  return button;
}
