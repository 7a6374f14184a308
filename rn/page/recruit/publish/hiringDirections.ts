import { reaction } from 'mobx'
import { readBranches } from '@/core/member/Branch'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { getPositionCategories } from '@/page/job/choose/getPositionCategories'
import type { PositionLevels } from '@/page/recruit/publish/data/jobParams'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import { getMajorNewLv2 } from '@/page/recruit/publish/data/publishApi'

const codeOf = ({ params }: PublishStore) => String(params.major_code_lv1 ?? params.major_new ?? 0)

/** Whether what the position is about has directions, of which one may be hired first. */
export async function is_has_major_new_lv2(store: PublishStore, force = true) {
  const code = codeOf(store)
  if (code === '0' && force) return store.update({ isHasMajor_new_lv2: false })
  try {
    const { major = [] } = await getMajorNewLv2({ ...store.page.auth_info, major_code: code.slice(0, 4) })
    // Another category may have been chosen meanwhile.
    if (code === codeOf(store)) store.update({ isHasMajor_new_lv2: Boolean(major[0]?.length) })
  } catch (error) {
    toast_error_handler(error)
  }
}

/** A chosen category says what the position is about. A direction of another one is none of it. */
export async function followCategory(store: PublishStore, levels: PositionLevels) {
  const tree = readBranches(await getPositionCategories().catch(() => undefined), 'data')
  if (store.params.position_type !== levels) return
  const code = tree.find(({ name }) => name === levels[0])?.code
  if (code !== String(store.params.major_code_lv1 ?? '')) {
    const none = { major_new: undefined, major_name_lv2: undefined, major_keywords: undefined, stags: undefined }
    store.set({ major_code_lv1: code, ...none })
  }
}

/** Asks for the directions whenever the form is about something else, by whatever filled it in. Answers how to stop. */
export const followFunction = (store: PublishStore) =>
  reaction(
    () => codeOf(store),
    () => void is_has_major_new_lv2(store),
  )
