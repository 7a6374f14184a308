/*
 * Drags rows sideways with a mouse in a phone page and checks where they come to rest. Each test
 * opens its own page through `openRows`, which hands back helpers bound to one sample list. Places
 * are offsets from the x of the first row before any drag: 0 is closed, -75 is open. `drag` reads
 * places while the button is still down, and `settled` polls for where a row ends after the
 * release.
 */
import { expect, test } from 'vitest'
import { openPhone, placeOf, scroll } from './openApp'

/** The rows of one sample, by the name of its state. */
async function openRows(state: string) {
  const phone = await openPhone('KitPage?word=SwipeRow')
  // The list is the element right after the state's label, so names are looked up inside that
  // sample alone.
  const list = phone.getByText(state, { exact: true }).locator('xpath=following-sibling::*[1]')
  await list.scrollIntoViewIfNeeded()
  const person = (name: string) => list.getByText(name, { exact: true })
  // A row that is gone has no box and gives NaN, which cannot pass for the 0 of a closed row.
  const xOf = async (name: string) => Math.round((await person(name).boundingBox())?.x ?? Number.NaN)
  // Measured once, before any drag, and used for every row: this holds as long as all names start
  // at the same x.
  const closed = (await placeOf(person('林晚'))).x

  /** Moves a row by each distance in turn, and says where it stood after each. */
  const drag = async (name: string, ...distances: number[]) => {
    const box = await person(name).boundingBox()
    if (!box) throw new Error('nothing to drag')
    let [x, y] = [box.x + 10, box.y + box.height / 2]
    const places: number[] = []
    await phone.mouse.move(x, y)
    await phone.mouse.down()
    for (const distance of distances) {
      // Distances add up: -50 and then 47 leave the pointer 3 to the left of where it went down.
      x += distance
      await phone.mouse.move(x, y, { steps: 10 })
      places.push((await xOf(name)) - closed)
    }
    await phone.mouse.up()
    return places
  }
  const settled = (name: string) => expect.poll(async () => (await placeOf(person(name))).x - closed)
  return { phone, list, person, drag, settled }
}

test('a row follows the finger, and settles open or closed; one is open at a time', async () => {
  const { phone, person, drag, settled } = await openRows('滚动时合上')

  const [half, back] = await drag('林晚', -50, 47)
  expect(half).toBeLessThan(-35)
  expect(back).toBeGreaterThan(-8)
  await settled('林晚').toBe(0)
  // A closed row does not give way to the right, however far the finger goes.
  expect(await drag('林晚', 60)).toEqual([0])

  // 50 is less than the full 75: the row covers the rest by itself once it is let go.
  await drag('林晚', -50)
  await settled('林晚').toBe(-75)
  await drag('贺知遥', -50)
  await settled('贺知遥').toBe(-75)
  await settled('林晚').toBe(0)

  const box = await person('贺知遥').boundingBox()
  // The first tap on an open row only closes it. The next one, on the closed row, opens the page.
  await phone.mouse.click((box?.x ?? 0) + 20, (box?.y ?? 0) + 5)
  await settled('贺知遥').toBe(0)
  expect(await phone.getByText('打开贺知遥的主页').count(), 'the tap reached the row').toBe(0)
  await person('贺知遥').click()
  await phone.getByText('打开贺知遥的主页').waitFor()
})

test('scrolling closes the open row, unless the list keeps it', async () => {
  for (const [state, place] of [
    ['滚动时合上', 0],
    ['滚动时不动', -75],
  ] as const) {
    const { phone, drag, settled } = await openRows(state)
    await drag('贺知遥', -50)
    await settled('贺知遥').toBe(-75)
    await scroll(phone, 0, 30)
    // Gives a late closing time to happen. Without the wait, the poll would accept -75 at once,
    // before the list had a chance to move the row.
    await phone.waitForTimeout(500)
    await settled('贺知遥').toBe(place)
  }
})

test('the button behind a row acts, and is there for screen readers while the row is closed', async () => {
  const { list, person, drag, settled } = await openRows('滚动时合上')
  const ignore = list.getByRole('button', { name: '不认识' })
  await drag('林晚', -50)
  await settled('林晚').toBe(-75)
  await ignore.first().click()
  await person('林晚').waitFor({ state: 'detached' })

  // The click is sent to the button itself, not to a point on the screen where the closed row
  // lies. With the first row gone, `first` now finds the button of 贺知遥.
  await ignore.first().dispatchEvent('click')
  await person('贺知遥').waitFor({ state: 'detached' })
  // One click takes away one row: the third is still there.
  await person('沈嘉禾').waitFor()
})
