/*
 * Shows one example text at a time in a small box, with a link to the next when there is more than
 * one.
 */
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

const { Box, Line, Title, Next, NextText, Words } = makeParts(tokens => ({
  Box: view({ marginBottom: 8, padding: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Line: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 4 }),
  Title: text({ fontSize: 13, fontWeight: '500', color: tokens['common-secondary'] }),
  Next: touchable({}),
  NextText: text({ fontSize: 13, color: tokens['common-link'] }),
  Words: text({ fontSize: 14, lineHeight: 22, color: tokens['common-secondary'] }),
}))

/**
 * Widens the area that takes the tap, as the link itself is a small line of text.
 */
const room = { top: 12, bottom: 12, left: 12, right: 12 }

/** What others have written, one at a time. */
export function DescriptionExamples({ examples }: { examples: readonly { text: string }[] }) {
  const [place, setPlace] = useState(0)
  // The place only grows and is wrapped here: of three examples, place 3 shows the first again. An
  // empty list gives NaN and so no example, and nothing is drawn.
  const example = examples[place % examples.length]
  if (!example) return null
  return (
    <Box>
      <Line>
        <Title>看看别人怎么写</Title>
        {examples.length > 1 ? (
          <Next hitSlop={room} onPress={() => setPlace(place + 1)}>
            <NextText>换一个</NextText>
          </Next>
        ) : null}
      </Line>
      <Words numberOfLines={5}>{example.text}</Words>
    </Box>
  )
}
