/*
 * The page around the rows: it shows them once the card has loaded, and ties together saving,
 * leaving and reloading. After loading it starts two further checks, whose results reach the rows
 * through the editor and not through props. A save is checked according to the route and followed
 * by keepNickname.
 */
import { useEffect } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { useLeave } from '@/core/form/useLeave'
import { readAs, record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { useCard, useCardEditor, useCardStatus } from '@/page/profile/card/CardRoot'
import { faultsOfCard, faultsOfShortCard } from '@/page/profile/card/cardChecks'
import { CardCells } from '@/page/profile/card/editor/CardCells'
import { useCardRoute } from '@/page/profile/card/editor/cardRoute'
import { checkCard } from '@/page/profile/card/editor/checkCard'
import { useIndustryAnswers } from '@/page/profile/card/editor/useIndustryAnswers'
import { useNickname } from '@/page/profile/card/editor/useNickname'
import { useCardSave } from '@/page/profile/card/useCardSave'
import { EditorPage } from '@/page/profile/edit/editor/EditorPage'

/**
 * While this text is not empty, NameCell answers a press with '审核中' and opens no input.
 */
const suspects = record({ sus_realname: text })

/** The member's own card, field by field. */
export function EditContactCard() {
  const editor = useCardEditor()
  const status = useCardStatus()
  const { showHeadline, from_resume } = useCardRoute()
  // The selector ignores the card it is given and asks the editor, so the answer is taken anew as
  // the card changes and not just when the page is first drawn.
  const isChanged = useCard(() => editor.isChanged)
  const keepNickname = useNickname()
  const { save } = useCardSave({
    source: 'EditContactCard',
    // The short set of rows has a check of its own, by the same flag as in CardCells. A route
    // without from_resume counts as false.
    faultsOf: (card, loaded) =>
      showHeadline ? faultsOfCard(card, loaded, Boolean(from_resume)) : faultsOfShortCard(card, loaded),
    afterSave: keepNickname,
  })
  const leave = useLeave(isChanged)
  useIndustryAnswers()

  // Nothing is asked before the card is there, and both checks run again each time the status
  // comes back to finished.
  useEffect(() => {
    if (status !== 'finished') return
    // The form does without both.
    void checkCard(editor)
    // A failed request or an unreadable reply leaves the suspects as they were, without a message.
    kel_get('user/v5/get_self_suspect_info')
      .then(readAs(suspects))
      .then(editor.updateSuspects)
      .catch(() => {})
  }, [editor, status])

  return (
    <EditorPage
      title="编辑名片"
      status={status}
      saveText="保存"
      onSave={save}
      onClosePage={leave}
      reload={() => void editor.load()}
    >
      {status === 'finished' ? <CardCells /> : <BlockLoader status="loading" />}
    </EditorPage>
  )
}
