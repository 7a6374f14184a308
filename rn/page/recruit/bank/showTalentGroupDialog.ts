import { toast } from '@/core/message/toast'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

interface Options {
  /** Groups of the whole company too. */
  offersCorporate?: boolean
  /** For the host's own records. */
  widgetParams?: object
}

/**
 * Puts a talent into groups of the talent bank, or takes them out. `onChosen` learns the names of the new groups, joined by
 * "/": `list.change(talent, { group_name })`. Still to be built.
 */
export function showTalentGroupDialog(
  _talent: Pick<TalentItem, 'uid' | 'group_name'>,
  _onChosen: (group_name: string) => void,
  _options: Options = {},
) {
  toast('人才分组即将开放')
}
