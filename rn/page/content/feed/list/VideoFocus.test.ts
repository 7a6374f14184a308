/*
 * Checks which video `VideoFocus` plays, using fake views that hold their measurements back until
 * the test calls `answer`. That makes it possible to scroll, or to change the order of the
 * answers, while a measurement is still open. Tests that don't call `changeAllowPlay` let an ad
 * win, which plays whatever the switch says.
 */
import { Dimensions, type View } from 'react-native'
import { expect, test } from 'vitest'
import { VideoFocus } from '@/page/content/feed/list/VideoFocus'
import { changeAllowPlay } from '@/page/post/video/AllowPlaySwitch'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'

const middle = Dimensions.get('screen').height / 2

/** Videos of 100 points, each so far from the middle, that answer when they are asked to. */
function videosAt(...distances: number[]) {
  const calls: string[] = []
  const answers: (() => void)[] = []
  const videos = distances.map((distance, index) => {
    // The top lies 50 above the wanted centre, half of the height: for a distance of 90 it is 40
    // below the middle of the screen.
    const view = {
      measureInWindow: (answer: (...place: number[]) => void) =>
        answers.push(() => answer(0, middle - 50 + distance, 100, 100)),
    }
    const video = {
      getNode: () => view as unknown as View,
      playVideo: () => calls.push(`play ${index}`),
      pauseVideo: () => calls.push(`pause ${index}`),
    } as unknown as InlineVideoHandle
    return { getVideo: () => video as InlineVideoHandle | null, isAd: index === 0 }
  })
  const answer = (order = [...answers.keys()]) => {
    for (const index of order) answers[index]?.()
    // Both arrays are emptied in place, so the next `answer` neither repeats old callbacks nor
    // returns old calls.
    answers.length = 0
    return calls.splice(0)
  }
  return { videos, answer }
}

test.each([
  ['the nearest one plays', [-200, 90], true, ['pause 0', 'play 1']],
  ['before the member has agreed, the nearest is left alone', [-200, 90], false, ['pause 0']],
  ['an ad needs nobody to agree', [10, 90], false, ['pause 1', 'play 0']],
])('%s', (_, distances, allowed, calls) => {
  changeAllowPlay(allowed)
  const { videos, answer } = videosAt(...distances)
  new VideoFocus().show(videos)
  expect(answer()).toEqual(calls)
})

test('of two at the same distance, the one that answered first plays', () => {
  changeAllowPlay(true)
  const { videos, answer } = videosAt(-80, 80)
  new VideoFocus().show(videos)
  // Both distances are 80, and `sort` keeps equal ones in the order in which they were noted, so
  // index 1 stays in front.
  expect(answer([1, 0])).toEqual(['pause 0', 'play 1'])
})

test('nothing starts while the list moves, nor by a measurement from before', () => {
  const { videos, answer } = videosAt(0, 300)
  const focus = new VideoFocus()
  focus.show(videos)
  focus.startScrolling()
  expect(answer()).toEqual([])
  focus.show(videos)
  // While scrolling, `show` only stores the videos and measures nothing.
  expect(answer()).toEqual([])
  focus.stopScrolling()
  focus.resume()
  expect(answer(), 'two passes, of which one counts').toEqual(['pause 1', 'play 0'])
})

test('a video that its card has given up comes last', () => {
  const { videos, answer } = videosAt(0, 300)
  const [first, second] = videos
  if (!first || !second) throw new Error()
  new VideoFocus().show([
    { ...first, getVideo: () => null },
    { ...second, isAd: true },
  ])
  // A card without a video is dropped before measuring. It gets no pause, and the other one wins
  // at a distance of 300.
  expect(answer()).toEqual(['play 1'])
})
