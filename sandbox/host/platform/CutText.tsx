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

  const cut = () => {
    // Tests have no fonts, and lay nothing out.
    if (line.current && document.fonts) cutLine(line.current, ellipsizeMode)
  }
  const latest = useRef(cut)
  latest.current = cut
  useLayoutEffect(cut)

  useLayoutEffect(() => {
    if (!line.current || !document.fonts) return
    const cutAnew = () => latest.current()
    const size = new ResizeObserver(cutAnew)
    size.observe(line.current)
    document.fonts.addEventListener('loadingdone', cutAnew)
    return () => {
      size.disconnect()
      document.fonts.removeEventListener('loadingdone', cutAnew)
    }
  }, [])

  return <Text {...text} ref={line as never} />
}
