/*
 * Wraps any content in the shared introduction card, with a title and an optional link beside it.
 * Text and handler of that link pass straight to TitleSection, so a caller that wants no link
 * leaves out both.
 */
import type { ReactNode } from 'react'
import { TitleSection } from '@/components/layout/TitleSection'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { IntroCardParts } from '@/page/company/home/intro/IntroCardParts'

interface Props {
  title: string
  /** Leads on. */
  more?: string
  onMore?: () => void
  children: ReactNode
}

/**
 * Taken from the shared parts, so that a section has the same frame as the other cards built from
 * them.
 */
const { Card } = IntroCardParts
const { Body } = makeParts(() => ({
  Body: view({ paddingTop: 8, paddingHorizontal: 12, paddingBottom: 16 }),
}))

/** A card of the introduction under its title. */
export const IntroSection = ({ title, more, onMore, children }: Props) => (
  <Card>
    <TitleSection title={title} subtitle={more} onSubtitleClick={onMore}>
      <Body>{children}</Body>
    </TitleSection>
  </Card>
)
