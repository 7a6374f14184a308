/*
 * Folds a text by measuring it first and then building the rows by hand. The first render only
 * lays the text out and stores its lines. The next one either adds the label to a short text or
 * sets the last row apart, where the text fades out before the label.
 */
import { useState } from 'react'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  text: string
  numberOfLines: number
}

const { Preview, Label, LastRow, Last, Mask } = makeParts(tokens => ({
  Preview: text({ fontSize: 14, lineHeight: 22, color: tokens['common-secondary'] }),
  Label: text({ fontSize: 14, lineHeight: 22, color: tokens['common-link'] }),
  LastRow: view({ flexDirection: 'row', gap: 4 }),
  Last: view({ flex: 1 }),
  Mask: part(AngleGradient, { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'none' }),
}))

const more = '更多'

/** A text in a few lines, which ends in 更多. It stands on a card, and what lies around it takes the press. */
export function FoldSummaryText({ text, numberOfLines }: Props) {
  const { tokens } = useTheme()
  // Undefined until the layout is known, and measured once for a mounted component. A changed text
  // therefore needs a new key, as AISummaryBlock gives it.
  const [lines, setLines] = useState<readonly string[]>()
  if (!lines) {
    return (
      <Preview
        numberOfLines={numberOfLines}
        ellipsizeMode="clip"
        onTextLayout={({ nativeEvent }) => setLines(nativeEvent.lines.map(({ text }) => text))}
      >
        {text}
      </Preview>
    )
  }
  // With three lines allowed, a text of two has room for the label even if that wraps. One of
  // three goes on to the separate last row.
  if (lines.length < numberOfLines) {
    return (
      <Preview numberOfLines={numberOfLines}>
        {text}
        <Label>{` ${more}`}</Label>
      </Preview>
    )
  }
  // With three lines allowed, the first two stay whole and the rest is joined into the last row.
  // With one allowed this is empty.
  const full = lines.slice(0, numberOfLines - 1)
  // Has to be a hex colour of six digits, as 00 is appended below to make it transparent.
  const ground = tokens['bg-card']
  return (
    <>
      {full.length > 0 ? <Preview numberOfLines={full.length}>{full.join('\n')}</Preview> : null}
      <LastRow>
        <Last>
          <Preview numberOfLines={1} ellipsizeMode="tail">
            {lines.slice(full.length).join('')}
          </Preview>
          <Mask colors={[`${ground}00`, ground]} locations={fading} />
        </Last>
        <Label>{more}</Label>
      </LastRow>
    </>
  )
}

const fading = [0, 0.86]
