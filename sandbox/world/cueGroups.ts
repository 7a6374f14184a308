import { worldPart } from './worldPart'

interface CueImport {
  group: string
  /** How often the member has asked about it since. */
  asked: number
}

/** Whose friends' news is brought into the friend feed, by member. */
export const cueImports = worldPart(() => new Map<number, CueImport>())
