/*
 * Draws the back icon and, on a tap, calls the given handler or else closes the page.
 */
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { useClosePage } from '@/components/bar/useClosePage'

interface Props {
  color?: string
  /** In the place of closing the page. */
  onPress?: () => void
}

export function BackButton({ color, onPress }: Props) {
  // Called even when `onPress` is given, as hooks may not be conditional.
  const close = useClosePage()
  return <ImageIcon source={DefaultIcons.back} color={color} label="返回" onPress={onPress ?? close} />
}
