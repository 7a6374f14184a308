/*
 * Renders the tags of this folder and checks what they draw and call: nothing for empty input, who
 * gets a tap, whose colours are worn, how a count is shortened, and how often a corner badge
 * reports that it was shown. The first four tests render elements directly; the last needs a host
 * with pages, because it moves away from the badge and back.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent, render, screen } from '@testing-library/react'
import type { ReactElement } from 'react'
import { expect, test, vi } from 'vitest'
import { BorderTag } from '@/components/tag/BorderTag'
import { CardSloganIcon } from '@/components/tag/CardSloganIcon'
import { ColorBorderTag } from '@/components/tag/ColorBorderTag'
import { CountBadge } from '@/components/tag/CountBadge'
import { DistanceBadge } from '@/components/tag/DistanceBadge'
import { ExposureCornerBadge } from '@/components/tag/ExposureCornerBadge'
import { GreyIconLabel } from '@/components/tag/GreyIconLabel'
import { MiniTagList } from '@/components/tag/MiniTagList'
import { OutlineLabel } from '@/components/tag/OutlineLabel'
import { ProfessionLabelTag } from '@/components/tag/ProfessionLabelTag'
import { RankBadge } from '@/components/tag/RankBadge'
import { TagChip } from '@/components/tag/TagChip'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

// A leftover is not enough to draw a tag: ProfessionLabelTag still has a prefix here and
// ColorBorderTag a colour. The last CountBadge asks for a dot but is held back by show. The React
// key also names the case, through $key in the title.
test.each<ReactElement>([
  <TagChip key="chip" />,
  <OutlineLabel key="outline" text="" />,
  <MiniTagList key="list" data={[]} />,
  <ColorBorderTag key="colour" data={{ text: '', color: '#FF001F' }} />,
  <GreyIconLabel key="grey" label="" />,
  <ProfessionLabelTag key="profession" data={{ prefix: '来自' }} />,
  <BorderTag key="border" label="" onPress={() => {}} />,
  <RankBadge key="rank" text={null} />,
  <CardSloganIcon key="slogan" card_slogan={{}} />,
  <DistanceBadge key="distance" dist={3} />,
  <CountBadge key="count" count={0} />,
  <CountBadge key="hidden" show={false} dot />,
])('without anything to say nothing is drawn: $key', element => {
  // Even an empty frame would fail this, as it would leave an element in the container.
  expect(render(element).container.innerHTML).toBe('')
})

test('a tap on a chip reaches the row around it; one on its mark only deletes', () => {
  const open = vi.fn()
  const remove = vi.fn()
  render(
    <KTTouchableOpacity accessibilityRole="none" onPress={open}>
      <TagChip onDelete={remove}>产品经理</TagChip>
      <RankBadge text="第 3 名" />
    </KTTouchableOpacity>,
  )
  fireEvent.click(screen.getByText('产品经理'))
  // This RankBadge has no clickCallback, so its tap has to go on to the row, just as the one on
  // the chip's text did.
  fireEvent.click(screen.getByText('第 3 名'))
  expect(open).toHaveBeenCalledTimes(2)
  fireEvent.click(screen.getByLabelText('删除'))
  // open stays at 2 while remove goes to 1: the tap on the mark must not reach the row as well.
  expect([open.mock.calls.length, remove.mock.calls.length]).toEqual([2, 1])
})

test('a tag of the server wears its own colours; one without a text is left out', () => {
  const hiring = { label: '急招', color: '#FF001F', bg_color: '#FFE5E8' }
  // The third entry has a colour but no label, so it must add nothing to the text.
  const { container } = render(<MiniTagList data={['双休', hiring, { color: '#FF001F' }]} />)
  expect(container.textContent).toBe('双休急招')
  // Reads the text colour from the label and the ground from its parent, so the label has to stay
  // a direct child of the coloured frame.
  const colours = (label: string) => {
    const text = screen.getByText(label)
    return [getComputedStyle(text).color, getComputedStyle(text.parentElement as Element).backgroundColor]
  }
  // The record's own hex values in decimal: #FF001F is 255, 0, 31 and #FFE5E8 is 255, 229, 232.
  expect(colours('急招')).toEqual(['rgba(255, 0, 31, 1.00)', 'rgba(255, 229, 232, 1.00)'])
  expect(colours('双休')[0]).toBe('rgba(102, 106, 115, 1.00)')
})

test('a count stays short, and its picture stays without one', () => {
  const picture = <OutlineLabel text="消息" />
  const { rerender } = render(<CountBadge count={100}>{picture}</CountBadge>)
  expect(screen.getByText('99+')).toBeTruthy()
  // The same tree goes from 100 to 0, so a number left standing would be found by the search for a
  // digit.
  rerender(<CountBadge count={0}>{picture}</CountBadge>)
  expect(screen.queryByText(/\d/)).toBeNull()
  expect(screen.getByText('消息')).toBeTruthy()
})

test('a corner badge tells of its first showing alone', async () => {
  const onShow = vi.fn()
  const { host } = await openPage(<ExposureCornerBadge onShow={onShow} />)
  expect(onShow).toHaveBeenCalledOnce()
  // Opens another page and closes it again. Each move is awaited inside act, so that its effects
  // have run before the calls are counted once more.
  for (const move of [() => host.open('Other'), () => host.pages.close()]) await act(async () => move())
  expect(onShow).toHaveBeenCalledOnce()
})
