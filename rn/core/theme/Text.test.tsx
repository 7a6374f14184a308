/*
 * Draws texts before and after the default font is switched on and reads the computed font; it
 * needs a platform that is not iOS, where no style is added.
 */
import { render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'

test('texts have the font of the app, unless they name another', async () => {
  // One of its own: the font would last into other tests.
  const file = './Text.tsx?own'
  const { setDefaultTextStyles, Text }: typeof import('@/core/theme/Text') = await import(file)
  const fontOf = (text: string, style?: object) => {
    render(<Text style={style}>{text}</Text>)
    return getComputedStyle(screen.getByText(text)).fontFamily
  }
  expect(fontOf('before')).not.toContain('PingFang')
  setDefaultTextStyles()
  expect(fontOf('plain')).toContain('PingFangSC-Regular')
  // The text's own style comes after the default, so it wins.
  expect(fontOf('own', { fontFamily: 'Digits' })).toBe('Digits')
})
