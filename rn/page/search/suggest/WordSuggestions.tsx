/** What the server makes of a text while it is typed. A tap searches, in the search page around it or in one that opens. */
export const WordSuggestions = (_props: { query: string }) => null
