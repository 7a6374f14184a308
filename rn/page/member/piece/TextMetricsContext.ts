import { createContext } from 'react'

/** The text that marks and icons within it align with. */
export const TextMetricsContext = createContext({ fontSize: 14, lineHeight: 17.5, lineBase: 2.5 })
