import type { ReactNode } from 'react'
import { themes } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'

interface Props {
  mode: keyof typeof themes
  children: ReactNode
}

/** Everything below it follows the given mode, whatever the app's is. */
export const ThemeProvider = ({ mode, children }: Props) => <ThemeContext value={themes[mode]}>{children}</ThemeContext>
