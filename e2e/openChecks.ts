import type { Page } from 'playwright-core'
import type { Switches } from '../sandbox/host/Switches'
import { openPhone } from './openApp'

/** Opens the screen whose buttons try the core's services. */
export async function openChecks(switches?: Partial<Switches>) {
  const phone = await openPhone('CoreChecks', switches)
  await front(phone).getByText('页面 1 ').waitFor()
  return phone
}

export const front = (phone: Page) => phone.locator('.page').last()

export const press = (phone: Page, name: string) => front(phone).getByRole('button', { name, exact: true }).click()

/** What the host noted under the name. */
export const loggedAs = (phone: Page, name: string) =>
  phone.evaluate(name => window.phone?.log.entries.filter(({ title }) => title.includes(name)), name)
