import type { ComponentType } from 'react'

/** What a profile shows below its header, from above. Each module asks for its data itself, and draws nothing without. */
export const modules: readonly ComponentType[] = []
