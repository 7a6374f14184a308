import { createContext } from 'react'

/** Where a page's own layers are drawn, so that they leave the front with it. Outside of the phone: the whole document. */
export const PageFrame = createContext<HTMLElement | null>(null)
