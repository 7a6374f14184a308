/*
 * Draws the provider's card as one line of rich text made by `identityText`. An empty text draws
 * nothing at all, so the line's top margin leaves no gap behind.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { DrefRichText } from '@/components/richText/DrefRichText'
import { useCardData } from '@/page/network/card/context/CardContext'
import { identityText } from '@/page/network/card/parts/identityText'

const { Line } = makeParts(() => ({ Line: view({ marginTop: 4, pointerEvents: 'none' }) }))

const lineHeight = { lineHeight: 16 }

/** What the card's person does. Taps on it are the card's. */
export function CardIdentityLine() {
  const text = identityText(useCardData().card ?? {})
  return text ? (
    <Line>
      <DrefRichText text={text} style={lineHeight} />
    </Line>
  ) : null
}
