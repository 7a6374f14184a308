import type { ReactNode } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { BarFrame, BarTitle } from '@/components/bar/BarFrame'
import { useBarTheme } from '@/components/bar/useBarTheme'
import { KTImage } from '@/components/image/KTImage'
import { ThemeContext } from '@/core/theme/ThemeContext'

interface Props {
  title?: string
  /** Reaches from the top of the screen down behind the page's content. */
  background: { uri: string; height: number }
  backIconColor?: string
  /** Unless false, the picture is dark. */
  dark?: boolean
  rightComponent?: ReactNode
}

/** A title bar over a picture. */
export function BackgroundTitleBar({ title, background, backIconColor, dark = true, rightComponent }: Props) {
  const { uri, height } = background
  const theme = useBarTheme(dark)
  return (
    <ThemeContext value={theme}>
      <BarFrame
        ground={<KTImage source={{ uri }} style={{ position: 'absolute', top: 0, left: 0, width: '100%', height }} />}
        left={<BackButton color={backIconColor} />}
        center={
          <BarTitle accessibilityRole={title ? 'header' : undefined} numberOfLines={1}>
            {title}
          </BarTitle>
        }
        right={rightComponent}
      />
    </ThemeContext>
  )
}
