/*
 * Checks on three pages that an ad closed as unwanted disappears, and which broadcasts follow.
 * Each row of the table gives the page, the request whose answer gets the ad, the field that holds
 * the list, and the data of the expected broadcasts.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

const newAdStyle = {
  ad_id: 77,
  template_id: 33,
  title: '第二杯半价',
  extra: { unwill: { unwill_click_ping: 'https://ads.example.com/unwill', items: [{ text: '看腻了', type: 3 }] } },
}

// The item has id 9 and its ad has ad_id 77: the feed reports the first, the anonymous list the
// second.
test.each([
  ['a feed', 'MainFeedListV7', 'home_feeds', 'feeds', [{ tag: 'feed_unwill_pannel', fid: 9 }]],
  [
    'a list of anonymous posts',
    'GossipMainListPage',
    'gossip/v3/get?',
    'data',
    [{ tag: 'Notification_GossipDeleted', id: 77 }],
  ],
  ['a circle', 'CompanyCircle', 'company_circle_feeds', 'data', []],
])(
  'an ad that is not wanted leaves %s, and other lists hear of it by its name there',
  async (_, target, path, list, told) => {
    const { host, ...page } = await openPage(target, {
      answer(asked, reply) {
        const items = (reply as Record<string, object[]>)[list]
        return asked.includes(path) && items
          ? { ...(reply as object), [list]: [{ id: 9, newAdStyle }, ...items] }
          : reply
      },
    })
    const title = await page.findByText(newAdStyle.title)
    const buttons = page.getAllByLabelText('不感兴趣')
    // 4 is DOCUMENT_POSITION_FOLLOWING. Other cards may have the same button, so the first one
    // after the title is taken.
    fireEvent.click(buttons.find(button => title.compareDocumentPosition(button) & 4) as HTMLElement)
    // Leaves just the broadcasts that follow the choice of a reason.
    host.log.clear()
    fireEvent.click(await page.findByText('看腻了'))
    await expect.poll(() => page.queryByText(newAdStyle.title)).toBeNull()
    const broadcasts = host.log.entries.filter(({ kind }) => kind === 'broadcast').map(({ detail }) => detail)
    // Length counts too, so the empty list of the circle demands that nothing was broadcast.
    expect(broadcasts).toEqual(told.map(data => expect.objectContaining({ data })))
  },
)
