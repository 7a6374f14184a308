interface Entry {
  code?: string
}

/** A chosen industry or direction: its path from the top level down, or a list that holds this path. */
export type Choice = (Entry | Entry[])[] | null

/** The codes of the choice, the top level first. */
export function chosenCodes(choice?: Choice) {
  const path = Array.isArray(choice?.[0]) ? choice[0] : ((choice ?? []) as Entry[])
  return path.flatMap(({ code }) => code || [])
}
