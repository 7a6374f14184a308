/*
 * Puts its children on a card, under a header if there is a title. The sides are padded by the
 * card and the top and bottom by the body, so the two can be changed separately.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  /**
   * An empty title, which is also the default, leaves out the whole header, and extra with it.
   */
  title?: string
  /** At the right of the title. */
  extra?: ReactNode
  /**
   * Takes away the space above and below the children; the 16 at the sides belongs to the card and
   * stays.
   */
  no_padding?: boolean
  main_style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * The header has no bottom padding: the 16 under the title is the top padding of CardBody. With
 * bare the children follow the title directly.
 */
const { Main, Header, Title, CardBody } = makeParts(tokens => ({
  Main: view({ paddingHorizontal: 16, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
  Header: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingTop: 16 }),
  Title: text({ flexShrink: 1, fontSize: 17, lineHeight: 24, fontWeight: '600', color: tokens['common-primary'] }),
  CardBody: view({ paddingVertical: 16 }, { bare: { paddingVertical: 0 } }),
}))

/** A part of a page about memberships, on a card of its own. */
export const SectionCard = ({ title = '', extra, no_padding = false, main_style, children }: Props) => (
  <Main style={main_style}>
    {title ? (
      <Header>
        <Title accessibilityRole="header">{title}</Title>
        {extra}
      </Header>
    ) : null}
    <CardBody bare={no_padding}>{children}</CardBody>
  </Main>
)
