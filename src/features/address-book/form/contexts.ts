// The variant of the address form that a caller opens. `kind` keeps the compiler from mixing up the classes.

/** A new address, without suggestions. */
export class CreateFormContext {
  readonly kind = 'create';
}

/** A new address, with suggestions. */
export class CreateFormWithSuggestionContext {
  readonly kind = 'createWithSuggestion';
}

/** A saved address, without suggestions. */
export class OpenExistingFormContext {
  readonly kind = 'existing';
}

/** A saved address, with suggestions. */
export class OpenExistingFormWithSuggestionContext {
  readonly kind = 'existingWithSuggestion';
}

/** An address from before the suggestions, whose street must be chosen again. */
export class MigratingFormToFormWithSuggestionContext {
  readonly kind = 'migrating';
}

/** The plain form, for an address that the suggestions do not know. */
export class CannotFindYourAddressContext {
  readonly kind = 'cannotFind';
}

export type AddressFormContext =
  | CreateFormContext
  | CreateFormWithSuggestionContext
  | OpenExistingFormContext
  | OpenExistingFormWithSuggestionContext
  | MigratingFormToFormWithSuggestionContext
  | CannotFindYourAddressContext;
