/*
 * Shows the entry card and the import content as samples, the latter both empty and with a pasted
 * text.
 */
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'
import { ImportPositionContent } from '@/page/recruit/import/ImportPositionContent'
import { ImportPositionEntryCard } from '@/page/recruit/import/ImportPositionEntryCard'

const nothing = () => {}
/**
 * A sentence, a line break and then the link, the way another app may share it.
 */
const pasted = '我在招前端工程师\nhttps://jobs.example/positions/7301?from=share'

export default [
  samplesOf(ImportPositionEntryCard, { 平常: {} }),
  samplesOf(
    alive(ImportPositionContent, change => ({ onChangeText: text => change({ text }) })),
    {
      空: { text: '', onPressViewDetails: nothing, onChangeText: nothing },
      已粘贴: { text: pasted, onPressViewDetails: nothing, onChangeText: nothing },
    },
  ),
]
