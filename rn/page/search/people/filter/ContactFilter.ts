/** What a search for people is narrowed by: values by the keys of the tabs, those of the panel with "more." before them. */
export type ContactFilter = Readonly<Record<string, string | number | undefined>>
