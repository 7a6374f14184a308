/*
 * Draws a line of text between rows of people and records that it was seen, with the id of the
 * search. A missing id is recorded as an empty text.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'

interface ContactRecLineProps {
  text?: string
  /** The larger look. */
  header?: boolean
  style?: StyleProp<ViewStyle>
  sid?: string
}

/**
 * The second argument of a part holds what `header` changes. With it the space above grows from 12
 * to 20 and the words from 13 to 16, while the 8 below stays as it is.
 */
const { Line, Words } = makeParts(tokens => ({
  Line: view(
    { paddingTop: 12, paddingBottom: 8, paddingHorizontal: 16, backgroundColor: tokens['bg-page'] },
    { header: { paddingTop: 20 } },
  ),
  Words: text(
    { fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] },
    { header: { fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] } },
  ),
}))

/** A line among people that says who follows. */
export function ContactRecLine({ text = '', header = false, style, sid = '' }: ContactRecLineProps) {
  return (
    <ExposureTracker once click={false} object="contact_rec" extra={{ sid }}>
      <Line header={header} style={style}>
        <Words header={header}>{text}</Words>
      </Line>
    </ExposureTracker>
  )
}
