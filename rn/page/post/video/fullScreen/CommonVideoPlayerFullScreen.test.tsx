/*
 * Opens the full-screen page by its link above an empty page, lets its player report a time,
 * closes it and looks for the logged playing time.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { openSchema } from '@/core/navigation/openSchema'
import { changeAllowPlay } from '@/page/post/video/AllowPlaySwitch'

test('it plays at once where that is agreed, and tells at its end how long', async () => {
  const below = await openPage(null)
  changeAllowPlay(true)
  openSchema('1', 'vornkelto://rct?component=CommonVideoPlayerFullScreen&fid=7', { url: 'a.webm', duration: 60_000 })
  const { host, container } = await below.openTop()
  await expect.poll(() => container.querySelector('video')).toBeTruthy()

  const player = container.querySelector('video') as HTMLVideoElement
  // The time is set by hand, as nothing really plays here. 12.7 seconds are cut to 12 whole ones
  // and logged as 12000 milliseconds.
  Object.defineProperty(player, 'currentTime', { value: 12.7 })
  fireEvent.timeUpdate(player)
  host.pages.close()
  await expect
    .poll(() => host.log.entries.find(({ title }) => title === 'FEED_VIDEO_TIME')?.detail)
    .toEqual({ fid: '7', time: '12000' })
})
