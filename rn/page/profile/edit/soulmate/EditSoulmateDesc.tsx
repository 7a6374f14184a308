/*
 * Lets a member write the description, while the tags and the recommendation choice go along
 * unchanged when it is saved. The form hook holds the values, each change of the text comes back
 * through set, and the step around it shows the loader and the save button.
 */
import { ScrollView } from 'react-native'
import { TextRow } from '@/components/input/TextRow'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { getSoulmateDescGuide } from '@/page/person/soulmateApi'
import { SoulmateStep } from '@/page/profile/edit/soulmate/SoulmateStep'
import type { SoulmateValues } from '@/page/profile/edit/soulmate/storedInfo'
import { useSoulmateForm } from '@/page/profile/edit/soulmate/useSoulmateForm'

const { Guide } = makeParts(tokens => ({
  Guide: text({ marginTop: 20, marginHorizontal: 16, fontSize: 14, lineHeight: 21, color: tokens['common-secondary'] }),
}))

/**
 * Spaces count as nothing here, but the text itself is not trimmed for saving.
 */
function hasDescription({ description }: SoulmateValues) {
  if (!description.trim()) toast('请填写自我描述')
  return Boolean(description.trim())
}

/** The step of the description. */
export default function EditSoulmateDesc() {
  const { info, values, isChanged, set, submit } = useSoulmateForm({ fr: 'soulmate_desc', check: hasDescription })
  // The guide has a record of its own that SoulmateStep does not see, so a slow or failed guide
  // leaves the form usable.
  const guide = useRecord({ fetcher: () => getSoulmateDescGuide() }).data?.data
  return (
    <SoulmateStep title="介绍自己" info={info} isChanged={isChanged} onSave={submit}>
      <ScrollView keyboardShouldPersistTaps="handled">
        {guide ? <Guide>{guide}</Guide> : null}
        <TextRow
          title="自我描述"
          value={values.description}
          placeholder="说说你是怎样的人，想认识怎样的朋友"
          maxLength={500}
          onChangeText={description => set({ description })}
        />
      </ScrollView>
    </SoulmateStep>
  )
}
