import { useImperativeHandle, useLayoutEffect, useRef } from 'react'
import type { TextProps } from 'react-native'
import { Text } from 'react-native-web'
import { cutLine } from './cutLine'

interface Props extends TextProps {
  ref?: React.Ref<unknown>
  ellipsizeMode: 'head' | 'middle'
}

/** One line that leaves out its start or its middle where it is too long. The browser itself only cuts the end. */
export function CutText({ ref, ellipsizeMode, ...text }: Props) {
  const line = useRef<HTMLElement>(null)
  useImperativeHandle(ref, () => line.current)

  // After each drawing: the words may be others.
  useLayoutEffect(() => {
    const drawn = line.current
    // Tests have no fonts, and lay nothing out.
    if (!drawn || !document.fonts) return
    const cut = () => cutLine(drawn, ellipsizeMode)
    // It tells of the first size too, before anything is painted: all lines of a page are then laid out at once.
    const size = new ResizeObserver(cut)
    size.observe(drawn)
    document.fonts.addEventListener('loadingdone', cut)
    return () => {
      size.disconnect()
      document.fonts.removeEventListener('loadingdone', cut)
    }
  })

  return <Text {...text} ref={line as never} />
}
