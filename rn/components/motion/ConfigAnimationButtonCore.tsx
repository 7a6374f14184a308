/*
 * A like button whose two pictures and flying icons come from its data. A press passes the
 * validator and then goes to `press` of `useLikedHere`; once that hook reports `isLikedHere`, an
 * effect starts the firework and LikePicture plays its jump. Picture and spoken name follow
 * `isLiked`, which belongs to the parent.
 */
import { useEffect, useMemo } from 'react'
import { Image, type Insets, type StyleProp, type ViewStyle } from 'react-native'
import { LikePicture } from '@/components/motion/LikePicture'
import { useLikedHere } from '@/components/motion/useLikedHere'
import { usePressAnimation } from '@/components/motion/usePressAnimation'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { Theme } from '@/core/theme/Theme'
import { nameWith } from '@/core/util/nameWith'

/** A like button's pictures, as the server gives them. */
export interface LikeButtonConfig {
  /** Before the like. Its size is that of both. */
  pre_icon: { uri: string; width: number; height: number }
  post_icon: { uri: string }
  /** Fly around when it is pressed. */
  icons?: readonly (string | { uri: string })[]
}

interface Props {
  data: LikeButtonConfig
  isLiked: boolean
  onPress?: () => void
  /** False refuses the press. */
  validator?: () => boolean
  /**
   * Drawn beside the picture when it is not empty, and also given to `nameWith` for the spoken
   * name.
   */
  likeLabel?: string
  hitSlop?: number | Insets
  /** When it is not that of the page. */
  semanticTheme?: Theme
  style?: StyleProp<ViewStyle>
}

const { Press, Picture, Label } = makeParts(() => ({
  Press: touchable({ flexDirection: 'row', alignItems: 'center', gap: 5 }),
  Picture: view({}),
  Label: text({ fontSize: 13 }),
}))

/** A like button with pictures of its own. */
export function ConfigAnimationButtonCore({
  data: { pre_icon, post_icon, icons },
  isLiked,
  onPress,
  validator,
  likeLabel,
  hitSlop,
  semanticTheme,
  style,
}: Props) {
  const theme = useTheme()
  // Only a plain `false` from the validator keeps `press` from running; no validator, or one that
  // returns nothing, lets it through.
  const { isLikedHere, press } = useLikedHere(isLiked, onPress)
  // Strings and objects both end up as `{ uri }`. The memo keeps one array for as long as `icons`
  // is the same, so a redraw alone hands no new sources to the hook.
  const sources = useMemo(() => icons?.map(icon => (typeof icon === 'string' ? { uri: icon } : icon)), [icons])
  // A missing or empty list passes `undefined` as the kind instead of the firework.
  const { animatedIcons, play } = usePressAnimation(sources?.length ? 'firework' : undefined, { icons: sources })

  // Tied to the flag and not to the press. Besides the flag turning true, a new `play` while it is
  // still true would start the firework again.
  useEffect(() => {
    if (isLikedHere) play()
  }, [isLikedHere, play])

  // LikePicture gets the height as its side, so a wide picture has its rays as near as a square
  // one of that height.
  const { width, height } = pre_icon
  return (
    <Press
      accessibilityLabel={nameWith(isLiked ? '取消点赞' : '点赞', likeLabel)}
      hitSlop={hitSlop}
      style={style}
      onPress={() => validator?.() === false || press()}
    >
      <Picture>
        {animatedIcons}
        <LikePicture isLikedHere={isLikedHere} size={height}>
          <Image source={{ uri: isLiked ? post_icon.uri : pre_icon.uri }} style={{ width, height }} />
        </LikePicture>
      </Picture>
      {likeLabel ? (
        <Label style={{ color: (semanticTheme ?? theme).tokens['common-secondary'] }}>{likeLabel}</Label>
      ) : null}
    </Press>
  )
}
