/*
 * Renders styled parts into a DOM and reads back their computed style, to pin down that an empty
 * or zero prop falls back to the base look just as a missing one does.
 */
import { render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { Text } from '@/core/theme/Text'
import { HorizontalCardStyles } from '@/styles/profile/HorizontalCardStyles'
import { TaggedBannerStyles } from '@/styles/profile/TaggedBannerStyles'

test('an empty colour leaves the subtitle as it is', () => {
  const { SubtitleSegment } = HorizontalCardStyles
  render(
    <>
      <SubtitleSegment>plain</SubtitleSegment>
      <SubtitleSegment text_color="">empty</SubtitleSegment>
      <SubtitleSegment text_color="rgb(1, 2, 3)">own</SubtitleSegment>
    </>,
  )
  const colours = ['plain', 'empty', 'own'].map(word => getComputedStyle(screen.getByText(word)).color)
  // The third colour differs from the other two, which proves that the prop does take effect when
  // it is filled.
  expect(colours).toEqual(['rgba(110, 114, 122, 1.00)', 'rgba(110, 114, 122, 1.00)', 'rgba(1, 2, 3, 1.00)'])
})

test.for([
  [undefined, ''],
  [0, ''],
  [142, '142px'],
] as const)('a banner given a height of %s is that high, or as high as its picture', ([viewportHeight, height]) => {
  render(
    <TaggedBannerStyles.BannerWrapper viewportHeight={viewportHeight}>
      <Text>banner</Text>
    </TaggedBannerStyles.BannerWrapper>,
  )
  // The height is read from the text's direct parent, the wrapper. 0 has to give the same as
  // undefined, not "0px".
  expect(getComputedStyle(screen.getByText('banner').parentElement as Element).height).toBe(height)
})
