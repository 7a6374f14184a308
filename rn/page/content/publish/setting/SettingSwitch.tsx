/*
 * Draws a row with a title, a description and a switch, turning the editor's 1 or 0 into on or off
 * and back. The value stays with the caller, which has to pass the new one in again.
 */
import type { ReactNode } from 'react'
import { SlideSwitch } from '@/components/choice/SlideSwitch'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  title: string
  desc: string
  /** 1 or 0, as the editor counts. */
  value: number
  /**
   * Gets the value to change to, not the present one: a press at 1 gives 0, a press at 0 gives 1.
   */
  onChange: (value: number) => void
  /** A way to learn more, beneath the description. */
  children?: ReactNode
}

const { Row, Words, Title, Desc } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 14 }),
  Words: view({ flex: 1 }),
  Title: text({ fontSize: 16, lineHeight: 22, color: tokens['common-primary'] }),
  Desc: text({ marginTop: 2, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

export const SettingSwitch = ({ title, desc, value, onChange, children }: Props) => (
  <Row>
    <Words>
      <Title>{title}</Title>
      <Desc>{desc}</Desc>
      {children}
    </Words>
    <SlideSwitch accessibilityLabel={title} switchOn={Boolean(value)} onPress={() => onChange(value ? 0 : 1)} />
  </Row>
)
