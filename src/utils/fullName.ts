interface Named {
  readonly firstName?: string | null;
  readonly lastName?: string | null;
}

/** "Ana Moreau"; a part that is missing is left out. */
export const fullName = (person: Named | null | undefined) =>
  `${person?.firstName ?? ''} ${person?.lastName ?? ''}`.trim();
