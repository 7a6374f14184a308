/*
 * Provides the parts for a row of entry cards whose width follows from the window width and the
 * number of cards.
 */
import { Dimensions } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable, view } from '@/components/parts/Part'

const gap = 12

/** Entries of equal width that fill a row. */
export const EntryCardParts = makeParts(tokens => ({
  EntryCardWrap: view({ flexDirection: 'row', justifyContent: 'space-between', paddingRight: gap, paddingBottom: gap }),
  Card: touchable(
    {
      alignItems: 'center',
      justifyContent: 'center',
      height: 40,
      marginTop: gap,
      marginLeft: gap,
      borderRadius: 8,
      backgroundColor: tokens['bg-card'],
    },
    {
      // For a window of 375 and 3 cards: (375 - 24 - 24) / 3 = 109. Three cards with a left margin
      // of 12 each, plus the right padding of 12, make 375 again.
      cardNum: (count: number) => ({
        width: (Dimensions.get('window').width - 2 * gap - gap * (count - 1)) / count,
      }),
    },
  ),
  TopicBg: image({ position: 'absolute', top: -8, right: -8, width: 53, height: 53 }),
}))

export const { EntryCardWrap, TopicBg } = EntryCardParts
