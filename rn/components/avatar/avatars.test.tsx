/*
 * Renders the avatar components into a DOM and checks the addresses, sizes, stacking and taps that
 * come out. The tests find `img` elements in document order and read size or place from the views
 * around them, so they depend on how deeply a picture is nested. The helpers search the whole
 * document, not one render, which is why a test that draws twice has to unmount in between.
 */
import { startHost } from '@test/startHost'
import { fireEvent, render, screen, waitFor } from '@testing-library/react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { Avatar } from '@/components/avatar/Avatar'
import AvatarDecorator from '@/components/avatar/AvatarDecorator'
import { AvatarStack } from '@/components/avatar/AvatarStack'
import { DecoratedAvatar } from '@/components/avatar/DecoratedAvatar'
import { MemberBadgeAvatar } from '@/components/avatar/MemberBadgeAvatar'
import { NoticeAvatarBox } from '@/components/avatar/NoticeAvatarBox'
import { OverlapAvatarGroup } from '@/components/avatar/OverlapAvatarGroup'

const images = () => [...document.querySelectorAll('img')]

/** The pictures drawn, in their order, with the size and place that their views have. */
const pictures = () =>
  images().map(({ src, parentElement }) => ({ src, style: getComputedStyle(parentElement as HTMLElement) }))

test('a picture that does not load gives way to the next, until there is another address', async () => {
  // An address with `lost` in it fails on a later timer turn, so `onerror` may be assigned after
  // `src`; other addresses never answer.
  vi.stubGlobal(
    'Image',
    class {
      onerror?: () => void
      set src(address: string) {
        if (address.includes('lost')) setTimeout(() => this.onerror?.())
      }
    },
  )
  // Runs even if an expectation fails, so the stub does not leak into later tests.
  onTestFinished(() => void vi.unstubAllGlobals())

  const { rerender } = render(<Avatar uri="/lost.png" errorUrl="/spare.png" />)
  await waitFor(() => expect(pictures()[0]?.src).toContain('spare.png'))
  // The spare is the same as before: had the component kept only the fact of a failure, and not
  // which address failed, it would still show the spare here.
  rerender(<Avatar uri="/found.png" errorUrl="/spare.png" />)
  expect(pictures()[0]?.src).toContain('found.png')
})

// A current membership wins over the recommendation. With `mem_st` at 0 the same person falls back
// to the recommendation mark, or to no badge.
test.each([
  [{ mem_id: 3, mem_st: 1 }, true, 'corner3'],
  [{ mem_id: 3, mem_st: 0 }, true, 'goodRecommendation'],
  [{ mem_id: 3, mem_st: 0 }, false, undefined],
  [{}, true, 'goodRecommendation'],
])('badge of %j, recommended: %j', (contact, goodRec, badge) => {
  render(<MemberBadgeAvatar contact={{ avatar: '/face.png', ...contact }} goodRec={goodRec} size="l" />)
  // The face comes first; the badge, if drawn, is the second picture.
  const [, drawn] = pictures()
  expect(drawn?.src.match(/(\w+)\.png/)?.[1]).toBe(badge)
  // `l` is 48 wide, over the 44 of `m`, the case in which `cornerBadgeStyle` gives 18.
  if (drawn) expect(drawn.style.width).toBe('18px')
})

test('headwear is sized by the avatar as drawn', () => {
  const decorator = { icon_url: '/hat.png', ratio: 50, aspect_ratio: null, left: -10 }
  render(
    <>
      <AvatarDecorator decorator={decorator} avatarWidth={60} />
      <DecoratedAvatar decorator={decorator} avatarSize="xl" />
      <AvatarDecorator decorator={{ icon_url: '/none.png' }} avatarWidth={60} />
    </>,
  )
  const hats = pictures().filter(({ src }) => src.includes('hat'))
  // Half of 60 is 30, and half of the 56 of `xl` is 28. With no aspect ratio the height is 0.33 of
  // the width: 9.9 and 9.24.
  expect(hats.map(({ style }) => [style.width, style.height])).toEqual([
    ['30px', '9.9px'],
    ['28px', '9.24px'],
  ])
  expect(pictures()).toHaveLength(3)
})

test('headwear with a target opens it, then reports; without one the avatar gets the tap', async () => {
  const host = startHost()
  const target = 'vornkelto://rct?component=Headwear'
  const hat = { icon_url: '/hat.png', ratio: 50 }
  const { rerender } = render(
    <AvatarDecorator
      decorator={{ ...hat, target, click_pings: ['vornkelto://pingv2?event=hat.click'] }}
      avatarWidth={60}
    />,
  )
  fireEvent.click(screen.getByRole('button'))
  await waitFor(() => expect(host.log.entries.map(({ title }) => title)).toContain('hat.click'))
  // Needs no wait of its own: the ping comes after the opening, so once it is logged the target
  // must be there too.
  expect(JSON.stringify(host.log.entries)).toContain(target)

  rerender(<AvatarDecorator decorator={hat} avatarWidth={60} />)
  expect(screen.queryByRole('button')).toBeNull()
})

test('of faces that overlap, the first lies on top', () => {
  const faces = ['/0.png', '/1.png', '/2.png']
  const { unmount } = render(<OverlapAvatarGroup avatars={faces.map((source, id) => ({ source, id }))} />)
  const circles = pictures().map(({ src }) => src.slice(-5))
  // Two parents up from the `img` stands the circle, which carries the offset.
  const lefts = pictures().map((_, index) => images()[index]?.parentElement?.parentElement?.style)
  // What comes later is drawn over what came before.
  expect(circles).toEqual(['2.png', '1.png', '0.png'])
  // Each circle is 20 + 2 × 1 = 22 wide and the overlap is 4, so the step is 18. The last face
  // stands in the flow with a margin of 2 × 18 = 36; the others have `left`.
  expect(lefts.map(style => style?.marginLeft || style?.left)).toEqual(['36px', '18px', '0px'])
  unmount()

  render(<AvatarStack avatars={faces} />)
  const layers = images().map(image => Number(image.parentElement?.parentElement?.style.zIndex))
  // Here the faces stay in their order and `zIndex` does the stacking. A fourth picture follows
  // the three.
  expect(layers.slice(0, 3)).toEqual([3, 2, 1])
  expect(images()).toHaveLength(4)
})

test('a notice shows two of its senders, and keeps them', () => {
  const { rerender } = render(<NoticeAvatarBox images={['/0.png', '/1.png', '/2.png']} />)
  // The new list has no effect: the first two addresses of the first render stay.
  rerender(<NoticeAvatarBox images={['/3.png']} />)
  expect(pictures().map(({ src, style }) => [src.slice(-5), style.width])).toEqual([
    ['0.png', '33px'],
    ['1.png', '34px'],
  ])
})
