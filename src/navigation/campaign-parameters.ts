/** A parsed address, such as a `URL`. */
interface Address {
  searchParams?: URLSearchParams;
}

const remover =
  (names: string[]) =>
  <Parsed extends Address>(address: Parsed): Parsed => {
    for (const name of names) address.searchParams?.delete(name);
    return address;
  };

/** Takes out what the social network adds to links that lead from it into an app. */
export const removeFacebookParams = remover([
  'al_applink_data',
  'target_url',
  'referer_app_link',
  'extras',
  'version',
  'user_agent',
]);

/** Takes out what e-mail campaigns add. The search term stays. */
export const removeEDMParams = remover(['utm_campaign', 'utm_medium', 'utm_source', 'utm_content']);
