/*
 * Runs each sample entry through every predicate of the module and compares the names of all that
 * accept it, so an entry that suddenly fits a second kind fails as well.
 */
import { expect, test } from 'vitest'
import * as kinds from '@/page/content/circle/circleEntryKinds'

test.each([
  [{ type: 9 }, ['isBanner']],
  [{ type: '9' }, ['isBanner']],
  [{ type: 2 }, ['isRefreshTips']],
  [{ type: '11' }, ['isCircleEntryConfig']],
  [{ type: 'ad_show' }, ['isAdCard']],
  [{ type: 'banner' }, []],
  [{ type: 6, actions: [{}] }, ['isImageCard']],
  [{ type: 6, actions: [] }, []],
  [{ id: 5, egid: 'e5' }, ['isGossip']],
  [{ id: 5, egid: '', is_my_gossip: 1 }, []],
  [{ hash: 'h', local_task_status: 0 }, ['isTempGossip']],
  [{ hash: '', local_task_status: 1 }, []],
  [{ hash: 'h' }, []],
  [{ circle_entry: { single_entrance: {} } }, []],
  [{ circle_entry: { single_entrance: {}, list: [] } }, ['isCircleEntry']],
  [{ circle_entry: {} }, ['isCircleEntry']],
  [{ circle_entry: null }, []],
])('%o is %o', (entry, names) => {
  // Every export is called with the entry, so a new predicate is covered at once, but an exported
  // constant would throw here.
  const found = Object.entries(kinds).filter(([, isKind]) => isKind(entry))
  expect(found.map(([name]) => name)).toEqual(names)
})
