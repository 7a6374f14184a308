/*
 * Draws names as a wrapping row of pill buttons and marks those that are in chosen. It holds no
 * choice itself: a press reports the name, and the caller answers with a new chosen.
 */
import { memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { vw393 } from '@/components/scale/design750'
import { BUTTON_STYLE } from '@/page/job/subscription/subscriptionConstants'

interface Props {
  names: readonly string[]
  chosen: readonly string[]
  onPress: (name: string) => void
  /** Several may be chosen. */
  multi?: boolean
}

const { height, lineHeight, fontSize, marginBottom, inactiveColor } = BUTTON_STYLE

/**
 * The margin is used with both signs, so they cancel at the end. With a marginBottom of -8, an
 * option would leave 8 below it and Rows would take 8 back.
 */
const { Rows, Option, Name } = makeParts((tokens, isDark) => ({
  // Each row brings the room below it; after the last one there is none.
  Rows: view({ flexDirection: 'row', flexWrap: 'wrap', columnGap: vw393(8), marginBottom }),
  Option: touchable(
    {
      height,
      marginBottom: -marginBottom,
      paddingHorizontal: vw393(12),
      borderRadius: height / 2,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { active: { backgroundColor: tokens['tag-selected-bg'] } },
  ),
  Name: text(
    { fontSize, lineHeight, color: isDark ? tokens['common-primary'] : inactiveColor },
    { active: { color: tokens['common-blue'] } },
  ),
}))

/**
 * Drawn again when a prop changes identity, so chosen must be replaced, not changed in place. The
 * flag multi changes the role that is read out, while keeping to one choice is up to the caller.
 */
export const OptionButtons = memo(function OptionButtons({ names, chosen, onPress, multi = false }: Props) {
  return (
    <Rows>
      {names.map(name => {
        // Matched by the exact text, which is the key as well, so names must not repeat.
        const isChosen = chosen.includes(name)
        return (
          <Option
            key={name}
            active={isChosen}
            accessibilityRole={multi ? 'checkbox' : 'radio'}
            aria-checked={isChosen}
            activeOpacity={0.8}
            hitSlop={4}
            onPress={() => onPress(name)}
          >
            <Name active={isChosen}>{name}</Name>
          </Option>
        )
      })}
    </Rows>
  )
})
