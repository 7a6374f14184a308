/** What the server suggests for a text, for the small search pages. Each suggestion is recorded once for a store. */
export class SuggestionStore {
  searchValue = ''

  constructor(readonly ptype: string) {}
}
