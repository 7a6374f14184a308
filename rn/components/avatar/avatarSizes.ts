import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { square } from '@/components/scale/square'

export const AVATAR_SIZE_MAP = { xxs: 18, xs: 24, s: 32, m: 44, l: 48, xl: 56, xxl: 72 }

/** One of the kit's sizes, or a width of one's own. */
export type AvatarSize = keyof typeof AVATAR_SIZE_MAP | number

export const widthOf = (size: AvatarSize) => (typeof size === 'number' ? size : AVATAR_SIZE_MAP[size])

export const squareOf = (size: AvatarSize) => square(widthOf(size))

export const { avatar_xl } = StyleSheet.create({ avatar_xl: circle(AVATAR_SIZE_MAP.xl) })

/** A frame around an avatar, round by the caller's size and corner radius. */
export const { AvatarContainer } = makeParts(() => ({
  AvatarContainer: view({ alignItems: 'center', justifyContent: 'center', overflow: 'hidden' }),
}))
