/** What the demo API knows, as parts that are made when they are first read. Requests change them. */
export interface World {
  /** When it began. Its times count back from here, so that it never looks old. */
  readonly start: number
}

export const createWorld = (start = Date.now()): World => ({ start })
