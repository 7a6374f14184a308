import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, test } from 'vitest'
import { JobShareStore } from '@/page/job/share/JobShareStore'

/** What the host's own question of a share shows, once it stands there. */
async function shared({ host }: OpenedPage, channel: string) {
  // An array has to match in length too, so this waits for exactly one share.
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'share', channel }])
  const [asked] = host.overlays.shown
  // The poll has already checked the kind; this narrows the type so that share can be read.
  if (asked?.kind !== 'share') throw new Error('Nothing is shared')
  // Closed so that the next call finds its own share alone.
  host.overlays.close(asked)
  return asked.share
}

async function openShare(ejid: string) {
  const detail = await openPage(`JobDetailMain?ejid=${ejid}`)
  fireEvent.click(await detail.findByLabelText(/^分享/))
  await expect.poll(() => detail.host.pages.pages).toHaveLength(2)
  const taken: string[] = []
  // Answers at once with a fixed path, so the length of taken is the number of captures.
  const capture = (_node: number, _options: string, answer: (path: string) => void) => {
    taken.push('/cache/poster.jpg')
    answer('/cache/poster.jpg')
  }
  const saved: object[] = []
  const save_image = (image: string, done: () => void) => {
    saved.push(JSON.parse(image))
    done()
  }
  // Set before the share page opens. Without save_image, handleDownload would return and save
  // nothing.
  Object.assign(NativeModules.KeltoNative as object, { captureView: capture, save_image })
  const page = await detail.openTop()
  await page.findByText('长按识别二维码')
  return { page, taken, saved }
}

test('a job goes out as a poster and as a link, and the poster is saved', async () => {
  const { page, taken, saved } = await openShare('job-62002')
  for (const [name, channel] of [
    ['微信好友', 'wechat'],
    ['钉钉', 'dingtalk'],
    ['栖栖动态', 'kelto_feed_v5'],
  ] as const) {
    // Tapped twice in haste, yet shared accepts only one question.
    fireEvent.click(page.getByText(name))
    fireEvent.click(page.getByText(name))
    expect(await shared(page, channel)).toMatchObject({ card_icon: '/cache/poster.jpg' })
  }
  // Three channels, one capture: getImage takes the poster again only when capture_uri is empty.
  expect(taken).toHaveLength(1)

  // From here the link is shared, so the board loses saving and gains copying.
  fireEvent.click(page.getByText('职位链接'))
  expect(page.queryByText('保存图片')).toBeNull()
  for (const [name, channel] of [
    ['朋友圈', 'wechat_timeline'],
    ['QQ好友', 'qq'],
    ['复制链接', 'copy_link'],
  ] as const) {
    fireEvent.click(page.getByText(name))
    expect(await shared(page, channel)).toMatchObject({
      title: '盐粒音画正在寻找算法工程师',
      desc: '盐粒音画正在寻找算法工程师，薪资36k-44k/月 ，快来看看吧',
      url: expect.stringContaining('jobs/job_detail?ejid=job-62002&fr=kelto-job-share'),
    })
  }

  fireEvent.click(page.getByText('职位详情'))
  fireEvent.click(page.getByText('保存图片'))
  await expect.poll(() => saved).toMatchObject([{ imageUrl: '/cache/poster.jpg' }])
  // Saving ends with the callback, and the share page leaves: 2 pages become 1.
  await expect.poll(() => page.host.pages.pages).toHaveLength(1)
})

test('a hidden salary stays hidden in every form', async () => {
  const { page } = await openShare('job-62008')
  fireEvent.click(page.getByText('职位链接'))
  await page.findByText(/，薪资面议，快来看看吧/)
  fireEvent.click(page.getByText('微信好友'))
  // The shared text has a space before the comma that the preview lacks, hence two patterns.
  expect(JSON.stringify(await shared(page, 'wechat'))).toMatch(/，薪资面议 ，快来看看吧/)
  // Would match any figure such as 36k left on the page.
  expect(page.container.textContent).not.toMatch(/\dk/)
})

test('a job that cannot be read says so, and the progress ends', async () => {
  const page = await openPage('ShareView?ejid=job-1')
  await page.findByText('点击重试')
  await expect.poll(() => page.host.overlays.progress).toBeUndefined()
  expect(page.host.overlays.toast?.text).toBe('出了一些错误，请稍后再来吧～')
})

// 6.0.72 is the first version with the two poster extras. The link form offers copying under
// either version and neither of the extras.
test.each([
  ['6.0.72', 0, ['栖栖动态', '保存图片']],
  ['6.0.71', 0, []],
  ['6.0.71', 1, ['复制链接']],
  ['6.0.72', 1, ['复制链接']],
] as const)('with app version %s form %i offers what the others lack', (version, form, own) => {
  // The first argument makes no difference to the result. The order counts: posting comes before
  // saving, as in the store's list.
  const offered = new JobShareStore(version).share_data(true, form).share_options.map(({ text }) => text)
  expect(offered.filter(text => ['栖栖动态', '保存图片', '复制链接'].includes(text))).toEqual(own)
})

testDamagedReplies('get_job_detail', answer => openPage('ShareView?ejid=job-62002', { answer }))
