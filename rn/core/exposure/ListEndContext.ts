import { createContext } from 'react'

/**
 * A list draws its first rows, and more of them a moment later. Whether all are drawn: until then what stands after them
 * is not at its place, and not in view.
 */
export const ListEndContext = createContext<(() => boolean) | undefined>(undefined)
