import { type ReactNode, use } from 'react'
import type { Theme } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'

/** The theme in force where the component stands. */
export const useTheme = () => use(ThemeContext)

/** The same for class components: its child is a function of the theme. */
export const ThemeConsumer = ({ children }: { children: (theme: Theme) => ReactNode }) => children(useTheme())
