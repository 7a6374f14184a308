/*
 * Runs the store against the test host and checks how the server's answer, typed text and a chosen
 * picture come together. The last test saves and then loads with the same store, so it relies on
 * the host to remember what was submitted.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import type { PageContextValue } from '@/core/page/PageContext'
import { NickNameStore } from '@/page/profile/register/NickNameStore'

/**
 * Empty is enough, because the store keeps the context without reading from it.
 */
const context = {} as PageContextValue

async function openStore(gossip_info?: object) {
  const isInfo = (path: string) => path.includes('get_community_identity_info')
  // Only the identity request is replaced, and only when a test brings its own data; other replies
  // pass through.
  startHost({
    answer: (path, reply) => (isInfo(path) && gossip_info ? { result: 'ok', gossip_info } : reply),
  })
  const store = new NickNameStore()
  await store.init(context)
  // `init` does not wait for the random pictures, so they need a wait of their own.
  await expect.poll(() => store.randomAvatarUrls).toHaveLength(6)
  return store
}

test.each([
  ['without a picture', { nickname: { nickname: '水豚', status: 2 } }, '水豚', '', true],
  ['with both', { nickname: { nickname: '水豚', status: 4 }, avatar: { avatar_url: 'a.png' } }, '水豚', 'a.png', false],
  ['without either', {}, '', '', false],
])('an identity %s', async (_which, info, name, picture, isReviewing) => {
  const store = await openStore(info)
  expect(store).toMatchObject({
    textInput: name,
    _defaultUserName: name,
    _defaultAvatar: picture,
    isNickNameReviewing: isReviewing,
  })
  // An empty picture makes the pattern count, which fits the bundled one.
  expect(store.avatarUrl).toMatch(picture || /avatar/)
})

test('a failed identity leaves a picture, and what was typed meanwhile stays', async () => {
  startHost({ mood: 'failing' })
  const failed = new NickNameStore()
  await failed.init(context)
  expect(failed).toMatchObject({ profileInfo: undefined, textInput: '' })
  expect(failed.avatarUrl).toMatch(/avatar/)

  startHost()
  const store = new NickNameStore()
  // Not awaited yet, so that the typing falls between the question and its answer.
  const opened = store.init(context)
  store.onChangeInput('雨夜书店')
  await opened
  expect(store).toMatchObject({ textInput: '雨夜书店', _defaultUserName: '爱喝美式的鲸鱼' })
})

test('a name that is taken is refused, and only what was changed is saved', async () => {
  const store = await openStore()
  const [picture = ''] = store.randomAvatarUrls
  store.updateAvatarTemp(picture)
  store.setChangedAvatar()
  store.onChangeInput('水豚')
  await expect(store.submit()).rejects.toMatchObject({ msg: '本昵称已存在，请重新输入' })
  expect(store.isNicknameDuplicate).toBe(true)

  // This is the name that was loaded, so it no longer counts as changed and the next `submit`
  // sends the picture alone.
  store.onChangeInput('爱喝美式的鲸鱼')
  expect(store).toMatchObject({ isNicknameDuplicate: false, isChangedNickName: false })
  await store.submit()
  await store.init(context)
  expect(store).toMatchObject({ _defaultAvatar: picture, isNickNameReviewing: false })
})
