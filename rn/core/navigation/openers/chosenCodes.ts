interface Entry {
  code?: string
}

/** A chosen industry or direction: its path from the top level down, mostly in a list of its own. */
export type Choice = Entry | (Entry | Entry[])[] | null

/** The codes of the choice, the top level first. */
export const chosenCodes = (choice?: Choice) => [choice ?? []].flat(2).flatMap(({ code }) => code || [])
