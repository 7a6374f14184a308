import { useEffect, useState } from 'react'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { describeError } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import {
  chooseTag,
  fetchSubMajorTags,
  type SubMajorTag,
  saveSubMajorTags,
} from '@/page/profile/edit/profession/subMajorTags'

interface Options {
  /** The direction; without one there is nothing to choose from. */
  major_code?: string
  workExpId?: string | number
  maxSelect?: number
  maxSelectTip?: string
  /** What is chosen, as an editor knows it: codes with commas. Without them, what the server knows is. */
  originSelectSubMajorIds?: string
  record: (event_name: string, fields: object) => void
}

/** The finer directions that a job can have, and those that are chosen. */
export function useTagsA(options: Options) {
  const { major_code, workExpId, maxSelect, maxSelectTip = '', originSelectSubMajorIds = '', record } = options
  const { auth_info } = usePageContext()
  const [fetchTags, setFetchTags] = useState<readonly SubMajorTag[]>()
  const [hasFailed, setFailed] = useState(false)
  const [originSelectTags, setOriginSelectTags] = useState<readonly SubMajorTag[]>([])
  const [selectTags, setSelectTags] = useState<readonly SubMajorTag[]>([])

  const load = useEffectEvent(async () => {
    setFailed(false)
    setFetchTags(undefined)
    record('profile_tags_a', { pingType: 'didMount' })
    try {
      const tags = await fetchSubMajorTags(auth_info.u, major_code, workExpId)
      const given = originSelectSubMajorIds.split(',')
      const known = tags.filter(({ mj_code }) => mj_code && given.includes(mj_code))
      const stored = tags.filter(({ selected }) => selected === 1)
      const chosen = (known.length > 0 ? known : stored).slice(0, maxSelect)
      setOriginSelectTags(chosen)
      setSelectTags(chosen)
      setFetchTags(tags)
      record('profile_tags_a', { pingType: 'dataOk', dataLength: tags.length })
    } catch (e) {
      setFetchTags([])
      setFailed(true)
      record('catch_error', { error_from: 'TagsA DidMount fetch', error: describeError(e) })
    }
  })
  useEffect(() => {
    if (major_code) load()
  }, [major_code])

  return {
    fetchTags,
    /** Loads them once more, where that has failed. */
    retry: hasFailed ? load : undefined,
    originSelectTags,
    selectTags,
    choose(tag: SubMajorTag) {
      const chosen = chooseTag(selectTags, tag, maxSelect)
      if (!chosen) return toast(maxSelectTip)
      setSelectTags(chosen)
      record('sub_major_page', { ping_type: 'clickItem' })
    },
    /** Says whether the choice was saved; why not, the member has read. */
    async onSubmit() {
      if (selectTags.length === 0) {
        toast('请选择标签')
        return false
      }
      try {
        await saveSubMajorTags(selectTags, workExpId)
      } catch (e) {
        record('catch_error', { error_from: 'TagsA fetch add_user_major_tags', error: describeError(e) })
        toast('保存失败，请重试')
        return false
      }
      toast('保存成功')
      record('profile_tags_a', { pingType: 'submitOk' })
      return true
    },
  }
}
