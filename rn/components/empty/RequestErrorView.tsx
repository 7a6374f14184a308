/*
 * Tells that a request failed and offers a retry, either as a low row or as a column with a
 * picture. Each shape is a set of parts under the same four names, so the component picks a set
 * and renders one tree for both. What the retry does is up to the caller.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import tipMark from '@/resource/kit/badge/tip.png'

interface Props {
  /**
   * Without it the button is still drawn, but a tap has nothing to call.
   */
  onPress?: () => void
  /** One row, in the place of a column with a picture. */
  isV6Style?: boolean
}

/**
 * The button is 28 high, and the `hitSlop` of 8 above and below makes that 44 to the finger.
 */
const row = makeParts(tokens => ({
  Box: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 78 }),
  Message: text({ fontSize: 12, color: tokens['common-tertiary'] }),
  Retry: touchable({
    width: 76,
    height: 28,
    marginLeft: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Label: text({ fontSize: 12, fontWeight: '500', color: tokens['common-primary'] }),
}))

/**
 * Keeps the part names of `row`, because the component takes `Box`, `Message`, `Retry` and `Label`
 * from whichever set is chosen.
 */
const column = makeParts((tokens, isDark) => ({
  Box: view({ alignItems: 'center', justifyContent: 'center', paddingBottom: 20 }),
  Message: text({ paddingVertical: 16, fontSize: 13, color: '#999999' }),
  Retry: touchable({
    height: 40,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderWidth: 0.5,
    borderColor: isDark ? tokens['common-disabled'] : '#D5D5D5',
    borderRadius: 5,
  }),
  Label: text({ fontSize: 15, color: isDark ? tokens['common-secondary'] : '#666666' }),
}))

const { Mark } = makeParts(() => ({ Mark: image({ width: 50, height: 50 }) }))

/** For callers who name it: a part of a page that could not be loaded. `BlockLoader` is the usual one. */
export function RequestErrorView({ onPress, isV6Style }: Props) {
  const { Box, Message, Retry, Label } = isV6Style ? row : column
  return (
    <Box>
      {isV6Style ? null : <Mark source={tipMark} resizeMode="contain" />}
      <Message>请求出错，请重试</Message>
      <Retry hitSlop={8} onPress={onPress}>
        <Label>点击重试</Label>
      </Retry>
    </Box>
  )
}
