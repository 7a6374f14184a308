/*
 * Saves a tag dialog in two stages: names that a group does not know are first created at that
 * group's operation_url, then one call to confirm_url sends the ids of the selected tags. Every
 * call goes through ask, which throws unless the result is 'ok', so a failure in either stage ends
 * in the toast.
 */
import type { TagGroup, TaggedDialog } from '@/core/host/methods/PanelMethods'
import { appendParams } from '@/core/util/urls'
import type { HostParts } from './HostParts'
import { networkOf } from './methods/requests'
import type { TickGroup } from './Overlay'

interface Reply {
  result?: string
  error_msg?: string
  data?: { id?: number }
}

/** Saves what was ticked, and the groups that were added for it. Answers how they stand now; nothing when that fails. */
export async function saveTags(
  host: HostParts,
  { uid, confirm_url = '', groups = [] }: Partial<TaggedDialog>,
  ticked: TickGroup[],
): Promise<TagGroup[] | undefined> {
  const ask = async (address: string, params: object) => {
    const response = await networkOf(host)(appendParams(address, params), { add_common_params: true })
    const reply = (await response.json()) as Reply
    if (reply.result !== 'ok') throw new Error(reply.error_msg ?? '保存失败')
    return reply.data
  }

  const tagsOf = (group: TagGroup, { items }: TickGroup) =>
    Promise.all(
      items.map(async ({ text: name, isTicked: selected }) => {
        // Tags are matched by name. A known one keeps its id; a new one takes the id from the
        // reply.
        const known = group.data.find(tag => tag.name === name)
        return { ...(known ?? (await ask(group.operation_url ?? '', { name }))), name, selected }
      }),
    )

  try {
    const saved: TagGroup[] = []
    for (const [index, group] of groups.entries()) {
      // Groups and ticks belong together by position. Groups are worked off in turn, the tags of
      // one group at the same time.
      saved.push({ ...group, data: await tagsOf(group, ticked[index] ?? { title: '', items: [] }) })
    }
    // One parameter per group: selected ids 3 and 5 become '3,5', and a group without any becomes
    // an empty text.
    const chosen = saved.map(({ group_key, data }) => [
      group_key,
      data.flatMap(tag => (tag.selected ? [(tag as { id?: number }).id] : [])).join(','),
    ])
    await ask(confirm_url, { uid, ...Object.fromEntries(chosen) })
    return saved
  } catch (error) {
    host.overlays.set({ toast: { text: (error as Error).message } })
    return undefined
  }
}
