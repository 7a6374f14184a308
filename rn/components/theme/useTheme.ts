import { use } from 'react'
import { ThemeContext } from '@/core/theme/ThemeContext'

/** The theme in force where the component stands. */
export const useTheme = () => use(ThemeContext)
