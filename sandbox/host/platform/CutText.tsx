import { useImperativeHandle, useLayoutEffect, useRef } from 'react'
import type { TextProps } from 'react-native'
import { Text } from 'react-native-web'

interface Props extends Omit<TextProps, 'children'> {
  ref?: React.Ref<unknown>
  children: string
  ellipsizeMode: 'head' | 'middle'
}

/** One line that leaves out its start or its middle where it is too long. The browser itself only cuts the end. */
export function CutText({ ref, children, ellipsizeMode, ...text }: Props) {
  const line = useRef<HTMLElement>(null)
  useImperativeHandle(ref, () => line.current)

  useLayoutEffect(() => {
    const node = line.current
    // Tests have no fonts, and lay nothing out.
    if (!node || !document.fonts) return
    const fit = () => fitText(node, children, ellipsizeMode)
    const size = new ResizeObserver(fit)
    size.observe(node)
    document.fonts.addEventListener('loadingdone', fit)
    return () => {
      size.disconnect()
      document.fonts.removeEventListener('loadingdone', fit)
    }
  }, [children, ellipsizeMode])

  return (
    <Text {...text} ref={line as never}>
      {children}
    </Text>
  )
}

function fitText(node: HTMLElement, text: string, mode: Props['ellipsizeMode']) {
  const characters = [...text]
  const show = (kept: number) => {
    const start = mode === 'head' ? 0 : Math.ceil(kept / 2)
    const end = characters.length - (kept - start)
    node.textContent = [...characters.slice(0, start), '…', ...characters.slice(end)].join('')
  }
  const fits = () => node.scrollWidth <= node.clientWidth

  node.textContent = text
  if (fits()) return
  let [few, many] = [0, characters.length]
  while (many - few > 1) {
    const kept = (few + many) >> 1
    show(kept)
    if (fits()) few = kept
    else many = kept
  }
  show(few)
}
