import type { PropsWithChildren } from 'react'

/** Around what a search shows to those who look into it. The host decides who that is. */
export const SearchDebugGate = ({ children }: PropsWithChildren) => children
