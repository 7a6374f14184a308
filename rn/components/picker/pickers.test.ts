/*
 * Opens the sample pages of three pickers and works them as a user would, by taps and typing. The
 * samples print the value their caller holds as JSON, so each test ends by waiting for that text.
 * A pass therefore shows that the choice reached the caller and not only the popup.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import samples from '@/components/picker/popups.samples'

/**
 * Takes the first state of the named sample, so the order of states in the samples matters here.
 */
const openSample = (name: string) =>
  openPage(Object.values(samples.find(sample => sample.name === name)?.states ?? {})[0])
const isClosed = (page: OpenedPage) => waitFor(() => expect(page.queryByRole('dialog')).toBeNull())

test('industries: a choice that was left is forgotten, one that is confirmed arrives', async () => {
  const page = await openSample('IndustrySelect')
  const open = async () => fireEvent.click(await page.findByText('打开'))
  const pick = async (name: string) => fireEvent.click(await page.findByRole('checkbox', { name }))
  // Reads the chosen names, in page order, from the elements whose label begins with 取消选择.
  const chosen = () => page.queryAllByLabelText(/^取消选择/).map(({ textContent }) => textContent)

  await open()
  fireEvent.change(await page.findByPlaceholderText('请输入行业名称'), { target: { value: '保险' } })
  // The filter takes effect some time after the typing; 互联网 must be gone before the next tap.
  await waitFor(() => expect(page.queryByRole('checkbox', { name: '互联网' })).toBeNull())
  await pick('保险')
  fireEvent.click(page.getByLabelText('清空'))
  await pick('电子商务')
  // 保险 was picked under the filter and 电子商务 after clearing it, so clearing the search keeps
  // earlier choices.
  await expect.poll(chosen).toEqual(['保险', '电子商务'])
  fireEvent.click(page.getByLabelText('关闭'))
  await isClosed(page)

  await open()
  await pick('大数据')
  // Closing by 关闭 submitted nothing, so the popup starts again from the caller's empty list and
  // holds 大数据 alone.
  await expect.poll(chosen).toEqual(['大数据'])
  fireEvent.click(page.getByText('重置'))
  await pick('云计算')
  fireEvent.click(page.getByText('确定'))
  await page.findByText('[{"value":"云计算","label":"云计算"}]')
})

test('regions: a city with its province, then none', async () => {
  const page = await openSample('RegionPicker')
  const choose = async (province: string, city: string) => {
    fireEvent.click(await page.findByText('打开'))
    fireEvent.click(await page.findByRole('tab', { name: province }))
    fireEvent.click(await page.findByRole('radio', { name: city }))
    await isClosed(page)
  }
  await choose('浙江', '杭州')
  await page.findByText('{"province":"浙江","city":"杭州"}')
  await choose('全部', '全部')
  // 全部 reaches the caller as two empty strings, not as the word on the screen.
  await page.findByText('{"province":"","city":""}')
})

test('places of the world: the path that was tapped', async () => {
  const page = await openSample('CountryPicker')
  fireEvent.click(await page.findByText('打开'))
  await page.findByRole('radio', { name: '京都', checked: true })
  for (const name of ['中国', '浙江']) fireEvent.click(await page.findByRole('tab', { name }))
  fireEvent.click(await page.findByRole('radio', { name: '杭州' }))
  await page.findByText('{"country_region":"中国","province":"浙江","city":"杭州"}')
})
