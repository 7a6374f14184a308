/*
 * Draws a titled box of small print: a rounded panel on a padded ground in the card colour. The
 * caller's style goes to the outer frame alone, so it can move or space the box but not restyle
 * the panel. Children land inside a text part.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  title: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

const { Frame, Panel, Title, Rules } = makeParts(tokens => ({
  Frame: view({ padding: 12, backgroundColor: tokens['bg-card'] }),
  Panel: view({ gap: 8, padding: 12, borderRadius: 8, backgroundColor: tokens['bg-page'] }),
  Title: text({ fontSize: 14, fontWeight: '600', color: tokens['common-secondary'] }),
  Rules: text({ fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
}))

/** What the order of a rank rests on. */
export const RulesBox = ({ title, style, children }: Props) => (
  <Frame style={style}>
    <Panel>
      <Title>{title}</Title>
      <Rules>{children}</Rules>
    </Panel>
  </Frame>
)
