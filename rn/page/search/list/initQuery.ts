type Fields = Readonly<Record<string, unknown>>

/** A field with which a search for people begins. */
export interface InitialField {
  key: string
  value?: unknown
  /** What the member has chosen there holds for the next word, too. */
  keep?: boolean
}

export const initialQuery = (fields: readonly InitialField[]): Fields =>
  Object.fromEntries(fields.map(({ key, value }) => [key, value]))

/** With what the next word begins after a choice. */
export const keptQuery = (fields: readonly InitialField[], chosen: Fields): Fields =>
  Object.fromEntries(fields.flatMap(({ key, keep }) => (keep ? [[key, chosen[key]]] : [])))
