/*
 * Renders parts made by makeParts and reads the computed styles and DOM nodes that come out. One
 * sheet, made as the module loads, serves several tests; two tests make sheets of their own,
 * because they turn on the moment at which a sheet reads the world around it. Labels double as
 * handles: a test finds its element by the text inside it, so a text must be on screen just once
 * when it is looked up.
 */
import { startHost } from '@test/startHost'
import { fireEvent, render, screen } from '@testing-library/react'
import { createRef } from 'react'
import type { View } from 'react-native'
import { expect, test, vi } from 'vitest'
import { makeParts } from '@/components/parts/makeParts'
import { scrollRow, scrollView, text, touchable, view } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'
import { themes } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'

/**
 * Both forms of variant are here: wide is a function that gets the prop's value, the others are
 * fixed styles that apply when the prop is truthy.
 */
const { Box, List, Row, Key, Label } = makeParts(tokens => ({
  Box: view({ padding: 4 }, { wide: (width: number) => ({ width }) }),
  List: scrollView({ padding: 16, height: 100 }),
  Row: scrollRow({ padding: 16, height: 100 }),
  Key: touchable({ opacity: 1 }, { disabled: { opacity: 0.3 } }),
  Label: text({ color: tokens['common-primary'] }, { active: { color: 'rgb(1, 2, 3)' }, big: { fontSize: 30 } }),
}))

// @ts-expect-error: the text would never hear of its number of lines
text({}, { numberOfLines: { opacity: 1 } })

const styleOf = (label: string) => getComputedStyle(screen.getByText(label))

test('a part takes its theme, then its variants, then what the caller gives', () => {
  render(
    <ThemeContext value={themes.dark}>
      <Label>plain</Label>
      <Label active big>
        active
      </Label>
      <Label active style={{ color: 'rgb(9, 9, 9)' }}>
        own
      </Label>
    </ThemeContext>,
  )
  expect(styleOf('plain').color).toBe('rgba(233, 234, 240, 1.00)')
  // Each variant adds a style of its own, so the colour of active and the size of big hold
  // together.
  expect(styleOf('active')).toMatchObject({ color: 'rgba(1, 2, 3, 1.00)', fontSize: '30px' })
  expect(styleOf('own').color).toBe('rgba(9, 9, 9, 1.00)')
})

test('a sheet that differs by the platform is drawn as the phone at hand wants it', () => {
  const { Line } = makeParts(() => ({ Line: text({ fontWeight: '600', marginTop: isIOS() ? 5 : 1 }) }))
  // Android comes twice, so a look kept from the iOS turn would show in the third row. makeParts
  // ran before the loop, so 1px, 5px, 1px needs the sheet to be evaluated anew for a changed
  // platform.
  const looks = (['android', 'ios', 'android'] as const).map(platform => {
    startHost({ platform })
    const { unmount } = render(<Line>{platform}</Line>)
    const { fontWeight, marginTop } = styleOf(platform)
    // The styles are read before this, while the element is still in the document. Without it the
    // second android text would stand beside the first, and getByText throws on two matches.
    unmount()
    return [fontWeight, marginTop]
  })
  expect(looks).toEqual([
    ['bold', '1px'],
    ['600', '5px'],
    ['bold', '1px'],
  ])
})

test('sizes that were read when the sheet was made stay, in the dark too', () => {
  let width = 300
  const { Bar } = makeParts(() => ({ Bar: view({ width }) }))
  // Changed after makeParts has run and before the first dark render: a dark sheet made only on
  // rendering would read 500.
  width = 500
  const { container } = render(
    <ThemeContext value={themes.dark}>
      <Bar />
    </ThemeContext>,
  )
  expect(getComputedStyle(container.firstElementChild as Element).width).toBe('300px')
})

test('a disabled part is disabled, not only grey; a part lends its view', () => {
  const press = vi.fn()
  const box = createRef<View>()
  render(
    <Box ref={box} wide={0}>
      <Key disabled onPress={press}>
        <Label>press</Label>
      </Key>
    </Box>,
  )
  fireEvent.click(screen.getByText('press'))
  // The disabled prop is the one variant that makePart still hands to the base component; the
  // opacity alone would let the press through.
  expect(press).not.toHaveBeenCalled()
  expect(box.current).toHaveProperty('offsetWidth')
  // 0 is falsy but not undefined, so the function still runs and gives { width: 0 }.
  expect(getComputedStyle(box.current as unknown as Element).width).toBe('0px')
})

test.each([
  ['list', List, 'column'],
  ['row', Row, 'row'],
])('what a padded %s holds can be scrolled to its end: the padding is part of the content', (_, Padded, direction) => {
  render(
    <Padded>
      <Label>content</Label>
    </Padded>,
  )
  // The label's parent is the content container, and the parent of that is the element that
  // scrolls.
  const content = screen.getByText('content').parentElement as HTMLElement
  const list = content.parentElement as HTMLElement
  expect([getComputedStyle(content).paddingTop, getComputedStyle(list).paddingTop]).toEqual(['16px', '0px'])
  expect(getComputedStyle(list).height).toBe('100px')
  expect(getComputedStyle(content).flexDirection).toBe(direction)
})
