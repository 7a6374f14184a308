import { getProfessionOrMajorIds } from '@/core/member/professionPath'
import { useCardEditor } from '@/page/profile/card/CardRoot'
import { industrySource } from '@/page/profile/card/editor/chosenFields'
import { useProfessionMajorEvents } from '@/page/profile/edit/profession/useProfessionMajorEvents'

/** Takes what the member has chosen as industry and direction. */
export function useIndustryAnswers() {
  const editor = useCardEditor()
  useProfessionMajorEvents(
    edit => {
      if (edit.type === 'major') return editor.updateInfo({ major2: edit.major })
      const { profession } = edit
      // Who confirms the industry keeps the direction within it.
      const isSame = getProfessionOrMajorIds(profession) === getProfessionOrMajorIds(editor.card.profession2)
      if (!isSame) editor.updateInfo({ profession2: profession, major2: [] })
    },
    undefined,
    industrySource,
  )
}
