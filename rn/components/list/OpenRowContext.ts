import { createContext, type RefObject } from 'react'

/** Closes the row of the list that stands open. */
export const OpenRowContext = createContext<RefObject<(() => void) | undefined> | null>(null)
