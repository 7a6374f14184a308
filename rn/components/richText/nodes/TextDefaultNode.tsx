// The platform's own text: ours would bring its default font into the middle of a line.
import { Text } from 'react-native'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { pressNode } from '@/components/richText/nodes/pressNode'
import type { RunProps } from '@/components/richText/nodes/RunProps'
import { useRunStyle } from '@/components/richText/nodes/useRunStyle'

interface Props extends RunProps {
  /** What a press is reported as. */
  name?: string
  navigateUrl?: string
  /** Opens what the run leads to. */
  open?: () => void
}

const markLook = { inline: true, isUIV6: true, noMargin: true }

/** A styled run. The kinds that lead somewhere are drawn by it too. */
export function TextDefaultNode({ node, richTextProps, children, name, navigateUrl, open, ...attributes }: Props) {
  const press = (event: Parameters<typeof pressNode>[0]) =>
    pressNode(event, richTextProps, { node, name, navigateUrl }, open)
  const mark = getContactVImageByUser({ userInfo: attributes, componentParams: markLook })
  return (
    <Text
      style={useRunStyle(attributes)}
      accessibilityRole={open && 'link'}
      suppressHighlighting
      // A press that nobody waits for is left to what lies around.
      onPress={open || richTextProps.onPressNode ? press : undefined}
    >
      {children}
      {mark ? '\u00a0' : null}
      {mark}
    </Text>
  )
}
