/*
 * Pins down the rules of the comment input apart from its components: which mentions survive in a
 * text, how high the field stands, where a note is placed, how quick emoji are stored and which
 * watermark flag an upload carries. The first tests call plain functions with plain values. The
 * last two go through the host, and the upload test puts a mock in place of the native method.
 */
import { startHost } from '@test/startHost'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { inputHeight } from '@/page/content/comment/input/inputHeight'
import { addMention, type MentionMap, mentionMap, mentionsIn } from '@/page/content/comment/input/mentionMap'
import { nativeUploadImage } from '@/page/content/comment/input/nativeUploadImage'
import { getQuickEmojisCache, saveQuickEmojisCache } from '@/page/content/comment/input/quickEmojis'
import { toolTipPosition } from '@/page/content/comment/input/toolTipPosition'

test.each<[string, MentionMap, object]>([
  ['@王伟 你好', { 王: ['1'], 王伟: ['2'] }, { 王伟: ['2'] }],
  ['@王伟 和 @王 和 @王', { 王: ['1', '3', '4'], 王伟: ['2'] }, { 王: ['1', '3'], 王伟: ['2'] }],
  ['@constructor 在吗', addMention(mentionMap(), 'constructor', '5', '@'), { constructor: ['5'] }],
  ['@a.b(c 在吗 @aXb', { 'a.b(c': ['6'] }, { 'a.b(c': ['6'] }],
  ['没有人', { 王: ['1'] }, {}],
])('of "%s" only who stands in it is told', (text, mentions, left) => {
  expect(JSON.parse(JSON.stringify(mentionsIn(text, mentions)))).toEqual(left)
})

test('accounts of one name stand in the order of the text', () => {
  const first = addMention(mentionMap(), '王伟', 'second', '@')
  expect(addMention(first, '王伟', 'first', '@').王伟).toEqual(['first', 'second'])
  expect(addMention(first, '王伟', 'third', '@王伟 和@').王伟).toEqual(['second', 'third'])
})

// For 47 the further lines are 27 / 20 = 1.35, rounded to 1, which makes two lines or 40. For 100
// they reach the limit of 4, and no first line is added: 80.
test.each([
  [20, 20],
  [40, 40],
  [47, 40],
  [80, 80],
  [100, 80],
  [400, 80],
])('a text %i high stands in a field of four lines that is %i high', (content, height) => {
  expect(inputHeight(content, 4)).toBe(height)
})

const toolbar = { x: 0, y: 500, width: 375, height: 100 }
const button = { x: 330, y: 520, width: 20, height: 20 }

// In the first row the button's centre is 340. The note would start at 340 - 123 = 217 but is held
// at 375 - 246 - 16 = 113, and the arrow's 221 is held at 214. The icon's top is 20 + 1 = 21, so
// bottom is 100 - 21 + 4 = 83.
test.each([
  [toolbar, button, true, { left: 113, arrowOffset: 214, bottom: 83 }],
  [toolbar, button, false, { left: 113, arrowOffset: 214, bottom: 82.5 }],
  [toolbar, { ...button, x: 180 }, true, { left: 67, arrowOffset: 117, bottom: 83 }],
  [toolbar, { ...button, x: 0 }, true, { left: 16, arrowOffset: 16, bottom: 83 }],
  [{ ...toolbar, width: 200 }, { ...button, x: 180 }, true, { left: 16, arrowOffset: 168, bottom: 83 }],
  [toolbar, { ...button, x: 360 }, true, undefined],
  [toolbar, { ...button, height: 0 }, true, undefined],
])('the note above a button: %o %o', (around, inside, isNewStyle, place) => {
  expect(toolTipPosition(around, inside, isNewStyle)).toEqual(place)
})

test('the quick emoji are kept by member', async () => {
  // Before the first save the answer is null, not an empty list; chooseQuickEmojis takes both.
  expect(await getQuickEmojisCache()).toBeNull()
  saveQuickEmojisCache(['[赞]'])
  expect(await getQuickEmojisCache()).toEqual(['[赞]'])
})

test.each([
  [6, 1],
  [1, 0],
  [3, 0],
])(
  'a picture that goes out under a name of the kind %i has %i watermarks, which would say whose it is',
  async (username_type, wm) => {
    startHost()
    // The mock answers at once with a picture id, so the upload resolves and its options can be
    // read back from the last call.
    const upload = vi.fn((_options: string, answer: (reply: string) => void) => answer('{"pic_id":"7"}'))
    Object.assign(NativeModules.KeltoNativeFeed, { uploadImage2: upload })
    await nativeUploadImage('/photos/1.jpg', username_type)
    expect(JSON.parse(upload.mock.lastCall?.[0] ?? '')).toEqual({ fpath: '/photos/1.jpg', wm, username_type })
  },
)
