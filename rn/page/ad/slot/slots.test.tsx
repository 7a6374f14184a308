/*
 * Checks the slot cards by what ends up in the document: their text, whether they draw at all, and
 * the colours and weights that the browser computes. Most tests render a card directly with
 * hand-made fields, and the last goes through the block that picks cards by name. Tests that
 * render the same text twice unmount in between, because `getByText` searches the whole body and
 * throws when it finds two.
 */
import { openPage } from '@test/openPage'
import { render } from '@testing-library/react'
import type { ComponentType } from 'react'
import { expect, test } from 'vitest'
import { ThemeProvider } from '@/components/theme/ThemeProvider'
import type { SlotFields } from '@/page/ad/ResourceSlot'
import { ResourceSlotBlock } from '@/page/ad/ResourceSlotBlock'
import BadgedResourceCard from '@/page/ad/slot/BadgedResourceCard'
import CompanyCircleResourceCard from '@/page/ad/slot/CompanyCircleResourceCard'
import GeneralCircleResourceCard from '@/page/ad/slot/GeneralCircleResourceCard'
import HotPostsResourceCard from '@/page/ad/slot/HotPostsResourceCard'
import JobDetailResourceCard from '@/page/ad/slot/JobDetailResourceCard'
import JobLineResourceCard from '@/page/ad/slot/JobLineResourceCard'
import ResourceCardRegistry from '@/page/ad/slot/ResourceCardRegistry'
import type { SlotCardProps } from '@/page/ad/slot/SlotCardProps'

/**
 * Has no tag, so that the rows below can add one that is a text and one that is not.
 */
const job = { position: '后端工程师', salary_info: '20-30K', salary_share: '14', company: '鹿栈', degree: '本科' }

// `textContent` joins all texts without a gap, so each expected string is the card read from start
// to end. The job rows show how separators come only with their fields: a `salary_share` of 14
// becomes `·14薪`, and a lone position has neither dot nor slash. A tag of 5 is a number, not a
// text, and is left out.
test.each<[ComponentType<SlotCardProps>, SlotFields | undefined, string]>([
  [HotPostsResourceCard, {}, '每天来热榜，看职场人都在关心的事查看完整榜单'],
  [HotPostsResourceCard, { line1: '热榜', line2: '' }, '热榜查看完整榜单'],
  [JobDetailResourceCard, { ...job, top_right_tag: '在招' }, '在招后端工程师·20-30K·14薪鹿栈/本科查看详情'],
  [JobDetailResourceCard, { ...job, top_right_tag: 5 }, '后端工程师·20-30K·14薪鹿栈/本科查看详情'],
  [JobDetailResourceCard, { position: '后端工程师' }, '后端工程师查看详情'],
  [BadgedResourceCard, { icon: '', line1: '一', line2: '二' }, ''],
  [JobLineResourceCard, { location: '不限', degree: '不限' }, '不限不限'],
])('%# %o', (Card, bizData, text) => {
  expect(render(<Card resourceData={{ bizData }} />).container.textContent).toBe(text)
})

test('of slots without fields only a job keeps its frame', () => {
  // The rest pattern takes `ad` out of the record, so its router is not covered by this test.
  const { ad: _, ...cards } = ResourceCardRegistry
  // Only the style name is given, so `bizData` is undefined, and a card that returns null leaves
  // its container empty.
  const drawn = Object.entries(cards).filter(([styleName, Card]) => {
    const { container } = render(<Card resourceData={{ styleName }} />)
    return container.innerHTML !== ''
  })
  // The order is that of the registry's keys, so moving these two entries there changes the
  // result.
  expect(drawn.map(([styleName]) => styleName)).toEqual(['job_recruit', 'job_card'])
})

/** The style of the nearest view around a text that has a ground. */
function groundOf(text: HTMLElement) {
  // The walk begins at the text itself and climbs while the ground is empty or fully transparent,
  // written as `rgba(0, 0, 0, 0)` or with decimals as `0.00`. Without any ground it runs past the
  // root and gives null.
  let view: HTMLElement | null = text
  while (view && /^(rgba\(0, 0, 0, 0(\.0+)?\)|)$/.test(getComputedStyle(view).backgroundColor))
    view = view.parentElement
  return view && getComputedStyle(view)
}

test('in the dark a circle leaves the colour of its company, and has a border', () => {
  const bizData = { circle_name: '同事圈', bg_color: 'rgb(1, 2, 3)' }
  const styles = (['light', 'dark'] as const).map(mode => {
    const { getByText, unmount } = render(
      <ThemeProvider mode={mode}>
        <CompanyCircleResourceCard resourceData={{ bizData }} />
      </ThemeProvider>,
    )
    // The values are copied out while the element is still mounted, since a computed style depends
    // on it.
    const { backgroundColor, borderTopWidth } = groundOf(getByText('同事圈')) as CSSStyleDeclaration
    unmount()
    return [backgroundColor, Number.parseFloat(borderTopWidth) > 0]
  })
  // In the light the given `rgb(1, 2, 3)` comes back in its long form and without a border. In the
  // dark the ground no longer depends on `bg_color`.
  expect(styles).toEqual([
    ['rgba(1, 2, 3, 1.00)', false],
    ['rgba(14, 15, 19, 1.00)', true],
  ])
})

test('a circle without a description has one bold line, with one a regular and a second', () => {
  // Finds the name of the circle by its text, so both calls have to use the same name.
  const weightOf = (bizData: SlotFields) => {
    const { getByText, unmount } = render(<GeneralCircleResourceCard resourceData={{ bizData }} />)
    const { fontWeight } = getComputedStyle(getByText('互助圈'))
    unmount()
    return fontWeight
  }
  const circle_name = '互助圈'
  expect(weightOf({ circle_name })).toBe('bold')
  expect(weightOf({ circle_name, description: '38 人在聊' })).not.toBe('bold')
})

test('names that only a record inherits draw nothing, and take no other slot along', async () => {
  // `constructor` exists on every plain object, and the second slot has no name at all. The good
  // slot stands last, so its text proves that the two before it did not stop the drawing.
  const slots = [{ styleName: 'constructor', bizData: {} }, {}, { styleName: 'hot_posts', bizData: {} }]
  const { container } = await openPage(<ResourceSlotBlock resourceSlots={slots} />)
  expect(container.textContent).toBe('每天来热榜，看职场人都在关心的事查看完整榜单')
})
