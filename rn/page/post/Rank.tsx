/*
 * Draws a place as a number, with a medal picture behind it for the first three. The position
 * counts from 0 and is shown one higher: 0 reads 1 on the first medal, 3 reads 4 without one.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import medal1 from '@/resource/feed/rank/medal1.png'
import medal2 from '@/resource/feed/rank/medal2.png'
import medal3 from '@/resource/feed/rank/medal3.png'

/**
 * The index is the position, so the order here decides who gets which medal.
 */
const medals = [medal1, medal2, medal3]

interface Props {
  /** From 0. */
  position: number
  /** Of the places without a medal. */
  textColor?: string
}

const { Box, Medal, Place } = makeParts((tokens, isDark) => ({
  Box: view({ width: 20, height: 24, alignItems: 'center' }),
  Medal: image({ position: 'absolute', top: 1.5, left: 1, width: 18, height: 21 }),
  Place: text(
    {
      marginTop: 6,
      fontFamily: 'Arial',
      fontSize: 13,
      lineHeight: 14,
      fontWeight: 'bold',
      color: isDark ? tokens['common-tertiary'] : '#AFB1BC',
    },
    { onMedal: { color: '#FFFFFF' } },
  ),
}))

/** A place in a hot list. The first three wear a medal. */
export function Rank({ position, textColor }: Props) {
  // Undefined from position 3 on, which drops the picture and lets `textColor` take effect; on a
  // medal that colour is ignored.
  const medal = medals[position]
  return (
    <Box>
      {medal ? <Medal source={medal} /> : null}
      <Place onMedal={medal} style={!medal && textColor ? { color: textColor } : undefined}>
        {position + 1}
      </Place>
    </Box>
  )
}
