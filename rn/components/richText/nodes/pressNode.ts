import type { NodePressEvent, PressReport, RichTextProps } from '@/components/richText/RichTextProps'

/**
 * A press on a node: it is reported, then opens what it leads to, then reaches the whole text. The platform gives a press
 * to the innermost text alone, so it is passed on here.
 */
export function pressNode(
  event: NodePressEvent,
  { onPressNode, onPress }: RichTextProps,
  report: PressReport,
  open?: () => void,
) {
  onPressNode?.(event, report)
  if (open && !event.defaultPrevented) {
    open()
    event.navigated = true
  }
  onPress?.(event)
}
