/*
 * Raises broadcasts on a page that holds the hook and checks what each sets off. Callbacks and
 * requests write into one list, the requests by a name taken from their path. A case waits for the
 * first load, empties the list and then raises its message, so that only the effects of that
 * message are compared.
 */
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { expect, test } from 'vitest'
import { useNetworkTabEvents } from '@/page/network/manage/useNetworkTabEvents'

const heard: string[] = []

function Tab() {
  useNetworkTabEvents({
    loadRedNum: () => heard.push('badges'),
    netwrokTabRefreshClickCallback: () => heard.push('top'),
    updateMyInfo: ({ realname }) => heard.push(`me ${realname}`),
  })
  return null
}

const network = { kt_page_type: 'rn', kt_page_name: 'network' }
const elsewhere = { kt_page_type: 'rn', kt_page_name: 'job_index' }

// The expected names are in sorted order, because heard is sorted before it is compared.
test.each<[string, string, unknown, string[]]>([
  ['an accepted request', 'task_mid_is_done', { id: 1, done: 1 }, ['friend_manage']],
  ['an ignored request', 'task_mid_is_done', { id: 1, done: '2' }, []],
  [
    'a return',
    'global_info_changed',
    { from_page: elsewhere, to_page: network },
    ['badges', 'friend_manage', 'tab_hint'],
  ],
  ['another way', 'global_info_changed', { from_page: network, to_page: elsewhere }, []],
  ['a second tap', 'notify.rn.tab.refresh', JSON.stringify({ tag: 'contact_tab_refresh' }), ['top']],
  ['another name', 'User_Info_Changed', { realname: '林晚' }, ['me 林晚']],
])('%s refreshes what it concerns', async (_, action, data, expected) => {
  const { host } = await openPage(<Tab />, {
    answer: (path, reply) => {
      const name = /friend_manage|tab_hint/.exec(path)?.[0]
      if (name) heard.push(name)
      return reply
    },
  })
  await expect.poll(() => heard.toSorted()).toEqual(['friend_manage', 'tab_hint'])
  heard.length = 0
  host.raise('action.to.webview', { action, data })
  // An expected empty list would match at the first poll, so this wait comes before it.
  await hostAnswers()
  await expect.poll(() => heard.toSorted()).toEqual(expected)
  heard.length = 0
})
