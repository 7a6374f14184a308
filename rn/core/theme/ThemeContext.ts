import { createContext } from 'react'
import { type Theme, themes } from '@/core/theme/Theme'

/** The theme in force at a place of the page; the page's root sets it. */
export const ThemeContext = createContext<Theme>(themes.light)
