/*
 * Puts the same title bar, progress line and heading around the content of a sign-up step. The
 * step number drives both the progress line and the texts looked up in HeaderText, while the
 * caller supplies the content, the back action and any extra buttons.
 */
import type { ReactNode } from 'react'
import { BackButton } from '@/components/bar/BackButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { StepLine } from '@/components/layout/StepLine'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { HeaderText } from '@/page/profile/register/stepTexts'

interface Props {
  /**
   * Tied to the keys of HeaderText, so a step without texts does not compile.
   */
  step: keyof typeof HeaderText
  /** In the place of closing the page. */
  onLeave?: () => void
  /** Beside the back button. */
  ways?: ReactNode
  children: ReactNode
}

const { Heading, Title, Description } = makeParts(tokens => ({
  Heading: view({ paddingTop: 8, paddingHorizontal: 38, paddingBottom: 16 }),
  Title: text({ marginTop: 20, fontSize: 24, lineHeight: 34, fontWeight: 'bold', color: tokens['common-primary'] }),
  Description: text({ marginTop: 4, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/** What all steps of the sign-up have in common: how far the newcomer is, and what it is about. */
export function StepFrame({ step, onLeave, ways, children }: Props) {
  const { tokens } = useTheme()
  const { pageAB } = usePageContext()
  const { title, ABtitle, description } = HeaderText[step]
  // The other title needs both the 'exp2' group and an ABtitle that is not empty. In 'exp2'
  // without an ABtitle, the left side is falsy and the usual title appears.
  return (
    <Page
      wrapperStyle={{ backgroundColor: tokens['bg-card'] }}
      CustomTitleBar={<TitleBar leftComponent={<BackButton onPress={onLeave} />} rightComponent={ways} />}
    >
      <Heading>
        <StepLine step={step} />
        <Title accessibilityRole="header">{(pageAB === 'exp2' && ABtitle) || title}</Title>
        <Description>{description}</Description>
      </Heading>
      {children}
    </Page>
  )
}
