/*
 * Tries out how screens get their names: a name is taken by the text of its loader, and the
 * screens bound to a bundle come out there in the listed order. The two loaders differ only in the
 * page they give, and that is enough to tell them apart.
 */
import { AppRegistry } from 'react-native'
import { expect, test, vi } from 'vitest'
import { registerFixedScreens, registerScreens, type Screens } from '@/core/page/registerScreens'

const pageA = async () => ({ default: () => 'page A' })
const pageB = async () => ({ default: () => 'page B' })

test('a second page of the same name is refused, and both are named; the same page may come again', () => {
  registerScreens({ TakenName: pageA })
  // Same name and same text, so nothing is thrown.
  registerScreens({ TakenName: pageA })
  expect(() => registerScreens({ TakenName: pageB })).toThrow(/TakenName.*page A.*page B/s)
})

test('screens whose bundle the host decides are registered there alone, in its order', () => {
  const register = vi.spyOn(AppRegistry, 'registerComponent').mockReturnValue('')
  registerFixedScreens('AdModule', { MemberIncentiveVideo: pageB, AdIncentiveVideo: pageA })
  // Handed over in the opposite order: the fixed list decides, not the object.
  expect(register.mock.calls.map(([name]) => name)).toEqual(['AdIncentiveVideo', 'MemberIncentiveVideo'])

  // @ts-expect-error An area's screens come out in the area's bundle.
  const misplaced: Screens = { AlumniCirclePage: pageA }
  // @ts-expect-error The ad bundle has no others.
  registerFixedScreens('AdModule', { ...misplaced, GrowthTaskPage: pageA })
})
