/*
 * Wraps a page in either a picture or a plain colour, depending on whether bgImage is given. An
 * empty address counts as none and leads to the plain frame.
 */
import type { ReactNode } from 'react'
import { ImageBackground, type ImageSourcePropType } from 'react-native'
import { covering } from '@/components/image/covering'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'
import { STATUS_BAR_HEIGHT } from '@/components/theme/textStyles'
import { isIOS } from '@/core/device/isIOS'

interface Props {
  /** An address, or a picture of the app. */
  bgImage?: ImageSourcePropType | string
  /**
   * An empty string is turned into undefined, so that the frame keeps its own default colour.
   */
  backgroundColor?: string
  children?: ReactNode
}

/**
 * Both frames share this rule, which turns the given colour into a style.
 */
const ground = { ground: (backgroundColor: string) => ({ backgroundColor }) }

const { Plain, Pictured } = makeParts(() => {
  // On iOS the frame adds no top padding. Elsewhere it keeps its content clear of the status bar
  // by that bar's height.
  const frame = { flex: 1, width: '100%', paddingTop: isIOS() ? 0 : STATUS_BAR_HEIGHT } as const
  return {
    Plain: view({ ...frame, backgroundColor: color.gray_100 }, ground),
    Pictured: part(ImageBackground, { ...frame, backgroundColor: '#F2F6FC' }, ground),
  }
})

/** Fills the page, from below the status bar. */
export const PageBackground = ({ bgImage, backgroundColor, children }: Props) =>
  bgImage ? (
    <Pictured
      source={typeof bgImage === 'string' ? { uri: bgImage } : bgImage}
      imageStyle={covering}
      ground={backgroundColor || undefined}
    >
      {children}
    </Pictured>
  ) : (
    <Plain ground={backgroundColor || undefined}>{children}</Plain>
  )

export default PageBackground
