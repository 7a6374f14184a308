/*
 * Draws a small tick box with a title and tells the caller of each change.
 */
import { useState } from 'react'
import { CheckMark } from '@/components/choice/CheckMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

interface Props {
  title?: string
  /** Only the first one counts. */
  defaultSelect?: boolean
  onClick?: (checked: boolean) => void
}

const { Row, Title } = makeParts((tokens, isDark) => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', height: 24, marginTop: 12 }),
  Title: text({ flexShrink: 1, marginLeft: 6, fontSize: 12, color: isDark ? tokens['common-primary'] : '#1C1E21' }),
}))

/** A checkbox that keeps its own state. */
export function CheckRow({ title, defaultSelect = false, onClick }: Props) {
  const [checked, setChecked] = useState(defaultSelect)
  // Stands after the hook, because React needs the same hooks on each render, even while the title
  // is still missing.
  if (!title || !onClick) return null

  const press = () => {
    // The caller hears the new state, not the old one: a press on an unticked row gives true.
    onClick(!checked)
    setChecked(!checked)
  }
  return (
    <Row accessibilityRole="checkbox" aria-checked={checked} activeOpacity={1} hitSlop={8} onPress={press}>
      <CheckMark checked={checked} />
      <Title numberOfLines={1}>{title}</Title>
    </Row>
  )
}
