/*
 * Draws a chip that acts as a radio button when it can be pressed and is plain text on a ground
 * when it can't, and the wrapping row that holds such chips. The one flag for chosen colours
 * frame, ground and name together.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  name: string
  isChosen?: boolean
  /** Without it the chip only tells. */
  onPress?: () => void
}

/**
 * The border is there before the choice too, in the colour of the ground, so a chip keeps its size
 * when it is chosen.
 */
const { Chip, Name } = makeParts(tokens => ({
  Chip: touchable(
    {
      maxWidth: '100%',
      minHeight: 36,
      justifyContent: 'center',
      paddingHorizontal: 14,
      paddingVertical: 6,
      borderWidth: 1,
      borderColor: tokens['bg-card'],
      borderRadius: 6,
      backgroundColor: tokens['bg-card'],
    },
    { chosen: { borderColor: tokens['common-blue'], backgroundColor: tokens['tag-selected-bg'] } },
  ),
  Name: text(
    { fontSize: 14, lineHeight: 20, color: tokens['common-primary'] },
    { chosen: { color: tokens['common-blue'] } },
  ),
}))

/** One of several that can be chosen, on the ground of a page. */
export const ChoiceChip = ({ name, isChosen = false, onPress }: Props) => (
  <Chip
    activeOpacity={0.6}
    chosen={isChosen}
    disabled={!onPress}
    accessibilityRole={onPress ? 'radio' : 'none'}
    aria-checked={onPress && isChosen}
    onPress={onPress}
  >
    <Name chosen={isChosen}>{name}</Name>
  </Chip>
)

export const { ChipRow } = makeParts(() => ({
  ChipRow: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 10 }, { centred: { justifyContent: 'center' } }),
}))
