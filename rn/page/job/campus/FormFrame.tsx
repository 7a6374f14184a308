/*
 * Lays out a scrolling form with a fixed bar below it that holds the submit button. The title
 * doubles as the key of the scrolling part: a new title mounts it afresh, so the next form does
 * not inherit the scroll position of the last. While sending, touches on the content are switched
 * off, and the button, which lies outside it, is told through its own prop.
 */
import type { ReactNode } from 'react'
import { Button } from '@/components/button/Button'
import { KTScrollView } from '@/components/list/KTScrollView'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { useTapOnce } from '@/core/util/useTapOnce'

/**
 * The bar adds PADDING_BOTTOM to its own 8, so the space below the button grows with that
 * constant.
 */
const { Content, Heading, Title, Step, Bar } = makeParts(tokens => ({
  Content: part(KTScrollView, { flex: 1, backgroundColor: tokens['bg-card'] }),
  Heading: view({ gap: 4, paddingTop: 20, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 22, fontWeight: '600', lineHeight: 30, color: tokens['common-primary'] }),
  Step: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Bar: view({
    paddingTop: 8,
    paddingBottom: 8 + PADDING_BOTTOM,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
}))

interface FrameProps {
  title?: string
  /**
   * Drawn only together with a title; without one the whole heading is left out.
   */
  step?: string
  button: string
  isSending?: boolean
  onSubmit: () => void
  children: ReactNode
}

/** A form with its button below. While it saves it takes no change. Where one follows another in the same place, a double tap does not send both. */
export const FormFrame = ({ title, step, button, isSending, onSubmit, children }: FrameProps) => (
  <>
    <Content key={title} pointerEvents={isSending ? 'none' : 'auto'}>
      {title ? (
        <Heading>
          <Title accessibilityRole="header">{title}</Title>
          <Step>{step}</Step>
        </Heading>
      ) : null}
      {children}
    </Content>
    <Bar>
      <Button type="button_xl_block_blue_round" sending={isSending} onClick={useTapOnce(onSubmit)}>
        {button}
      </Button>
    </Bar>
  </>
)
